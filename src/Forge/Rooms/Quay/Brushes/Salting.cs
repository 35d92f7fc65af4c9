using static Forge.Floors;

namespace Forge;

/// <summary>Salt, of which a harbour needs more than anybody eats.</summary>
internal static class Salting
{
    public static uint Salt(float step) => Picture.Mix(Tone("bone", step), Tone("blue", step + .3f), .42f);

    /// <summary>A heap by the middle of its foot, lit from the left.</summary>
    /// <param name="steep">Below 1 it has a broad back, above 1 a sharp top.</param>
    public static void Heap(this Canvas c, int x, int y, int half, int high, float steep = 1) => c.Paint(x - half, y, 2 * half, high, (i, j) =>
    {
        float across = (i + .5f - half) / half, top = high * MathF.Pow(1 - MathF.Abs(across), .8f * steep) + (Noise.Smooth(i / 4f, 3, x + y + 90) - .5f) * 2.4f;
        float lump = Noise.Cloud(i / 6f, j / 4f, x + 40) > .58f ? .35f : 0, shade = (1 - j / (float)high) * .5f;
        return j > top ? 0 : Salt(3.5f - across * .6f + (top - j < 2 ? .5f : 0) - lump - shade);
    });
}
