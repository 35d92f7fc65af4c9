namespace Engine;

/// <summary>
/// Places half a tile apart, each with its distance from whatever is nearest in the way. Free places that hang together form an island.
/// </summary>
internal sealed class NavigationGrid
{
    public const int AnyIsland = 0;
    private const float Pitch = .5f;                                // units
    private const float FurthestClearance = 1.5f;                   // units; more room than any agent asks for
    private const float RoundingSlack = .01f;

    private static readonly (int X, int Y)[] sides = [(1, 0), (0, 1), (-1, 0), (0, -1)];
    private readonly List<int> frontier = [];
    private Vector2 corner;
    private float[] clearances = [];
    private int[] islands = [];

    public int width { get; private set; }
    public int height { get; private set; }
    public int count => width * height;

    public void Fill(Vector2[] outline, float margin, LayerMask blocking)
    {
        var box = new Bounds(outline[0], outline[0]);
        foreach (var point in outline) box = box.With(new(point, point));
        corner = box.min;                                           // a place lies on each corner of a tile and in its middle
        (width, height) = ((int)MathF.Ceiling(box.size.X / Pitch) + 1, (int)MathF.Ceiling(box.size.Y / Pitch) + 1);
        if (clearances.Length < count)
        {
            clearances = new float[count];
            islands = new int[count];
        }
        for (int cell = 0; cell < count; cell++) clearances[cell] = ClearanceAt(PlaceOf(cell), outline, blocking);
        NumberIslands(margin - RoundingSlack);
    }

    public Vector2 PlaceOf(int cell) => corner + new Vector2(cell % width, cell / width) * Pitch;

    /// <summary>The nearest cell, -1 outside the grid.</summary>
    public int CellAt(Vector2 place)
    {
        var (x, y) = Nearest(place);
        return IsInside(x, y) ? y * width + x : -1;
    }

    public bool IsInside(int x, int y) => x >= 0 && y >= 0 && x < width && y < height;

    /// <summary>Returns the number of the cell's connected area; 0 where no agent fits.</summary>
    public int IslandOf(int cell) => islands[cell];

    public bool IsFree(int x, int y) => IsInside(x, y) && islands[y * width + x] != 0;

    /// <summary>Returns the distance to the nearest obstacle, interpolated from the four surrounding cells.</summary>
    public float Clearance(Vector2 place)
    {
        var at = (place - corner) / Pitch;
        int x = (int)MathF.Floor(at.X), y = (int)MathF.Floor(at.Y);
        float right = at.X - x, up = at.Y - y;
        return (Of(x, y) * (1 - right) + Of(x + 1, y) * right) * (1 - up) + (Of(x, y + 1) * (1 - right) + Of(x + 1, y + 1) * right) * up;
    }

    /// <summary>The free cell nearest to a place, on one island or any; -1 when there is none within reach.</summary>
    public int NearestFree(Vector2 place, float reach, int island)
    {
        var (column, row) = Nearest(place);
        int span = (int)MathF.Ceiling(reach / Pitch), found = -1;
        float best = reach * reach;
        for (int y = row - span; y <= row + span; y++)
            for (int x = column - span; x <= column + span; x++)
            {
                if (!IsFree(x, y)) continue;
                int cell = y * width + x;
                float distance = Vector2.DistanceSquared(PlaceOf(cell), place);
                if (distance < best && (island == AnyIsland || islands[cell] == island))
                {
                    best = distance;
                    found = cell;
                }
            }
        return found;
    }

    private (int X, int Y) Nearest(Vector2 place)
    {
        var at = (place - corner) / Pitch;
        return ((int)MathF.Round(at.X), (int)MathF.Round(at.Y));
    }

    private float Of(int x, int y) => IsInside(x, y) ? clearances[y * width + x] : -FurthestClearance;

    private static float ClearanceAt(Vector2 place, Vector2[] outline, LayerMask blocking)
    {
        float room = FurthestClearance;
        for (int i = 0; i < outline.Length; i++)
            room = MathF.Min(room, Shapes.DistanceToSide(place, outline[i], outline[(i + 1) % outline.Length]));
        if (!Shapes.IsInside(outline, place)) return -room;
        return Physics.Clearance(place, room, blocking);
    }

    private void NumberIslands(float margin)
    {
        for (int cell = 0; cell < count; cell++) islands[cell] = clearances[cell] >= margin ? -1 : 0;
        int number = 0;
        for (int cell = 0; cell < count; cell++)
        {
            if (islands[cell] >= 0) continue;
            islands[cell] = ++number;
            frontier.Add(cell);
            while (frontier.Count > 0)
            {
                int from = frontier[^1];
                frontier.RemoveAt(frontier.Count - 1);
                foreach (var (right, up) in sides)
                {
                    int x = from % width + right, y = from / width + up;
                    if (!IsInside(x, y) || islands[y * width + x] >= 0) continue;
                    islands[y * width + x] = number;
                    frontier.Add(y * width + x);
                }
            }
        }
    }
}
