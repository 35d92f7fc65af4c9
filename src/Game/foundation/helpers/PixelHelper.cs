/// <summary>The grid of the pictures: 32 pixels to a unit.</summary>
public static class PixelHelper
{
    public const float pixelSizeOfUnit = 0.03125f;

    /// <summary>Rounds to the nearest pixel, halves to even.</summary>
    public static Vector2 SnapToPixel(Vector2 pos) => new(Snap(pos.X), Snap(pos.Y));

    public static float Snap(float length) => MathF.Round(length / pixelSizeOfUnit) * pixelSizeOfUnit;
}
