using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>One sprite draw of the interface. Positions and sizes are art pixels from the upper left.</summary>
/// <param name="part">On the sprite's page.</param>
/// <param name="at">The corner about which it turns; the upper left one when it is upright.</param>
/// <param name="turn">Radians, clockwise.</param>
/// <param name="color">Multiplied by its opacity already.</param>
public readonly record struct UiPiece(SpriteData sprite, Rectangle part, Vector2 at, Vector2 size, float turn, bool flipX, bool flipY, Color color);

/// <summary>Draws for the interface, in the order of the calls.</summary>
public interface IUiBrush
{
    /// <summary>What follows shows only inside this part of the picture.</summary>
    void Clip(Rectangle area);

    /// <summary>What follows lies inside this area and seldom changes, so a brush may keep a picture of it. An empty area ends that.</summary>
    void Still(Rectangle area) { }

    /// <summary>Draws its picture of a still area, if it has a recent one.</summary>
    bool Recall(Rectangle area) => false;

    void Use(string? material);

    void Draw(in UiPiece piece);

    /// <summary>Draws a glyph that our own font lacks, at the upper left corner of its cell.</summary>
    /// <param name="shades">Its colour, or one for each band of <see cref="Shades"/>.</param>
    void DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades);
}

/// <summary>Transforms an element's drawing from its local pixels to the interface's pixels.</summary>
internal sealed class UiPen
{
    public static readonly Color Ink = Colors.Parse("0c0a14");
    private const string White = "Ui/White";
    private const float Exact = .01f;                               // rounding faults below this don't move a pixel

    private IUiBrush brush = null!;
    private SpriteData? white;
    private Vector2 corner, along;
    private float turn, sin, cos, opacity;
    private Rectangle? cut;

    /// <summary>The element's size in pixels.</summary>
    public int width { get; private set; }
    public int height { get; private set; }

    public void Begin(IUiBrush with)
    {
        brush = with;
        white = Sprites.Find(White);
    }

    public void MoveTo(UiRect rect, in UiSight sight)
    {
        opacity = sight.opacity;
        var size = rect.size;
        var place = rect.Object.ToWorld(new(-size.X * rect.pivot.X, size.Y * (1 - rect.pivot.Y)));
        corner = new(place.X / Ui.UnitsPerPixel, (Ui.size.Y - place.Y) / Ui.UnitsPerPixel + sight.lower);
        along = rect.Object.scale;
        (width, height) = ((int)MathF.Round(size.X / Ui.UnitsPerPixel), (int)MathF.Round(size.Y / Ui.UnitsPerPixel));
        turn = -MathHelper.ToRadians(rect.Object.rotation);
        (sin, cos) = turn == 0 ? (0, 1) : MathF.SinCos(turn);
    }

    /// <summary>Clips the following draws to this part of the element.</summary>
    public void Cut(Rectangle? area) => cut = area;

    public void Box(int x, int y, int width, int height, Color color)
    {
        if (white != null) Draw(white, x, y, width, height, color);
    }

    public void Letter(SpriteData letter, int x, int y, Color color, byte alpha, int zoom = 1) =>
        Draw(letter, x - letter.pivotX * zoom, y - letter.pivotY * zoom, letter.width * zoom, letter.height * zoom, Faded(color, alpha));

    public void Sign(char sign, int x, int y, int size, byte alpha, params ReadOnlySpan<Color> shades)
    {
        var at = Snap(corner + Turned(x * along.X, y * along.Y));
        Span<Color> final = stackalloc Color[shades.Length];
        for (int i = 0; i < final.Length; i++) final[i] = Final(Faded(shades[i], alpha));
        brush.DrawSign(sign, at, Fonts.SignWidth * size * along.Y, final);
    }

    public void Draw(SpriteData sprite, int x, int y, int width, int height, Color color) =>
        Draw(sprite, new(0, 0, sprite.width, sprite.height), x, y, width, height, color);

