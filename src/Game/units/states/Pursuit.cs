/// <summary>The walking half of every chase: follows a goal, notices that it is stuck, and then tries its luck behind itself.</summary>
public sealed class Pursuit(UnitEnemy enemy)
{
    private const float SpeedMesTreshold = 0.3f;                    // units of way left, below which standing is no sign of being stuck
    private const float RetargetDelay = 0.5f, Jitter = 0.1f;        // seconds
    private const float DetourTime = 3;                             // seconds before it follows the hero again

    private readonly SpeedMeasurer speed = new();
    private float lastSet;
    private Vector2 lastGoal;

    public float RemainingDistance => enemy.agent?.remainingDistance ?? 0;

    public void GoTo(Vector2 goal)
    {
        enemy.agent?.SetDestination(goal);
        if (goal != lastGoal) ForgetSpeed();
        lastGoal = goal;
    }

    /// <summary>The hero's place is taken anew about every half second.</summary>
    public bool IsRetargetDue => Clock.Now > lastSet + RetargetDelay;

    public void FollowPlayer()
    {
        GoTo(PlayerManager.instancePlayer?.Center ?? enemy.Center);
        lastSet = Clock.Now + RandomHelper.Float(-Jitter, Jitter);
    }

    /// <summary>A random place of the room, on the side it turns its back to.</summary>
    public void GoBehind()
    {
        lastSet = Clock.Now + DetourTime;
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        lastGoal = room.GetRandomPoint(enemy.Center, enemy.spriteRenderer.flipX ? Direction4.Right : Direction4.Left, minDistance: 1);
        enemy.agent?.SetDestination(lastGoal);
        ForgetSpeed();
    }

    public bool IsStuck => RemainingDistance > SpeedMesTreshold && speed.IsStopped(enemy.Center);

    public void Stop() => enemy.agent?.Stop();

    private void ForgetSpeed()
    {
        speed.Reset();
        speed.Pause();
    }
}
