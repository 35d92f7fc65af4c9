using static Forge.Canvas;

namespace Forge;

/// <summary>How the salt comes in, and what is left of those who were in its way.</summary>
public sealed class SaltStoreChute() : Furnishing("SaltStore")
{
    private const int Half = 57;                                    // pixels

    private protected override void Furnish()
    {
        Hung("Chute", [new(null, 6, .6f, Chute)], Lamp with { radius = 5.4f });
        Hung("Door", Door);
        Hung("Shovels", Shovels);
    }

    /// <summary>It has been running since Tuesday. The foreman went to look for the lever.</summary>
    private static void Chute(Canvas c, float share)
    {
        c.Panel("wood", 1.4f, -Half, 0, 2 * Half, 56);
        for (int x = -Half; x < Half; x += 19) c.Post("wood", 2.8f, x, 0, 4, 58);
        c.Panel("wood", 2.8f, -Half - 1, 55, 2 * Half + 2, 5);
        c.Paint(-17, 38, 34, 19, (i, j) => Math.Min(i, 33 - i) < (18 - j) / 2 ? 0 : Tone("stone", Math.Min(i, 33 - i) < (18 - j) / 2 + 2 || j > 16 ? 3.4f : 2));
        c.Paint(-9, 34, 18, 7, (i, j) => Tone("stone", i is 0 or 17 || j == 0 ? 3 : .3f));
        c.Paint(-7, 22, 14, 18, (i, j) =>
            Math.Min(i, 13 - i) < 1 && (j + (int)(share * 6)) % 3 == 0 ? 0 : Salting.Salt(3.6f - (Noise.At(i, (j + (int)(share * 6)) % 6, 5) > .6f ? .9f : 0)));
        c.Heap(0, -5, Half + 1, 32, 1.1f);
        c.Line("stone", 3.4f, 17, 46, 25, 52, 2);
        c.Oval("red", 2.6f, 27, 54, 3, 3);
        Foreman(c, -27, 10);
        c.Lantern(40, 32);
    }

    /// <summary>His hat, his hand, and in it the lever's other half.</summary>
    private static void Foreman(Canvas c, int x, int y)
    {
        c.Map(x - 8, y + 3, "....WXXXXW....", "...WXYYXXXW...", "...WXXXXXXW...", "...rrrrrrrr...", ".WXXXXXXXXXXW.", "WWWWWWWWWWWWWW");
        c.Map(x + 48, y - 8, "....33.", "....33.", ".j.j33j", ".jijiij", ".iiiiij", "..iiii.", "..iiij.", "..bbbb.", "..abba.");
    }

    /// <summary>The way to the back of the store. It opens inwards.</summary>
    private static void Door(Canvas c)
    {
        c.Panel("wood", 2.6f, -22, 0, 44, 50);
        c.Box("stone", 0, -17, 0, 34, 45);
        c.Paint(-17, 0, 34, 36, (i, j) => j > 30 + Noise.Smooth(i / 5f, 0, 6) * 6 ? 0 : Salting.Salt(2.6f - i * .02f + (Noise.Cloud(i / 6f, j / 5f, 4) > .56f ? .4f : 0)));
        c.Heap(0, -5, 27, 15);
        c.Map(-8, 17, "j..j...", "jj.j.j.", "ijjj.jj", ".iijjj.", ".iiij..");
        c.Map(3, 13, "..j..j.", "j.jj.jj", "jj.jjji", ".jjjii.", "..jiii.");
    }

    private static void Shovels(Canvas c)
    {
        c.Panel("wood", 2.8f, -14, 46, 28, 3);
        foreach (var (x, low, wide) in new[] { (-8, 10, 8), (5, 22, 5) })
        {
            c.Line("wood", 3.4f, x, low + wide, x, 47, 2);
            c.Paint(x - wide / 2 + 1, low, wide, wide + 2, (i, j) => Math.Min(i, wide - 1 - i) < 1 - j ? 0 : Tone("stone", i < wide / 2 ? 3.4f : 2.4f));
            c.Box("wood", 4, x - 2, 44, 6, 2);
        }
    }
}
