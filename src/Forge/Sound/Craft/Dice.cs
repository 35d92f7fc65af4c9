namespace Forge.Sound;

/// <summary>A seeded random generator. Each sound sets the seed once and is made by a single thread, so every build gives the same bytes.</summary>
internal static class Dice
{
    private const uint HashStart = 2166136261, HashStep = 16777619;

    [ThreadStatic] private static uint state;

    public static void Seed(string name)
    {
        state = HashStart;
        foreach (char letter in name) state = (state ^ letter) * HashStep;
        state |= 1;                                                 // 0 would stay 0 for ever
        for (int i = 0; i < 8; i++) Unit();
    }

    /// <summary>From 0 to 1.</summary>
    public static float Unit()
    {
        uint x = state;
        x ^= x << 13;
        x ^= x >> 17;
        x ^= x << 5;
        state = x;
        return (x >> 8) / 16777216f;
    }

    /// <summary>From -1 to 1.</summary>
    public static float Swing() => Unit() * 2 - 1;

    public static float Between(float low, float high) => low + (high - low) * Unit();
}
