using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Nine miles of sand, on the move.</summary>
internal sealed class DesertAmbience() : Ambience(level: -37, echo: .9f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Dune", -32, -.3f, .8f, 8, () => (Saw(87) + Saw(87.6f)).Low(260).Swell(8), 30),
        new("Canvas", -36, .8f, .5f, 1, () => WhiteNoise.Low(600) * Tremble(11 * Wander(5, .3f), 1).Swell(.9f, .3f), 12, 13, 54),
        new("Pebbles", -37, -.7f, .25f, 1, () => Pieces(Stone, 1300, .012f, 5, .7f), 21, 67),
    ];

    protected override Func<Signal> Air()
    {
        var gust = Wander(.16f, .55f).Shared();
        return () => gust * (WhiteNoise.Band(340 * Wander(.4f, .3f), 1.6f) + .2f * gust * WhiteNoise.High(3800).Low(7000) * Wander(3, .3f))
            + .2f * WhiteNoise.Low(240);
    }
}
