using StorePlatfroms;

/// <summary>The open shop and its trades. Names take the shop's view: it sells what the hero buys.</summary>
public static class Shop
{
    /// <summary>The shop for which prices are calculated.</summary>
    public static ShopProperty? currentContent;

    /// <summary>What the shops of this zone have offered so far.</summary>
    public static readonly List<ItemData> useItemsEnyStore = [];

    public static ShopProperty? currentProperty { get => currentContent; set => currentContent = value; }

    public static Inventory? getShopInventory { get; private set; }

    public static ItemData[] getShopItems => currentContent?.GenerateItemsForShop() ?? [];

    public static InventorySlotsSettings getShopSetting => new() { equipSlots = [], bagSlotCount = 1, openBagSlots = 1 };

    public static InventoryData shopInventoryData =>
        new() { items = [.. getShopItems.Select((item, i) => new ItemInventoryData { index = i, itemId = item.Id, amount = 1, isOpen = true })] };

    internal static ItemHeroType Buyer =>
        (ItemHeroType)(PlayerManager.instancePlayer?.heroType ?? HeroPropertyManager.GetCurrenStorytHero()?.heroType ?? HeroType.Detective);

    private static Inventory Purse => PlayerManager.instancePlayer?.inventory ?? PlayerInventoryManager.GetCurrentHeroInventory();

    public static void ShowShop(ShopProperty property)
    {
        if (GameplayUIManager.Inst is not { } screens) return;
        DealGoods();
        currentContent = property;
        getShopInventory = new(null, getShopSetting, shopInventoryData);
        screens.ShowUIElement(UIShop.Screen);
    }

    /// <summary>
    /// All sellers of the zone draw their offers at once, from the zone's seed. So a continued zone offers the same, whoever is asked first.
    /// </summary>
    internal static void DealGoods()
    {
        if (ZoneManager.Instance is not { } zone) return;
        using var scope = GameRandom.Scope(new(ZoneGeneration.ZoneGenerator.Instance?.RandomSeed ?? 0));
        foreach (var seller in zone.roomCatalog.SelectMany(room => room.Object.GetAllBelow<Seller>(inactive: true))) seller.property.GenerateItemsForShop();
    }

    /// <summary>Returns the price that the hero pays.</summary>
    public static float GetPriceSellItem(ItemData? item, ShopCurrency currency)
    {
        if (item == null) return 0;
        return currentContent == null ? 1 : ShopPrices.Ask(item.GetSellValue(currency), currentContent.sellRatio,
            Worn(d => currency == ShopCurrency.Money ? d.moneyDiscountAmount : d.intelligenceDiscountAmount));
    }

    /// <summary>Returns the price that the hero gets.</summary>
    public static float GetPriceBuyItem(ItemData? item, ShopCurrency currency)
    {
        if (item == null) return 0;
        return currentContent == null ? 1 : ShopPrices.Offer(item.GetSellValue(currency), currentContent.buyRatio,
            Worn(d => currency == ShopCurrency.Money ? d.moneyOverchargeAmount : d.intelligenceOverchargeAmount));
    }

    private static int Worn(Func<ShopDiscount, int> amount) =>
        PlayerManager.instancePlayer?.GetEffectManager()?.GetPassiveEffects(PassiveEffectType.ShopDiscount)?.OfType<ShopDiscount>().Sum(amount) ?? 0;

    public static bool IsCanSell(ItemData item, ShopCurrency type) => Purse.GetMoneyValue(type) >= PriceOf(item, type);

    private static int PriceOf(ItemData item, ShopCurrency type) => (int)GetPriceSellItem(item, type);

    /// <summary>The hero buys one unit. What doesn't fit falls down beside the hero.</summary>
    public static bool SellItem(Inventory inventory, ItemData item, ShopCurrency type)
    {
        if (!IsCanSell(item, type)) return false;
        Pay(PriceOf(item, type), type);
        bool isTaken = inventory.TryAddItem(new(item));
        item.Unlock();
        if (isTaken || PlayerManager.instancePlayer is not { } hero || Room.Of(hero.Object) is not { } room) return true;
        ItemDroperHelper.DropItem(item, room, hero.Center);
        UIShop.CallPocketsFull();
        return true;
    }

    /// <summary>The hero buys one unit into a given slot; if the slot refuses it, nothing is paid.</summary>
    public static bool SellItem(ItemData item, InventorySlotInfo toSlotInfo, ShopCurrency type)
    {
        int price = PriceOf(item, type);                            // asked first, for a thing with a discount would lower its own price once worn
        if (Purse.GetMoneyValue(type) < price) return false;
        using (toSlotInfo.inventory.WatchWorn())
            if (!toSlotInfo.inventory.TryPutItemToSlot(new(item), toSlotInfo.id)) return false;
        Pay(price, type);
        return true;
    }

    private static void Pay(int price, ShopCurrency type)
    {
        Purse.SetMoneyValue(Purse.GetMoneyValue(type) - price, type);
        StorePlatformManager.achievementResolver?.MoneySpent(price, type);
    }

    /// <summary>The hero sells one unit.</summary>
    public static void BuyItem(InventorySlotInfo slotInfo, ShopCurrency type)
    {
        int price = (int)GetPriceBuyItem(slotInfo.slot.item?.data, type);       // the price that was shown, also for a worn item that raises it
        slotInfo.inventory.SellItem(slotInfo, type);
        Purse.SetMoneyValue(Purse.GetMoneyValue(type) + price, type);
    }

    /// <summary>Resets the shops; called when a zone has been built.</summary>
    public static void ResetShopProperty() => useItemsEnyStore.Clear();

    [Reset]
    private static void Reset()
    {
        currentContent = null;
        getShopInventory = null;
        useItemsEnyStore.Clear();
    }
}
