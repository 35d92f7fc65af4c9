/// <summary>A figure with an enemy's body that stands until a scene sends it to a point. No room counts it. Drawn in Captives.cs.</summary>
public sealed class MovingNPC : UnitEnemy
{
    private MoveNPCState movement = null!;

    /// <summary>The Ghoul, still wet from the canvas.</summary>
    [Template("Figures/MovingNPC")]
    private static SceneObject Build() => EnemyTemplate.Build<MovingNPC>(voice: "Ghoul", walk: "Claws", wounds: "Blood", walker =>
        walker.Is(EnemyType.Melee, EnemyRace.Ghouls, health: 1000, speed: 1.5f, sight: 0, hit: 50, role: EnemyRole.NPC));

    /// <param name="point">In the world, for its feet.</param>
    /// <param name="callback">Called once, on arrival.</param>
    public void MoveToPoint(Vector2 point, Action? callback)
    {
        movement.Request(point, callback);
        ChangeState(movement);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var specialAnim = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        movement = new(this);
        Link(idle, specialAnim, idle, movement);
        Link(specialAnim, movement, idle);
        Link(movement, idle);
        Link(hit, movement, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}

/// <summary>Walks to the point that was asked for. It can be entered until that walk is finished.</summary>
public sealed class MoveNPCState(UnitEnemy enemy) : EnemyState(enemy)
{
    private const float ArrivalDistance = .1f;                      // units

    public Vector2 targetPosition;
    public Action? callback;

    private bool isMoving, isRequested;

    public override bool isCanTransition => isRequested;

    public void Request(Vector2 point, Action? onArrival)
    {
        targetPosition = point;
        callback = onArrival;
        isRequested = true;
    }

    public override void Start()
    {
        enemy.anim.SetFlag("Move", true);
        isMoving = true;
        enemy.agent!.SetDestination(targetPosition);
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            if (enemy.agent is { hasPath: true, remainingDistance: > ArrivalDistance }) return;
            enemy.agent!.Stop();
            isMoving = isRequested = false;
            callback?.Invoke();
        }
        if (!isMoving && enemy.currentState == this) ChangeStateIfPossible();       // the callback may have begun the next walk
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Move", false);
        enemy.anim.speed = 1;
        enemy.agent?.Stop();
    }
}
