using static Forge.Canvas;

namespace Forge;

/// <summary>The photographer's floor, his lamps and what he hung up to dry.</summary>
public sealed class DarkroomShell() : Furnishing("Darkroom")
{
    private const uint Black = Picture.Solid | Palette.Ink;
    private static readonly Engine.PieceLight Safelight = new(5, 0xff6a50, 1.1f);

    private protected override void Furnish()
    {
        Floor(() => HouseSurfaces.Tiles("coat", "red"));
        Flat("Cloth", Greenery.Patch(112, 62, (x, y) => Tone("stone", .7f + MathF.Sin(x * .2f + y * .12f) * .3f), fray: 5));
        Hung("Prints", Prints, Safelight);
        Hung("Enlargement", Enlargement);
        Hung("Lamp", Lantern);
        Strewn("Print", "lmmmmm", "m1111m", "m1221m", "mmmmml");
        Strewn("Clip", "ee..", "deee", "ee..");
        Strewn("Bulb", ".343.", "34543", ".343.", "..v..");
    }

    /// <summary>The same five men before the same tent. Somebody stands behind them, nearer each evening, and there are not always five.</summary>
    private static void Prints(Canvas c)
    {
        for (int x = -68; x < 68; x++) c.Box("bone", 2.4f, x, 54 - (68 * 68 - x * x) / 1200, 1, 1);
        for (int print = 0; print < 5; print++)
        {
            int x = print * 27 - 67, y = 17 + Math.Abs(print - 2), half = 1 + print, high = 5 + print * 4;
            c.Panel("bone", 4, x, y, 25, 31);
            c.Paint(x + 2, y + 6, 21, 23, (i, j) => Tone("stone", j < 7 ? 2.6f : Math.Abs(i - 14) < (18 - j) * .6f ? 3.4f : 4.3f));
            c.Paint(x + 9 - half, y + 12 - print, 2 * half + 1, high, (i, j) => MathF.Abs(i - half) > half * (1.15f - j * .5f / high) ? 0 : Black);
            if (print > 1) c.Map(x + 8, y + 9 - print + high, "5.5");
            for (int man = 0; man < 5 - print; man++) c.Map(x + 3 + man * 4, y + 7, "555", ".4.", "000", "000", "0.0", "0.0");
            c.Box("wood", 4, x + 12, y + 28, 2, 6);
        }
    }

    /// <summary>The last one again, larger. He has taken hold of the paper.</summary>
    private static void Enlargement(Canvas c)
    {
        c.Panel("bone", 4, -23, 12, 46, 44);
        c.Paint(-20, 16, 40, 37, (i, j) =>
        {
            float x = i - 21.5f;
            bool isHead = float.Hypot(x / 7, (j - 24) / 9f) < 1, isCoat = MathF.Abs(x) < 17 - j * .55f, isTent = Math.Abs(i - 8) < (26 - j) * .5f;
            return isHead || isCoat ? Black : Tone("stone", j < 9 ? 2.6f : isTent ? 3.2f : 4.2f);
        });
        foreach (int x in (int[])[-2, 3]) c.Box("bone", 4, x, 41, 2, 1);
        foreach (int hand in (int[])[-17, 6])
            for (int finger = 0; finger < 4; finger++)
            {
                int high = 9 - Math.Abs(finger * 2 - 3);
                c.Post("ghoul", 2.2f, hand + finger * 3, 9, 2, high + 3);
                c.Box("ghoul", 4, hand + finger * 3, 10 + high, 2, 2);
            }
        foreach (int x in (int[])[-18, 16]) c.Box("wood", 4, x, 53, 2, 6);
    }

    private static void Lantern(Canvas c)
    {
        c.Line("stone", 2.6f, 0, 10, 0, 15);
        c.Paint(-6, -8, 12, 18, (i, j) => j is < 3 or > 14 || i is 0 or 11 ? Tone("stone", 2.6f - i * .1f) : Glow("red", 4 - MathF.Abs(i - 5.5f) * .3f));
    }
}
