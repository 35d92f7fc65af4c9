using GamePlayEvents;

/// <summary>The hero's side of the quest window. Nothing is dropped on the floor from here.</summary>
public sealed class UIQuestPlayerInventory : LocalInventoryUIManager
{
    public Inventory questInventory = null!;

    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target) MoveItem(item, target);
    }

    /// <summary>Moves one unit into the quest's slots.</summary>
    public override void DropSelectItem()
    {
        if (currentSelectSlot is not { item.data: var item } selected) return;
        if (TryPlace(item))
            using (inventory.WatchWorn()) inventory.RemoveItem(selected.id, isSpent: false);
        else UISoundsManager.Instance?.PlayRefuse();
    }

    /// <summary>An item that is wanted in several slots fills these before it stacks, or such a quest could only be met by dragging.</summary>
    private bool TryPlace(ItemData item)
    {
        int wanted = QuestInventory.questData?.items.Count(required => required == item) ?? 0;
        int placed = questInventory.allItems.Count(slot => slot.item?.data == item);
        int free = questInventory.allItems.FindIndex(slot => slot.isFree);
        return placed < wanted && free >= 0 ? questInventory.TryPutItemToSlot(new(item), free) : questInventory.TryAddItem(new(item));
    }
}
