/// <summary>A tortoise with a candle on its back. It roams its room for ever, and nothing harms it. Drawn in Tortoise.cs.</summary>
public sealed class WanderingUnit : EnvironmentUnit
{
    /// <summary>Seconds of each leg of its way.</summary>
    public float timeRunAwayLimit = 3;

    /// <summary>No enemy by its path either: a continued zone empties the enemies' container of a clear room.</summary>
    [Template("Figures/WanderingUnit")]
    private static SceneObject Build() => EnemyTemplate.Build<WanderingUnit>(voice: "Serpent", walk: null, wounds: "Blood", tortoise =>
    {
        tortoise.Is(EnemyType.Melee, EnemyRace.Beast, health: 1, speed: .4f, sight: 0, hit: 0, role: EnemyRole.NPC);
        tortoise.runAwayMask = LayerMask.Of(Layers.Wall, Layers.Item, Layers.LowObject);
        tortoise.sfx!.hitSounds = "Dormitory/Plod";
        tortoise.Object.With(Lights.Candles with { Below = EnemyTemplate.FootDepth });
    }, size: new(.6f, .4f));

    /// <summary>Adds to its speed.</summary>
    [Established] public void SetMoveSpeed(float speed) => unitStatsManager.AddStatValue(UnitStat.MovementSpeed, speed);

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) { }

    public override void Die() { }

    protected override void InitStates()
    {
        var movement = Wandering();
        Link(movement, movement);
        Begin(movement, death: Wandering(), calm: movement);
        endGame = Wandering();
    }

    private WanderingState Wandering() => new(this, runAwayMask, timeRunAwayLimit);
}

/// <summary>Walks towards a far obstacle for some seconds. It sets no flag: the walk is the look's only clip.</summary>
public sealed class WanderingState(UnitEnemy enemy, LayerMask runAwayMask, float RunAwayTime) : EnemyState(enemy)
{
    private bool isMoving;
    private float legTime;

    public override bool isCanTransition => true;

    public override void Start() => isMoving = CommonMageRunaway.FindEscape(enemy, runAwayMask) is { } goal && enemy.agent?.SetDestination(goal) == true;

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            legTime += Clock.delta;
            if (legTime > RunAwayTime)
            {
                isMoving = false;
                legTime = 0;
            }
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "Step") enemy.sfx?.PlayHitSound();
    }

    public override void Finish()
    {
        enemy.anim.speed = 1;
        enemy.agent?.Stop();
    }
}
