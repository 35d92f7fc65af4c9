namespace Forge;

/// <summary>Noise that depends on the place alone, so the same thing is drawn the same way every time.</summary>
public static class Noise
{
    /// <summary>Returns a value from 0 to 1 that is independent for each integer position.</summary>
    public static float At(int x, int y, int seed = 0)
    {
        uint h = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
        h = (h ^ h >> 13) * 1274126177u;
        h ^= h >> 16;
        return (h & 0xffffff) / 16777216f;
    }

    /// <summary>
    /// Smooth between whole places. With <paramref name="wrap"/> it repeats after so many,
    /// downwards after <paramref name="wrapDown"/> if that is given.
    /// </summary>
    public static float Smooth(float x, float y, int seed = 0, int wrap = 0, int wrapDown = 0)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        static int Round(int a, int wrap) => wrap > 0 ? (a % wrap + wrap) % wrap : a;
        float Corner(int i, int j) => At(Round(left + i, wrap), Round(top + j, wrapDown > 0 ? wrapDown : wrap), seed);
        return Blend(Blend(Corner(0, 0), Corner(1, 0), x - left), Blend(Corner(0, 1), Corner(1, 1), x - left), y - top);
    }

    /// <summary>Three octaves of smooth noise.</summary>
    public static float Cloud(float x, float y, int seed = 0, int wrap = 0, int wrapDown = 0) =>
        Smooth(x, y, seed, wrap, wrapDown) * .55f + Smooth(x * 2, y * 2, seed + 7, wrap * 2, wrapDown * 2) * .3f
            + Smooth(x * 4, y * 4, seed + 13, wrap * 4, wrapDown * 4) * .15f;

    public static float Solid(float x, float y, float z)
    {
        int layer = (int)MathF.Floor(z);
        return Blend(Smooth(x, y, layer * 31), Smooth(x, y, layer * 31 + 31), z - layer);
    }

    private static float Blend(float a, float b, float t) => a + (b - a) * t * t * (3 - 2 * t);
}
