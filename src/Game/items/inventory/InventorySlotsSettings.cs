using System.Text.Json.Serialization;
using Localization;

/// <summary>Which slots an inventory has: first those for worn things, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    private const string HeroLayout = "Heroes/InventorySlots";

    public EquipmentSlot[] equipSlots = [];
    public ItemHeroType availableHero;
    public int bagSlotCount;

    /// <summary>So many from the first on are open at the start.</summary>
    public int openBagSlots;

    [JsonPropertyName("bagSlotName")]
    public LocalText bagSlotNameId;

    [JsonPropertyName("bagSlotDescription")]
    public LocalText bagSlotDescriptionId;

    public int inventorySize => bagSlotCount + equipSlots.Length;

    /// <summary>All heroes have the same slots; each hero's serve that hero only.</summary>
    public static InventorySlotsSettings OfHero(ItemHeroType hero)
    {
        var layout = Resources.Load<InventorySlotsSettings>(HeroLayout) ?? new();
        return new()
        {
            equipSlots = layout.equipSlots, availableHero = hero, bagSlotCount = layout.bagSlotCount, openBagSlots = layout.openBagSlots,
            bagSlotNameId = layout.bagSlotNameId, bagSlotDescriptionId = layout.bagSlotDescriptionId,
        };
    }
}

/// <summary>One slot for worn things, as it is laid out.</summary>
public sealed class EquipmentSlot
{
    [JsonPropertyName("name")]
    public LocalText nameId;

    [JsonPropertyName("description")]
    public LocalText descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
