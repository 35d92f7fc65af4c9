/// <summary>
/// What the sellers offer. The lists are the files "SHOP_SLOT_FROM" and "SHOP_SLOT_FROM_UNTIL" in "Loot/Shops", with the chapters in which they are sold.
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
        stock.artefactForPlayerSlot = Lasting(shop, "Weapons");
        stock.allArtefactSlot = Lasting(shop, "Clothes");
        stock.anyArtefactSlot = Lasting(shop, "Amulets");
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

    private static ShopSlotProperty Drawn(string shop, string slot) => Drawn(shop, slot, Chapter());

    /// <summary>A slot whose things to wear or wield only the Station sells. A zone, which the hero enters from there, has its lists without an end.</summary>
    private static ShopSlotProperty Lasting(string shop, string slot) =>
        Drawn(shop, slot, ZoneManager.Instance?.ZoneConfig is { isSaveZone: true } ? Chapter() : int.MaxValue);

    private static ShopSlotProperty Drawn(string shop, string slot, int chapter)
    {
        var lists = from path in Resources.Files(Folder)
                    where Resources.NameOf(path).StartsWith($"{shop}_{slot}_", StringComparison.Ordinal) && IsSold(path, chapter)
                    select Resources.Load<ItemsList>(path);
        return new() { itemList = [.. lists.OfType<ItemsList>()] };
    }

    /// <summary>Whether a list is on sale in a chapter.</summary>
    internal static bool IsSold(string path, int chapter)
    {
        int[] span = [.. Resources.NameOf(path).Split('_').Skip(2).Select(end => int.Parse(end, System.Globalization.CultureInfo.InvariantCulture))];
        return chapter >= span[0] && (span.Length == 1 || chapter <= span[1]);
    }

    /// <summary>That of the zone; in the Station the one to come.</summary>
    private static int Chapter()
    {
        if (ZoneManager.Instance?.ZoneConfig is not { } zone) return int.MaxValue;
        if (!zone.isSaveZone || StoryController.currentStory is not { } story) return zone.shopChapter;
        return story.caseData.zoneList.currentChapter + 2;          // the story counts its chapters from 0
    }
}
