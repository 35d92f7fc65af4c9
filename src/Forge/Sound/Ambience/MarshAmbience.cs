using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Wind in the reeds, and warm ground that breathes out.</summary>
internal sealed class MarshAmbience() : Ambience(level: -37, echo: 1.2f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Owl", -34, .7f, .8f, 2,
            () => Repeat(3, i => (Sine(370) + .3f * WhiteNoise.Band(370, 6)).Swell(.35f, .3f).Later(i * .4f + (i > 0 ? .4f : 0))), 11, 52),
        new("Marsh gas", -36, -.6f, .3f, 1.4f, () => Simmer(5, 260, 1.3f), 24, 66),
        new("Dead tree", -33, .2f, .6f, 1.8f, () => Creak(22, 21, 1.6f), 33, 74),
        new("Something that slips into the water", -35, -.9f, .5f, .7f, () => Bubble(330, 330, .16f) + WhiteNoise.Low(1100).Swell(.6f, .2f), 43),
    ];

    protected override Func<Signal> Air()
    {
        var gust = Wander(.18f, .7f).Shared();
        return () => gust * (WhiteNoise.Band(1900 * Wander(.5f, .2f), .7f) * Wander(2.5f, .35f) + .8f * WhiteNoise.Low(380)) + .2f * WhiteNoise.Low(700);
    }
}
