/// <summary>The movement of every chase and stroll: it follows a goal and detects that it is stuck. A chase then takes a detour backwards.</summary>
/// <param name="delay">Seconds between two looks at the goal, give or take the jitter. When infinite, the first goal stays.</param>
public sealed class Pursuit(UnitEnemy enemy, float delay = Pursuit.SetDestinationDelay, float jitter = Pursuit.Jitter)
{
    /// <summary>The duration of a detour, in seconds.</summary>
    public const float DetourTime = 3;

    private const float RemainingPathTreshold = 0.1f;               // remaining distance, in units, that counts as arrived
    private const float NearStrollsEnd = 0.15f;                     // the same for a stroll
    private const float SpeedMesTreshold = 0.3f;                    // remaining distance, in units, below which standing still doesn't count as stuck
    private const float Touching = 1;                               // units between the middles of two who stand side by side
    private const float SetDestinationDelay = 0.5f, Jitter = 0.1f;  // seconds

    private readonly SpeedMeasurer speedMeasurer = new();
    private float lastDestSetTime;
    private Vector2 lastDest;

    private float RemainingDistance => enemy.agent?.remainingDistance ?? 0;

    public bool HasNoWay => RemainingDistance == 0;
    public bool HasArrived => RemainingDistance < RemainingPathTreshold;

    /// <summary>True whenever the hero's place is to be taken anew. The timer runs on from one visit of the chase to the next.</summary>
    public bool TakeRetargetTurn()
    {
        if (Clock.now <= lastDestSetTime + delay) return false;
        lastDestSetTime = Clock.now + RandomHelper.Float(-jitter, jitter);
        return true;
    }

    /// <summary>At its top speed, and if nothing stops it.</summary>
    public bool ArrivesWithin(float seconds) => RemainingDistance < enemy.agent?.maxSpeed * seconds;

    /// <summary>Call once per frame, because each call advances the measurement.</summary>
    public bool IsStuck() => RemainingDistance > SpeedMesTreshold && speedMeasurer.IsStopped(enemy.Center);

    /// <summary>True when it has left the place where it was last asked.</summary>
    public bool IsMoving() => speedMeasurer.IsMoving(enemy.Center);

    /// <param name="goal">The target for the middle of its body.</param>
    public void GoTo(Vector2 goal, GoalKind kind)
    {
        enemy.ShowGoal(goal, kind);
        enemy.agent?.BringCenterTo(goal);
        if (goal != lastDest) ForgetSpeed();
        lastDest = goal;
    }

    /// <summary>Makes for a place to attack from, or for the hero himself when no way leads there. False in that case.</summary>
    public bool TakePosition(Vector2 place)
    {
        GoTo(place, GoalKind.Attack);
        if (place == enemy.Center || !HasNoWay) return true;
        FollowPlayer();
        return false;
    }

    /// <summary>Makes for a place from which it can shoot the hero. False when there is none.</summary>
    /// <param name="distance">How far beside him it would like to stand, in units.</param>
    public bool TakeShootingPoint(float distance) => enemy.FindShootingPoint(distance) is { } place && TakePosition(place);

    /// <summary>For one who can shoot from nowhere: makes for the hero, and steps away from him when that has not helped.</summary>
    public void ChangePlace()
    {
        if (enemy.GetDistanceToPlayer() > Touching) FollowPlayer(); else SetRandomDestination();
    }

    public void FollowPlayer() => GoTo(PlayerManager.instancePlayer?.Center ?? enemy.Center, GoalKind.Attack);

    /// <summary>Heads for a random place of the room behind the enemy.</summary>
    public void SetRandomDestination()
    {
        lastDestSetTime = Clock.now + DetourTime;
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        GoTo(room.GetRandomPoint(enemy.Center, enemy.spriteRenderer.flipX ? Direction4.Right : Direction4.Left, minDistance: 1), GoalKind.Random);
        ForgetSpeed();
    }

    /// <summary>Sends its feet to a random place of the room.</summary>
    public void Stroll()
    {
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        var goal = room.GetRandomPoint(enemy.Feet, Direction4.None, minDistance: 1);
        enemy.ShowGoal(goal, GoalKind.Random);
        enemy.agent?.SetDestination(goal);
        ForgetSpeed();
    }

    /// <summary>Call once per frame, as it asks <see cref="IsStuck"/>.</summary>
    public bool IsStrollOver() => IsAtDestination() || IsStuck();

    public void Stop() => enemy.agent?.Stop();

    private bool IsAtDestination() => RemainingDistance < NearStrollsEnd;

    private void ForgetSpeed()
    {
        speedMeasurer.Reset();
        speedMeasurer.Pause();
    }
}
