/// <summary>A quick small slime that bites again as soon as it has bitten.</summary>
public sealed class NewMiniSlime : NewSlime
{
    [Template("Enemies/NewMiniSlime")]
    private static SceneObject Build() => Build<NewMiniSlime>(wounds: "Slime", size: new(.5f, .6f), slime =>
    {
        slime.Is(EnemyType.Melee, EnemyRace.Slime, health: 2, speed: 3.4f, sight: 6, hit: 0);
        slime.Resists((DamageType.Mental, 100));
        slime.Strikes(.5f, range: .8f, speed: .9f, DamageType.Acid);
    });

    protected override UnitState MakeAttack() => new MiniSlimeAttack(this);
}

/// <summary>
/// Any event of the clip but its end is the bite, and ends the attack. The clip plays at speed 1 and so sets the pace.
/// It looks where it moves, not at the hero.
/// </summary>
public sealed class MiniSlimeAttack(UnitEnemy slime) : EnemyState(slime)
{
    private bool isAttacking;

    public override IEnumerable<(string, string[])> Waits => [("Attack", ["AttackTrigger"])];

    public override bool isCanTransition => !isAttacking && IsPlayerInReach;

    public override void Start()
    {
        isAttacking = true;
        enemy.anim.SetFlag("Attack", true);
        enemy.FlipToMovement();
    }

    public override void Update()
    {
        if (!isAttacking || !IsPlayerInReach) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isAttacking = false;
        enemy.anim.SetFlag("Attack", false);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnAttackEnd") return;
        Finish();
        Bite();
    }
}
