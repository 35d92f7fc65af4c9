using System.Numerics;
using static Forge.Canvas;

namespace Forge;

public sealed partial class CellarRoom
{
    /// <summary>Seven of its ducts warm the house. The eighth stokes.</summary>
    private static void Furnace(Canvas c)
    {
        for (int arm = 3; arm >= 0; arm--)
            foreach (int side in Growths.Sides)
            {
                var from = new Vector2(side * (5 + arm * 6), 40 - arm * 4);
                if (side < 0 || arm < 3) Duct(c, from, new(side * (13 + arm * 19), 32 + arm * 4), new(side * (11 + arm * 18), 57));
                else Duct(c, from, new(66, 62), new(66, 22));
            }
        c.Post("wood", 3, 65, 6, 2, 16);
        c.Paint(60, -6, 12, 13, (i, j) => j > 9 && i is < 2 or > 9 ? 0 : Tone("stone", j < 6 ? Noise.At(i / 2, j / 2) * 1.6f : i < 2 ? 4 : 2.8f));
        c.Oval("stone", 2, 0, 25, 30, 21);
        c.Post("stone", 2.1f, -30, 0, 60, 25);
        foreach (int y in (int[])[0, 23, 34]) c.Paint(-29, y, 58, 2, (i, _) => Tone("stone", i % 6 == 2 ? 4.2f : 1.1f));
        c.Panel("stone", 2.6f, -17, 2, 34, 20);
        c.Box("red", 0, -14, 4, 28, 16);
        c.Fire(0, 4, 26, 17);
        for (int x = -12; x < 14; x += 5) c.Box("stone", .8f, x, 4, 2, 16);
        c.Gauge(0, 32, 7, -.4f);
        c.Valve(21, 29, 4);
    }

    /// <summary>A lagged pipe with iron bands that bends towards a point on its way.</summary>
    private static void Duct(Canvas c, Vector2 from, Vector2 bend, Vector2 to)
    {
        foreach (var (radius, lift, step) in (ReadOnlySpan<(float, int, float)>)[(6.6f, 0, -1), (5.4f, 0, 1.1f), (4, 1, 1.9f), (1.8f, 2, 2.6f)])
            for (float way = 0; way <= 1; way += .02f)
            {
                var at = Vector2.Lerp(Vector2.Lerp(from, bend, way), Vector2.Lerp(bend, to, way), way);
                bool isBand = way % .3f > .2f;
                c.Paint((int)at.X - 8, (int)at.Y - 8 + lift, 16, 16, (i, j) => float.Hypot(i - 7.5f, j - 7.5f) > radius - way ? 0
                    : step < 0 ? Picture.Solid | Palette.Ink : Tone(isBand ? "wood" : "stone", isBand ? step : step + 1.4f));
            }
        if (to.Y > 50) c.Panel("stone", 2.8f, (int)to.X - 7, 57, 14, 4);
    }
}
