/// <summary>Spits once, from the place where its mouth was when it began. It never follows itself.</summary>
/// <param name="attackChance">Percents.</param>
public sealed class SpiderRangedAttack(UnitEnemy enemy, SceneObject[] shootPositions, float attackChance)
    : FlagState(enemy, "Ranged", "AttackTrigger", "OnAttackEnd")
{
    private Vector2 finalShootPosition;

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.currentState != this && RandomHelper.Dice(attackChance) && enemy.IsPlayerInShootArea();

    protected override float Speed => enemy.rangedParameters.AtkSpeed;

    public override void Start()
    {
        base.Start();
        finalShootPosition = enemy.Aim(shootPositions).Barrel;
    }

    protected override void Act() => enemy.Shoot(finalShootPosition);
}
