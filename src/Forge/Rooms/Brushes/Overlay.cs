using Engine;

namespace Forge;

/// <summary>Pictures that a scene lays over a piece. They are painted on a canvas like the piece's own, and cast no shadow.</summary>
internal sealed record Overlay(int Wide, int Deep)
{
    public (int X, int Y) Pivot => Blank().Pivot;

    public Picture Draw(Action<Canvas> draw)
    {
        var canvas = Blank();
        draw(canvas);
        return canvas.Finish();
    }

    /// <summary>Adds "NAME 1", "NAME 2" and so on; the drawing gets the number from 0.</summary>
    public void Add(Sketchbook book, string name, int count, Action<Canvas, int> draw) =>
        book.Frames(name, Pivot.X, Pivot.Y, count, number => Draw(c => draw(c, number)));

    private Canvas Blank() => new(new() { kind = PieceKind.Hung, wide = Wide, deep = Deep }, 0);
}
