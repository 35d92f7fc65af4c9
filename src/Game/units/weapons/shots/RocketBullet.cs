/// <summary>Explodes on contact and deals only area damage. At the end of its range it drops without exploding.</summary>
public sealed class RocketBullet : Bullet
{
    private const float TtlAfterExplosion = 2;                      // seconds

    /// <summary>Of its tail.</summary>
    public LightSource? rocketLight;

    /// <summary>Units that its blast reaches.</summary>
    public float blastRadius = 1.5f;

    private RocketBulletExplosive explosiveItem = null!;
    private bool isLoaded;

    public override void Initialize(float speed, float shotRange, IReadOnlyList<Damage>? damage,
        IReadOnlyList<EffectContainer?> specialEffects, int divider, float ttlAfterCollision)
    {
        rocketLight?.enabled = true;
        isLoaded = damage is { Count: > 0 };
        explosiveItem.Initialize(isLoaded ? damage![0] : new(), blastRadius, TtlAfterExplosion);
        if (!isLoaded) Log.Error($"{Object.name} is fired without damage");
        base.Initialize(speed, shotRange, damage, specialEffects, divider, ttlAfterCollision);
    }

    protected override void Created()
    {
        base.Created();
        explosiveItem = Get<RocketBulletExplosive>()!;
    }

    protected override void OnCollision(Collider? other)
    {
        if (!isLoaded || isRaycasting)
        {
            base.OnCollision(other);
            return;
        }
        isAlive = false;
        ShowHitVisuals(Object.position);
        rocketLight?.enabled = false;
        explosiveItem.Explode();
    }

    [Template("Shots/Rocket")]
    private static SceneObject Build()
    {
        const float touch = .12f;                                   // units
        var made = Build<RocketBullet>("HostileFire", ShortVisual.Gold, "Gold", touch, b => b.ServeFoe());
        made.Get<RocketBullet>()!.rocketLight = made.Get<LightSource>();
        BlastVisuals.AddLight(made, ShortVisual.Gold, radius: 5);
        made.Add<RocketBulletExplosive>(e =>
        {
            e.explosionTemplate = Template.Get("Blasts/Fire");
            e.explosionSoot = Template.Get("Blasts/Soot");
            e.explosionSound = "Weapons/Blast";
        });
        return made;
    }
}

/// <summary>The charge of a rocket.</summary>
public sealed class RocketBulletExplosive : ExplosiveItem
{
    public void Initialize(Damage damage, float radius, float ttl)
    {
        this.damage = damage;
        this.radius = radius;
        ttlAfterExplosion = ttl;
        Initialize();
    }
}
