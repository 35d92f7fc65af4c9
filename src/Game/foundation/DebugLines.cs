/// <summary>Draws short-lived lines into the world, for the debug fields of templates.</summary>
public static class DebugLines
{
    private const float ShowTime = .5f;                             // seconds
    private const int ArcSteps = 16;                                // segments of a half circle

    public static void Line(Vector2 from, Vector2 to, Color color, float seconds = ShowTime) => Make(color, seconds).Span(from, to);

    /// <param name="size">Length and thickness in units. Equal ones give a circle.</param>
    /// <param name="angle">Direction of the length, in degrees.</param>
    public static void Capsule(Vector2 center, Vector2 size, float angle, Color color, float seconds = ShowTime)
    {
        var line = Make(color, seconds);
        AddCap(angle);
        AddCap(angle + 180);
        line.points.Add(line.points[0]);

        void AddCap(float towards)
        {
            var pivot = AngleHelper.GetPos(center, towards, (size.X - size.Y) / 2);
            for (int i = 0; i <= ArcSteps; i++) line.points.Add(AngleHelper.GetPos(pivot, towards - 90 + 180f * i / ArcSteps, size.Y / 2));
        }
    }

    private static LineView Make(Color color, float seconds)
    {
        var line = SceneObject.Make("Debug line").Add(new LineView { color = color, sortingLayer = "Effects", isLit = false });
        line.Object.Destroy(seconds);
        return line;
    }
}
