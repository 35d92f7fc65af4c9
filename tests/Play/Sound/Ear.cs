/// <summary>Records what a test's sound card has been asked to play.</summary>
internal static class Ear
{
    private const float Faint = .3f;                                // the usual settings give 0.57 at most

    private static SilentDevice Card => (SilentDevice)AudioMixer.Device;

    /// <summary>The names of all started sounds, the oldest first.</summary>
    public static List<string> Heard => [.. Card.Started.Select(voice => voice.Clip.name)];

    /// <summary>The started sounds that were not made faint by distance.</summary>
    public static List<string> Near => [.. Card.Started.Where(voice => voice.Settings.Gain > Faint).Select(voice => voice.Clip.name)];

    /// <summary>Names of the songs that sound now.</summary>
    public static List<string> Songs => [.. Sounding.Where(voice => voice.Clip.song != null).Select(voice => voice.Clip.name)];

    public static IEnumerable<SilentDevice.Voice> Sounding => Card.Started.Where(voice => voice is { IsStopped: false, IsPaused: false, Settings.Gain: > 0 });

    public static void Forget() => Card.Forget();
}
