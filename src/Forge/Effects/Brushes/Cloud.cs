namespace Forge;

/// <summary>A ball of smoke, dust or fire, in pixels.</summary>
internal readonly record struct Lump(float X, float Y, float Radius);

/// <summary>Clouds of many lumps: dark sides, one flat body, and light on the upper ones.</summary>
internal sealed record Vapour(uint Shade, uint Body, uint Light)
{
    public static readonly Vapour
        Dust = Of("coat", 3, "coat", 4, "bone", 3), Stone = Of("stone", 3, "stone", 4, "stone", 5), Smoke = Of("coat", 1, "coat", 2, "coat", 3);

    /// <param name="wear">0 to 1: how far from its edge the cloud is broken up into a chequer.</param>
    public Picture Draw(int width, int height, float wear, params Lump[] lumps)
    {
        float middle = lumps.Length == 0 ? 0 : lumps.Average(lump => lump.Y);
        return Picture.Of(width, height, (x, y) =>
        {
            float depth = lumps.Max(lump => Within(lump, x, y, shift: 0, share: 1));
            if (depth <= 0 || depth < wear && (x + y) % 2 == 0) return 0;
            bool isLight = wear == 0 && lumps.Any(lump => lump.Y <= middle && Within(lump, x, y, shift: .2f, share: .55f) > 0);
            bool isBody = wear < .5f && lumps.Any(lump => Within(lump, x, y, shift: .1f, share: .8f) > 0);
            return isLight ? Light : isBody ? Body : Shade;
        });
    }

    private static Vapour Of(string dark, int darkStep, string middle, int middleStep, string pale, int paleStep) => new(
        Picture.Solid | Palette.Of(dark, darkStep), Picture.Solid | Palette.Of(middle, middleStep), Picture.Solid | Palette.Of(pale, paleStep));

    /// <summary>1 in the middle of a lump, 0 at its edge.</summary>
    private static float Within(Lump lump, int x, int y, float shift, float share)
    {
        float dx = x + .5f - lump.X + lump.Radius * shift, dy = y + .5f - lump.Y + lump.Radius * shift;
        return lump.Radius < .8f ? 0 : 1 - MathF.Sqrt(dx * dx + dy * dy) / (lump.Radius * share);
    }
}
