using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Engine;
using Forge;

namespace Soundworks;

/// <summary>
/// Makes all effects and songs below the folder "Audio", and the data that tells the game about them.
/// The files themselves are the cache: beside them only a fingerprint of what they were made from is kept.
/// </summary>
internal static class SoundForge
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    private static readonly string[] SharedByClips = [Source("Clips/Effect.cs"), Source("Clips/Phrases.cs"), Source("Clips/Speech.cs")];

    public static IEnumerable<Effect> Effects => SoundGroup.All.SelectMany(g => g.Effects);

    /// <summary>Several songs may be played from one score.</summary>
    public static IEnumerable<(string File, Score Score, Song Song)> Songs() =>
        from file in Directory.GetFiles(Source("Songs"), "*.txt").Order(StringComparer.Ordinal)
        let score = Score.Read(file)
        from song in score.Songs
        select (file, score, song);

    public static void Make(string folder)
    {
        var clock = Stopwatch.StartNew();
        var songs = Songs().ToArray();
        Job[] jobs =
        [
            .. SoundGroup.All.Select(g => new Job(g.Name, Fingerprint([.. SharedByClips, g.Source], "Craft"),
                g.Effects.SelectMany(e => Files(folder, e)), () => Make(folder, g.Effects))),
            .. songs.Select(x => new Job(x.Song.Name, Fingerprint([x.File], "Craft", "Music"), Files(folder, x.Score, x.Song), () => Make(folder, x.Score, x.Song))),
        ];

        string shelf = Path.Combine(folder, "shelf");
        foreach (string place in jobs.SelectMany(j => j.Files).Select(f => Path.GetDirectoryName(f)!).Append(shelf).Distinct()) Directory.CreateDirectory(place);
        var stamps = new Stamps(shelf);
        var stale = jobs.Where(job => !stamps.Fits(job)).ToArray();
        Parallel.ForEach(Partitioner.Create(stale, EnumerablePartitionerOptions.NoBuffering), job =>
        {
            stamps.Remove(job);                                     // a run that is cut off leaves nothing that looks complete
            job.Make();
            stamps.Set(job);
        });
        string audio = Path.Combine(folder, "Audio");
        var lost = Directory.GetFiles(audio, "*", SearchOption.AllDirectories).Except(jobs.SelectMany(j => j.Files));
        foreach (string file in lost) File.Delete(file);
        File.WriteAllBytes(Path.Combine(audio, "sounds.json"), JsonSerializer.SerializeToUtf8Bytes(Describe(songs), Options));
        if (stale.Length > 0) Console.WriteLine($"Forge: sounds of {string.Join(", ", stale.Select(j => j.Name))} in {clock.Elapsed.TotalSeconds:F1} s");
    }

    public static IEnumerable<string> Files(string folder, Effect effect) =>
        Enumerable.Range(1, effect.Takes).Select(take => Path.Combine(folder, "Audio", $"{effect.Name}_{take}.wav"));

    public static IEnumerable<string> Files(string folder, Score score, Song song) =>
        score.Layers.Select((_, i) => Path.Combine(folder, "Audio", "Music", score.Layers.Count == 1 ? $"{song.Name}.ogg" : $"{song.Name}_{i + 1}.ogg"));

    private static void Make(string folder, Effect[] effects) =>
        effects.SelectMany(effect => Files(folder, effect).Select((file, i) => (effect, file, Take: i + 1))).AsParallel().ForAll(x => WaveFile.Write(x.file, x.effect.Make(x.Take)));

    private static void Make(string folder, Score score, Song song)
    {
        foreach (var (layer, file) in Band.Play(score, song).Zip(Files(folder, score, song))) OggFile.Write(file, loop: !song.Once, layer);
    }

    private static SoundData Describe(IEnumerable<(string File, Score Score, Song Song)> songs) => new()
    {
        rate = Signal.Rate,
        effects = Effects.ToDictionary(e => e.Name, e => new EffectSoundData { takes = e.Takes, seconds = e.Length, loop = e.GoesRound }),
        songs = songs.ToDictionary(x => $"Music/{x.Song.Name}", x => new SongData
        {
            seconds = (float)Band.Frames(x.Score, x.Song) / Signal.Rate,
            loop = !x.Song.Once,
            loopStart = x.Song.Once ? 0 : OggFile.LoopStart,
            loopLength = x.Song.Once ? 0 : Band.Frames(x.Score, x.Song),
            layers = [.. x.Score.Layers.Select(l => l.After)],
        }),
    };

    private static string Fingerprint(string[] files, params string[] folders) => Shelf.Fingerprint([.. files, .. folders.SelectMany(f => Directory.GetFiles(Source(f), "*.cs"))]);

    private static string Source(string name, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, name);

    /// <summary>Files that are made together.</summary>
    private sealed class Job(string name, string fingerprint, IEnumerable<string> files, Action make)
    {
        public readonly string Name = name, Fingerprint = fingerprint;
        public readonly string[] Files = [.. files];
        public readonly Action Make = make;
    }

    /// <summary>Remembers from what each job's files were made.</summary>
    private sealed class Stamps(string folder)
    {
        public bool Fits(Job job) => File.Exists(FileOf(job)) && File.ReadAllText(FileOf(job)) == job.Fingerprint && job.Files.All(File.Exists);

        public void Remove(Job job) => File.Delete(FileOf(job));

        public void Set(Job job) => File.WriteAllText(FileOf(job), job.Fingerprint);

        private string FileOf(Job job) => Path.Combine(folder, job.Name + ".sound");
    }
}
