using System.Globalization;
using static System.MathF;

namespace Forge.Sound;

/// <param name="Start">In beats, as is <paramref name="Length"/>.</param>
/// <param name="Force">1 is loud.</param>
internal sealed record Note(string Track, float Start, float Length, int Pitch, float Force);

/// <param name="Form">Its sections in order: "A", "A/piano,box" with only these tracks, "A/-piano" without.</param>
internal sealed record Song(string Name, bool Once, string[] Form)
{
    /// <summary>The section that a part of the form plays, with whatever tracks.</summary>
    public static string SectionOf(string part) => part.Split('/')[0];
}

/// <summary>Tracks that come in together when the song has played for some seconds. One that names no tracks has all.</summary>
internal sealed record Layer(float After, params string[] Tracks)
{
    public bool Has(string track) => Tracks.Length == 0 || Tracks.Contains(track);
}

/// <summary>
/// Songs as text. A bar is shared out evenly among its signs: d4 a note, d4+a4 two, - holds, . rests, ! loud, ? soft;
/// 1 2 3… the tones of the bar's chord from below, 0 its bass, * all of them. Too few bars repeat.
/// </summary>
internal sealed class Score
{
    private const string Chords = "chords", Hold = "-", Rest = ".";
    private const float Loud = 1.5f, Soft = .55f;
    private const int PhraseBars = 4;                               // that swell and sink together
    private const int SmallestShare = 12;                           // of a beat

    private static readonly Chord AnyChord = Chord.Read("C");

    /// <param name="Centre">The pitch around which chords are spread, into so many <paramref name="Voices"/>.</param>
    private sealed record Track(string Name, float Level, int Centre, int Voices, string[][] Bars);

    private readonly Dictionary<string, List<Track>> sections = [];

    /// <summary>Beats a minute, and in a bar.</summary>
    public float Tempo { get; private set; } = 60;
    public float Beats { get; private set; } = 4;

    /// <summary>LUFS.</summary>
    public float Level { get; private set; } = -20;

    /// <summary>Seconds of reverb.</summary>
    public float Room { get; private set; } = 3;

    /// <summary>The amount of tape wow.</summary>
    public float Wow { get; private set; } = 1;

    /// <summary>By how many dB the highs are lifted. Fights lower them, so that foes are heard.</summary>
    public float Bright { get; private set; } = 9;

    /// <summary>How wide the room sounds, from 0 to 1.</summary>
    public float Wide { get; private set; } = 1;

    /// <summary>How much a phrase swells.</summary>
    public float Breath { get; private set; } = .2f;

    /// <summary>For how many seconds a song that is played once slows down before its end.</summary>
    public float Slowing { get; private set; } = 9;

    public List<Song> Songs { get; } = [];
    public List<Layer> Layers { get; } = [];

    /// <summary>Sections at which a song may begin. Each time it goes on at the next of them; with none it always begins at its first.</summary>
    public string[] Starts { get; private set; } = [];

    public static Score Read(string file)
    {
        var score = new Score();
        string section = "";
        var lines = File.ReadLines(file).Select((text, i) => (Text: text.Split("//")[0].Trim(), Number: i + 1));
        // Songs come last, when all their sections are known.
        foreach (var (text, number) in lines.OrderBy(line => line.Text.StartsWith("song ", StringComparison.Ordinal)))
        {
            try
            {
                score.Add(text, ref section);
            }
            catch (Exception fault)
            {
                // Without the inner fault, whose place in the code the build would tell.
                throw new InvalidDataException($"{file}:{number}: {fault.Message}");
            }
        }
        if (score.Layers.Count == 0) score.Layers.Add(new(0));
        return score;
    }

    public float Seconds(float beats) => beats * 60 / Tempo;

    public float Seconds(Song song) => Seconds(ChordNames(song).Length * Beats);

    /// <summary>The chords of the whole song, those of one bar in one text.</summary>
    public string[][] ChordNames(Song song) => [.. song.Form.SelectMany(part => BarsOf(Song.SectionOf(part)))];

    public IEnumerable<Note> Notes(Song song)
    {
        float start = 0;
        foreach (var part in song.Form)
        {
            var (section, choice) = part.Split('/') is [var name, var tracks] ? (name, tracks) : (part, "-");
            bool without = choice[0] == '-';
            var named = choice.TrimStart('-').Split(',');
            foreach (var track in sections[section].Where(t => t.Name != Chords && named.Contains(t.Name) != without))
                foreach (var note in Play(section, track)) yield return note with { Start = start + note.Start };
            start += BarsOf(section).Length * Beats;
        }
    }

