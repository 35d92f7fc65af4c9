/// <summary>Runs the events of a quest item when the hero uses it. The item is kept unless an event removes it.</summary>
public sealed class UsableSpecialItemsResolver(UnitPlayer player)
{
    public void UseQuestItems(int slot)
    {
        if (player.inventory?.GetItemFromSlot(slot) is not QuestItemData { isUsable: true } quest) return;
        foreach (var usableEvent in quest.usableEvents) usableEvent?.Run(player);
    }
}
