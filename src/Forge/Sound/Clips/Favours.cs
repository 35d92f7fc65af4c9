using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The rooms in which the Thief and the Witch run errands.</summary>
internal sealed class Favours() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Queue/Bell", -20, 1, () => Bell.Struck(1760, .25f, .6f) + .3f * Iron.Knocked(900, .01f), .3f),
        new("Queue/Stamp", -30, .3f, () => Thump(170, 95, .03f) + Wood.Knocked(240, .015f) + 1.2f * Crack(2600, .015f), .4f, Takes: 3),
        new("Queue/Shutter", -19, 1,
            () => .4f * Row(Wood, 560, 320, .015f, .052f, 12) + Wood.Knocked(150, .07f).Later(.66f), .4f),
        new("PlotNine/Slab", -17, 1.2f, () => 2 * Stone.Untuned().Shaken(WhiteNoise.Low(1600).Swell(.7f, .4f) * Wander(14, .8f), 190, .006f)
            + (Thump(130, 75, .07f) + 1.5f * Crack(1500, .04f)).Later(.68f), .3f),
        new("Pledges/Drawer", -21, .5f, () => .6f * Creak(130, 190, .25f) + Wood.Knocked(210, .04f).Later(.26f), .2f),
        new("Pledges/Piano", -33, 3, () => Sum(((float[])[440, 523.3f, 493.9f, 415.3f]).Select((hertz, i) => Struck(hertz).Later(i * .5f))), .5f, 1),
        new("Niche/Mumble", -27, 1, () => Repeat(3, i => Voice(125 - i * 8, 112 - i * 8, i == 1 ? "ao" : "ue", .24f).Later(i * .27f)).Low(700), .3f),
        new("Niche/Page", -35, .6f, () => Swish(2400, 4200, .22f) + .6f * Swish(3600, 1800, .2f).Later(.25f)),
        new("Niche/Collapse", -15, 1.5f, () => .4f * Row(Iron, 1300, 1300, .03f, .08f, 3) + Pieces(Stone, 260, .04f, 22, .8f).Later(.2f)
            + Thump(120, 70, .16f).Later(.6f) + .4f * Crack(1800, .25f).Later(.6f), .4f),
        new("Niche/Bricks", -19, 1, () => Pieces(Stone, 320, .03f, 10, .5f) + .5f * Swish(1500, 600, .35f).Later(.45f), .3f),
        new("Idols/Fade", -21, 1.8f, () => .5f * Notes(.14f, .3f, 1175, 988, 784, 587) + .4f * Swish(3000, 500, 1.1f)
            + Stone.Knocked(170, .06f).Later(1.1f), .6f),
        new("Idols/Real", -18, 1.2f, () => Stone.Knocked(140, .08f) + .7f * Voice(82, 70, "ou", .8f).Later(.1f), .6f),
        new("Registry/Knock", -35, .6f, () => Repeat(3, i => (Bone.Knocked(1300 + i * 90, .008f) + Crack(5000, .004f)).Later(i * About(.09f, .1f)))),
        new("Registry/Tap", -35, .8f,
            () => Bone.Knocked(620, .012f) + Crack(4000, .004f) + (Bone.Knocked(560, .012f) + Crack(4000, .004f)).Later(About(.6f, .1f))),
        new("Registry/Dig", -21, .7f, () => Crack(900, .09f) + .7f * Pieces(Bone, 800, .015f, 7, .35f).Later(.12f), .2f),
        new("Registry/Lid", -19, .9f, () => Iron.Knocked(1100, .02f) * .5f + Creak(80, 150, .5f).Later(.05f) + .7f * Wood.Knocked(160, .05f).Later(.58f), .3f),
        new("LetterBox/Hatch", -19, 1.1f, () => Iron.Knocked(310, .09f) + .5f * Creak(190, 260, .35f).Later(.1f)
            + Repeat(4, i => .5f * Swish(900, 500, .1f).Later(.45f + i * .13f)), .3f),
        new("LetterBox/Simmer", -37, 1.6f, () => Simmer(36, 420, 1.5f, hiss: .5f)),
        new("LetterBox/Flutter", -24, .7f, () => Repeat(5, i => Swish(3200, 1900, .09f).Later(i * .09f)) + Thump(190, 110, .03f).Later(.5f)),
        new("Cradles/Whimper", -28, 1.4f, () => Repeat(2, i => (Voice(470, 400 - i * 50, "ea", .45f) * Wander(22, .5f)).Later(i * .6f)), .4f),
        new("Cradles/Lullaby", -24, 3, () => Notes(.4167f, .3f, 784, 659.3f, 659.3f, 698.5f, 587.3f, 554.4f)
            + Repeat(4, i => .25f * Creak(85 + i % 2 * 25, 110 - i % 2 * 25, .35f).Later(i * .625f)), .4f),
        new("Cradles/Rises", -21, .8f, () => Creak(140, 70, .45f) + Thump(150, 80, .05f).Later(.4f), .3f),
        new("Cradles/Sigh", -22, 1.8f, () => .6f * Voice(380, 240, "ao", .8f) + Notes(.2f, .35f, 587.3f, 523.3f).Later(.6f), .4f),
    ];

    private static Signal Voice(float from, float to, string vowels, float seconds) =>
        Throat.Voice(Line(from, to, seconds) * Wander(4, .05f), vowels, seconds, .8f, .05f, .3f).Swell(seconds, .3f);

    /// <summary>A string of a piano that is out of tune with its twin.</summary>
    private static Signal Struck(float hertz) => (Sine(hertz) + Sine(hertz * 1.008f) + .4f * Sine(hertz * 2.01f) + .15f * Sine(hertz * 3.02f)).Hit(.3f);
}
