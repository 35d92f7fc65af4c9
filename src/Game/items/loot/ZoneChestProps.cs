/// <summary>What the chests of a zone hold, and how many there are of each kind.</summary>
public sealed class ZoneChestProps
{
    /// <summary>Spread over the zone's furniture in random amounts.</summary>
    public QuantitativeItemList? furnitureGeneralItems;

    /// <summary>What else furniture may hold.</summary>
    public ZoneChestPropsHelper furnitureComonItems = new();
    public ZoneChestData commonChest = new() { type = ChestType.CommonChest };
    public ZoneChestData rareChest = new() { type = ChestType.RareChest };
    public ZoneChestData epicChest = new() { type = ChestType.EpicChest };

    private readonly Shares shares = new();

    private sealed class Shares : WeightedList<ZoneChestData>;

    private ZoneChestData[] Kinds => [commonChest, rareChest, epicChest];

    /// <summary>For designers: after an edit the shares of the three kinds sum to 100 again.</summary>
    public void OnValidate()
    {
        shares.items = Kinds;
        shares.AdjustGroup();
    }

    /// <summary>Divides the random chests of a zone among the kinds.</summary>
    public ZoneChestData[] GetChestsData(int amountChests)
    {
        List<ZoneChestData> kinds = [.. Kinds.Select(kind => kind.Clone())];
        PercentHelper.GetChestDataOfPrecents(kinds, amountChests);
        return [.. kinds];
    }

    /// <summary>A new list of all that chests of a kind may hold.</summary>
    public List<ItemData> GetCommonItemsOfType(ChestType type) => type == ChestType.Furniture
        ? [.. furnitureComonItems.items.SelectMany(list => list.items).Select(entry => entry.item)]
        : [.. Array.Find(Kinds, kind => kind.type == type)?.GellAllItems() ?? []];
}

public sealed class ZoneChestPropsHelper
{
    [Established] public ChestType type;
    public ZoneItemsList[] items = [];
}
