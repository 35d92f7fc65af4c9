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
