using static System.MathF;

namespace Forge.Sound;

/// <summary>Reverb and tape effects. A loop is primed with its own end, so that the end flows into the start.</summary>
internal static class Space
{
    private static readonly int[] Walls = [887, 1021, 1153, 1327, 1481, 1637, 1801, 1987];
    private const float WallScale = Signal.Rate / 44100f * 1.6f;
    private const float LoopEcho = 1.5f;                            // reverb times until the tail has fallen to -90 dB
    private const int TapeSettles = Signal.Rate;                    // frames

    /// <summary>Eight delay lines that feed each other; the even ones go to the left channel, the odd ones to the right.</summary>
    /// <param name="seconds">Time until the room is silent (-60 dB).</param>
    /// <param name="dark">The damping frequency in Hz.</param>
    public static (float[] Left, float[] Right) Reverb(float[] dry, float seconds, float size, float dark, bool loop = false)
    {
        var lines = Walls.Select(w => new float[(int)(w * size * WallScale)]).ToArray();
        var keep = lines.Select(l => Pow(.001f, l.Length / (seconds * Signal.Rate))).ToArray();
        var place = new int[Walls.Length];
        var heard = new float[Walls.Length];
        float damp = 1 - Exp(-Tau * dark / Signal.Rate);
        float[] left = new float[dry.Length], right = new float[dry.Length];
        int before = loop ? Math.Min(dry.Length, (int)(seconds * LoopEcho * Signal.Rate)) : 0;
        for (int at = -before; at < dry.Length; at++)
        {
            int i = at < 0 ? at + dry.Length : at;
            float sum = 0;
            for (int k = 0; k < lines.Length; k++)
            {
                heard[k] += (lines[k][place[k]] - heard[k]) * damp;
                sum += heard[k] * keep[k];
            }
            for (int k = 0; k < lines.Length; k++)
            {
                lines[k][place[k]] = dry[i] + heard[k] * keep[k] - sum * .25f;
                if (++place[k] == lines[k].Length) place[k] = 0;
            }
            left[i] = (heard[0] - heard[2] + heard[4] - heard[6]) * .5f;
            right[i] = (heard[1] - heard[3] + heard[5] - heard[7]) * .5f;
        }
        return (left, right);
    }

    /// <summary>Adds the first echoes from the walls. They reach each side at other moments, which makes a room wide. Periodic in the sound's length.</summary>
    /// <param name="distance">How far the walls are from this side; 1 is 2.4 m.</param>
    public static void AddWalls(float[] to, float[] dry, float level, float distance)
    {
        const int Walls = 5;
        float late = .007f * distance * Signal.Rate;
        for (int wall = 0; wall < Walls; wall++, late *= 1.35f, level *= -.85f)
        {
            int from = dry.Length - (int)late % dry.Length;
            for (int i = 0; i < to.Length; i++, from++)
            {
                if (from >= dry.Length) from -= dry.Length;
                to[i] += dry[from] * level;
            }
        }
    }

    /// <summary>Makes all above a pitch louder or softer. Periodic in the sound's length.</summary>
    public static void Shelve(float[] sound, float hertz, float gain)
    {
        const int Settles = Signal.Rate / 10;                       // frames
        var filter = new Filter();
        float middle = Sqrt(gain);
        for (int at = -Math.Min(sound.Length, Settles); at < sound.Length; at++)
        {
            filter.Step(sound[at < 0 ? at + sound.Length : at], hertz, .7f);
            if (at >= 0) sound[at] = filter.Low + filter.Band * middle + filter.High * gain;
        }
    }

    /// <summary>Old tape: uneven speed, rounded peaks, no deep bass, no air, a little hiss. Periodic in the sound's length.</summary>
    /// <param name="wow">How unevenly it runs; 0 is a good machine.</param>
    /// <param name="force">How hard it was recorded; 0 leaves the peaks alone.</param>
    public static float[] Tape(float[] clean, float wow, float force, float hiss, int side)
    {
        int length = clean.Length;
        var worn = new float[length];
        float seconds = (float)length / Signal.Rate;
        int slow = (int)(seconds * .55f), fast = (int)(seconds * 6.3f);     // whole turns, so that the speed loops, too
        Filter air = new(), bass = new(), floor = new();
        var noise = new float[length];
        for (int i = 0; i < length; i++) noise[i] = Dice.Swing();
        for (int at = -Math.Min(length, TapeSettles); at < length; at++)
        {
            int i = at < 0 ? at + length : at;
            float turn = (float)i / length;
            float late = wow * Signal.Rate * (.0016f * (1 + Sin(Tau * slow * turn)) + .00006f * (1 + Sin(Tau * fast * turn + side)));
            int whole = (int)late;
            float a = clean[(i - whole + length) % length], b = clean[(i - whole - 1 + length) % length];
            float value = a + (b - a) * (late - whole) + floor.Step(noise[i], 5200, .6f).Band * hiss;
            if (force > 0) value = Tanh(value * force) / force;
            worn[i] = bass.Step(air.Step(value, 9500, .6f).Low, 38, .7f).High;
        }
        return worn;
    }

    /// <summary>Joins the end of a steady sound to its start by blending what runs over.</summary>
    public static float[] Loop(float[] sound, float overlap)
    {
        int over = (int)(overlap * Signal.Rate);
        var loop = sound[..^over];
        for (int i = 0; i < over; i++)
        {
            float mix = (float)i / over;
            loop[i] = sound[i] * Sqrt(mix) + sound[loop.Length + i] * Sqrt(1 - mix);
        }
        return loop;
    }

    /// <summary>Soft-clips: leaves everything up to <paramref name="knee"/> unchanged and bends the rest to stay below knee + headroom.</summary>
    public static float Round(float value, float knee, float headroom) =>
        Abs(value) < knee ? value : Sign(value) * (knee + headroom * Tanh((Abs(value) - knee) / headroom));
}
