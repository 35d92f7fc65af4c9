using Sounds;

// isGround answers true while the worm is under the ground, and SetGound changes that.
// A trigger holds its clip until it is reset, so each state resets its own when the clip is over and when the state is left.

/// <summary>Comes up and sways.</summary>
public sealed class WormIdle(UnitEnemy enemy, Func<bool> isGround, Action<bool> SetGound) : EnemyState(enemy)
{
    private const float IdleTime = 2;                               // seconds

    private float movementTime;

    public override IEnumerable<(string, string[])> Waits => [("Idle", []), ("Up", ["OnUp"])];

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        movementTime = 0;
        enemy.anim.SetFlag("Move", false);
        enemy.agent?.Stop();
        if (isGround()) enemy.anim.SetTrigger("Up"); else enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Idle);
    }

    public override void Update()
    {
        if (enemy.IsPlayerSeen() || (movementTime += Clock.delta) > IdleTime) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.ResetTrigger("Up");
        enemy.anim.SetFlag("Idle", false);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnIdleEnd") enemy.anim.SetFlag("Idle", false);
        if (eventName != "OnUp") return;
        enemy.anim.ResetTrigger("Up");
        SetGound(false);
        enemy.anim.SetFlag("Idle", true);
    }
}

/// <summary>Dives and travels to the hero. When it loses him it waits below.</summary>
public sealed class WormMove(UnitEnemy enemy, Func<bool> isGround, Action<bool> SetGound) : ChaseState(enemy)
{
    public override IEnumerable<(string, string[])> Waits => [("Move", []), ("Underground", []), ("Down", ["OnDown"])];

    public override void Start()
    {
        if (isGround())
        {
            base.Start();
            return;
        }
        isMoving = true;
        enemy.anim.speed = 1;
        Speak(SoundClipType.Chase);
        enemy.anim.SetTrigger("Down");
    }

    public override void Update()
    {
        if (isGround()) base.Update();
    }

    public override void Finish()
    {
        enemy.anim.ResetTrigger("Down");
        base.Finish();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnDown") return;
        enemy.anim.ResetTrigger("Down");
        enemy.anim.SetFlag("Move", true);
        SetGound(true);
    }
}

/// <summary>An attack that first brings the worm up.</summary>
public abstract class WormAttack(UnitEnemy enemy, Func<bool> isGround, Action<bool> SetGound, string animName)
    : FlagState(enemy, animName, "AttackTrigger", "OnAttackEnd")
{
    protected abstract float AtkSpeed { get; }

    protected sealed override float Speed => isGround() ? 1 : AtkSpeed;

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName != "OnUp") return;
        SetGound(false);
        Start();
    }

    protected override void Play(bool isOn)
    {
        if (isOn && isGround())
        {
            enemy.anim.SetTrigger("Up");
            return;
        }
        enemy.anim.ResetTrigger("Up");
        base.Play(isOn);
        if (isOn) enemy.FlipToAttackDirection();
    }
}

/// <summary>Bites; a bite that misses makes no sound.</summary>
/// <param name="chanceToAttack">Percents.</param>
public sealed class WormMelee(UnitEnemy enemy, Func<bool> isGround, Action<bool> SetGound, int chanceToAttack, string animName)
    : WormAttack(enemy, isGround, SetGound, animName)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !isAnimActive && RandomHelper.Dice(chanceToAttack) && enemy.IsPlayerInMeleeRange();

    protected override float AtkSpeed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    protected override void Act()
    {
        if (Bite()) enemy.FlipToAttackDirection();
    }
}

/// <summary>Spits again and again, until the hero is out of reach or sight.</summary>
/// <param name="attackChance">Percents.</param>
public sealed class WormRange(UnitEnemy enemy, SceneObject[] barrelEndPositions, Func<bool> isGround, Action<bool> SetGound, int attackChance, string animName)
    : WormAttack(enemy, isGround, SetGound, animName)
{
    public override bool isCanTransition => RandomHelper.Dice(attackChance) && enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    protected override float AtkSpeed => enemy.rangedParameters.AtkSpeed;
    public override bool Repeats => true;

    protected override void Act() => enemy.Shoot(enemy.Aim(barrelEndPositions).Barrel);

    protected override bool EndsNow() => !enemy.IsPlayerSeen() || !enemy.IsPlayerInShootArea();
}
