/// <summary>Draws lines into the world, where they stay until the next <see cref="Clear"/>. Its line views are reused.</summary>
public sealed class DebugPen : Component
{
    private const int ArcSteps = 16;                                // segments of a half circle

    private readonly List<LineView> lines = [];
    private int used;

    public void Clear()
    {
        while (used > 0) lines[--used].points.Clear();
    }

    public void Line(Color color, params ReadOnlySpan<Vector2> points) => Next(color).AddRange(points);

    public void Box(Color color, Vector2 min, Vector2 max) => Line(color, min, new(min.X, max.Y), max, new(max.X, min.Y), min);

    public void Cross(Color color, Vector2 center, float reach)
    {
        Line(color, center - Vector2.UnitX * reach, center + Vector2.UnitX * reach);
        Line(color, center - Vector2.UnitY * reach, center + Vector2.UnitY * reach);
    }

    public void Circle(Color color, Vector2 center, float radius) => Capsule(color, center, center, radius);

    public void Capsule(Color color, Vector2 from, Vector2 to, float radius) => AddCapsule(Next(color), from, to, radius);

    /// <summary>Fills an empty list with the closed outline around two end centres.</summary>
    public static void AddCapsule(List<Vector2> points, Vector2 from, Vector2 to, float radius)
    {
        float angle = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        for (int i = 0; i <= ArcSteps; i++) points.Add(AngleHelper.GetPos(to, angle - 90 + 180f * i / ArcSteps, radius));
        for (int i = 0; i <= ArcSteps; i++) points.Add(AngleHelper.GetPos(from, angle + 90 + 180f * i / ArcSteps, radius));
        points.Add(points[0]);
    }

    private List<Vector2> Next(Color color)
    {
        if (used == lines.Count) lines.Add(Object.Add(new LineView { sortingLayer = "Effects", isLit = false, order = used }));
        lines[used].color = color;
        return lines[used++].points;
    }
}
