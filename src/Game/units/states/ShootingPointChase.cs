/// <summary>Moves to a place beside the hero to shoot from, and some way even when it could shoot at once.</summary>
/// <param name="preferredRange">Units to the side of the hero.</param>
/// <param name="checkPlayerPosition">When false, the enemy always moves, taking a new place after each shot.</param>
public abstract class ShootingPointChase(UnitEnemy enemy, float preferredRange, bool checkPlayerPosition) : ChaseState(enemy)
{
    protected const float MinRunningTime = .75f;                    // seconds
    private const float MaxChaseTime = 2;                           // seconds

    protected float chaseTime;

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    private bool IsInPlace => pursuit.HasArrived || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();

    /// <summary>It starts no sound: its kinds have a loop that goes on through all their states.</summary>
    public override void Start()
    {
        isMoving = true;
        enemy.anim.SetFlag("Move", true);
        SetDestinationToPlayer();
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            ChaseTimer();
            if (!enemy.IsPlayerSeen() || IsInPlace || pursuit.IsStuck()) Halt();
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    protected override void SetDestinationToPlayer()
    {
        chaseTime = 0;
        pursuit.TakePosition(enemy.GetClosestShootingPoint(preferredRange));
    }

    /// <summary>Ends a run that takes too long.</summary>
    protected virtual void ChaseTimer()
    {
        chaseTime += Clock.delta;
        if (chaseTime < MaxChaseTime) return;
        enemy.anim.SetFlag("Move", false);
        isMoving = false;
    }
}
