/// <summary>Fires a gun: one shot a clip, from the barrel and towards the side chosen when it raised the gun.</summary>
/// <param name="isPrecise">Aimed at the hero; else straight to the left or right.</param>
public sealed class CommonFirearmsShot(UnitEnemy enemy, SceneObject[] barrelEndPositions, bool isPrecise, int shootingChance)
    : FlagState(enemy, "RangedAttack", "AttackTrigger", "OnRangedAttackEnd")
{
    private Vector2 barrelEndPos;
    private Direction4 shotDirection;

    public override bool isCanTransition => enemy.IsPlayerInShootArea() && enemy.IsPlayerSeen() && Roll(shootingChance);

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    public override bool Repeats => true;

    public override void Start()
    {
        base.Start();
        (barrelEndPos, shotDirection) = enemy.Aim(barrelEndPositions);
    }

    protected override void Act() => enemy.Shoot(barrelEndPos, isPrecise ? null : shotDirection);
}
