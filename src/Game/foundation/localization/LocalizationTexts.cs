namespace Localization;

public sealed class LocalizationPhrase
{
    public int id;
    public string text = "";
}

/// <summary>All texts of one language.</summary>
public sealed class LocalizationTexts
{
    public GameLanguage language;
    public List<LocalizationPhrase> phrases = [];

    /// <summary>The same texts, indexed by id.</summary>
    public Dictionary<int, string> dPhrases { get; private set; } = [];

    public bool isInit { get; private set; }

    /// <summary>Of equal ids the first one counts.</summary>
    public void Initialize()
    {
        isInit = true;
        dPhrases = new(phrases.Count);
        foreach (var phrase in phrases)
            if (!dPhrases.TryAdd(phrase.id, phrase.text)) Log.Error(phrase.id + " уже есть в словаре");
    }

    /// <summary>Returns an empty string and logs when there is no such text.</summary>
    public string GetText(int textId)
    {
        if ((isInit ? dPhrases.GetValueOrDefault(textId) : phrases.Find(p => p.id == textId)?.text) is { } text) return text;
        Log.Info("ERROR : localization id not found - " + textId);
        return "";
    }
}
