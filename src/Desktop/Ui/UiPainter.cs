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
    private Rectangle area;
    private string? material;
    private bool isBegun;
    private int scale;

    /// <param name="size">Pixels of the current target.</param>
    public void Draw(Point size)
    {
        Ui.Window = size;
        (scale, area, material) = (Ui.Scale, Rectangle.Empty, null);
        drawing.Draw(this);
        End();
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
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.PointClamp, DepthStencilState.None, Clipped, material == null ? null : shaders[material]);
    }

    private void End()
    {
        if (isBegun) batch.End();
        isBegun = false;
    }
}
