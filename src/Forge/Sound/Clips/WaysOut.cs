using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The scenes that end a zone, the feast, the parlour, and the small creatures.</summary>
internal sealed class WaysOut() : SoundGroup()
{
    private static readonly float[] Hymn = [220, 247, 262, 247, 330];      // hertz; it ends on the fifth

    public override Effect[] Effects =>
    [
        new("Auditorium/Switch", -17, .7f, () =>
            2 * Iron.Knocked(330, .03f) + 1.5f * Crack(5000, .01f) + .8f * Thump(130, 72, .06f) + .25f * Saw(Line(100, 40, .4f)).Low(600).Swell(.4f, .1f), .9f),
        new("Auditorium/Applause", -21, 2, () => Dust(260).Band(1500, 1).Swell(1.9f, .3f), .9f, 1),
        new("Jetty/Bell", -19, 1.6f, () => Bell.Struck(740, .4f) + .8f * Bell.Struck(740, .45f).Later(.28f), .6f, 1),
        new("Jetty/Hoist", -20, 4, () => Repeat(3, i => .6f * Creak(260, 420, .3f).Later(i * .36f)) + Thump(140, 70, .08f).Later(1.15f)
            + .5f * WhiteNoise.Low(700 * Wander(2, .4f)).Swell(2.7f, .4f).Later(1.2f), .4f, 1),
        new("Laboratory/Door", -18, 2.2f, () => .5f * Row(Iron, 560, 560, .025f, .08f, 4)
            + (Iron.Knocked(170, .07f) + Crack(3000, .02f)).Later(.35f)
            + WhiteNoise.Band(620 * Wander(2, .3f), 5).Swell(1.7f, .4f).Later(.4f), .6f, 1),
        new("Stalls/Hush", -18, 1.3f, () => WhiteNoise.Band(3600, 2).Swell(.9f, .25f) + .8f * Pieces(Wood, 190, .05f, 6, .6f).Later(.3f), .7f, 1),
        new("Parlour/Chime", -23, 1.6f, () => Repeat(3, i => .6f * Glass.Struck(1900, .1f).Later(i * .17f)) + .3f * Rising(330, 494, 1.3f), .9f, 1),
        new("Parlour/Sigh", -24, 2.6f, () => Voice(Line(140, 95, 2.4f), "aou", 2.4f, 1.05f, 0, .9f).Swell(2.4f, .2f), 1, 1),
        new("Feast/Verse", -29, 3.1f, () => Repeat(Hymn.Length, i => Sung(Hymn[i], i == Hymn.Length - 1 ? 1.1f : .45f).Later(i * .45f)), .7f, 1),
        new("Feast/Amen", -19, 1.9f, () => Sung(247, .35f) + Sung(220, .7f).Later(.33f)
            + (Thump(140, 55, .1f) + .4f * Pieces(Bone, 500, .03f, 6, .3f)).Later(1.3f), .7f, 1),
        new("Feast/Cups", -21, 1.2f, () => Wood.Knocked(180, .05f) + .7f * Pieces(Glass, 1500, .12f, 6, .4f).Later(.3f), .5f, 1),
        new("Crow/Startled", -23, 1, () => Repeat(2, i => (Voice(Line(520, 400, .2f), "aa", .22f, .6f, 1, .3f) * Tremble(60, .7f))
            .Swell(.22f, .2f).Later(i * .3f)) + Repeat(6, i => .35f * Swish(900, 400, .08f).Later(i * .13f)), .4f),
        new("Jars/Cork", -22, .4f,
            () => Bubble(280, 760, .06f) + Crack(5000, .006f) + .3f * (WhiteNoise.Band(1700, 2) * Tremble(32, .9f)).Swell(.3f).Later(.06f), .3f),
        new("Jars/Tap", -22, .25f, () => Glass.Knocked(1450, .05f), .3f),
        new("Jars/Burst", -16, .8f, () => Crack(6000, .04f) + .8f * Pieces(Glass, 2400, .06f, 10, .5f), .4f),
        .. Speech.Creature("Cat", (p, s) => Voice(420 * p, "iau", s, .5f, .15f, .25f)),
    ];

    private static Signal Sung(float hertz, float seconds) => Voice(hertz * (1 + .025f * Sine(5.5f)), "ao", seconds, 1, .3f, .35f).Swell(seconds, .3f);
}
