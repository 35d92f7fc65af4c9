using static RoomEditorHelper;

/// <summary>Moves that keep all edges level or upright. What would cross the outline is refused and leaves no trace.</summary>
public sealed partial class FloorVertices
{
    private const float ShortStretch = 2;                           // tiles: a shorter edge gets no notch

    /// <returns>Where the point is in the list afterwards.</returns>
    public int MovePointWithUndo(int index, Vector2 newPosition)
    {
        int after = index;
        bool isMoved = vl.Try(() =>
        {
            if (!IsCorner(index))
            {
                after = MoveNonCorner(index, newPosition, this[index]);
                return true;
            }
            if (!MoveCorner(index, newPosition, this[index])) return false;
            RemoveDuplicatePoints();
            return !CheckIntersections();
        });
        if (isMoved) UpdateCornerMarks();
        return after;
    }

    /// <summary>Removes one end of the first slanted edge, or aligns it with the next edge, whichever works first.</summary>
    public void CorrectSlantedLine()
    {
        int p = GetSlantedLine();
        if (p < 0) return;
        Action[] ways =
        [
            () => verts.RemoveAt(p),
            () => verts.RemoveAt(Circled(p + 1)),
            () => AdjustPointToLine(p, p + 1, p + 2),
            () => AdjustPointToLine(p + 1, p, p - 1),
        ];
        foreach (var way in ways)
            if (vl.Try(() =>
            {
                way();
                return GetSlantedLine() < 0 && Count >= MinVertCount;
            })) return;
    }

    /// <summary>Moves point <paramref name="pi"/> straight onto the line through two others.</summary>
    public bool AdjustPointToLine(int pi, int ai, int bi)
    {
        var target = Onto(GetLineDir(this[ai], this[bi]), this[ai], this[pi]);
        if (!CheckVertexDestination(pi, target)) return false;
        this[pi] = target;
        return true;
    }

    /// <summary>Moves a corner; the edges on both sides follow, up to their next corners.</summary>
    private bool MoveCorner(int index, Vector2 to, Vector2 from)
    {
        if (!CheckVertexDestination(index, to)) return false;
        foreach (int step in new[] { -1, 1 })
            for (int k = index + step; ; k += step)
            {
                MoveVertexAdjucentToCorner(k, to, from);
                if (IsCorner(k)) break;
            }
        this[index] = to;
        return true;
    }

    private void MoveVertexAdjucentToCorner(int k, Vector2 newCentre, Vector2 oldCentre) => this[k] = Onto(GetLineDir(oldCentre, this[k]), newCentre, this[k]);

    /// <summary>Pulls a bay out of an edge. It rejoins on the side that has more room: after one tile, or at the neighbour if that is near.</summary>
    private int MoveNonCorner(int m, Vector2 to, Vector2 from)
    {
        var (vertex, line) = (GetVertex(m), GetLineDir(from, this[m + 1]));
        if (!CheckVertexDestination(to) || Onto(line, to, from) == from) return m;
        float toPrevious = Vector2.Distance(from, this[m - 1]), toNext = Vector2.Distance(from, this[m + 1]);
        int far = toPrevious < toNext ? 1 : -1;
        void InsertBeside(int side, Vector2 point, bool isCorner)
        {
            if (side > 0) InsertAfter(vertex, point, isCorner); else InsertBefore(vertex, point, isCorner);
        }

        if (MathF.Max(toPrevious, toNext) > ShortStretch)
        {
            var back = from + Vector2.Normalize(this[m + far] - from);
            InsertBeside(far, back, isCorner: true);
            InsertBeside(far, Onto(line, to, back), isCorner: true);
        }
        else verts[Circled(m + far)] = new(Onto(line, to, this[m + far]), isCorner: true);
        InsertBeside(-far, from, isCorner: false);
        m = GetIndex(vertex);
        verts[m] = new(to, isCorner: true);
        return m;
    }

    /// <summary>The place nearest to a point on a level or upright line.</summary>
    private static Vector2 Onto(LineDir line, Vector2 through, Vector2 point) => line == LineDir.Horizontal ? new(point.X, through.Y) : new(through.X, point.Y);
}
