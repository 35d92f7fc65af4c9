using System.Collections;

namespace GamePlayEvents;

/// <summary>Runs other events later. Each run has its own timer and sender, and ends with the scene.</summary>
public sealed class EventTimeDelay : GamePlayEvent
{
    /// <summary>Seconds of game time.</summary>
    public float timeDelay;
    public GamePlayEvent[] events = [];

    /// <summary>Played after the events.</summary>
    public SoundClip? sound;

    public override void Run(object? sender) => GamePlayStateManager.Inst?.StartRoutine(RunLater(sender));

    private IEnumerator RunLater(object? sender)
    {
        yield return Wait.Seconds(timeDelay);
        foreach (var delayed in events) delayed.Run(sender);
        SoundManager.PlayAt(PlaceOf(null), sound);
    }
}
