/// <summary>A stack of one item in a slot.</summary>
public sealed class LocalInventoryItem(ItemData data, int count = 1)
{
    public readonly ItemData data = data;
    public int count = count;

    /// <summary>Neither saved nor carried along from slot to slot. The rounds that count are in <see cref="RangedWeapon.parameters"/>.</summary>
    [Established] public readonly Dictionary<ItemAdditionalParams, float> additionalParams = [];

    public int limitItems => data.limitItemsInPack;

    public LocalInventoryItem Clone() => new(data, count);
}
