using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Engine;

namespace Forge.Sound;

/// <summary>Makes all effects and songs, and the data that tells the game about them.</summary>
internal static class SoundForge
{
    private const int SongsAtOnce = 8;                              // with fewer, cores idle once the pictures are done; all take 1.4 GB
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static IEnumerable<Effect> Effects => SoundGroup.All.SelectMany(group => group.Effects);

    /// <summary>Several songs may be played from one score.</summary>
    public static IEnumerable<(string File, Score Score, Song Song)> Songs() =>
        from file in Directory.GetFiles(Source("Songs"), "*.txt").Order(StringComparer.Ordinal)
        where !StrayFile.Is(Path.GetFileName(file))
        let score = Score.Read(file)
        from song in score.Songs
        select (file, score, song);

    public static void Make(string folder, ArtCache cache)
    {
        var songs = Songs().ToArray();
        var data = JsonSerializer.Serialize(Describe(songs), Options);
        var band = new ReachedCode(((Delegate)WriteSong).Method, typeof(Score)).Fingerprint;
        string[] entries =
        [
            .. Partitioner.Create(songs, EnumerablePartitionerOptions.NoBuffering).AsParallel().WithDegreeOfParallelism(SongsAtOnce).Select(x =>
                cache.Get($"Song.{x.Song.Name}", Fingerprint.Of(band, File.ReadAllText(x.File)), draft => WriteSong(draft, x.Score, x.Song))),
            .. Ambience.All.AsParallel().Select(place => MakeAmbience(place, cache)),
            .. Partitioner.Create(SoundGroup.All, EnumerablePartitionerOptions.NoBuffering).AsParallel().Select(group => MakeGroup(group, cache)),
            cache.Get("SoundData", Fingerprint.Of(data), draft => File.WriteAllText(Path.Combine(draft, "sounds.json"), data)),
        ];
        Delivery.Mirror(entries, folder);
    }

    public static IEnumerable<string> Files(string folder, Effect effect) =>
        Enumerable.Range(1, effect.Takes).Select(take => Path.Combine(folder, $"{effect.Name}_{take}{EffectFile.Ending}"));

    public static IEnumerable<string> Files(string folder, Score score, Song song) =>
        score.Layers.Select((_, i) => Path.Combine(folder, "Music", score.Layers.Count == 1 ? $"{song.Name}.ogg" : $"{song.Name}_{i + 1}.ogg"));

    public static string FileOf(string folder, Ambience place) => Path.Combine(folder, $"{PathOf(place)}.ogg");

    private static string PathOf(Ambience place) => $"{nameof(Ambience)}/{place.Name}";

    private static string MakeAmbience(Ambience place, ArtCache cache)
    {
        var code = new ReachedCode(place.GetType(), ((Delegate)WriteAmbience).Method);
        return cache.Get($"{nameof(Ambience)}.{place.Name}", code.Fingerprint, draft => WriteAmbience(draft, place));
    }

    private static void WriteAmbience(string folder, Ambience place) => OggFile.Write(WithFolder(FileOf(folder, place)), loop: true, place.Play());

    private static string MakeGroup(SoundGroup group, ArtCache cache)
    {
        var code = new ReachedCode(group.GetType(), ((Delegate)WriteEffects).Method);
        return cache.Get($"Sounds.{group.Name}", code.Fingerprint, draft => WriteEffects(draft, group.Effects));
    }

    private static void WriteEffects(string folder, Effect[] effects) =>
        effects.SelectMany(effect => Files(folder, effect).Select((file, i) => (effect, file, Take: i + 1)))
            .AsParallel().ForAll(x => EffectFile.Write(WithFolder(x.file), Array.ConvertAll(x.effect.Make(x.Take), Sample)));

    private static short Sample(float strength) => (short)MathF.Round(Math.Clamp(strength, -1, 1) * short.MaxValue);

    private static void WriteSong(string folder, Score score, Song song)
    {
        foreach (var (layer, file) in Band.Play(score, song).Zip(Files(folder, score, song))) OggFile.Write(WithFolder(file), loop: !song.Once, layer);
    }

    /// <summary>Creates the folder of a file, and returns the file.</summary>
    private static string WithFolder(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }

    private static SoundData Describe(IEnumerable<(string File, Score Score, Song Song)> songs) => new()
    {
        rate = Signal.Rate,
        effects = Effects.ToDictionary(e => e.Name, e => new EffectSoundData { takes = e.Takes, seconds = e.Length, loop = e.GoesRound, steady = e.Blend > 0 }),
        songs = songs.Select(x => ($"Music/{x.Song.Name}", new SongData
        {
            seconds = (float)Band.Frames(x.Score, x.Song) / Signal.Rate,
            loop = !x.Song.Once,
            loopStart = x.Song.Once ? 0 : OggFile.LoopStart,
            loopLength = x.Song.Once ? 0 : Band.Frames(x.Score, x.Song),
            layers = [.. x.Score.Layers.Select(l => l.After)],
            starts = Starts(x.Score, x.Song),
        })).Concat(Ambience.All.Select(place => (PathOf(place), new SongData
        {
            seconds = Ambience.Seconds,
            loop = true,
            loopStart = OggFile.LoopStart,
            loopLength = Ambience.Frames,
            layers = [0],
            starts = [.. Ambience.Starts],
        }))).ToDictionary(),
    };

    /// <summary>In seconds.</summary>
    private static List<float> Starts(Score score, Song song) =>
        [.. Enumerable.Range(0, song.Form.Length).Where(part => part == 0 || score.Starts.Contains(Song.SectionOf(song.Form[part])))
            .Select(part => score.Seconds(song with { Form = song.Form[..part] }))];

    /// <summary>A file or folder beside the code that asks for it.</summary>
    public static string Source(string name, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, name);
}
