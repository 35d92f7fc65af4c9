namespace Engine;

/// <summary>The soft dark spot below whatever stands. It also says how much of a light the thing keeps from the floor behind it.</summary>
public sealed class GroundShadow : Component
{
    /// <summary>Half the width of the body, in units.</summary>
    public float radius = .28f;
    public Vector2 offset;

    /// <summary>Keeps light from the floor behind it; switched off for what floats.</summary>
    public bool blocksLight = true;

    public Vector2 Place => Object.position + offset;
}
