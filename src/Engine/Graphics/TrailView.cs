namespace Engine;

/// <summary>A ribbon along the path that the object has travelled; it thins out towards its end.</summary>
public sealed class TrailView : FadingView
{
    /// <summary>One point of the trail, with the share of its lifetime that is left.</summary>
    public readonly record struct Knot(Vector2 place, float left);

    private const float ShortestStep = 1f / PixelGrid.PixelsPerUnit;
    private readonly Queue<(Vector2 Place, float Time)> way = new();
    private Vector2 last;

    /// <summary>How long each point stays visible, in game seconds.</summary>
    public float seconds = .25f;

    /// <summary>The width at the object, in units.</summary>
    public float width = .1f;

    /// <summary>Removes all points of the trail.</summary>
    public void Clear() => way.Clear();

    /// <summary>Adds the trail's points to a list, oldest first and the object's own position last.</summary>
    public void Read(List<Knot> knots)
    {
        foreach (var (place, time) in way) knots.Add(new(place, Math.Clamp(1 - (Clock.now - time) / seconds, 0, 1)));
        if (way.Count > 0) knots.Add(new(Object.position, 1));
    }

    protected override void Enabled()
    {
        base.Enabled();
        Clear();
    }

    protected override void LateFrame()
    {
        while (way.TryPeek(out var oldest) && Clock.now - oldest.Time >= seconds) way.Dequeue();
        var place = Object.position;
        if (way.Count > 0 && Vector2.Distance(place, last) < ShortestStep) return;
        way.Enqueue((place, Clock.now));
        last = place;
    }
}
