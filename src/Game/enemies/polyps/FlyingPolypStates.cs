/// <summary>Hovers or drifts for two seconds, whether or not it sees the hero.</summary>
public sealed class FlyingPolypIdle(FlyingPolyp polyp) : IdleState(polyp)
{
    public override bool isCanTransition => Player is not { isDead: false } || !enemy.IsPlayerInShootArea();

    public override void Update()
    {
        base.Update();
        if (IsWalkOver() || StateTimer()) End();
    }

    /// <summary>It flies, so the middle of its body goes to the place, not its feet.</summary>
    protected override void Walk()
    {
        if (ZoneManager.Instance?.actualRoom is { } room) walk.GoTo(room.GetRandomPoint(enemy.Center, Direction4.None, minDistance: 1), GoalKind.Random);
    }
}

/// <summary>Flies to a place beside the hero, and some way even when it could shoot.</summary>
/// <param name="checkPlayerPosition">When false, the enemy always moves, taking a new place after each shot.</param>
public sealed class FlyingPolypChase(FlyingPolyp polyp, bool checkPlayerPosition, float preferredRange) : EnemyState(polyp)
{
    private const float MinRunningTime = .75f, MaxChaseTime = 2;    // seconds

    private readonly Pursuit pursuit = new(polyp);
    private float chaseTime;
    private bool isMoving;

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    private bool IsInPlace => pursuit.HasArrived || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        SetDestinationToPlayer();
        isMoving = true;
        enemy.anim.SetFlag("Move", true);
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            ChaseTimer();
            if (!enemy.IsPlayerSeen() || IsInPlace || pursuit.IsStuck())
            {
                pursuit.Stop();
                isMoving = false;
            }
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Move", false);
        pursuit.Stop();
    }

    private void SetDestinationToPlayer()
    {
        chaseTime = 0;
        pursuit.TakePosition(enemy.GetClosestShootingPoint(preferredRange));
    }

    private void ChaseTimer()
    {
        chaseTime += Clock.delta;
        if (chaseTime < MaxChaseTime) return;
        enemy.anim.SetFlag("Move", false);
        isMoving = false;
        chaseTime = 0;
    }
}

/// <summary>Fires at once and then waits one attack period; there is no clip for it.</summary>
/// <param name="shootingChance">Percents.</param>
public sealed class FlyingPolypShoot(FlyingPolyp polyp, SceneObject[] barrelEndPositions, int shootingChance) : EnemyState(polyp)
{
    private Routine? timer;
    private bool isAttacking;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && RandomHelper.Dice(shootingChance);

    public override void Start()
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", true);
        enemy.FlipToAttackDirection();
        enemy.Shoot(polyp.PipeAtPlayer(barrelEndPositions));
        timer = enemy.StartRoutine(ShootTimer());
    }

    public override void Update()
    {
        if (!isAttacking) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", false);
        timer?.Stop();
        isAttacking = false;
    }

    private System.Collections.IEnumerator ShootTimer()
    {
        isAttacking = true;
        yield return Wait.Seconds(1 / enemy.rangedParameters.AtkSpeed);
        isAttacking = false;
    }
}
