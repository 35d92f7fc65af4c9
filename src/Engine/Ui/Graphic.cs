namespace Engine;

/// <summary>The base of everything that an element draws.</summary>
public abstract class Graphic : UiPart
{
    public Color color = Color.White;

    /// <summary>Whether the graphic blocks the pointer.</summary>
    public bool takesPointer;

    /// <summary>Path of a shader that draws it in another way, like "Shaders/Grey".</summary>
    public string? material;

    /// <summary>The shader that draws locked things in grey.</summary>
    public const string Grey = "Shaders/Grey";

    internal abstract void Draw(UiPen pen);
}
