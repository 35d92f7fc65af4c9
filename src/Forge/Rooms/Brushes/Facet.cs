using System.Numerics;

namespace Forge;

/// <summary>A point's place in a plane that is divided into irregular cells, used to draw rock.</summary>
/// <param name="Edge">How far the next cell is, in cells.</param>
/// <param name="Shade">From 0 to 1, the same all over one cell.</param>
/// <param name="Slope">Above 0 on the cell's upper left, where light falls.</param>
internal readonly record struct Facet(float Edge, float Shade, float Slope)
{
    /// <param name="wrap">Cells after which it repeats.</param>
    public static Facet At(float x, float y, int seed, int wrap, int wrapDown = 1000)
    {
        var (nearest, second, shade, slope) = (9f, 9f, 0f, 0f);
        for (int j = (int)MathF.Floor(y) - 1; j <= y + 1; j++)
            for (int i = (int)MathF.Floor(x) - 1; i <= x + 1; i++)
            {
                float Chance(int what) => Noise.At((i + wrap) % wrap, (j + wrapDown) % wrapDown, seed + what);
                var to = new Vector2(i + Chance(0) - x, j + Chance(1) - y);
                if (to.Length() < nearest)
                {
                    second = nearest;
                    nearest = to.Length();
                    shade = Chance(2);
                    slope = to.X * .6f + to.Y;
                }
                else second = MathF.Min(second, to.Length());
            }
        return new(second - nearest, shade, slope);
    }
}
