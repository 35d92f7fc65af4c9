using static Forge.Floors;
using static Forge.Icework;

namespace Forge;

/// <summary>Keeps the rooms of one town alike, whatever they were: the same snow blows over their floors, and their walls are ice above what was put up.</summary>
internal static class Rime
{
    /// <summary>A floor with snow in its hollows.</summary>
    public static Picture Floor(Func<int, int, uint> pixel) => Picture.Of(Size, Size, (x, y) =>
    {
        float drift = Noise.Cloud(x / 32f, y / 16f, 14, 4, 8);
        return drift > .66f || drift > .6f && (x + y) % 2 == 0 ? Picture.Mix(pixel(x, y), Snow(1.3f), .55f) : pixel(x, y);
    });

    /// <summary>A wall of blocks above a dado, which begins so many pixels below the top.</summary>
    public static Picture Wall(int dado, Func<int, int, uint> pixel) => IceCityShell.Face((x, y) =>
        y == dado ? Tone("blue", .6f) : y > dado ? pixel(x, y - dado) : Clear(x % 32, dado - 1 - y, 32, dado - 7, 2.3f + x / 32 % 2 * .3f));

    /// <summary>A fish on its side with its head to the left, by the lower left corner.</summary>
    public static void Fish(this Canvas c, int x, int y, int length, int height, string ramp = "sea") => c.Paint(x, y, length, height, (i, j) =>
    {
        float along = (i + .5f) / length, up = (j + .5f) * 2 / height - 1, body = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((along - .39f) / .41f, 2)));
        if (i == length / 6 && j == height * 3 / 5) return Tone("stone", 0);
        if (MathF.Abs(up) < body) return Tone(ramp, along is > .28f and < .32f && length > 20 ? 1.4f : up > .3f ? 2 : up > -.3f ? 2.8f + (i + j) % 2 * .4f : 4);
        return along > .7f && MathF.Abs(up) < (along - .62f) * 3 && MathF.Abs(up) > (along - .88f) * 5 ? Tone(ramp, 2.4f) : 0;
    });
}
