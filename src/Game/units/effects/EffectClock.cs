/// <summary>An effect's seconds, on game time.</summary>
public struct EffectClock
{
    private float start;
    private int seconds;

    public void Start(float now)
    {
        start = now;
        seconds = 0;
    }

    /// <summary>True once for each further second.</summary>
    public bool NextSecond(float now)
    {
        if (!IsPast(now, seconds + 1)) return false;                // rounded like the end time, or the last second may come before it
        seconds++;
        return true;
    }

    public readonly bool IsPast(float now, float total) => now > start + total;

    public readonly bool HasReached(float now, float total) => now >= start + total;
}
