using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>The dark spots below whatever stands. There is one small texture for each width.</summary>
internal sealed class ShadowPainter(Brush brush)
{
    private const float Flatness = .42f;                            // height of the spot for its width
    private const float Core = .6f, Rim = 1, Fringe = 1.35f;        // squares of the distance from the middle; the fringe is chequered
    private static readonly Color CoreShade = new(0, 0, 0, 0x9e), RimShade = new(0, 0, 0, 0x73);
    private readonly Dictionary<int, Texture2D> textures = [];
    private readonly List<GroundShadow> standing = [];

    /// <summary>All shadows of the scene that are switched on. Their textures are made now, not in the middle of a pass.</summary>
    public List<GroundShadow> Read()
    {
        standing.Clear();
        World.FindAll(standing);
        for (int i = standing.Count - 1; i >= 0; i--)
        {
            if (!standing[i].IsRunning || RadiusOf(standing[i]) < 1) standing.RemoveAt(i);
            else TextureOf(RadiusOf(standing[i]));
        }
        return standing;
    }

    public void Draw(Rectangle picture)
    {
        foreach (var shadow in standing)
        {
            var (radius, at) = (RadiusOf(shadow), PixelGrid.ToPixels(shadow.Place));
            if (!picture.Intersects(new(at.X - 2 * radius, at.Y - radius, 4 * radius, 2 * radius))) continue;
            var texture = TextureOf(radius);
            brush.Batch.Draw(texture, new Vector2(at.X - texture.Width / 2, at.Y - texture.Height / 2), Brush.Whole);
        }
    }

    private static int RadiusOf(GroundShadow shadow) => (int)MathF.Round(shadow.radius * PixelGrid.PixelsPerUnit);

    private Texture2D TextureOf(int radius)
    {
        if (textures.TryGetValue(radius, out var known)) return known;
        int width = (int)(radius * 1.2f) * 2, height = (radius / 2 + 1) * 2;
        var pixels = new Color[width * height];
        for (int i = 0; i < pixels.Length; i++)
        {
            int x = i % width, y = i / width;
            float distance = new Vector2((x + .5f - width / 2f) / radius, (y + .5f - height / 2f) / (radius * Flatness)).LengthSquared();
            if (distance < Rim || distance < Fringe && (x + y) % 2 == 0) pixels[i] = distance < Core ? CoreShade : RimShade;
        }
        var texture = textures[radius] = new(brush.Batch.GraphicsDevice, width, height);
        texture.SetData(pixels);
        return texture;
    }
}
