namespace Engine;

/// <summary>Which side of the window decides the scale of the interface.</summary>
public enum ScaleMatch { Both, Width, Height }
