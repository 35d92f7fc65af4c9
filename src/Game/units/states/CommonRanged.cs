/// <summary>Fires a gun: one shot a clip, from the barrel and towards the side chosen when it raised the gun.</summary>
/// <param name="isPrecise">Aimed at the hero; else straight to the left or right.</param>
public sealed class CommonFirearmsShot(UnitEnemy enemy, SceneObject[] barrelEndPositions, bool isPrecise, int shootingChance)
    : FlagState(enemy, "RangedAttack", "AttackTrigger", "OnRangedAttackEnd")
{
    private Vector2 barrelEndPos;
    private Direction4 shotDirection;

    public override bool isCanTransition => enemy.IsPlayerInShootArea() && enemy.IsPlayerSeen() && RandomHelper.Dice(shootingChance);

    protected override float Speed => enemy.rangedParameters.AtkSpeed;

    public override void Start()
    {
        base.Start();
        (barrelEndPos, shotDirection) = enemy.Aim(barrelEndPositions);
    }

    protected override void Act() => enemy.Shoot(barrelEndPos, isPrecise ? null : shotDirection);
}

/// <summary>Shoots at the hero again and again, until he is out of reach or sight.</summary>
public sealed class CommonPreciseRangedAttack(UnitEnemy enemy, SceneObject[] barrelEndPositions, int chance, string flag = "Ranged", Template? bulletTemplate = null)
    : FlagState(enemy, flag, "AttackTrigger", "OnAttackEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(chance) && enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    protected override float Speed => enemy.rangedParameters.AtkSpeed;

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

/// <summary>One of several shots that an enemy knows.</summary>
public sealed class RangedAttackParameters
{
    /// <summary>Percents.</summary>
    public float attackChance;

    /// <summary>Replaces the enemy's own projectile from then on.</summary>
    public Template? bulletTemplate;
    public string animationName = "Ranged";
    public bool isPrecise = true;
}

/// <summary>Chooses one of its shots by their chances, in order or shuffled.</summary>
public sealed class GenericRangedAttackState(UnitEnemy enemy, SceneObject[] barrelEndPositions, List<RangedAttackParameters> attackParameters, bool isRandom)
    : EnemyState(enemy)
{
    private RangedAttackParameters? currentParameters;
    private bool isCanAttack = true, isAttacking, isGivingWay;
    private Vector2 barrelEndPos;
    private Direction4 shotDirection;

    public override IEnumerable<(string, string[])> Waits => attackParameters.Select(c => (c.animationName, new[] { "AttackTrigger", "OnAttackEnd" }));

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && isCanAttack;

    public override void Start()
    {
        if (isGivingWay) return;                                    // the links have led back here: the next frame asks again
        if (isRandom) attackParameters.Shuffle();
        currentParameters = attackParameters.Find(c => RandomHelper.Dice(c.attackChance));
        if (currentParameters == null)
        {
            GiveWay();
            return;
        }
        (isCanAttack, isAttacking) = (false, true);
        enemy.anim.speed = enemy.rangedParameters.AtkSpeed;
        enemy.anim.SetFlag(currentParameters.animationName, true);
        (barrelEndPos, shotDirection) = enemy.Aim(barrelEndPositions);
    }

    public override void Update()
    {
        if (!isAttacking || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        (isCanAttack, isAttacking) = (true, false);
        enemy.anim.speed = 1;
        if (currentParameters != null) enemy.anim.SetFlag(currentParameters.animationName, false);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnAttackEnd") isAttacking = false;
        if (eventName != "AttackTrigger" || currentParameters == null) return;
        if (currentParameters.bulletTemplate != null) enemy.rangedParameters.bulletTemplate = currentParameters.bulletTemplate;
        enemy.Shoot(barrelEndPos, currentParameters.isPrecise ? null : shotDirection);
    }

    private void GiveWay()
    {
        isGivingWay = true;
        try { ChangeStateIfPossible(); }
        finally { isGivingWay = false; }
    }
}

/// <summary>Lets a thorn rise where the hero stood when it began.</summary>
/// <param name="minShotRange">He must be farther away than this, and at most <paramref name="maxShotRange"/>; in units.</param>
public sealed class CommonThornsAttack(UnitEnemy enemy, Template thornsTemplate, float minShotRange, float maxShotRange, int chance, string flag)
    : FlagState(enemy, flag, "AttackTrigger", "OnAttackEnd")
{
    private static readonly Vector2 ToFeet = new(0, -0.5f);         // units from the middle of the hero

    private Vector2 playerPos;

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() is var distance && distance > minShotRange && distance <= maxShotRange && RandomHelper.Dice(chance);

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        playerPos = PlayerCenter + ToFeet;
        base.Start();
    }

    public override void Update()
    {
        if (!isAnimActive && !GivesUp) enemy.FlipToAttackDirection();
        base.Update();
    }

    protected override void Act()
    {
        PlayAttackSound();
        thornsTemplate.Make<GroundThorn>(enemy.Object.parent, playerPos).Inititalize(enemy.rangedParameters.allDamage, enemy.rangedParameters.AtkSpeed);
    }
}
