namespace Engine;

/// <summary>Events and requests between the host program and the game.</summary>
public static class App
{
    public static event Action<bool> FocusChanged = delegate { };
    public static event Action Quitting = delegate { };

    /// <summary>The language of the player's system, such as "de"; empty while nobody has told it.</summary>
    public static string systemLanguage { get; set; } = "";

    /// <summary>True when the game has asked to quit; the host ends it after this frame.</summary>
    public static bool isQuitAsked { get; private set; }

    public static void Quit() => isQuitAsked = true;

    public static void RaiseFocus(bool hasFocus) => FocusChanged(hasFocus);

    public static void RaiseQuitting() => Quitting();

    [Reset]
    private static void Reset()
    {
        systemLanguage = "";
        isQuitAsked = false;
        FocusChanged = delegate { };
        Quitting = delegate { };
    }
}
