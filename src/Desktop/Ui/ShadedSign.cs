using Engine;
using FontStashSharp.Interfaces;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Draws a glyph in the bands of colour of a headline.</summary>
/// <param name="top">Where its cell begins.</param>
internal sealed class ShadedSign(SpriteBatch batch, float top, float cell, Color[] shades) : IFontStashRenderer
{
    public GraphicsDevice GraphicsDevice => batch.GraphicsDevice;

    public void Draw(Texture2D texture, Vector2 pos, Rectangle? src, Color color, float rotation, Vector2 scale, float depth)
    {
        var whole = src ?? texture.Bounds;
        int from = 0;
        for (int i = 0; i < shades.Length; i++)
        {
            float end = i < Shades.Seams.Length ? top + Shades.Seams[i] * cell - pos.Y : whole.Height;
            int to = Math.Clamp((int)MathF.Round(end), from, whole.Height);
            batch.Draw(texture, pos + new Vector2(0, from), new Rectangle(whole.X, whole.Y + from, whole.Width, to - from), shades[i]);
            from = to;
        }
    }
}
