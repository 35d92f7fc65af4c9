using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Hit sounds for each material: a high click over a low body tone.</summary>
internal sealed class Blows() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Blows/Flesh", -19, .18f, () => 1.5f * Crack(5000, .004f) + 2.2f * Crack(1200, .03f) + .6f * Thump(240, 110, .04f)
            + About(.8f, .6f) * WhiteNoise.Band(Fall(About(1800), 500, .05f) * Wander(60, .5f), 2).Hit(.04f).Later(Dice.Between(.005f, .04f)), .2f, 8),
        new("Blows/Bone", -20, .18f, () => 1.8f * Bone.Knocked(700, .014f) + 1.2f * Bone.Knocked(1000, .012f).Later(Dice.Between(.012f, .04f))
            + 1.3f * Crack(5000, .008f) + .5f * Thump(170, 90, .03f), .2f, 6),
        new("Blows/Shell", -20, .16f, () => Wood.Knocked(800, .012f) + 1.6f * Crack(6000, .01f) + .5f * Thump(240, 120, .03f)
            + .4f * Pieces(Wood, 1600, .005f, 4, .07f), .2f, 6),
        new("Blows/Slime", -20, .26f, () => 1.4f * WhiteNoise.Band(Fall(About(1400), 380, .06f), 2).Hit(.07f) + 1.2f * Crack(900, .04f)
            + .5f * Thump(130, 75, .05f) + .4f * Repeat(3, _ => Bubble(Dice.Between(220, 600), 800, .06f).Later(Dice.Between(.03f, .16f))), .2f, 6),
        new("Blows/Wood", -20, .2f, () => 1.8f * Wood.Knocked(330, .025f) + 1.2f * Crack(6000, .008f) + .35f * Thump(170, 85, .025f)
            + Dice.Between(.3f, .9f) * Wood.Knocked(480, .02f).Later(Dice.Between(.015f, .07f)), .2f, 6),
        new("Blows/Stone", -21, .16f, () => 1.2f * Stone.Knocked(900, .012f) + 1.6f * Crack(5000, .012f) + .5f * Thump(210, 110, .02f)
            + .5f * Pieces(Stone, 1500, .006f, 5, .1f), .2f, 6),
        new("Blows/Metal", -21, .45f,
            () => Iron.Knocked(330, .06f) + .5f * Iron.Knocked(800, .08f).Later(Dice.Between(0, .03f)) + 1.5f * Crack(7000, .008f), .3f, 6),
    ];
}
