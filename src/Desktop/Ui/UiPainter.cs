using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Draws the interface over the scene in one batch, which is only interrupted where the clipping or the material changes.</summary>
internal sealed class UiPainter(GraphicsDevice device) : IOverlay, IUiBrush
{
    private static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    private readonly Pages pages = new(device);
    private readonly Shaders shaders = new(device);
    private readonly SignFont signs = new();
    private readonly UiDrawing drawing = new();
    private SpriteBatch batch = null!;
    private Rectangle area;
    private string? material;
    private bool isBegun;
    private int scale;

    public void Draw(GraphicsDevice on, SpriteBatch with, Point size, int pixelScale)
    {
        (batch, scale, area, material) = (with, pixelScale, Rectangle.Empty, null);
        Ui.Window = size;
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
