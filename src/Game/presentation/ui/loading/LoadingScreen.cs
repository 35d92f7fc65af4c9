/// <summary>Covers every reload of the gameplay scene within a story. The screen is made on first use and lives across scenes.</summary>
public static class LoadingScreen
{
    public const string screenPatch = "UI/LoadingScreen";

    private static UILoadingScreen? currentScreen;

    public static bool IsShown => currentScreen is { exists: true, Object.isActive: true };

    /// <summary>The zone is built, and any key goes on.</summary>
    public static bool IsWaitingForKey => IsShown && currentScreen!.isWaitingForKey;

    private static Template sourceScreen => Template.Get(screenPatch);

    /// <summary>Shows the current story, and calls back when the screen is fully revealed.</summary>
    public static void ShowScreen(Action fadeInCallback) => Show(StoryController.currentStory!.caseData.zoneList, fadeInCallback);

    /// <summary>Calls back after the player's key, or at once when no screen is shown.</summary>
    public static void WaitCloseScreen(Action callback)
    {
        if (IsShown) currentScreen!.WaitCloseScreen(callback);
        else callback();
    }

    /// <summary>Calls back behind a black cover, or at once when no screen is shown.</summary>
    public static void HideScreen(Action fadeOutCallback)
    {
        if (IsShown) currentScreen!.Disabled(fadeOutCallback);
        else fadeOutCallback();
    }

    private static void Show(ZonesList chapters, Action fadeInCallback)
    {
        if (currentScreen is not { exists: true })
        {
            currentScreen = sourceScreen.Make<UILoadingScreen>();
            World.Keep(currentScreen.Object);
        }
        currentScreen.Object.SetActive(true);
        currentScreen.SetConfig(chapters);
        currentScreen.Activeted(fadeInCallback);
    }

    [ScreenSample(SceneLoader.GamePlay, "Loading")]
    private static void ShowSample()
    {
        const int lastChapter = 4;
        var chapters = new ZonesList { chaptersAmount = ZonesManager.database!.zonesResources.Count };
        chapters.GoToChapter(Math.Min(lastChapter, chapters.chaptersAmount - 1));
        GameplayUIManager.Inst!.HideAllElements();
        GamePlayStateManager.Inst!.SetPause(true);
        Show(chapters, static () => WaitCloseScreen(static () => HideScreen(static () =>
        {
            Sounds.TypeMixerContainer.Instance?.FadeInVolume();
            GameplayUIManager.Inst?.ShowUIElement(GameplayUIManager.Battle);
        })));
    }

    [Reset]
    private static void Reset() => currentScreen = null;
}
