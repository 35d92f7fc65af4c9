using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>A large hole that breathes.</summary>
internal sealed class CaveAmbience() : Ambience(level: -40, echo: 3.4f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Drop", -32, -.6f, .5f, .3f, () => Drop(700), 6, 19, 45, 58),
        new("Drop into a pool", -33, .8f, .75f, .3f, () => Drop(430), 12, 33, 71),
        new("Pebbles", -36, .3f, .6f, 1.4f, () => Pieces(Stone, 1100, .012f, 6, 1.1f), 26),
        new("Draught", -34, -.1f, .8f, 6, () => WhiteNoise.Band(165 * Wander(.6f, .03f), 18).Swell(6), 51),
    ];

    protected override Func<Signal> Air()
    {
        var breath = Wander(.15f, .5f).Shared();
        return () => breath * (WhiteNoise.Band(125, 2) + .35f * WhiteNoise.Band(310 * Wander(.3f, .15f), 4)) + .15f * WhiteNoise.Low(500);
    }
}
