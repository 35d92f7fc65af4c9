using static System.MathF;

namespace Forge.Sound;

/// <summary>One sound effect: how it is made and how loud it is. Each take has its own random seed.</summary>
/// <param name="Level">Its loudest eighth of a second in dB; peaks stay below -1 dB whatever it says.</param>
/// <param name="Seconds">The length without reverb.</param>
/// <param name="Room">Seconds of reverb; 0 is dry.</param>
/// <param name="Blend">For a steady loop, the seconds that are cross-faded from its end into its start.</param>
/// <param name="Loops">The sound loops, but begins and ends in silence.</param>
internal sealed record Effect(string Name, float Level, float Seconds, Func<Signal> Sound, float Room = 0, int Takes = 3, float Blend = 0, bool Loops = false)
{
    private const float EchoKept = .7f, EchoLevel = .3f, EchoDark = 3800;
    private const float Knee = .5f, Headroom = .39f;                // together -1 dB
    private const float LongestFade = .05f;                         // seconds
    private const int RiseFrames = 12;

    /// <summary>How long each take lasts, echo included.</summary>
    public float Length => (float)(Frames + EchoFrames) / Signal.Rate;

    public bool GoesRound => Loops || Blend > 0;

    private int Frames => (int)(Seconds * Signal.Rate);
    private int EchoFrames => (int)(Room * EchoKept * Signal.Rate);

    public float[] Make(int take)
    {
        Dice.Seed($"{Name}{take}");
        var sound = Sound().High(32).Take(Seconds + Blend);          // cuts the rumble below 32 Hz
        if (Blend > 0) return Levelled(Space.Loop(sound, Blend));
        sound = Faded(sound);
        return Levelled(Room > 0 ? Faded(Echoed(sound)) : sound);
    }

    private float[] Echoed(float[] dry)
    {
        float[] sound = [.. dry, .. new float[EchoFrames]];
        var (wet, _) = Space.Reverb(sound, Room, size: .35f + Room * .3f, EchoDark);
        for (int i = 0; i < sound.Length; i++) sound[i] += wet[i] * EchoLevel;
        return sound;
    }

    /// <summary>Limits the peaks, then restores the lost loudness in a few bounded passes.</summary>
    private float[] Levelled(float[] sound)
    {
        float gain = Meter.Gain(Level - Meter.Punch(sound));
        for (int round = 0; round < 3; round++) gain *= Meter.Gain(Math.Clamp(Level - Meter.Punch(Amplified(sound, gain)), 0, 3));
        return Amplified(sound, gain);
    }

    private static float[] Amplified(float[] sound, float gain)
    {
        var louder = new float[sound.Length];
        for (int i = 0; i < sound.Length; i++) louder[i] = Space.Round(sound[i] * gain, Knee, Headroom);
        return louder;
    }

    private float[] Faded(float[] sound)
    {
        float end = Min(LongestFade, Seconds * .1f) * Signal.Rate;
        for (int i = 0; i < sound.Length; i++) sound[i] *= Min(1, Min((float)i / RiseFrames, (sound.Length - 1 - i) / end));
        return sound;
    }
}
