/// <summary>Speaks without standing anywhere. A remark looks for it on its anchor, then has no tail and never turns glassy.</summary>
public interface IUnseenSpeaker;
