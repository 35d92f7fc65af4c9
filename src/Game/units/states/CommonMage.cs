using Sounds;

/// <summary>Casts all of the enemy's spells at once, when every one of them is ready.</summary>
public sealed class CommonMageCast(UnitEnemy enemy, float chanceToCast, SceneObject[] castPositions, SceneObject? glow)
    : FlagState(enemy, "Cast", "CastTrigger", "OnCastEnd")
{
    public override bool isCanTransition => enemy.GetSpells().TrueForAll(s => s.isCanCast) && RandomHelper.Dice(chanceToCast) && enemy.IsPlayerSeen();

    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.agent?.Stop();
        base.Start();
        enemy.FlipToAttackDirection();
        glow?.SetActive(true);
    }

    public override void Finish()
    {
        base.Finish();
        glow?.SetActive(false);
    }

    protected override void Act() => enemy.Cast(enemy.GetSpells(), castPositions);
}

/// <summary>Casts no more often than every so many seconds and, by chance, up to a third more.</summary>
public sealed class CommonMageCastTimer(UnitEnemy enemy, float castDelay, SceneObject[] castPositions) : FlagState(enemy, "Cast", "CastTrigger", "OnCastEnd")
{
    private const float Jitter = 0.3f;

    private readonly List<NewSpell> spells = enemy.GetSpells();
    private float lastCastTime;

    public override bool isCanTransition
    {
        get
        {
            float jitter = RandomHelper.Float(0, castDelay * Jitter);
            bool allReady = true;
            foreach (var spell in spells) allReady &= spell.isCanCast;      // every spell is tested, because some count the tests
            return enemy.IsPlayerSeen() && Clock.now > lastCastTime + castDelay + jitter && allReady;
        }
    }

    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        lastCastTime = Clock.now;
        enemy.agent?.Stop();
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.Cast(spells, castPositions);
}

/// <summary>Runs from the hero to some wall.</summary>
/// <param name="runAwayMask">What counts as a wall.</param>
public sealed class CommonMageRunaway(UnitEnemy enemy, LayerMask runAwayMask) : EnemyState(enemy)
{
    /// <summary>What most kinds take for a wall.</summary>
    public static readonly LayerMask Walls = LayerMask.Of(Layers.Wall, Layers.Border);

    private const float RemainingPathTreshold = 0.1f;               // units
    private const float RunAwayTime = 2;                            // seconds
    private const int Rays = 10;
    private const float RayLength = 25, LeastWay = 1.5f, WallDistance = 0.5f;     // units

    private bool isMoving, wasNearPlayer;
    private float runAwayTime;                                      // the remainder of an interrupted run carries over to the next

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => true;

    public override void Start()
    {
        wasNearPlayer |= enemy.IsPlayerInMeleeRange();
        enemy.anim.SetFlag("Move", true);
        var escape = FindEscape(enemy, runAwayMask);
        isMoving = escape != null && enemy.agent?.SetDestination(escape.Value) == true;
        if (isMoving) enemy.ShowGoal(escape!.Value, GoalKind.Escape);
        Speak(SoundClipType.Chase);
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            MoveLegs();
            runAwayTime += Clock.delta;
            if (runAwayTime > RunAwayTime)
            {
                isMoving = false;
                runAwayTime = 0;
            }
        }
        bool isOver = !wasNearPlayer && (enemy.agent?.remainingDistance <= RemainingPathTreshold || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen());
        if (isOver)
        {
            enemy.agent?.Stop();
            isMoving = false;
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        wasNearPlayer = false;
        enemy.anim.SetFlag("Move", false);
        enemy.anim.speed = 1;
        enemy.agent?.Stop();
    }

    /// <summary>Casts the rays at floor level, because near the upper wall the body is drawn over that wall.</summary>
    public static Vector2? FindEscape(UnitEnemy enemy, LayerMask runAwayMask)
    {
        for (int i = 0; i < Rays; i++)
        {
            var way = AngleHelper.DegreeToVector(RandomHelper.Float(0, 360));
            if (Physics.Ray(enemy.Feet, way, RayLength, out var hit, runAwayMask, triggers: false) && hit.distance >= LeastWay)
                return hit.point - way * WallDistance;
        }
        return null;
    }
}
