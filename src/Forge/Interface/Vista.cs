using System.Numerics;

namespace Forge;

/// <summary>
/// A grey view in perspective, for photographs. Units are metres: x right, y up from the floor, z away from the eye.
/// Shades go from 0 to 1; with distance everything fades into the haze.
/// </summary>
/// <param name="haze">The shade of the distance at a pixel; it is also the sky.</param>
/// <param name="sight">Metres after which two thirds of a thing's shade are haze.</param>
internal sealed class Vista(Func<int, int, float> haze, float sight, int horizon = 52)
{
    public const int Width = 300, Height = 104;
    private const float Eye = 1.6f, Lens = 120;                     // metres above the floor; pixels that a metre takes one metre away

    private readonly float?[,] shades = new float?[Width, Height];
    private readonly float[,] distances = new float[Width, Height], glow = new float[Width, Height];

    /// <summary>A level surface: floor, water or ceiling. The shade is asked by x and z; null leaves a hole.</summary>
    public void Level(float y, Func<float, float, float?> shade) => Each((column, row, ray) =>
    {
        float z = (y - Eye) / ray.Y;
        if (z > 0) Put(column, row, z, shade(ray.X * z, z));
    });

    /// <summary>Two walls, so far to the left and to the right. The shade is asked by z and y.</summary>
    public void Walls(float x, Func<float, float, float?> shade) => Each((column, row, ray) =>
    {
        float z = x / MathF.Abs(ray.X);
        Put(column, row, z, shade(z, Eye + ray.Y * z));
    });

    /// <summary>Something flat that faces the eye. The shade is asked by the way from its foot.</summary>
    public void Flat(float x, float z, Func<float, float, float?> shade) => Each((column, row, ray) =>
    {
        float y = Eye + ray.Y * z;
        if (y >= 0) Put(column, row, z, shade(ray.X * z - x, y));
    });

    /// <summary>A lamp with its halo, which nothing hides.</summary>
    public void Lamp(float x, float y, float z, float radius) => Each((column, row, ray) =>
    {
        float away = Vector2.Distance(ray * z, new(x, y - Eye)) / radius;
        glow[column, row] += away < 1 ? 1 : .45f / (away * away);
    });

    /// <summary>The floor that is nearer than z mirrors what stands at that distance.</summary>
    public void Mirror(float z, float share)
    {
        int line = horizon + (int)(Eye * Lens / z);
        for (int row = line + 1; row < Height; row++)
            for (int column = 0; column < Width; column++)
            {
                bool isFloor = MathF.Abs(distances[column, row] * (row + .5f - horizon) / Lens - Eye) < .01f;
                int source = Math.Clamp(column + (int)((Noise.Smooth(column / 14f, row * .9f, 5) - .5f) * 6), 0, Width - 1);
                if (isFloor) glow[column, row] += ShadeAt(source, Math.Max(0, 2 * line - row)) * share;
            }
    }

    public Picture Draw() => Picture.Of(Width, Height, (column, row) =>
    {
        float shade = Math.Clamp(ShadeAt(column, row), 0, 1);
        return Picture.Solid | (uint)(shade * shade * 255) * 0x010101;      // a photograph takes the root again
    });

    private float ShadeAt(int column, int row)
    {
        float far = haze(column, row);
        return glow[column, row] + (shades[column, row] is { } own ? float.Lerp(far, own, MathF.Exp(-distances[column, row] / sight)) : far);
    }

    private void Each(Action<int, int, Vector2> pixel)
    {
        for (int row = 0; row < Height; row++)
            for (int column = 0; column < Width; column++)
                pixel(column, row, new Vector2(column + .5f - Width / 2f, horizon - row - .5f) / Lens);
    }

    private void Put(int column, int row, float distance, float? shade)
    {
        if (shade == null || shades[column, row] != null && distances[column, row] <= distance) return;
        shades[column, row] = shade;
        distances[column, row] = distance;
    }
}
