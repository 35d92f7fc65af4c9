/// <summary>Turns the frame into events for whatever has no place in the scene: effects, statistics, the input hub. Owns pause.</summary>
[FrameOrder(frame: -300)]
public sealed class GlobalTime : Component
{
    private static readonly ListenerList updates = new(), lateUpdates = new(), seconds = new(), quits = new();
    private static readonly object pause = new();

    public static double currentTime;

    /// <summary>Every frame, also in pause.</summary>
    public static event Action onUpdate { add => updates.Add(value); remove => updates.Remove(value); }

    /// <summary>After all ordinary work of the frame.</summary>
    public static event Action onLateUpdate { add => lateUpdates.Add(value); remove => lateUpdates.Remove(value); }

    /// <summary>A second of game time has passed; at most once a frame.</summary>
    public static event Action onSecondPassed { add => seconds.Add(value); remove => seconds.Remove(value); }
    public static event Action OnQuitGame { add => quits.Add(value); remove => quits.Remove(value); }
    public static event Action<bool>? OnSetActivePause, onApplicationFocus;

    /// <summary>Stops or resumes game time, also beyond a scene load. Other holds on time, such as a god's stare, stay.</summary>
    public static void SetActivePause(bool isActive)
    {
        Clock.Hold(pause, isActive ? 0 : 1, outlivesScene: true);
        OnSetActivePause?.Invoke(isActive);
    }

    public static float GetCurrentTime() => (float)currentTime;

    /// <summary>Listeners of all static events; a trip through the scenes must leave none behind.</summary>
    internal static int ListenerCount => updates.Count + lateUpdates.Count + seconds.Count + quits.Count;

    protected override void Enabled()
    {
        App.FocusChanged += RaiseFocus;
        App.Quitting += quits.ProtectedInvokeAction;
    }

    protected override void Disabled()
    {
        App.FocusChanged -= RaiseFocus;
        App.Quitting -= quits.ProtectedInvokeAction;
    }

    protected override void Frame() => updates.ProtectedInvokeAction();

    protected override void LateFrame()
    {
        lateUpdates.ProtectedInvokeAction();
        currentTime += Clock.Delta;
        if (currentTime <= 1) return;
        currentTime -= 1;
        seconds.ProtectedInvokeAction();
    }

    private static void RaiseFocus(bool hasFocus) => onApplicationFocus?.Invoke(hasFocus);

    [Reset]
    private static void Reset()
    {
        foreach (var list in new[] { updates, lateUpdates, seconds, quits }) list.Clear();
        currentTime = 0;
        OnSetActivePause = null;
        onApplicationFocus = null;
    }
}
