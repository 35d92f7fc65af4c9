using static Forge.Canvas;

namespace Forge;

/// <summary>What stands along the wall of the flower garden: the glasshouse, and the stall that sells what grows in it.</summary>
public sealed class WreathGardenGlass() : Furnishing("WreathGarden")
{
    private protected override void Furnish()
    {
        Hung("Palm", Palm, Eerie with { strength = 1 });
        Hung("Stall", Stall, Candle);
    }

    /// <summary>The prize lily has had its gardener. His hat is on the hook.</summary>
    private static void Palm(Canvas c)
    {
        static bool IsInside(int i, int j) => j < 38 || float.Hypot((i - 44) / 44f, (j - 38) / 32f) < 1;
        c.Paint(-44, 2, 89, 72, (i, j) => IsInside(i, j) ? Greenery.Yew(i, -j, 1 + j / 60f) : 0);
        c.Post("red", 2.2f, -11, 8, 22, 9);
        c.Post("red", 2.8f, -13, 16, 26, 3);
        c.Post("green", 2.6f, -3, 19, 6, 14);
        foreach (int side in (int[])[-1, 1])
            for (int leaf = 0; leaf < 3; leaf++) c.Line("green", 3 + leaf % 2 * .5f, side * 2, 20 + leaf * 3, side * (26 - leaf * 5), 17 + leaf * 8, 3);
        for (int petal = -3; petal <= 3; petal++)
            c.Paint(-24, 30, 48, 32, (i, j) =>
            {
                float up = j / 30f, at = (i - 23.5f - petal * 6.5f * up * (1 + up * .3f)) / (2 + 6 * MathF.Sin(MathF.Min(1, up * 1.1f) * 2.6f));
                return MathF.Abs(at) > 1 || up > 1 - MathF.Abs(petal) * .1f ? 0 : Tone("bone", MathF.Abs(at) > .7f ? 2.2f : at < 0 ? 3.8f : 3.2f);
            });
        c.Oval("red", 1.4f, 0, 51, 13, 5);
        foreach (int x in (int[])[-6, 3])
        {
            c.Box("coat", 2.6f, x, 50, 4, 10);
            c.Panel("wood", 1.8f, x - 1, 58, 6, 6);
            c.Box("wood", 3, x - 1 - x / 3, 63, 8, 3);
        }
        c.Paint(-46, 0, 93, 77, (i, j) =>
        {
            bool isGlass = IsInside(i - 2, j - 2), isRim = !isGlass && (IsInside(i - 4, j - 2) || IsInside(i, j - 2) || IsInside(i - 2, j - 4));
            if (isRim || isGlass && (i - 1) % 18 == 0 && (i < 28 || i > 64 || j > 64) || j is 38 or 39 && i is > 1 and < 91 && (i < 22 || i > 70)) return Tone("bone", 3.6f);
            return isGlass && (i + j) % 37 < 3 ? CaveParts.Veil(Palette.Of("sea", 4), .45f) : 0;
        });
        c.Block("red", 1.4f, -46, -4, 92, 7, 3);
    }

    /// <summary>Fresh today: lilies, roses, hands.</summary>
    private static void Stall(Canvas c)
    {
        c.Box("wood", .4f, -26, 0, 52, 46);
        foreach (int x in (int[])[-28, 25]) c.Post("wood", 2.8f, x, -2, 3, 54);
        c.Lay(Memorials.Wreath("bone"), -20, 24);
        c.Lay(Memorials.Wreath("red"), 3, 24);
        c.Block("wood", 2.4f, -28, -3, 56, 10, 5);
        for (int pail = 0; pail < 3; pail++)
        {
            int x = -18 + pail * 18;
            c.Post("blue", 2.4f, x - 6, 8, 12, 9);
            string[] bunch = pail switch
            {
                0 => ["..n...n...", ".non.non.n", "..n.nnn.no", ".C.non..Cn", "..C.C..C.."],
                1 => [".rs..rr...", "rsrr.rsr.r", ".rr.rrr.rs", "..C.rr.Crr", "..C.C..C.."],
                _ => ["h.h.h.h.h.", "hihihihihi", "ihihiihihi", ".iii..iii.", ".hih..hih.", "..hh...hh."],
            };
            c.Map(x - 5, 16, bunch);
        }
        c.Paint(-31, 44, 62, 15, (i, j) => j < 4 && (i % 8 is 0 or 7 || j == 0 && i % 8 is 1 or 6) ? 0 : Tone(i / 8 % 2 == 0 ? "red" : "bone", j > 12 ? 3 : j < 4 ? 1.9f : 2.5f));
    }
}
