namespace Engine;

/// <summary>Text with colour tags: &lt;color=#rrggbb&gt;…&lt;/color&gt;, also with a colour's name.</summary>
public static class RichText
{
    /// <summary>An invisible character of no width; after "&lt;" it keeps the text from being read as a tag.</summary>
    internal const char Joiner = '\u2060';

    private const string Opening = "<color=", Closing = "</color>";

    private static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White,
        ["black"] = Color.Black,
        ["red"] = Colors.Parse("f0875a"),
        ["green"] = Colors.Parse("a8b561"),
        ["blue"] = Colors.Parse("8acfa6"),
        ["yellow"] = Colors.Parse("ebb93f"),
        ["orange"] = Colors.Parse("ebb93f"),
        ["grey"] = Colors.Parse("9498a0"),
        ["gray"] = Colors.Parse("9498a0"),
    };

    public static string Tint(string text, Color color) => $"{Opening}#{Colors.Hex(color)}>{text}{Closing}";

    /// <summary>Makes text from outside, like names and typed words, harmless: it shows as it is.</summary>
    public static string Escape(string text) => text.Replace("<", "<" + Joiner, StringComparison.Ordinal);

    /// <summary>Ends the colours that a text leaves open, so that they don't run into what follows.</summary>
    public static string Closed(string text)
    {
        int open = 0;
        for (int at = 0; at < text.Length; at++)
            if (TryReadTag(text, at, out _, out var color)) open = color != null ? open + 1 : Math.Max(0, open - 1);
        return text + string.Concat(Enumerable.Repeat(Closing, open));
    }

    /// <summary>Returns the text after the first closing tag, so that a text cut anywhere starts outside a tag.</summary>
    public static string AfterFirstColor(string text) =>
        text.IndexOf(Closing, StringComparison.Ordinal) is >= 0 and var at ? text[(at + Closing.Length)..] : text;

    /// <summary>Reads the tag that begins at a place of the text; false when what stands there is plain text.</summary>
    internal static bool TryReadTag(string text, int at, out int length, out Color? color)
    {
        length = 0;
        color = null;
        if (text[at] != '<') return false;
        if (string.CompareOrdinal(text, at, Closing, 0, Closing.Length) == 0)
        {
            length = Closing.Length;
            return true;
        }
        if (string.CompareOrdinal(text, at, Opening, 0, Opening.Length) != 0) return false;
        int end = text.IndexOf('>', at);
        if (end < 0) return false;
        var name = text[(at + Opening.Length)..end].Trim('"');
        if (!names.TryGetValue(name, out var found) && !Colors.TryParse(name, out found)) return false;
        length = end + 1 - at;
        color = found;
        return true;
    }
}
