/// <summary>An entry of a weighted list.</summary>
public abstract class ListPoint
{
    /// <summary>Whole percents.</summary>
    public int probability;
}

public sealed class PickableItemListPosition : ListPoint
{
    public required ItemData item;
}

public sealed class SceneObjectListPosition : ListPoint
{
    public required Template item;
}

/// <summary>One kind of chest in a zone, and how many of it there are to be.</summary>
public sealed class ZoneChestData : ListPoint
{
    public ChestType type;

    /// <summary>What chests of this kind may hold.</summary>
    public ItemsList[] itemLists = [];

    // while chests are divided
    public int amount;
    public float procents;

    public ZoneChestData Clone() => new() { probability = probability, type = type, itemLists = itemLists, amount = amount, procents = procents };

    public ItemData[] GellAllItems() => [.. itemLists.SelectMany(list => list.items)];
}
