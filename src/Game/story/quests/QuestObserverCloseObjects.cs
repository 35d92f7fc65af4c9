using System.Collections;
using GamePlayEvents;

/// <summary>Waits until each of its usable things has been used. Then it runs its events and raises its hook, once.</summary>
public sealed class QuestObserverCloseObjects : Component
{
    /// <summary>Each has an <see cref="IInteractiveItem"/> when the observer is created.</summary>
    public SceneObject?[] items = [];

    /// <summary>Seconds of game time from the last thing to the events.</summary>
    public float waitActivateEventSeconds;

    /// <summary>They run without a sender.</summary>
    public GamePlayEvent?[] activateEvent = [];

    /// <summary>The events have run. A continued zone sets it, so that they don't run again.</summary>
    public bool isActivate;

    public event Action OnActivate = delegate { };

    private List<IInteractiveItem> interactiveCloseItems = [];
    private Routine? activation;

    protected override void Created() => interactiveCloseItems =
        [.. items.OfType<SceneObject>().Select(item => item.Get<IInteractiveItem>() ?? throw new InvalidOperationException($"{item} can't be used"))];

    /// <summary>Crosses off one thing a frame. Leaving the room stops the wait, which then starts anew.</summary>
    protected override void Frame()
    {
        if (isActivate || activation is { isDone: false }) return;
        if (interactiveCloseItems.Count == 0) activation = StartRoutine(Activate());
        else if (interactiveCloseItems.FindIndex(static item => item.isActivate) is >= 0 and var used) interactiveCloseItems.RemoveAt(used);
    }

    private IEnumerator Activate()
    {
        if (waitActivateEventSeconds > 0) yield return Wait.Seconds(waitActivateEventSeconds);
        yield return null;
        isActivate = true;
        foreach (var gamePlayEvent in activateEvent) gamePlayEvent?.Run();
        OnActivate();
    }
}
