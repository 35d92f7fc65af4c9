namespace Forge;

/// <summary>A ball of smoke, dust or fire, in pixels.</summary>
internal readonly record struct Lump(float X, float Y, float Radius);

/// <summary>Clouds of many lumps that have grown into one: ragged, with light along the upper edge and a dark underside.</summary>
internal sealed record Vapour(uint Shade, uint Body, uint Light)
{
    public static readonly Vapour Dust = Of("coat", 3, "coat", 4, "bone", 3);

    /// <param name="wear">0 to 1: how far the cloud is torn into shreds.</param>
    public Picture Draw(int width, int height, float wear, params Lump[] lumps)
    {
        return Picture.Of(width, height, (x, y) =>
        {
            float depth = Depth(x, y);
            if (depth <= 0 || wear > .5f && depth < .2f && (x + y) % 2 == 0) return 0;
            return wear < .5f && Depth(x - 2, y - 3) <= 0 ? Light : wear > .8f || Depth(x + 1, y + 2) <= 0 ? Shade : Body;
        });

        float Depth(int x, int y) => lumps.Max(lump => 1 - float.Hypot(x + .5f - lump.X, y + .5f - lump.Y) / lump.Radius)
            + (Noise.Cloud((x + 40) / 7f, (y + 40) / (4.5f - wear * 2), 3) - .5f) * (.7f + wear) - wear * .1f;
    }

    private static Vapour Of(string dark, int darkStep, string middle, int middleStep, string pale, int paleStep) => new(
        Picture.Solid | Palette.Of(dark, darkStep), Picture.Solid | Palette.Of(middle, middleStep), Picture.Solid | Palette.Of(pale, paleStep));
}
