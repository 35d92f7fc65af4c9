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
    private RenderTarget2D? doubled;
    private Rectangle area;
    private string? material;
    private bool isBegun;
    private int scale;

    /// <param name="size">Pixels of the current target.</param>
    public void Draw(Point size)
    {
        Ui.Window = size;
        if (float.IsInteger(Ui.Scale)) DrawAt((int)Ui.Scale);
        else if (doubled != null) DrawHalved(doubled);
    }

    /// <summary>
    /// At a scale of one and a half the interface is drawn twice as large beforehand and then halved, which keeps all strokes equally wide.
    /// This changes the render target, so it must come before the scene is drawn.
    /// </summary>
    public void Prepare(Point size)
    {
        Ui.Window = size;
        if (float.IsInteger(Ui.Scale)) return;
        if (doubled?.Bounds.Size != size + size)
        {
            doubled?.Dispose();
            doubled = new(device, 2 * size.X, 2 * size.Y);
        }
        device.SetRenderTarget(doubled);
        device.Clear(Color.Transparent);
        DrawAt((int)(2 * Ui.Scale));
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

    void IUiBrush.Clip(Rectangle clip)
    {
        if (clip == area) return;
        End();
        area = clip;
    }

    void IUiBrush.Use(string? name)
    {
        if (name == material) return;
        End();
        material = name;
    }

    void IUiBrush.Draw(in UiPiece piece)
    {
        Begin();
        var flips = (piece.FlipX ? SpriteEffects.FlipHorizontally : 0) | (piece.FlipY ? SpriteEffects.FlipVertically : 0);
        var stretch = piece.Size * scale / new Vector2(piece.Part.Width, piece.Part.Height);
        batch.Draw(pages[piece.Sprite.Sheet], piece.At * scale, piece.Part, piece.Color, piece.Turn, Vector2.Zero, stretch, flips, 0);
    }

    void IUiBrush.DrawSign(char sign, Vector2 at, float cell, Color color)
    {
        Begin();
        signs.Draw(batch, sign, at * scale, cell * scale, color);
    }

    private void Begin()
    {
        if (isBegun) return;
        isBegun = true;
        device.ScissorRectangle = Rectangle.Intersect(new(area.X * scale, area.Y * scale, area.Width * scale, area.Height * scale), device.Viewport.Bounds);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.PointClamp,
            DepthStencilState.None, Clipped, material == null ? null : shaders[material]);
    }

    private void End()
    {
        if (isBegun) batch.End();
        isBegun = false;
    }
}
