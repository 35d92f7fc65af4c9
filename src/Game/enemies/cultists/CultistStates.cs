/// <summary>A burst: one shot at once, then one at each end of the clip, for two seconds while the hero stays in reach.</summary>
public sealed class CultistRangedAttack(UnitEnemy enemy, SceneObject[] shootPositions) : FlagState(enemy, "RangedAttack", null, "OnRangedAttackEnd")
{
    private const float BurstTime = 2;                              // seconds

    private Vector2 barrelEndPos;
    private float startTime;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && !isAnimActive;

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        startTime = Clock.Now;
        barrelEndPos = enemy.Aim(shootPositions).Barrel;
        enemy.Shoot(barrelEndPos);
    }

    protected override bool EndsNow()
    {
        if (Clock.Now > startTime + BurstTime || !enemy.IsPlayerInShootArea()) return true;
        enemy.Shoot(barrelEndPos);
        return false;
    }
}

/// <summary>One tongue of fire, straight ahead.</summary>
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

/// <summary>Rages, and may fire into the air. Two questions after the last rage it surely does.</summary>
/// <param name="gunFirePositions">Where the flashes show, for the left and the right side; those without don't fire.</param>
public sealed class CultistSpecialAnimation(UnitEnemy enemy, SceneObject[]? gunFirePositions = null)
    : FlagState(enemy, "Rage", gunFirePositions == null ? null : "RageFireTrigger", "OnRageEnd")
{
    private int counter;

    public override bool isCanTransition => ++counter > 1 | RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        counter = 0;
        enemy.agent?.Stop();
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
    }

    protected override void Act()
    {
        enemy.sfx?.PlaySound(enemy.rangedParameters.shootSound);
        enemy.rangedWeapon.ShowGunFire(UnitEnemy.Anchor(gunFirePositions!, enemy.spriteRenderer.flipX), Direction4.Up);
    }
}
