using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Fills a rectangle with a picture without stretching it: corners stay, edges and middle are repeated and cut at the far end.</summary>
public static class Tiling
{
    /// <param name="margin">Width of the part that stays at each edge; 0 repeats the whole picture.</param>
    public static void Draw(SpriteBatch batch, Texture2D page, Rectangle source, Rectangle target, int margin, Color color)
    {
        margin = Math.Min(margin, Math.Min(target.Width, target.Height) / 2);
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                var from = Part(source, margin, column, row);
                var to = Part(target, margin, column, row);
                if (from.Width <= 0 || from.Height <= 0) continue;
                for (int y = 0; y < to.Height; y += from.Height)
                    for (int x = 0; x < to.Width; x += from.Width)
                    {
                        int width = Math.Min(from.Width, to.Width - x), height = Math.Min(from.Height, to.Height - y);
                        batch.Draw(page, new Rectangle(to.X + x, to.Y + y, width, height), new Rectangle(from.X, from.Y, width, height), color);
                    }
            }
    }

    /// <summary>Returns one of the nine slices: a corner, an edge or the middle.</summary>
    private static Rectangle Part(Rectangle whole, int margin, int column, int row)
    {
        var (x, width) = Along(whole.X, whole.Width, margin, column);
        var (y, height) = Along(whole.Y, whole.Height, margin, row);
        return new(x, y, width, height);
    }

    private static (int Start, int Length) Along(int start, int length, int margin, int third) => third switch
    {
        0 => (start, margin),
        1 => (start + margin, length - 2 * margin),
        _ => (start + length - margin, margin),
    };
}
