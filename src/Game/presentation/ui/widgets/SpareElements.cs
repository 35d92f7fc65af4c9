/// <summary>A pool of interface elements; an inactive one is free.</summary>
public static class SpareElements
{
    /// <summary>Activates and returns the first free element, creating one if needed.</summary>
    public static T Take<T>(this List<T> pool, Func<T> make) where T : Component
    {
        if (pool.Find(static member => !member.Object.isActive) is not { } taken) pool.Add(taken = make());
        taken.Object.SetActive(true);
        return taken;
    }
}
