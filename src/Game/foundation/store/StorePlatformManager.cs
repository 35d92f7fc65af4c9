namespace StorePlatfroms;

/// <summary>Gives access to the store. It doesn't track what was sent, because stores accept repeats.</summary>
public static class StorePlatformManager
{
    private static bool isInit;
    private static StorePlatform? platform;

    public static StoreAchivementResolver? achievementResolver { get; private set; }

    public static bool hasAchievementUI => platform is { hasAchievementView: true };

    /// <summary>For builds that are sold somewhere; called before start-up.</summary>
    public static void Install(StorePlatform store) => platform = store;

    public static void Init()
    {
        if (isInit) return;
        isInit = true;
        platform ??= new StorePlatformEditor();
        platform.Init();
        GlobalTime.onUpdate += Update;
        GlobalTime.OnQuitGame += QuitGame;
        achievementResolver = new();
    }

    public static void UnlockAchievement(string acvivementId) => platform?.UnlockAchievement(acvivementId);

    public static void ResetAchivement() => platform?.ResetAchievement();

    public static void ShowAchievementUI() => platform?.ShowAchievement();

    public static void Update() => platform?.Update();

    public static void QuitGame()
    {
        platform?.Dispose();
        platform = null;
    }

    [Reset]
    private static void Reset()
    {
        isInit = false;
        platform = null;
        achievementResolver = null;
    }
}
