/// <summary>What a hero lays on the floor from the special slot.</summary>
public interface IDropMine
{
    void DropMine(Vector2 groundHeroPos, Vector2 targetPos);
}

/// <summary>Lies in its room until an enemy steps on it. The blast hurts the Professor too, unless his shield is up.</summary>
public sealed class Mine : ExplosiveItem, IDropMine
{
    private const float TtlAfterExplosion = 3;                      // seconds
    private const float TriggerRadius = .45f;                       // units

    /// <summary>What it can't be laid into; who sets it off.</summary>
    public LayerMask blockLayer = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest);
    public LayerMask activateLayer = LayerMask.Of(Layers.Enemy);
    public Damage _damage = new();

    /// <summary>Units.</summary>
    public float _radius = 1.5f, sizeMine = 1;

    /// <summary>Seconds.</summary>
    public float activationDelay = .5f;
    public SoundClips dropSound = "Weapons/Mine";

    private readonly Hit[] hits = new Hit[1];
    private bool isInit, isExploding;
    private float activationTime;

    public void DropMine(Vector2 groundHeroPos, Vector2 targetPos)
    {
        Init();
        InstalMine(groundHeroPos, targetPos);
        activationTime = Clock.now + activationDelay;
        SoundManager.PlayAt(Object.position, dropSound);
    }

    public void Init()
    {
        radius = _radius;
        ttlAfterExplosion = TtlAfterExplosion;
        damage = _damage;
        damageMethodOverride = DamageMethod.MinePlayer;
        isInit = true;
        isExploding = false;
        Initialize();
    }

    public void InstalMine(Vector2 groundHeroPos, Vector2 targetPos)
    {
        var way = targetPos - groundHeroPos;
        bool isBlocked = Physics.Ray(groundHeroPos, Vector2.Normalize(way), way.Length(), hits, blockLayer, triggers: false) > 0;
        Object.SetParent(ZoneManager.Instance?.actualRoom?.Object);
        Object.position = PixelHelper.SnapToPixel(isBlocked ? hits[0].point - way * sizeMine / 2 : targetPos);
    }

    public void TriggerExplosion()
    {
        if (isExploding) return;
        if (!isInit) Init();
        isExploding = true;
        Explode();
    }

    protected override void TriggerEnter(Collider other)
    {
        if (activateLayer.Contains(other.layer) && Clock.now >= activationTime) TriggerExplosion();
    }

    [Template("Thrown/MineFire")]
    private static SceneObject Fire() => Build("MineFire", DamageType.Fire, 5, radius: 1.7f, BlastEffects.Lasting(DamageType.Fire, 1, 3));

    [Template("Thrown/Mine_Nail")]
    private static SceneObject Nail() => Build("Mine_Nail", DamageType.Physical, 9, radius: 1.5f, HeroTemplate.OnHit(SpecialEffectType.Bleeding, 1, 4));

    [Template("Thrown/Mine_Coil")] private static SceneObject Coil() => Build("Mine_Coil", DamageType.Electrical, 4, radius: 2.2f, BlastEffects.Stun(3));
    [Template("Thrown/Mine_Frost")] private static SceneObject Frost() => Build("Mine_Frost", DamageType.Ice, 2, radius: 2, BlastEffects.Freeze(50, 4));

    /// <param name="key">Of the item, and of its look.</param>
    private static SceneObject Build(string key, DamageType type, float value, float radius, EffectContainer effect)
    {
        var made = new SceneObject(key) { layer = Layers.Trap };
        var mine = new Mine { _damage = new() { type = type, value = value, method = DamageMethod.MinePlayer }, _radius = radius, specialEffects = [effect] };
        made.Add(new SpriteView("", "Player") { nearer = -TriggerRadius });     // whoever stands on it is drawn in front
        made.Add<Animator>(a => a.look = Sprites.GetLook("Effects/" + key));
        made.Add<CircleCollider>(c =>
        {
            c.radius = TriggerRadius;
            c.isTrigger = true;
        });
        BlastVisuals.Dress(mine, made, mine._damage, radius);
        made.Add(mine);
        return made;
    }
}
