/// <summary>Draws short-lived lines into the world, for the debug fields of templates.</summary>
public static class DebugLines
{
    private const float ShowTime = .5f;                             // seconds

    public static void Line(Vector2 from, Vector2 to, Color color, float seconds = ShowTime) => Make(color, seconds).Span(from, to);

    /// <summary>
    /// A capsule whose two ends coincide is a circle, hence the center twice.
    /// </summary>
    public static void Circle(Vector2 center, float radius, Color color) => DebugPen.AddCapsule(Make(color, ShowTime).points, center, center, radius);

    /// <summary>
    /// Schedules the removal before the caller adds any points, so neither Line nor Circle has to
    /// keep or clean up what it drew.
    /// </summary>
    private static LineView Make(Color color, float seconds)
    {
        var line = SceneObject.Make("Debug line").Add(new LineView { color = color, sortingLayer = "Effects", isLit = false });
        line.Object.Destroy(seconds);
        return line;
    }
}
