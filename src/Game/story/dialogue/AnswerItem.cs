using Localization;

namespace GamePlayEvents;

/// <summary>One answer of a dialogue.</summary>
public sealed class AnswerItem
{
    public required LocalText answerId;

    /// <summary>It is offered only to <see cref="heroType"/>.</summary>
    public bool isNotAllHero;
    public HeroType heroType;

    /// <summary>What the hero must carry; items count by slots. Taking it is left to a <see cref="DeleteInventoryItemEvent"/>.</summary>
    public DialogInventoryData inventroyCondition = new();
    public GamePlayEvent?[] gameEvents = [];

    /// <summary>Told to the dialogue's sender after the events.</summary>
    public string callback = "";
}
