/// <summary>A named pool of items of which some come more often than others.</summary>
[FoundBelow("Loot")]
public sealed class ZoneItemsList : WeightedList<PickableItemListPosition>, INamedAsset
{
    public string name { get; set; } = "";
}
