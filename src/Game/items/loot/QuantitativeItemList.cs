using System.Text.Json.Serialization;

/// <summary>Items that come in random amounts. Roll a clone: the list itself is shared.</summary>
[FoundBelow("Loot")]
public sealed class QuantitativeItemList : INamedAsset
{
    public string name { get; set; } = "";

    public List<QuantitativeItemData> items = [];

    public void RandomizeAmountLoots()
    {
        foreach (var item in items) item.RandomizeAmountLoot();
    }

    public QuantitativeItemList Clone() => new() { name = name, items = items.ConvertAll(item => item.Clone()) };

    public sealed class QuantitativeItemData
    {
        public int minAmount;

        /// <summary>The exclusive upper limit.</summary>
        public int maxAmount = 1;
        public required ItemData item;

        [JsonIgnore]
        public int amount;

        public void RandomizeAmountLoot() => amount = GameRandom.Current.Int(minAmount, maxAmount);

        public QuantitativeItemData Clone() => (QuantitativeItemData)MemberwiseClone();
    }
}
