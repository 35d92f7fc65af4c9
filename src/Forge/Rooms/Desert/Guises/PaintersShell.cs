using static Forge.Canvas;

namespace Forge;

/// <summary>The night sky under the painters' feet, and the walls that they have begun.</summary>
public sealed class PaintersShell() : Furnishing("Painters")
{
    private static readonly Picture Star = Picture.Map("...#...", "...#...", "#######", ".#####.", "..###..", ".##.##.", ".#...#.");

    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Heaven));
        Wall(() => DesertShell.Face(Sketched), DesertShell.Quoins);
        Flat("Spill", Picture.Of(112, 66, Spill));
        Strewn("Brush", "......mm", "cddee333", "......mm");
        Strewn("Drips", "UU..T.", "UUT...", ".T..UU", "....U.");
        Strewn("Reds", "rr...q", "rrq...", "...rr.", ".q.rr.");
    }

    /// <summary>Night blue in broad strokes, with stars in rows.</summary>
    private static uint Heaven(int x, int y)
    {
        int i = (x + y / 16 % 2 * 16) % 32 - 8, j = y % 16 - 4;
        float strokes = Noise.Smooth(x / 16f, y / 2f, 3, 8, 64) * .4f;
        if (Star[i, j] != 0) return Picture.Mix(Tone("gold", 1.5f), Tone("blue", 1.6f), .35f);
        return Picture.Mix(Tone("blue", 1.15f + strokes), Tone("coat", 1.6f), .2f);
    }

    /// <summary>White plaster with a procession in red outline. Every fourth figure has been filled in.</summary>
    private static uint Sketched(int x, int y)
    {
        const int Pace = 16, Top = 22;
        uint plaster = Tone("bone", 2.3f + Noise.Cloud(x / 16f, y / 8f, 4, 8) * .3f);
        if (y is 18 or 43) return Tone("red", 2);
        var walker = Sandwork.Walker(x / Pace);
        int i = x % Pace - 2, j = y - Top;
        bool isRuled = (x % 8 == 0 || y % 8 == 0) && y is > 18 and < 43, isRim = walker[i - 1, j] == 0 || walker[i + 1, j] == 0 || walker[i, j - 1] == 0;
        if (walker[i, j] == 0) return isRuled ? Picture.Mix(plaster, Tone("red", 2.6f), .25f) : plaster;
        return x / Pace % 4 == 2 ? walker[i, j] : isRim ? Tone("red", 2.2f) : plaster;
    }

    /// <summary>Ochre, and the prints of whoever stepped into it. He hopped.</summary>
    private static uint Spill(int x, int y)
    {
        float pool = float.Hypot((x - 36) / 28f, (y - 36) / 24f) + (Noise.Cloud(x / 9f, y / 7f, 5) - .5f) * .9f;
        bool isPrint = x > 58 && float.Hypot((x - 58) % 18 - 9, (y - 46 + x / 4) * 1.6f) is < 5.5f and > 2;
        bool isDrop = pool < 1.3f && Noise.At(x / 3, y / 2, 2) > .8f;
        return pool < 1 || isPrint || isDrop ? Picture.Mix(Tone("gold", pool is > .85f and < 1 ? 1.6f : 1.2f), Tone("coat", 1.6f), .4f) : 0;
    }
}
