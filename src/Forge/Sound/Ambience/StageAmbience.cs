using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>An empty house. One seat is taken.</summary>
internal sealed class StageAmbience() : Ambience(level: -36, echo: 1.6f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Programme", -34, .7f, .4f, .9f, () => Repeat(3, i => WhiteNoise.High(2400).Swell(.16f, .3f).Later(i * .22f)), 16, 62),
        new("Seat", -32, -.8f, .6f, .6f, () => Bump(120), 37),
        new("Rope above the stage", -31, .1f, .5f, 1.8f, () => Creak(24, 23, 1.6f), 9, 52),
        new("Piano", -32, -.4f, .8f, 4, () => Pluck(73.4f, 1.4f, .3f), 28),
        new("Curtain", -35, .4f, .3f, 4.5f, () => (WhiteNoise.Low(620) * Wander(3, .4f)).Swell(4.4f), 70),
    ];

    protected override Func<Signal> Air()
    {
        var lamps = Saw(100).Low(420).Shared();
        return () => .06f * lamps + WhiteNoise.Low(260) + .1f * WhiteNoise.Band(900, .7f);
    }
}
