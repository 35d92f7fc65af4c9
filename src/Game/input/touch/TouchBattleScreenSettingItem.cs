using System.Text.Json;

/// <summary>The default touch layout, and the one in force.</summary>
public sealed class TouchBattleScreenSettingItem
{
    public const string saveKey = "TOUCH_INPUT_SETTING2";

    private const float Least = -100, Most = 200;                   // percent

    [SurvivesReset]
    private static readonly JsonSerializerOptions StoredForm = new() { IncludeFields = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public TouchBattleScreenSetting defaultSetting = new()
    {
        use = new() { position = new(70, 20) },
        spell1 = new() { position = new(92.5f, 27.5f) },
        spell2 = new() { position = new(91, 42.5f) },
        spell3 = new() { position = new(83.5f, 51) },
        bag1 = new() { position = new(39.5f, 7.5f) },
        bag2 = new() { position = new(46.5f, 7.5f) },
        bag3 = new() { position = new(53.5f, 7.5f) },
        bag4 = new() { position = new(60.5f, 7.5f) },
        stickMove = new() { position = new(42, 62), stickPosition = new(21, 31) },
        stickShoot = new() { position = new(60, 62), stickPosition = new(80, 31) },
    };

    public static event Action<TouchBattleScreenSetting>? OnChangeSetting;

    /// <summary>Null until a layout is loaded.</summary>
    public static TouchBattleScreenSetting? currentSetting { get; private set; }

    public static void SaveSetting(TouchBattleScreenSetting layout)
    {
        currentSetting = layout;
        Preferences.SetText(saveKey, JsonSerializer.Serialize(layout, StoredForm));
        OnChangeSetting?.Invoke(layout);
    }

    /// <summary>Puts the stored layout in force, or the default when none can be read.</summary>
    public TouchBattleScreenSetting LoadSetting()
    {
        var layout = currentSetting = ReadStored() ?? defaultSetting;
        OnChangeSetting?.Invoke(layout);
        return layout;
    }

    /// <summary>An entry that the text lacks takes its default.</summary>
    private TouchBattleScreenSetting? ReadStored()
    {
        if (!Preferences.Has(saveKey)) return null;
        try
        {
            var stored = JsonSerializer.Deserialize<Dictionary<string, ButtonBattleScreenSetting?>>(Preferences.GetText(saveKey), StoredForm);
            if (stored?.GetValueOrDefault(nameof(TouchBattleScreenSetting.use)) == null) return null;
            var layout = new TouchBattleScreenSetting();
            foreach (var (name, entry, usual) in TouchBattleScreenSetting.Names.Zip(layout.Entries(), defaultSetting.Entries()))
            {
                var read = stored.GetValueOrDefault(name) ?? usual;
                entry.position = Vector2.Clamp(read.position, new(Least), new(Most));
                entry.stickPosition = Vector2.Clamp(read.stickPosition, new(Least), new(Most));
            }
            return layout;
        }
        catch (JsonException fault)
        {
            Log.Warning("The stored touch layout is damaged: " + fault.Message);
            return null;
        }
    }

    [Reset]
    private static void Reset()
    {
        currentSetting = null;
        OnChangeSetting = null;
    }
}
