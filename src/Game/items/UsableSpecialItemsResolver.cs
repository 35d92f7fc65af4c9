/// <summary>Runs the events of an errand's thing when the hero uses it. The thing stays, unless an event takes it.</summary>
public sealed class UsableSpecialItemsResolver(UnitPlayer player)
{
    public void UseQuestItems(int slot)
    {
        if (player.inventory?.GetItemFromSlot(slot) is not QuestItemData { isUsable: true } quest) return;
        foreach (var usableEvent in quest.usableEvents) usableEvent?.Run(player);
    }
}
