using GamePlayEvents;

/// <summary>
/// Describes an item on either side of the quest window; its one button moves the item to the other side.
/// The key that has opened the window moves only what is asked for: whoever presses it to close the window must not leave anything else there.
/// </summary>
public sealed class UIQuestItemInfo(int moveText) : ItemInfoPanel
{
    protected override void Build()
    {
        AddButton(ActionDescriptionInputType.Use, moveText, DropItem, IsWanted);
        AddButton(ActionDescriptionInputType.Space, moveText, DropItem, slot => !IsWanted(slot));
    }

    private static bool IsWanted(ItemSlot slot) => QuestInventory.questData?.items.Contains(slot.item?.data) == true;
}
