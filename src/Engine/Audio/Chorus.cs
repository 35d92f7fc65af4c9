namespace Engine;

/// <summary>
/// Equal steady noises, such as eight winds in one room, are together as loud as one.
/// Each begins at another place, or their waves would add up.
/// </summary>
internal static class Chorus
{
    private const float Step = 3 / 8f;                              // of the loop, from one to the next: eight in a row have eight places
    private static readonly Dictionary<SoundClip, Voices> all = [];

    /// <summary>Adds a source, and returns where in the loop it begins, in seconds.</summary>
    public static float Join(AudioSource source, SoundClip clip)
    {
        if (!all.TryGetValue(clip, out var voices)) all[clip] = voices = new();
        voices.sources.Add(source);
        return voices.begun++ * Step % 1 * clip.length;
    }

    public static void Leave(AudioSource source, SoundClip clip) => all.GetValueOrDefault(clip)?.sources.Remove(source);

    /// <summary>The share of its own volume with which each of them sounds.</summary>
    public static float ShareOf(SoundClip clip) => 1 / MathF.Sqrt(Math.Max(1, all.GetValueOrDefault(clip)?.sources.Count ?? 0));

    [Reset]
    private static void Reset() => all.Clear();

    private sealed class Voices
    {
        public readonly HashSet<AudioSource> sources = [];
        public int begun;
    }
}
