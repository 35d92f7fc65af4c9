/// <summary>Strikes, unless the hero steps out of reach first. It ends the wider sight that hiding gave.</summary>
public sealed class SlimeAttack(UnitEnemy slime) : FlagState(slime, "Attack", "AttackTrigger", "OnAttackEnd")
{
    public override bool isCanTransition => IsPlayerInReach && !isAnimActive;

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !IsPlayerInReach;

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void Act() => Bite();
}
