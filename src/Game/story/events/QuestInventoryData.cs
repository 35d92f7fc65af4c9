using Localization;

namespace GamePlayEvents;

/// <summary>What an object of a room asks the hero to put into it, and what follows.</summary>
public sealed class QuestInventoryData
{
    /// <summary>The object's name, its request and the caption of the confirm button.</summary>
    public LocalText roomItemName, description, activateButtonName;

    /// <summary>The object's sprite, at most 50x50; null shows no portrait.</summary>
    public string? roomItemIco;

    /// <summary>On success the items are given back. Otherwise one unit of each slot is consumed.</summary>
    public bool isDropItem;

    /// <summary>Each entry needs a slot of its own.</summary>
    public required ItemData[] items;

    public GamePlayEvent[] successfulEvents = [], failedEvents = [];

    public int GetAmountSlots() => items.Length;
}
