using static Forge.Canvas;

namespace Forge;

/// <summary>What stands along the white fence: a kennel, and the leads of all who are still taken for walks.</summary>
public sealed class PetPlotKennel() : Furnishing("PetPlot")
{
    private protected override void Furnish()
    {
        Hung("Kennel", [new(null, 6, .6f, Kennel)], Lamp);
        Hung("Leads", [new(null, 6, 1.2f, Leads)], Moon);
    }

    /// <summary>For one dog.</summary>
    private static void Kennel(Canvas c, float share)
    {
        float wag = MathF.Sin(share * MathF.Tau);
        c.Block("wood", 2.4f, -56, -4, 112, 32, 1);
        for (int x = -48; x < 56; x += 8) c.Box("wood", 1.2f, x, -4, 1, 32);
        Hole(c, -40, 11);
        c.Paint(-50, 0, 20, 12, (i, j) => float.Hypot((i - 9.5f) / 9, (j - 4) / 8f) > 1 ? 0 : Tone("wood", 1.6f + j * .12f));
        c.Map(-44, 1, "..###..", ".#####.", "..###..", "...r...", "...r...");
        foreach (int x in (int[])[-45, -36]) c.Paint(x, 10, 2, 2, (_, _) => Glow("gold", 4));
        foreach (int x in (int[])[-14, 8])
        {
            c.Panel("bone", 2.6f, x - 8, 6, 17, 14);
            c.Paint(x - 6, 8, 13, 10, (i, j) => j > 7 ? Tone("wood", 0) : Tone("wood", (i + j * 2) % 5 == 0 ? 1.2f : 2.1f));
            c.Box("bone", 2.6f, x, 8, 1, 10);
        }
        Hole(c, 42, 7);
        for (int joint = 0; joint < 14; joint++)
            c.Oval("wood", 2.6f - joint % 3 * .2f, 42 + (int)(wag * joint * joint * .05f), 4 + joint * 2, 4 - joint / 5, 4 - joint / 5);
        c.Paint(-62, 27, 124, 25, (i, j) =>
        {
            int end = Math.Min(i, 123 - i);
            return end < j * .35f ? 0 : Tone("red", j > 22 ? 3.2f : j % 6 == 0 ? .8f : (i + j / 6 * 5) % 10 == 0 ? 1.2f : 2.2f - j % 6 * .08f);
        });
        c.Panel("bone", 3, -26, 32, 52, 9);
        c.Inscription("wood", 1, -22, 35, 44, 1);
        c.Lantern(59, 8);
        c.Post("blue", 2.4f, -62, -8, 14, 5);
        c.Oval("blue", 3, -55, -3, 7, 2);
    }

    private static void Hole(Canvas c, int x, int half) => c.Paint(x - half, -3, 2 * half, 26, (i, j) =>
        float.Hypot(i - half + .5f, Math.Max(0, j - 25 + half)) > half ? 0 : Tone("wood", 0));

    /// <summary>The last one pulls.</summary>
    private static void Leads(Canvas c, float share)
    {
        c.Panel("wood", 2.8f, -30, 44, 60, 7);
        string[] leathers = ["red", "wood", "blue", "green"];
        for (int hook = 0; hook < 5; hook++)
        {
            int x = -24 + hook * 11;
            c.Box("gold", 3, x, 43, 2, 4);
            if (hook == 3) continue;
            string leather = leathers[hook % 4];
            if (hook < 4)
            {
                c.Line(leather, 2.8f, x, 42, x - 2, 22, 1);
                c.Line(leather, 2.2f, x + 1, 42, x + 3, 22, 1);
                c.Oval(leather, 2.8f, x + 1, 18, 4, 4);
                c.Oval("wood", .3f, x + 1, 18, 2, 2);
                continue;
            }
            int pull = (int)MathF.Round(MathF.Sin(share * MathF.Tau * 2));
            c.Line("red", 3, x, 42, -4 + pull, 10);
            c.Oval("red", 3, -8 + pull, 8, 5, 5);
            c.Oval("wood", .3f, -8 + pull, 8, 3, 3);
            c.Box("gold", 3.4f, -9 + pull, 1, 2, 3);
        }
    }
}
