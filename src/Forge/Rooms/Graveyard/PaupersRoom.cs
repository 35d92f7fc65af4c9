using static Forge.Canvas;

namespace Forge;

/// <summary>The parish buries in bulk: one pit, boxes that are used again, numbers for names, and lime.</summary>
public sealed class PaupersRoom() : Furnishing("Paupers")
{
    private const int PitWide = 7;

    private protected override void Furnish()
    {
        Low("Pit", PitWide, 2, Pit, Eerie with { radius = 5.5f, flicker = 0 });
        Low("Numbers", 4, 1, Numbers, Candle);
        Tall("Boxes", 2, 1, c =>
        {
            for (int box = 0; box < 3; box++) c.Coffin("wood", 2.4f + box * .3f, 4 + box * 5 % 8, 3 + box * 9, 50, isOpen: box == 2);
        });
        Low("Lime", 2, 1, Lime, Lamp);
        Flat("Mud", Greenery.Patch(420, 150, (x, y) => Greenery.Earth(x, y, 1.15f + Noise.Cloud(x / 20f, y / 6f, 3) * .5f), fray: 34));
        Strewn("Tag", ".lll.", "lm#ml", "lm#ml", ".lll.");
        Strewn("Lime", "..4.3..", ".34443.", "3.343.3", "..3....");
    }

    private static void Pit(Canvas c)
    {
        const int Width = PitWide * 32;
        for (int x = 24; x < Width; x += 44) c.Mound(x, 60, 24, 8 + x % 3 * 2, isFresh: true);
        c.Pit(0, 2, Width, 58);
        for (int body = 0; body < 8; body++)
        {
            var (x, y, shade) = (36 + body / 2 * 48 + body % 2 * 9, 33 - body % 2 * 17, -.2f - body % 3 * .06f);
            if (body is 2 or 7) c.Coffin("wood", 1.5f, x - 22, y - 6, 42, isOpen: body == 7);
            else c.Sculpt(x, y, m => m.Recumbent("ghoul", shade));
        }
        c.Skull(180, 17);
        for (int rung = 30; rung < 72; rung += 7) c.Box("wood", 3.4f, 103, rung, 12, 2);
        c.Post("wood", 3, 102, 26, 2, 48);
        c.Post("wood", 3, 114, 26, 2, 48);
        c.Spade(160, 58);
    }

    private static void Numbers(Canvas c)
    {
        c.Mound(40, 13, 39, 10, isFresh: false);
        c.Mound(92, 12, 35, 10, isFresh: true);
        for (int plot = 0; plot < 7; plot++) c.Laths(12 + plot * 17, 10 + plot % 2 * 6, lean: plot * 5 % 7 - 3);
        c.Candle(64, 5, 3);
    }

    private static void Lime(Canvas c)
    {
        c.Sack(13, 12);
        c.Sack(28, 14);
        c.Paint(22, 3, 36, 16, (i, j) => j > 15 - MathF.Abs(i - 17) * .85f + Noise.At(i / 2, 0, 1) * 2 ? 0 : Tone("stone", i < 18 ? 4.8f : 3.9f));
        c.Spade(42, 11);
        c.Lantern(57, 6);
    }
}
