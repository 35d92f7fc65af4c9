using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Draws the pictures of sprite views: flipped, turned, cut, repeated, with outline or flash.</summary>
internal sealed class SpritePainter(Brush brush, Pages pages)
{
    private const int WaterLine = 3;                                // pixels above the foot
    private const int LitStep = 4;                                  // pixels of a surface with one light; a tile holds a whole number of steps
    private static readonly Color UnderWater = new(70, 110, 180, 120);
    private static readonly Vector2[] Around = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1), new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];
    private readonly SpriteBatch batch = brush.Batch;
    private SheetData? lastSheet;
    private Texture2D lastPage = null!;

    public void Draw(SpriteView view)
    {
        if (view.data is not { } data) return;
        var foot = FootOf(view);
        if (view.outline is { } line)
            foreach (var side in Around) Put(view, data, foot + side * view.outlineWidth, Brush.Flat(line));
        if (view is { isSurface: true, flash: null, mask: null }) PutSurface(view, data, foot);
        else Put(view, data, foot, view.flash is { } flat ? Brush.Flat(flat) : brush.Lit(view, view.color, foot, view.darkest));
    }

    /// <summary>One who stands in water: his lowest rows are seen through it.</summary>
    public void DrawWading(SpriteView view)
    {
        var (data, foot) = (view.data!, FootOf(view));
        if (view.flash != null || view.mask != null)
        {
            Draw(view);
            return;
        }
        int reach = Math.Max(data.width, data.height);
        var wet = new Color(view.color.ToVector4() * UnderWater.ToVector4());
        var dry = new Rectangle(-reach, -reach - WaterLine, 2 * reach, reach);
        if (view.outline is { } line)
            foreach (var side in Around) Put(view, data, foot + side * view.outlineWidth, Brush.Flat(line), dry);
        Put(view, data, foot, brush.Lit(view, view.color, foot, view.darkest), dry);
        Put(view, data, foot, brush.Lit(view, wet, foot, view.darkest), new(-reach, -WaterLine, 2 * reach, reach));
    }

    /// <summary>Draws the glow around a sprite, which lighting does not affect.</summary>
    public void DrawHalo(SpriteView view)
    {
        if (view is { data.haloData: { } halo, flash: null }) Put(view, halo, FootOf(view), Color.Multiply(view.color, view.color.A / 255f));
    }

    /// <summary>True when any pixel of the view could be visible.</summary>
    public static bool IsSeen(SpriteView view, Rectangle picture)
    {
        if (view.data is not { } data) return false;
        if (!view.Object.isPlain || view.fill != SpriteFill.Once) return true;
        var foot = PixelGrid.ToPixels(view.Object.position);
        int reach = Math.Max(data.width, data.height) * 2;          // with its halo
        return foot.X + reach > picture.Left && foot.X - reach < picture.Right && foot.Y + reach > picture.Top && foot.Y - reach < picture.Bottom;
    }

    public Texture2D PageOf(SpriteData data)
    {
        if (!ReferenceEquals(data.sheet, lastSheet) || lastPage.IsDisposed)
        {
            lastSheet = data.sheet;
            lastPage = pages[data.sheet];
        }
        return lastPage;
    }

    public static Rectangle SourceOf(SpriteData data) => new(data.x, data.y, data.width, data.height);

    private static Vector2 FootOf(SpriteView view) => PixelGrid.ToPixels(view.Object.position).ToVector2();

    private void PutSurface(SpriteView view, SpriteData data, Vector2 foot)
    {
        int reach = (data.width / LitStep + 1) * LitStep;
        for (int x = -reach; x < reach; x += LitStep)
            Put(view, data, foot, brush.Lit(view, view.color, foot + new Vector2(x + LitStep / 2, 0), view.darkest),
                new(x, -data.height, LitStep, 2 * data.height));
    }

    private void Put(SpriteView view, SpriteData data, Vector2 foot, Color color, Rectangle? part = null)
    {
        if (view.fill != SpriteFill.Once)
        {
            Repeat(view, data, foot, color);
            return;
        }
        var source = SourceOf(data);
        bool isPlain = view.Object.isPlain, flipX = view.flipX != (!isPlain && view.Object.isMirrored);
        var origin = new Vector2(flipX ? data.width - data.pivotX : data.pivotX, view.flipY ? data.height - data.pivotY : data.pivotY);
        if ((part ?? view.mask) is { } mask && !Cut(mask, flipX, view.flipY, ref source, ref origin)) return;
        var flips = (flipX ? SpriteEffects.FlipHorizontally : 0) | (view.flipY ? SpriteEffects.FlipVertically : 0);
        if (isPlain)
        {
            batch.Draw(PageOf(data), foot - origin, source, color, 0, Vector2.Zero, 1, flips, 0);
            return;
        }
        var scale = view.Object.scale;
        float turn = -MathHelper.ToRadians(view.Object.rotation);
        batch.Draw(PageOf(data), foot, source, color, turn, origin, new Vector2(MathF.Abs(scale.X), scale.Y), flips, 0);
    }

    /// <summary>Clips the source rectangle to the mask; both are measured from the pivot.</summary>
    private static bool Cut(Rectangle mask, bool flipX, bool flipY, ref Rectangle source, ref Vector2 origin)
    {
        var whole = new Rectangle((int)-origin.X, (int)-origin.Y, source.Width, source.Height);
        var left = Rectangle.Intersect(whole, mask);
        if (left.IsEmpty) return false;
        source = new(
            source.X + (flipX ? whole.Right - left.Right : left.X - whole.X),
            source.Y + (flipY ? whole.Bottom - left.Bottom : left.Y - whole.Y), left.Width, left.Height);
        origin = new(-left.X, -left.Y);
        return true;
    }

    private void Repeat(SpriteView view, SpriteData data, Vector2 foot, Color color)
    {
        var size = new Point((int)MathF.Round(view.size.X * PixelGrid.PixelsPerUnit), (int)MathF.Round(view.size.Y * PixelGrid.PixelsPerUnit));
        var corner = foot - new Vector2(MathF.Floor(size.X * data.pivotX / (float)data.width), MathF.Floor(size.Y * data.pivotY / (float)data.height));
        int margin = view.fill == SpriteFill.Framed ? data.margin : 0;
        Tiling.Draw(batch, PageOf(data), SourceOf(data), new(corner.ToPoint(), size), margin, color);
    }
}
