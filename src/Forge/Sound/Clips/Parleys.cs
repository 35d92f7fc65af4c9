using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Castro's gun, net and marsh, Tillinghast's valves, and the Uncle's joints.</summary>
internal sealed class Parleys() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Bosses/WhalingGun", -16, .8f, () => 3 * Crack(3200, .08f) + 1.2f * Thump(170, 75, .08f) + .4f * Swish(2400, 700, .4f).Later(.08f), .5f, 2),
        new("Bosses/NetCloses", -17, 1.3f, () => Swish(500, 2600, .3f) + (Thump(200, 90, .06f) + .7f * Creak(90, 190, .7f)).Later(.28f)
            + .6f * Pieces(Wood, 760, .02f, 8, .5f).Later(.3f), .5f, 1),
        new("Bosses/MarshBursts", -14, 1.4f, () => 2 * Crack(1500, .2f) + 1.6f * Thump(120, 42, .25f)
            + .5f * Repeat(7, i => Bubble(220 + i % 3 * 90, 620, .09f).Later(.25f + i * .11f)) + .5f * Pieces(Iron, 2600, .04f, 9, .8f).Later(.2f), .7f, 1),
        new("Bosses/Discharge", -18, .5f, () => Crack(6000, .05f) + .7f * Saw(Fall(About(900), 110, About(.08f))).Low(3000).Hit(.14f)
            + .3f * Repeat(3, _ => Dust(3000).Band(Dice.Between(2500, 6000), 1).Hit(.02f).Later(Dice.Between(.03f, .3f))), .4f, 3),
        new("Bosses/ValvesWarm", -20, 1.6f, () => .6f * Saw(Line(55, 220, 1.4f)).Low(1400).Swell(1.4f, .85f)
            + .5f * Row(Glass, 880, 1870, .05f, .13f, 9), .5f, 1),
        new("Bosses/UncleRises", -20, 1, () => Creak(110, 260, .7f) + .5f * Pieces(Bone, 900, .015f, 7, .7f).Later(.2f), .3f, 1),
        new("Bosses/UncleUnfolds", -18, 1.3f, () => Row(Iron, 520, 1300, .06f, .11f, 6) + .5f * Rising(260, 551, 1.1f), .6f, 1),
    ];
}
