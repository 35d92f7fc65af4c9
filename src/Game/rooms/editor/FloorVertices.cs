using System.Collections;
using static RoomEditorHelper;

/// <summary>A floor's outline while it is edited: a ring of points whose edges are horizontal or vertical. Indexes wrap, so -1 is the last point.</summary>
public sealed partial class FloorVertices : IEnumerable<Vector2>
{
    public const int MinVertCount = 4;
    private const float OnEdge = .001f;                             // tiles

    private readonly FloorVertsList vl = FloorVertsList.instance;

    /// <summary>Replaces the outline that was edited before.</summary>
    public FloorVertices(params Vector2[] points)
    {
        vl.Clear();
        verts.AddRange(points.Select(point => new FloorVertex(point)));
    }

    public int Count => verts.Count;

    private List<FloorVertex> verts => vl.verts;

    public Vector2 this[int index]
    {
        get => GetVertex(index).point;
        set => verts[Circled(index)] = new(value, IsCorner(index));
    }

    public FloorVertex GetVertex(int index) => verts[Circled(index)];

    public bool IsCorner(int index) => GetVertex(index).isCorner;

    /// <summary>Returns -1 for a point that has been replaced since it was read.</summary>
    public int GetIndex(FloorVertex vertex)
    {
        int index = verts.FindIndex(v => v.guid == vertex.guid);
        if (index < 0) Log.Error("Element " + vertex.guid + " is not found");
        return index;
    }

    public LineHelper.Rect GetMinRect() => LineHelper.GetMinRect(this);

    public Vector2[] ToArray() => [.. verts.Select(v => v.point)];

    public IEnumerator<Vector2> GetEnumerator() => verts.Select(v => v.point).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    // ---- adding and removing; these indexes don't wrap

    [Established] public void Add(Vector2 point, bool isCorner) => InsertWithUndo(Count, point, isCorner);

    public void Insert(int index, Vector2 point, bool isCorner) => verts.Insert(index, new(point, isCorner));

    public void InsertAfter(FloorVertex target, Vector2 point, bool isCorner) => Insert(Circled(GetIndex(target) + 1), point, isCorner);

    public void InsertBefore(FloorVertex target, Vector2 point, bool isCorner) => Insert(GetIndex(target), point, isCorner);

    public void InsertWithUndo(int index, Vector2 point, bool isCorner)
    {
        Insert(index, point, isCorner);
        UpdateCornerMarks();
    }

    /// <summary>Removes a point, unless fewer than four would remain.</summary>
    public void RemoveAtWithUndo(int index)
    {
        if (Count <= MinVertCount) return;
        verts.RemoveAt(index);
        CorrectSlantedLine();
        UpdateCornerMarks();
    }

    // ---- tidying

    public void UpdateCornerMarks()
    {
        for (int i = 0; i < Count; i++) verts[i] = new(this[i], GetLineDir(this[i], this[i - 1]) != GetLineDir(this[i], this[i + 1]));
    }

    public void RemoveNoneCornerPoints()
    {
        verts.RemoveAll(v => !v.isCorner);
        UpdateCornerMarks();
    }

    public void RemoveDuplicatePoints()
    {
        for (int i = 0; i < Count; i++)
            while (i < Count && this[i] == this[i + 1]) verts.RemoveAt(i);
    }

    [Established]
    public void NormalizeCoords()
    {
        var rect = GetMinRect();
        for (int i = 0; i < Count; i++) this[i] -= new Vector2(rect.x, rect.y);
    }

    // ---- checks

    public static bool IsSlanted(Vector2 a, Vector2 b) => (int)a.X != (int)b.X && (int)a.Y != (int)b.Y;

    /// <summary>The first slanted edge, or -1.</summary>
    public int GetSlantedLine() => Between(0, Count).FirstOrDefault(i => IsSlanted(this[i], this[i + 1]), -1);

    /// <summary>Returns the outline's fault, or null.</summary>
    public string? Check() => GetSlantedLine() < 0 ? null : "Форма комнаты не должна содержать наклонных линий. Исправьте наклонные линии.";

    /// <summary>Checks for a crossing of two edges that share no point.</summary>
    public bool CheckIntersections() => Between(0, Count - 1).Any(i => Between(i + 2, Count + i - 1).Any(j => Crosses(this[i], this[i + 1], j)));

    [Established] public bool IsLineIntersectsPoly(Vector2 a1, Vector2 a2, int skipIdx) => Between(0, Count).Any(i => i != skipIdx && Crosses(a1, a2, i));

    /// <summary>Checks that no point stands at the destination.</summary>
    public bool CheckVertexDestination(Vector2 destination) => !this.Contains(destination);

    /// <summary>Also checks that no edge runs there, apart from those that the moving point drags along.</summary>
    public bool CheckVertexDestination(int movingPointIndex, Vector2 destination) => CheckVertexDestination(destination) &&
        !Between(movingPointIndex + 1, movingPointIndex + Count - 2).Any(i => LineHelper.IsPointOnLine2D(destination, this[i], this[i + 1], OnEdge));

    private bool Crosses(Vector2 a1, Vector2 a2, int edge) => LineHelper.IsIntersecting(a1, a2, this[edge], this[edge + 1]);

    private int Circled(int index) => (index % Count + Count) % Count;

    private static IEnumerable<int> Between(int first, int end) => Enumerable.Range(first, Math.Max(0, end - first));
}
