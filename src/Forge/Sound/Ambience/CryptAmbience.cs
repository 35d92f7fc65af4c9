using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Stone, and the town above it.</summary>
internal sealed class CryptAmbience() : Ambience(level: -43, echo: 3.2f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Drop", -32, .6f, .6f, .3f, () => Drop(850), 4, 17, 30, 61),
        new("Drop elsewhere", -33, -.8f, .8f, .3f, () => Drop(1150), 11, 47),
        new("Cart in the street above", -33, -.1f, .9f, 7,
            () => (WhiteNoise.Low(190) * Tremble(6 * Wander(2, .1f), .7f) + .2f * Dust(30).Low(500)).Swell(6.8f), 35),
        new("Grains of stone", -37, .3f, .4f, 1.2f, () => Pieces(Stone, 1500, .01f, 6, .9f), 24, 70),
    ];

    protected override Func<Signal> Air() =>
        () => WhiteNoise.Low(190) * Wander(.2f, .3f) + .12f * WhiteNoise.Band(620, 2) * Wander(.3f, .5f);
}
