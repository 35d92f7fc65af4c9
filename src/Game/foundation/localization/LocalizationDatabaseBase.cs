using System.Globalization;

namespace Localization;

/// <summary>The texts of all languages, from the area files and from other content files.</summary>
public sealed partial class LocalizationDatabaseBase
{
    internal const string Folder = "Localization";

    /// <summary>The id that stands for no text.</summary>
    private const int Nothing = 0;

    public static readonly GameLanguage[] Languages = [.. Enum.GetValues<GameLanguage>().Where(language => language != GameLanguage.None)];

    public List<LocalizationTexts> texts = [];

    public void Initialize()
    {
        foreach (var table in texts) table.Initialize();
    }

    [Established] public void SetLenguagesTexts(IEnumerable<LocalizationTexts> langugesTexts) => texts = [.. langugesTexts];

    [Asset(LocalizationManager.databasePatch)]
    private static object Make()
    {
        var all = new List<(int Id, Translations Text)> { (Nothing, Translations.Nothing) };
        foreach (var area in Resources.Files(Folder).Where(file => file != FontsHelper.dataBasePatch))
            if (Resources.Load<TextArea>(area) is { } found)
                all.AddRange(found.Select(text => (int.Parse(text.Key, CultureInfo.InvariantCulture), text.Value)));
        all.AddRange(LocalTextTable.All);
        return new LocalizationDatabaseBase
        {
            texts = [.. Languages.Select(language => new LocalizationTexts
            {
                language = language,
                phrases = all.ConvertAll(entry => new LocalizationPhrase { id = entry.Id, text = entry.Text.In(language) }),
            })],
        };
    }
}

/// <summary>The texts of one area of the game, by id.</summary>
public sealed class TextArea : Dictionary<string, Translations>;
