/// <summary>Checks at start-up that the game's own files are there.</summary>
public static class Installation
{
    private const string SoundList = "Audio/sounds.json";

    /// <summary>Content without which the game would run, but wrongly: without texts, or without autosaves.</summary>
    private static readonly (string Path, Func<string, object?> Load)[] needed =
    [
        (GameDifficultyDatabase.path, Resources.Load<GameDifficultyDatabase>),
        (ZonesManager.databasePatch, Resources.Load<ZoneDatabaseManager>),
        (LoreTable.Path, Resources.Load<LoreTable>),
        ("Utility/ColorContainer", Resources.Load<ColorContainer>),
        ("Localization/Interface", Resources.Load<Localization.TextArea>),
        ("Localization/Menus", Resources.Load<Localization.TextArea>),
        (SecondStart.Texts, Resources.Load<Localization.TextArea>),
    ];

    /// <summary>One sentence on the first thing that is missing or damaged; null when all is there.</summary>
    public static string? Fault()
    {
        if (!Directory.Exists(Resources.contentFolder)) return $"The folder {Resources.contentFolder} is missing.";
        string[] made = [.. Sprites.MainPages.Select(page => $"Pictures/{page}.json"), SoundList];
        if (made.Select(name => Path.Combine(Resources.madeFolder, name)).FirstOrDefault(file => !File.Exists(file)) is { } missing)
            return $"{missing} is missing: build or install the game again.";
        try { SoundClip.Find(""); }
        catch (ContentException) { return $"{Path.Combine(Resources.madeFolder, SoundList)} is damaged: build or install the game again."; }
        return needed.Where(file => file.Load(file.Path) == null)
            .Select(file => $"{Path.Combine(Resources.contentFolder, file.Path)}.json is missing or damaged.").FirstOrDefault();
    }
}
