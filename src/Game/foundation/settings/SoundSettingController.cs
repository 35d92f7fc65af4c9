namespace Options;

/// <summary>The sound settings in use. They are a copy of the profile's record, so an edit can be taken back until it is saved.</summary>
public static class SoundSettingController
{
    private static bool isInit;

    public static SoundSettingData? currentSetting { get; private set; }

    public static event Action<SoundSettingData>? OnChangesoundSetting;

    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        RestoreAndAppendSaveSetting();
    }

    public static void LoadSetting() => currentSetting = UserProfileController.profile?.setting.soundSettingdata.Copy();

    /// <summary>Passes the current levels to the sound mixer.</summary>
    public static void AppendCurrentSetting()
    {
        if (currentSetting != null) OnChangesoundSetting?.Invoke(currentSetting);
    }

    public static void RestoreAndAppendSaveSetting()
    {
        LoadSetting();
        AppendCurrentSetting();
    }

    /// <summary>Applies the defaults; the profile keeps its values until they are saved.</summary>
    public static void ResetToDefulSetting()
    {
        currentSetting = SoundSettingData.GetDeffultSetting();
        AppendCurrentSetting();
    }

    public static void SaveCurrentSetting()
    {
        if (currentSetting == null || UserProfileController.profile is not { } profile) return;
        profile.setting.soundSettingdata = currentSetting.Copy();
        SaveSystem.SaveSettingData(profile.setting);
    }

    [Reset]
    private static void Reset()
    {
        isInit = false;
        currentSetting = null;
        OnChangesoundSetting = null;
    }
}
