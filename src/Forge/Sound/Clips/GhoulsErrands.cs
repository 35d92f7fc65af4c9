using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The staged rooms of the Ghoul's story, from the supper to the well.</summary>
internal sealed class GhoulsErrands() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Supper/Snore", -31, 1.4f, () => Snore(75, 1.3f), .3f),
        new("Supper/Chop", -30, .25f, () => Wood.Knocked(210, .04f) + .5f * Crack(2600, .02f) + .15f * Iron.Knocked(1900, .05f), .3f),
        new("Supper/Gong", -18, 2.2f, () => Iron.Struck(147, .9f) + .5f * Bell.Struck(294, .7f), .8f, 1),
        new("Supper/Cover", -20, 1.3f, () => .6f * Bell.Struck(880, .4f) + .3f * Pieces(Iron, 2200, .02f, 10, .9f) + .5f * Swish(2600, 5000, 1.1f), .4f, 1),
        new("Supper/Clatter", -16, 1, () => Pieces(Wood, 170, .06f, 5, .5f) + .6f * Pieces(Iron, 2400, .06f, 12, .7f), .5f, 1),

        new("Slab/Clink", -23, .4f, () => Glass.Knocked(2300, .06f) + .6f * Iron.Knocked(1250, .08f).Later(.07f), .3f),
        new("Slab/SitsUp", -19, 2, () => Voice(Line(90, 130, .7f), "ua", .7f, 1.1f, .3f, .9f).Swell(.7f, .8f) + .6f * Creak(120, 240, .7f).Later(.5f), .5f, 1),
        new("Slab/Steps", -20, 2, () => Repeat(5, i => (1 - i * .15f) * (Stone.Knocked(620 + i % 2 * 70, .02f) + Thump(190, 110, .03f)).Later(.2f + i * .26f))
            + .5f * Wood.Knocked(130, .08f).Later(1.6f), .8f, 1),
        new("Slab/Drawer", -19, .9f, () => .5f * Iron.Shaken(Dust(140), 480, .02f).Swell(.58f, .6f) + Iron.Knocked(190, .1f).Later(.58f), .5f, 1),
        new("Reagents/Simmer", -32, 2.2f, () => Simmer(40, 260, 2, hiss: .5f), .3f),
        new("Reagents/Pump", -20, .5f, () => Thump(170, 80, .05f) + .6f * Swish(1500, 4200, .22f).Later(.08f) + .6f * Bubble(380, 900, .12f).Later(.3f), .3f),

        new("Stores/Chip", -20, .25f, () => Crack(7000, .015f) + .7f * Glass.Knocked(1700, .03f) + .4f * Pieces(Glass, 3400, .015f, 4, .14f), .3f, 4),
        new("Opinion/Buzz", -26, 1, () => Repeat(4, i => Voice(Line(130, 120 - i * 6, .2f), i % 2 == 0 ? "oi" : "ea", .2f, 1, .5f, .1f)
            .Swell(.2f, .3f).Later(i * .22f)).Band(1300, 2).Drive(2), .4f),
        new("Opinion/Fit", -19, .8f, () => .5f * Row(Iron, 1500, 1500, .015f, .07f, 4) + Iron.Knocked(420, .08f).Later(.3f)
            + .4f * Rising(220, 660, .4f).Later(.35f), .4f, 1),
        new("Opinion/RunsDown", -20, 1.9f, () => Iron.Knocked(700, .03f) + .6f * Saw(Line(220, 45, 1.7f)).Low(900).Swell(1.7f, .1f)
            + .5f * Bubble(240, 480, .14f).Later(1.6f), .5f, 1),
        new("Opinion/Grille", -20, 1,
            () => .5f * Row(Iron, 760, 1060, .03f, .06f, 12) + Iron.Knocked(310, .09f).Later(.78f), .4f, 1),
        new("Dispatch/Chain", -21, .8f, () => Row(Iron, 980, 1110, .025f, .052f, 13), .5f, 1),
        new("Dispatch/Seal", -15, 1.5f, () => Bell.Struck(165, .4f) + Thump(140, 60, .1f) + .5f * Swish(4200, 1500, .6f).Later(.4f)
            + Wood.Knocked(200, .04f).Later(1.2f), .6f, 1),
        new("Dispatch/Lift", -18, 1.4f, () => Swish(300, 3200, 1.2f) + .4f * Rising(196, 1175, 1.2f), .8f, 1),

        new("Wellhead/Winch", -19, 1.1f, () => Creak(95, 210, .9f) + .5f * Row(Iron, 640, 640, .02f, .16f, 6).Later(.08f), .5f),
        new("Wellhead/Whisper", -22, 1.6f, () => Voice(310 * (1 + .05f * Sine(8)), "ea", 1.3f, .7f, .3f, .7f).Low(1400).Swell(1.3f, .3f), 1.2f),
        new("Wellhead/Rises", -18, 3, () => .6f * Rising(196, 392, 2.6f) + .4f * Rising(277, 554, 2.6f) + .5f * Creak(80, 170, 2.2f)
            + .4f * Bell.Struck(523, .3f).Later(2.4f), .9f, 1),

        new("Tsathoggua/Snore", -25, 3.6f, () => Snore(42, 1.9f) + .3f * WhiteNoise.Band(Line(600, 240, 1.4f), 2).Swell(1.4f, .3f).Later(2.1f), .6f, 2),
        new("Tsathoggua/Stirs", -18, 1.5f, () => Voice(Line(48, 62, 1.2f), "uo", 1.2f, 1.9f, .7f, .2f).Swell(1.2f, .5f) + .3f * Swish(900, 400, .6f), .7f, 2),
        new("Tsathoggua/Yawn", -15, 1.9f, () => Voice(Line(105, 44, 1.6f), "oaau", 1.6f, 1.9f, .5f, .4f).Swell(1.6f, .4f)
            + .4f * Bone.Knocked(420, .03f).Later(1.55f), .9f, 1),
        new("Tsathoggua/Hand", -13, 2.2f, () => .3f * Repeat(18, i => Bell.Struck(1760 + i % 2 * 210, .04f).Later(i * .06f))
            + .6f * Swish(300, 1400, .4f).Later(1.15f) + (2 * Thump(120, 42, .2f) + Crack(1800, .1f)).Later(1.55f), .7f, 1),
    ];

    private static Signal Snore(float hertz, float seconds) =>
        (Voice(Line(hertz, hertz * 1.25f, seconds), "ou", seconds, 1.5f, .9f, .7f) * Tremble(hertz / 3, .7f)).Swell(seconds, .65f);
}
