/// <summary>Stands still and shoots through its lumps. Each lump is a share of its health: they pop as it is hurt, and grow back with their share.</summary>
public sealed class SlimeTurret : UnitEnemy
{
    /// <summary>Units that its lumps see and shoot. The longer it hides, the farther it sees, and may be woken from the end of the room.</summary>
    private const float LumpsReach = 11;

    /// <summary>Where the lumps sit on the three tiers, from its place.</summary>
    private static readonly Vector2[] seats = [new(-.42f, -.3f), new(.42f, -.3f), new(-.28f, .13f), new(.28f, .13f), new(0, .55f)];

    public List<NewLump> lumps = [];

    /// <summary>Shots a second that its timer allows; the lumps' clips are slower.</summary>
    public float shootSpeed = 1;

    /// <summary>Seconds.</summary>
    public float lumpRespawnTime = 6;
    private int initialLumpCount, currentLumpCount;
    private float singleLumpHealth, currentSpawnTime;
    private UnitState hit = null!, hide = null!;

    [Template("Enemies/SlimeTurret")]
    private static SceneObject Build() => EnemyTemplate.Build<SlimeTurret>(voice: "Slime", walk: null, wounds: "Slime", turret =>
    {
        turret.Is(EnemyType.Turret, EnemyRace.Slime, health: 30, speed: 0, sight: 5, hit: 15);
        turret.effectImmunity |= EffectImmunity.Stun;               // its lumps would go on shooting
        turret.Resists((DamageType.Acid, 100), (DamageType.Poison, 100), (DamageType.Mental, 100));
        turret.Shoots(.75f, flight: 6, from: 0, to: LumpsReach, speed: 1, "Lump", DamageType.Acid).shootingAngle = 90;
        turret.lumps = [.. seats.Select(seat => NewLump.GrowOn(turret, seat))];
        foreach (var lump in turret.lumps) lump.enemyBaseStats.sight = LumpsReach;
    }, size: new(1.1f, 1.25f));

    public override void DisplayDamage()
    {
        if (!isDead) VisualizeHit();
    }

    public override void DisplayCombinedDamage()
    {
        if (isDead) return;
        int lumpsLeft = Math.Max(0, (int)MathF.Ceiling(unitStatsManager.health.Value / singleLumpHealth));
        if (lumpsLeft == currentLumpCount && IsUp)
        {
            lumps.Exists(lump => lump.Hit());
            if (RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
        }
        for (var order = ShuffledLumps(); currentLumpCount > lumpsLeft; currentLumpCount--) Array.Exists(order, lump => lump.Kill());
    }

    public NewLump[] ShuffledLumps()
    {
        NewLump[] order = [.. lumps];
        ArrayHelper.ShuffleArray(order);
        return order;
    }

    protected override void InitStates()
    {
        NewLump[] shared = [.. lumps];
        var hidden = new SlimeTurretHidden(this, shared);
        var respawn = new SlimeTurretRespawn(this, shared);
        var idle = new SlimeTurretIdle(this);
        var attack = new SlimeTurretAttack(this, shared, singleShotTime: 1 / shootSpeed);
        hit = new SlimeTurretHit(this);
        hide = new SlimeTurretHide(this, shared);
        Link(hidden, respawn);
        Link(respawn, attack, idle);
        Link(idle, attack, hide);
        Link(attack, attack, idle, hide);
        Link(hit, hide, attack, idle);
        Link(hide, hidden);
        Begin(hidden, death: new SlimeTurretDeath(this, ShuffledLumps()), calm: hidden, hit);
        Link(endGame = new SlimeTurretHide(this, shared), respawn);
    }

    protected override void PostInitialize()
    {
        body!.isFixed = true;
        initialLumpCount = currentLumpCount = lumps.Count;
        foreach (var lump in lumps) lump.rangedParameters = rangedParameters;
        singleLumpHealth = unitStatsManager.health.Value / initialLumpCount;
        OnUpdate += RegrowLump;
    }

    /// <summary>Until it has risen no harm staggers it, and its lumps are left alone: they would hang in the air, or not come up with it.</summary>
    private bool IsUp => currentState is not (SlimeTurretHidden or SlimeTurretHide or SlimeTurretRespawn);

    private void RegrowLump()
    {
        if (currentLumpCount >= initialLumpCount || isDead || unitStatsManager.health.Value <= 0 || currentState == hide) return;
        currentSpawnTime += Clock.delta;
        if (currentSpawnTime < lumpRespawnTime) return;
        currentSpawnTime -= lumpRespawnTime;
        if (IsUp) Array.Exists(ShuffledLumps(), lump => lump.Respawn());
        unitStatsManager.AddStatValue(UnitStat.Health, MathF.Ceiling(singleLumpHealth));
        currentLumpCount++;
    }
}
