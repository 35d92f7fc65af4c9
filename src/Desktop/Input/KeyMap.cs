using Engine;

namespace Desktop;

/// <summary>
/// Names keys. Letters and signs go by what the layout prints on them; where it prints none of ours (a Russian or Greek layout, accents),
/// and in the row of digits, a key goes by its place, so that everything can be reached on every keyboard.
/// </summary>
internal static class KeyMap
{
    private const int FirstDigit = 30, LastDigit = 39;              // places

    private const string Signs = "`-=+[]\\;',./";
    private static readonly Key[] signKeys =
        [Key.Backquote, Key.Minus, Key.Equals, Key.Equals, Key.LeftBracket, Key.RightBracket,
            Key.Backslash, Key.Semicolon, Key.Quote, Key.Comma, Key.Period, Key.Slash];

    private static readonly Dictionary<int, Key> places = [];

    static KeyMap()
    {
        Run(4, Key.A, 26);
        Run(FirstDigit, Key.Digit1, 9);
        Run(LastDigit, Key.Digit0);
        Run(40, Key.Return, Key.Escape, Key.Backspace, Key.Tab, Key.Space, Key.Minus,
            Key.Equals, Key.LeftBracket, Key.RightBracket, Key.Backslash, Key.Backslash);
        Run(51, Key.Semicolon, Key.Quote, Key.Backquote, Key.Comma, Key.Period, Key.Slash, Key.CapsLock);
        Run(58, Key.F1, 12);
        Run(73, Key.Insert, Key.Home, Key.PageUp, Key.Delete, Key.End, Key.PageDown, Key.RightArrow, Key.LeftArrow, Key.DownArrow, Key.UpArrow);
        Run(83, Key.Numlock, Key.PadDivide, Key.PadMultiply, Key.PadMinus, Key.PadPlus, Key.PadEnter);
        Run(89, Key.Pad1, 9);
        Run(98, Key.Pad0, Key.PadPeriod, Key.Backslash);
        Run(103, Key.PadEquals, Key.F13, Key.F14, Key.F15);
        Run(156, Key.Clear);
        Run(224, Key.LeftControl, Key.LeftShift, Key.LeftAlt, Key.LeftCommand, Key.RightControl, Key.RightShift, Key.RightAlt, Key.RightCommand);
    }

    public static Key Name(int place)
    {
        if (place is < FirstDigit or > LastDigit)
        {
            int print = Sdl.Print(place);
            if (print is >= 'a' and <= 'z') return Key.A + (print - 'a');
            if (print is > 0 and < 128 && Signs.IndexOf((char)print) is >= 0 and var sign) return signKeys[sign];
        }
        return places.GetValueOrDefault(place);
    }

    private static void Run(int place, Key first, int count)
    {
        for (int i = 0; i < count; i++) places[place + i] = first + i;
    }

    private static void Run(int place, params Key[] keys)
    {
        foreach (var key in keys) places[place++] = key;
    }
}
