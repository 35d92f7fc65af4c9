using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Draws the interface over the scene in one batch, which is only interrupted where the clipping or the material changes.</summary>
internal sealed class UiPainter(SpriteBatch batch, Pages pages, Shaders shaders) : IUiBrush
{
    private static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    private readonly GraphicsDevice device = batch.GraphicsDevice;
    private readonly SignFont signs = new();
    private readonly UiDrawing drawing = new();
    private readonly StillPicture still = new();
    private RenderTarget2D? doubled;
    private Rectangle stillArea;
    private Point origin;
    private Rectangle area;
    private string? material;
    private (Rectangle Area, string? Material)? begun;
    private int scale;

    /// <param name="size">Pixels of the current target.</param>
    public void Draw(Point size)
    {
        Ui.window = size;
        if (float.IsInteger(Ui.scale)) DrawAt((int)Ui.scale);
        else if (doubled != null) DrawHalved(doubled);
    }

    /// <summary>
    /// At a scale of one and a half the interface is drawn twice as large beforehand and then halved, which keeps all strokes equally wide.
    /// This changes the render target, so it must come before the scene is drawn.
    /// </summary>
    public void Prepare(Point size)
    {
        Ui.window = size;
        if (still.isDue) PaintStillPicture();
        if (float.IsInteger(Ui.scale)) return;
        if (doubled?.Bounds.Size != size + size)
        {
            doubled?.Dispose();
            doubled = new(device, 2 * size.X, 2 * size.Y);
        }
        device.SetRenderTarget(doubled);
        device.Clear(Color.Transparent);
        DrawAt((int)(2 * Ui.scale));
    }

    private void DrawAt(int wholeScale)
    {
        scale = wholeScale;
        area = Rectangle.Empty;
        material = null;
        drawing.Draw(this);
        End();
    }

    private void DrawHalved(Texture2D picture)
    {
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        batch.Draw(picture, new Rectangle(0, 0, picture.Width / 2, picture.Height / 2), Color.White);
        batch.End();
    }

    private void PaintStillPicture()
    {
        device.ForgetTextures();
        device.SetRenderTarget(still.Renew(device));
        device.Clear(Color.Transparent);
        origin = still.area.Location;
        DrawStillPieces();
        End();
        origin = Point.Zero;
    }

    private void DrawStillPieces()
    {
        foreach (var (piece, clip, used) in still.pieces)
        {
            Clip(clip);
            Use(used);
            Draw(piece);
        }
    }

    void IUiBrush.Still(Rectangle next)
    {
        if (next == stillArea) return;
        if (!stillArea.IsEmpty) EndStill();
        stillArea = next;
    }

    bool IUiBrush.Recall(Rectangle wanted)
    {
        if (still.Recent(wanted, scale) is not { } picture) return false;
        DrawStillPicture(picture);
        return true;
    }

    private void EndStill()
    {
        var (clip, used) = (area, material);
        var picture = still.Close(stillArea, scale);
        stillArea = Rectangle.Empty;
        if (picture == null) DrawStillPieces();
        else DrawStillPicture(picture);
        (area, material) = (clip, used);
    }

    /// <summary>In the state of most of the HUD, so that the batch goes on.</summary>
    private void DrawStillPicture(Texture2D picture)
    {
        (area, material) = (new(Point.Zero, Ui.pixels), Ui.shader);
        Begin();
        batch.Draw(picture, still.area.Location.ToVector2() * scale, Color.White);
    }

    public void Clip(Rectangle clip) => area = clip;

    public void Use(string? name) => material = name;

    public void Draw(in UiPiece piece)
    {
        if (!stillArea.IsEmpty)
        {
            still.Add(new(piece, area, material));
            return;
        }
        Begin();
        var flips = (piece.flipX ? SpriteEffects.FlipHorizontally : 0) | (piece.flipY ? SpriteEffects.FlipVertically : 0);
        var stretch = piece.size * scale / new Vector2(piece.part.Width, piece.part.Height);
        batch.Draw(pages[piece.sprite.sheet], (piece.at - origin.ToVector2()) * scale, piece.part, piece.color, piece.turn, Vector2.Zero, stretch, flips, 0);
    }

    void IUiBrush.DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades)
    {
        if (!stillArea.IsEmpty) EndStill();                         // the system's glyphs are not kept
        Begin();
        signs.Draw(batch, sign, at * scale, cell * scale, shades);
    }

    private void Begin()
    {
        if (begun == (area, material)) return;
        End();
        begun = (area, material);
        var clip = new Rectangle((area.X - origin.X) * scale, (area.Y - origin.Y) * scale, area.Width * scale, area.Height * scale);
        device.ScissorRectangle = Rectangle.Intersect(clip, device.Viewport.Bounds);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.PointClamp,
            DepthStencilState.None, Clipped, material == null ? null : shaders[material]);
    }

    private void End()
    {
        if (begun != null) batch.End();
        begun = null;
    }
}
