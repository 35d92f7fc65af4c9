using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Air from a duct, pipes in every wall, and a corridor where nobody is.</summary>
internal sealed class WardAmbience() : Ambience(level: -39, echo: 1.9f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Radiator", -35, -.8f, .4f, 1.6f, () => Repeat(4, i => Iron.Knocked(340, .05f).Later(i * (.2f + i * .06f)) * (1 - i * .2f)), 8, 55),
        new("Trolley", -37, .6f, .85f, 3,
            () => Repeat(5, i => Sine(1150 * Wander(9, .01f)).Swell(.16f).Later(i * .55f)) + .4f * Dust(120).Low(600).Swell(3), 23),
        new("Lift", -34, .1f, .95f, 5, () => (Saw(62).Low(300) + .5f * WhiteNoise.Low(240)).Swell(4.2f, .3f) + Bump(90).Later(4.2f), 38),
        new("Tap", -34, .9f, .2f, .3f, () => Drop(1250), 15, 18, 21, 65, 68),
    ];

    protected override Func<Signal> Air()
    {
        var mains = (Saw(50).Low(230) * Wander(.2f, .3f)).Shared();
        return () => .25f * mains + WhiteNoise.Band(240, .8f) + .15f * WhiteNoise.Band(1400, .8f) * Wander(.3f, .3f);
    }
}
