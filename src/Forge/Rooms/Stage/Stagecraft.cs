using static Forge.Canvas;

namespace Forge;

/// <summary>What the theatre is made of: velvet, gilt, bulbs, rope, and the one face that is on all its bills.</summary>
internal static class Stagecraft
{
    public static readonly Page Page = new("Stage");
    public static readonly Engine.PieceLight Limelight = new(4.4f, 0xffe2b4, 1.1f);

    public static readonly Picture Face = Picture.Map(
        "......wwxxww......", "....TTTTwwTTTT....", "...wwwwwxxwwwww...", "..TTT11111111TTT..", "..www11111111www..", ".TTTT1xx11xx1TTTT.",
        ".wwww1#x11#x1wwww.", "TTTTT11121111TTTTT", "wwwww11121111wwwww", "TTTTT1n1111n1TTTTT", "wwwww11nnnn11wwwww", ".TTTTT111111TTTTT.",
        "..wwww..vv..wwww..", "..TTTT..vv..TTTT..", "..wwww..uu..wwww..");

    /// <summary>How much light falls on hanging cloth, from -1 to 1. The folds repeat with the wall.</summary>
    public static float Fold(float x, float y) => MathF.Sin(x * MathF.Tau / (128f / 12) + MathF.Sin(x * MathF.Tau / 64) * 1.3f + MathF.Sin(y / 17) * .35f);

