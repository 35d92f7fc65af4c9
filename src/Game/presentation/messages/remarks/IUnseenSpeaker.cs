/// <summary>Speaks without standing anywhere. A remark looks for it on its anchor, and then has no tail.</summary>
public interface IUnseenSpeaker;
