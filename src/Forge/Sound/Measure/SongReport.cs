using static System.MathF;

namespace Forge.Sound;

/// <summary>A finished song: loudness as a whole and in eighths, peak, the step where it loops, and how the players stand to each other.</summary>
internal static class SongReport
{
    private const float LevelTolerance = .6f, HighestPeak = 0;      // dB
    private const float HighestSeam = 1;
    private const int Parts = 8;

    public static void Print(Score score, Song song, float[][][] layers)
    {
        int frames = Band.Frames(score, song), start = song.Once ? 0 : OggFile.LoopStart;
        var sides = Band.Together(layers).Select(side => side[start..Math.Min(side.Length, start + frames)]).ToArray();
        float loud = Meter.Loudness(sides), peak = Meter.Db(sides.Max(side => side.Max(Abs))), seam = song.Once ? 0 : sides.Max(side => Meter.Seam(side));
        var parts = Enumerable.Range(0, Parts)
            .Select(i => Meter.Loudness([.. sides.Select(side => side[(side.Length * i / Parts)..(side.Length * (i + 1) / Parts)])]));
        Console.WriteLine(
            $"  {loud:F1} LUFS{Report.Mark(Abs(loud - score.Level) <= LevelTolerance)} ({string.Join(' ', parts.Select(p => $"{p:F0}"))}), "
                + $"peak {peak:F1}{Report.Mark(peak <= HighestPeak)}, seam {seam:F1}{Report.Mark(seam <= HighestSeam)}, "
                + $"{sides[0].Length / (float)Signal.Rate:F1} s{Report.Mark(sides[0].Length == frames)}");
        Console.WriteLine($"  {string.Join(", ", Balance(score, song).Select(p => $"{p.Track} {p.Loud:F0}"))}");
    }

    /// <summary>Measures each instrument alone where it plays; the melody should be 3 to 8 dB above the accompaniment.</summary>
    private static IEnumerable<(string Track, float Loud)> Balance(Score score, Song song) =>
        score.Notes(song).GroupBy(n => n.Track).AsParallel().Select(track =>
    {
        Dice.Seed(track.Key);
        var alone = new float[(int)((score.Seconds(song) + 12) * Signal.Rate)];
        foreach (var note in track)
        {
            var sound = Instruments.Of(track.Key).Play(Pitch.Hertz(note.Pitch), score.Seconds(note.Length), note.Force);
            int start = (int)(score.Seconds(note.Start) * Signal.Rate);
            for (int i = 0; i < sound.Length; i++) alone[start + i] += sound[i];
        }
        return (track.Key, Loud: Meter.Loudness(alone));
    }).OrderByDescending(p => p.Loud);
}
