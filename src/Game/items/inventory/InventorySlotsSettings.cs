/// <summary>Which slots an inventory has: first those for worn things, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    private const int DefaultEquipSlots = 17;

    public EquipmentSlot[] equipSlots = [.. Enumerable.Range(0, DefaultEquipSlots).Select(_ => new EquipmentSlot())];

    /// <summary>Whom the slots for worn things serve.</summary>
    public ItemHeroType availableHero;
    public int bagSlotCount;

    /// <summary>So many from the first on are open at the start.</summary>
    public int openBagSlots;

    [TextId] public int bagSlotNameId, bagSlotDescriptionId;

    public int inventorySize => bagSlotCount + equipSlots.Length;
}

/// <summary>One slot for worn things, as it is laid out.</summary>
public sealed class EquipmentSlot
{
    [TextId] public int nameId, descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
