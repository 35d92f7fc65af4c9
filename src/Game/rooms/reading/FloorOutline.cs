/// <summary>The line around a set of floor tiles.</summary>
internal static class FloorOutline
{
    /// <summary>
    /// Corners counter-clockwise, from the leftmost of the lowest; or the tile where the floor has
    /// a hole, falls apart or touches itself by a corner.
    /// </summary>
    public static Vector2[] Trace(IReadOnlySet<RoomCoord> floor, out RoomCoord? fault)
    {
        fault = null;
        var steps = new Dictionary<RoomCoord, RoomCoord>();
        foreach (var tile in floor)
            foreach (var (from, to, beside) in Edges(tile))
            {
                if (floor.Contains(beside) || steps.TryAdd(from, to)) continue;
                fault = tile;
                return [];
            }
        var start = steps.Keys.MinBy(corner => (corner.y, corner.x));
        var corners = new List<Vector2>();
        for (var (at, way) = (start, new RoomCoord()); ;)
        {
            steps.Remove(at, out var next);
            if (next - at != way) corners.Add(at.ToVector2());
            way = next - at;
            at = next;
            if (at == start) break;
        }
        if (steps.Count > 0) fault = steps.Keys.MinBy(corner => (corner.y, corner.x));
        return [.. corners];
    }

    /// <summary>The piece of an outline that holds a stretch.</summary>
    public static int SegmentOf(Vector2[] outline, Vector2 from, Vector2 to)
    {
        const float Close = .01f;
        for (int i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            if (LineHelper.IsPointOnLine2D(from, a, b, Close) && LineHelper.IsPointOnLine2D(to, a, b, Close)) return i;
        }
        return -1;
    }

    /// <summary>The sides of a tile, each with the tile beyond; the tile lies to the left of them.</summary>
    private static IEnumerable<(RoomCoord From, RoomCoord To, RoomCoord Beside)> Edges(RoomCoord tile)
    {
        var (x, y) = tile;
        yield return (new(x, y), new(x + 1, y), new(x, y - 1));
        yield return (new(x + 1, y), new(x + 1, y + 1), new(x + 1, y));
        yield return (new(x + 1, y + 1), new(x, y + 1), new(x, y + 1));
        yield return (new(x, y + 1), new(x, y), new(x - 1, y));
    }
}
