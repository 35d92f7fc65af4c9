/// <summary>
/// Finds the next element in a direction: those inside a cone, of which the nearest one
/// counts among those about as straight ahead as the best.
/// </summary>
/// <param name="rangeAngle">Degrees off the best candidate that still count as equally straight.</param>
/// <param name="borderRangeAngleDirection">Degrees off the direction beyond which nothing is found.</param>
public sealed class NavigationList(float rangeAngle = 30, float borderRangeAngleDirection = 60)
{
    private const float Slack = .001f;                              // degrees: an edge counts in, however it is rounded

    private readonly record struct SortConteinerConnection(SceneObject element, float angle, float distance);

    private readonly List<SortConteinerConnection> candidates = [];

    public List<SceneObject> connections = [];

    /// <param name="directionAngle">Degrees, counter-clockwise from the right.</param>
    public SceneObject? GetConnectionObject(SceneObject current, float directionAngle)
    {
        Collect(current, directionAngle);
        if (candidates.Count == 0) return null;
        float best = candidates.Min(static c => c.angle);
        candidates.RemoveAll(c => c.angle > best + rangeAngle + Slack);
        return candidates.MinBy(static c => c.distance).element;
    }

    public SceneObject? GetNearestConnection(SceneObject current)
    {
        Collect(current, directionAngle: null);
        return candidates.Count == 0 ? null : candidates.MinBy(static c => c.distance).element;
    }

    /// <summary>Degrees between two angles, 0 to 180.</summary>
    public static float diffAngle(float first, float second)
    {
        float difference = (first - second) % 360;
        if (difference < 0) difference += 360;
        return difference > 180 ? 360 - difference : difference;
    }

    private void Collect(SceneObject current, float? directionAngle)
    {
        candidates.Clear();
        var from = PlaceOf(current);
        foreach (var element in connections)
        {
            if (element == current || element is not { exists: true, isActiveInScene: true }) continue;
            var way = PlaceOf(element) - from;
            float angle = directionAngle is { } wanted ? diffAngle(wanted, AngleHelper.Vector2Angle(way)) : 0;
            if (angle <= borderRangeAngleDirection + Slack) candidates.Add(new(element, angle, way.Length()));
        }
    }

    private static Vector2 PlaceOf(SceneObject element) => element.Get<UiRect>()?.position ?? element.position;
}
