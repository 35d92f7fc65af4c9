/// <summary>Takes aim, paws the floor, and charges through the hero's place to the wall behind it. Whom it reaches on the way it strikes.</summary>
/// <param name="mask">What ends the charge.</param>
public sealed class AvatarRunningAttack(UnitEnemy enemy, LayerMask mask) : EnemyState(enemy)
{
    private const float MinAttackDistance = .8f, ShortestCharge = 2, RayLength = 50, NearWall = 1;      // units
    private const float ChargeSpeed = 2, PawingSpeed = .01f;        // times its own; an override of 0 would be none

    private bool isAttacking, isCharging;

    public override IEnumerable<(string, string[])> Waits => [("Paw", ["OnPawEnd"]), ("Attack2Start", []), ("Attack2End", ["AttackTrigger", "OnAttackEnd"])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() > ShortestCharge;

    public override void Start()
    {
        isAttacking = true;
        enemy.anim.SetFlag("Paw", true);
        enemy.anim.SetFlag("Attack2Start", true);
        SetPace(PawingSpeed);
        isCharging = Physics.Ray(enemy.Center, PlayerCenter - enemy.Center, RayLength, out var wall, mask, triggers: false);
        if (isCharging) enemy.agent?.BringCenterTo(wall.point);
        enemy.FlipToAttackDirection();
    }

    public override void Update()
    {
        if (!enemy.IsPlayerSeen() && ChangeStateIfPossible()) return;
        if (isCharging && enemy.GetDistanceToPlayer() < MinAttackDistance)
        {
            Halt();
            enemy.anim.SetFlag("Attack2End", true);
        }
        else if (isCharging && !(enemy.agent?.remainingDistance >= NearWall))
        {
            Halt();
            isAttacking = false;
        }
        if (!isAttacking) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        Halt();
        enemy.anim.SetFlag("Attack2End", false);
        enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "OnPawEnd":
                enemy.anim.SetFlag("Paw", false);
                SetPace(ChargeSpeed);
                isAttacking = isCharging;                           // a ray through an open door gives it nowhere to run to
                break;
            case "AttackTrigger" when Player != null:
                enemy.meleeWeapon.AttackUnit(Player, enemy.meleeParams);
                PlayAttackSound();
                break;
            case "OnAttackEnd":
                enemy.anim.SetFlag("Attack2End", false);
                isAttacking = false;
                break;
        }
    }

    private void SetPace(float times)
    {
        enemy.agent?.OverrideSpeed(enemy.unitStatsManager.movementSpeed.Value * times);
        enemy.agent?.ChangeMaxSpeed();
    }

    private void Halt()
    {
        isCharging = false;
        enemy.agent?.Stop();
        enemy.agent?.ResetSpeedOverride();
        enemy.anim.SetFlag("Paw", false);
        enemy.anim.SetFlag("Attack2Start", false);
    }
}
