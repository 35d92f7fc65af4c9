/// <summary>Follows the hero closely, and never stops by itself.</summary>
public sealed class SlimeMove(UnitEnemy slime) : ChaseState(slime, new Pursuit(slime, SetDestinationDelay, jitter: 0))
{
    private const float SetDestinationDelay = .1f;                  // seconds

    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Update()
    {
        if (Run() && (!enemy.IsPlayerSeen() || enemy.IsPlayerInMeleeRange())) ChangeStateIfPossible();
    }
}
