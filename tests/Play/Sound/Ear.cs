/// <summary>Records what a test's sound card has been asked to play.</summary>
internal static class Ear
{
    private const float Faint = .23f;                               // the usual settings give 0.44 at most

    private static SilentDevice Card => (SilentDevice)AudioMixer.device;

    /// <summary>The names of all started sounds, the oldest first.</summary>
    public static List<string> Heard => [.. Card.started.Select(voice => voice.clip.name)];

    /// <summary>The started sounds that were not made faint by distance.</summary>
    public static List<string> Near => [.. Card.started.Where(voice => voice.settings.gain > Faint).Select(voice => voice.clip.name)];

    /// <summary>Names of the songs that sound now.</summary>
    public static List<string> Songs => [.. Sounding.Select(voice => voice.clip.name).Where(name => name.StartsWith("Music/", StringComparison.Ordinal))];

    public static IEnumerable<SilentDevice.Voice> Sounding => Card.started.Where(voice => voice is { isStopped: false, isPaused: false, settings.gain: > 0 });

    public static void Forget() => Card.Forget();
}
