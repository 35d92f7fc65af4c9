using Engine;

namespace Forge.Sound;

/// <summary>Checks the finished sound files against their numeric limits.</summary>
internal static class Report
{
    private static int faults;

    /// <returns>Whether everything is within its limits.</returns>
    public static bool Print(string folder)
    {
        var effects = SoundForge.Effects.AsParallel().AsOrdered()
            .SelectMany(effect => SoundForge.Files(folder, effect).Select(file => (Effect: effect, Sound: Read(file, effect)))).ToArray();
        EffectReport.Levels(effects);
        var first = effects.DistinctBy(e => e.Effect.Name).ToArray();
        EffectReport.Likeness(first);
        AmbienceReport.Print(folder);

        foreach (var (_, score, song) in SoundForge.Songs())
        {
            ScoreReport.Notes(score, song);
            var layers = SoundForge.Files(folder, score, song).AsParallel().AsOrdered().Select(OggFile.Read).ToArray();
            SongReport.Print(score, song, layers);
            if (!song.Name.StartsWith("Battle", StringComparison.Ordinal)) continue;
            FightReport.Print(first.ToDictionary(e => e.Effect.Name, e => e.Sound), Band.Together(layers));
        }
        Console.WriteLine(faults == 0 ? "Everything is within its limits" : $"{faults} out of limits, marked with !");
        return faults == 0;
    }

    private static float[] Read(string file, Effect effect) =>
        Array.ConvertAll(EffectFile.Read(file, (int)MathF.Round(effect.Length * Signal.Rate)), sample => sample / (float)short.MaxValue);

    /// <summary>Marks a number that is out of its limits.</summary>
    public static string Mark(bool good)
    {
        if (!good) faults++;
        return good ? " " : "!";
    }
}
