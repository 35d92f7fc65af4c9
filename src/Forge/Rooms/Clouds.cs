namespace Forge;

/// <summary>Thin banks of cloud that repeat sideways. The pivot is the middle of the left edge.</summary>
public sealed class Clouds() : Family(new Page("Clouds"))
{
    private const int Width = 1024, Height = 640, Cell = 128, Shades = 5, MostOpacity = 70;

    public override void Fill(Sketchbook book) => book.Add("Weather/Clouds", 0, Height / 2, () => Picture.Of(Width, Height, (x, y) =>
    {
        float thick = (Noise.Cloud((float)x / Cell, y / 44f, 12, Width / Cell) - .5f) * 4.5f * MathF.Min(1, Math.Min(y, Height - y) / 60f);
        int shade = Math.Min(Shades, (int)(thick * Shades + (x + y) % 2 * .5f));
        return shade <= 0 ? 0 : (uint)(MostOpacity * shade / Shades) << 24 | Palette.Of("blue", 3);
    }));
}
