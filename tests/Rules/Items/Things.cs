/// <summary>A few representative item definitions, and the slots of a hero.</summary>
internal static class Things
{
    public static ItemData Coat => Known(new ClothesData { Id = "Coat", slotType = Slot(InventorySlotType.Body), subItemType = ClothesType.Body });
    public static ItemData Hat => Known(new ClothesData { Id = "Hat", slotType = Slot(InventorySlotType.Head) });
    public static ItemData WitchHat =>
        Known(new ClothesData { Id = "WitchHat", slotType = Slot(InventorySlotType.Head), heroTypeMask = ItemMask.Of(ItemHeroType.Witch) });
    public static ItemData Kit => Known(new UsableItemData { Id = "AidKit_Small", slotType = Slot(InventorySlotType.Belt), limitItemsInPack = 3 });
    public static ItemData BigKit => Known(new UsableItemData { Id = "AidKit_Big", slotType = Slot(InventorySlotType.Belt), limitItemsInPack = 2 });
    public static ItemData Tea => Known(new UsableItemData { Id = "Tea", slotType = Slot(InventorySlotType.Belt), limitItemsInPack = 5 });
    public static ItemData Mine =>
        Known(new SpecialItemData { Id = "Mine", slotType = Slot(InventorySlotType.Special), isStackable = true, limitItemsInPack = 4 });
    public static ItemData Bomb =>
        Known(new SpecialItemData { Id = "Bomb", slotType = Slot(InventorySlotType.Special), isStackable = true, limitItemsInPack = 2 });
    public static ItemData Tooth => Known(new SellableItemData { Id = "Tooth", isStackable = true, limitItemsInPack = 5 });
    public static ItemData Lens => Known(new QuestItemData { Id = "Lens", slotType = ItemMask.Of(InventorySlotType.None, InventorySlotType.Head) });
    public static ItemData Gun =>
        Known(new WeaponData { Id = "Gun", slotType = Slot(InventorySlotType.Weapon), weaponParams = { magazineSize = 6, currentAmmoCount = 6 } });
    public static ItemData Knife => Known(new WeaponData { Id = "Knife", slotType = Slot(InventorySlotType.Weapon), subItemType = WeaponType.Melee });

    public static ItemData[] All => [Coat, Hat, WitchHat, Kit, BigKit, Tea, Mine, Bomb, Tooth, Lens, Gun, Knife];

    public static Inventory Detective(InventoryData? saved = null, IDropInventoryItem? dropper = null) =>
        new(dropper, HeroPropertyManager.GetHeroProperty(HeroType.Detective)!.inventorySetting, saved ?? new());

    public static Inventory Bag(int size, int open, InventoryData? saved = null) =>
        new(null, new() { equipSlots = [], bagSlotCount = size, openBagSlots = open }, saved ?? new());

    public static void Fill(this Inventory inventory, int slot, ItemData item, int count = 1)
    {
        for (int i = 0; i < count; i++) Assert.That(inventory.TryPutItemToSlot(new(item), slot), Is.True, item.Id);
    }

    /// <summary>"3 Tea@7" for each slot that holds something.</summary>
    public static string Contents(this Inventory inventory) =>
        string.Join(", ", inventory.allItems.Select((slot, i) => slot.item is { } item ? $"{item.count} {item.data.Id}@{i}" : "").Where(text => text != ""));

    private static ItemMask Slot(InventorySlotType type) => ItemMask.Of(type);

    private static ItemData Known(ItemData item)
    {
        DataBaseManager.itemDataBase.TryAdd(item.Id, item);
        return DataBaseManager.itemDataBase[item.Id];
    }
}
