using static Forge.Canvas;

namespace Forge;

/// <summary>The mud in which all stands that the marsh has swallowed by half.</summary>
internal static class Silt
{
    /// <summary>Covers the foot of a piece of one tile.</summary>
    public static void Bury(this Canvas c, int seed)
    {
        c.Paint(0, 2, 32, 9, (i, j) =>
        {
            float away = float.Hypot((i - 15.5f) / 16, (j - 3) / 5f) + Noise.At(i / 2, j / 2, seed) * .2f;
            return away > 1.06f ? 0 : Picture.Mix(Tone("coat", 1.7f - away * .7f), Tone("green", 1.4f), Noise.Smooth(i / 4f, j / 2f, seed) > .5f ? .7f : .2f);
        });
        c.Lay(new Picture(30, 14).Reeds(seed, 9, 12, .05f, .95f), 1, 3);
    }
}
