using static System.MathF;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The intro's narrator, an old man in no hurry. He has no words, which the subtitles say, but their rhythm and their tune.</summary>
internal sealed class Teller() : SoundGroup()
{
    private const float BetweenSubtitles = 4.5f, Breath = .2f, Short = .115f;     // seconds

    public override Effect[] Effects =>
    [
        new("World/Teller", -23, 22, () => Sum(new[]
        {
            Says("uua aaieeii  ooiiiaeeeooueee", 1),                // Lullmouth, 1926. Nobody here has ever frozen to death.
            Says("aaooiiuaaa", .95f),                               // Five gods see to that.
            Says("eeaeee", .9f),                                    // They are paid.
            Says("eeieiiaoouuu", 1, last: 1.35f),                   // Lately the bill has gone up.
            Says("aaiieuaauiiuuuoiaaai", 1.05f),                    // Five people would like to speak to somebody about it.
        }.Select((sentence, i) => sentence.Later(Breath + i * BetweenSubtitles))), .9f, 1),
    ];

    /// <param name="vowels">Each sounds equally long; a stressed one is written twice or more. A space is a pause.</param>
    /// <param name="pitch">1 is his usual one; it sinks towards the end.</param>
    /// <param name="last">By how much the last vowel is higher than that.</param>
    private static Signal Says(string vowels, float pitch, float last = 1)
    {
        var mouth = new Signal(t => OpenAt(vowels, t / Short)).Shared();
        float seconds = vowels.Length * Short, lastOne = seconds - 3 * Short;
        var tune = pitch * Line(122, 92, seconds) * (.88f + .2f * mouth) * (1 + (last - 1) * Line(0, 1, 2 * Short).Later(lastOne)) * Wander(3, .03f);
        var voice = Voice(tune, vowels.Replace(' ', 'u'), seconds, size: 1.05f, rough: .12f, breath: .18f);
        return (voice.Low(500 + 2600 * mouth) * mouth).Until(seconds);
    }

    /// <summary>How far the mouth is open, from 0 to 1. It nearly closes between two syllables.</summary>
    private static float OpenAt(string vowels, float place)
    {
        int now = Math.Min((int)place, vowels.Length - 1), first = now, after = now;
        if (vowels[now] == ' ') return 0;
        while (first > 0 && vowels[first - 1] == vowels[now]) first--;
        while (after < vowels.Length && vowels[after] == vowels[now]) after++;
        float share = (place - first) / (after - first);
        return (after - first > 1 ? 1 : .65f) * Pow(Sin(PI * Pow(share, .7f)), .6f);
    }
}
