/// <summary>A jet of flame that hurts each unit in it once when it appears, then burns out.</summary>
public sealed class FlamethrowerFlame : Bullet
{
    private const int MaxHitCollisions = 32;

    private const float Length = 2.7f, Breadth = .9f;               // units

    /// <summary>Stands in the middle of the flame; as wide as the flame is broad, as high as it is long.</summary>
    public CapsuleCollider hitCollider = null!;

    private readonly Collider[] hitResults = new Collider[MaxHitCollisions];
    private readonly List<SceneObject> alreadyHit = new(MaxHitCollisions);

    public override void Initialize(float speed, float shotRange, IReadOnlyList<Damage>? damage,
        IReadOnlyList<EffectContainer?> specialEffects, int divider, float ttlAfterCollision)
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

    [Template("Shots/FlameJet")]
    private static SceneObject FlameJet() => Build("FlameJet", ShortVisual.Red, flame => flame.ServeFoe());

    /// <summary>Like the hero's other shots, it also breaks crates and barrels.</summary>
    [Template("HeroShots/AcidJet")]
    private static SceneObject AcidJet() => Build("AcidJet", ShortVisual.Green, flame => flame.enemy = LayerMask.Of(Layers.Enemy, Layers.Item));

    private static SceneObject Build(string look, Color light, Action<FlamethrowerFlame> setMasks) => ShortVisual.Build(look, made =>
    {
        made.layer = Layers.Shot;
        ShortVisual.Shine(made, light, radius: 3);
        made.Add<AnimationEventHelper>();                           // returns it to the pool when it has burnt out
        var area = made.Add<CapsuleCollider>(c =>
        {
            c.size = new(Breadth, Length);
            c.offset = new(Length / 2, 0);
            c.isTrigger = true;
        });
        setMasks(made.Add<FlamethrowerFlame>(flame => flame.hitCollider = area));
    });
}
