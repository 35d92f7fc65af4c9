using System.Runtime.Intrinsics;
using static System.MathF;

namespace Forge.Sound;

/// <summary>The resonances of a hollow body, such as a cello's or a mouth. All are computed at once, which takes little longer than one.</summary>
internal sealed class Resonances
{
    private static readonly int Lanes = Vector256<float>.Count;

    private readonly Vector256<float>[] tuning, scale, level, first, second;

    /// <param name="narrow">How long they ring: the width of each is its pitch divided by this.</param>
    public Resonances(float narrow, params (float Hertz, float Level)[] bands)
    {
        var padded = bands.Concat(Enumerable.Repeat((Hertz: 1000f, Level: 0f), (Lanes - bands.Length % Lanes) % Lanes)).ToArray();
        var turns = padded.Select(band => Tan(PI * Min(band.Hertz, .45f * Signal.Rate) / Signal.Rate)).ToArray();
        tuning = Packed(turns);
        scale = Packed([.. turns.Select(g => 1 / (1 + g * (g + 1 / narrow)))]);
        level = Packed([.. padded.Select(band => band.Level / narrow)]);
        first = new Vector256<float>[tuning.Length];
        second = new Vector256<float>[tuning.Length];
    }

    /// <summary>Returns what the body makes of the next sample.</summary>
    public float Step(float input)
    {
        var sum = Vector256<float>.Zero;
        for (int i = 0; i < tuning.Length; i++)
        {
            var band = (first[i] + tuning[i] * (Vector256.Create(input) - second[i])) * scale[i];
            var low = second[i] + tuning[i] * band;
            first[i] = band + band - first[i];
            second[i] = low + low - second[i];
            sum += band * level[i];
        }
        return Vector256.Sum(sum);
    }

    private static Vector256<float>[] Packed(float[] values) => [.. values.Chunk(Lanes).Select(some => Vector256.Create(some))];
}
