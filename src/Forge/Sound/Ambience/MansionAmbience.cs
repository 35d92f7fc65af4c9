using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>A rich house at night, in the rain. Something always settles somewhere.</summary>
internal sealed class MansionAmbience() : Ambience(level: -38, echo: 1.3f)
{
    protected override PassingSound[] Sounds =>
    [
        new("Board", -30, -.7f, .5f, 1.2f, () => Creak(34, 32, 1), 7, 49),
        new("Door upstairs", -35, .5f, .95f, .6f, () => Bump(95), 21),
        new("Gutter", -32, .9f, .35f, .3f, () => Drop(900), 30, 33, 36, 70),
        new("Chimney", -35, -.2f, .8f, 5, () => WhiteNoise.Band(210 * Wander(.8f, .04f), 14).Swell(5), 58),
    ];

    protected override Func<Signal> Air()
    {
        var gust = Wander(.25f, .3f).Shared();
        return () => gust * (WhiteNoise.Low(520) + .25f * WhiteNoise.Band(1500, .6f) + Dust(70).Band(1900, 3));
    }
}
