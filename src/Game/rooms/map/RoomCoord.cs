/// <summary>A tile, or a corner between tiles.</summary>
public readonly record struct RoomCoord(int x, int y)
{
    public static RoomCoord operator +(RoomCoord a, RoomCoord b) => new(a.x + b.x, a.y + b.y);
    public static RoomCoord operator -(RoomCoord a, RoomCoord b) => new(a.x - b.x, a.y - b.y);

    /// <summary>Fractions are dropped.</summary>
    public static explicit operator RoomCoord(Vector2 place) => new((int)place.X, (int)place.Y);

    public Vector2 ToVector2() => new(x, y);

    /// <summary>
    /// True for any place that the cast brings to this tile. It cuts towards zero, so 3.9 gives 3,
    /// but -0.5 gives 0 and not -1.
    /// </summary>
    [Established] public bool ApproxEq(Vector2 place) => this == (RoomCoord)place;
}
