/// <summary>Some units of one thing, as they lie in one slot.</summary>
public sealed class LocalInventoryItem(ItemData data, int count = 1)
{
    public readonly ItemData data = data;
    public int count = count;

    /// <summary>Neither saved nor carried along from slot to slot.</summary>
    public readonly Dictionary<ItemAdditionalParams, float> additionalParams = [];

    public int limitItems => data.limitItemsInPack;

    public LocalInventoryItem Clone() => new(data, count);
}
