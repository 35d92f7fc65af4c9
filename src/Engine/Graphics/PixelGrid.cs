namespace Engine;

/// <summary>The grid on which everything is drawn. The world counts y upwards, the picture downwards.</summary>
public static class PixelGrid
{
    public const int PixelsPerUnit = 32;

    /// <summary>The nearest whole pixel, in units; halves go to the even one.</summary>
    public static float Snap(float place) => MathF.Round(place * PixelsPerUnit) / PixelsPerUnit;

    public static Vector2 Snap(Vector2 place) => new(Snap(place.X), Snap(place.Y));

    /// <summary>The pixel of a place in the world, counted from its origin to the right and down.</summary>
    public static Point ToPixels(Vector2 place) => new((int)MathF.Round(place.X * PixelsPerUnit), -(int)MathF.Round(place.Y * PixelsPerUnit));
}
