using static System.MathF;

namespace Forge.Sound;

/// <summary>Checks that sound effects are at their level, free of clipping and clicks, and distinct from one another.</summary>
internal static class EffectReport
{
    private const float LevelTolerance = .6f, HighestPeak = -1;     // dB
    private const float HighestSeam = 1;
    private const float TooAlike = 6;
    private const int Moments = 12;

    /// <summary>Returns a name's meaning; sounds of equal meaning for different creatures or surfaces are not compared.</summary>
    private static string Meaning(Effect effect) => effect.Name.Split('/')[^1];

    public static void Levels((Effect Effect, float[] Sound)[] takes)
    {
        Console.WriteLine("effect                       seconds  want  loud   peak  seam   % below 120, 500, 2000, 6000 Hz, above");
        foreach (var group in takes.GroupBy(t => t.Effect.Name))
        {
            var effect = group.First().Effect;
            var punch = group.Select(t => Meter.Punch(t.Sound)).MaxBy(p => Abs(p - effect.Level));
            float peak = group.Max(t => Meter.Db(t.Sound.Max(Abs))), seam = effect.GoesRound ? group.Max(t => Meter.Seam(t.Sound)) : 0;
            string marks = Report.Mark(Abs(punch - effect.Level) <= LevelTolerance) + Report.Mark(peak <= HighestPeak) + Report.Mark(seam <= HighestSeam);
            Console.WriteLine(
                $"{effect.Name,-29}{effect.Length,7:F2} {effect.Level,5:F0} {punch,5:F1}{marks[0]} {peak,5:F1}{marks[1]} "
                    + $"{seam,4:F1}{marks[2]}  {string.Join(' ', Shares(group.First().Sound).Select(s => $"{s,3:F0}"))}");
        }
    }

    private static IEnumerable<float> Shares(float[] sound)
    {
        const int Window = 4096;
        float[] edges = [120, 500, 2000, 6000];                     // Hz
        var power = new float[edges.Length + 1];
        for (int at = 0; at < sound.Length; at += Window / 2)
        {
            var spectrum = Meter.Spectrum(sound, at, Window);
            for (int i = 1; i < spectrum.Length; i++) power[edges.Count(e => i * (float)Signal.Rate / Window >= e)] += spectrum[i];
        }
        return power.Select(p => 100 * p / power.Sum());
    }

    /// <summary>The pairs an ear could take for one another, closest first. Neighbours in meaning may be alike.</summary>
    public static void Likeness((Effect Effect, float[] Sound)[] effects)
    {
        var brief = effects.Where(e => !e.Effect.GoesRound && e.Effect.Length < 2 && Meaning(e.Effect) != "Die")
            .AsParallel().AsOrdered().Select(e => (e.Effect, Face: Face(e.Sound))).ToArray();
        var pairs =
            brief.SelectMany((a, i) => brief.Skip(i + 1).Where(b => Meaning(a.Effect) != Meaning(b.Effect))
                .Select(b => (Unlike: Distance(a.Face, b.Face), A: a.Effect.Name, B: b.Effect.Name)));
        Console.WriteLine($"Alike, below {TooAlike}:");
        foreach (var (unlike, a, b) in pairs.Where(p => p.Unlike < TooAlike).OrderBy(p => p.Unlike)) Console.WriteLine($"  {unlike:F1} {a} and {b}");
    }

    /// <summary>Returns a coarse spectrogram in dB above the threshold; similar sounds have similar spectrograms.</summary>
    private static float[] Face(float[] sound)
    {
        const int Window = 1024;
        const float Depth = 40;                                     // dB
        var face = Enumerable.Range(0, Moments).SelectMany(i => Meter.Bands(sound, (int)(i * i * .0035f * Signal.Rate) - Window / 4, Window)).ToArray();
        float top = face.Max();
        return [.. face.Select(p => Max(0, Depth + 10 * Log10(p / top + 1e-9f)))];
    }

    private static float Distance(float[] a, float[] b) => Sqrt(a.Zip(b, (x, y) => (x - y) * (x - y)).Average());
}
