namespace Forge.Sound;

/// <summary>Checks a score for faults of harmony.</summary>
internal static class ScoreReport
{
    private const float LongNote = .9f;                             // seconds; shorter ones may pass through a chord
    private const float SameTime = .01f;                            // beats

    public static void Notes(Score score, Song song)
    {
        var notes = score.Notes(song).OrderBy(n => n.Start).ToArray();
        OutOfReach(score, song, notes);
        Clashes(score, song, notes);
        Parallels(score, song, notes);

        float seconds = score.Seconds(song);
        int most = notes.Max(n => notes.Count(m => m.Start <= n.Start && m.Start + m.Length > n.Start));
        float silent = Enumerable.Range(0, (int)seconds)
            .Count(s => !notes.Any(n => score.Seconds(n.Start) < s + 1 && score.Seconds(n.Start + n.Length) > s)) / seconds;
        Console.WriteLine($"{song.Name,-15} {seconds,5:F1} s, {notes.Length / seconds:F1} notes a second, at most {most} at once, silent {silent:P0}");
    }

    private static void OutOfReach(Score score, Song song, Note[] notes)
    {
        foreach (var note in notes)
        {
            var player = Instruments.Of(note.Track);
            if (note.Pitch < Pitch.Read(player.Low) || note.Pitch > Pitch.Read(player.High))
                Say(score, song, note.Start, $"{note.Track} cannot play {Pitch.Name(note.Pitch)}{Report.Mark(false)}");
        }
    }

    /// <summary>Finds long notes outside their chord. Those of the motif that all songs share are intended.</summary>
    private static void Clashes(Score score, Song song, Note[] notes)
    {
        var bars = score.ChordNames(song);
        foreach (var note in notes.Where(n => score.Seconds(n.Length) > LongNote && !Instruments.Of(n.Track).Drums))
        {
            var names = bars[(int)(note.Start / score.Beats)];
            string name = names[(int)(note.Start % score.Beats / score.Beats * names.Length)];
            if (!Chord.Read(name).Has(note.Pitch)) Say(score, song, note.Start, $"{note.Track} holds {Pitch.Name(note.Pitch)} over {name}");
        }
    }

    /// <summary>Fifths and octaves between players that have one note at a time. Doubling on purpose is fine.</summary>
    private static void Parallels(Score score, Song song, Note[] notes)
    {
        var lines = notes.GroupBy(n => n.Track)
            .Where(g => !Instruments.Of(g.Key).Drums && !g.Zip(g.Skip(1)).Any(p => p.Second.Start < p.First.Start + p.First.Length - SameTime)).ToArray();
        foreach (var (a, b) in lines.SelectMany((a, i) => lines.Skip(i + 1).Select(b => (a, b))))
        {
            var starts = a.Concat(b).Select(n => n.Start).Distinct().Order().ToArray();
            foreach (var (before, now) in starts.Zip(starts.Skip(1)))
                if (At(a, before) is { } a1 && At(b, before) is { } b1 && At(a, now) is { } a2 && At(b, now) is { } b2 && Pitch.Parallel(a1, b1, a2, b2))
                    Say(score, song, now, $"{a.Key} and {b.Key} in parallel, {Pitch.Name(a1)} {Pitch.Name(b1)} to {Pitch.Name(a2)} {Pitch.Name(b2)}");
        }

        static int? At(IEnumerable<Note> line, float beat) =>
            line.LastOrDefault(n => n.Start <= beat + SameTime && n.Start + n.Length > beat + SameTime)?.Pitch;
    }

    private static void Say(Score score, Song song, float beat, string what) => Console.WriteLine($"  {song.Name}, bar {beat / score.Beats + 1:F1}: {what}");
}
