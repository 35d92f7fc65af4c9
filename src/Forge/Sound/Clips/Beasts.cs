using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>What vermin and beasts sound like besides their voices.</summary>
internal sealed class Beasts() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Foes/HoleStirs", -25, .45f, () => Wood.Shaken(Dust(260), 760, .008f).Swell(.42f, .7f) + .3f * Glass.Knocked(2350, .04f).Later(.25f), Takes: 2),
        new("Foes/HoleCavesIn", -17, 1, () =>
            1.5f * Crack(2200, .1f) + Thump(150, 75, .14f) + Pieces(Wood, 420, .02f, 9, .5f) + .6f * Pieces(Glass, 2400, .06f, 5, .3f).Later(.25f), .4f),
        new("Foes/Unearth", -20, .8f, () =>
            WhiteNoise.Low(Line(250, 900, .5f)).Swell(.6f, .6f) + .5f * Pieces(Stone, 520, .012f, 10, .4f).Later(.25f), Takes: 2),
        new("Foes/SpiderBursts", -18, .5f, () => 1.6f * Crack(3400, .04f) + Bubble(620, 170, .12f) + .6f * Dust(300).Band(1500, 3).Swell(.45f, .2f), Takes: 2),
        new("Foes/Throw", -21, .35f, () => Swish(350, 1300, .3f), Takes: 2),
        new("Foes/StoneLands", -17, .6f, () => 1.6f * Crack(2600, .03f) + 1.3f * Thump(170, 80, .08f) + .7f * Pieces(Stone, 640, .012f, 7, .35f), .3f, 3),
        new("Foes/CrateRoar", -14, 1.5f, () =>
            (Voice(Line(74, 104, .9f) * Wander(7, .05f), "oao", 1.3f, 1.5f, 1, .3f).Drive(2) + .5f * Wood.Shaken(Dust(90), 260, .02f))
                .Swell(1.3f, .3f), .7f, 2),
    ];
}
