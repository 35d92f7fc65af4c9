using Sounds;

/// <summary>Runs after the hero until he can be struck, is lost, or something breaks the chase off.</summary>
public abstract class ChaseState(UnitEnemy enemy, Pursuit? ownPursuit = null) : EnemyState(enemy)
{
    protected readonly Pursuit pursuit = ownPursuit ?? new(enemy);
    protected bool isMoving;

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInMeleeRange();

    public override void Start()
    {
        isMoving = true;
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", true);
        Call();
        SetDestinationToPlayer();
    }

    public override void Update()
    {
        if (isMoving)
        {
            if (!Run() || KeepsRunning()) return;
            Halt();
        }
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Move", false);
        pursuit.Stop();
    }

    /// <summary>Is heard for as long as the chase lasts.</summary>
    protected virtual void Call() => Speak(SoundClipType.Chase);

    /// <summary>Chooses the goal.</summary>
    protected virtual void SetDestinationToPlayer() => pursuit.FollowPlayer();

    /// <summary>False ends the run. It is asked once per frame.</summary>
    protected virtual bool KeepsRunning() => enemy.IsPlayerSeen() && !IsThere;

    protected virtual void Halt()
    {
        pursuit.Stop();
        isMoving = false;
        MoveLegs();
    }

    /// <summary>Follows the goal, faces the movement, and takes a detour when stuck. Returns false when a detour has just begun.</summary>
    protected bool Run()
    {
        if (pursuit.TakeRetargetTurn()) SetDestinationToPlayer();
        enemy.FlipToMovement();
        if (!pursuit.IsStuck()) return true;
        TakeDetour();
        return false;
    }

    protected virtual void TakeDetour() => pursuit.SetRandomDestination();

    protected bool IsThere => pursuit.HasArrived || enemy.IsPlayerInMeleeRange();
}

/// <summary>Chases for as long as the hero is seen.</summary>
public sealed class CommonMeleeChase(UnitEnemy enemy) : ChaseState(enemy)
{
    /// <summary>Once out of sight, he is given up even by one who is stuck and would take a detour.</summary>
    public override void Update()
    {
        if (isMoving && !enemy.IsPlayerSeen()) Halt();
        base.Update();
    }
}

/// <summary>Chases for a limited time.</summary>
public sealed class CommonMeleeChaseTimer(UnitEnemy enemy, float maxChaseTime) : ChaseState(enemy)
{
    private float currentChaseTime;

    public override void Start()
    {
        base.Start();
        currentChaseTime = 0;
    }

    public override void Update()
    {
        if (isMoving)
        {
            currentChaseTime += Clock.delta;
            if (enemy.IsPlayerSeen() && currentChaseTime < maxChaseTime)
            {
                if (Run() && IsThere) Halt();
                return;
            }
            Halt();
        }
        ChangeStateIfPossible();
    }
}

/// <summary>A chase that is interrupted at random, so that other states get their turn.</summary>
/// <param name="chaseTime">Seconds between two rolls.</param>
/// <param name="interruptChance">The chance in percent that a roll interrupts the chase.</param>
public abstract class InterruptedChase(UnitEnemy enemy, RangedFloat chaseTime, int interruptChance, Pursuit? ownPursuit = null)
    : ChaseState(enemy, ownPursuit)
{
    /// <summary>Kinds restart it as they start.</summary>
    protected readonly Interruption interruption = new(chaseTime, interruptChance);

    protected override void SetDestinationToPlayer()
    {
        pursuit.FollowPlayer();
        if (pursuit.HasNoWay && !enemy.IsPlayerInMeleeRange()) TakeDetour();
    }

    protected override void TakeDetour()
    {
        base.TakeDetour();
        interruption.Postpone(Pursuit.DetourTime);
    }
}

/// <summary>Keeps chasing when it is interrupted and no other link passes.</summary>
public sealed class CommonInterruptedChase(UnitEnemy enemy, RangedFloat chaseTime, int interruptChance) : InterruptedChase(enemy, chaseTime, interruptChance)
{
    public override void Start()
    {
        interruption.Restart();
        base.Start();
    }

    public override void Update()
    {
        if (isMoving)
        {
            if (!Run()) return;
            if (!IsThere && enemy.IsPlayerSeen())
            {
                if (interruption.CheckInterrupt()) ChangeStateIfPossible();
                return;
            }
            Halt();
        }
        ChangeStateIfPossible();
    }
}
