using static Forge.Canvas;
using static Forge.Sandwork;
using static Forge.StationBook;

namespace Forge;

/// <summary>What lies in the sand and hangs on the walls around it: half of it a tomb's, half a cellar's.</summary>
public sealed class DesertDecor() : Family(Sandwork.Page)
{
    private const int Shapes = 2;                                   // of each large decal

    public override void Fill(Sketchbook book)
    {
        void Small(string name, params string[] rows) => book.Flat("Decor/Desert/Small/" + name, Picture.Map(rows));
        void Wall(string name, Action<Canvas> draw) => book.Flat("Decor/Desert/Wall/" + name, Drawn(draw).Trimmed());

        Small("Shards", "hhg......", "hIIg..hg.", ".gg..hhgg", "...h..bb.", "..ggb....");
        Small("Handle", ".hhhg.", "h...hg", "g...hg", ".b.hIg", "...ggb");
        Small("Beetle", "a.a.a.", ".HIHa.", "HIHHHa", ".HHHa.", "a.a.a.");
        Small("Beetles", "aHa......", "HIH...aHa", "aHa...HIH", "...aa.aHa", "...HH....");
        Small("Peg", "rq.........", "ed.........", "dcll.....ll", "dc..lllll..", "bb.........");
        Small("Trowel", "......33.", "ccd.34443", "bbc333332", "......22.");
        Small("Coal", ".21.....", "2110..2.", ".00..110", "...1..0.");
        Small("Linen", "lll......", "k.klll..l", "....kklll");
        book.Flat("Decor/Desert/Small/Bone", Litter.Bone);
        book.Flat("Decor/Desert/Small/Pebbles", Decals.Pebbles(20, 14, 3, 5, "wood"));

        for (int shape = 1; shape <= Shapes; shape++)
        {
            book.Flat("Decor/Desert/Large/Face" + shape, Face(shape));
            book.Flat("Decor/Desert/Large/Coal" + shape, Coal(34 + shape * 14, 32, shape));
            book.Flat("Decor/Desert/Large/Tablet" + shape, Tablet(shape));
            book.Flat("Decor/Desert/Large/Drift" + shape, Drifted(40 + shape * 18, 22 + shape * 6, shape));
        }

        Wall("WingedSun", c => c.WingedSun(0, 30, 24));
        Wall("Relief", Relief);
        Wall("Cartouche", Cartouche);
        Wall("GasMeter", GasMeter);
        Wall("Shovels", Shovels);
        Wall("Mummy", Mummy);
        Wall("Jars", Jars);
    }

    /// <summary>Slack and lumps, thickest in the middle.</summary>
    internal static Picture Coal(int width, int height, int seed) => Picture.Of(width, height, (x, y) =>
    {
        float inside = 1 - float.Hypot(x * 2f / width - 1, y * 2f / height - 1) + (Noise.Cloud(x / 14f, y / 12f, seed) - .6f) * .5f;
        if (inside * 3 < Noise.At(x / 2, y / 2, seed)) return 0;
        float lump = Noise.Smooth(x / 3f, y / 2.4f, seed), above = Noise.Smooth(x / 3f, (y - 1) / 2.4f, seed);
        return Tone("coat", lump < .62f ? above < .62f ? .65f : 0 : above < .62f ? 1.9f : 1.2f);
    });

    /// <summary>Sand that has been blown into a room with another floor.</summary>
    private static Picture Drifted(int width, int height, int seed) => Picture.Of(width, height, (x, y) =>
    {
        float inside = 1 - float.Hypot(x * 2f / width - 1, y * 2f / height - 1) + (Noise.Cloud(x / 11f, y / 7f, seed) - .5f) * .6f;
        float ripple = (y + x / 4f + Noise.Smooth(x / 15f, y / 9f, seed) * 9) % 7;
        return inside * 4 < Noise.At(x, y, seed) ? 0 : Sand(ripple < 1 ? 1.9f : ripple < 3 ? 1.3f : 1.55f);
    });

