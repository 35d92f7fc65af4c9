using static Forge.Sound.Body;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>A great hall under a town, with no line to anywhere.</summary>
internal sealed class StationAmbience() : Ambience(level: -35, echo: 3)
{
    protected override PassingSound[] Sounds =>
    [
        new("Clock that moves by a minute", -28, .3f, .55f, .3f, () => Iron.Knocked(480, .025f) + Wood.Knocked(210, .03f), 8),
        new("Rails", -31, -.8f, .7f, 8, () => (Sine(1245 * Wander(3, .002f)) + .6f * Sine(1873) + 2 * WhiteNoise.Band(1245, 30)).Swell(8), 31),
        new("Steam", -31, .9f, .8f, 5, () => WhiteNoise.Band(1900, .8f).Swell(5), 20, 56),
        new("Pigeon", -27, -.2f, .6f, 1.1f, () => WhiteNoise.Low(1300) * Tremble(12, 1).Swell(1, .3f), 46),
    ];

    protected override Func<Signal> Air() =>
        () => WhiteNoise.Low(210) * Wander(.2f, .3f) + .15f * WhiteNoise.Band(780, .9f) * Wander(.3f, .3f);
}
