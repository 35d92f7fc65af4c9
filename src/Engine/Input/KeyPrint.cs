namespace Engine;

/// <summary>What the player's keyboard layout prints on the keys, which are named by their place.</summary>
public static class KeyPrint
{
    private const string Signs = "`-=+[]\\;',./";
    private static readonly Key[] signKeys =
        [Key.Backquote, Key.Minus, Key.Equals, Key.Equals, Key.LeftBracket, Key.RightBracket,
            Key.Backslash, Key.Semicolon, Key.Quote, Key.Comma, Key.Period, Key.Slash];

    /// <summary>Returns the small letter or the sign on a key, '\0' for all other keys. Whoever reads the keyboard sets it.</summary>
    public static Func<Key, char> layout { get; set; } = Blank;

    /// <summary>False for Russian, Greek or Hebrew layouts, whose keyboards show Latin letters besides.</summary>
    public static bool isLatin
    {
        get
        {
            for (var key = Key.A; key <= Key.Z; key++) if (char.IsAsciiLetterLower(layout(key))) return true;
            return false;
        }
    }

    /// <summary>Returns the key that has this one's print on an American keyboard; null where none has.</summary>
    public static Key? AmericanKey(Key key) => layout(key) switch
    {
        >= 'a' and <= 'z' and var letter => Key.A + (letter - 'a'),
        var sign when Signs.IndexOf(sign) is >= 0 and var place => signKeys[place],
        _ => null,
    };

    private static char Blank(Key key) => '\0';

    [Reset]
    private static void Reset() => layout = Blank;
}
