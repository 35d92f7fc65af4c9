/// <summary>Goes up out of sight, comes down near the hero, and blows up there.</summary>
public sealed class FallingBullet : Bullet
{
    private const float VerticalOffset = 15;                        // units above the floor at which it is out of sight
    private const float Risen = .5f, Fallen = .35f;                 // distance, in units, that counts as arrived

    /// <summary>The visible part of the shot.</summary>
    public Template fakeEmptyBullet = null!;
    public Template? explosionTemplate;
    public ExplosionComponent explosion = null!;

    /// <summary>Grows where it will come down.</summary>
    public SceneObject? shadow;

    /// <summary>Seconds.</summary>
    public float timeToReachCeilng = 1, timeToFall = 1.5f;

    /// <summary>Units around the hero.</summary>
    public float radiusMultiplier = 1;

    private SceneObject? riseBulletInstance, fallBulletInstance;
    private Vector2 riseStartPos, riseEndPos, fallStartPos;
    private float currentRiseTime, currentFallTime;

    public override void Initialize(float speed, float shotRange, IReadOnlyList<Damage>? damage,
        IReadOnlyList<EffectContainer?> specialEffects, int divider, float ttlAfterCollision)
    {
        isInstant = true;                                           // it moves itself
        if (damage != null) allDamage = damage;
        this.specialEffects = specialEffects;
        riseStartPos = Object.position;
        riseEndPos = Object.position + new Vector2(0, VerticalOffset);
        riseBulletInstance = MakeLook(riseStartPos, 90);
        Object.rotation = 0;
        if (PlayerManager.instancePlayer is { } player) Object.position = player.Center + RandomHelper.InsideCircle(radiusMultiplier);
        fallStartPos = Object.position + new Vector2(0, VerticalOffset);
        fallBulletInstance = MakeLook(fallStartPos, -90);
        currentRiseTime = 0;
        currentFallTime = 0;
        shadow?.localScale = Vector2.Zero;
        GlobalTime.onUpdate -= Fly;
        GlobalTime.onUpdate += Fly;
    }

    protected override void Destroyed()
    {
        GlobalTime.onUpdate -= Fly;
        riseBulletInstance?.Destroy();
        fallBulletInstance?.Destroy();
    }

    private SceneObject MakeLook(Vector2 at, float angle)
    {
        var made = fakeEmptyBullet.Make(at: at);
        made.rotation = angle;
        return made;
    }

    private void Fly()
    {
        Rise();
        Fall();
    }

    private void Rise()
    {
        if (riseBulletInstance is not { exists: true } rising) return;
        currentRiseTime += Clock.delta / timeToReachCeilng;
        rising.position = Vector2.Lerp(riseStartPos, riseEndPos, MathF.Min(1, currentRiseTime));
        if (Vector2.Distance(rising.position, riseEndPos) <= Risen) rising.Destroy();
    }

    private void Fall()
    {
        if (fallBulletInstance is not { exists: true } falling) return;
        currentFallTime += Clock.delta / timeToFall;
        falling.position = Vector2.Lerp(fallStartPos, Object.position, MathF.Min(1, currentFallTime));
        shadow?.localScale = new(MathF.Min(1, currentFallTime));
        if (Vector2.Distance(falling.position, Object.position) >= Fallen) return;
        explosion.allDamage = [.. allDamage];
        explosion.specialEffects = [.. specialEffects.OfType<EffectContainer>()];
        explosion.Explode();
        explosionTemplate?.Make(at: Object.position).rotation = falling.rotation;
        Object.Destroy();
    }

    [Template("Shots/Falling")] private static SceneObject Fire() => Build("FallingLook", "Small");
    [Template("Shots/FallingIce")] private static SceneObject Ice() => Build("FallingIceLook", "Cold");

    /// <summary>A smaller one with another look. Its mark shines, because a shadow alone is lost on a dark floor.</summary>
    /// <param name="spread">Units around the hero.</param>
    public static SceneObject Small(string look, float spread)
    {
        var made = Template.Get("Shots/Falling").Plan();
        made.Get<FallingBullet>()!.fakeEmptyBullet = Template.Get(look);
        made.Get<FallingBullet>()!.radiusMultiplier = spread;
        made.Get<ExplosionComponent>()!.radius = 1;
        ShortVisual.Shine(made, ShortVisual.Red, radius: 1.4f, intensity: 1.6f);
        return made;
    }

    private static SceneObject Build(string look, string burst)
    {
        var made = new SceneObject("Falling");
        var mark = made.Child("Shadow", o => o.Add(new SpriteView("Effects/FallMark", "FloorStains") { isLit = false }));
        var blast = made.Add<ExplosionComponent>(e =>
        {
            e.radius = 1.4f;
            e.hitMask = LayerMask.Of(Layers.Player, Layers.Item);
            e.explosionViewTemplate = Template.Get("Blasts/" + burst);
            e.explosionSound = "Weapons/Blast";
        });
        made.Add<FallingBullet>(b =>
        {
            b.fakeEmptyBullet = Template.Get("Shots/" + look);
            b.shadow = mark;
            b.explosion = blast;
        });
        return made;
    }

    [Template("Shots/FallingLook")]
    private static SceneObject Look() => ShortVisual.Build("HostileFire", static o => ShortVisual.Shine(o, ShortVisual.Red, radius: 2));

    [Template("Shots/FallingIceLook")]
    private static SceneObject IceLook() => ShortVisual.Build("HostileIce", static o => ShortVisual.Shine(o, ShortVisual.Blue, radius: 2));
}
