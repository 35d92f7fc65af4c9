/// <summary>A tongue of fire: hurts everyone in it once, when it leaps out, and burns away.</summary>
public sealed class FlamethrowerFlame : Bullet
{
    private const int MaxHitCollisions = 32;

    /// <summary>Round: as a long shape it would lie across the flame.</summary>
    public CapsuleCollider hitCollider = null!;

    private readonly Collider[] hitResults = new Collider[MaxHitCollisions];
    private readonly List<SceneObject> alreadyHit = new(MaxHitCollisions);

    public override void Initialize(float speed, float shotRange, IReadOnlyList<Damage>? damage, IReadOnlyList<EffectContainer?> specialEffects, int divider, float ttlAfterCollision)
    {
        isInstant = true;
        Load(speed, shotRange, damage ?? [], specialEffects, divider);
        int count = Physics.OverlapCapsule(hitCollider.bounds.center, hitCollider.size, Object.rotation + 90, hitResults, enemy);
        alreadyHit.Clear();
        for (int i = 0; i < count; i++)
        {
            if (Blow.UnitOf(hitResults[i]) is not { } unit || alreadyHit.Contains(unit.Object)) continue;
            alreadyHit.Add(unit.Object);
            Blow.Deliver(unit, allDamage, unit.Object.position, specialEffects, Object.position);
        }
    }
}
