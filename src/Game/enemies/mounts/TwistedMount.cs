/// <summary>
/// The Jockey. Shoots volleys and bites on the ground; now and then it takes off, flies at the hero over the furniture, bites in passing and lands.
/// </summary>
public class TwistedMount : UnitEnemy
{
    [TextId] private const int NameText = 7009;

    /// <summary>Percents.</summary>
    public int runChance = 50, flyChance = 50, shootChance = 70, shootInterruptChance = 100;

    /// <summary>Units a second.</summary>
    public int flySpeed = 8;

    /// <summary>Seconds of a volley after which its interruption is rolled.</summary>
    public RangedFloat shootTime;
    public SceneObject[] shootPositions = [];
    public SoundClips? flySound;
    protected UnitState idle = null!, runningChase = null!, flyingChase = null!, touchdown = null!;
    protected UnitState meleeAttack = null!, rangedAttack = null!, specialAnimation = null!, hit = null!;
    private bool hasFlown;

    [Template("Enemies/TwistedMount")]
    private static SceneObject Build() => EnemyTemplate.Build<TwistedMount>(voice: "Beast", walk: "Heavy", wounds: "Bone", mount =>
    {
        mount.Is(EnemyType.Melee, EnemyRace.Alien, health: 120, speed: 3.6f, sight: 12, hit: 5, special: 4, role: EnemyRole.MiniBoss);
        mount.LeavesTrophy("Spring_Heels");
        mount.ShowsHealth(NameText, Liquid.bone);
        mount.Resists((DamageType.Ice, 100));
        mount.Strikes(.5f, range: 1.2f, speed: .48f);              // in flight the speed counts as seconds between two bites
        mount.Shoots(.6f, flight: 7, from: 3, to: 7.5f, speed: .3f, "Sea");
        mount.shootTime = new(2, 4);
        mount.shootPositions = mount.Anchors("Mouth", across: .7f, up: .3f);
        mount.flySound = "Foes/Awnings";
    }, size: new(1.3f, 1.4f));

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    [Established] public void DebugFlight() => ChangeState(flyingChase);

    /// <summary>Ends any flight: it blocks the way again and is put on the floor.</summary>
    public void Alight()
    {
        anim.SetFlag("Takeoff", false);
        anim.SetFlag("Fly", false);
        obstacleCollider.enabled = true;
        hasFlown = true;
    }

    protected override void LateFrame()
    {
        base.LateFrame();
        KeepToFloor();
    }

    protected override void BeforeDeathActions()
    {
        KeepToFloor();
        base.BeforeDeathActions();
    }

    protected override void InitStates()
    {
        idle = new CommonIdleState(this, chance: -1);
        runningChase = new TwistedMountRunChase(this);
        flyingChase = new TwistedMountFlight(this);
        touchdown = new TwistedMountTouchdown(this);
        meleeAttack = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        rangedAttack = new TwistedMountRangedAttack(this, shootPositions, shootChance, shootTime, shootInterruptChance);
        specialAnimation = new CommonMeleeSpecialAnimation(this);
        hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, meleeAttack, runningChase, flyingChase);
        Link(runningChase, rangedAttack, meleeAttack, runningChase, flyingChase, idle);
        Link(flyingChase, touchdown);
        Link(touchdown, rangedAttack, meleeAttack, runningChase, idle);
        Link(meleeAttack, meleeAttack, rangedAttack, runningChase, flyingChase, idle);
        Link(rangedAttack, specialAnimation, meleeAttack, flyingChase, runningChase, rangedAttack, idle);
        Link(specialAnimation, meleeAttack, idle, runningChase, flyingChase, rangedAttack);
        Link(hit, runningChase, flyingChase, rangedAttack);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }

    /// <summary>
    /// A flight may end above furniture or beyond a wall; then it moves to the nearest floor that the hero can walk to.
    /// This waits for a frame that runs, because the map belongs to another room by the time this one is left.
    /// </summary>
    private void KeepToFloor()
    {
        if (!hasFlown || !obstacleCollider.enabled || !isRunning || PlayerManager.instancePlayer is not { exists: true } hero) return;
        hasFlown = false;
        if (agent!.map is { } floor) Object.position += floor.NearestReachable(hero.Center + agent.offset, Feet) - Feet;
    }
}
