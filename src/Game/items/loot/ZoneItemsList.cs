/// <summary>A named pool of weighted items.</summary>
[FoundBelow("Loot")]
public sealed class ZoneItemsList : WeightedList<PickableItemListPosition>, INamedAsset
{
    public string name { get; set; } = "";
}
