using static Forge.Floors;

namespace Forge;

/// <summary>The surfaces of a harbour.</summary>
internal static class Wharf
{
    /// <summary>Broad planks with black seams and bolts; the wet lies on them in streaks.</summary>
    /// <param name="tinge">Ramp of the tar, salt or varnish on the wood.</param>
    public static Picture Planks(int seed, string tinge = "blue", bool runUp = false) => Picture.Of(Size, Size, (column, line) =>
    {
        const int Wide = 16;
        var (x, y) = runUp ? (line, column) : (column, line);
        int plank = y / Wide, across = y % Wide, along = (x + plank * 48 + (int)(Noise.At(plank, 3, seed) * 20)) % Size;
        if (across == Wide - 1 || along == 0) return Tone("stone", .1f);
        float grain = Noise.Smooth(x / 16f, 0, seed + y * 17, 8), wet = Noise.Cloud(column / 32f, line / 8f, seed, 4, 16);
        float step = 1.45f + Noise.At(plank, 1, seed) * .45f + (across == 0 ? .45f : across == Wide - 2 ? -.45f : grain > .7f ? -.3f : grain < .15f ? .2f : 0);
        if (along is 4 or 5 or Size - 5 or Size - 4 && across is 3 or 4 or 10 or 11) return Tone("stone", across is 3 or 10 ? 2.6f : .6f);
        return Picture.Mix(Picture.Mix(Tone("wood", step), Tone("coat", step), .5f), Tone(tinge, step - (wet > .6f ? .1f : .7f)), wet > .6f ? .42f : .3f);
    });

    public static Picture Cobbles(int seed, string tinge = "sea") => Picture.Of(Size, Size, (x, y) =>
    {
        const int High = 8, Wide = 13;
        int row = y / High, place = (x + (int)(Noise.At(row, 0, seed) * 40)) % Size * 130 / Size;
        float dx = (place % Wide - 6) / 6.4f, dy = (y % High - 3.5f) / 4, away = dx * dx * dx * dx + dy * dy;
        float step = away > .85f ? .8f : 1.4f + Noise.At(place / Wide, row, seed) * .45f + (away > .35f ? dy < 0 ? .35f : -.2f : 0);
        return Picture.Mix(Tone("stone", step), Tone(tinge, step - .5f), Noise.Cloud(x / 32f, y / 32f, seed, 4) * .5f);
    });

    /// <summary>Lapped boards under a row of shingles, with the paint coming off.</summary>
    public static Picture Clapboard(string paint, float ground) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        const int Eaves = 10, Board = 6, Sill = 58;
        if (y < Eaves)
            return Tone("stone", y == Eaves - 1 || (x + y / 5 * 4) % 8 == 0 ? .6f : 1.7f + y % 5 * .25f + Noise.At((x + y / 5 * 4) / 8 % 16, y / 5) * .6f);
        if (y >= Sill) return Tone("coat", y == Sill ? 2.2f : .9f);
        int line = (y - Eaves) % Board, board = (y - Eaves) / Board;
        float shade = y < Eaves + 4 ? -.9f : -y / 130f;
        if (line == 0 || (x + board * 37) % 64 == 0) return Tone(paint, .3f);
        bool isBare = Noise.Cloud(x / 16f, y / 3f, 4, 8) + y / 300f > .74f;
        shade += line == Board - 1 ? .5f : line == 1 ? -.4f : 0;
        return Picture.Mix(Tone(paint, ground + shade), Tone("coat", 2.4f + shade), isBare ? 1 : .42f);
    });

    /// <summary>Great blocks; below the tide line they are green, and barnacles sit along it.</summary>
    public static Picture HarbourWall() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        const int High = 16, Wide = 32;
        int place = (x + y / High * Wide / 2) % Faces.Width;
        float tide = 33 + Noise.Smooth(x / 8f, 0, 3, 16) * 5, strand = Noise.Smooth(x / 2f, 0, 5, 64) * 16;
        float step = y % High == High - 1 || place % Wide == 0 ? .7f : y % High == 0 || place % Wide == 1 ? 3.4f
            : 2.2f + Noise.At(place / Wide, y / High, 2) * .5f + (Noise.Cloud(x / 8f, y / 4f, 6, 16) > .58f ? .35f : 0);
        if (y > tide - 5 && y < tide && Noise.At(x / 2, y / 2, 8) > .72f) return Tone("bone", y % 2 == 0 ? 2.4f : 1.2f);
        if (y >= tide && y < tide + strand) return Tone("green", y < tide + 2 ? 2.6f : 1.2f + Noise.At(x, 0, 4) * .9f);
        return y < tide ? Tone("stone", step) : Picture.Mix(Tone("stone", step - 1), Tone("sea", step - 1.6f), .6f);
    });

    /// <summary>A wall whose foot lies in the shade.</summary>
    public static Picture Face(Func<int, int, uint> pixel) =>
        Picture.Of(Faces.Width, Faces.Height, (x, y) => Picture.Mix(pixel(x, y), Palette.Ink, Math.Max(0, y - 42) / 4 * .09f));

    /// <summary>A timber with a pile driven in every tile.</summary>
    public static uint Piles(int distance, int along)
    {
        if (distance < -1) return 0;
        float dx = along % 32 - 15.5f, dy = distance - 5, away = float.Hypot(dx, dy);
        if (away < 6.7f) return away > 5.7f ? Tone("stone", 0) : Tone("coat", away > 4.5f ? dx < 0 ? 3.8f : 2.4f : (int)away % 2 == 0 ? 3.2f : 2.5f);
        if (distance is < 0 or > 11) return 0;
        if (distance > 6) return distance < 8 + Noise.At(along % Size / 2, 0, 3) * 4 ? Tone("green", 1) : Tone("blue", .1f);
        return Tone("wood", distance == 0 ? 3 : distance == 6 ? .5f : Noise.At(along % Size / 6, distance, 3) > .7f ? 1.4f : 1.8f);
    }

    /// <summary>Black water with a short swell.</summary>
    public static Picture Sea() => Picture.Of(Size, Size, (x, y) =>
    {
        int line = (y + (int)(MathF.Sin(x * MathF.Tau / 32 + y / 8 * 2) * 1.4f + 2)) % Size;
        float swell = Noise.Smooth(x / 16f, line / 2f, 6, 8, 64);
        return line % 4 == 0 && swell > .66f ? Tone("blue", swell > .85f ? 1.7f : 1) : Picture.Mix(Palette.Ink, Tone("blue", .45f), .55f + swell * .4f);
    });
}
