/// <summary>Refills a belt or special slot from the bag when its last unit was used up.</summary>
public static class InventoryAutoSlotHelper
{
    private static readonly string[] medicKeys = ["AidKit_Big", "AidKit_Medium", "AidKit_Small"];

    public static bool isMedicItem(string key) => medicKeys.Contains(key);

    public static void FindAndAddItem(ItemData template, InventorySlotInfo slot)
    {
        var inventory = slot.inventory;
        if (!inventory.IsUsableSlot(slot)) return;
        var next = inventory.bagItems.Find(s => s.item?.data == template)
            ?? inventory.bagItems.Find(s => s.item is { } item && IsSubstitute(item.data, template, slot.slot));
        if (next != null) inventory.ResolveItemDrop(new(inventory.GetIndexOf(next), inventory), slot);
    }

    /// <summary>Any medical kit replaces another; in the special slot, any item that fits will do.</summary>
    private static bool IsSubstitute(ItemData item, ItemData removed, ItemSlot slot) => slot.slotType == InventorySlotType.Belt
        ? isMedicItem(removed.Id) && isMedicItem(item.Id)
        : Inventory.isEqualSlotType(item.slotType, slot.slotType) && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, slot.availableHero);
}
