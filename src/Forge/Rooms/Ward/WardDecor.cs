using static Forge.Canvas;
using static Forge.StationBook;

namespace Forge;

/// <summary>What lies on the floors and hangs on the walls of a hospital.</summary>
public sealed class WardDecor() : Family(Plumbing.Page)
{
    private const int Shapes = 3;                                   // of each large decal

    public override void Fill(Sketchbook book)
    {
        void Small(string name, params string[] rows) => book.Flat("Decor/Ward/Small/" + name, Picture.Map(rows));
        void Wall(string name, Action<Canvas> draw) => book.Flat("Decor/Ward/Wall/" + name, Drawn(draw).Trimmed());

        Small("Slippers", ".qq...qq.", "qrrq.qrrq", "qrrq.qrrq", "pllp.pllp", "pkkp.pkkp", ".pp...pp.");
        Small("Pills", ".bb......", "cddcc..m.", "clllcm...", ".ccc...lm");
        Small("Bulb", "..333...", ".34..3vu", ".3...3vu", "..3.3...", "4....3..");
        Small("Syringe", "3..333333.....", "3333IIH.333333", "3..333333.....");
        Small("Bandage", ".lml......", "lmkml..lll", "lmmmllll.q", ".lll......");
        Small("Dish", ".3333.333.", "3422232243", "342qq22243", ".33333333.");
        Small("Mask", "l........l", ".lIIIIIIl.", "..HHHHHH..", ".lIIIIIIl.", "l........l");
        Small("Thermometer", "......44", "....443.", "..4r3...", "rr3.....");
        book.Flat("Decor/Ward/Small/Glass", Litter.Glass);
        book.Flat("Decor/Ward/Small/Notes", Litter.Page);

        for (int shape = 1; shape <= Shapes; shape++)
        {
            book.Flat("Decor/Ward/Large/Sheet" + shape, Sheet(shape));
            book.Flat("Decor/Ward/Large/Mopped" + shape, Mopped(shape));
        }

        Wall("FeverChart", FeverChart);
        Wall("EyeChart", EyeChart);
        Wall("Lungs", Lungs);
        Wall("Bellows", Bellows);
        Wall("Aprons", Aprons);
        Wall("Basin", Basin);
        Wall("Radiator", Radiator);
        Wall("Cylinders", Cylinders);
    }

    /// <summary>A dropped sheet in folds; the third is stained.</summary>
    private static Picture Sheet(int shape) => Picture.Of(40 + shape * 6, 32, (x, y) =>
    {
        float slanted = x - y * (shape - 2.4f) * .4f, fold = MathF.Sin(slanted * .42f + Noise.Smooth(x / 11f, y / 8f, shape) * 6);
        float inside = MathF.Min(MathF.Min(x - 3 - y * .15f, 36 + shape * 6 - x - (31 - y) * .2f), MathF.Min(y - 3, 28 - y)) + fold * 1.6f;
        if (inside < 0) return 0;
        bool isStain = shape == Shapes && float.Hypot(x - 30, (y - 15) * 1.4f) < Noise.Cloud(x / 4f, y / 4f, 2) * 16;
        return inside < 1 ? Tone("stone", .6f) : isStain ? Tone("red", 1 + fold * .3f) : Plumbing.White(2.5f + MathF.Round(fold) * .4f);
    });

    /// <summary>The wet arcs of a mop.</summary>
    private static Picture Mopped(int shape)
    {
        var wet = Decals.Puddle(60 + shape * 14, 54 - shape * 4, shape * 5);
        return Picture.Of(wet.Width, wet.Height, (x, y) => float.Hypot(x - wet.Width / 2, y - wet.Height * 1.3f) % 9 < 1.4f ? 0 : wet[x, y]);
    }

    internal static void FeverChart(Canvas c)
    {
        c.Panel("wood", 2.4f, -11, 18, 22, 24);
        c.Paint(-9, 20, 18, 19, (i, j) => Tone("bone", i % 4 == 3 || j % 4 == 3 ? 2.4f : 3.1f));
        for (int i = 0; i < 5; i++) c.Line("red", 2.6f, -9 + i * 3, 22 + i * 2 + i % 2 * 6, -6 + i * 3, 24 + i * 2 + (i + 1) % 2 * 6);
        c.Box("gold", 3, -3, 39, 6, 3);
    }

