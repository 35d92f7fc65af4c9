/// <summary>The big construct's volley to the side on which the hero stands.</summary>
/// <param name="minShotRange">Units; the hero must be farther away than this, and not beyond the other.</param>
public sealed class BigConstructAOE(UnitEnemy enemy, float minShotRange, float maxShotRange, SceneObject[] shootPositions, int aoeChance)
    : FlagState(enemy, "AOE", "AttackTrigger", "OnAttackEnd")
{
    private Vector2 barrelEndPos;
    private Direction4 shotDirection;

    public override bool isCanTransition =>
        enemy.GetDistanceToPlayer() is var distance && distance > minShotRange && distance <= maxShotRange
        && !isAnimActive && enemy.IsPlayerSeen() && RandomHelper.Dice(aoeChance);

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        (barrelEndPos, shotDirection) = enemy.Aim(shootPositions);
    }

    protected override void Act() => enemy.Shoot(barrelEndPos, shotDirection);
}
