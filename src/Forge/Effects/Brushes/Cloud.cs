namespace Forge;

/// <summary>A ball of smoke, dust or fire, in pixels.</summary>
internal readonly record struct Lump(float X, float Y, float Radius);

/// <summary>
/// Dust of many lumps that have grown into one: ragged, with light along the upper edge and a dark underside.
/// The floor shows through, so on every floor it is a little lighter than that.
/// </summary>
internal static class DustCloud
{
    private static readonly uint Shade = Palette.Of("coat", 3), Body = Palette.Of("coat", 4), Light = Palette.Of("bone", 3);

    /// <param name="opacity">0 to 1.</param>
    /// <param name="wear">0 to 1: how far the cloud is torn into shreds.</param>
    public static Picture Draw(int width, int height, float opacity, float wear, params Lump[] lumps)
    {
        uint veil = (uint)(opacity * 255) << 24;
        return Picture.Of(width, height, (x, y) =>
        {
            float depth = Depth(x, y);
            if (depth <= 0 || wear > .5f && depth < .2f && (x + y) % 2 == 0) return 0;
            return veil | (wear < .5f && Depth(x - 2, y - 3) <= 0 ? Light : wear > .8f || Depth(x + 1, y + 2) <= 0 ? Shade : Body);
        });

        float Depth(int x, int y) => lumps.Max(lump => 1 - float.Hypot(x + .5f - lump.X, y + .5f - lump.Y) / lump.Radius)
            + (Noise.Cloud((x + 40) / 7f, (y + 40) / (4.5f - wear * 2), 3) - .5f) * (.7f + wear) - wear * .1f;
    }
}
