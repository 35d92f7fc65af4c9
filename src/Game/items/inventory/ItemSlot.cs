/// <summary>One live slot of an inventory.</summary>
public sealed class ItemSlot
{
    public LocalInventoryItem? item;
    public InventorySlotType slotType;

    /// <summary>Whom a slot for worn things serves; the bag asks nobody.</summary>
    public ItemHeroType availableHero;

    /// <summary>A closed one takes nothing.</summary>
    public bool isOpen;
    public int nameId, descriptionId;

    public bool isOccupied => item != null;
    public bool isFree => isOpen && !isOccupied;
}

/// <summary>One slot as windows and moves between inventories name it.</summary>
public sealed record InventorySlotInfo(int id, Inventory inventory)
{
    public ItemSlot slot => inventory.allItems[id];
}
