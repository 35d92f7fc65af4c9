/// <summary>The layout of an inventory: the equipment slots first, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    private const int DefaultEquipSlots = 17;

    public EquipmentSlot[] equipSlots = [.. Enumerable.Range(0, DefaultEquipSlots).Select(_ => new EquipmentSlot())];

    /// <summary>The hero whose items the equipment slots accept.</summary>
    public ItemHeroType availableHero;
    public int bagSlotCount;

    /// <summary>The number of bag slots that are open at the start.</summary>
    public int openBagSlots;

    [TextId] public int bagSlotNameId, bagSlotDescriptionId;

    public int inventorySize => bagSlotCount + equipSlots.Length;
}

/// <summary>The layout of one equipment slot.</summary>
public sealed class EquipmentSlot
{
    [TextId] public int nameId, descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
