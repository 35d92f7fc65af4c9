/// <summary>The grid of the pictures: 32 pixels to a unit.</summary>
public static class PixelHelper
{
    public const float pixelSizeOfUnit = 0.03125f;

    /// <summary>To the nearest pixel, halves to the even neighbour.</summary>
    public static Vector2 SnapToPixel(Vector2 pos) => new(Snap(pos.X), Snap(pos.Y));

    public static float Snap(float length) => MathF.Round(length / pixelSizeOfUnit) * pixelSizeOfUnit;
}
