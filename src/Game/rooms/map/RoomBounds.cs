/// <summary>The world rectangle in which something may move in a room, edges included.</summary>
public readonly record struct RoomBounds(float top, float bottom, float left, float right)
{
    public Vector2 min => new(left, bottom);
    public Vector2 max => new(right, top);
    public Vector2 center => (min + max) / 2;

    public bool IsWithinBounds(Vector2 point) => IsWithinLeftRightBounds(point) && point.Y >= bottom && point.Y <= top;

    public bool IsWithinLeftRightBounds(Vector2 point) => point.X >= left && point.X <= right;
}
