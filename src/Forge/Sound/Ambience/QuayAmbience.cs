using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>Water under planks, and a bay full of fog.</summary>
internal sealed class QuayAmbience() : Ambience(level: -36, echo: 1.8f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Buoy", -33, .8f, .75f, 4, () => Bell.Struck(415, 1.1f, .5f), 5, 9, 44, 51),
        new("Foghorn", -32, -.4f, 1, 4.5f, () => (Saw(98) + .6f * Saw(98.7f)).Low(420).Swell(4.2f, .3f), 26),
        new("Rope", -31, -.8f, .3f, 1.6f, () => Creak(28, 27, 1.4f), 17, 63),
        new("Gull", -36, .3f, .7f, .6f, () => Voice(Fall(1500, 1150, .2f), "iao", .5f, .35f, .3f, .1f).Swell(.5f, .3f), 35, 36, 38),
    ];

    protected override Func<Signal> Air()
    {
        var wave = Wander(.3f, .7f).Shared();
        return () => wave * (WhiteNoise.Low(900 * Wander(.4f, .4f)) + .3f * Dust(60).Band(1300, 2)) + .4f * WhiteNoise.Low(170);
    }
}
