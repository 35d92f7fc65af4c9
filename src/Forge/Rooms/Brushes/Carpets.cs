namespace Forge;

/// <summary>Knotted carpets, dark enough for units to stand out against them.</summary>
internal static class Carpets
{
    private const int Fringe = 4;                                   // pixels at the short ends
    private const float Faded = .3f;

    /// <summary>A border between gold lines, a field of small flowers, a lozenge in the middle; trodden thin in places.</summary>
    public static Picture Oriental(int width, int height, string field, string border, int seed) => Picture.Of(width, height, (x, y) =>
    {
        int dx = (int)MathF.Abs(x - width / 2f + .5f), dy = (int)MathF.Abs(y - height / 2f + .5f), band = height / 8;
        int fromEnd = width / 2 - 1 - Fringe - dx, fromSide = height / 2 - 1 - dy, edge = Math.Min(fromEnd, fromSide);
        if (edge < 0) return y % 2 == 0 && -edge <= Fringe - Noise.At(x / Fringe, y, seed) * 2 ? Floors.Tone("bone", 1.4f) : 0;
        float medallion = dx / (width * .27f) + dy / (height * .27f);
        int along = fromEnd < fromSide ? dy : dx, flower = Math.Abs(dx % 12 - 6) + Math.Abs(dy % 12 - 6);
        var (ramp, step) = edge == 0 ? (field, 0)
            : edge == 1 || edge == band + 1 ? ("gold", 1.3f)
            : edge <= band ? Math.Abs(along % band - band / 2) + Math.Abs(edge - 1 - band / 2) < band / 3 ? ("gold", 1) : (border, .9f)
            : medallion is > .92f and < 1 or > .4f and < .47f or < .12f ? ("gold", 1.3f)
            : medallion is < 1 and > .4f ? (border, (dx + dy) % 6 == 0 ? 1.4f : .9f)
            : (field, flower == 2 ? 1.5f : flower == 6 ? .6f : 1f);
        uint colour = Picture.Mix(Floors.Tone(ramp, step), Palette.Of("coat", 1), Faded);
        return Noise.Cloud(x / 12f, y / 9f, seed) > .66f && (x + y) % 2 == 0 ? Picture.Mix(colour, Palette.Of("coat", 2), .6f) : colour;
    });
}
