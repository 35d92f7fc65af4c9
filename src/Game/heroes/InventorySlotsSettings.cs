public enum InventorySlotType { None = 0, Weapon = 1, Special = 2, Head = 3, Body = 4, Legs = 5, Amulet = 6, Belt = 7, Key = 8 }

/// <summary>Numbered like <see cref="HeroType"/>; the numbers are the bits of an item's hero mask.</summary>
public enum ItemHeroType { Detective = 0, Professor = 1, Thief = 2, Witch = 3, Ghoul = 4 }

/// <summary>Which slots an inventory has.</summary>
public sealed class InventorySlotsSettings
{
    public EquipmentSlot[] equipSlots = [];
    public ItemHeroType availableHero;
    public int bagSlotCount, openBagSlots;
    public int bagSlotNameId, bagSlotDescriptionId;

    public int inventorySize => bagSlotCount + equipSlots.Length;
}

/// <summary>One slot for worn things.</summary>
public sealed class EquipmentSlot
{
    public int nameId, descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
