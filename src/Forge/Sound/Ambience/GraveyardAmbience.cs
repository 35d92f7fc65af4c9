using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Rain on grass and stones, and a church that keeps its distance.</summary>
internal sealed class GraveyardAmbience() : Ambience(level: -38, echo: 2)
{
    protected override PassingSound[] Sounds =>
    [
        new("Church", -32, -.7f, .95f, 5, () => Bell.Struck(220, 1.8f, .4f), 28, 32, 36),
        new("Spade", -30, .8f, .7f, .9f, () => WhiteNoise.Band(1500, .8f).Hit(.07f) + .5f * Dust(300).Low(1600).Swell(.5f).Later(.4f), 8, 10, 12, 62, 64),
        new("Gate", -31, .3f, .6f, 1.6f, () => Iron.Shaken(Saw(24 * Wander(5, .2f)).High(700) * Wander(8, .7f).Swell(1.4f), 640, .02f), 49),
        new("Drop from an angel", -31, -.4f, .2f, .3f, () => Drop(1000), 18, 21, 57, 73),
    ];

    protected override Func<Signal> Air()
    {
        var gust = Wander(.2f, .5f).Shared();
        return () => .45f * WhiteNoise.Band(2100, .6f) + 1.4f * Dust(160).Band(2700, 2) + gust * WhiteNoise.Band(420 * Wander(.4f, .3f), 1.5f);
    }
}
