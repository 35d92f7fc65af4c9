using static Forge.Canvas;
using static Forge.StationBook;

namespace Forge;

/// <summary>The orchestra's room. It has stopped waiting for the players.</summary>
public sealed class BandRoom() : Furnishing("BandRoom")
{
    private protected override void Furnish()
    {
        Hung("Organ", [new(null, 4, 1, Organ)], Candle with { radius = 5.5f });
        Hung("Fiddles", Fiddles, Lamp);
        Tall("Harp", 1, 1, Harp);
        Low("Desk", 1, 1, Desk);
        Low("Cello", 1, 1, Cello);
        Low("Tuba", 1, 1, Tuba);
        Strewn("Baton", "....ooo", "nnnn...");
        Strewn("Sheet", "nnnnnnn", "kkk#kkn", "nn##nnn", "kkkkk#n", "nnnn##n");
        Strewn("String", "3...33.", ".3.3..3", "..3...3", "....33.");
    }

    /// <summary>Its pipes have mouths, as all pipes do, and its keys are teeth.</summary>
    private static void Organ(Canvas c, float time)
    {
        for (int i = -7; i <= 7; i++)
        {
            int far = Math.Abs(i), x = i * 8 - 3, high = 40 - far % 4 * 6 + (far > 3 ? 6 : 0), open = 1 + (int)(1.5f + 1.5f * MathF.Sin((time + i * .37f) * MathF.Tau));
            c.Post(far % 4 == 0 ? "gold" : "stone", far % 4 == 0 ? 2.4f : 3, x, 20, 7, high);
            c.Oval("stone", 1, x + 4, 20 + high, 3, 2);
            c.Paint(x, 27, 7, 3 + open, (a, b) => b == 0 || b == 2 + open ? Tone("red", 2.8f) : a is 0 or 6 ? Tone("red", 2) : b == 1 + open ? Tone("bone", 3.6f) : Tone("red", 0));
        }
        c.Block("wood", 1.8f, -62, 12, 124, 10, 2);
        c.Block("wood", 2.2f, -26, -6, 52, 18, 8);
        c.Paint(-22, 4, 44, 8, (i, j) => Tone("bone", i % 4 == 3 ? .6f : j == 0 ? 2.4f : 3.7f));
        c.Paint(-23, 12, 46, 2, (_, _) => Tone("red", 2.8f));
        foreach (int x in (int[])[-40, 40]) c.Candle(x, 22, 5);
    }

    private static void Fiddles(Canvas c)
    {
        int x = -40;
        for (int size = 4; size < 9; size++)
        {
            c.Post("wood", 1, x - 1, 30, 2, 14 + size * 2);
            c.Oval("wood", 3, x, 30 - size, size + 1, size + 1);
            c.Oval("wood", 3.2f, x, 32 + size / 2, size, size);
            foreach (int side in Growths.Sides) c.Box("stone", 0, x + side * size / 2, 28 - size / 2, 1, size);
            x += size * 2 + 5;
        }
    }

    /// <summary>Strung with hair, which has gone on growing.</summary>
    private static void Harp(Canvas c)
    {
        c.Block("wood", 2, 4, 4, 17, 3, 6);
        for (int i = 0; i < 7; i++) c.Line("stone", 4 - i % 2, 10 + i * 2, 10 + i * 5, 10 + i * 2, 52 - i, 1);
        for (int i = 0; i < 4; i++) c.Line("stone", 4 - i % 2, 22 + i * 2, 4 + i % 2 * 2, 23 + i, 38, 1);
        c.Line("wood", 3.2f, 9, 11, 24, 44, 4);
        c.Post("gold", 2.4f, 5, 11, 4, 42);
        for (int i = 0; i < 22; i++) c.Box("gold", i % 4 == 0 ? 1.4f : 2.6f, 5 + i, 52 - (int)(MathF.Sin(i * .28f) * 3) - i / 4, 1, 4);
        c.Oval("gold", 3, 7, 56, 4, 4);
    }

    private static void Desk(Canvas c)
    {
        foreach (int x in (int[])[8, 23]) c.Line("stone", 2.4f, x, 4, 15, 10, 2);
        c.Post("stone", 2.4f, 15, 6, 2, 12);
        c.Panel("wood", 2, 5, 14, 22, 13);
        c.Paint(7, 16, 18, 10, (i, j) => i == 9 || j % 3 == 1 ? Tone("coat", 2) : Tone("bone", 3.2f));
    }

    private static void Cello(Canvas c)
    {
        c.Chair(16, 4, "blue");
        c.Post("wood", 1.2f, 17, 18, 2, 18);
        c.Oval("wood", 3, 18, 20, 6, 5);
        c.Oval("wood", 3, 18, 12, 8, 7);
        c.Box("wood", 1.4f, 17, 7, 2, 19);
        foreach (int x in (int[])[13, 22]) c.Box("stone", 0, x, 12, 1, 5);
        c.Box("wood", 4, 16, 35, 4, 3);
    }

    /// <summary>The neighbours have put a pillow into it.</summary>
    private static void Tuba(Canvas c)
    {
        c.Chair(16, 4, "blue");
        c.Oval("gold", 1.6f, 12, 15, 7, 7);
        c.Oval("blue", 1, 12, 15, 4, 4);
        c.Paint(9, 9, 20, 18, (i, j) => MathF.Abs(i - 10.5f) > 2 + j * j * .024f ? 0 : Tone("gold", 2.7f - i * .07f));
        c.Oval("gold", 2.8f, 19, 27, 10, 5);
        c.Oval("bone", 3, 19, 28, 8, 4);
        c.Box("bone", 1.6f, 15, 28, 8, 1);
    }
}
