namespace Forge.Sound;

/// <summary>One dying tone, sample by sample. Each follows from the two before it, which is far quicker than a sine and an exponential.</summary>
/// <param name="time">Seconds until it has faded to a third.</param>
/// <param name="start">Seconds since it was struck when it is first heard.</param>
internal struct Tone(float hertz, float level, float time, float start = 0)
{
    private const float Audible = 9;                                // times in which a tone fades by 78 dB

    private readonly double next = 2 * Fade(time) * Math.Cos(Turn(hertz)), before = -Fade(time) * Fade(time);
    private readonly int heard = (int)(Audible * time * Signal.Rate);
    private double last = ValueAt(start - 1f / Signal.Rate, hertz, level, time), now = ValueAt(start, hertz, level, time);

    public float Next()
    {
        double value = now;
        (last, now) = (now, next * now + before * last);
        return (float)value;
    }

    /// <summary>Adds many tones to a sound, four at a time, because a single recurrence would stall the processor's pipeline.</summary>
    public static void Add(float[] to, List<Tone> tones)
    {
        const int Together = 4;
        while (tones.Count % Together != 0) tones.Add(default);     // silence
        tones.Sort((one, other) => one.heard.CompareTo(other.heard));
        for (int k = 0; k < tones.Count; k += Together)
        {
            Tone a = tones[k], b = tones[k + 1], c = tones[k + 2], d = tones[k + 3];
            int frames = Math.Min(to.Length, d.heard);
            for (int i = 0; i < frames; i++) to[i] += a.Next() + b.Next() + c.Next() + d.Next();
        }
    }

    /// <summary>Returns the decay factor per sample.</summary>
    private static double Fade(float time) => Math.Exp(-1 / ((double)time * Signal.Rate));

    private static double Turn(float hertz) => Math.Tau * hertz / Signal.Rate;

    private static double ValueAt(double t, float hertz, float level, float time) => level * Math.Sin(Math.Tau * hertz * t) * Math.Exp(-t / time);
}
