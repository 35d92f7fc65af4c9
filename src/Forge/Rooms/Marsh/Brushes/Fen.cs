using static Forge.Floors;

namespace Forge;

/// <summary>The ground of a marsh and what grows from it.</summary>
internal static class Fen
{
    public static readonly Page Page = new("Marsh");

    public static readonly Picture Pad = Picture.Map("..CCC.CC..", ".CDDC.CCC.", "CCCCCBCCCB", ".BCCCCCCB.", "..BBBBBB..");

    public static readonly Picture Lily =
        Picture.Map("....Q.....", "..Q.o.Q...", "..PQwQP...", ".CCPPPCCC.", "CDCCCCCCCB", ".BCCC.CCB.", "..BBB.BB..");

    /// <summary>Brown peat with cushions of moss and tufts of grass.</summary>
    public static Picture Peat(int seed) => Tufted(seed, 30, (x, y) =>
    {
        float Moss(int line) => Noise.Cloud(x / 32f, line / 16f, seed, 4, 8) + (Noise.At(x / 2, line % Size, seed) - .5f) * .05f;
        if (Moss(y) > .53f) return Picture.Mix(Tone("green", Moss(y) > .64f ? 1.55f : 1.3f), Tone("coat", 1.5f), .45f);
        float step = Moss(y + Size - 2) > .53f ? 1 : Noise.Smooth(x / 8f, y / 2f, seed + 2, 16, 64) > .72f ? 1.25f : 1.5f;
        return Picture.Mix(Tone("coat", step), Tone("green", step - .3f), .22f);
    });

    /// <summary>Ankle-deep water with rafts of duckweed.</summary>
    public static Picture Shallows(int seed) => Tufted(seed, 7, (x, y) =>
    {
        float weed = Noise.Cloud(x / 32f, y / 16f, seed, 4, 8);
        return weed + Noise.At(x / 2, y, seed) * .12f > .72f && Noise.At(x, y, seed) > .35f ? Tone("green", 1.4f)
            : Water(x, y, 1 + (weed > .5f ? .1f : 0));
    });

    private static uint Water(int x, int y, float step)
    {
        step += y % 4 == 0 && Noise.Smooth(x / 8f, y, 5, 16, Size) > .8f ? .45f : 0;
        return Picture.Mix(Tone("sea", step), Tone("ghoul", step - .2f), .45f);
    }

    /// <summary>Deep water around a room, with a few stalks in it.</summary>
    public static Picture Mere() => Shallows(11).Recoloured((_, _, colour) => Picture.Mix(colour, Palette.Ink, .5f) & 0xffffff);

    /// <summary>Draws reeds into a picture that repeats sideways, the dark ones behind.</summary>
    public static Picture Reeds(this Picture onto, int seed, int count, int tallest, float from = 0, float to = 1, string ramp = "green")
    {
        for (int i = 0; i < count; i++)
        {
            float near = (float)i / count, foot = float.Lerp(from, to, (i * .618f + Noise.At(i, 1, seed) * .1f) % 1) * onto.Width;
            float high = tallest * (1 - near * .4f) * (.7f + .3f * Noise.At(i, 2, seed)), lean = (Noise.At(i, 3, seed) - .45f) * tallest * .3f;
            for (int up = 0; up < high; up++)
            {
                float share = up / high, step = .7f + near * 1.3f + share * 1.3f;
                int x = (int)(foot + lean * share * share) + onto.Width, y = onto.Height - 1 - up;
                bool isHead = i % 5 == 0 && high - up is > 3 and < 11;
                onto[x % onto.Width, y] = isHead ? Tone("wood", 1.8f + near * 1.8f) : Tone(i % 4 == 1 ? "ghoul" : ramp, i % 4 == 1 ? step * .8f : step);
                if (isHead || share < .6f) onto[(x + 1) % onto.Width, y] = isHead ? Tone("wood", 1 + near * 1.2f) : Tone(ramp, step - 1);
            }
        }
        return onto;
    }

    /// <summary>Reeds that stand free, with an uneven round foot.</summary>
    public static Picture Clump(int width, int height, int seed)
    {
        var reeds = new Picture(width, height).Reeds(seed, width * 2 / 3, height, .22f, .78f);
        return Picture.Of(width, height, (x, y) => height - y <= MathF.Pow((2 * x + 1f) / width - 1, 2) * 5 + Noise.At(x / 2, 4, seed) * 2 ? 0 : reeds[x, y]);
    }

    /// <summary>Three roots wound round each other.</summary>
    public static uint Roots(int distance, int along)
    {
        for (int root = 0; root < 3; root++)
        {
            float turn = along * MathF.Tau / Size, thick = 2.5f - root * .3f + MathF.Sin(turn * 3 + root) * .6f;
            float off = distance - 4 - MathF.Sin(turn * (2 + root) + root * 2) * 3.6f;
            if (MathF.Abs(off) > thick + 1) continue;
            bool isMossy = Noise.Smooth(along / 8f, root, 3, 16) > .66f;
            return MathF.Abs(off) > thick ? Tone("stone", 0) : Tone(isMossy ? "green" : "wood", 1.9f - off * .4f + Noise.At(along % Size / 3, distance) * .4f);
        }
        return distance is >= 0 and < 12 ? Picture.Mix(Tone("green", .8f), Palette.Ink, distance / 16f) : 0;
    }

    /// <summary>A pool with lily pads.</summary>
    public static Picture Pool(int width, int height, int seed, Waters.Bay[] bays)
    {
        var pool = Waters.Pool(width, height, seed, bays, "sea").Recoloured((_, _, colour) => Picture.Mix(colour, Palette.Ink, .35f) & 0xffffff);
        foreach (var (i, bay) in bays.Index())
        {
            pool.Blit(i == 0 ? Lily : Pad, (int)(bay.X * width) - 9, (int)(bay.Y * height) - 4);
            pool.Blit(Pad, (int)(bay.X * width) + 2, (int)(bay.Y * height) + 1, flip: true);
        }
        return pool;
    }

    private static Picture Tufted(int seed, int tufts, Func<int, int, uint> ground)
    {
        var floor = Picture.Of(Size, Size, ground);
        for (int i = 0; i < tufts; i++)
            for (int blade = -1; blade <= 1; blade++)
                for (int up = 0; up < 5 - Math.Abs(blade) - i % 2; up++)
                    floor[4 + (int)(Noise.At(i, 1, seed) * (Size - 8)) + blade * (1 + up / 2), 5 + (int)(Noise.At(i, 2, seed) * (Size - 6)) - up] =
                        Tone("green", 1.1f + up * .25f);
        return floor;
    }
}
