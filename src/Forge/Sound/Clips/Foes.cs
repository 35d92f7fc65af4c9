using static Forge.Sound.Body;
using static Forge.Sound.Phrases;

namespace Forge.Sound;

/// <summary>What foes sound like besides their voices: the bell and the fall of a great one's death, and the clock in the serpent.</summary>
internal sealed class Foes() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Foes/Knell", -15, 2.4f, () => Iron.Struck(147, .9f, .8f) + .6f * Iron.Struck(208, .7f) + 1.2f * Thump(120, 45, .3f), 1.6f, 1),
        new("Foes/HeadComesOff", -19, .6f,
            () => Pieces(Iron, 1400, .015f, 6, .22f) + (Glass.Struck(990, .09f) + .8f * Thump(420, 160, .03f)).Later(.24f), .4f, 2),
        new("Foes/Fall", -14, 1.2f, () => 2.4f * Crack(1800, .12f) + 1.6f * Thump(130, 42, .22f) + .7f * Pieces(Wood, 340, .03f, 14, .8f), .8f, 2),
        new("Foes/ClockStrikes", -21, 1.3f, () => Iron.Struck(294, .45f, .7f) + .5f * Wood.Knocked(1180, .014f), .8f, 1),
    ];
}
