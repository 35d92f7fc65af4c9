namespace Engine;

/// <summary>Something an element shows.</summary>
public abstract class Graphic : UiPart
{
    public Color color = Color.White;

    /// <summary>The pointer stops here; otherwise it reaches through to what lies below.</summary>
    public bool takesPointer;

    /// <summary>Path of a shader that draws it in another way, like "Shaders/Grey".</summary>
    public string? material;

    /// <summary>The material of what is locked: without colour.</summary>
    public const string Grey = "Shaders/Grey";

    internal abstract void Draw(UiPen pen);
}
