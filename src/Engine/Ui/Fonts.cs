namespace Engine;

/// <summary>How text is set off from its background.</summary>
public enum TextStyle
{
    /// <summary>On paper.</summary>
    Plain,

    /// <summary>On dark grounds: one dark pixel below.</summary>
    Shadow,

    /// <summary>Over the scene: a full dark edge.</summary>
    Outline,

    /// <summary>Headlines of size 2 or 3, shaded like brass.</summary>
    Gold,

    /// <summary>Headlines of size 2, shaded like bone.</summary>
    Bone,
}

/// <summary>The bands of colour in headlines on dark grounds, from the top of the letters down.</summary>
public static class Shades
{
    public static readonly Color[] Brass = Parsed("fbe98a", "ebb93f", "b97d28", "7a4a22"), Bone = Parsed("f7f1d6", "d8cda4", "aa9a7c", "75655c");

    /// <summary>The shares of a letter's height at which the next band begins.</summary>
    public static readonly float[] Seams = [.28f, .57f, .85f];

    private static Color[] Parsed(params string[] colors) => [.. colors.Select(color => Colors.Parse(color))];
}

/// <summary>
/// Measures of the letters, in pixels of interface art. Signs of Chinese come from a font of the system; they count the same where there is none.
/// </summary>
public static class Fonts
{
    public const int LineHeight = 13, SignLineHeight = 16, BlankWidth = 3, SignWidth = 12, NarrowSignWidth = 7, MostSize = 3;

    /// <summary>Pixel rows above the capitals, for accents; Chinese glyphs start 2 above the capitals.</summary>
    internal const int RowsAbove = 3, SignRowsAbove = RowsAbove - 2;

    /// <summary>The font of Chinese has the usual letters between its signs, but digits, quotes and dots of its own.</summary>
    public const string Usual = "Font", Signs = "Signs";

    private const string Headline = "Font2", Arms = "FTVWYГТУ";
    private const int RowsBelowArms = 4;
    private const char Unknown = '?', FirstSign = '\u2E80', LastSign = '\uFFEF';
    private static readonly string[] Faces = [Usual, Headline, "Edge", "Gold2", "Bone2"];
    [SurvivesReset] private static readonly FolderCache<Dictionary<string, SpriteData?[]>> faces = new(() => []);
    private static Lazy<string> sought = new(SignFile.Find);

    /// <summary>Whether Chinese can be shown on this machine.</summary>
    public static bool hasSigns => signFile != "";

    /// <summary>The path of the Chinese font; empty when there is none.</summary>
    public static string signFile
    {
        get => sought.Value;
        internal set => sought = new(value);
    }

    internal static bool IsSign(char letter) => letter is >= FirstSign and <= LastSign;

    /// <summary>Returns the advance of a letter that both fonts have and Chinese takes from its own, or 0.</summary>
    public static int AdvanceInChinese(char letter) => letter switch
    {
        '…' => SignWidth,
        '“' or '”' or '‘' or '’' or '·' or '+' or (>= '0' and <= '9') => NarrowSignWidth,
        _ => 0,
    };

    /// <summary>Returns a letter's advance in pixels.</summary>
    internal static int Advance(char letter, int size = 1)
    {
        if (letter is ' ' or '\u00A0') return BlankWidth * size;
        if (IsSign(letter)) return SignWidth * size;
        if (letter == RichText.Joiner) return 0;
        return Find(size == 1 ? Usual : Headline, letter) is { } face ? (face.width - face.pivotX) * Zoom(size) + size : 0;
    }

    /// <summary>Returns how far a small letter of a headline moves below the arm of the capital before it.</summary>
    internal static int Overlap(char before, char letter, int size) =>
        size > 1 && Arms.Contains(before) && Find(Headline, letter) is { } face && -face.pivotY >= RowsBelowArms ? 2 * Zoom(size) : 0;

    /// <summary>The largest headlines have the letters of the others, twice as large.</summary>
    internal static int Zoom(int size) => size == MostSize ? 2 : 1;

    /// <summary>Pixels of one line at size 1, without the gap behind the last letter.</summary>
    public static int WidthOf(string line)
    {
        int sum = 0;
        for (int i = 0; i < line.Length; i++)
            if (RichText.TryReadTag(line, i, out int length, out _)) i += length - 1;
            else sum += Advance(line[i]);
        return Math.Max(0, sum - 1);
    }

    /// <summary>Returns a letter's sprite, or the question mark's for a letter that the font lacks.</summary>
    internal static SpriteData? Find(string face, char letter)
    {
        if (face.StartsWith(Signs, StringComparison.Ordinal)) face = Usual + face[Signs.Length..];
        var letters = faces.Of(Resources.madeFolder);
        if (!letters.TryGetValue(face, out var known)) letters[face] = known = Read(face);
        return (letter < known.Length ? known[letter] : null) ?? known[Unknown];
    }

    private static SpriteData?[] Read(string face)
    {
        var found = new SpriteData?[FirstSign];
        if (!Faces.Contains(face)) throw new ArgumentException($"There is no font {face}");
        for (int letter = ' '; letter < found.Length; letter++) found[letter] = Sprites.Find($"{face}/{letter:X4}");
        return found;
    }

    [Reset]
    private static void Reset() => sought = new(SignFile.Find);
}