    /// <summary>The half of a stone face that the sand has left.</summary>
    private static Picture Face(int shape) => Picture.Of(52, 50, (x, y) =>
    {
        float across = MathF.Abs(x - 25.5f), away = float.Hypot(across / 24, (y - 25) / 25f), eye = MathF.Abs(y - 21) + (across - 12) * (across - 12) / 14;
        float bare = (shape == 1 ? 38 - x * .45f - y : 27 - x + (y - 25) * .3f) + Noise.Smooth(x / 5f, y / 5f, shape) * 5;
        if (away > 1 || bare < 0) return 0;
        if (bare < 1.5f) return Sand(1.5f);
        if (away > .94f || eye is > 3 and < 4.4f || y == 14 && across is > 5 and < 19 || y == 39 && across < 9) return Tone("wood", .8f);
        if (eye <= 3) return MathF.Abs(across - 12) < 2.4f ? Sandstone(.8f) : Sandstone(3);
        if (y < 11 || away > .8f && y < 34) return (y < 11 ? x : y) / 3 % 2 == 0 ? Sandstone(1.5f) : Sandstone(2.6f);
        return Sandstone(y is > 18 and < 34 && across < (y - 14) / 4f ? x < 26 ? 3.2f : 1.6f : 2.5f);
    });

    private static Picture Tablet(int shape) => Picture.Of(26 + shape * 8, 28, (x, y) =>
    {
        float bare = 30 + shape * 4 - x * .6f - y + Noise.Smooth(x / 4f, y / 4f, shape) * 6;
        return bare < 0 ? 0 : x == 0 || y == 0 ? Sand(.1f) : Sandstone(IsCut(x - 1, y - 1, shape) ? 1.2f : 2.3f);
    });

    private static void Relief(Canvas c) => c.Relief(m => m.KingsHead(default, "wood"));

    private static void Cartouche(Canvas c)
    {
        c.Panel("gold", 2.4f, -7, 12, 14, 32);
        c.Paint(-5, 14, 10, 28, (i, j) => j is > 1 and < 26 && i > 0 && IsCut(i - 1, 25 - j, 9) ? Tone("gold", 3.4f) : Tone("blue", 1.4f));
    }

    internal static void GasMeter(Canvas c)
    {
        foreach (int x in (int[])[-9, 6]) c.Riser("stone", x, 34, 4, 16);
        c.Block("green", 2, -12, 16, 24, 18, 3);
        c.Gauge(-4, 26, 5, .8f);
        c.Map(3, 20, "wwwwww", "w####v", "vvvvvv", "......", "n#n#n#");
    }

    internal static void Shovels(Canvas c)
    {
        foreach (int x in (int[])[-7, 6])
        {
            c.Line("wood", 3.6f, x, 10, x + 2, 36, 2);
            c.Panel("wood", 3, x - 1, 36, 8, 3);
            c.Panel("stone", 3, x - 4, 0, 10, 12);
        }
    }

    internal static void Mummy(Canvas c)
    {
        c.StandingCoffin("gold", 2.2f, 0, 0, 46, isOpen: true);
        c.Paint(-5, 3, 10, 29, (i, j) => Math.Min(i, 9 - i) < (20 - j) / 7 ? 0 : Tone("bone", (j + i / 3) % 3 == 0 ? 1.4f : 2.7f));
        c.Oval("bone", 2.7f, 0, 36, 4, 5);
        c.Map(-3, 35, "kkkkkk", "#w##..", "kkkkkk");
    }

    internal static void Jars(Canvas c)
    {
        c.Sculpt(-7, 3, m => m.Lathe("skin", 0, 0, -.1f, (0, 3), (12, 8), (20, 7), (24, 3), (28, 4.5f)));
        c.Sculpt(7, 1, m => m.Lathe("sea", 0, 0, 0, (0, 3), (7, 6.5f), (13, 3), (16, 4)));
    }
}
