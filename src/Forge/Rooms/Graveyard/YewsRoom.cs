using static Forge.Canvas;

namespace Forge;

/// <summary>The yew walk. The gardener has clipped what he dreamt of, and left his ladder and his shears.</summary>
public sealed class YewsRoom() : Furnishing("Yews")
{
    private protected override void Furnish()
    {
        Tall("Topiary", 2, 1, Topiary, Eerie);
        Low("Bench", 2, 1, Bench, Lamp);
        Tall("Ladder", 1, 1, Ladder);
        Hung("Arbour", Arbour, Moon);
        Flat("Round", Inlays.Round(150, 110, (away, turn) => away is > .86f and < .94f || away < .16f || turn * 8 % 1 < .07f && away < .9f
            ? Tone("ghoul", 1.2f + Noise.At((int)(turn * 40), (int)(away * 9), 2) * .5f) : 0));
        Strewn("Shears", "3.....3", ".3...3.", "..3.3..", "...4...", "..c.c..", ".d...d.");
        Strewn("Clippings", ".C..D..C.", "BC.CC.CB.", "..C..D..C", ".BB.CB.B.");
    }

    /// <summary>A head with arms below it.</summary>
    private static void Topiary(Canvas c)
    {
        c.Block("ghoul", 1.8f, 14, 3, 36, 7, 8);
        for (int arm = -2; arm <= 2; arm++)
            for (int joint = 7; joint >= 0; joint--)
                c.Bush(32 + arm * (4 + joint * 3 / 2), 34 - joint * 3 + (joint > 5 ? (joint - 5) * 3 * Math.Abs(arm) : 0), 5 - joint / 3, 5 - joint / 3);
        c.Bush(32, 49, 15, 17);
        foreach (int x in (int[])[23, 36]) c.Paint(x, 41, 5, 3, (i, _) => i == 2 ? Tone("green", 0) : Glow("gold", 3));
    }

    private static void Bench(Canvas c)
    {
        foreach (int x in (int[])[5, 55]) c.Post("stone", 2.4f, x, 4, 4, 30);
        for (int slat = 0; slat < 2; slat++) c.Panel("wood", 2.8f, 3, 24 + slat * 6, 58, 5);
        c.Block("wood", 2.4f, 3, 11, 58, 3, 7);
        c.Panel("gold", 3, 26, 30, 12, 4);
        c.Lantern(49, 16);
        c.Posy(15, 15);
    }

    private static void Ladder(Canvas c)
    {
        c.Post("wood", 2, 12, 6, 5, 10);
        foreach (var (up, size) in new[] { (22, 13), (38, 10), (51, 7) }) c.Bush(14, up, size, size - 2);
        for (int rung = 0; rung < 6; rung++) c.Box("wood", 4, 21 - rung, 8 + rung * 6, 9, 1);
        c.Line("wood", 3.4f, 21, 3, 15, 43, 2);
        c.Line("wood", 3, 29, 3, 23, 43, 2);
    }

    private static void Arbour(Canvas c)
    {
        c.Paint(-22, 0, 44, 50, (i, j) => Greenery.Yew(i, -j, .5f));
        for (int ball = 0; ball <= 12; ball++)
        {
            float turn = (ball % 2 == 0 ? ball / 2 : 12 - ball / 2) * MathF.PI / 12;
            c.Bush((int)(MathF.Cos(turn) * 29), 8 + (int)(MathF.Sin(turn) * 46), 10, 11);
        }
        c.Block("ghoul", 2, -10, -3, 20, 6, 3);
        c.Sculpt(0, 7, m => m.Praying("stone", 38, .22f, bow: 1));
    }
}
