namespace Engine;

/// <summary>Groups of sounds with a volume of their own. Sounds in no group follow only the master volume.</summary>
public enum AudioGroup { None, Music, SFX, Environment, UI }

/// <summary>Holds the master volume, four group volumes in decibels, and the listener's position.</summary>
public static class AudioMixer
{
    private const float Headroom = .5f;                             // how much a low master is scaled down: many voices add up
    private const float MostLift = 20;                              // decibels
    private const float Loudest = .58f;                             // gain at which many sounds at once just don't clip
    private const float FullyHeard = 5, HalfHeard = 12;             // units; half as loud that much farther out
    private const float FullPan = 14, MostPan = .7f;                // units to the side; nothing is heard on one ear alone
    private static readonly float[] groups = new float[Enum.GetValues<AudioGroup>().Length];

    /// <summary>Without a sound card everything runs on in silence.</summary>
    public static IAudioDevice device { get; set; } = new SilentDevice();

    /// <summary>The listener's position, which is the middle of the view.</summary>
    public static Vector2 listener => CameraView.main?.Object.position ?? Vector2.Zero;

    /// <summary>The global volume, 0 to 1.</summary>
    public static float volume { get; set; } = 1;

    /// <summary>The master level in decibels. High ones add less and less, so that nothing clips; groups keep their levels relative to each other.</summary>
    public static float master { get; set; }

    public static float GetLevel(AudioGroup group) => groups[(int)group];

    /// <summary>Decibels, 0 at most.</summary>
    public static void SetLevel(AudioGroup group, float decibels) => groups[(int)group] = MathF.Min(decibels, 0);

    /// <summary>Sets one of the four levels that a player may change, by its name.</summary>
    public static void SetParameter(string name, float decibels)
    {
        switch (name)
        {
            case "MasterVolume": master = decibels; break;
            case "MusicVolume": SetLevel(AudioGroup.Music, decibels); break;
            case "SFXVolume": SetLevel(AudioGroup.SFX, decibels); break;
            case "EnvVolume": SetLevel(AudioGroup.Environment, decibels); break;
            default: throw new ArgumentException($"The mixer has no parameter {name}");
        }
    }

    internal static float GainOf(AudioGroup group) =>
        Math.Clamp(volume, 0, 1) * Loudest * MathF.Tanh(Headroom * FromDecibels(Lifted(master)) / Loudest) * FromDecibels(groups[(int)group]);

    /// <summary>Returns gain and pan for a sound at a world position.</summary>
    internal static (float Gain, float Pan) Hear(Vector2 place)
    {
        var way = place - listener;
        return (1 / (1 + MathF.Max(0, way.Length() - FullyHeard) / HalfHeard), Math.Clamp(way.X / FullPan, -MostPan, MostPan));
    }

    /// <summary>Halves low levels, so that a quarter of the player's slider is half as loud as half of it; its start remains silent.</summary>
    private static float Lifted(float decibels) => decibels + Math.Clamp(-decibels / 2, 0, MostLift);

    private static float FromDecibels(float decibels) => MathF.Pow(10, decibels / 20);

    [Reset]
    private static void Reset()
    {
        Array.Clear(groups);
        device = new SilentDevice();
        volume = 1;
        master = 0;
    }
}
