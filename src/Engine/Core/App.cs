namespace Engine;

/// <summary>Events and requests between the host program and the game.</summary>
public static class App
{
    public static event Action<bool> FocusChanged = delegate { };
    public static event Action Quitting = delegate { };

    /// <summary>True when the game has asked to quit; the host ends it after this frame.</summary>
    public static bool isQuitAsked { get; private set; }

    public static void Quit() => isQuitAsked = true;

    public static void RaiseFocus(bool hasFocus) => FocusChanged(hasFocus);

    public static void RaiseQuitting() => Quitting();

    [Reset]
    private static void Reset()
    {
        isQuitAsked = false;
        FocusChanged = delegate { };
        Quitting = delegate { };
    }
}
