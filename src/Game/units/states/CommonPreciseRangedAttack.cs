/// <summary>Shoots at the hero again and again, until he is out of reach or sight. With a long range its owner stands still for most of a fight.</summary>
public sealed class CommonPreciseRangedAttack(UnitEnemy enemy, SceneObject[] barrelEndPositions,
    int chance, string flag = "Ranged", Template? bulletTemplate = null)
    : FlagState(enemy, flag, "AttackTrigger", "OnAttackEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(chance) && enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    public override bool Repeats => true;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        if (bulletTemplate != null) enemy.rangedParameters.bulletTemplate = bulletTemplate;
        enemy.Shoot(enemy.Aim(barrelEndPositions).Barrel);
    }

    protected override bool EndsNow() => !enemy.IsPlayerSeen() || !enemy.IsPlayerInShootArea();
}
