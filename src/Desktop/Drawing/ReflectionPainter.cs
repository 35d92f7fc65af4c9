using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// Draws sprites upside down where the floor mirrors. A reflection hides the floor's shine and
/// gives back little of its own colour; in water it wavers.
/// </summary>
internal sealed class ReflectionPainter(Brush brush, SpritePainter sprites, RoomTextures rooms)
{
    private const int Band = 2;                                     // rows that waver together
    private const float Sway = 1.4f, WaveLength = 9, WaveSpeed = 4; // pixels; pixels; radians a second
    private static readonly Color Hidden = new(30, 38, 62), Returned = new(58, 66, 84);

    private readonly List<SpriteView> seen = [];

    public void Draw(List<SpriteView> views, Matrix toTarget)
    {
        seen.Clear();
        foreach (var view in views) if (IsMirrored(view)) seen.Add(view);
        if (seen.Count == 0) return;

        brush.Begin(toTarget, Blends.DarkMirror);
        foreach (var view in seen) Draw(view, Brush.Flat(new(Hidden, view.color.A)));
        brush.End();
        brush.Begin(toTarget, Blends.Mirror);
        foreach (var view in seen) Draw(view, brush.Lit(view, new(view.color.ToVector4() * Returned.ToVector4()), FootOf(view).ToVector2(), view.darkest));
        brush.End();
    }

    private static Point FootOf(SpriteView view) => PixelGrid.ToPixels(view.Object.position);

    /// <summary>Probes the floor at nine places of the reflection.</summary>
    private bool IsMirrored(SpriteView view)
    {
        var (data, foot) = (view.Data!, FootOf(view));
        for (int across = -1; across <= 1; across++)
            for (int down = 0; down <= 2; down++)
                if (rooms.MirrorAt(foot + new Point(across * data.width / 2, down * data.pivotY / 2)) > 0) return true;
        return false;
    }

    private void Draw(SpriteView view, Color color)
    {
        var (data, foot) = (view.Data!, FootOf(view));
        bool flip = view.flipX != view.Object.IsMirrored;
        var flips = SpriteEffects.FlipVertically | (flip ? SpriteEffects.FlipHorizontally : 0);
        int left = foot.X - (flip ? data.width - data.pivotX : data.pivotX);
        for (int row = 0; row < data.height; row += Band)
        {
            int rows = Math.Min(Band, data.height - row), y = foot.Y + data.pivotY - row - rows;
            float sway = rooms.IsWater(new(foot.X, y)) ? MathF.Round(Sway * MathF.Sin(y * MathF.Tau / WaveLength - Clock.Now * WaveSpeed)) : 0;
            var source = new Rectangle(data.x, data.y + row, data.width, rows);
            brush.Batch.Draw(sprites.PageOf(data), new Vector2(left + sway, y), source, color, 0, Vector2.Zero, 1, flips, 0);
        }
    }
}
