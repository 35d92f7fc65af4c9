/// <summary>
/// What the sellers offer. The lists are the files "SHOP_SLOT_CHAPTER" in "Loot/Shops"; each holds what is new in its chapter.
/// Every call makes a new record, because a record keeps its offer.
/// </summary>
internal static class ShopStock
{
    private const string Folder = "Loot/Shops";
    private const float SellRatio = 1.5f, BuyRatio = .4f;

    /// <summary>Always has a vermifuge, because an infestation kills.</summary>
    public static ShopProperty Pawnshop()
    {
        var stock = Full("Pawnshop", ShopCurrency.Money, "Pawnbroker");
        stock.anyArtefactSlot = Fixed("Vermifuge");
        return stock;
    }

    /// <summary>Always has chocolate, because the gods press on the mind.</summary>
    public static ShopProperty Kiosk()
    {
        var stock = Full("Kiosk", ShopCurrency.Investigate, "Marrowick");
        stock.medicSlot = Fixed("Chocolate");
        return stock;
    }

    /// <summary>Kits and keys, for money.</summary>
    public static ShopProperty HonestyBox()
    {
        var box = WithKeys("HonestyBox", ShopCurrency.Money);
        box.medicSlot = Fixed("AidKit_Small");
        box.megicSlot = Drawn("Pawnshop", "Medic");
        box.specialSlot = Drawn("Pawnshop", "Medic");
        return box;
    }

    private static ShopProperty Full(string shop, ShopCurrency currency, string seller)
    {
        var stock = WithKeys(shop, currency);
        stock.portret = "Portraits/" + seller;
        stock.medicSlot = Drawn(shop, "Medic");
        stock.megicSlot = Drawn(shop, "Usable");
        stock.specialSlot = Drawn(shop, "Special");
        stock.artefactForPlayerSlot = Drawn(shop, "Weapons");
        stock.allArtefactSlot = Drawn(shop, "Clothes");
        stock.anyArtefactSlot = Drawn(shop, "Amulets");
        stock.lockedArtefactSlot = Drawn(shop, "Locked");
        return stock;
    }

    private static ShopProperty WithKeys(string shop, ShopCurrency currency) => new()
    {
        currency = currency,
        sellRatio = SellRatio,
        buyRatio = BuyRatio,
        background = "Stalls/" + shop,
        keySlot = Fixed("Skeleton_Key"),
    };

    private static ShopSlotProperty Fixed(string item) => new() { conreteItem = DataBaseManager.GetItem(item) };

    private static ShopSlotProperty Drawn(string shop, string slot)
    {
        int reached = ReachedChapter();
        var lists = from path in Resources.Files(Folder)
                    let words = Resources.NameOf(path).Split('_')
                    where words[0] == shop && words[1] == slot && int.Parse(words[2], System.Globalization.CultureInfo.InvariantCulture) <= reached
                    select Resources.Load<ItemsList>(path);
        return new() { itemList = [.. lists.OfType<ItemsList>()] };
    }

    /// <summary>A zone says how far its sellers go. Those of the Station also have what is new in the chapter to come.</summary>
    private static int ReachedChapter()
    {
        if (ZoneManager.Instance?.ZoneConfig is not { } zone) return int.MaxValue;
        if (!zone.isSaveZone || StoryController.currentStory is not { } story) return zone.shopChapter;
        return Math.Max(zone.shopChapter, story.caseData.zoneList.currentChapter + 2);      // the story counts its chapters from 0
    }
}
