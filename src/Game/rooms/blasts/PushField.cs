/// <summary>Drives all bodies in it away from its middle while it is switched on, the nearest ones most.</summary>
public sealed class PushField : Component
{
    /// <summary>Units.</summary>
    public float radius;

    /// <summary>On a body in the middle.</summary>
    public float force = 400;
    public LayerMask mask = LayerMask.Of("Player", "Enemy", "Item");

    private readonly Collider[] near = new Collider[32];
    private readonly List<Body> pushed = [];

    protected override void FixedFrame()
    {
        pushed.Clear();
        int count = Physics.OverlapCircle(Object.position, radius, near, mask);
        for (int i = 0; i < count; i++)
        {
            if (near[i].Object.GetAbove<Body>() is not { } body || pushed.Contains(body)) continue;
            pushed.Add(body);
            var way = body.Object.position - Object.position;
            float distance = way.Length();
            if (distance > 0 && distance < radius) body.AddForce(way / distance * force * (1 - distance / radius));
        }
    }
}
