namespace Forge.Sound;

/// <summary>
/// The background of one kind of zone, a long stereo loop: air that is around the head, and sounds that come seldom, each from its own side.
/// Every class derived from this is found by itself.
/// </summary>
/// <param name="level">The loudness of the air in LUFS.</param>
/// <param name="echo">Seconds of reverb around the single sounds.</param>
internal abstract class Ambience(float level, float echo)
{
    public const int Seconds = 80, Frames = Seconds * Signal.Rate;
    private const int Blend = 3;                                    // seconds of air that are cross-faded from its end into its start
    private const float Rumble = 70;                                // Hz; what lies below is cut
    private const float EchoLevel = .7f, EchoDark = 2200;

    public static readonly Ambience[] All = Subclasses.Create<Ambience>();

    /// <summary>In seconds. Each visit begins at the next of them.</summary>
    public static readonly float[] Starts = [0, 27, 54];

    public string Name => GetType().Name[..^nameof(Ambience).Length];

    /// <summary>Returns what makes the air of one ear. What was made before is the same for both, if it is <see cref="Signal.Shared"/>.</summary>
    protected abstract Func<Signal> Air();

    protected abstract PassingSound[] Sounds { get; }

    /// <returns>The left and the right channel.</returns>
    public float[][] Play()
    {
        var sides = PlayAir();
        var room = new float[Frames];
        foreach (var sound in Sounds) sound.AddTo(sides, room);
        var (left, right) = Space.Reverb(room, echo, .35f + echo * .3f, EchoDark, loop: true);
        for (int i = 0; i < Frames; i++)
        {
            sides[0][i] += left[i] * EchoLevel;
            sides[1][i] += right[i] * EchoLevel;
        }
        return sides;
    }

    /// <summary>Both sides are made together, so that a gust is heard on both.</summary>
    private float[][] PlayAir()
    {
        Dice.Seed(Name);
        var air = Air();
        Signal[] ears = [air().High(Rumble), air().High(Rumble)];
        var sides = ears.Select(_ => new float[Frames + Blend * Signal.Rate]).ToArray();
        for (int i = 0; i < sides[0].Length; i++)
            for (int side = 0; side < sides.Length; side++) sides[side][i] = ears[side].At((float)i / Signal.Rate);

        sides = [.. sides.Select(side => Space.Loop(side, Blend))];
        float gain = Meter.Gain(level - Meter.Loudness(sides));
        return [.. sides.Select(side => Array.ConvertAll(side, value => value * gain))];
    }
}
