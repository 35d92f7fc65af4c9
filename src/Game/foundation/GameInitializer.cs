using Localization;
using Options;
using StorePlatfroms;

/// <summary>Initializes the game once, when the first scene asks for it.</summary>
public static class GameInitializer
{
    private const string patchShaderUI = "Shaders/Defualt_UIBright";

    public static bool isInitialized { get; private set; }

    /// <summary>Raised once, when profile, texts, input and settings are there.</summary>
    public static event Action OnGameInitializationSuccessful = delegate { };

    public static void InitGame()
    {
        if (isInitialized) return;
        InitCanvasSheder();
        DataBaseManager.Init();
        InitSaveSystem();
        UserProfileController.Initialize();
        LocalizationManager.Initialize();
        GlobalInputManager.Initialize();
        GraphicsSettingController.Initialize();
        SoundSettingController.Initialize();
        StorePlatformManager.Init();
        if (Config.debug.MuteAllSound) AudioMixer.volume = 0;
        isInitialized = true;
        OnGameInitializationSuccessful();
        AnalyticsStartUp.Init();
        ReportAchievements();
        CloudSaveManager.Init();
        SaveSystem.ReportDamage();
    }

    /// <summary>Reads the profile once more when a part of it was held by another program or has come late. Returns false while one is still held.</summary>
    public static bool ReadHeldProfile()
    {
        if (!FileSaveSystem.isUnreadFree) return false;
        UserProfileController.Initialize();
        LocalizationManager.UseSavedLanguage();
        GlobalInputManager.LoadBindings();
        GraphicsSettingController.RestoreAndAppendSaveSetting();
        SoundSettingController.RestoreAndAppendSaveSetting();
        ReportAchievements();
        SaveSystem.ReportDamage();
        return FileSaveSystem.unread.Length == 0;
    }

    public static void InitCanvasSheder() => Ui.shader = patchShaderUI;

    public static void InitSaveSystem() => SaveSystem.saveSystem = CurrentPlatformTypeHelper.isMobile ? new AndroidFileSaveSystem() : new WinFileSaveSystem();

    private static void ReportAchievements()
    {
        StorePlatformManager.achievementResolver!.CheckUnlockHeroes();
        StorePlatformManager.achievementResolver.CheckKillBosses();
    }

    [Reset]
    private static void Reset()
    {
        isInitialized = false;
        OnGameInitializationSuccessful = delegate { };
    }
}
