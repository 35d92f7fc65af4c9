using System.Text.Json;

/// <summary>The default touch layout, and the one in force.</summary>
public sealed class TouchBattleScreenSettingItem
{
    public const string saveKey = "TOUCH_INPUT_SETTING2";

    [SurvivesReset]
    private static readonly JsonSerializerOptions StoredForm = new()
    {
        IncludeFields = true,
        RespectNullableAnnotations = true,
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
    };

    public TouchBattleScreenSetting defaultSetting = new()
    {
        bag1 = new() { position = new(-10.5f, 7.5f) },
        bag2 = new() { position = new(-3.5f, 7.5f) },
        bag3 = new() { position = new(3.5f, 7.5f) },
        bag4 = new() { position = new(10.5f, 7.5f) },
    };

    /// <summary>Null until a layout is loaded.</summary>
    public static TouchBattleScreenSetting? currentSetting { get; private set; }

    /// <summary>Puts the stored layout in force, or the default when none can be read.</summary>
    public TouchBattleScreenSetting LoadSetting() => currentSetting = ReadStored() ?? defaultSetting;

    private static TouchBattleScreenSetting? ReadStored()
    {
        if (!Preferences.Has(saveKey)) return null;
        try
        {
            return JsonSerializer.Deserialize<TouchBattleScreenSetting>(Preferences.GetText(saveKey), StoredForm);
        }
        catch (JsonException fault)
        {
            Log.Warning("The stored touch layout is damaged: " + fault.Message);
            return null;
        }
    }

    [Reset]
    private static void Reset() => currentSetting = null;
}
