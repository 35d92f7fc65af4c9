/// <summary>What the command line asks of the game.</summary>
public sealed record StartOptions
{
    /// <summary>The name of a scene to open, previews included.</summary>
    public string? scene { get; init; }

    /// <summary>Any screen by its name, opened with sample content.</summary>
    public string? screen { get; init; }

    /// <summary>The language of this run; the saved choice stays as it is.</summary>
    public Localization.GameLanguage language { get; init; }

    /// <summary>One room, by its path below "Rooms".</summary>
    public string? room { get; init; }

    public string? zone { get; init; }
    public int? seed { get; init; }

    /// <summary>The hero who is played instead of the story's hero.</summary>
    public string? hero { get; init; }

    /// <summary>Shows the zone's map instead of its first room.</summary>
    public bool map { get; init; }

    /// <summary>The zone's map is planned step by step.</summary>
    public bool steps { get; init; }

    /// <summary>Opens the gallery of all sprites and sounds.</summary>
    public bool gallery { get; init; }

    /// <summary>The main menu opens at once, without logos and intro.</summary>
    public bool skipsIntro { get; init; }

    /// <summary>Plays as on a phone, the mouse being the finger.</summary>
    public bool touch { get; init; }
}
