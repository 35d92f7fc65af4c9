/// <summary>Elements that are used again: one that is switched off is free.</summary>
public static class SpareElements
{
    /// <summary>The first free one, else one more; switched on.</summary>
    public static T Take<T>(this List<T> pool, Func<T> make) where T : Component
    {
        if (pool.Find(static member => !member.Object.isActive) is not { } taken) pool.Add(taken = make());
        taken.Object.SetActive(true);
        return taken;
    }
}
