namespace Engine;

/// <summary>The filled pixels of its picture are the places where masked views are seen, or not seen.</summary>
public sealed class SpriteMask : Component
{
    [SpriteName] public string sprite = "";
    public bool flipX;
}