    private void Add(string line, ref string section)
    {
        var (before, after) = line.Split(':', 2) is [var left, var right] ? (left, right) : (line, null);
        var head = Words(before);
        if (head.Length == 0) return;
        if (head[0][0] == '[')
        {
            section = head[0].Trim('[', ']');
            sections[section] = [];
        }
        else if (after == null)
            foreach (var setting in head.Chunk(2)) Set(setting[0], Number(setting[1]));
        else if (head[0] == "song") Songs.Add(ReadSong(head, Words(after)));
        else if (head[0] == "layer") Layers.Add(new(Number(head[1]), Words(after)));
        else if (head[0] == "starts") Starts = Words(after);
        else if (section == "") throw new InvalidDataException($"{head[0]} stands above the first section");
        else sections[section].Add(ReadTrack(head, after));
    }

    private Song ReadSong(string[] head, string[] form)
    {
        foreach (var part in form)
            if (!sections.TryGetValue(Song.SectionOf(part), out var tracks) || tracks.All(t => t.Name != Chords))
                throw new InvalidDataException($"{head[1]} plays {part}, a section that is missing or has no chords");
        return new(head[1], head.Contains("once"), form);
    }

    /// <summary>Reads a player's line and tries each of its signs, so that a wrong one is told with its line.</summary>
    private Track ReadTrack(string[] head, string bars)
    {
        var track = new Track(head[0], Level: 0, Centre: 60, Voices: 4, [.. bars.Split('|').Select(Words)]);
        foreach (var word in head.Skip(1))
            track = word[0] switch
            {
                '@' => track with { Centre = Pitch.Read(word[1..]) },
                'x' => track with { Voices = int.Parse(word[1..], CultureInfo.InvariantCulture) },
                _ => track with { Level = Number(word) },
            };

        if (track.Name != Chords) Instruments.Of(track.Name);
        for (int bar = 0; bar < track.Bars.Length; bar++)
        {
            var signs = track.Bars[bar];
            if (signs.Length == 0 || Beats * SmallestShare % signs.Length != 0)
                throw new InvalidDataException($"bar {bar + 1}: {signs.Length} signs don't share {Beats} beats");
            foreach (var sign in signs)
                if (track.Name == Chords) Chord.Read(sign);
                else if (sign is not (Hold or Rest)) Pitches(sign, AnyChord, AnyChord.Tones, track.Centre);
        }
        return track;
    }

    private void Set(string name, float value) => _ = name switch
    {
        "tempo" => Tempo = value,
        "beats" => Beats = value,
        "level" => Level = value,
        "room" => Room = value,
        "wow" => Wow = value,
        "breath" => Breath = value,
        "bright" => Bright = value,
        "wide" => Wide = value,
        "slowing" => Slowing = value,
        _ => throw new InvalidDataException($"unknown setting {name}"),
    };

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>A section has as many bars as it has chords.</summary>
    private string[][] BarsOf(string section) => sections[section].Single(t => t.Name == Chords).Bars;

    private List<Note> Play(string section, Track track)
    {
        var chords = BarsOf(section);
        var played = new List<Note>();
        var held = new List<int>();                                 // places of the notes that sound now
        int[]? spread = null;
        string? spreadOf = null;
        for (int bar = 0; bar < chords.Length; bar++)
        {
            var signs = track.Bars[bar % track.Bars.Length];
            float length = Beats / signs.Length;
            for (int i = 0; i < signs.Length; i++)
            {
                if (signs[i] == Hold)
                {
                    foreach (int place in held) played[place] = played[place] with { Length = played[place].Length + length };
                    continue;
                }
                held.Clear();
                if (signs[i] == Rest) continue;

                string name = chords[bar][i * chords[bar].Length / signs.Length];
                var chord = Chord.Read(name);
                if (name != spreadOf)
                {
                    spread = chord.Spread(spread, track.Centre, track.Voices);
                    spreadOf = name;
                }

                float share = (float)i / signs.Length;
                float phrase = 1 - Breath + 2 * Breath * Sin(PI * (bar % PhraseBars + share) / PhraseBars);
                float accent = signs[i][^1] switch { '!' => Loud, '?' => Soft, _ => 1 };
                foreach (int pitch in Pitches(signs[i], chord, spread!, track.Centre))
                {
                    held.Add(played.Count);
                    played.Add(new(track.Name, (bar + share) * Beats, length, pitch, phrase * accent * Meter.Gain(track.Level)));
                }
            }
        }
        return played;
    }

    private static int[] Pitches(string sign, Chord chord, int[] spread, int centre) =>
        [.. sign.TrimEnd('!', '?').Split('+').SelectMany(tone => tone switch
        {
            "*" => spread,
            "0" => [chord.BassNear(centre)],
            // beyond the last voice it goes on an octave higher
            [>= '1' and <= '9' and var place] => [spread[(place - '1') % spread.Length] + (place - '1') / spread.Length * Pitch.Octave],
            _ => [Pitch.Read(tone)],
        })];
}
