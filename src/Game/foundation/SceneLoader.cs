/// <summary>Loads scenes; all scene changes go through this class.</summary>
public static class SceneLoader
{
    public const string MainMenu = "MainMenu", GamePlay = "Gameplay", Outro = "Outro";

    /// <summary>Raised before any screen is hidden.</summary>
    public static event Action? OnStartChangeScene;

    /// <summary>Lifts the pause, which nothing in the menu would.</summary>
    public static void LoadMainMenu()
    {
        if (Clock.scale == 0) GlobalTime.SetActivePause(false);
        LoadScene(MainMenu);
    }

    /// <summary>Every zone is a fresh load of this scene.</summary>
    public static void LoadGamePlay()
    {
        ZoneManager.UnloadResources();
        LoadScene(GamePlay);
    }

    public static void LoadScene(string name)
    {
        OnStartChangeScene?.Invoke();
        DisableAllWindow();
        Scenes.Load(name);
    }

    public static void DisableAllWindow()
    {
        if (Scenes.Current == MainMenu) MainMenuManager.Instance?.HideAllElements();
        else if (Scenes.Current == GamePlay) GameplayUIManager.Inst?.HideAllElements();
    }

    [Reset]
    private static void Reset() => OnStartChangeScene = null;
}
