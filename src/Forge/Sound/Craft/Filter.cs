using static System.MathF;

namespace Forge.Sound;

/// <summary>State-variable filter in its trapezoidal form: stable at every cutoff, also while the cutoff moves.</summary>
internal sealed class Filter
{
    private const float Lowest = 10, Highest = Signal.Rate * .45f;  // Hz

    private float first, second, cutoff = -1, q = -1, g, k, scale;

    public float Low { get; private set; }
    public float Band { get; private set; }
    public float High { get; private set; }

    /// <param name="resonance">.7 is flat; the higher, the narrower the band and the longer it rings.</param>
    public Filter Step(float input, float hertz, float resonance)
    {
        if (hertz != cutoff || resonance != q)
        {
            cutoff = hertz;
            q = resonance;
            g = Tan(PI * Math.Clamp(hertz, Lowest, Highest) / Signal.Rate);
            k = 1 / resonance;
            scale = 1 / (1 + g * (g + k));
        }
        float band = (first + g * (input - second)) * scale;
        float low = second + g * band;
        first = 2 * band - first;
        second = 2 * low - second;
        Low = low;
        Band = k * band;
        High = input - k * band - low;
        return this;
    }
}
