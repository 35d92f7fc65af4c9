using static Forge.Floors;
using static Forge.Icework;

namespace Forge;

/// <summary>What all rooms of the town share, whatever they were: snow on their floors, ice above their panelling, icicles on their boards.</summary>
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

    /// <summary>The ramp of striped cloth or boards at a column.</summary>
    public static string Striped(int x, int wide, string ramp = "red") => x / wide % 2 == 0 ? ramp : "bone";

    /// <summary>A framed board with icicles, by the middle of its lower edge.</summary>
    public static void Board(this Canvas c, int y, int width, int height, string ground, float step)
    {
        c.Panel("wood", 2.6f, -width / 2, y, width, height);
        c.Box(ground, step, 3 - width / 2, y + 3, width - 6, height - 6);
        c.Eaves(-width / 2 - 1, y + height - 1, width + 2, 5);
    }

    /// <summary>A cupboard of ice with three open shelves; <paramref name="fill"/> gets the height of each.</summary>
    public static void Cupboard(this Canvas c, Action<int> fill)
    {
        c.Ice(1, 3, 30, 44, 4);
        for (int y = 6; y < 40; y += 14)
        {
            c.Box("blue", .4f, 3, y, 26, 12);
            fill(y);
        }
    }

    /// <summary>A fish on its side with its head to the left, by the lower left corner.</summary>
    public static void Fish(this Canvas c, int x, int y, int length, int height, string ramp = "sea") => c.Paint(x, y, length, height, (i, j) =>
    {
        float along = (i + .5f) / length, up = (j + .5f) * 2 / height - 1, body = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((along - .39f) / .41f, 2)));
        if (i == length / 6 && j == height * 3 / 5) return Tone("stone", 0);
        if (MathF.Abs(up) < body) return Tone(ramp, up > .3f ? 2 : up > -.3f ? 2.8f + (i + j) % 2 * .4f : 4);
        return along > .7f && MathF.Abs(up) < (along - .62f) * 3 && MathF.Abs(up) > (along - .88f) * 5 ? Tone(ramp, 2.4f) : 0;
    });
}
