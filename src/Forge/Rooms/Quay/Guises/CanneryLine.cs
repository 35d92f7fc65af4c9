using Engine;
using static Forge.Canvas;

namespace Forge;

/// <summary>The packing line, and the clock by which it runs.</summary>
public sealed class CanneryLine() : Furnishing("Cannery")
{
    private const int Half = 56, Belt = 13, Spacing = 28;           // pixels

    private protected override void Furnish()
    {
        Hung("Line", [new(null, 8, 1.6f, Line)], new PieceLight(6, 0xf0eca0, 1.1f));
        Hung("Clock", Clock);
    }

    /// <summary>The machine replaced forty packers. It kept what it needed of them.</summary>
    private static void Line(Canvas c, float share)
    {
        for (int x = -Half + 4; x < Half; x += 26) c.Post("green", 1.6f, x, -4, 4, 14);
        c.Block("green", 2.2f, -Half, 36, 2 * Half, 21, 3);
        for (int x = -Half + 3; x < Half; x += 12) c.Box("stone", 4, x, 38, 1, 1);
        c.Panel("gold", 2.6f, -13, 46, 26, 9);
        c.Lay(Chandlery.Fish.Recoloured((_, _, _) => Palette.Of("wood", 1)), -6, 48);
        foreach (int x in (int[])[-42, 42]) c.Gauge(x, 49, 6, MathF.Sin(share * MathF.Tau + x) * .4f + .3f);
        foreach (int x in (int[])[-25, 25]) c.Paint(x - 6, 46, 12, 7, (i, j) => Math.Min(i, 11 - i) < 2 - j ? 0 : Glow("gold", j > 5 ? 2 : 3.6f));
        c.Box("stone", .4f, -Half + 2, Belt + 9, 2 * Half - 4, 27 - Belt);
        for (int i = -2; i < 3; i++)
        {
            int x = i * Spacing + (int)(share * Spacing) - 5;
            if (x is > -Half and < Half - 10) Tinned(c, x, isFull: x > -20);
        }
        foreach (int x in (int[])[-Spacing, 0, Spacing]) Arm(c, x, (int)(MathF.Max(0, MathF.Cos(share * MathF.Tau)) * 9));
        c.Paint(-Half, Belt - 4, 2 * Half, 5, (i, j) => Tone("stone", j == 4 ? 2.8f : (i - (int)(share * 8) + 8) % 8 < 2 ? .4f : 1.4f));
        for (int x = -Half + 6; x < Half; x += 13) c.Oval("gold", 2.2f, x, Belt - 6, 4, 4);
    }

    private static void Tinned(Canvas c, int x, bool isFull)
    {
        c.Post("stone", 3.2f, x, Belt + 1, 11, 7);
        c.Post("red", 2.2f, x, Belt + 2, 11, 4);
        c.Box(isFull ? "blue" : "stone", isFull ? 3 : 1, x + 1, Belt + 8, 9, 1);
    }

    /// <summary>Down with a fish, up without.</summary>
    private static void Arm(Canvas c, int x, int drop)
    {
        c.Oval("stone", .2f, x, 36, 6, 3);
        c.Post("bone", 3, x - 4, 34 - drop, 8, 4 + drop);
        c.Map(x - 4, 24 - drop, "..JIIH..", "..JIIH..", "..JIIH..", ".JJIIHH.", ".JIIIIH.", "JI.II.IH", "J..I..IH", "...I....");
        if (drop > 3) c.Map(x - 2, 22 - drop, "TUV", "UVV", ".V.");
    }

    /// <summary>Everybody's card is on the left, where one clocks in.</summary>
    private static void Clock(Canvas c)
    {
        c.Block("wood", 2.4f, -9, 14, 18, 40, 2);
        c.Oval("gold", 2.4f, 0, 44, 8, 8);
        c.Oval("bone", 3.4f, 0, 44, 6, 6);
        c.Line("stone", 0, 0, 44, 0, 48);
        c.Line("stone", 0, 0, 44, 3, 42);
        c.Box("stone", .3f, -4, 24, 8, 3);
        foreach (int side in Growths.Sides)
        {
            c.Panel("wood", 1.8f, side * 19 - 8, 14, 16, 38);
            for (int i = 0; i < 10; i++)
            {
                int x = side * 19 - 6 + i % 2 * 7, y = 16 + i / 2 * 7;
                c.Box("wood", 0, x, y, 5, 6);
                if (side < 0) c.Box("bone", 3.6f - i % 3 * .4f, x, y + 1, 5, 5);
            }
        }
    }
}
