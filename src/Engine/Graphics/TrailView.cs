namespace Engine;

/// <summary>A ribbon along the way that the object has come; it thins out towards its end.</summary>
public sealed class TrailView : FadingView
{
    /// <summary>One place of the way, with the share of the trail's life that is left there.</summary>
    public readonly record struct Knot(Vector2 Place, float Left);

    private const float ShortestStep = 1f / PixelGrid.PixelsPerUnit;
    private readonly Queue<(Vector2 Place, float Time)> way = new();
    private Vector2 last;

    /// <summary>How long each place is seen, in game seconds.</summary>
    public float seconds = .25f;

    /// <summary>At the object, in units.</summary>
    public float width = .1f;

    /// <summary>Forgets the way so far.</summary>
    public void Clear() => way.Clear();

    /// <summary>Adds the way to a list, the oldest place first, the object's own last.</summary>
    public void Read(List<Knot> knots)
    {
        foreach (var (place, time) in way) knots.Add(new(place, Math.Clamp(1 - (Clock.Now - time) / seconds, 0, 1)));
        if (way.Count > 0) knots.Add(new(Object.position, 1));
    }

    protected override void Enabled()
    {
        base.Enabled();
        Clear();
    }

    protected override void LateFrame()
    {
        while (way.TryPeek(out var oldest) && Clock.Now - oldest.Time >= seconds) way.Dequeue();
        var place = Object.position;
        if (way.Count > 0 && Vector2.Distance(place, last) < ShortestStep) return;
        way.Enqueue((place, Clock.Now));
        last = place;
    }
}
