/// <summary>Which tiles of an outline are floor, and which lie near it.</summary>
public sealed class RoomArea
{
    private readonly List<bool[,]?> nearby = [];                    // for each gap that was asked for, the tiles with floor within it

    public readonly int width, height;

    /// <summary>The outline's bounding rectangle.</summary>
    public readonly LineHelper.Rect rect;

    public RoomArea(IReadOnlyList<Vector2> outline, string roomName)
    {
        rect = LineHelper.GetMinRect(outline);
        (width, height) = ((int)rect.width, (int)rect.height);
        if (width <= 0 || height <= 0)
        {
            Log.Error($"Floor {(width <= 0 ? "width" : "height")} is 0 for room {roomName}");
            (width, height) = (0, 0);
        }
        var map = new bool[width, height];
        for (int i = 0; i < width; i++)
            for (int j = 0; j < height; j++) map[i, j] = LineHelper.PolyContainsPoint(outline, new(i + .5f, j + .5f));
        nearby.Add(map);
    }

    public MinMaxCoord tiles => new(0, width, 0, height);

    public bool IsFloor(int x, int y) => IsTileOccupied(x, y, 0);

    /// <summary>True when there is floor within the given number of tiles, diagonals included.</summary>
    public bool IsTileOccupied(int x, int y, int gap)
    {
        (x, y) = (x + gap, y + gap);
        if (x < 0 || y < 0 || x >= width + 2 * gap || y >= height + 2 * gap) return false;
        return Near(gap)[x, y];
    }

    private bool[,] Near(int gap)
    {
        while (nearby.Count <= gap) nearby.Add(null);
        return nearby[gap] ??= Widen(nearby[0]!, gap);
    }

    private static bool[,] Widen(bool[,] floor, int gap)
    {
        var wide = new bool[floor.GetLength(0) + 2 * gap, floor.GetLength(1) + 2 * gap];
        for (int x = 0; x < floor.GetLength(0); x++)
            for (int y = 0; y < floor.GetLength(1); y++)
                for (int i = 0; floor[x, y] && i <= 2 * gap; i++)
                    for (int j = 0; j <= 2 * gap; j++) wide[x + i, y + j] = true;
        return wide;
    }
}
