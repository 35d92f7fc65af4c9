using static Forge.Canvas;
using static Forge.Sandwork;

namespace Forge;

/// <summary>The inlaid floor of the hourglass hall, and the town's own glasses along its walls.</summary>
public sealed class HourglassesShell() : Furnishing("Hourglasses")
{
    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Scales));
        Wall(() => DesertShell.Face(Pigeonholes), DesertShell.Quoins);
        Flat("Sundial", Rounds.Of(120, 78, Sundial));
        Strewn("Bulb", "..V...V..", ".V.VVV.V.", "V...V...V", ".V.VVV.V.", "..V...V..");
        Strewn("Cork", ".eee", "ddee", "ccdd", ".cc.");
        Strewn("Splinter", "V...U", ".VU..", "..V.U", "U....");
    }

    /// <summary>Fans of inlaid brass, such as the best cinemas have.</summary>
    private static uint Scales(int x, int y)
    {
        int row = y / 16, i = (x + row % 2 * 16) % 32 - 16;
        float away = float.Hypot(i + .5f, y % 16 - 15.5f), outer = float.Hypot(i > 0 ? i - 15.5f : i + 16.5f, y % 16 + .5f);
        float ring = away < 16 ? away : outer;
        bool isLine = ring is > 14.6f and < 15.8f or > 8.6f and < 9.4f;
        return isLine ? Picture.Mix(Tone("gold", 1.1f), Tone("coat", 1.6f), .35f) : Picture.Mix(Tone("vio", ring > 9 ? 1.1f : 1.35f), Tone("coat", 1.7f), .55f);
    }

    /// <summary>Small glasses by streets. Those that have run out lie on their side.</summary>
    private static uint Pigeonholes(int x, int y)
    {
        const int Wide = 16, High = 15;
        int column = x / Wide, row = (y - 10) / High, i = x % Wide - 8, j = (y - 10) % High - 8;
        if (y < 10 || x % Wide == 0 || j == -8 || y > 54) return Tone("wood", y > 54 ? 1.2f : 2.6f);
        bool isOver = Noise.At(column, row, 5) > .72f;
        var (along, across) = isOver ? (i, j - 2) : (j, i);
        if (Math.Abs(along) > 5 || Math.Abs(across) > 4) return Tone("wood", .3f);
        if (Math.Abs(along) == 5) return Tone("gold", 2.4f);
        int half = Math.Abs(along) < 1 ? 0 : Math.Min(3, Math.Abs(along) + 1);
        if (Math.Abs(across) > half) return Math.Abs(across) == 4 ? Tone("gold", 1.6f) : Tone("wood", .3f);
        return !isOver && (along > 1 || along < -1 && along > -3) ? Sand(3.4f) : Tone("blue", 2.6f);
    }

    /// <summary>It shows an hour although there is no sun.</summary>
    private static uint Sundial(Rounds.Spot at)
    {
        if (at.Away is > .95f or > .7f and < .74f) return Tone("gold", 1.6f);
        if (at.Away > .74f) return Tone(at.Turn * 12 % 1 < .12f ? "gold" : "coat", 1.7f);
        bool isShade = MathF.Abs(at.Turn - .81f) < .035f * (1 - at.Away) + .012f;
        return isShade ? Picture.Solid | Palette.Ink : at.Away < .1f ? Tone("gold", 2) : Tone("ghoul", at.Turn * 24 % 1 < .06f ? 1 : 1.7f);
    }
}
