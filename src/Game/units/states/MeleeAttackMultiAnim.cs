/// <summary>Strikes with one of several clips, chosen by the integer "Melee", whenever it can. The sight that grew in hiding is reset.</summary>
public sealed class MeleeAttackMultiAnim(UnitEnemy enemy, int animationsNumber) : CommonMeleeAttack(enemy, chance: 100, "Melee")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange() && !isAnimActive;

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
    }

    protected override void Play(bool isOn) => enemy.anim.SetInteger("Melee", isOn ? RandomHelper.Index(Math.Max(1, animationsNumber)) : -1);
}
