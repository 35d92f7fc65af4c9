using Localization;

/// <summary>Which font each language is written in.</summary>
public sealed class FontsDataBase
{
    public LocalizationFont[] fonts = [];
    public required string defaultFont;

    public string GetFont(GameLanguage language) => Array.Find(fonts, f => f.language == language)?.font ?? defaultFont;

    public sealed class LocalizationFont
    {
        public required GameLanguage language;
        public required string font;
    }
}

/// <summary>Finds the font of a language.</summary>
public static class FontsHelper
{
    public const string dataBasePatch = "Localization/FontBase";

    private static FontsDataBase? fontDataBase;

    public static string GetFont(GameLanguage language) =>
        (fontDataBase ??= Resources.Load<FontsDataBase>(dataBasePatch))?.GetFont(language) ?? Fonts.Usual;

    [Reset]
    private static void Reset() => fontDataBase = null;
}
