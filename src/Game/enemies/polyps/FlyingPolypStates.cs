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
public sealed class FlyingPolypChase(FlyingPolyp polyp, bool checkPlayerPosition, float preferredRange) : CultistRifleChase(polyp, checkPlayerPosition)
{
    protected override float Distance => preferredRange;

    protected override void Call() => polyp.PlayChaseSound();

    /// <summary>Its clip goes on, as it still flies.</summary>
    protected override void Halt()
    {
        pursuit.Stop();
        isMoving = false;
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
