namespace Engine;

/// <summary>A rectangle with round ends along its longer axis.</summary>
public sealed class CapsuleCollider : ConvexCollider
{
    private Vector2 extent = new(1, 2);

    /// <summary>From end to end, the round parts included.</summary>
    public Vector2 size
    {
        get => extent;
        set { extent = value; NoteChange(); }
    }

    private protected override Hull Lay(Vector2 by)
    {
        var scale = Object.scale;
        return Shapes.Capsule(by, new(extent.X * MathF.Abs(scale.X), extent.Y * scale.Y), Object.rotation);
    }
}
