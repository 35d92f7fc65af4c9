using static Forge.Floors;

namespace Forge;

/// <summary>Floors and walls of the rooms in a mansion that have no wallpaper.</summary>
internal static class HouseSurfaces
{
    private const int Coping = 5;                                   // pixels

    /// <summary>Square tiles; every other one is tinted with a second ramp.</summary>
    public static Picture Tiles(string ramp, string tint) => Picture.Of(Size, Size, (x, y) =>
    {
        if (x % 16 == 0 || y % 16 == 0) return Tone(ramp, .6f);
        float step = 1.4f + Noise.At(x / 16, y / 16, 3) * .3f + (y % 16 == 1 ? .3f : 0) - (Noise.Cloud(x / 8f, y / 8f, 2, 16) > .62f ? .2f : 0);
        return (x / 16 + y / 16) % 2 == 0 ? Tone(ramp, step + .2f) : Picture.Mix(Tone(ramp, step), Tone(tint, step - .4f), .4f);
    });

    public static Picture Tiled(string ramp) => Face((x, y) =>
        y is >= 36 and < 40 ? Tone("blue", x % 8 == 0 ? 1 : 2)
        : Tone(ramp, y % 6 == 5 || (x + y / 6 * 4) % 8 == 0 ? 1.4f : Noise.At((x + y / 6 * 4) % Faces.Width / 8, y / 6, 2) > .93f ? 1.1f : 2.4f));

    /// <summary>Painted boards below flaking limewash.</summary>
    public static Picture Wainscot(string paint) => Face((x, y) => y switch
    {
        < 34 => Tone("ghoul", Noise.Cloud(x / 16f, y / 10f, 7, 8) switch { > .68f => 1.3f, > .55f => 1.8f, _ => 2.1f }),
        < 38 => Tone("wood", y == 34 ? 3 : y == 37 ? .6f : 2),
        _ => Tone(paint, x % 8 == 0 ? .4f : 1.3f + Noise.At(x / 8, 0, 3) * .4f),
    });

    public static Picture Brickwork() => Face((x, y) =>
    {
        int along = (x + y / 7 * 8) % Faces.Width;
        float step = 1.5f + Noise.At(along / 16, y / 7, 5) * .8f + (y % 7 == 0 ? .4f : 0);
        if (y % 7 == 6 || along % 16 == 0) return Tone("coat", .7f);
        return Picture.Mix(Tone("wood", step), Tone("green", 1.4f), Noise.Cloud(x / 16f, y / 16f, 4, 8) > .6f ? .6f : .15f);
    });

    public static Picture Rafters() => Face((x, y) =>
    {
        int brace = Math.Abs(x % 64 - 32) - (y - Coping) / 2;
        if (x % 64 is > 28 and < 36 || brace is >= 0 and < 6) return Tone("wood", brace == 5 || x % 64 == 35 ? 1.4f : 2.6f);
        return Tone("coat", y % 8 == 0 ? .4f : 1.4f + Noise.Smooth(x / 16f, y, 3, 8) * .6f);
    });

    public static Picture Riveted() => Face((x, y) =>
        Tone("stone", x % 32 == 0 || y % 20 == 4 ? .8f : x % 32 is 3 or 29 && y % 5 == 2 ? 4.2f : x % 32 == 1 || y % 20 == 5 ? 3 : 2.2f));

    /// <summary>Panes on a low wall, with the garden's trees behind them.</summary>
    public static Picture Glazed() => Face((x, y) =>
    {
        if (y > 48) return Tone("stone", y == 49 ? 4 : y % 5 == 0 || (x + y / 5 * 8) % 16 == 0 ? 1.4f : 2.8f);
        if (x % 32 < 2 || x % 16 == 0 || y % 16 == 2) return Tone("ghoul", x % 32 == 1 ? 2.2f : 3.2f);
        return y > 18 + Noise.Cloud(x / 16f, y / 8f, 6, 8) * 30 ? Tone("sea", 1) : Tone("blue", (x + y) % 32 < 3 ? 3.2f : 2.5f - y / 50f);
    });

    /// <summary>Adds a beam on top and darkens the foot.</summary>
    private static Picture Face(Func<int, int, uint> pixel) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
        y < Coping ? Tone("wood", y == Coping - 1 ? 0 : 3 - y * .4f) : Picture.Mix(pixel(x, y), Palette.Ink, Math.Max(0, y - 44) / 4 * .1f));
}
