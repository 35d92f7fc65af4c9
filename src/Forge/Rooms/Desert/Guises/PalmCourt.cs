using static Forge.Canvas;
using static Forge.Sandwork;

namespace Forge;

/// <summary>The palm court of a grand hotel. There has been no water for some years, and the service hides it well.</summary>
public sealed class PalmCourt() : Furnishing("PalmCourt")
{
    private protected override void Furnish()
    {
        Tall(Palm, Lattice, Aspidistra);
        Low(Wicker, Tea, Cushions);
        Hung("Fountain", [new(null, 3, .36f, Fountain)], Lamp);
        Hung("Keys", Keys);
        Hung("Lantern", Lantern);
    }

    private static void Pot(Canvas c, string glaze)
    {
        c.Post(glaze, 2, 7, 3, 18, 12);
        c.Post(glaze, 2.8f, 5, 13, 22, 4);
        c.Box("bone", 2.6f, 8, 8, 15, 1);
    }

    private static void Palm(Canvas c)
    {
        Pot(c, "sea");
        c.Paint(13, 17, 5, 20, (i, j) => Tone("wood", (j + i / 2) % 4 == 0 ? 1.2f : 2.8f - i * .3f));
        c.Leaves(16, 33, 19, 2);
    }

    private static void Lattice(Canvas c)
    {
        c.Block("wood", 2.4f, 1, 3, 30, 40, 4);
        c.Paint(4, 12, 24, 28, (i, j) => (i + j) % 6 == 0 || (i - j + 60) % 6 == 0 ? Tone("wood", 3.6f) : Tone("blue", .8f));
        c.Panel("wood", 2.8f, 4, 5, 24, 6);
        c.Map(13, 27, "w..w");
    }

    private static void Aspidistra(Canvas c)
    {
        c.Block("wood", 2, 5, 3, 22, 4, 9);
        c.Post("wood", 2.8f, 13, 12, 6, 8);
        c.Post("blue", 2, 7, 19, 18, 10);
        c.Box("bone", 2.8f, 8, 24, 16, 1);
        for (int leaf = 0; leaf < 7; leaf++) c.Line("green", 2 + leaf % 3 * .6f, 15, 27, 3 + leaf * 4, 43 - Math.Abs(leaf - 3) * 3, 3);
    }

    /// <summary>A peacock chair.</summary>
    private static void Wicker(Canvas c)
    {
        c.Paint(2, 9, 28, 25, (i, j) => float.Hypot(i - 13.5f, (j - 11) * 1.02f) is var away && away > 14 ? 0
            : Tone("wood", away > 12 ? 3.6f : MathF.Atan2(j, i - 13.5f) * 9 % 1 < .35f ? 1.2f : 2.7f));
        c.Block("wood", 2.2f, 6, 4, 20, 6, 3);
        c.Oval("green", 2.2f, 16, 13, 10, 4);
    }

    /// <summary>Served at five. The spoons stand upright in it.</summary>
    private static void Tea(Canvas c)
    {
        foreach (int x in (int[])[7, 23]) c.Line("wood", 2.6f, x, 3, 30 - x, 15, 2);
        c.Oval("gold", 2.4f, 16, 17, 14, 6);
        c.Sculpt(13, 17, m => m.Lathe("stone", 0, 0, .2f, (0, 4), (5, 6), (10, 3), (13, 1)));
        foreach (int x in (int[])[21, 27])
        {
            c.Box("bone", 4, x - 2, 15, 5, 4);
            c.Paint(x - 2, 19, 5, 2, (_, _) => Sand(3));
            c.Box("stone", 4.6f, x, 20, 1, 6);
        }
    }

    private static void Cushions(Canvas c)
    {
        foreach (var (x, y, dye) in new[] { (11, 9, "vio"), (21, 11, "red"), (15, 18, "sea") })
        {
            c.Oval(dye, 2.2f, x, y, 10, 6);
            c.Oval("gold", 2.6f, x, y, 2, 1);
        }
    }

    /// <summary>Three mouths in glazed tiles, and what comes out of them runs day and night.</summary>
    private static void Fountain(Canvas c, float share)
    {
        c.Paint(-54, 2, 108, 56, (i, j) => j > 44 + 12 * MathF.Sin(i * MathF.PI / 36 % MathF.PI) ? 0 : i % 9 == 0 || j % 9 == 0 ? Tone("blue", .8f)
            : Tone((i / 9 + j / 9) % 2 == 0 ? "sea" : "blue", 2.2f + Noise.At(i / 9, j / 9) * .5f));
        for (int mouth = -36; mouth <= 36; mouth += 36)
        {
            c.Relief(mouth, 43, m => m.KingsHead(default, "bone"));
            c.Paint(mouth - 3, 10, 6, 27, (i, j) => i is 0 or 5 && j > 20 ? 0 : Sand((j + (int)MathF.Round(share * 6) + i * 2) % 6 < 2 ? 4 : 2.8f));
        }
        c.Block("bone", 2.6f, -58, -6, 116, 13, 6);
        for (int i = 0; i < 14; i++) c.Oval(i % 2 == 0 ? "sea" : "red", 2, -52 + i * 8, 0, 2, 3);
        foreach (int heap in (int[])[-36, 0, 36]) c.Drift(heap, 7, 16, 13);
        c.Drift(30, -8, 22, 12);
    }

    /// <summary>All guests are in. One of the keys is a finger.</summary>
    private static void Keys(Canvas c)
    {
        c.Panel("wood", 2.4f, -13, 20, 26, 32);
        string[] key = [".44", ".3.", ".3.", "434", "4.4", "444"], finger = [".m.", ".m.", "lml", ".m.", ".n."];
        for (int i = 0; i < 9; i++) c.Map(i % 3 * 8 - 10, 22 + i / 3 * 10, i == 4 ? finger : key);
    }

    private static void Lantern(Canvas c)
    {
        c.Line("gold", 2, 0, 10, 0, 16);
        c.Paint(-7, -9, 14, 19, (i, j) => MathF.Abs(i - 6.5f) is var away && away > 7 - MathF.Abs(j - 8) * .65f ? 0
            : j is 4 or 8 or 13 || away is > 2 and < 3 ? Tone("wood", 1) : Glow(away < 2 ? "blue" : j > 8 ? "sea" : "gold", 3.6f));
    }
}
