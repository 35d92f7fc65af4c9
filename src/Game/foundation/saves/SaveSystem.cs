using Localization;

/// <summary>Turns the profile into three texts and back, and decides what a missing or broken one means.</summary>
public static class SaveSystem
{
    private const float ErrorSeconds = 4, DamageSeconds = 15;

    /// <summary>Chosen at start-up.</summary>
    public static ISaveSystem saveSystem = null!;

    /// <summary>The last save of the whole profile failed, so the story on disk is older than the progress in memory.</summary>
    private static bool isStoryBehind;

    public static UserProfileData GetUserProfile() =>
        new() { setting = GetSettingData(), globalHeroProgress = GetGlobalHeroProgress(), story = GetStoryData() };

    public static SettingData GetSettingData() =>
        Read<SettingData>(saveSystem.GetUserSettingTextData(), FileSaveSystem.USER_SETTING_FILE_NAME, SaveCheck.Mend) ?? UserProfileData.GetDefoultSetting();

    public static GlobalPlayerProgress GetGlobalHeroProgress() =>
        Read<GlobalPlayerProgress>(saveSystem.GetUserProgressTextData(), FileSaveSystem.USER_PROGRESS_FILE_NAME, SaveCheck.Mend) is { } progress
            ? GlobalPlayerProgress.ResolveBossPortalsGAchivments(progress)
            : UserProfileData.GetDefoultGlobalHeroProgress();

    /// <summary>Null when there is no story, or none that can be played.</summary>
    public static StoryData? GetStoryData() =>
        Read<StoryData>(saveSystem.GetUserStoryTextData(), FileSaveSystem.USER_STORY_FILE_NAME, SaveCheck.Mend, story => story.heroType != HeroType.None);

    /// <summary>Tells the player of the files that were found damaged. The profile is read before the texts are, so this is a step of its own.</summary>
    public static void ReportDamage()
    {
        if (saveSystem.TakeDamaged() is { Length: > 0 } files) UIErrorWindow.instance.ShowError(DamagedSave.Describe(files), DamageSeconds);
    }

    /// <summary>
    /// Saves settings, progress and the story, if any, all or nothing. Returns false on failure, after showing the error window.
    /// While a file is unread only the settings are saved. No story is offered then, but one may have begun before the file came.
    /// </summary>
    public static bool SaveAllProfile(UserProfileData? profile)
    {
        if (profile == null) return false;
        if (FileSaveSystem.unread.Length > 0)
        {
            SaveSettingData(profile.setting);
            return StoryController.currentStory != null && Report(isWritten: false);
        }
        bool isWritten = WriteAll(profile, isCheckNull: true);
        isStoryBehind = !isWritten;
        return Report(isWritten);
    }

    public static bool SaveSettingData(SettingData data) => Report(saveSystem.SaveUserSettingTextData(SaveJson.Write(data)));

    /// <summary>Alone it would lose or double what has moved between bag and storage since the story was last saved.</summary>
    public static bool SaveGlobalHeroProgress(UserProfileData? profile) =>
        isStoryBehind ? SaveAllProfile(profile) : profile != null && SaveGlobalHeroProgress(profile.globalHeroProgress);

    public static bool SaveGlobalHeroProgress(GlobalPlayerProgress data) => Report(saveSystem.SaveUserProgressTextData(SaveJson.Write(data)));

    /// <param name="isCheckNull">Without a story nothing is written; otherwise the file is emptied.</param>
    [Established] public static bool SaveStoryData(StoryData? data, bool isCheckNull) => Report(WriteStory(data, isCheckNull));

    /// <summary>Resets progress and story but keeps the settings.</summary>
    public static bool ResetGlobalAndUserProgress()
    {
        if (UserProfileController.profile is not { } profile) return false;
        var fresh = new UserProfileData { setting = profile.setting, globalHeroProgress = UserProfileData.GetDefoultGlobalHeroProgress() };
        bool isWritten = Report(WriteAll(fresh, isCheckNull: false));
        UserProfileController.Initialize();
        return isWritten;
    }

    private static bool WriteAll(UserProfileData profile, bool isCheckNull) => Storage.Together(() =>
        saveSystem.SaveUserSettingTextData(SaveJson.Write(profile.setting))
        && saveSystem.SaveUserProgressTextData(SaveJson.Write(profile.globalHeroProgress))
        && WriteStory(profile.story, isCheckNull));

    private static bool WriteStory(StoryData? story, bool isCheckNull) =>
        story != null ? saveSystem.SaveUserStoryTextData(SaveJson.Write(story)) : isCheckNull || saveSystem.SaveUserStoryTextData("");

    private static bool Report(bool isWritten)
    {
        if (!isWritten) UIErrorWindow.instance.ShowError(LocalizationInterface.saveFailed, ErrorSeconds);
        return isWritten;
    }

    /// <summary>Parses a record; returns null when the text is empty or invalid. A damaged file is kept as a copy.</summary>
    private static T? Read<T>(string text, string fileName, Func<T, int> mend, Func<T, bool>? isUsable = null) where T : class
    {
        if (text == "") return null;
        var record = SaveJson.Read<T>(text, out var faults);
        if (record != null && isUsable?.Invoke(record) == false) record = null;
        if (record == null || mend(record) + faults.Count > 0) saveSystem.KeepBroken(fileName, isLost: record == null);
        return record;
    }

    [Reset]
    private static void Reset()
    {
        saveSystem = null!;
        isStoryBehind = false;
    }
}
