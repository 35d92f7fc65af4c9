/// <summary>A burst: one shot at once, then one at each end of the clip, for two seconds while the hero stays in reach.</summary>
public sealed class CultistRangedAttack(UnitEnemy enemy, SceneObject[] shootPositions) : FlagState(enemy, "RangedAttack", null, "OnRangedAttackEnd")
{
    private const float BurstTime = 2;                              // seconds

    private Vector2 barrelEndPos;
    private float startTime;

    /// <summary>False from entry to exit, so a burst never follows itself.</summary>
    private bool isCanAttack = true;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && isCanAttack;

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        isCanAttack = false;
        startTime = Clock.now;
        barrelEndPos = enemy.Aim(shootPositions).Barrel;
        enemy.Shoot(barrelEndPos);
    }

    public override void Finish()
    {
        base.Finish();
        isCanAttack = true;
    }

    protected override bool EndsNow()
    {
        if (Clock.now > startTime + BurstTime || !enemy.IsPlayerInShootArea()) return true;
        enemy.Shoot(barrelEndPos);
        return false;
    }
}

/// <summary>Fires one jet of flame straight ahead.</summary>
public sealed class CultistFlamethrowerShoot(UnitEnemy enemy, SceneObject[] shootPositions) : FlagState(enemy, "RangedAttack", null, "OnRangedAttackEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        var (barrel, side) = enemy.Aim(shootPositions);
        enemy.Shoot(barrel, side);
    }
}