    public void Draw(SpriteData sprite, Rectangle part, int x, int y, int width, int height, Color color)
    {
        if (cut is { } kept && !Trim(kept, ref part, ref x, ref y, ref width, ref height)) return;
        part.Offset(sprite.x, sprite.y);
        Vector2 at, size;
        if (turn == 0)
        {
            at = Snap(corner + new Vector2(x, y) * along);
            size = Snap(corner + new Vector2(x + width, y + height) * along) - at;
        }
        else
        {
            at = corner + Turned(x * along.X, y * along.Y);
            size = new Vector2(width, height) * along;
        }
        bool flipX = size.X < 0, flipY = size.Y < 0;
        if (flipX || flipY)
        {
            at += Turned(MathF.Min(size.X, 0), MathF.Min(size.Y, 0));
            size = new(MathF.Abs(size.X), MathF.Abs(size.Y));
        }
        if (size.X > 0 && size.Y > 0) brush.Draw(new(sprite, part, at, size, turn, flipX, flipY, Final(color)));
    }

    /// <summary>The pixels between two points of an upright element without a size, given in its units. They count from its corner, after scaling.</summary>
    public Rectangle PixelsBetween(Vector2 from, Vector2 to)
    {
        var toPixels = new Vector2(along.X, -along.Y) / Ui.UnitsPerPixel;
        var low = Snap(Vector2.Min(from * toPixels, to * toPixels));
        var high = Snap(Vector2.Max(from * toPixels, to * toPixels));
        return new(low.ToPoint(), (high - low).ToPoint());
    }

    /// <summary>A plain box in pixels of the picture from the element's corner.</summary>
    public void DrawUnscaled(Rectangle area, Color color)
    {
        if (white != null) DrawUnscaled(white, new(0, 0, white.width, white.height), area, color);
    }

    public void DrawUnscaled(SpriteData sprite, Rectangle part, Rectangle area, Color color)
    {
        if (area.Width <= 0 || area.Height <= 0) return;
        part.Offset(sprite.x, sprite.y);
        brush.Draw(new(sprite, part, Snap(corner) + area.Location.ToVector2(), area.Size.ToVector2(), 0, false, false, Final(color)));
    }

    private Color Final(Color color) => Color.FromNonPremultiplied(color.R, color.G, color.B, (int)(color.A * opacity));

    private static Color Faded(Color color, byte alpha) => alpha == 255 ? color : new Color(color.R, color.G, color.B, (byte)(color.A * alpha / 255));

    /// <summary>The pixels of the picture that an upright element covers.</summary>
    public static Rectangle AreaOf(UiRect rect)
    {
        var (size, pivot) = (rect.size, rect.pivot);
        Vector2 low = rect.Object.ToWorld(-size * pivot), high = rect.Object.ToWorld(size * (Vector2.One - pivot));
        var from = Snap(new Vector2(MathF.Min(low.X, high.X), Ui.size.Y - MathF.Max(low.Y, high.Y)) / Ui.UnitsPerPixel);
        var to = Snap(new Vector2(MathF.Max(low.X, high.X), Ui.size.Y - MathF.Min(low.Y, high.Y)) / Ui.UnitsPerPixel);
        return new((int)from.X, (int)from.Y, (int)(to.X - from.X), (int)(to.Y - from.Y));
    }

    /// <summary>Rounds to whole pixels, halves down, so that the middle of an odd length is always its left or upper pixel.</summary>
    private static Vector2 Snap(Vector2 place) => new(MathF.Ceiling(place.X - .5f - Exact), MathF.Ceiling(place.Y - .5f - Exact));

    private Vector2 Turned(float x, float y) => new(x * cos - y * sin, x * sin + y * cos);

    private static bool Trim(Rectangle kept, ref Rectangle part, ref int x, ref int y, ref int width, ref int height)
    {
        var left = Rectangle.Intersect(kept, new(x, y, width, height));
        if (left.Width <= 0 || left.Height <= 0) return false;
        part = new(part.X + (left.X - x) * part.Width / width, part.Y + (left.Y - y) * part.Height / height,
            Math.Max(1, left.Width * part.Width / width), Math.Max(1, left.Height * part.Height / height));
        x = left.X;
        y = left.Y;
        width = left.Width;
        height = left.Height;
        return true;
    }
}
