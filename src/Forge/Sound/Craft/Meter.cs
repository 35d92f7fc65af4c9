using System.Numerics;
using static System.MathF;

namespace Forge.Sound;

/// <summary>Measures loudness, spectrum and loop seams of a sound.</summary>
internal static class Meter
{
    private const float PunchTime = .125f, LoudnessBlock = .4f;     // seconds
    private const int BandCount = 16;
    private const float LowestBand = 60;                            // Hz
    private const float LoudnessOffset = -.691f;                    // dB between mean power and LUFS

    public static float Db(float level) => 20 * Log10(Max(level, 1e-7f));

    public static float Gain(float db) => Pow(10, db / 20);

    /// <summary>Loudest eighth of a second, in dB: how strongly an effect is felt.</summary>
    public static float Punch(float[] sound)
    {
        float[] whole = [.. sound, .. new float[(int)(PunchTime * Signal.Rate)]];
        return 10 * Log10(Powers([whole], PunchTime).Max() + 1e-10f);
    }

    /// <summary>Loudness of the whole, silence left out (LUFS).</summary>
    public static float Loudness(params float[][] channels)
    {
        var blocks = Powers(channels, LoudnessBlock).ToArray();
        return Mean(Mean(-70) - 10);

        float Mean(float gate) =>
            LoudnessOffset + 10 * Log10(blocks.Where(p => LoudnessOffset + 10 * Log10(p + 1e-10f) > gate).DefaultIfEmpty(1e-10f).Average());
    }

    private static List<float> Powers(float[][] channels, float window)
    {
        var weighted = channels.Select(Weighted).ToArray();
        int size = Math.Min((int)(window * Signal.Rate), weighted[0].Length);
        var powers = new List<float>();
        for (int start = 0; start + size <= weighted[0].Length; start += Math.Max(1, size / 4))
        {
            float sum = 0;
            foreach (var channel in weighted)
                for (int i = start; i < start + size; i++) sum += channel[i] * channel[i];
            powers.Add(sum / size);
        }
        return powers;
    }

    /// <summary>The sound as loudness counts it: highs lifted by 4 dB, lows cut below 60 Hz (ITU-R BS.1770).</summary>
    private static float[] Weighted(float[] sound)
    {
        double k = Math.Tan(Math.PI * 1681.97 / Signal.Rate), high = Math.Pow(10, 4 / 20.0), band = Math.Pow(high, .4996667), q = .7071752;
        var lifted = Run(sound, high + band * k / q + k * k, 2 * (k * k - high),
            high - band * k / q + k * k, 1 + k / q + k * k, 2 * (k * k - 1), 1 - k / q + k * k);
        k = Math.Tan(Math.PI * 38.1355 / Signal.Rate);
        q = .5003270;
        return Run(lifted, 1, -2, 1, 1 + k / q + k * k, 2 * (k * k - 1), 1 - k / q + k * k);
    }

    /// <summary>Applies a filter given by its coefficients: b for the input, a for the feedback.</summary>
    private static float[] Run(float[] x, double b0, double b1, double b2, double a0, double a1, double a2)
    {
        b0 = b0 / a0;
        b1 = b1 / a0;
        b2 = b2 / a0;
        a1 = a1 / a0;
        a2 = a2 / a0;
        var y = new float[x.Length];
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (int i = 0; i < x.Length; i++)
        {
            double value = b0 * x[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            x2 = x1;
            x1 = x[i];
            y2 = y1;
            y1 = value;
            y[i] = (float)value;
        }
        return y;
    }

    /// <summary>Power of each frequency in a stretch of <paramref name="size"/> samples, a power of two. What lies outside the sound is silence.</summary>
    public static float[] Spectrum(float[] sound, int start, int size)
    {
        var a = new Complex[size];
        for (int i = 0; i < size; i++)
            if (start + i >= 0 && start + i < sound.Length) a[i] = sound[start + i] * (.5 - .5 * Math.Cos(Math.Tau * i / size));
        for (int i = 1, j = 0; i < size; i++)
        {
            int bit = size >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (a[i], a[j]) = (a[j], a[i]);
        }
        for (int length = 2; length <= size; length <<= 1)
        {
            var turns = Enumerable.Range(0, length / 2).Select(k => Complex.FromPolarCoordinates(1, -Math.Tau * k / length)).ToArray();
            for (int i = 0; i < size; i += length)
                for (int k = 0; k < turns.Length; k++)
                {
                    Complex u = a[i + k], v = a[i + k + turns.Length] * turns[k];
                    a[i + k] = u + v;
                    a[i + k + turns.Length] = u - v;
                }
        }
        return [.. a.Take(size / 2).Select(z => (float)(z.Real * z.Real + z.Imaginary * z.Imaginary))];
    }

    /// <summary>Power in the ear's bands: two to an octave from 60 Hz to 14 kHz.</summary>
    public static float[] Bands(float[] sound, int start, int size)
    {
        var bands = new float[BandCount];
        var spectrum = Spectrum(sound, start, size);
        for (int i = 1; i < spectrum.Length; i++)
        {
            float above = (float)i * Signal.Rate / size / LowestBand;
            if (above >= 1 && (int)(2 * Log2(above)) is var band && band < BandCount) bands[band] += spectrum[i];
        }
        return bands;
    }

    public static float BandHertz(int band) => LowestBand * Pow(2, band / 2f);

    /// <summary>
    /// The step from the last sample of a loop to its first, against the largest step close by. Above 1 it may click.
    /// </summary>
    public static float Seam(ReadOnlySpan<float> loop)
    {
        const int Close = Signal.Rate / 20;
        float largest = .001f;                                      // smaller steps are never heard
        for (int i = 1; i < Close; i++) largest = Max(largest, Max(Abs(loop[i] - loop[i - 1]), Abs(loop[^i] - loop[^(i + 1)])));
        return Abs(loop[0] - loop[^1]) / largest;
    }
}
