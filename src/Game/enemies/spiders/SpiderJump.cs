/// <summary>Pounces through the hero's place and bites on the way. It needs neither sight nor a roll, and moves only from the clip's "JumpStart".</summary>
/// <param name="speedIncrease">Units a second.</param>
public sealed class SpiderJump(UnitEnemy enemy, float speedIncrease, float jumpRange) : FlagState(enemy, "Jump", AttackTrigger, AttackAnimEnd)
{
    private const string JumpStart = "JumpStart", AttackTrigger = "AttackTrigger", AttackAnimEnd = "OnJumpEnd";
    private const float MinJumpDist = 1.15f;                        // units
    private const float Overshoot = 3;                              // times the way to the hero

    private float addedSpeed;

    public override IEnumerable<(string, string[])> Waits => [("Jump", [JumpStart, AttackTrigger, AttackAnimEnd])];

    public override bool isCanTransition => enemy.GetDistanceToPlayer() is > MinJumpDist and var distance && distance <= jumpRange && !isAnimActive;

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
        enemy.agent?.Stop();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.agent?.Stop();
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -addedSpeed);
        addedSpeed = 0;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == JumpStart) TakeOff();
        if (eventName == AttackAnimEnd) enemy.agent?.Stop();
        base.SetAnimEvent(eventName);
    }

    protected override void Act()
    {
        if (Player == null || !enemy.IsPlayerInMeleeRange()) return;
        enemy.agent?.Stop();
        enemy.meleeWeapon.AttackUnit(Player, enemy.meleeParams);
        PlayAttackSound();
    }

    private void TakeOff()
    {
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, speedIncrease);
        addedSpeed += speedIncrease;
        enemy.agent?.BringCenterTo(enemy.Center + Overshoot * (PlayerCenter - enemy.Center));
    }
}
