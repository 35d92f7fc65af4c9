/// <summary>The named colours of messages and markers.</summary>
public sealed class ColorContainer
{
    public required Color Lime, Green, Aqua, Blue, Navy, Purple, Pink, Red, Orange, Yellow;
}

/// <summary>Named colours, rich-text colours and changes of value and saturation.</summary>
public static class ColorHelper
{
    public static ColorContainer colorContainer =>
        Resources.Load<ColorContainer>("Utility/ColorContainer") ?? throw new InvalidOperationException("Utility/ColorContainer is missing");

    public static Color Lime => colorContainer.Lime;
    public static Color Green => colorContainer.Green;
    [Established] public static Color Aqua => colorContainer.Aqua;
    [Established] public static Color Blue => colorContainer.Blue;
    public static Color Navy => colorContainer.Navy;
    [Established] public static Color Purple => colorContainer.Purple;
    [Established] public static Color Pink => colorContainer.Pink;
    public static Color Red => colorContainer.Red;
    public static Color Orange => colorContainer.Orange;
    [Established] public static Color Yellow => colorContainer.Yellow;

    public static string ColorText(string color, string text) => $"<color={color}>{text}</color>";

    public static Color HalfAlpha(Color c) => new(c.R, c.G, c.B, (byte)128);

    [Established] public static Color SetV(Color c, float v) => WithHsv(c, (h, s, _) => (h, s, v));

    public static Color AddV(Color c, float v) => WithHsv(c, (h, s, old) => (h, s, Math.Clamp(old + v / 255, 0, 1)));

    public static Color AddS(Color c, float s) => WithHsv(c, (h, old, v) => (h, Math.Clamp(old + s / 255, 0, 1), v));

    private static Color WithHsv(Color c, Func<float, float, float, (float H, float S, float V)> change)
    {
        float r = c.R / 255f, g = c.G / 255f, b = c.B / 255f, high = MathF.Max(r, MathF.Max(g, b)), span = high - MathF.Min(r, MathF.Min(g, b));
        float hue = span == 0 ? 0 : high == r ? ((g - b) / span + 6) % 6 : high == g ? (b - r) / span + 2 : (r - g) / span + 4;
        var (h, s, v) = change(hue, high == 0 ? 0 : span / high, high);
        float Channel(int n) { float k = (n + h) % 6; return v - v * s * Math.Clamp(MathF.Min(k, 4 - k), 0, 1); }
        return new(Channel(5), Channel(3), Channel(1));
    }
}
