/// <summary>An effect's seconds, on game time.</summary>
public struct EffectClock
{
    private float start, second;

    public void Start(float now) => start = second = now;

    /// <summary>True once for each further second.</summary>
    public bool NextSecond(float now)
    {
        if (now <= second + 1) return false;
        second += 1;
        return true;
    }

    public readonly bool IsPast(float now, float total) => now > start + total;

    public readonly bool HasReached(float now, float total) => now >= start + total;
}
