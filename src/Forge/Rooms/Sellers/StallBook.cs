using Engine;
using static Forge.Canvas;

namespace Forge;

/// <summary>Hands in the pictures of counters and booths, "Props/Sellers/NAME". Their canvas begins at the middle of their two tiles.</summary>
internal static class StallBook
{
    /// <summary>The height of a front's lower edge on the canvas.</summary>
    public const int Foot = -12;

    public static void Stall(this Sketchbook book, string name, Action<Canvas> draw) => book.Add("Props/Sellers/" + name, Pivot.X, Pivot.Y, () => Drawn(draw));

    /// <summary>Hands in frames and returns a clip that shows them once.</summary>
    public static ClipData StallClip(this Sketchbook book, string name, int frames, float seconds, Action<Canvas, int> draw, string? end = null)
    {
        book.Frames("Props/Sellers/" + name, Pivot.X, Pivot.Y, frames, frame => Drawn(c => draw(c, frame)));
        return PropBook.Clip("Props/Sellers/" + name, 1, frames, seconds, end: end);
    }

    /// <summary>A clip that holds one frame of another.</summary>
    public static ClipData Still(this ClipData clip, Index frame) => new() { frames = { new() { sprite = clip.frames[frame].sprite, seconds = 1 } } };

    /// <summary>Slats that end in a rail with a handle. A light behind them shows through the slits.</summary>
    public static void Shutter(this Canvas c, string ramp, int x, int y, int width, int height, bool isLit = false) => c.Paint(x, y, width, height, (i, j) =>
        j < 2 ? Tone(Math.Abs(i - width / 2) < 3 ? "gold" : ramp, 3.4f - j)
        : isLit ? j % 3 == 2 ? Glow("gold", 3.2f) : Tone(ramp, j % 3 == 1 ? 1.2f : .6f)
        : Tone(ramp, j % 3 == 2 ? 1.2f : j % 3 == 1 ? 3 : 2.4f));

    /// <summary>A strapped case with a label.</summary>
    public static void Suitcase(this Canvas c, string ramp, int x, int y, int width, int height, int depth = 2)
    {
        c.Block(ramp, 2, x, y, width, height, depth);
        foreach (int strap in new[] { x + 2, x + width - 4 }) c.Box("gold", 1.4f, strap, y, 2, height + depth);
        c.Box("bone", 3.4f, x + width / 2 - 2, y + height / 2 - 1, 3, 2);
    }

    /// <summary>A sheet of paper with a headline and lines of print.</summary>
    public static void Print(this Canvas c, int x, int y, int width, int height, string head = "coat") => c.Paint(x, y, width, height, (i, j) =>
        i == 0 || i == width - 1 || j == 0 || j == height - 1 ? Tone("bone", 3)
        : j >= height - 3 ? Tone(head, 1.8f) : Tone("bone", j % 2 == 1 && Noise.At(x + i, y + j) > .25f ? 1.4f : 3));

    private static Canvas Blank() => new(new() { kind = PieceKind.Hung, wide = 0, deep = 0 }, 0);

    private static (int X, int Y) Pivot => Blank().Pivot;

    private static Picture Drawn(Action<Canvas> draw)
    {
        var canvas = Blank();
        draw(canvas);
        return canvas.Finish();
    }
}
