/// <summary>Bites from the floor, for as long as it can't leap.</summary>
/// <param name="chanceToAttack">Percents.</param>
public sealed class ParasiteMelee(Parasite parasite, int chanceToAttack, string animName) : FlagState(parasite, animName, "AttackTrigger", "OnAttackEnd")
{
    private const int BitingTweak = 20;                             // steps by which it is sorted before the hero

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && !isAnimActive && RandomHelper.Dice(chanceToAttack) && enemy.IsPlayerInMeleeRange() && !parasite.CanLeap;

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen() || !enemy.IsPlayerInMeleeRange() || parasite.CanLeap;
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
        enemy.spriteOrder.Tweak(BitingTweak);
        parasite.ShowOnFloor(false);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.spriteOrder.Tweak(0);
        parasite.ShowOnFloor(true);
    }

    protected override void Act()
    {
        if (Bite()) enemy.FlipToAttackDirection();
    }
}
