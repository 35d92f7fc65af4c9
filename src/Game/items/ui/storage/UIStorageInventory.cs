/// <summary>The storage's side of its window. It grows as it fills.</summary>
public sealed class UIStorageInventory : StorageSide
{
    /// <summary>The hero's inventory.</summary>
    public Inventory playerStorageInventory = null!;

    private int amountEmptySlots;

    protected override Inventory Receiver => playerStorageInventory;

    public void StartShow()
    {
        amountEmptySlots = inventory.invSettings.bagSlotCount;
        CheckSizeBag();
        BeginShow();
    }

    public void CheckSizeBag() => AddSlots(amountEmptySlots - inventory.bagItems.Count(slot => !slot.isOccupied));

    public void AddSlots(int count)
    {
        foreach (var slot in inventory.AddSlotsToBag(count))
        {
            slot.nameId = inventory.invSettings.bagSlotNameId;
            slot.descriptionId = inventory.invSettings.bagSlotDescriptionId;
            CreateSlot(inventory.GetIndexOf(slot), slot);
        }
    }

    public override void AddNewItem(ItemData itemData, int toSlot)
    {
        base.AddNewItem(itemData, toSlot);
        CheckSizeBag();
    }

    public override void UseItem(int slot) => DropItemOfSlot(slot);

    /// <summary>Gives one unit to the hero.</summary>
    public void DropItemOfSlot(int slot)
    {
        inventory.DropItem(slot);
        SaveGame();
    }

    public override void EquipSelectItem()
    {
        using (playerStorageInventory.WatchWorn()) EquipSelectItem(playerStorageInventory);
    }

    /// <summary>Refills the storage from its first slot: usable items, clothes, the rest. Stacks are rebuilt.</summary>
    public void Sorting()
    {
        List<LocalInventoryItem> stored = [.. inventory.allItems.Where(slot => slot.isOccupied).Select(slot => slot.item!.Clone())];
        for (int slot = 0; slot < inventory.allItems.Count; slot++) RemoveAllItemsInSlot(slot);
        foreach (var entry in SortingAlphabeticalIList(stored).OrderBy(entry => entry.data.isUsable ? 0 : entry.data is ClothesData ? 1 : 2))
            for (int unit = 0; unit < entry.count; unit++) inventory.TryAddItem(new(entry.data));
    }

    public void RemoveAllItemsInSlot(int slot)
    {
        for (int left = inventory.allItems[slot].item?.count ?? 0; left > 0; left--) inventory.RemoveItem(slot);
    }

    /// <summary>Orders by key as a dictionary does: case doesn't count, and blanks and underscores come before letters.</summary>
    public static IEnumerable<LocalInventoryItem> SortingAlphabeticalIList(IEnumerable<LocalInventoryItem> items) =>
        items.OrderBy(item => item.data.Id.ToLowerInvariant(), StringComparer.Ordinal);
}
