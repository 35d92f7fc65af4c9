namespace Forge;

/// <summary>Tarred shed doors with a porthole, and the boarded alley that stands where no door came.</summary>
public sealed class InnsmouthDoors() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        book.Door("Innsmouth", new(Shed, Leaf.Swing, "wood", Roundness: 7), bars: "coat");
        book.Add("Doors/Innsmouth/Alley", 22, 62, () => Picture.Of(44, 62, Alley));
    }

    private static Picture Shed(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float port = float.Hypot(x - width / 2f + .5f, y - height * .32f) / (width * .22f);
        if (port < .7f) return Picture.Glowing | Palette.Of("sea", x - width / 2 + y - height * .32f < -2 ? 4 : 2);
        if (port < 1.15f) return port < 1 ? Floors.Tone("gold", y < height * .32f ? 3 : 1.6f) : Floors.Tone("sea", 0);
        if (y > height - 4 - Noise.At(x, 0, 3) * 7) return Floors.Tone("green", 1.2f + Noise.At(x, y / 2, 5));
        if (Math.Abs(y - height * 2 / 3) < 2) return Floors.Tone("coat", x % 6 == 2 && y == height * 2 / 3 ? 4 : 2);
        return x % 6 == 5 ? Floors.Tone("sea", .4f) : Floors.Tone(Noise.Smooth(x * .7f, y / 6f, 9) > .72f ? "coat" : "sea", x % 6 == 0 ? 2.7f : 2.1f);
    });

    /// <summary>Its lowest 26 rows are left open for the floor, and darken with the distance.</summary>
    private static uint Alley(int x, int y)
    {
        int side = Math.Min(x, 43 - x);
        foreach (var (left, rise) in new[] { (44, -.2f), (24, .22f), (50, .05f) })
            if (y - left - (int)(x * rise) is >= 0 and < 6 and var line)
                return line is 0 or 5 || side == 3 && line == 2 ? Picture.Solid | Palette.Ink : Floors.Tone("coat", line == 1 ? 3.6f : 2.6f);
        if (side < 6 || y < 5) return side is 0 or 5 || y == 0 ? Picture.Solid | Palette.Ink : Floors.Tone("wood", side == 1 || y == 1 ? 3 : 1.8f);
        return y < 36 ? Picture.Solid | Palette.Ink : (uint)(255 - (y - 36) * 8) << 24 | Palette.Ink;
    }
}
