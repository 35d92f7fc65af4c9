namespace Options;

/// <summary>The picture settings in use. They are a copy of the profile's record, so an edit can be taken back until it is saved.</summary>
public static class GraphicsSettingController
{
    private static bool isInit;

    public static GraphicSettingData? currentSetting { get; private set; }

    /// <summary>The resolutions that were offered at start-up.</summary>
    public static ScreenMode[] resolutions { get; private set; } = [];

    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        resolutions = GraphicSettingData.getResolutions;
        Display.Current.frameLimit = PlatfromConfig.limitFps;
        RestoreAndAppendSaveSetting();
    }

    public static void LoadSetting()
    {
        var stored = UserProfileController.profile?.setting.graphicSettingData;
        stored?.StoreSize(GraphicSettingData.olderResolutions);
        Take(stored);
    }

    public static void AppendCurrentSetting()
    {
        if (currentSetting == null) return;
        Display.Current.verticalSync = currentSetting.isVSync;
        SetCurrentBrightness();
        if (resolutions.Length > 0)
            SetScreenResalution(resolutions[Math.Clamp(currentSetting.indexResolution, 0, resolutions.Length - 1)], currentSetting.isFullScreen);
        else Display.Current.isFullScreen = currentSetting.isFullScreen;
    }

    /// <summary>Applies the brightness; each scene has its own light and calls this again.</summary>
    public static void SetCurrentBrightness()
    {
        if (currentSetting != null) Lighting.brightness = currentSetting.brightness;
    }

    public static void SetScreenResalution(ScreenMode resolution, bool isFullScreen) =>
        Display.Current.SetSize(resolution.width, resolution.height, isFullScreen);

    public static void RestoreAndAppendSaveSetting()
    {
        LoadSetting();
        AppendCurrentSetting();
    }

    /// <summary>Applies the defaults; the profile keeps its values until they are saved.</summary>
    public static void ResetToDefulSetting()
    {
        Take(GraphicSettingData.GetDeffultSetting());
        AppendCurrentSetting();
    }

    public static void SaveCurrentSetting()
    {
        if (currentSetting == null || UserProfileController.profile is not { } profile) return;
        var stored = profile.setting.graphicSettingData = currentSetting.Copy();
        // A size that this screen lacks is kept for the one that has it, unless another was chosen here.
        if (stored.indexResolution == PlaceOfSize(stored)) stored.indexResolution = -1;
        stored.StoreSize(resolutions);
        Take(stored);
        SaveSystem.SaveSettingData(profile.setting);
    }

    private static void Take(GraphicSettingData? setting)
    {
        currentSetting = setting?.Copy();
        currentSetting?.indexResolution = PlaceOfSize(currentSetting);
    }

    private static int PlaceOfSize(GraphicSettingData setting) =>
        GraphicSettingData.GetIndexResolutionOfSize(resolutions, setting.screenWidth, setting.screenHeight);

    [Reset]
    private static void Reset()
    {
        isInit = false;
        currentSetting = null;
        resolutions = [];
    }
}
