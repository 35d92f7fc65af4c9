/// <summary>Weighted entries of which one may come, or none.</summary>
public abstract class WeightedGroup<T> : WeightedList<T> where T : ListPoint
{
    /// <summary>The chance in percent that any entry is drawn.</summary>
    public int probability = 100;

    /// <summary>Whether anything comes this time.</summary>
    public bool IsDrawn() => RandomHelper.Index(100) < probability;
}
