using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>The dark spots below whatever stands, or rings where it stands in water. There is one small texture for each width.</summary>
internal sealed class ShadowPainter(Brush brush, RoomTextures rooms)
{
    private const float Flatness = .42f;                            // height of the spot for its width
    private const float Core = .6f, Rim = 1, Fringe = 1.35f;        // squares of the distance from the middle; the fringe is chequered
    private static readonly Color CoreShade = new(0, 0, 0, 0x9e), RimShade = new(0, 0, 0, 0x73);
    private const int RingReach = 8;                                // pixels that a ring runs out
    private const float RingSpeed = 7;                              // pixels a second
    private static readonly Color RingShine = new(120, 160, 200);
    private readonly Dictionary<int, Texture2D> textures = [], rings = [];
    private readonly List<GroundShadow> standing = [];

    /// <summary>Returns the enabled shadows of an area and creates their textures, which must not happen in the middle of a pass.</summary>
    public List<GroundShadow> Read(Bounds area)
    {
        standing.Clear();
        World.FindAll(standing);
        for (int i = standing.Count - 1; i >= 0; i--)
        {
            if (!standing[i].isRunning || RadiusOf(standing[i]) < 1 || !area.Contains(standing[i].place)) standing.RemoveAt(i);
            else if (!Wades(standing[i])) TextureOf(RadiusOf(standing[i]));
            else for (int grown = 0; grown < RingReach; grown++) RingOf(RadiusOf(standing[i]) + grown);
        }
        return standing;
    }

    public void Draw(Rectangle picture)
    {
        foreach (var shadow in standing)
        {
            var (radius, at) = (RadiusOf(shadow), PixelGrid.ToPixels(shadow.place));
            if (!picture.Intersects(new(at.X - 2 * radius, at.Y - radius, 4 * radius, 2 * radius))) continue;
            if (Wades(shadow)) DrawRings(radius, at);
            else Put(TextureOf(radius), at, shadow.opacity < 1 ? Brush.Faded(Brush.Whole, shadow.opacity) : Brush.Whole);
        }
    }

    private bool Wades(GroundShadow shadow) => shadow.blocksLight && rooms.IsWater(PixelGrid.ToPixels(shadow.place));

    /// <summary>Two rings follow each other outwards and fade.</summary>
    private void DrawRings(int radius, Point at)
    {
        for (int ring = 0; ring < 2; ring++)
        {
            int grown = ((int)(Clock.now * RingSpeed) + ring * RingReach / 2) % RingReach;
            Put(RingOf(radius + grown), at, Brush.Flat(new(RingShine, .7f * (1 - (float)grown / RingReach))));
        }
    }

    private void Put(Texture2D texture, Point at, Color color) =>
        brush.Batch.Draw(texture, new Vector2(at.X - texture.Width / 2, at.Y - texture.Height / 2), color);

    private static int RadiusOf(GroundShadow shadow) => (int)MathF.Round(shadow.radius * PixelGrid.PixelsPerUnit);

    private Texture2D TextureOf(int radius) =>
        textures.TryGetValue(radius, out var known) ? known : textures[radius] = Oval(radius, static (distance, isEven, _) =>
        distance < Core ? CoreShade : distance < Rim || distance < Fringe && isEven ? RimShade : default);

    private Texture2D RingOf(int radius) => rings.TryGetValue(radius, out var known) ? known : rings[radius] = Oval(radius, static (distance, _, size) =>
        MathF.Abs(MathF.Sqrt(distance) - 1) * size < 1 ? Color.White : default);

    /// <param name="colour">Gets the square of a pixel's distance from the middle in radii, its place on a chequerboard, and the radius.</param>
    private Texture2D Oval(int radius, Func<float, bool, int, Color> colour)
    {
        int width = (int)(radius * 1.2f) * 2, height = (radius / 2 + 1) * 2;
        var pixels = new Color[width * height];
        for (int i = 0; i < pixels.Length; i++)
        {
            int x = i % width, y = i / width;
            float distance = new Vector2((x + .5f - width / 2f) / radius, (y + .5f - height / 2f) / (radius * Flatness)).LengthSquared();
            pixels[i] = colour(distance, (x + y) % 2 == 0, radius);
        }
        var texture = new Texture2D(brush.Batch.GraphicsDevice, width, height);
        texture.SetData(pixels);
        return texture;
    }
}
