/// <summary>What the pointer can take hold of on a draft: a corner, a door area, or a point of an edge.</summary>
/// <param name="index">Of the corner, the area or the edge.</param>
/// <param name="place">Where it was taken.</param>
internal readonly record struct RoomHandle(RoomHandle.Kind kind, int index, Vector2 place)
{
    public const float CornerReach = .35f;                          // units
    private const float EdgeReach = .25f;

    public enum Kind { None, Corner, Door, Edge }

    public static RoomHandle At(RoomDraft draft, Vector2 place)
    {
        foreach (var (index, corner) in draft.outline.Index())
            if (Vector2.Distance(corner, place) < CornerReach) return new(Kind.Corner, index, corner);
        foreach (var area in draft.doors)
            if (area.GetWallTiles(doorGap: 0).Contains(RoomEditorHelper.TileAt(place))) return new(Kind.Door, area.idx, place);
        var (edge, nearest) = NearestEdge(draft.outline, place);
        var point = Vector2.Round(nearest);
        return Vector2.Distance(nearest, place) < EdgeReach && !draft.outline.Contains(point) ? new(Kind.Edge, edge, point) : new(Kind.None, 0, place);
    }

    public static (int Index, Vector2 Point) NearestEdge(FloorVertices outline, Vector2 place) => Enumerable.Range(0, outline.Count)
        .Select(i => (Index: i, Point: Vector2.Clamp(place, Vector2.Min(outline[i], outline[i + 1]), Vector2.Max(outline[i], outline[i + 1]))))
        .MinBy(edge => Vector2.DistanceSquared(edge.Point, place));

    /// <summary>The ends of the held door area once it is dragged along its wall. With Shift only the end that the pointer pulls at moves.</summary>
    public (Vector2 A, Vector2 B) Dragged(DoorArea area, Vector2 to)
    {
        var along = area.orientation.At(1, 0).ToVector2();
        var way = along * MathF.Round(Vector2.Dot(to - place, along));
        bool isStretched = Devices.IsDown(Key.Shift), isUpperEnd = Vector2.Dot(place - area.Center, along) >= 0;
        return (area.points[0] + (isStretched && isUpperEnd ? default : way), area.points[1] + (isStretched && !isUpperEnd ? default : way));
    }
}
