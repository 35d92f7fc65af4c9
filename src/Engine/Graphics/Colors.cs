using System.Globalization;

namespace Engine;

/// <summary>Colours as hexadecimal text.</summary>
public static class Colors
{
    public static Color Parse(string text) => TryParse(text, out var color) ? color : throw new FormatException($"{text} is no colour");

    public static bool TryParse(string text, out Color color)
    {
        color = default;
        text = text.TrimStart('#');
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits)) return false;
        if (text.Length == 6) bits = bits << 8 | 255;
        color = new Color((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
        return true;
    }

    public static string Hex(Color color) => color.A == 255 ? $"{color.R:x2}{color.G:x2}{color.B:x2}" : $"{color.R:x2}{color.G:x2}{color.B:x2}{color.A:x2}";
}
