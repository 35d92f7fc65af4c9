/// <summary>What drags, double clicks and the info panel's buttons ask of the inventory.</summary>
public abstract partial class LocalInventoryUIManager
{
    /// <summary>The end of a drag. The item view has gone back to its slot already, so a drop that does nothing needs no handling.</summary>
    public virtual void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target)
        {
            if (target.type != InventorySlotType.None && !Inventory.isEqualSlotType(item.data.slotType, target.type)) return;
            MoveItem(item, target);
        }
        else if (toObject.elementType == UIElementTypes.World) inventory.DropItem(item.currentSlot);
        SaveGame();
    }

    /// <summary>A double click puts on or takes off.</summary>
    public virtual void UseItem(int slot) => inventory.TryEquipItem(new(slot, inventory), inventory);

    public virtual void DropSelectItem()
    {
        if (currentSelectSlot is { } selected) inventory.DropItem(selected.id);
    }

    public virtual void EquipSelectItem() => EquipSelectItem(inventory);

    /// <summary>The inventory takes off what is worn when it is asked to equip it.</summary>
    public virtual void TakeOffSelectItem() => EquipSelectItem();

    public virtual void UseSelectItem()
    {
        if (currentSelectSlot is { } selected && !inventory.UseSlot(selected.id)) UISoundsManager.Instance?.PlayRefuse();
    }

    /// <param name="worn">The hero's inventory.</param>
    protected void EquipSelectItem(Inventory worn)
    {
        if (currentSelectSlot is { } selected && !inventory.TryEquipItem(selected.slotInfo, worn)) UISoundsManager.Instance?.PlayRefuse();
    }

    /// <summary>Moves, merges or swaps a stack, and selects the target.</summary>
    protected void MoveItem(UIInventoryItem item, UIInventoryItemSlot target)
    {
        var from = allItemSlots[item.currentSlot].slotInfo;
        var to = target.slotInfo;
        if (to.inventory == inventory) inventory.ResolveItemDrop(from, to);
        else
            using (to.inventory.WatchWorn()) inventory.ResolveItemDrop(from, to);
        CheckSelectItem(from, to);
    }
}
