using System.Text.Json.Serialization;

/// <summary>One seller's shop. Its offer is drawn at the first opening and kept here, so every seller needs a record of its own.</summary>
public sealed class ShopProperty
{
    public ShopCurrency currency;

    /// <summary>Factors on a thing's worth: when the hero buys, and when the hero sells.</summary>
    public float sellRatio = 1, buyRatio = 1;

    // each gives one offer at most
    public ShopSlotProperty medicSlot = new(), megicSlot = new(), keySlot = new(), specialSlot = new();
    public ShopSlotProperty artefactForPlayerSlot = new(), allArtefactSlot = new(), anyArtefactSlot = new(), lockedArtefactSlot = new();

    /// <summary>Sprites: the portrait of 58x58, and 164x246 behind it and the offers.</summary>
    public string portret = "", background = "";

    [JsonIgnore]
    public ItemData[]? cacheResult;

    /// <summary>Things already offered by another shop of the zone are left out, unless they are fixed.</summary>
    public ItemData[] GenerateItemsForShop()
    {
        if (cacheResult != null) return cacheResult;
        var offer = new List<ItemData>();
        ShopSlotProperty[] slots = [medicSlot, megicSlot, keySlot, specialSlot, artefactForPlayerSlot, allArtefactSlot, anyArtefactSlot, lockedArtefactSlot];
        foreach (var slot in slots) SetPlayerItem(offer, slot);
        Shop.useItemsEnyStore.AddRange(offer);
        return cacheResult = [.. offer];
    }

    private static void SetPlayerItem(List<ItemData> result, ShopSlotProperty property)
    {
        if (property.conreteItem is { } certain)
        {
            result.Add(certain);
            return;
        }
        var candidates = property.GetAllItems().FindAll(item => !result.Contains(item) && !Shop.useItemsEnyStore.Contains(item));
        ClearListOfPlayerType(candidates, clearIsEqual: false);
        if (candidates.Count > 0) result.Add(candidates[RandomHelper.Index(candidates.Count)]);
    }

    /// <param name="clearIsEqual">True removes the items that are made for the current hero, false all others.</param>
    private static void ClearListOfPlayerType(List<ItemData> list, bool clearIsEqual) =>
        list.RemoveAll(item => Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, Shop.Buyer) == clearIsEqual);
}

/// <summary>What one slot of a shop may offer.</summary>
public sealed class ShopSlotProperty
{
    /// <summary>A fixed item; when it is set, the lists are ignored.</summary>
    public ItemData? conreteItem;
    public ItemsList[] itemList = [];

    /// <summary>A list or item that could not be loaded is skipped.</summary>
    public List<ItemData> GetAllItems() => [.. itemList.OfType<ItemsList>().SelectMany(list => list.items).OfType<ItemData>()];
}
