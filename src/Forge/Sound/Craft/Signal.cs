using static System.MathF;

namespace Forge.Sound;

/// <summary>
/// A signal that is computed sample by sample. Every sample is read once and in order.
/// Signals add, multiply and control each other, and a number is a signal that never changes.
/// </summary>
internal sealed class Signal(Func<float, float> at)
{
    /// <summary>Samples per second of every sound and song.</summary>
    public const int Rate = 32000;

    private const float ClickFreeRise = 1 / 1200f;                  // attack time of a struck sound, in seconds

    public float At(float t) => at(t);

    public static implicit operator Signal(float level) => new(_ => level);
    public static Signal operator +(Signal a, Signal b) => new(t => a.At(t) + b.At(t));
    public static Signal operator *(Signal a, Signal b) => new(t => a.At(t) * b.At(t));

    // Overloads for constants, which need no call per sample
    public static Signal operator +(float a, Signal b) => new(t => a + b.At(t));
    public static Signal operator +(Signal a, float b) => b + a;
    public static Signal operator *(float a, Signal b) => new(t => a * b.At(t));
    public static Signal operator *(Signal a, float b) => b * a;

    public static Signal Sum(IEnumerable<Signal> parts) => parts.Aggregate((a, b) => a + b);

    /// <summary>Caches the current sample, so that a signal that is read twice doesn't advance at double speed.</summary>
    public Signal Shared()
    {
        float heard = float.NaN, value = 0;
        return new(t =>
        {
            if (t != heard)
            {
                heard = t;
                value = At(t);
            }
            return value;
        });
    }

    // Sources

    public static Signal WhiteNoise => new(_ => Dice.Swing());

    public static Signal Sine(Signal hertz)
    {
        float turn = 0;
        return new(t =>
        {
            turn += hertz.At(t) / Rate;
            turn -= Floor(turn);
            return Sin(Tau * turn);
        });
    }

    /// <summary>Saw tooth with rounded steps, so that high notes don't whistle.</summary>
    public static Signal Saw(Signal hertz)
    {
        float turn = Dice.Unit();
        return new(t =>
        {
            float step = Math.Clamp(hertz.At(t) / Rate, 1e-5f, .45f);
            turn += step;
            turn -= Floor(turn);
            float value = 2 * turn - 1;
            if (turn < step)
            {
                float x = turn / step;
                value -= x + x - x * x - 1;
            }
            else if (turn > 1 - step)
            {
                float x = (turn - 1) / step;
                value -= x * x + x + x + 1;
            }
            return value;
        });
    }

    /// <summary>Single clicks at random moments, so many a second: crackling, grinding, rain.</summary>
    public static Signal Dust(Signal perSecond) => new(t => Dice.Unit() < perSecond.At(t) / Rate ? Dice.Swing() * 6 : 0);

    /// <summary>A plucked string: a delay line with a low-pass filter in its feedback.</summary>
    /// <param name="ring">Seconds until it has faded to a third.</param>
    /// <param name="bright">Brightness, from 0 for a thumb to 1 for a nail.</param>
    public static Signal Pluck(float hertz, float ring, float bright)
    {
        float length = Rate / hertz - .5f;
        int whole = (int)length;
        float part = length - whole, keep = Exp(-1 / (hertz * ring)), last = 0;
        var line = new float[whole + 2];
        var soft = new Filter();
        for (int i = 0; i < line.Length; i++) line[i] = soft.Step(Dice.Swing(), hertz * (3 + 30 * bright), .7f).Low;
        int head = 0;
        return new(_ =>
        {
            float a = line[(head - whole + line.Length) % line.Length];
            float b = line[(head - whole - 1 + line.Length) % line.Length];
            float value = a + (b - a) * part;
            line[head] = (value + last) * .5f * keep;
            last = value;
            head = (head + 1) % line.Length;
            return value;
        });
    }

    // Curves

    /// <summary>Falls quickly at first, then ever more slowly.</summary>
    public static Signal Fall(float from, float to, float time) => new(t => to + (from - to) * Exp(-t / time));

    public static Signal Line(float from, float to, float seconds) => new(t => from + (to - from) * Math.Clamp(t / seconds, 0, 1));

    /// <summary>Wanders around 1 by up to <paramref name="depth"/>, <paramref name="rate"/> times a second.</summary>
    public static Signal Wander(float rate, float depth)
    {
        float from = Dice.Swing(), to = Dice.Swing(), turn = 0;
        return new(_ =>
        {
            turn += rate / Rate;
            if (turn >= 1)
            {
                turn--;
                from = to;
                to = Dice.Swing();
            }
            return 1 + depth * (from + (to - from) * turn * turn * (3 - 2 * turn));
        });
    }

    /// <summary>Goes up and down between 1 and 1 - <paramref name="depth"/>.</summary>
    public static Signal Tremble(Signal rate, float depth) => 1 - depth * .5f + depth * .5f * Sine(rate);

    // Shapes

    /// <summary>A percussive envelope: an instant attack and an exponential decay over <paramref name="time"/>.</summary>
    public Signal Hit(float time) => new(t => At(t) * Exp(-t / time) * Min(1, t / ClickFreeRise));

    /// <summary>Grows and fades; <paramref name="top"/> is where the loudest moment lies (0 to 1).</summary>
    public Signal Swell(float seconds, float top = .5f)
    {
        float power = Log(.5f) / Log(top);
        return new(t => t < seconds ? At(t) * Pow(Sin(PI * Pow(t / seconds, power)), 2) : 0);
    }

    /// <summary>Nothing is computed any more after so many seconds.</summary>
    public Signal Until(float seconds) => new(t => t < seconds ? At(t) : 0);

    public Signal Later(float seconds) => new(t => t < seconds ? 0 : At(t - seconds));

    // Filters

    public Signal Low(Signal hertz, float q = .7f)
    {
        var filter = new Filter();
        return new(t => filter.Step(At(t), hertz.At(t), q).Low);
    }

    public Signal Band(Signal hertz, float q = 2)
    {
        var filter = new Filter();
        return new(t => filter.Step(At(t), hertz.At(t), q).Band);
    }

    public Signal High(Signal hertz, float q = .7f)
    {
        var filter = new Filter();
        return new(t => filter.Step(At(t), hertz.At(t), q).High);
    }

    /// <summary>Overdrives it: louder, rougher, never above 1.</summary>
    public Signal Drive(float force) => new(t => Tanh(At(t) * force));

    public float[] Take(float seconds)
    {
        var samples = new float[(int)(seconds * Rate)];
        for (int i = 0; i < samples.Length; i++) samples[i] = At((float)i / Rate);
        return samples;
    }
}
