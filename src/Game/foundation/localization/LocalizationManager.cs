using System.Globalization;

namespace Localization;

/// <summary>Returns every displayed text by its id.</summary>
public static class LocalizationManager
{
    public const string databasePatch = "Localization/LocalizationDatabaseBase";

    public static readonly Dictionary<GameLanguage, LocalizationTexts> texts = [];

    /// <summary>None until a language with texts was chosen.</summary>
    public static GameLanguage currentLanguage { get; private set; }

    public static LocalizationTexts? currenTexts { get; private set; }

    private static NumberFormatInfo numbers =>
        new() { NumberDecimalSeparator = currentLanguage is GameLanguage.English or GameLanguage.Chinese ? "." : "," };

    /// <summary>Raised when the language changes; listeners must fetch their texts again.</summary>
    public static event Action OnChangeLanguage = delegate { };

    public static void Initialize()
    {
        texts.Clear();
        if (Resources.Load<LocalizationDatabaseBase>(databasePatch) is not { } database)
        {
            Log.Error("Fail load LocalizationDatabaseBase");
            return;
        }
        database.Initialize();
        foreach (var table in database.texts)
        {
            if (!CanShow(table.language)) continue;
            if (!texts.TryAdd(table.language, table)) Log.Error(table.language + " is already added to the database");
        }
        UseSavedLanguage();
    }

    /// <summary>Chooses the profile's language, or one that the system speaks.</summary>
    public static void UseSavedLanguage()
    {
        var setting = UserProfileController.profile!.setting;
        if (setting.language == GameLanguage.None) setting.language = GameLanguages.GetLanguagesUserSystem;
        GameLanguage[] wishes = [Game.Options.language, setting.language, GameLanguage.English, .. texts.Keys];
        if (TryUse(Array.Find(wishes, texts.ContainsKey))) OnChangeLanguage();      // the profile keeps what can't be shown here
    }

    public static string GetText(int id) => currenTexts?.GetText(id) ?? "";

    /// <summary>Numbers take the language's decimal sign. A translation with wrong placeholders is logged and shown as it stands.</summary>
    public static string Format(int id, params ReadOnlySpan<object?> values)
    {
        var text = GetText(id);
        try { return string.Format(numbers, text, values); }
        catch (FormatException)
        {
            Log.Error($"Text {id} has wrong placeholders");
            return text;
        }
    }

    public static string GetEnglishText(int id) => texts.GetValueOrDefault(GameLanguage.English)?.GetText(id) ?? "";

    /// <summary>Saves a new language at once; choosing the current one only refreshes all texts.</summary>
    public static void ChangeLanguage(GameLanguage language)
    {
        if (!TryUse(language)) return;
        if (UserProfileController.profile is { } profile && profile.setting.language != language)
        {
            profile.setting.language = language;
            Game.SaveGame();
        }
        OnChangeLanguage();
    }

    /// <summary>Adds a text that was loaded after the tables were built.</summary>
    internal static void AddText(int id, Translations text)
    {
        foreach (var (language, table) in texts) table.dPhrases[id] = text.In(language);
    }

    private static bool TryUse(GameLanguage language)
    {
        if (!texts.TryGetValue(language, out var table))
        {
            Log.Error("language not found");
            return false;
        }
        currentLanguage = language;
        currenTexts = table;
        return true;
    }

    /// <summary>Chinese needs a font of the system.</summary>
    public static bool CanShow(GameLanguage language) => language != GameLanguage.Chinese || Fonts.hasSigns;

    [Reset]
    private static void Reset()
    {
        texts.Clear();
        currentLanguage = GameLanguage.None;
        currenTexts = null;
        OnChangeLanguage = delegate { };
    }
}
