/// <summary>Drives all bodies in it away from its middle while it is switched on, the nearest ones fastest.</summary>
public sealed class PushField : Component
{
    /// <summary>Units.</summary>
    public float radius;

    /// <summary>The push speed at the centre, in units per second.</summary>
    public float speed = 7;

    private readonly Collider[] near = new Collider[32];
    private readonly List<Body> pushed = [];

    protected override void FixedFrame()
    {
        pushed.Clear();
        int count = Physics.OverlapCircle(Object.position, radius, near, Blast.Reached);
        for (int i = 0; i < count; i++)
            if (near[i].Object.GetAbove<Body>() is { } body && !pushed.Contains(body)) pushed.Add(body);
        foreach (var body in pushed) Push(body);
    }

    private void Push(Body body)
    {
        var way = body.Object.position - Object.position;
        float distance = way.Length();
        if (distance == 0 || distance >= radius) return;
        way /= distance;
        float missing = speed * (1 - distance / radius) * body.dragCorrection - Vector2.Dot(body.velocity, way);
        if (missing > 0) body.Push(way * missing);
    }
}
