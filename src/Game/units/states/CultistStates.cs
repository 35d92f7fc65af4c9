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

/// <summary>Rages, and may fire into the air.</summary>
/// <param name="gunFirePositions">Where the flashes show, for the left and the right side; those without don't fire.</param>
public sealed class CultistSpecialAnimation(UnitEnemy enemy, SceneObject[]? gunFirePositions = null)
    : FlagState(enemy, "Rage", gunFirePositions == null ? null : "RageFireTrigger", "OnRageEnd")
{
    /// <summary>Counts the entry tests since the last rage.</summary>
    private int counter;

    /// <summary>Passes by chance, and always on the second test since the last rage. Every test counts, so asking changes the next answer.</summary>
    public override bool isCanTransition
    {
        get
        {
            counter++;
            return RandomHelper.Dice(enemy.specialAnimationChance) || counter > 1;
        }
    }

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
