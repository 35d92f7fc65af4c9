/// <summary>Everything the game remembers about a player.</summary>
public sealed class UserProfileData
{
    public required SettingData setting;
    public required GlobalPlayerProgress globalHeroProgress;
    public StoryData? story;

    public static SettingData GetDefoultSetting() => SettingData.GetDefaultData();

    public static GlobalPlayerProgress GetDefoultGlobalHeroProgress() => GlobalPlayerProgress.GetDefaultData();
}
