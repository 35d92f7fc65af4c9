/// <summary>Picks from weighted lists, and keeps their weights at a sum of 100.</summary>
public static class PercentHelper
{
    private const int Whole = 100;

    /// <summary>Returns null when the roll is beyond the last entry.</summary>
    public static ItemData? GetRandomItem(PickableItemListPosition[] items) => Pick(items)?.item;

    public static Template? GetRandomObject(SceneObjectListPosition[] items) => Pick(items)?.item;

    private static T? Pick<T>(T[] items) where T : ListPoint
    {
        if (items.Length == 0) return null;
        int roll = RandomHelper.Int(1, Whole), sum = 0;
        foreach (var item in items)
        {
            sum += item.probability;
            if (roll <= sum) return item;
        }
        return null;
    }

    /// <summary>Scales all weights: entries grow in proportion to their gap to 100, or shrink in proportion to their weight.</summary>
    public static void AdjustItems(ListPoint[]? items)
    {
        if (items is not { Length: > 0 }) return;
        int difference = Whole - SumOf(items);
        if (difference == 0) return;
        int ShareOf(ListPoint item) => difference > 0 ? Whole - item.probability : item.probability;
        float perShare = items.Sum(ShareOf) / (float)difference;
        foreach (var item in items) item.probability = (int)MathF.Round(item.probability + ShareOf(item) / perShare, MidpointRounding.ToEven);

        int sum = SumOf(items), rest = Whole - sum;
        if (rest != 0 && Array.Find(items, item => rest > 0 ? item.probability < sum : item.probability >= -rest) is { } first) first.probability += rest;
    }

    /// <summary>After one weight was edited the others, from the next one on, make up for it.</summary>
    public static void AdjustItemsExcept(ListPoint[] items, int exceptIndex)
    {
        int rest = Whole - SumOf(items);
        for (int i = 1; i < items.Length && rest != 0; i++)
        {
            var item = items[(exceptIndex + i) % items.Length];
            rest += item.probability;
            item.probability = Math.Clamp(rest, 0, Whole);
            rest -= item.probability;
        }
    }

    /// <summary>Divides chests among their kinds. It changes and reorders the records, so pass copies.</summary>
    public static void GetChestDataOfPrecents(List<ZoneChestData> procents, int amountChests)
    {
        foreach (var kind in procents)
        {
            kind.amount = 0;
            kind.procents = kind.probability;
        }
        if (amountChests <= 0 || procents.Count == 0) return;
        int share = Whole / amountChests;
        void Sort() => procents.Sort((a, b) => b.procents.CompareTo(a.procents));
        Sort();
        for (int i = 0; i < amountChests; i++)
        {
            var next = procents.Find(kind => kind.procents >= share);
            if (next == null)
            {
                Sort();
                next = procents[0];
            }
            next.procents -= share;
            next.amount++;
        }
    }

    private static int SumOf(ListPoint[] items) => items.Sum(item => item.probability);
}
