namespace Engine;

/// <summary>A box between two opposite corners, in units from its element's pivot. It may have no width or no height.</summary>
/// <param name="outwards">The sides at which it grows by the thickness: -1, 0 or 1 for each axis, upwards positive.</param>
public readonly record struct Patch(Vector2 from, Vector2 to, Point outwards = default);

/// <summary>Many boxes of one colour, for plans and charts. They follow the element's scale, while lines and the pattern keep their pixels.</summary>
public class Patches : Graphic
{
    private SpriteData? pattern;

    public readonly List<Patch> all = [];

    /// <summary>Pixels by which a patch grows outwards.</summary>
    public int thickness = 1;

    /// <summary>Fills the boxes with a repeated sprite instead of a plain colour.</summary>
    public void UsePattern(string sprite) => pattern = Sprites.Get(sprite);

    internal override void Draw(UiPen pen)
    {
        foreach (var patch in all)
        {
            var area = pen.PixelsBetween(patch.from, patch.to);
            area.Width += Math.Abs(patch.outwards.X) * thickness;
            area.Height += Math.Abs(patch.outwards.Y) * thickness;
            area.Offset(patch.outwards.X < 0 ? -thickness : 0, patch.outwards.Y > 0 ? -thickness : 0);
            if (pattern == null) pen.DrawUnscaled(area, color);
            else DrawPattern(pen, pattern, area);
        }
    }

    /// <summary>The pattern begins at the element's corner, so that it runs on from one box to the next.</summary>
    private void DrawPattern(UiPen pen, SpriteData sprite, Rectangle area)
    {
        for (int y = FloorTo(area.Top, sprite.height); y < area.Bottom; y += sprite.height)
            for (int x = FloorTo(area.Left, sprite.width); x < area.Right; x += sprite.width)
            {
                var shown = Rectangle.Intersect(area, new(x, y, sprite.width, sprite.height));
                pen.DrawUnscaled(sprite, shown with { X = shown.X - x, Y = shown.Y - y }, shown, color);
            }
    }

    private static int FloorTo(int value, int step) => (int)MathF.Floor((float)value / step) * step;
}
