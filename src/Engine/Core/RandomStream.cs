namespace Engine;

/// <summary>A small seedable generator (xoshiro128**). The same seed gives the same numbers on every machine and framework.</summary>
public sealed class RandomStream
{
    private uint a, b, c, d;

    public RandomStream(int seed)
    {
        ulong state = (uint)seed;
        uint Next()
        {
            state += 0x9E3779B97F4A7C15;
            ulong z = (state ^ state >> 30) * 0xBF58476D1CE4E5B9;
            z = (z ^ z >> 27) * 0x94D049BB133111EB;
            return (uint)(z ^ z >> 31);
        }
        a = Next();
        b = Next();
        c = Next();
        d = Next() | 1;
    }

    public uint Bits()
    {
        uint result = uint.RotateLeft(b * 5, 7) * 9, t = b << 9;
        c ^= a;
        d ^= b;
        b ^= c;
        a ^= d;
        c ^= t;
        d = uint.RotateLeft(d, 11);
        return result;
    }

    /// <summary>Returns a number from min up to, but not including, max. An empty range returns min without drawing.</summary>
    public int Int(int min, int max) => max <= min ? min : (int)(min + (long)((ulong)Bits() * (ulong)((long)max - min) >> 32));

    /// <summary>Returns a number from 0 up to, but not including, 1.</summary>
    public float Float() => (Bits() >> 8) / 16777216f;

    public float Float(float min, float max) => min + (max - min) * Float();
}
