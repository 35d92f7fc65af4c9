using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>Shub-Niggurath with her hearts, nurses and cots; Azathoth and his pipers.</summary>
internal sealed class NurseryAndMiddle() : SoundGroup()
{
    private const float La = 110;                                   // hertz

    /// <summary>The one bar of the song: hertz, and the beats at which each note starts and for which it lasts.</summary>
    private static readonly (float Hertz, float Start, float Beats)[] Bar = [(587, 0, 1.5f), (622, 1.5f, .5f), (880, 2, 1), (831, 3, 1)];

    public override Effect[] Effects =>
    [
        new("Shub/Wakes", -11, 3.8f, () => .5f * Creak(50, 85, 1.6f) + Bleat(Line(62, 104, 1.6f), 1.9f).Later(1.1f)
            + .25f * Notes(.22f, .5f, 1175, 1245, 1760, 1661).Later(2.4f), .8f, 1),
        new("Shub/Needles", -31, .9f, () => Repeat(2, i => (Iron.Knocked(1500 + i * 260, .03f) + .4f * Swish(2600, 4200, .12f)).Later(i * .5f)), .4f),
        new("Shub/Hush", -22, 1, () => WhiteNoise.Band(2400, 1.4f).Swell(.9f, .25f) + .6f * Voice(82, "uu", .8f, 1.9f, .3f, .6f).Swell(.8f, .3f), .7f, 2),
        new("Shub/Laugh", -13, 1.1f, () => Repeat(3, i => Bleat(Line(150 - i * 12, 128 - i * 12, .26f), .28f).Later(i * .33f))
            + .3f * Creak(90, 130, .9f), .7f, 2),
        new("Shub/Cry", -14, 1.4f, () => Bleat(Line(196, 92, 1.2f), 1.3f) + .2f * Repeat(3, i => Bubble(700, 1300, .07f).Later(.5f + i * .25f)), .8f, 2),
        new("Shub/Dies", -11, 4.2f, () => Bleat(Line(150, 44, 2.6f), 2.8f) + .3f * Notes(.55f, .6f, 1175, 1245, 880).Later(.6f)
            + .5f * Pieces(Iron, 900, .1f, 5, .4f).Later(2.5f) + .5f * WhiteNoise.Band(Line(1500, 500, 1.2f), 3).Swell(1.2f, .3f).Later(3), .8f, 1),
        new("Shub/Heartbeat", -27, 1, () => Thump(230, 105, .06f) + .7f * Thump(200, 95, .05f).Later(.22f), Takes: 1, Loops: true),
        new("Shub/HeartBursts", -15, 1.3f, () => Thump(210, 75, .14f) + Crack(2200, .12f) + .6f * Pluck(147, .8f, .4f).Later(.1f)
            + .4f * Repeat(6, i => Bubble(420 - i * 40, 200, .1f).Later(.15f + i * .11f)), .5f, 2),
        new("Shub/Hum", -33, 6, () => Sum(Bar.Select(note => Hum(note.Hertz / 2, note.Beats * .9f).Later(note.Start * .9f))), Takes: 1, Loops: true),
        new("Shub/Coo", -26, 1, () => Voice(Line(392, 294, .8f), "uo", .9f, .8f, .05f, .35f).Swell(.9f, .3f), .5f, 2),
        new("Shub/CotBreaks", -15, 1.4f, () => Crack(3200, .06f) + Pieces(Wood, 320, .04f, 9, .4f)
            + .7f * Voice(Line(520, 380, .9f) * (1 + .05f * Sine(9)), "ae", 1, .55f, .4f, .2f).Swell(1, .2f).Later(.25f), .5f, 2),

        new("Azathoth/La", -27, 4.8f, () => Horns(1, 2.6f) + .7f * Horns(1, 2.4f).Later(2.4f), Takes: 1, Loops: true),
        new("Azathoth/Looks", -11, 3.4f, () => Horns(1, 3.2f) + .7f * Horns(Line(1, 1.414f, 2), 3.2f)
            + .25f * Repeat(9, i => Bubble(160 + i * 25, 420 + i * 40, .12f).Later(.3f + i * .22f)), .8f, 1),
        new("Azathoth/Out", -11, 2.6f, () => Horns(Line(1.5f, .3f, 1.9f), 2) + .6f * Swish(3000, 200, 1.9f)
            + 1.4f * Bubble(520, 130, .12f).Later(1.9f), .8f, 1),
        new("Azathoth/Tune", -21, 2.4f, () => Sum(Bar.Select(note => Flute(note.Hertz, note.Beats * .58f).Later(note.Start * .6f))), Takes: 1, Loops: true),
        new("Azathoth/WrongNote", -17, 1.1f, () => Flute(Line(1661, 700, .6f), .7f) + Thump(180, 85, .06f).Later(.35f)
            + .3f * Pieces(Iron, 1300, .05f, 4, .2f).Later(.38f), .5f, 2),
    ];

    /// <summary>A goat's voice in a throat the size of a house.</summary>
    private static Signal Bleat(Signal pitch, float seconds) =>
        (Voice(pitch * (1 + .05f * Sine(8)), "eae", seconds, 1.5f, .6f, .25f) * Tremble(8, .6f) + .5f * Voice(.5f * pitch, "oa", seconds, 2.3f, .9f, .3f))
        .Drive(1.5f).Swell(seconds, .25f);

    private static Signal Hum(float hertz, float seconds) => Voice(hertz * Wander(5, .008f), "uu", seconds, .82f, .02f, .2f).Low(900).Swell(seconds, .3f);

    private static Signal Flute(Signal hertz, float seconds) =>
        (Sine(hertz * (1 + .004f * Sine(5.5f))) + .2f * Sine(2 * hertz) + .35f * WhiteNoise.Band(2 * hertz, 6)).Swell(seconds, .2f);

    /// <summary>Six horns on one note, none of them quite.</summary>
    private static Signal Horns(Signal bend, float seconds) =>
        Repeat(6, i => Saw(La * (1 + i % 2) * Dice.Between(.99f, 1.01f) * bend * Wander(3, .004f))).Low(900).Swell(seconds, .45f);
}
