/// <summary>Shows one screen of the main menu at a time.</summary>
public sealed class MainMenuManager : ScreenSwitcher
{
    public const string MainMenu = "MainMenu", StartGame = "StartGame", IntroScreen = "IntroScreen", Options = "Options";
    public const string SelectDifficulty = "SelectDifficulty", SelectHeroes = "SelectHeroes";

    public static MainMenuManager? Instance { get; private set; }

    /// <summary>Logos or intro are shown.</summary>
    public bool isOpening { get; private set; }

    public override bool isReady => Instance == this;

    public override void ShowCreditsScreen() => ShowCredits(childIndex: 1);      // in front of the harbour

    /// <summary>The logos are shown on the first visit only.</summary>
    protected override void Started()
    {
        Instance = this;
        if (Game.isNeedInitializeGame) GameInitializer.InitGame();
        HideAllElements();
        bool isFirst = Game.state != GameState.Play && Game.Options is { skipsIntro: false, screen: null };
        GlobalInputManager.SetActiveCursor(isFirst ? CursorType.None : CursorType.UI);
        ShowUIElement(isFirst ? StartGame : MainMenu);
        Game.state = GameState.Play;
        global::Options.GraphicsSettingController.SetCurrentBrightness();
    }

    /// <summary>Logos and intro cover the harbour, so its pages are not loaded for the first picture.</summary>
    protected override void OnShow(string nameElement)
    {
        isOpening = nameElement is StartGame or IntroScreen;
        interfaceRoot?.GetBelow<HarbourView>()?.Get<Canvas>()!.enabled = !isOpening;
    }

    [Reset]
    private static void Reset() => Instance = null;
}
