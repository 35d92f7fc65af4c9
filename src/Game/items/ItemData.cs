using System.Text.Json.Serialization;
using Localization;

/// <summary>
/// The definition of an item. It is shared by every slot, pickup and shop that holds the item; saves and other files name it by its key.
/// </summary>
[Kinds, FoundBelow("Data")]
public class ItemData : INamedAsset
{
    private readonly ItemType mainItemType;
    private string key = "";

    /// <summary>Name of its picture, in windows and on the floor.</summary>
    public string icon = "";

    [JsonPropertyName("name")]
    public LocalText nameId;

    [JsonPropertyName("description")]
    public LocalText descriptionId;

    /// <summary>Stays out of random loot until the player has had one.</summary>
    public bool isLock;
    public bool isStackable;
    public int limitItemsInPack = 1;
    public bool isUsable, isSellable;

    /// <summary>Windows offer to put it on.</summary>
    public bool isEquipable;

    // worth, in money and in evidence
    public int moneySellValue, investigateSellValue;

    /// <summary>Who may wear and use it.</summary>
    [JsonConverter(typeof(ItemMaskConverter<ItemHeroType>))]
    public ItemMask heroTypeMask = ItemMask.AllHeroes;

    /// <summary>The slot type in which it is worn. None keeps it out of all equipment slots.</summary>
    [JsonConverter(typeof(ItemMaskConverter<InventorySlotType>))]
    public ItemMask slotType;

    public ItemData() { }

    protected ItemData(ItemType type) => mainItemType = type;

    string INamedAsset.name { get => key; set => key = value; }

    /// <summary>The key: the name of its file.</summary>
    [JsonIgnore]
    public string Id { get => key; init => key = value; }

    [Established] public ItemType Type => mainItemType;

    /// <summary>The number of its kind within its type.</summary>
    [Established] public virtual int GetSubDataMaskValue() => 0;

    /// <summary>Clears the play state that the definition itself holds.</summary>
    public virtual void Reset() { }

    public int GetSellValue(ShopCurrency currency) => currency == ShopCurrency.Investigate ? investigateSellValue : moneySellValue;

    /// <summary>Reads the flags on each call; an item whose lore is known counts as unlocked too.</summary>
    public bool isLocked => isLock && !IsLoreKnown && GameAchievemntsController.data.GetIntValue(Id) == 0;

    /// <summary>The flag beside the item's own that tells whether its lore was read.</summary>
    public string LoreKey => Id + "Item";

    public bool IsLoreKnown => GameAchievemntsController.data.GetIntValue(LoreKey) == 1;

    public void Unlock() => GameAchievemntsController.data.SetIntValue(Id, 1);

    public override string ToString() => Id;
}
