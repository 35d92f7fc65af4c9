namespace Engine;

/// <summary>Keeps the number of voices below what a sound card offers, so that priority decides which sound is dropped.</summary>
public static class VoiceLimit
{
    public const int MostVoices = 96;
    private static readonly List<AudioSource> heard = new(MostVoices);

    /// <summary>With all voices in use, the least important sound falls silent. False when that is the new one.</summary>
    internal static bool Admits(AudioSource source)
    {
        heard.RemoveAll(static other => !other.hasVoice);
        if (heard.Count == MostVoices)
        {
            var least = heard.MaxBy(static other => other.priority)!;
            if (least.priority <= source.priority) return false;
            least.Silence();
            heard.Remove(least);
        }
        heard.Add(source);
        return true;
    }

    [Reset]
    private static void Reset() => heard.Clear();
}
