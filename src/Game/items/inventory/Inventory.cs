/// <summary>
/// A container with slots, used for the hero's inventory, the storage, a shop's stock and the slots of a quest.
/// A slot is identified by its index: the equipment slots come first, then the bag.
/// </summary>
public sealed partial class Inventory
{
    /// <summary>How old saves write an empty slot.</summary>
    public const string EmptyKey = "Null";

    public readonly List<ItemSlot> allItems = [], equipmentSlots = [], weaponSlots = [], bagItems = [];

    /// <summary>Belt and special slot.</summary>
    public readonly List<ItemSlot> usableItems = [];

    /// <summary>The special slot; a detached dummy when the layout has none.</summary>
    public readonly ItemSlot specialSlot;
    public readonly InventorySlotsSettings invSettings;

    /// <summary>The record from which it was built; it is never modified.</summary>
    public readonly InventoryData inventoryData;

    /// <summary>Receives dropped items; without one they are destroyed.</summary>
    public IDropInventoryItem? itemDropper;

    public Inventory(IDropInventoryItem? itemDropper, InventorySlotsSettings invSettings, InventoryData inventoryData)
    {
        this.itemDropper = itemDropper;
        this.invSettings = invSettings;
        this.inventoryData = inventoryData;
        foreach (var layout in invSettings.equipSlots) AddEquipmentSlot(layout);
        int bagSize = Math.Max(invSettings.inventorySize, inventoryData.items.Length) - equipmentSlots.Count;
        for (int i = 0; i < bagSize; i++)
            AddToBag(new() { isOpen = i < invSettings.openBagSlots, nameId = invSettings.bagSlotNameId, descriptionId = invSettings.bagSlotDescriptionId });
        specialSlot = equipmentSlots.Find(slot => slot.slotType == InventorySlotType.Special) ?? new();
        Fill();
        RefreshCurrentWeapon();
    }

    private void AddEquipmentSlot(EquipmentSlot layout)
    {
        var slot = new ItemSlot
        {
            isOpen = layout.isOpen, slotType = layout.slotType, nameId = layout.nameId,
            descriptionId = layout.descriptionId, availableHero = invSettings.availableHero,
        };
        allItems.Add(slot);
        equipmentSlots.Add(slot);
        if (slot.slotType == InventorySlotType.Weapon) weaponSlots.Add(slot);
        if (IsUsable(slot)) usableItems.Add(slot);
    }

    private ItemSlot AddToBag(ItemSlot slot)
    {
        allItems.Add(slot);
        bagItems.Add(slot);
        return slot;
    }

    private void Fill()
    {
        money = inventoryData.money;
        investigate = inventoryData.investigate;
        foreach (var saved in inventoryData.items)
        {
            if (saved.index < 0 || saved.index >= allItems.Count)
            {
                Log.Error($"A saved inventory names slot {saved.index} of {allItems.Count}");
                continue;
            }
            allItems[saved.index].isOpen = saved.isOpen;
            if (IsEmptyKey(saved.itemId)) continue;
            if (saved.amount < 1) Log.Error($"A saved inventory holds {saved.amount} of {saved.itemId}");
            else if (DataBaseManager.GetItem(saved.itemId) is { } item) AddNewItem(new(item, saved.amount), saved.index);
        }
    }

    public static bool IsEmptyKey(string? key) => string.IsNullOrEmpty(key) || key == EmptyKey;

    /// <summary>A new record of the present state, one entry for each slot.</summary>
    public InventoryData getInventoryData => new()
    {
        money = money,
        investigate = investigate,
        items =
        [
            .. allItems.Select((slot, i) =>
                new ItemInventoryData { index = i, itemId = slot.item?.data.Id ?? "", amount = slot.item?.count ?? 0, isOpen = slot.isOpen }),
        ],
    };

    // ---- money and evidence

    public int money
    {
        get;
        set
        {
            if (value < 0) Log.Error("You tried to give the money a negative amount");
            OnChangeMoney(field = Math.Max(0, value));
        }
    }

    public int investigate
    {
        get;
        set
        {
            if (value < 0) Log.Error("You tried to give the investigate a negative amount");
            OnChangeInvestigate(field = Math.Max(0, value));
        }
    }

    public int GetMoneyValue(ShopCurrency currency) => currency == ShopCurrency.Investigate ? investigate : money;

    public void SetMoneyValue(int value, ShopCurrency currency)
    {
        if (currency == ShopCurrency.Investigate) investigate = value;
        else money = value;
    }

    // ---- slots

    public int GetIndexOf(ItemSlot slot) => allItems.IndexOf(slot);

    [Established] public int GetSlotOfItem(ItemSlot slot) => GetIndexOf(slot);

    public ItemSlot GetItemSlot(int slot) => allItems[slot];

    public ItemData? GetItemFromSlot(int slot) => allItems[slot].item?.data;

    [Established] public ItemData? GetItemFromSlot(InventorySlotInfo slotInfo) => slotInfo.slot.item?.data;

    public bool IsEquipmentSlot(int slot) => slot < equipmentSlots.Count;

    public bool IsUsableSlot(InventorySlotInfo slotInfo) => IsUsable(slotInfo.slot);

    private static bool IsUsable(ItemSlot slot) => slot.slotType is InventorySlotType.Belt or InventorySlotType.Special;

    public static ItemSlot? GetEmptySlotOfType(List<ItemSlot> list, ItemMask mask) => list.Find(slot => slot.isFree && isEqualSlotType(mask, slot.slotType));

    public static ItemSlot? GetEmptySlotOfType(List<ItemSlot> list) => list.Find(slot => slot.isFree);

    public static bool isEqualSlotType(ItemMask mask, InventorySlotType type) => mask.IsHasLayer((int)type);

    public static bool isEqualItemAndSlotHeroType(ItemMask maskItem, ItemHeroType maskSlot) => maskItem.IsHasLayer((int)maskSlot);

    /// <summary>Appends an open slot to the bag.</summary>
    public ItemSlot AddSlotToBag() => AddToBag(new() { isOpen = true });

    public List<ItemSlot> AddSlotsToBag(int count)
    {
        var added = new List<ItemSlot>();
        while (added.Count < count) added.Add(AddSlotToBag());
        return added;
    }
}
