/// <summary>Checks at start-up that the game's own files are there.</summary>
public static class Installation
{
    private const string SoundList = "Audio/sounds.json";

    /// <summary>Content without which the game would run, but wrongly: without texts, or without autosaves.</summary>
    private static readonly (string Path, Func<string, string?> Fault)[] needed =
    [
        (GameDifficultyDatabase.path, FaultOf<GameDifficultyDatabase>),
        (ZonesManager.databasePatch, FaultOf<ZoneDatabaseManager>),
        (LoreTable.Path, FaultOf<LoreTable>),
        ("Utility/ColorContainer", FaultOf<ColorContainer>),
        ("Localization/Interface", FaultOf<Localization.TextArea>),
        ("Localization/Menus", FaultOf<Localization.TextArea>),
        (SecondStart.Texts, FaultOf<Localization.TextArea>),
    ];

    /// <summary>One sentence on the first thing that is missing or damaged; null when all is there.</summary>
    public static string? Fault()
    {
        if (!Directory.Exists(Resources.contentFolder)) return $"The folder {Resources.contentFolder} is missing.";
        if (new[] { Sprites.indexFile, Path.Combine(Resources.madeFolder, SoundList) }.FirstOrDefault(file => !File.Exists(file)) is { } missing)
            return $"{missing} is missing: build or install the game again.";
        try { SoundClip.Find(""); }
        catch (ContentException) { return $"{Path.Combine(Resources.madeFolder, SoundList)} is damaged: build or install the game again."; }
        return needed.Select(file => file.Fault(file.Path)).FirstOrDefault(fault => fault != null);
    }

    private static string? FaultOf<T>(string path) where T : class
    {
        if (Resources.Load<T>(path) != null) return null;
        string file = Path.Combine(Resources.contentFolder, path + ".json");
        if (Resources.Text(path + ".json") is not { } text) return $"{file} is missing.";
        try { StrictJson.Read<T>(text, file); }
        catch (ContentException fault) { return fault.Message; }
        return $"{file} is damaged.";
    }
}
