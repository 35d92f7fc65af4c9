/// <summary>Hurts each foe that it meets, once for each time it is switched on.</summary>
public sealed class RollDamageArea : Component
{
    private static readonly LayerMask foes = LayerMask.Of(Layers.Enemy);

    /// <summary>Units.</summary>
    public float radius;
    public float damage;

    private readonly Collider[] touching = new Collider[16];
    private readonly List<Unit> alreadyHit = [];

    protected override void Enabled() => alreadyHit.Clear();

    protected override void Frame()
    {
        int count = Physics.OverlapCircle(Object.position, radius, touching, foes);
        for (int i = 0; i < count; i++)
        {
            if (Blow.UnitOf(touching[i]) is not { } unit || alreadyHit.Contains(unit)) continue;
            alreadyHit.Add(unit);
            unit.SetDamage(new() { value = damage, method = DamageMethod.Melee }, unit.Object.position);
        }
    }
}
