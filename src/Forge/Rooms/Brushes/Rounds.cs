namespace Forge;

/// <summary>Round things on a floor: craters, inlays, rings of toadstools.</summary>
internal static class Rounds
{
    /// <param name="Away">From the middle; 1 on the rim.</param>
    /// <param name="Turn">Around the middle, from 0 to 1.</param>
    public readonly record struct Spot(int X, int Y, float Away, float Turn)
    {
        /// <summary>The same distance, with a ragged rim.</summary>
        public float Ragged => Away + (Noise.Cloud(X / 22f, Y / 16f, 5) - .5f) * .3f;
    }

    /// <summary>Asks for each pixel of the ellipse that fills the picture.</summary>
    public static Picture Of(int width, int height, Func<Spot, uint> pixel) => Picture.Of(width, height, (x, y) =>
    {
        float across = (x + .5f) * 2 / width - 1, down = (y + .5f) * 2 / height - 1, away = float.Hypot(across, down);
        return away > 1 ? 0 : pixel(new(x, y, away, MathF.Atan2(down, across) / MathF.Tau + .5f));
    });
}
