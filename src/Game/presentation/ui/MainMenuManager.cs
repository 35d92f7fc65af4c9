/// <summary>Shows one screen of the main menu at a time.</summary>
public sealed class MainMenuManager : Component
{
    public static MainMenuManager? Instance { get; private set; }

    public void HideAllElements() { }

    public void ShowUIElement(string nameElement) => Log.Info($"Screen {nameElement}");

    protected override void Created() => Instance = this;

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }

    [Reset]
    private static void Reset() => Instance = null;
}