    /// <summary>A wall of velvet that hangs to the floor.</summary>
    public static Picture Curtain(string ramp) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        float fold = Fold(x, y), hem = 61 + fold * 1.4f;
        if (Valance(x, y, ramp) is not 0 and var swag) return swag;
        if (y > hem) return Tone(ramp, 0);
        if (y > hem - 4) return Tone("gold", 1.2f + x % 2 * .8f + fold * .4f);
        return Tone(ramp, 1.25f + MathF.Round(fold * 2) * .35f - (Valance(x, y - 4, ramp) != 0 ? .6f : 0));
    });

    /// <summary>Swags with a gilt hem along the top of a wall; 0 below them.</summary>
    public static uint Valance(int x, int y, string ramp)
    {
        float swag = 9 + MathF.Abs(MathF.Sin(x * MathF.PI / 32)) * 8;
        if (y < 3) return Tone("gold", 2.8f - y * .8f);
        if (y < swag) return Tone(ramp, 2.1f + MathF.Round(MathF.Sin((y - 3) / (swag - 3) * 15)) * .4f);
        return y < swag + 3 ? Tone("gold", y < swag + 1 ? 3 : 1.3f + x % 2 * 1.2f) : 0;
    }

    /// <summary>A round pool of light, through which the floor shows.</summary>
    public static Picture Pool(int across, int up) => Picture.Of(2 * across, 2 * up, (x, y) =>
    {
        float inside = (1 - float.Hypot((x + .5f) / across - 1, (y + .5f) / up - 1)) * up;
        return inside < 1 ? 0 : CaveParts.Veil(Palette.Of("gold", 4), MathF.Min(1, (inside + (x + y) % 2 * 1.5f) / (up * .5f)) * .2f);
    });

    /// <summary>The same below a faint beam.</summary>
    /// <param name="high">Pixels of the beam above the pool's middle.</param>
    public static Picture Beam(int across, int up, int high)
    {
        var pool = Pool(across, up);
        return Picture.Of(2 * across, high + up, (x, y) =>
        {
            float down = MathF.Min(1, (float)y / high), inside = across * (.3f + .66f * down) - MathF.Abs(x + .5f - across);
            float beam = MathF.Min(1, (inside + (x + y) % 2) / 5) * down * (1 - down) * .4f, lit = (pool[x, y - high + up] >> 24) / 255f;
            return beam > 0 || lit > 0 ? CaveParts.Veil(Palette.Of("gold", 4), MathF.Max(0, beam) + lit) : 0;
        });
    }

    /// <summary>Two curtains that are tied back, below a fringed valance; by the middle of their foot.</summary>
    public static void Drapes(this Canvas c, int x, int y, int half, int height) => c.Paint(x - half, y, 2 * half, height, (i, j) =>
    {
        int fromSide = Math.Min(i, 2 * half - 1 - i), tie = height / 3;
        float swag = height - 5 - MathF.Abs(MathF.Sin(i * MathF.PI / 16)) * 4, wide = 6 + (j > tie ? (j - tie) * (j - tie) * 14f / (height * height) * 2 : 1);
        if (j >= swag) return j < swag + 1.5f ? Tone("gold", 2 + i % 2) : Tone("red", 2.3f);
        return fromSide > wide ? 0 : j / 2 == tie / 2 ? Tone("gold", 3) : Tone("red", 1.9f + MathF.Sin(fromSide / wide * 14) * .7f);
    });

    public static void Bulbs(this Canvas c, int x, int y, int count, int apart)
    {
        for (int i = 0; i < count; i++)
            if (i % 7 == 5) c.Oval("stone", 2, x + i * apart, y, 2, 2);
            else c.Globe(x + i * apart, y, 2);
    }

    /// <summary>A bill, by the middle of its lower edge.</summary>
    public static void Poster(this Canvas c, int x, int y, string ground)
    {
        c.Panel("bone", 2.8f, x - 13, y, 26, 36);
        c.Paint(x - 11, y + 10, 22, 24, (i, j) => Tone(ground, MathF.Sin(MathF.Atan2(i - 10.5f, j - 11) * 10) > 0 ? 2.6f : 1.7f));
        c.Lay(Face, x - 9, y + 14);
        c.Paint(x - 10, y + 2, 20, 7, (i, j) => j > 2 ? i % 4 < 3 && Noise.At(i, j, 2) > .2f ? Tone("red", 1.6f) : 0 : j == 1 ? Tone("coat", 2) : 0);
    }

    /// <param name="mood">1 laughs and -1 weeps.</param>
    public static void Mask(this Canvas c, int x, int y, string ramp, int mood)
    {
        c.Oval(ramp, 3.2f, x, y, 7, 9);
        c.Map(x - 5, y + 1, mood > 0 ? [".##....##.", "#..#..#..#"] : ["..##..##..", "###....###"]);
        c.Map(x - 4, y - 6, mood > 0 ? ["#......#", "########", ".######.", "..####.."] : ["..####..", ".######.", "##....##", "#......#"]);
    }

    public static void Rope(this Canvas c, int x, int y, int height) => c.Paint(x, y, 2, height, (i, j) => Tone("bone", (i + j) % 3 == 0 ? 1.3f : 2.5f));

    /// <summary>By the middle of its foot.</summary>
    public static void Sandbag(this Canvas c, int x, int y, int radius)
    {
        c.Post("bone", 1.8f, x - 2, y + 2 * radius, 4, radius / 2 + 3);
        c.Paint(x - radius, y, 2 * radius, 2 * radius + 2, (i, j) =>
        {
            float across = (i + .5f) / radius - 1, up = (j + .5f) / (radius + 1) - 1;
            bool isInside = MathF.Pow(MathF.Abs(across) * (1 + MathF.Max(0, up) * .5f), 3) + MathF.Pow(MathF.Abs(up), 3) < 1;
            return isInside ? Tone("bone", MathF.Round((1.9f - across * .7f + up * .4f) * 2) / 2 - (i + j) % 2 * .15f) : 0;
        });
        c.Box("red", 2, x - 2, y + 2 * radius + 1, 4, 1);
    }

    /// <summary>A coat on a hanger, by the middle of its hem, with its hat above it.</summary>
    public static void Overcoat(this Canvas c, int x, int y, string ramp)
    {
        c.Paint(x - 7, y, 14, 26, (i, j) => Math.Min(i, 13 - i) < (j > 21 ? j - 21 : j < 8 ? 1 : 0) ? 0
            : Tone(ramp, j > 18 && Math.Abs(i - 6.5f) < (j - 18) / 2f ? .2f : i is 2 or 7 or 11 && j < 20 ? 1.2f : 2.5f - i * .06f));
        c.Box("bone", 3.6f, x + 2, y + 14, 3, 4);
        c.Map(x - 5, y + 28, "..YYYYXX..", "..YZYYXX..", "..qqqqpp..", "YYYYYYYXXX");
    }
}
