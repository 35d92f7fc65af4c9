using Localization;

namespace GamePlayEvents;

/// <summary>One dialogue: who speaks, what is said, and what the hero may answer.</summary>
public sealed record DialogProperty
{
    /// <summary>The title.</summary>
    public required LocalText labelId;

    /// <summary>The message; "®" parts its pages.</summary>
    public required LocalText messageId;

    /// <summary>The picture behind the window, and the speaker's portrait; empty for none.</summary>
    [SpriteName] public string back = "", right = "";
    public List<DialogHeroOption> heroOptions = [];

    /// <summary>In the order in which they are shown. One at least must be open to every hero with empty pockets.</summary>
    public required AnswerItem[] answers;

    /// <summary>Only a hero's first option counts, and its id 0 means the common message.</summary>
    public int MessageFor(HeroType? hero) =>
        heroOptions.Find(option => option.heroType == hero).messageId is { id: not 0 } own ? own : messageId;
}

/// <summary>What is said to one hero in place of the common message.</summary>
public readonly record struct DialogHeroOption(HeroType heroType, LocalText messageId);
