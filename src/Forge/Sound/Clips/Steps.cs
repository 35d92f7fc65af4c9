using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The hero's steps, heel then sole, and whole walks of the foes: one clip for the two seconds that an idle walk lasts.</summary>
internal sealed class Steps() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Steps/Wood", -33, .16f, () => Wood.Struck(165, .03f, .6f) + .7f * Crack(1600, .01f) + .35f * Wood.Struck(230, .02f).Later(.07f), Takes: 5),
        new("Steps/Stone", -34, .14f, () => .5f * Stone.Struck(520, .012f) + 1.4f * Crack(2800, .01f) + .7f * Crack(3400, .008f).Later(.06f), Takes: 5),
        new("Steps/Earth", -35, .16f, () => 1.6f * Crack(620, .025f) + .5f * Dust(1300).Band(2400).Swell(.14f), Takes: 5),
        new("Steps/Metal", -34, .3f, () => Iron.Struck(330, .06f, .6f) + .6f * Crack(3000, .008f) + .4f * Iron.Struck(410, .04f).Later(.07f), Takes: 5),
        new("Steps/Carpet", -38, .14f, () => 1.5f * Crack(380, .03f) + .12f * WhiteNoise.Band(1400, 1).Swell(.12f), Takes: 5),
        new("Steps/Water", -32, .3f,
            () => WhiteNoise.Band(Fall(1900, 900, .05f), 1.4f).Swell(.16f, .25f) + .6f * Bubble(420, 900, .07f)
                .Later(.08f) + .4f * Bubble(600, 1150, .05f).Later(.15f), Takes: 5),

        new("Walks/Feet", -36, 2, () => Walk(.47f, () => 1.4f * Crack(1500, .014f) + .5f * Wood.Struck(150, .025f, .5f))),
        new("Walks/Claws", -36, 2, () => Walk(.24f, () => .6f * Stone.Struck(1400, .006f) + Crack(3600, .006f))),
        new("Walks/Heavy", -30, 2, () => Walk(.66f, () => Thump(150, 70, .06f) + 1.6f * Crack(700, .035f))),
        new("Walks/Slither", -36, 2, () => WhiteNoise.Band(900 * Wander(5, .3f), 1.5f) * Tremble(2.2f, 1).Swell(2, .5f)),
    ];
}
