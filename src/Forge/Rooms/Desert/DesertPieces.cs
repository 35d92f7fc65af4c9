using System.Numerics;
using static Forge.Canvas;
using static Forge.Sandwork;
using static Forge.StationBook;

namespace Forge;

/// <summary>What stands in the sand, and what lights it.</summary>
public sealed class DesertPieces() : Family(Sandwork.Page)
{
    private const int DuneWidth = 48, DuneFoot = 20;                // pixels
    private const int Shapes = 3;
    private const float FlameSeconds = .11f;

    public override void Fill(Sketchbook book)
    {
        book.Sketch("Props/Obelisk", () => Drawn(Needle));
        foreach (int shape in Enumerable.Range(1, Shapes)) book.Sketch("Props/Masonry " + shape, () => Drawn(c => Masonry(c, shape)));
        book.Frames("Props/Dune", DuneWidth / 2, DuneFoot, Shapes, Dune);
        book.Container("Props/Urn", Urn, m => m.Stones("skin", 9, 11, 2.8f, 6));
        Burning(book, "Props/OilBowl", OilBowl);
        Burning(book, "Decor/WallBowl", WallBowl);
        book.Flat("Decor/CoalHole", CoalHole());
        book.Flat("Decor/Daylight", Picture.Of(40, 38, Daylight));
    }

    private static void Burning(Sketchbook book, string name, Action<Canvas> draw) => book.Look(name, new()
    {
        rows = { new() { clip = "Idle" } },
        clips = { ["Idle"] = book.Film(name, Flame.Frames, FlameSeconds, frame => Drawn(draw, frame: frame), loop: true) },
    });

    private static void Needle(Canvas c)
    {
        c.Ashlar(-11, -8, 22, 5, 7, 1);
        c.Obelisk(0, -1, 8, 52);
        c.Drift(-5, -10, 10, 6);
    }

    private static void Masonry(Canvas c, int shape)
    {
        c.Ashlar(-15, -9, 30, 17, 13, shape);
        c.Paint(-15, -7, 30, 3, (i, _) => Noise.At(i / 2, shape, 3) < .2f ? 0 : Tone(i / 3 % 2 == 0 ? "sea" : "red", 2.3f));
        c.Lay(Decals.Crack(16, 10, shape, "wood"), shape * 3 - 14, -4);
        c.Sculpt(0, 14, m =>
        {
            if (shape == 1) m.KingsHead(new(0, 12, 0), "wood");
            else if (shape == 2) m.Column("wood", 20, isWhole: false);
            else m.Lump(new(-2, 8, 0), new(11, 9, 8), .4f, "wood", .1f);
        });
        c.Drift(shape * 5 - 10, -11, 10, 4 + shape);
    }

    /// <summary>Wider than its tile, so that neighbours run together. The crest winds from the peak to the foot; its right side is in shade.</summary>
    private static Picture Dune(int shape) => Picture.Of(DuneWidth, DuneFoot + 16, (x, y) =>
    {
        float across = (x + .5f) / DuneWidth * 2 - 1, peak = (shape - 1) * .16f, fromPeak = (across - peak) / (across < peak ? 1 + peak : 1 - peak);
        float top = DuneFoot + 3 - (DuneFoot - shape * 2) * MathF.Sin(MathF.Max(0, 1 - MathF.Abs(fromPeak)) * MathF.PI / 2);
        float foot = DuneFoot + 2 + 12 * MathF.Sqrt(1 - across * across);
        if (y < top || y > foot || foot - y < 2 && (x + y) % 2 == 0) return 0;
        float down = (y - 3f) / (DuneFoot + 11), beyondCrest = (across - peak - MathF.Sin(down * 5.4f) * .2f - down * .3f) * DuneWidth / 2;
        float ripple = (y + (int)(MathF.Sin(x * .3f + shape) * 1.5f + x * .3f)) % 5 == 0 ? .25f : 0;
        if (y - top < 1) return Sand(.1f);
        if (beyondCrest > 0) return Sand(1.55f - ripple / 2);
        return Sand(beyondCrest > -1.5f || y - top < 2 ? 3 : 2.75f - MathF.Round(down * 4) * .2f - ripple);
    });

    /// <summary>A jar with a jackal's head for a lid.</summary>
    private static void Urn(Model m, float open)
    {
        m.Lathe("skin", 0, 0, -.08f, (0, 5), (6, 9), (14, 10.5f), (19, 7), (21, 6));
        m.Cone("sea", new(0, 12, 0), 1.6f, 10.6f, 11.1f, lit: .1f);
        m.Cone("stone", new(0, 21, 0), .4f, 4.6f, 4.6f, lit: -.8f);
        m.Bone(new Vector3(open * 12, 22 - open * 19, open * 7), 0, .5f, -open * 1.2f, () =>
        {
            m.Cone("gold", default, 1.2f, 6.6f, 5.6f);
            m.Ball("stone", new(0, 4.6f, 0), 4.2f, -.05f);
            m.Limb("stone", new(0, 4, 2), new(0, 3.4f, 8), 2.4f, 1.3f);
            foreach (int x in (int[])[-3, 3]) m.Limb("stone", new(x, 7, 0), new(x, 13, -1), 1.6f, .5f);
        });
    }

    private static void OilBowl(Canvas c)
    {
        c.Oval("wood", 3, 0, -2, 7, 4);
        c.Post("wood", 3.4f, -3, -1, 6, 14);
        c.Post("sea", 2.4f, -4, 8, 8, 2);
        c.Bowl(0, 13);
    }

    private static void WallBowl(Canvas c)
    {
        c.Map(-3, -11, "wwwwvv", ".wwvv.", ".wvu..", "..vu..", "..vu..", "..u...");
        c.Bowl(0, -5);
    }

    /// <summary>A barred hatch under the ceiling, and the day that falls through it.</summary>
    private static Picture CoalHole() => Picture.Of(34, 52, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x - 2, 25 - x), Math.Min(y, 15 - y));
        if (edge >= 0) return edge == 0 ? Picture.Solid | Palette.Ink : edge == 1 || x % 5 == 1 ? Tone("stone", 2) : Glow("blue", 4 - y * .05f);
        return y > 15 && x - (y - 15) / 4 is > 3 and < 25 and var ray && ray % 5 != 1 ? CaveParts.Veil(Palette.Of("blue", 4), (52 - y) / 80f) : 0;
    });

    /// <summary>The bars of a coal hole in the ceiling as the sun draws them on the floor, and the rays that come down to them.</summary>
    private static uint Daylight(int x, int y)
    {
        float along = x - y * .4f;
        if (along is < 0 or > 24 || along % 6 < 1.5f) return 0;
        return CaveParts.Veil(Palette.Of("gold", 4), y < 22 ? .01f + y * .005f : y is 29 or 30 ? .1f : .32f);
    }
}
