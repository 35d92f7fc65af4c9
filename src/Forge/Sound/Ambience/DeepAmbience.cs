using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The tide under the town, heard through rock.</summary>
internal sealed class DeepAmbience() : Ambience(level: -38, echo: 3)
{
    protected override PassingSound[] Sounds =>
    [
        new("Drowned bell", -32, .6f, .9f, 5, () => Bell.Struck(156, 1.8f, .3f), 13, 18, 60),
        new("Rock", -33, -.6f, .9f, 4, () => Stone.Shaken(Dust(180).Swell(3.6f), 80, .05f), 41),
        new("Air from below", -36, .3f, .4f, 1.7f, () => Simmer(7, 420, 1.6f), 28, 70),
        new("Drop", -32, -.9f, .5f, .3f, () => Drop(800), 7, 34, 50),
    ];

    protected override Func<Signal> Air()
    {
        var tide = Wander(.2f, .8f).Shared();
        return () => tide * WhiteNoise.Low(420 * Wander(.3f, .4f)) + .5f * WhiteNoise.Low(130) + .12f * tide * WhiteNoise.Band(1500, .7f);
    }
}
