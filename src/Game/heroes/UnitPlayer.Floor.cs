using System.Collections;

/// <summary>After a roll or a teleport the hero is brought back onto the floor, should he have ended outside.</summary>
public abstract partial class UnitPlayer
{
    private const float AgentTimerDuration = .1f;                   // seconds
    private Routine? agentTimer;

    public void AgentTimerSet()
    {
        if (isDead) return;
        agentTimer?.Stop();
        agentTimer = StartRoutine(KeepOnFloor());
    }

    public void AgentTimerReset() => agentTimer?.Stop();

    private IEnumerator KeepOnFloor()
    {
        for (float until = Clock.now + AgentTimerDuration; Clock.now < until;)
        {
            if (PathMapManager.Instance?.GetMapForPlayer() is { } map && !map.IsFree(Feet)) Object.position += map.NearestReachable(Feet, Feet) - Feet;
            yield return null;
        }
    }
}
