using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The voices and tools of the Seamstress, the Doorman, the Heir and the Colour.</summary>
internal sealed class LateBosses() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        .. Speech.Creature("Seamstress", (p, s) => Voice(240 * p, "ie", s, .85f, .5f, .5f) + .5f * Iron.Shaken(Dust(60 * p), 1900, .015f)),
        new("Seamstress/Shears", -22, .45f, () => Snip() + Snip().Later(.24f), .2f),
        new("Seamstress/Curtsy", -18, 2.2f, () => Snip() + Snip().Later(.26f) + .6f * Swish(1600, 500, .5f).Later(.9f)
            + Pieces(Iron, 1500, .08f, 8, .5f).Later(1.4f), .5f, 1),

        .. Speech.Creature("Doorman", (p, s) => Voice(56 * p, "uoa", s, 1.6f, .6f, .25f).Drive(1.6f) + .25f * Sine(224 * p * Wander(5, .03f))),
        new("Doorman/Slam", -15, .6f, Slam, .4f),
        new("Doorman/Knock", -19, .7f, () => Knocks(220, .2f), .4f),
        new("Doorman/Arrival", -16, 2.8f, () => .7f * WhiteNoise.Low(500).Swell(.65f) + Knocks(220, .14f).Later(.6f) + .6f * Creak(90, 170, .45f).Later(1.05f)
            + .7f * Notes(.16f, .5f, 1319, 1047).Later(1.43f), .7f, 1),
        new("Doorman/LastDoor", -15, 2.2f, () => .5f * Creak(150, 70, .9f).Later(.4f) + Slam().Later(1.35f), .6f, 1),

        .. Speech.Creature("Heir", (p, s) => Voice(410 * p * (1 + .04f * Sine(7)), "uae", s, .6f, .3f, .2f) + .35f * Voice(68 * p, "uae", s, 1.5f, .8f, .4f)),
        new("Heir/Rattle", -22, .7f, Rattle, .3f),
        new("Heir/Wakes", -17, 2.8f, () => Notes(.3f, .4f, 784, 932, 1175, 1109) + .6f * Rattle().Later(1.2f)
            + .7f * Voice(Line(380, 560, .6f), "uae", .6f, .6f, .3f, .2f).Swell(.6f, .5f).Later(1.9f), .7f, 1),
        new("Heir/Lullaby", -18, 2.8f, () => Notes(.38f, .5f, 1175, 932, 1047, 880, 784) + .4f * Swish(1200, 300, .8f).Later(1), .8f, 1),

        .. Speech.Creature("Colour", (p, s) => Sine(311 * p * Wander(3, .03f)) * Tremble(6, .6f) + .7f * Sine(440 * p * Wander(4, .03f))
            + Stone.Shaken(Dust(200 * p), 260, .014f)),
        new("Colour/Hop", -25, .3f, () => Wood.Knocked(150, .05f) + .3f * Iron.Struck(740, .04f).Later(.04f) + .3f * Bubble(300, 620, .1f).Later(.08f), .2f),
        new("Colour/Kindle", -20, .6f, () => Rising(220, 880, .5f) + .6f * Rising(311, 1245, .5f), .3f),
        new("Colour/Burst", -19, .45f, () => Crack(3000, .08f) + Thump(330, 110, .07f) + .4f * Glass.Struck(1245, .1f), .3f),
        new("Colour/RopeFalls", -16, 2, () => Creak(110, 260, .65f) + Crack(4000, .03f).Later(.68f) + 1.4f * Wood.Knocked(120, .1f).Later(.88f)
            + Repeat(6, i => .5f * Thump(190, 100, .03f).Later(1 + i * .09f)), .5f, 1),
        new("Colour/Drain", -18, 3, () => .6f * WhiteNoise.Band(Line(900, 180, 2.5f) * Wander(9, .3f), 4).Swell(2.6f, .4f)
            + Repeat(12, i => Bubble(420 - i * 22, 700 - i * 35, .1f).Later(.3f + i * .19f)), .6f, 1),
    ];

    private static Signal Snip() => Swish(3000, 6000, .08f) + .6f * Iron.Knocked(2100, .03f).Later(.08f);

    private static Signal Slam() => Wood.Knocked(95, .12f) + Thump(170, 70, .09f) + .7f * Crack(2600, .05f) + .2f * Iron.Struck(880, .06f).Later(.06f);

    private static Signal Rattle() => Repeat(4, i => Pieces(Glass, 2600, .03f, 5, .06f).Later(i * .14f));
}
