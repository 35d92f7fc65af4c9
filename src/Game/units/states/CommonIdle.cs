using Sounds;

/// <summary>Stands about, or takes a few steps, for two seconds at a time.</summary>
public sealed class CommonIdleState(UnitEnemy enemy, int chance) : EnemyState(enemy)
{
    private const float TimeOfIdleWalk = 2;                         // seconds, also of standing
    private const float RemainingPathTreshold = 0.15f, SpeedMesTreshold = 0.3f;   // units
    private const int ChanceToWalk = 40;

    /// <summary>The chance in percent; -1 enters exactly while the hero is not seen.</summary>
    private readonly int chanceToEnter = Math.Clamp(chance, -1, 100);
    private readonly SpeedMeasurer speedMeasurer = new();
    private float movementTime;
    private bool isWalking;

    public override IEnumerable<(string, string[])> Waits => [("Idle", []), ("Move", [])];

    public override bool isCanTransition => chanceToEnter == -1 ? !enemy.IsPlayerSeen() : RandomHelper.Dice(chanceToEnter);

    private bool IsAlarmed => chanceToEnter == -1 && enemy.IsPlayerSeen();

    public override void Start()
    {
        movementTime = 0;
        if (RandomHelper.Dice(ChanceToWalk)) Walk(); else Stand();
    }

    public override void Update()
    {
        if (isWalking)
        {
            enemy.FlipToMovement();
            movementTime += Clock.delta;
            if (movementTime <= TimeOfIdleWalk && !IsAlarmed && !HasArrived() && !IsStuck()) return;
            isWalking = false;
            ChangeStateIfPossible();
            return;
        }
        movementTime += Clock.delta;
        if (IsAlarmed || movementTime > TimeOfIdleWalk) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.SetFlag("Move", false);
        enemy.agent?.Stop();
        isWalking = false;
        Silence();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnIdleEnd") return;
        enemy.anim.SetFlag("Idle", false);
        enemy.agent?.Stop();
    }

    private void Walk()
    {
        if (ZoneManager.Instance?.actualRoom is { } room && enemy.agent != null)
        {
            var goal = room.GetRandomPoint(enemy.Feet, Direction4.None, minDistance: 1);
            enemy.agent.SetDestination(goal);
            enemy.ShowGoal(goal, GoalKind.Random);
            speedMeasurer.Reset();
            speedMeasurer.Pause();
        }
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.SetFlag("Move", true);
        isWalking = true;
        Speak(SoundClipType.Steps);
    }

    private void Stand()
    {
        enemy.anim.SetFlag("Move", false);
        enemy.agent?.Stop();
        enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Idle);
    }

    private bool HasArrived() => enemy.agent is not { } agent || agent.remainingDistance < RemainingPathTreshold;

    private bool IsStuck() => enemy.agent!.remainingDistance > SpeedMesTreshold && speedMeasurer.IsStopped(enemy.Center);
}

/// <summary>Stands until the hero comes close.</summary>
public class CommonIdleStandStill(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const string IdleAnimEnd = "OnIdleEnd";

    protected bool isIdling;

    public override IEnumerable<(string, string[])> Waits => [("Idle", [IdleAnimEnd])];

    public override bool isCanTransition => true;

    public override void Start()
    {
        isIdling = true;
        enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Idle);
    }

    public override void Update()
    {
        if (!isIdling || enemy.IsPlayerInMeleeRange()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.speed = 1;
        Silence();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != IdleAnimEnd) return;
        isIdling = false;
        Update();
    }
}

/// <summary>Does nothing, for ever.</summary>
public sealed class CommonEmptyState(UnitEnemy enemy) : EnemyState(enemy);
