using Engine;
using static Forge.Canvas;
using static Forge.StallBook;

namespace Forge;

/// <summary>Marrowick's kiosk of green iron. He stands between "Kiosk" and "KioskFront", whose shutter has three ways to open.</summary>
public sealed class KioskBooth() : Family(Page.Scene)
{
    private const int Sill = 6, Half = 19, High = 32;               // pixels of the window
    private const float Seconds = .11f;
    private const string End = "OnEndOpenStore";

    /// <summary>How far the shutter is open in each frame: it rolls up; it sticks, drops and flies up; it parts in the middle.</summary>
    private static readonly float[][] Openings =
    [
        [0, .06f, .15f, .3f, .5f, .7f, .88f, 1],
        [0, .15f, .35f, .4f, .36f, .4f, .1f, 0, .5f, 1],
        [0, .1f, .1f, .25f, .45f, .7f, .9f, 1],
    ];

    public override void Fill(Sketchbook book)
    {
        book.Stall("Kiosk", c =>
        {
            c.Paint(-Half, Sill, 2 * Half, High, (i, j) => Tone("wood", i % 6 == 0 || j % 7 == 0 ? 2 : j % 7 < 3 && Noise.At(i / 6, j / 7) > .4f ? 4.4f : .8f));
            Front(c);
        });
        var look = new LookData();
        for (int way = 1; way <= Openings.Length; way++)
        {
            float[] open = Openings[way - 1];
            bool parts = way == Openings.Length;
            var clip = book.StallClip("KioskOpen" + way, open.Length, Seconds, (c, frame) => Opening(c, open[frame], parts), End);
            look.clips["Open" + way] = clip;
            look.clips["Opened" + way] = clip.Still(^1);
            look.rows.Insert(0, new() { kind = ParameterKind.Integer, parameter = "isOpen", value = way, clip = "Opened" + way });
            look.rows.Add(new() { kind = ParameterKind.Trigger, parameter = "Open" + way, clip = "Open" + way });
        }
        look.clips["Shut"] = look.clips["Open1"].Still(0);
        look.rows.Add(new() { clip = "Shut" });
        book.Look("Props/Sellers/KioskFront", look);
    }

    private static void Opening(Canvas c, float open, bool parts)
    {
        int gap = (int)(open * (parts ? Half - 2 : High - 2));
        if (parts && gap > 0)
        {
            c.Shutter("ghoul", -Half, Sill, Half - gap, High, isLit: true);
            c.Shutter("ghoul", gap, Sill, Half - gap, High, isLit: true);
        }
        else c.Shutter("ghoul", -Half, Sill + gap, 2 * Half, High - gap, isLit: true);
        Front(c);
    }

    private static void Front(Canvas c)
    {
        c.Paint(-27, 47, 54, 17, (i, j) => Math.Min(i, 53 - i) < j * j / 12 ? 0 : Tone("sea", (i + j / 3 * 2) % 5 == 0 || j % 3 == 0 ? 1.4f : 3.2f - i / 36f));
        c.Post("gold", 2.6f, -1, 63, 2, 7);
        c.Oval("gold", 2.6f, 0, 53, 8, 8);
        c.Oval("bone", 3.8f, 0, 53, 6, 6);
        c.Map(-1, 51, "#...", "#...", "#...", "####", "....", "....");
        foreach (int x in new[] { -31, Half })
        {
            c.Panel("green", 2, x, Foot, 12, 54);
            for (int y = 9; y < 34; y += 13) c.Print(x + 2, y, 8, 11, (x + y) % 2 == 0 ? "red" : "coat");
        }
        c.Panel("green", 2, -31, Foot, 62, 17);
        foreach (int x in new[] { -28, -9, 10 }) c.Panel("green", 2.5f, x, Foot + 3, 18, 10);
        c.Block("wood", 2.6f, -33, 2, 66, 2, 4);
        c.Print(-17, -5, 10, 12);
        c.Map(11, 5, "..x..", ".xww.", "xwwvv", "uuuuu");
        c.Paint(-35, 37, 70, 11, (i, j) => Math.Min(i, 69 - i) < j / 3 || j == 0 && i % 7 is 0 or 6 ? 0
            : i / 7 % 2 == 0 ? Tone("red", j < 3 ? 2 : 2.8f) : Tone("bone", j < 3 ? 2.2f : 3.2f));
    }
}
