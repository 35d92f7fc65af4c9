/// <summary>The developer console. It lives as long as the program and repeats the log; in debug mode the back-quote opens it.</summary>
[FrameOrder(frame: -400)]                                           // before all other readers of keys
public sealed partial class Talvex : Component
{
    public bool outputEngineLog = true, showEngineWarning, outputStackTrace = true, newlineAfterCommandOutput;

    /// <summary>When set, empty texts are dropped.</summary>
    public bool allowEmptyOutput;

    public Canvas canvas = null!;
    private TalvexView consoleView = null!;

    public static Talvex? instance { get; private set; }

    /// <summary>True while the window is shown; all keys then count as text.</summary>
    public static bool isOpen { get; internal set; }

    /// <summary>Creates the console unless it exists; every scene calls this.</summary>
    public static void Install()
    {
        if (instance != null) return;
        var window = TalvexWindow.Build();
        window.Object.Add<Talvex>(console =>
        {
            console.canvas = window;
            console.outputStackTrace = false;
        });
    }

    public void SetActiveViewConsole(bool isActive)
    {
        canvas.enabled = isActive;
        if (isActive) consoleView.EnableConsole(); else consoleView.DisableConsole();
        isOpen = isActive;
    }

    /// <summary>The first console stays for the whole run; a second one removes itself.</summary>
    protected override void Created()
    {
        if (instance != null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        World.Keep(Object);
        if (outputEngineLog) Log.Written += HandleEngineLog;
        LoadBuiltInCommands();
        consoleView = canvas.Get<TalvexView>()!;
        consoleView.Init();
        SetActiveViewConsole(false);
    }

    /// <summary>Handles the keys of the console; an open console can be closed even outside debug mode.</summary>
    protected override void Frame()
    {
        if ((isOpen || Config.debug.debug) && Devices.TakePress(Key.Backquote)) SetActiveViewConsole(!isOpen);
        else if (isOpen && Devices.TakePress(Key.Escape)) SetActiveViewConsole(false);
    }

    protected override void Destroyed() => Log.Written -= HandleEngineLog;

    private void HandleEngineLog(LogEntry entry)
    {
        if (entry.type == LogType.Warning && !showEngineWarning) return;
        string prefix = entry.type switch
        {
            LogType.Info => LOG_STRING,
            LogType.Warning => WARNING_STRING,
            LogType.Error => ERROR_STRING,
            LogType.Exception => EXCEPTION_STRING,
        };
        Print(prefix + RichText.Escape(entry.message) + (outputStackTrace ? Color(RichText.Escape(entry.stack), Grey) + "\n" : ""));
    }

    [Reset]
    private static void Reset()
    {
        commands.Clear();
        instance = null;
        isOpen = false;
        OnOutput = null;
        Color = Tagged;
    }
}
