using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Nyarlathotep's theatre: his gloves, the house, the trapdoor, and the lantern under its bell.</summary>
internal sealed class FullHouse() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("FullHouse/Clap", -15, .4f, () => Hands(520, .05f) + .8f * Thump(140, 70, .08f), 1.6f),
        new("FullHouse/Applause", -23, 2.4f, () => Repeat(130, _ => Hands(Dice.Between(900, 2200), .012f).Later(Dice.Between(0, 1.2f) + Dice.Between(0, 1))),
            1.4f, 2),
        new("FullHouse/Trap", -18, 1.7f, () => .6f * Creak(90, 150, .3f) + Slam(130).Later(.3f) + .7f * Slam(160).Later(1.4f), .8f, 2),
        new("FullHouse/Bell", -18, 2, () => Glass.Struck(587, .9f, .3f) + .3f * Rising(587, 1175, 1.6f) + .4f * Creak(50, 110, 1.5f), 1.2f, 1),
        new("FullHouse/Dent", -19, .3f, () => Iron.Struck(740, .05f) + .4f * Glass.Knocked(2100, .03f), .4f),
        new("FullHouse/LanternBreaks", -12, 1.6f, () => 1.5f * Crack(3200, .12f) + Thump(180, 70, .15f) + .7f * Pieces(Glass, 2300, .07f, 22, 1.1f), 1.4f, 1),
        new("FullHouse/Snap", -17, 1.6f, () => Repeat(8, i => Pluck(392 - i * 33, .6f, .7f).Later(i * .05f))
            + Pieces(Wood, 260, .04f, 9, .4f).Later(.8f), 1.4f, 1),
        new("FullHouse/Sink", -13, 2.6f, () => (Saw(Line(98, 49, 2.4f)) + Saw(Line(139, 69, 2.4f))).Low(420).Swell(2.5f, .3f)
            + .5f * Creak(60, 35, 2), 1.8f, 1),
    ];

    private static Signal Hands(float pitch, float ring) => WhiteNoise.Band(pitch, 1.4f).Hit(ring) * 3;

    private static Signal Slam(float pitch) => Wood.Knocked(pitch, .07f) + Thump(pitch, 70, .08f);
}
