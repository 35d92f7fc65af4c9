using static System.MathF;

namespace Forge.Sound;

/// <summary>Notes by number, half tone by half tone; 60 is the middle C.</summary>
internal static class Pitch
{
    public const int Octave = 12;

    private static readonly string[] Names = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "g#", "a", "bb", "b"];
    private static readonly Dictionary<char, int> Letters = new() { ['c'] = 0, ['d'] = 2, ['e'] = 4, ['f'] = 5, ['g'] = 7, ['a'] = 9, ['b'] = 11 };

    /// <summary>"eb4" becomes 63.</summary>
    public static int Read(string note) => note is [.. var name, >= '0' and <= '9' and var octave] && Steps(name) is { } steps
        ? steps + Octave * (octave - '0' + 1)
        : throw Unknown(note);

    /// <summary>"Eb" becomes 3, "Cb" 11: a note in no octave.</summary>
    public static int Tone(string name) => ((Steps(name) ?? throw Unknown(name)) + Octave) % Octave;

    public static float Hertz(float pitch) => 440 * Pow(2, (pitch - 69) / Octave);

    public static string Name(int pitch) => $"{Names[pitch % Octave]}{pitch / Octave - 1}";

    /// <summary>Two voices that move the same way from one fifth or octave into another.</summary>
    public static bool Parallel(int low, int high, int nextLow, int nextHigh)
    {
        int was = Math.Abs(high - low) % Octave, becomes = Math.Abs(nextHigh - nextLow) % Octave;
        return was == becomes && was is 0 or 7 && low != nextLow && high != nextHigh;
    }

    /// <summary>Half tones above c, or null if no note has this name.</summary>
    private static int? Steps(string name) =>
        name.Length > 0 && Letters.TryGetValue(char.ToLowerInvariant(name[0]), out int steps) && name.Skip(1).All(sign => sign is '#' or 'b')
            ? steps + name.Skip(1).Sum(sign => sign == '#' ? 1 : -1)
            : null;

    private static InvalidDataException Unknown(string note) => new($"no note is called \"{note}\"");
}
