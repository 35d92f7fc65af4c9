using System.Text.Json.Serialization;

/// <summary>Entries whose weights are percents and sum to 100.</summary>
public abstract class WeightedList<T> where T : ListPoint
{
    public T[] items = [];

    /// <summary>The weights as they were balanced last, to find the one that was edited.</summary>
    [JsonIgnore]
    public int[] savedPercents = [];

    /// <summary>Brings the sum of the weights back to 100 after an edit.</summary>
    public void AdjustGroup()
    {
        if (items.Length == 1)
        {
            if (items[0].probability == 100) return;
            items[0].probability = 100;
        }
        else if (items.Length > 0 && items.Length == savedPercents.Length)
        {
            int changed = GetChangedItemIndex();
            if (changed < 0) return;
            PercentHelper.AdjustItemsExcept(items, changed);
        }
        else PercentHelper.AdjustItems(items);
        UpdateSavedValues();
    }

    public void UpdateSavedValues() => savedPercents = Array.ConvertAll(items, item => item.probability);

    /// <summary>-1 when none was edited.</summary>
    public int GetChangedItemIndex()
    {
        for (int i = 0; i < items.Length; i++) if (i >= savedPercents.Length || items[i].probability != savedPercents[i]) return i;
        return -1;
    }
}
