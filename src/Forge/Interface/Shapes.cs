namespace Forge;

/// <summary>What several pictures of the interface are built from: discs, light that fades in steps, silhouettes.</summary>
internal static class Shapes
{
    public const uint Opaque = Picture.Solid;

    /// <summary>A pixel map with one row a line.</summary>
    public static Picture Drawn(string rows) => Picture.Map(rows.Split('\n'));

    /// <summary>Fills a disc by calling a function with each pixel's offset and distance from the centre; an empty result leaves the pixel unchanged.</summary>
    public static void Disc(this Picture on, int x, int y, float radius, Func<int, int, float, uint?> colour)
    {
        int reach = (int)radius;
        for (int j = -reach; j <= reach; j++)
            for (int i = -reach; i <= reach; i++)
            {
                float distance = MathF.Sqrt(i * i + j * j);
                if (distance <= radius && colour(i, j, distance) is { } c) on.Dot(x + i, y + j, c);
            }
    }

    /// <summary>A round light as one colour that thins out in few steps with chequered seams, to be laid over a scene.</summary>
    public static Picture Halo(int radius, uint colour, float strength) => Picture.Of(radius * 2 + 1, radius * 2 + 1, (x, y) =>
    {
        int steps = 4 + radius / 6, i = x - radius, j = y - radius;
        float near = MathF.Max(0, 1 - MathF.Sqrt(i * i + j * j) / radius);
        float share = MathF.Round(near * near * steps + ((i + j & 1) == 0 ? .25f : -.25f)) / steps;
        return Veil(colour, share * strength);
    });

    /// <summary>Returns a translucent colour.</summary>
    public static uint Veil(uint colour, float opacity) => opacity * 253 < 1 ? 0 : (uint)(MathF.Min(opacity, 1) * 253) << 24 | colour;

    /// <summary>One colour without the ink lines, so that gaps stay open at a small size.</summary>
    public static Picture Shadow(this Picture picture, uint colour) =>
        Picture.Of(picture.Width, picture.Height, (x, y) => picture[x, y] == 0 || (picture[x, y] & 0xffffff) == Palette.Ink ? 0 : Picture.Solid | colour);

    public static Picture Silhouette(this Picture picture, uint colour) =>
        Picture.Of(picture.Width, picture.Height, (x, y) => picture[x, y] == 0 ? 0 : Picture.Solid | colour);

    /// <summary>Removes the glow marks, which the unlit interface doesn't need.</summary>
    public static Picture Flat(this Picture picture) =>
        Picture.Of(picture.Width, picture.Height, (x, y) => picture[x, y] >> 24 == 254 ? picture[x, y] | Picture.Solid : picture[x, y]);
}
