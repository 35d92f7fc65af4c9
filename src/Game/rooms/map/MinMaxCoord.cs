/// <summary>A rectangle of tiles; the upper ends are outside.</summary>
public readonly record struct MinMaxCoord(int xMin, int xMax, int yMin, int yMax)
{
    /// <summary>Where a bent corridor turns; 0 for everything else.</summary>
    public int cornerTileX { get; init; }
    public int cornerTileY { get; init; }

    public int width => xMax - xMin;
    public int height => yMax - yMin;

    /// <summary>
    /// The corners may come in any order. From (2, 5) and (4, 1) come x 2 to 4 and y 1 to 5, so
    /// column 4 and row 5 are outside.
    /// </summary>
    public static MinMaxCoord Between(RoomCoord a, RoomCoord b) => new(Math.Min(a.x, b.x), Math.Max(a.x, b.x), Math.Min(a.y, b.y), Math.Max(a.y, b.y));

    public bool Contains(int x, int y) => x >= xMin && x < xMax && y >= yMin && y < yMax;

    /// <summary>
    /// Rectangles that only touch don't overlap: 0 to 3 and 3 to 5 share no tile.
    /// </summary>
    public bool Overlaps(MinMaxCoord other) => xMin < other.xMax && xMax > other.xMin && yMin < other.yMax && yMax > other.yMin;

    public MinMaxCoord Grown(int acrossX, int acrossY) => new(xMin - acrossX, xMax + acrossX, yMin - acrossY, yMax + acrossY);

    public MinMaxCoord Moved(RoomCoord by) => new(xMin + by.x, xMax + by.x, yMin + by.y, yMax + by.y);

    /// <summary>
    /// The smallest rectangle around both, gaps included. Like Grown and Moved it starts afresh,
    /// with the corner tile at 0.
    /// </summary>
    public MinMaxCoord With(MinMaxCoord other) =>
        new(Math.Min(xMin, other.xMin), Math.Max(xMax, other.xMax), Math.Min(yMin, other.yMin), Math.Max(yMax, other.yMax));
}
