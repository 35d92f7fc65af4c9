namespace Forge;

/// <summary>Draws fire as heat that rises through noise. All its pixels glow.</summary>
internal static class Flame
{
    public const int Frames = 4;

    /// <summary>Colours from the rim to the core.</summary>
    public static readonly uint[] Fire =
    [
        Palette.Of("red", 2), Palette.Of("red", 3), Palette.Of("gold", 2), Palette.Of("gold", 3), Palette.Of("gold", 4),
        Palette.Of("bone", 4),
    ];

    public static Picture Draw(int width, int height, int frame, uint[]? heat = null) => Picture.Of(width, height, (x, y) =>
    {
        heat ??= Fire;
        float up = 1 - (y + .5f) / height, across = (x + .5f - width / 2f) / (width / 2f), time = (float)frame / Frames;
        float sway = MathF.Sin((up * 1.2f - time) * MathF.Tau) * .35f * up;
        float wide = MathF.Pow(1 - up, .75f) * MathF.Min(1, .55f + up * 3);
        float warmth = 1 - MathF.Abs(across - sway) / MathF.Max(wide, .02f);
        warmth += (Noise.Smooth(x * .45f + 9, (y + time * height) * .38f, 5) - .5f) * .55f - up * .25f;
        return warmth > 0 ? Picture.Glowing | heat[(int)Math.Clamp(warmth * 6.4f, 0, heat.Length - 1)] : 0;
    });
}
