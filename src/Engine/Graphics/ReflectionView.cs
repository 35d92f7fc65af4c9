namespace Engine;

/// <summary>Shows a sprite upside down, hanging from the object's position. All of them are drawn together, right after the floor.</summary>
public sealed class ReflectionView : View
{
    /// <summary>Null shows nothing.</summary>
    public SpriteData? sprite;
    public bool flipX;

    /// <summary>Each pixel of the floor says how much it mirrors, so a puddle on a matte floor does too.</summary>
    public bool followsFloor = true;

    /// <summary>From 0 to 1: how much the ground mirrors apart from its puddles.</summary>
    public float strength = 1;

    /// <summary>The share of the sprite's height after which it has faded out; may exceed 1.</summary>
    public float reach = 1;
}
