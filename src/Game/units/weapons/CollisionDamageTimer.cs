/// <summary>Limits contact damage to the hero to once per second, across all sources.</summary>
public static class CollisionDamageTimer
{
    private const float DelayTime = 1;                              // seconds of game time

    private static float lastDamageTime;

    /// <summary>Call only when about to deal damage, because a true result starts the next second.</summary>
    public static bool IsCanAttack()
    {
        if (Clock.now <= lastDamageTime + DelayTime) return false;
        lastDamageTime = Clock.now;
        return true;
    }

    [Reset]
    private static void Reset() => lastDamageTime = 0;
}
