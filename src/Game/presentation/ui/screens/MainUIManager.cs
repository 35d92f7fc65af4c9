/// <summary>Marks the root of a scene's interface.</summary>
public sealed class MainUIManager : Component;
