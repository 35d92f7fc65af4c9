using Localization;
using Options;

/// <summary>What the player has set, as it is saved.</summary>
public sealed class SettingData
{
    /// <summary>None until the first start has chosen one.</summary>
    public GameLanguage language;

    /// <summary>Written and read by the input layer; empty for the usual keys.</summary>
    public string keyBindings = "";
    public SoundSettingData soundSettingdata = new();
    public GraphicSettingData graphicSettingData = new();

    public static SettingData GetDefaultData() =>
        new() { soundSettingdata = SoundSettingData.GetDeffultSetting(), graphicSettingData = GraphicSettingData.GetDeffultSetting() };
}
