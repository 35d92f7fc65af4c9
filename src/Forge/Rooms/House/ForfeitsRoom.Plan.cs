using System.Numerics;

namespace Forge;

public sealed partial class ForfeitsRoom
{
    private const int CellWidth = 72, CellHeight = 82;

    /// <summary>A chair, a borrower, his cello, his wife, their dog, and whoever comes next.</summary>
    private static readonly Stroke[][] Outlines =
    [
        [new(-9, -28, -9, 28, 3), new(-9, 4, 12, 4, 3.5f), new(12, 4, 12, 28, 3)],
        [new(0, -21, 0, -21, 6), new(-10, -26, 10, -26, 1.5f), new(-2, -30, 2, -30, 4), new(0, -6, 0, 4, 9), new(-5, 8, -6, 30, 3.5f), new(5, 8, 6, 30, 3.5f)],
        [new(0, 16, 0, 16, 14), new(0, -2, 0, -2, 9), new(0, -8, 0, -31, 2), new(-4, -28, 4, -28, 1.5f)],
        [new(0, -22, 0, -22, 6), new(0, -30, 0, -30, 3), new(0, -8, 0, -6, 8), new(0, 0, -10, 27, 5), new(0, 0, 10, 27, 5), new(0, 4, 0, 26, 6)],
        [new(-14, 6, 10, 6, 7), new(18, -6, 20, -6, 6), new(-16, 8, -18, 24, 2.5f), new(10, 8, 12, 24, 2.5f), new(-20, 4, -30, -8, 2)],
        [new(0, -16, 0, -16, 7), new(-12, -21, 12, -21, 1.5f), new(0, -2, 0, 0, 7), new(0, 4, -7, 22, 4), new(0, 4, 7, 22, 4)],
    ];

    /// <summary>The chalked plan of the next cells, and of what goes into each. The last one is still being measured.</summary>
    private static uint Lime(int x, int y)
    {
        var cell = (X: Math.Min(x / CellWidth, 2), Y: Math.Min(y / CellHeight, 1));
        int left = x - cell.X * CellWidth, up = y - cell.Y * CellHeight, number = cell.Y * 3 + cell.X;
        bool isWall = left is < 2 or > CellWidth - 3 || up is < 2 or > CellHeight - 3;
        float away = Outlines[number].Min(part => part.Away(new(left - CellWidth / 2, up - CellHeight / 2)));
        bool isDrawn = Noise.At(x / 3, y / 3) > .12f && (number < 5 || (x + 2 * y) % 13 < 9);
        if (isDrawn && (isWall || MathF.Abs(away) < .9f)) return CaveParts.Veil(Palette.Of("bone", 3), isWall ? .4f : .6f);
        return Noise.Cloud(x / 20f, y / 14f, 5) > .55f ? CaveParts.Veil(Palette.Of("bone", 2), .1f) : 0;
    }

    /// <summary>A line with round ends.</summary>
    private readonly record struct Stroke(float X, float Y, float ToX, float ToY, float Radius)
    {
        public float Away(Vector2 at)
        {
            var (from, way) = (new Vector2(X, Y), new Vector2(ToX - X, ToY - Y));
            return Vector2.Distance(at, from + way * Math.Clamp(Vector2.Dot(at - from, way) / Math.Max(1, way.LengthSquared()), 0, 1)) - Radius;
        }
    }
}
