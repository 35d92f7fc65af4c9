using static Forge.Canvas;

namespace Forge;

/// <summary>Where the house keeps its applause.</summary>
public sealed class Claque() : Furnishing("Claque", Stagecraft.Page)
{
    private const int Pairs = 4, Apart = 20;                        // pixels

    private protected override void Furnish()
    {
        Hung("Applause", [new(null, 6, .6f, Applause)], Stagecraft.Limelight);
        Low("Gloves", 1, 1, Gloves);
    }

    /// <summary>Two rows of gloves that clap as long as somebody is there. One hand wears none.</summary>
    private static void Applause(Canvas c, float time)
    {
        c.Panel("gold", 2.2f, -45, 3, 90, 56);
        c.Paint(-42, 6, 84, 50, (i, j) => Tone("red", .7f + Stagecraft.Fold(i, j) * .3f));
        c.Bulbs(-39, 58, 12, 7);
        for (int row = 0; row < 2; row++)
        {
            int low = 11 + row * 23;
            c.Box("gold", 2, -42, low, 84, 2);
            for (int pair = 0; pair < Pairs; pair++)
            {
                int x = -30 + pair * Apart, gap = (int)MathF.Round(1.5f + 1.5f * MathF.Cos((time + (pair + row) % 2 * .5f) * MathF.Tau));
                bool isBare = row == 0 && pair == 2;
                foreach (int side in Growths.Sides) Hand(c, x, low, side, gap, isBare && side > 0);
            }
        }
    }

    private static void Hand(Canvas c, int x, int y, int side, int gap, bool isBare)
    {
        var glove = Picture.Map(".no.....", "nnoo.no.", "nnoonnoo", "nnoonnoo", "nnoonnoo", "nnoooooo", "mnoooooo", "mnnoooo.", ".mnnoo..", "..mnn...", "..rrr...", "..qqq...");
        if (isBare) glove = Picture.Map(".ij.....", "iijj.ij.", "hijjiijj", "hijjiijj", "hijjiijj", "hijjjjjj", "hijjjjjj", "hiijjjj.", ".hiijj..", "..hii...", "..hii...", "..hhh...");
        c.Lay(side < 0 ? glove : glove.Flipped(), side < 0 ? x - 8 - gap : x + gap, y + 1);
    }

    /// <summary>They dry on wooden hands.</summary>
    private static void Gloves(Canvas c)
    {
        c.Block("wood", 2, 2, 3, 28, 5, 9);
        foreach (int x in (int[])[4, 13, 22]) c.Map(x, 11, ".n.n.n", ".n.n.n", ".nonon", "nnonon", "nnoooo", ".noooo", ".noooo", "..noo.", "..rqr.", "..de..", "..de..");
    }
}
