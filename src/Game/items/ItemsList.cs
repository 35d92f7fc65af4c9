/// <summary>A named pool of items, from which shops and chests draw.</summary>
[FoundBelow("Loot")]
public sealed class ItemsList : INamedAsset
{
    public string name { get; set; } = "";

    public ItemData[] items = [];
}
