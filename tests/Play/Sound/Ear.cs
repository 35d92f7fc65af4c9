/// <summary>What the sound card of a test has been asked to play.</summary>
internal static class Ear
{
    private const float Faint = .3f;                                // the usual settings give 0.57 at most

    private static SilentDevice Card => (SilentDevice)AudioMixer.Device;

    /// <summary>Names of all that has begun, the oldest first.</summary>
    public static List<string> Heard => [.. Card.Started.Select(voice => voice.Clip.name)];

    /// <summary>Of those, what was not made faint by distance.</summary>
    public static List<string> Near => [.. Card.Started.Where(voice => voice.Settings.Gain > Faint).Select(voice => voice.Clip.name)];

    /// <summary>Names of the songs that sound now.</summary>
    public static List<string> Songs => [.. Sounding.Where(voice => voice.Clip.song != null).Select(voice => voice.Clip.name)];

    public static IEnumerable<SilentDevice.Voice> Sounding => Card.Started.Where(voice => voice is { IsStopped: false, IsPaused: false, Settings.Gain: > 0 });

    public static void Forget() => Card.Forget();
}
