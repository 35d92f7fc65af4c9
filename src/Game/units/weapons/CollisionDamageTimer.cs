/// <summary>Whatever hurts the hero by touch does so at most once a second, all sources together.</summary>
public static class CollisionDamageTimer
{
    private const float DelayTime = 1;                              // seconds of game time

    private static float lastDamageTime;

    /// <summary>Ask only when about to hurt: a yes begins the next second.</summary>
    public static bool IsCanAttack()
    {
        if (Clock.Now <= lastDamageTime + DelayTime) return false;
        lastDamageTime = Clock.Now;
        return true;
    }

    [Reset]
    private static void Reset() => lastDamageTime = 0;
}
