/// <summary>Amounts by name. What is not there counts as 0.</summary>
internal sealed class Tally
{
    public static readonly Tally None = new([]);

    private readonly SortedDictionary<string, int> amounts = new(StringComparer.Ordinal);

    public Tally(IEnumerable<(string Name, int Amount)> all)
    {
        foreach (var (name, amount) in all)
        {
            amounts[name] = this[name] + amount;
            if (amounts[name] == 0) amounts.Remove(name);
        }
    }

    public int this[string name] => amounts.GetValueOrDefault(name);

    public bool IsEmpty => amounts.Count == 0;

    /// <summary>What there is more than nothing of.</summary>
    public Tally Gains => new(All.Where(entry => entry.Amount > 0));

    public IEnumerable<(string Name, int Amount)> All => amounts.Select(entry => (entry.Key, entry.Value));

    public static Tally Of(Inventory inventory) =>
        new(inventory.allItems.Where(slot => slot.isOccupied).Select(slot => (slot.item!.data.Id, slot.item.count)));

    public static Tally operator +(Tally one, Tally other) => new(one.All.Concat(other.All));

    public static Tally operator -(Tally one, Tally other) => one + new Tally(other.All.Select(entry => (entry.Name, -entry.Amount)));

    public Tally AtMost(Tally limit) => new(All.Select(entry => (entry.Name, Math.Min(entry.Amount, limit[entry.Name]))));

    public override string ToString() => string.Join(", ", All.Select(entry => $"{entry.Amount:+0;-0} {entry.Name}"));
}
