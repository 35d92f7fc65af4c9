namespace Engine;

/// <summary>What the running program tells the game, and the game asks of it. Whoever runs the frames raises and answers these.</summary>
public static class App
{
    public static event Action<bool> FocusChanged = delegate { };
    public static event Action Quitting = delegate { };

    /// <summary>The game wants to end; the host ends it after this frame.</summary>
    public static bool IsQuitAsked { get; private set; }

    public static void Quit() => IsQuitAsked = true;

    public static void RaiseFocus(bool hasFocus) => FocusChanged(hasFocus);

    public static void RaiseQuitting() => Quitting();

    [Reset]
    private static void Reset()
    {
        IsQuitAsked = false;
        FocusChanged = delegate { };
        Quitting = delegate { };
    }
}
