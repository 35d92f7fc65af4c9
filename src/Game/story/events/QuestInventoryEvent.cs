namespace GamePlayEvents;

/// <summary>Asks the hero for items on behalf of the sender.</summary>
public sealed class QuestInventoryEvent : GamePlayEvent
{
    public required QuestInventoryData data;

    public override void Run(object? sender) => QuestInventory.ShowQuestInventory(data, sender);
}
