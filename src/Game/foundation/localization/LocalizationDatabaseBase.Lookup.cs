namespace Localization;

/// <summary>Answers a designer's question about a text.</summary>
public sealed partial class LocalizationDatabaseBase
{
    public GameLanguage language = GameLanguage.English;
    public int id = 1;
    [Established] public string textResult = "";

    private static LocalizationDatabaseBase? locBase;

    [Established] public void GetTestText() => textResult = Look(id, language);

    [Established]
    public static string GetDebugLocalizationText(int id, GameLanguage language)
    {
        locBase ??= Resources.Load<LocalizationDatabaseBase>(LocalizationManager.databasePatch);
        return locBase?.Look(id, language) ?? "Ошибка в базе локализации";
    }

    internal string Look(int id, GameLanguage language)
    {
        if (texts.Find(t => t.language == language) is not { } table) return "Язык не найден";
        return table.phrases.Find(p => p.id == id)?.text ?? "id Текста не найден";
    }

    [Reset]
    private static void Reset() => locBase = null;
}
