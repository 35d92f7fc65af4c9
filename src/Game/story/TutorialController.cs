using GamePlayEvents;

/// <summary>Opens the help by itself at the places that teach something. The player can switch that off for good.</summary>
public static class TutorialController
{
    public const string TUTOR_KEY = "TUTORIAL_STATUS", Screen = "Help";

    public static bool enable
    {
        get => Preferences.GetInt(TUTOR_KEY, 1) > 0;
        set => Preferences.SetInt(TUTOR_KEY, value ? 1 : 0);
    }

    /// <summary>The page that the help opens on; 0 except while the tutorial opens it.</summary>
    public static int stateIndex { get; set; }

    /// <summary>True while the tutorial opens the help, and not the player.</summary>
    public static bool isOpening { get; private set; }

    public static void ShowTutorial(int indexState)
    {
        if (GameplayUIManager.Inst is not { exists: true } screens || !enable) return;
        EventWindow.WhenHeroLives(() =>
        {
            stateIndex = indexState;
            isOpening = true;
            screens.ShowUIElement(Screen);
            Reset();
        });
    }

    [Reset]
    private static void Reset()
    {
        stateIndex = 0;
        isOpening = false;
    }
}
