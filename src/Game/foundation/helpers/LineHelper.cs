/// <summary>Segments, polygons and the rectangles around them.</summary>
public static class LineHelper
{
    /// <summary>A rectangle in world units.</summary>
    public readonly record struct Rect(float x, float y, float width, float height)
    {
        public float xMax => x + width;
        public float yMax => y + height;
    }

    /// <summary>The point further left or further down; on a tie the first.</summary>
    public static Vector2 GetLowestCoordPoint(LineDir d, Vector2 a, Vector2 b) => (d == LineDir.Horizontal ? b.X < a.X : b.Y < a.Y) ? b : a;

    /// <summary>A point level with an edge's lower end counts as crossing it; one level with its upper end doesn't.</summary>
    public static bool PolyContainsPoint(IReadOnlyList<Vector2> polyPoints, Vector2 p)
    {
        bool inside = false;
        for (int i = 0, j = polyPoints.Count - 1; i < polyPoints.Count; j = i++)
        {
            Vector2 a = polyPoints[i], b = polyPoints[j];
            if ((p.Y >= a.Y && p.Y < b.Y || p.Y >= b.Y && p.Y < a.Y) && p.X < (b.X - a.X) * (p.Y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    }

    /// <summary>Touching ends count; parallel segments never meet.</summary>
    public static bool IsIntersecting(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2) => LineSegmentsIntersection(a1, a2, b1, b2, out _);

    public static bool LineSegmentsIntersection(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2, out Vector2 intersection)
    {
        intersection = default;
        Vector2 a = a2 - a1, b = b2 - b1, between = b1 - a1;
        float d = Cross(a, b);
        if (d == 0) return false;
        float u = Cross(between, a) / d, t = Cross(between, b) / d;
        if (u is < 0 or > 1 || t is < 0 or > 1) return false;
        intersection = a1 + a * t;
        return true;
    }

    /// <summary>The first edge of the polygon that the segment meets, in the order of the points.</summary>
    public static bool GetLineIntersectionWithPoly(IReadOnlyList<Vector2> polyPoints, Vector2 a, Vector2 b, out Vector2 intersection)
    {
        for (int i = 0; i < polyPoints.Count; i++)
            if (LineSegmentsIntersection(polyPoints[i], polyPoints[(i + 1) % polyPoints.Count], a, b, out intersection)) return true;
        intersection = default;
        return false;
    }

    public static bool IsPointOnLine2D(Vector2 pt, Vector2 pt1, Vector2 pt2, float epsilon)
    {
        if (pt.X - MathF.Max(pt1.X, pt2.X) > epsilon || MathF.Min(pt1.X, pt2.X) - pt.X > epsilon ||
            pt.Y - MathF.Max(pt1.Y, pt2.Y) > epsilon || MathF.Min(pt1.Y, pt2.Y) - pt.Y > epsilon) return false;
        if (MathF.Abs(pt2.X - pt1.X) < epsilon) return MathF.Abs(pt1.X - pt.X) < epsilon || MathF.Abs(pt2.X - pt.X) < epsilon;
        if (MathF.Abs(pt2.Y - pt1.Y) < epsilon) return MathF.Abs(pt1.Y - pt.Y) < epsilon || MathF.Abs(pt2.Y - pt.Y) < epsilon;
        float x = pt1.X + (pt.Y - pt1.Y) * (pt2.X - pt1.X) / (pt2.Y - pt1.Y), y = pt1.Y + (pt.X - pt1.X) * (pt2.Y - pt1.Y) / (pt2.X - pt1.X);
        return MathF.Abs(pt.X - x) < epsilon || MathF.Abs(pt.Y - y) < epsilon;
    }

    public static Rect GetMinRect(IEnumerable<Vector2> points)
    {
        var (low, high) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var point in points)
        {
            low = Vector2.Min(low, point);
            high = Vector2.Max(high, point);
        }
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    [Established] public static Rect SumMinRectangles(Rect a, Rect b) => GetMinRect([new(a.x, a.y), new(a.xMax, a.yMax), new(b.x, b.y), new(b.xMax, b.yMax)]);

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
