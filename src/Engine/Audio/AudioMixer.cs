namespace Engine;

/// <summary>Kinds of sound with a volume of their own. What belongs to none follows only the master.</summary>
public enum AudioGroup { None, Music, SFX, Environment, UI }

/// <summary>How loud everything is: volumes in decibels of four groups over one master, and the place from which the scene is heard.</summary>
public static class AudioMixer
{
    private const float Headroom = .5f;                             // gain of a master at 0 dB: many voices add up
    private const float FullyHeard = 5, HalfHeard = 12;             // units; half as loud that much farther out
    private const float FullPan = 14, MostPan = .7f;                // units to the side; nothing is heard on one ear alone
    private static readonly float[] groups = new float[Enum.GetValues<AudioGroup>().Length];

    /// <summary>Without a sound card everything runs on in silence.</summary>
    public static IAudioDevice Device { get; set; } = new SilentDevice();

    /// <summary>The middle of the picture.</summary>
    public static Vector2 Listener => CameraView.Main?.Object.position ?? Vector2.Zero;

    /// <summary>Over everything, 0 to 1.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Decibels. What would be louder than full stays at full; a group still keeps its distance to the others.</summary>
    public static float Master { get; set; }

    public static float GetLevel(AudioGroup group) => groups[(int)group];

    /// <summary>Decibels, 0 at most.</summary>
    public static void SetLevel(AudioGroup group, float decibels) => groups[(int)group] = MathF.Min(decibels, 0);

    internal static float GainOf(AudioGroup group) =>
        Math.Clamp(Volume, 0, 1) * MathF.Min(1, Headroom * FromDecibels(Master)) * FromDecibels(groups[(int)group]);

    /// <summary>How a sound at a place of the scene is heard.</summary>
    internal static (float Gain, float Pan) Hear(Vector2 place)
    {
        var way = place - Listener;
        return (1 / (1 + MathF.Max(0, way.Length() - FullyHeard) / HalfHeard), Math.Clamp(way.X / FullPan, -MostPan, MostPan));
    }

    private static float FromDecibels(float decibels) => MathF.Pow(10, decibels / 20);

    [Reset]
    private static void Reset()
    {
        Array.Clear(groups);
        Device = new SilentDevice();
        Volume = 1;
        Master = 0;
    }
}
