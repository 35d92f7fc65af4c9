using System.Numerics;

namespace Forge;

/// <summary>Where a place lies in a plane of hexagons.</summary>
/// <param name="Out">0 in the middle of its hexagon, 1 on the edge.</param>
/// <param name="Chance">From 0 to 1, the same all over one hexagon.</param>
internal readonly record struct Honeycomb(Vector2 Middle, float Out, float Chance)
{
    /// <param name="size">Pixels between the middles of two neighbours.</param>
    public static Honeycomb At(float x, float y, float size)
    {
        const float RowShare = .866f;
        Honeycomb InRow(int row)
        {
            float shift = (row & 1) / 2f;
            int column = (int)MathF.Round(x / size - shift);
            var middle = new Vector2(column + shift, row * RowShare) * size;
            var away = Vector2.Abs(new Vector2(x, y) - middle) / (size / 2);
            return new(middle, MathF.Max(away.X, away.X / 2 + away.Y * RowShare), Noise.At(column, row, 8));
        }
        int above = (int)MathF.Floor(y / size / RowShare);
        var (upper, lower) = (InRow(above), InRow(above + 1));
        return upper.Out < lower.Out ? upper : lower;
    }
}
