/// <summary>Shows one screen of the main menu at a time.</summary>
public sealed class MainMenuManager : Component
{
    public static MainMenuManager? Instance { get; private set; }

    public void HideAllElements() { }

    public void ShowUIElement(string nameElement) => Log.Info($"Screen {nameElement}");

    protected override void Created() => Instance = this;

    /// <summary>The logos are shown on the first visit only.</summary>
    protected override void Started()
    {
        if (Game.isNeedInitializeGame) GameInitializer.InitGame();
        HideAllElements();
        ShowUIElement(Game.state == GameState.Play ? "MainMenu" : "StartGame");
        Game.state = GameState.Play;
        Options.GraphicsSettingController.SetCurrentBrightness();
    }

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }

    [Scene(SceneLoader.MainMenu)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        SceneObject.Make("MainMenuManager").Add<MainMenuManager>();
    }

    [Reset]
    private static void Reset() => Instance = null;
}
