namespace Forge.Sound;

/// <summary>A chord by name: Dm, BbM7, A7sus4, C/E; Dz is the sleeper's chord, two half tones a tritone apart.</summary>
internal sealed record Chord(int[] Tones, int Bass)
{
    private const int Reach = Pitch.Octave;                         // half tones to each side of the centre
    private const int WidestStep = 5, ClosestInBass = 3, BassEnds = 60;

    // Penalties for faults of voicing; each half tone of movement costs 1
    private const float Incomplete = 20, Parallels = 15, Leap = 6, Narrow = 5, Mud = 3;

    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["dim"] = [0, 3, 6],
        ["aug"] = [0, 4, 8],
        ["5"] = [0, 7],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["M7"] = [0, 4, 7, 11],
        ["mM7"] = [0, 3, 7, 11],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["7sus4"] = [0, 5, 7, 10],
        ["9"] = [0, 4, 7, 2],
        ["m9"] = [0, 3, 7, 2],
        ["z"] = [0, 1, 6, 7],
    };

    public static Chord Read(string name)
    {
        var parts = name.Split('/');
        int letters = parts[0].Length > 1 && parts[0][1] is 'b' or '#' ? 2 : 1;
        int root = Pitch.Tone(parts[0][..letters]);
        if (!Kinds.TryGetValue(parts[0][letters..], out var kind)) throw new InvalidDataException($"no chord is called \"{name}\"");
        return new([.. kind.Select(t => (t + root) % Pitch.Octave)], parts.Length > 1 ? Pitch.Tone(parts[1]) : root);
    }

    public bool Has(int pitch) => Tones.Contains(pitch % Pitch.Octave) || Bass == pitch % Pitch.Octave;

    /// <summary>The bass in the octave nearest to a pitch.</summary>
    public int BassNear(int centre) => centre + ((Bass - centre) % Pitch.Octave + Pitch.Octave * 3 / 2) % Pitch.Octave - Pitch.Octave / 2;

    /// <summary>
    /// The chord in <paramref name="voices"/> notes around a pitch: near what was sung before,
    /// complete, without parallel fifths and octaves.
    /// </summary>
    public int[] Spread(int[]? before, int centre, int voices)
    {
        var reach = Enumerable.Range(centre - Reach, 2 * Reach + 1).Where(p => Tones.Contains(p % Pitch.Octave)).ToArray();
        return Choices(reach, voices).MinBy(notes => Cost(notes, before, centre)) ?? [];
    }

    private static IEnumerable<int[]> Choices(int[] from, int count) => count == 0 ? [[]]
        : from.SelectMany((first, i) => Choices(from[(i + 1)..], count - 1).Select(rest => (int[])[first, .. rest]));

    private float Cost(int[] notes, int[]? before, int centre)
    {
        float cost = Incomplete * Tones.Take(notes.Length).Count(t => notes.All(n => n % Pitch.Octave != t)) + MathF.Abs((float)notes.Average() - centre);
        for (int i = 1; i < notes.Length; i++)
            if (notes[i] - notes[i - 1] < ClosestInBass && notes[i] < BassEnds) cost += Mud;
        if (before == null) return notes[^1] - notes[0] < 7 ? cost + Narrow : cost;

        for (int i = 0; i < notes.Length; i++)
        {
            int move = Math.Abs(notes[i] - before[i]);
            cost += move > WidestStep ? move + Leap : move;
            for (int k = i + 1; k < notes.Length; k++)
                if (Pitch.Parallel(before[i], before[k], notes[i], notes[k])) cost += Parallels;
        }
        return cost;
    }
}
