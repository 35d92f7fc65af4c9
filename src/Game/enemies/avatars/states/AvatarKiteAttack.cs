/// <summary>Raises its weapon, follows the hero with it for a second or two, and then strikes.</summary>
public sealed class AvatarKiteAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    private const int ShortestKite = 1, LongestKite = 2;            // seconds

    private bool isCanAttack = true;

    // these outlive an interrupted attack
    private bool isAttacking;
    private float kitingTime, timeToKite;

    public override IEnumerable<(string, string[])> Waits =>
        [("Attack1Start", ["PhaseOneEnd"]), ("Kite", []), ("Attack1End", ["AttackTrigger", "PhaseTwoEnd"])];

    public override bool isCanTransition => IsPlayerInReach && isCanAttack;

    public override void Start()
    {
        enemy.anim.speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetFlag("Attack1Start", true);
        enemy.FlipToAttackDirection();
        isCanAttack = false;
    }

    public override void Update()
    {
        if (!enemy.IsPlayerSeen() && ChangeStateIfPossible()) return;
        enemy.anim.SetFlag("Kite", isAttacking);
        if (isAttacking) Follow();
        if (isCanAttack) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Attack1Start", false);
        enemy.anim.SetFlag("Kite", false);
        enemy.anim.SetFlag("Attack1End", false);
        enemy.anim.speed = 1;
        isCanAttack = true;
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "PhaseOneEnd":
                enemy.anim.SetFlag("Attack1Start", false);
                timeToKite = ShortestKite + RandomHelper.Index(LongestKite - ShortestKite + 1);
                isAttacking = true;
                break;
            case "AttackTrigger":
                if (Bite()) enemy.FlipToAttackDirection(); else PlayAttackSound();
                break;
            case "PhaseTwoEnd":
                isCanAttack = true;
                isAttacking = false;
                Update();
                break;
        }
    }

    private void Follow()
    {
        enemy.agent?.BringCenterTo(PlayerCenter);
        enemy.FlipToMovement();
        kitingTime += Clock.delta;
        if (kitingTime <= timeToKite) return;
        enemy.anim.SetFlag("Attack1End", true);
        kitingTime = 0;
    }
}
