/// <summary>One live slot of an inventory.</summary>
public sealed class ItemSlot
{
    public LocalInventoryItem? item;
    public InventorySlotType slotType;

    /// <summary>The hero whose items an equipment slot accepts; bag slots ignore it.</summary>
    public ItemHeroType availableHero;

    /// <summary>A closed slot takes no items.</summary>
    public bool isOpen;
    public int nameId, descriptionId;

    public bool isOccupied => item != null;
    public bool isFree => isOpen && !isOccupied;
}

/// <summary>A reference to one slot, used by windows and by moves between inventories.</summary>
public sealed record InventorySlotInfo(int id, Inventory inventory)
{
    public ItemSlot slot => inventory.GetItemSlot(id);
}
