namespace Engine;

/// <summary>Limits equal sounds: simultaneous ones play once, and only a few takes of one name play at a time.</summary>
internal static class Crowd
{
    private const float OneEvent = .04f;                            // seconds
    private const int MostTakes = 3;
    private static readonly Dictionary<string, List<(AudioSource Source, float Since)>> sounding = new(StringComparer.Ordinal);

    /// <summary>False when the same sound has just begun elsewhere. With too many at once the oldest falls silent.</summary>
    public static bool Admits(AudioSource source, SoundClip clip)
    {
        if (!sounding.TryGetValue(clip.name, out var equals)) sounding[clip.name] = equals = [];
        equals.RemoveAll(e => e.Source == source || !e.Source.IsHeard(clip));
        if (equals.Count > 0 && Clock.frameNow - equals[^1].Since < OneEvent) return false;
        if (equals.Count == MostTakes)
        {
            equals[0].Source.Silence();
            equals.RemoveAt(0);
        }
        equals.Add((source, Clock.frameNow));
        return true;
    }

    [Reset]
    private static void Reset() => sounding.Clear();
}
