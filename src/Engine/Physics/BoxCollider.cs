namespace Engine;

/// <summary>A rectangle that turns with its object.</summary>
public sealed class BoxCollider : ConvexCollider
{
    private Vector2 extent = Vector2.One;

    public Vector2 size
    {
        get => extent;
        set { extent = value; NoteChange(); }
    }

    private protected override Hull Lay(Vector2 by)
    {
        Vector2 right = Object.TurnToWorld(new(extent.X / 2, 0)), up = Object.TurnToWorld(new(0, extent.Y / 2));
        return Hull.Of(0, by - right - up, by + right - up, by + right + up, by - right + up);
    }
}
