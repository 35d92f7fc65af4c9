/// <summary>Scrolls a tiled backdrop down. At the border it jumps back to its parent's origin, or to the world's if it has no parent.</summary>
public sealed class TileMoveLoop : Component
{
    /// <summary>Units a second.</summary>
    public float speed;

    /// <summary>A height, counted from that origin.</summary>
    public float YposBorder;

    protected override void Frame()
    {
        var at = Object.localPosition - new Vector2(0, speed * Clock.delta);
        Object.localPosition = at.Y <= YposBorder ? new(0, YposBorder - at.Y) : at;
    }
}