    /// <summary>Its largest sign looks back.</summary>
    internal static void EyeChart(Canvas c)
    {
        c.Panel("bone", 3.2f, -10, 12, 20, 32);
        c.Map(-6, 34, "...######...", ".##.rrrr.##.", "#...r##r...#", ".##.rrrr.##.", "...######...");
        c.Map(-7, 15, "###..#.#..###.", "#....###..#.#.", "###..#.#..#...", "..............", "##.#..##.#.##.", "#..##.#..#..#.", "..............",
            "#.#.##.#.#.#.#", "..............", ".#.#.#.#.#.#..");
    }

    /// <summary>A teaching plate with one lung too many.</summary>
    internal static void Lungs(Canvas c)
    {
        c.Panel("bone", 2.6f, -14, 14, 28, 28);
        foreach (int y in (int[])[12, 41]) c.Panel("wood", 2, -16, y, 32, 3);
        foreach (var (x, y) in new[] { (-7, 28), (7, 28), (0, 22) })
        {
            c.Oval("red", 2.5f, x, y, 4, 6);
            c.Line("blue", 2, 0, 35, x, y);
        }
        c.Box("blue", 2, -1, 34, 2, 6);
    }

    private static void Bellows(Canvas c)
    {
        c.Post("gold", 2, -1, 34, 3, 10);
        c.Paint(-9, 14, 18, 20, (i, j) => Math.Min(i, 17 - i) < Math.Abs(j % 5 - 2) ? 0 : Tone("wood", (j % 5 > 2 ? 2.6f : 1.3f) + (i < 6 ? .5f : 0)));
        foreach (int y in (int[])[11, 33]) c.Panel("gold", 2.4f, -11, y, 22, 4);
    }

    internal static void Aprons(Canvas c)
    {
        c.Panel("wood", 2.4f, -18, 40, 36, 3);
        foreach (var (x, ramp) in new[] { (-9, "sea"), (9, "wood") })
        {
            c.Paint(x - 8, 12, 16, 24, (i, j) => Math.Min(i, 15 - i) < Math.Min(4, j - 14) ? 0 : Tone(ramp, j == 14 ? 1 : 2.3f + MathF.Sin(i * 1.1f) * .4f));
            c.Map(x - 4, 36, "...11...", "..1..1..", ".1....1.", "1......1");
            c.Map(x - 3, 15, ".qq..", "qqqq.", ".qq.q", ".q...", ".q...");
        }
    }

    internal static void Basin(Canvas c)
    {
        c.Panel("gold", 2, -8, 25, 16, 18);
        c.Paint(-6, 27, 12, 14, (i, j) => Tone("blue", (i + j) % 11 < 2 ? 4 : 2.4f));
        c.Post("stone", 3.8f, -3, 0, 7, 12);
        c.Oval("stone", 4, 0, 14, 12, 6);
        c.Oval("stone", 4.8f, 0, 17, 13, 5);
        c.Oval("red", 1.4f, 0, 17, 9, 3);
        c.Map(-5, 20, "www.....www", ".v.......v.", ".v.......v.");
    }

    internal static void Radiator(Canvas c)
    {
        c.LyingPipe(-20, 3, 40);
        for (int x = -17; x < 17; x += 5) c.Post("sea", 2, x, 0, 4, 24);
        c.Valve(20, 12, 3);
    }

    internal static void Cylinders(Canvas c)
    {
        foreach (var (x, ramp, height) in new[] { (-7, "blue", 30), (6, "green", 25) })
        {
            c.Oval(ramp, 2.2f, x, height, 5, 5);
            c.Post(ramp, 2.1f, x - 5, 0, 10, height);
            c.Post("bone", 3, x - 5, height - 8, 10, 3);
            c.Valve(x, height + 7, 3);
        }
    }
}
