/// <summary>Everything the game remembers about a player.</summary>
public sealed class UserProfileData
{
    public required SettingData setting;
    public required GlobalPlayerProgress globalHeroProgress;
    public StoryData? story;

    public static SettingData GetDefoultSetting() => SettingData.GetDefaultData();

    public static GlobalPlayerProgress GetDefoultGlobalHeroProgress() => GlobalPlayerProgress.GetDefaultData();
}

/// <summary>Holds the profile while the program runs.</summary>
public static class UserProfileController
{
    /// <summary>Null before start-up.</summary>
    public static UserProfileData? profile;

    public static void Initialize() => profile = SaveSystem.GetUserProfile();

    [Reset]
    private static void Reset() => profile = null;
}
