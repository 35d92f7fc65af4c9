namespace Engine;

/// <summary>The soft shadow below a standing object. It also sets how much light the object blocks.</summary>
public sealed class GroundShadow : Component
{
    /// <summary>Half the width of the body, in units.</summary>
    public float radius = .28f;
    public Vector2 offset;

    /// <summary>Below 1 for an object that fades.</summary>
    public float opacity = 1;

    /// <summary>Whether the object casts a shadow from lights; false for floating objects.</summary>
    public bool blocksLight = true;

    public Vector2 place => Object.position + offset;
}
