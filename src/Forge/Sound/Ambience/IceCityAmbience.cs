using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Wind that plays on towers, and ice that has not finished moving.</summary>
internal sealed class IceCityAmbience() : Ambience(level: -37, echo: 2.8f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Ice", -32, -.5f, .95f, 5, () => Stone.Shaken(Dust(260).Swell(4.5f, .4f), 95, .04f), 14, 59),
        new("Icicle", -37, .7f, .45f, 1, () => Pieces(Glass, 2300, .05f, 4, .6f), 27, 72),
        new("Snow from a roof", -35, .3f, .5f, 3.4f, () => (WhiteNoise.Low(900) + Dust(90).Low(1800)).Swell(3.3f, .5f), 41),
        new("Tower", -35, .9f, .7f, 7, () => WhiteNoise.Band(294, 40).Swell(7), 33, 49),
    ];

    protected override Func<Signal> Air()
    {
        var gust = Wander(.22f, .7f).Shared();
        return () => gust * (WhiteNoise.Band(620 * Wander(.5f, .25f), 5) + .3f * WhiteNoise.Band(1350 * Wander(.7f, .2f), 12)) + .4f * WhiteNoise.Low(300);
    }
}
