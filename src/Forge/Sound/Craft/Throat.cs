using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>A throat: a rough source shaped by the mouth.</summary>
internal static class Throat
{
    /// <summary>The three resonances of a man's mouth for each vowel, in Hz.</summary>
    private static readonly Dictionary<char, float[]> Vowels = new()
    {
        ['a'] = [730, 1090, 2440],
        ['e'] = [530, 1840, 2480],
        ['i'] = [270, 2290, 3010],
        ['o'] = [570, 840, 2410],
        ['u'] = [300, 870, 2240],
    };

    /// <param name="vowels">The mouth moves through these (a e i o u) in <paramref name="seconds"/>.</param>
    /// <param name="size">1 is a man, .8 a woman, .3 a rat, 2 a giant.</param>
    /// <param name="rough">Roughness, from 0 for a sung tone to 1 for a rattle.</param>
    /// <param name="breath">Share of air in the sound.</param>
    public static Signal Voice(Signal hertz, string vowels, float seconds, float size, float rough, float breath)
    {
        var source = Saw(hertz * Wander(35, rough * .18f) * Wander(6, .02f)) * Tremble(hertz * .5f, rough * .8f) * (1 - breath) + WhiteNoise * (breath * .8f);
        Filter[] mouth = [new(), new(), new()];
        return new(t =>
        {
            float place = Math.Clamp(t / seconds, 0, .999f) * (vowels.Length - 1);
            int now = (int)place, next = Math.Min(now + 1, vowels.Length - 1);
            float[] from = Vowels[vowels[now]], to = Vowels[vowels[next]];
            float input = source.At(t), sum = input * .05f;
            for (int i = 0; i < mouth.Length; i++)
                sum += mouth[i].Step(input, (from[i] + (to[i] - from[i]) * (place - now)) / size, 5 + i * 2).Band * (1.6f - i * .45f);
            return sum;
        });
    }
}
