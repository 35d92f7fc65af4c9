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
        isCanAttack = false;
        isAttacking = true;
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
        isCanAttack = true;
        isAttacking = false;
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
