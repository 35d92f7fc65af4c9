namespace Forge;

/// <summary>Wall faces, 128 wide and 64 high, that repeat sideways. Light lies on the coping, the foot is dark.</summary>
internal static class Faces
{
    public const int Width = 128, Height = 64, EndWidth = 12;

    private const int Coping = 5, ShadeBegins = 38, ShadeFull = 46, Foot = 58;

    /// <summary>Bricks of 21 x 10, shifted from row to row.</summary>
    public static Picture Bricks(int seed, string ramp = "stone") => Picture.Of(Width, Height, (x, y) =>
    {
        int step = y < Coping ? CopingStep(x, y, seed) : BrickStep(x, y - Coping, seed);
        return Tone(ramp, Math.Max(0, step - Shade(x, y)));
    });

    /// <summary>Paper with a pattern of diamonds above a rail, panelled wood below. The paper peels.</summary>
    /// <param name="ground">Step of the paper between its pattern.</param>
    public static Picture Papered(int seed, string paper, float ground = 1.2f) => Picture.Of(Width, Height, (x, y) =>
    {
        const int beam = 6, rail = 36, panels = 39;
        if (y < beam) return Tone("wood", y switch { 0 => 4, 1 => 3, beam - 1 => 0, _ => 2 });
        if (y < rail)
        {
            bool shaded = y < beam + 3;
            if (!shaded && Noise.Cloud(x / 16f, y / 10f, seed, 8) > .72f) return Tone("coat", 1.6f);
            int dx = Math.Abs(x % 16 - 8), dy = Math.Abs((y - beam) % 16 - 8);
            bool diamond = dx + dy == 5 || dx == 0 && dy < 3 || dy == 0 && dx < 2 || dx + dy == 7 && dx > 4;
            return Tone(paper, shaded ? 0 : x % 16 < 2 || diamond ? ground + .65f : ground);
        }
        if (y < panels) return Tone("wood", (y - rail) switch { 0 => 4, 1 => 3, _ => 0 });
        return Tone("wood", PanelStep(x, y - panels, seed));
    });

    /// <summary>Corner stones where a brick wall ends in the room.</summary>
    public static Picture BrickEnd(string ramp, bool left) => End(left, (x, y, inward) =>
    {
        const int high = 10;
        int line = (y + high - Coping) % high, reach = (y + high - Coping) / high % 2 == 0 ? EndWidth : EndWidth - 3;
        if (inward >= reach) return 0;
        int step = y == 0 ? 4 : y < Coping - 1 ? 3 : line == high - 1 || inward == reach - 1 ? 0 : inward == 1 ? left ? 4 : 2 : line == 0 ? 4 : 3;
        return Tone(ramp, Math.Max(0, step - Shade(x, y)));
    });

    /// <summary>A turned post where a panelled wall ends.</summary>
    public static Picture PostEnd(bool left) => End(left, (x, y, inward) =>
    {
        const int wide = 6;
        if (inward > wide) return 0;
        bool moulding = y is < 3 or 8 or 34 or 38 or > 59;
        int step = inward == wide ? 0 : (left ? inward : wide - inward) switch { 1 => 3, 2 or 3 => 2, _ => 1 };
        return Tone("wood", moulding && step > 0 ? step + 1 : y is 9 or 35 or 39 ? 0 : step);
    });

    /// <summary>Builds a wall's end by calling a function with each pixel's distance from the outer edge, which is ink.</summary>
    private static Picture End(bool left, Func<int, int, int, uint> pixel) => Picture.Of(EndWidth, Height, (x, y) =>
    {
        int inward = left ? x : EndWidth - 1 - x;
        return inward == 0 ? Picture.Solid | Palette.Ink : pixel(x, y, inward);
    });

    private static int CopingStep(int x, int y, int seed) => y switch
    {
        0 => 4,
        Coping - 1 => 1,
        _ => x % 32 == 31 ? 1 : Noise.At(x / 5, y, seed) > .8f ? 2 : 3,
    };

    private static int BrickStep(int x, int y, int seed)
    {
        const int brick = 21, high = 10, inRow = 6;
        int row = y / high, line = y % high, place = (x + row % 2 * 10 + (int)(Noise.At(row, 7, seed) * 6)) % Width;
        int number = Math.Min(place / brick, inRow - 1);
        int left = place - number * brick;
        int right = number == inRow - 1 ? Width - brick * (inRow - 1) - 1 : brick - 1;
        if (line == high - 1 || left == right) return 0;
        float patch = Noise.Cloud(x / 8f, y / 8f, seed + 2, 16);
        int step = Math.Clamp((Noise.At(row, number, seed + 1) > .72f ? 3 : 2) + (patch > .66f ? 1 : patch < .32f ? -1 : 0), 2, 3);
        bool corner = (left == 0 || left == right - 1) && (line == 0 || line == high - 2);
        if (corner || line == high - 2 || left == right - 1) return 1;
        return line == 0 ? Math.Min(step + 1, 4) - (Noise.At(x / 4, row, seed) > .6f ? 1 : 0) : step;
    }

    private static int PanelStep(int x, int y, int seed)
    {
        const int skirting = 21;
        if (y >= skirting) return y == skirting ? 3 : y == Height - 40 ? 0 : 1;
        int left = x % 32;
        int step = left == 0 ? 0 : left < 3 || left > 28 || y < 3 || y > 19 ? 2 : y == 3 || left == 3 ? 0 : y == 19 || left == 28 ? 3 : 1;
        return step > 0 && Noise.Smooth(x * 1.7f, y / 9f, seed) > .78f ? step - 1 : step;
    }

    private static int Shade(int x, int y) => y >= Foot ? 2 : y > ShadeFull || y > ShadeBegins && (x + y) % 2 == 0 ? 1 : 0;

    private static uint Tone(string ramp, float step) => Floors.Tone(ramp, step);
}
