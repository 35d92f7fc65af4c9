using static Forge.Canvas;

namespace Forge;

/// <summary>Bare brick, a furnace, coal and preserves.</summary>
public sealed class CellarRoom() : Furnishing("Cellar")
{
    private protected override void Furnish()
    {
        Floor(() => Floors.Flagstones(7, [0, 16, 32, 48, 64, 80, 96, 112, 128], 16, 30, "coat"));
        Wall(HouseSurfaces.Brickwork, left => Faces.BrickEnd("coat", left));
        Hung("Furnace", c =>
        {
            c.Line("stone", 2.4f, -58, 50, 54, 50, 5);
            foreach (int x in new[] { -58, 54 }) c.Post("stone", 2.6f, x, 0, 5, 52);
            c.Oval("red", 2.4f, 56, 26, 6, 6);
            c.Post("stone", 2.2f, -6, 40, 12, 20);
            c.Oval("stone", 2.6f, 0, 37, 24, 9);
            c.Post("stone", 2.2f, -24, -8, 48, 45);
            foreach (int y in new[] { -6, 20, 34 }) c.Paint(-24, y, 48, 2, (i, _) => Tone("stone", i % 5 == 2 ? 4.4f : 1.2f));
            c.Box("red", 0, -12, -2, 24, 18);
            c.Fire(0, -2, 22, 18);
            for (int x = -10; x < 12; x += 5) c.Box("stone", 1, x, -2, 2, 18);
            c.Oval("bone", 3.4f, 11, 28, 4, 4);
        }, Fire with { radius = 6 });
        Hung("Preserves", c =>
        {
            c.Rack(-32, -6, 64, 4, 13, y =>
            {
                for (int x = -28; x < 24; x += 10)
                {
                    c.Post(Shelves.Binding(x, y), 2, x, y, 7, 8);
                    c.Box("bone", 3, x, y + 8, 7, 2);
                }
            });
        });
        Hung("Steps", c => c.Stairs(0, -10, 44, 11, runner: "coat"));
        Hung("Chute", c =>
        {
            c.Window(0, 46, 26, 9);
            c.Paint(-13, 6, 26, 38, (i, j) => Tone("wood", Math.Min(i, 25 - i) < 2 ? 3.4f : i % 6 == 0 ? .6f : 1 + j / 30f));
            c.Model(0, -4, m =>
            {
                m.Stones("stone", 40, 24, 4.4f, 3);
                foreach (var lump in m.Parts) lump.Lit -= .35f;
            });
        }, Moon);
        Low("Coal", 1, 2, c =>
        {
            c.Block("wood", 2, 3, 4, 26, 9, 46);
            c.Paint(5, 15, 22, 44,
                (i, j) => Facet.At(i / 4f, j / 4f, 2, 16) is var lump && lump.Edge < .15f ? Tone("stone", 0) : Tone("stone", 1 + lump.Slope * 2));
            c.Line("wood", 3.6f, 16, 38, 24, 64, 2);
            c.Lantern(10, 14);
        }, Lamp);
        Low("Tub", 2, 1, c =>
        {
            c.Post("stone", 3, 5, 7, 26, 13);
            c.Oval("stone", 4, 18, 20, 13, 6);
            c.Oval("sea", 1.4f, 18, 20, 11, 4);
            c.Table("wood", 2, 36, 6, 24, 14, 8);
            foreach (int y in new[] { 27, 32 }) c.Block("wood", 3.4f, 38, y, 19, 3, 1);
            c.Panel("bone", 3, 42, 12, 11, 20);
            c.Candle(33, 10);
        }, Candle);
        Low("Bench", 2, 1, c =>
        {
            c.Table("wood", 2, 3, 4, 58, 14, 16);
            c.Map(8, 22, "cc4444444444444", "c.c44444444443.", "ccc3.3.3.3.3...");
            c.Map(30, 22, "44444", "33333", "..d..", "..d..", "..d..", "..c..");
            c.Lantern(50, 24);
        }, Lamp);
        Strewn("Coal", "..21....", ".2110.21", ".1100210", "21......", "10..21..");
        Strewn("Rat", "......l.l...", "....YYYYY.Z.", "hh.YYYYYYYYY", "..hXXXXXXX#h");
    }
}
