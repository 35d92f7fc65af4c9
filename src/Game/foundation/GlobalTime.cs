/// <summary>Raises frame events for code that is no scene component: effects, statistics, the input hub. It also owns the pause.</summary>
[FrameOrder(frame: -300)]
public sealed class GlobalTime : Component
{
    private static readonly ListenerList updates = new(), lateUpdates = new(), seconds = new(), quits = new();
    private static readonly object pause = new();

    public static double currentTime;

    /// <summary>Raised every frame, also during a pause.</summary>
    public static event Action onUpdate { add => updates.Add(value); remove => updates.Remove(value); }

    /// <summary>Raised after all ordinary updates of the frame.</summary>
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

    [Established] public static float GetCurrentTime() => (float)currentTime;

    /// <summary>The number of listeners of all static events, with which tests find leaks.</summary>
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
        currentTime += Clock.delta;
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
