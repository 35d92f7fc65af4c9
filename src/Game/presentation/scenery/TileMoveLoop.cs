/// <summary>Scrolls a tiled backdrop down. At the border it jumps back to the world's origin, so it suits a zone of one room.</summary>
public sealed class TileMoveLoop : Component
{
    /// <summary>Units a second.</summary>
    public float speed;

    /// <summary>A height in the world.</summary>
    public float YposBorder;

    protected override void Frame()
    {
        var at = Object.position - new Vector2(0, speed * Clock.Delta);
        Object.position = at.Y <= YposBorder ? new(0, YposBorder - at.Y) : at;
    }
}
