using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The rooms in which the Detective and the Professor run errands.</summary>
internal sealed class FirstErrands() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Doorstep/Knock", -25, .9f, () => Knocks(200, .25f).Low(1600), .3f),
        new("Doorstep/Sigh", -24, 2, () => Throat.Voice(Line(250, 180, 1.8f), "aou", 1.8f, .85f, 0, .9f).Swell(1.8f, .25f), .7f, 1),
        new("Doorstep/Door", -20, 1.6f, () => Creak(130, 210, .9f) + .6f * WhiteNoise.Low(420).Swell(1.4f) + .4f * Bubbles(5).Later(.6f), .4f, 1),
        new("NetLoft/Bye", -23, .6f, () => Throat.Voice(Line(440, 350, .45f), "ai", .45f, .68f, .05f, .25f).Swell(.45f, .25f), .4f, 1),
        new("LostProperty/Approach", -17, 3.8f, () => .25f * Bell.Struck(2100, .4f) + Repeat(4, i => (.3f + i * .23f) * Tread.Later(.9f + i * .72f)), .6f, 1),
        new("LostProperty/Door", -16, 1.5f, () => WhiteNoise.Low(260 * Wander(13, .4f)).Swell(1.2f) * 3 + Creak(50, 75, 1) + Tread.Later(1.1f), .6f, 1),
        new("TestBench/Blink", -31, .4f, () => Iron.Knocked(1500, .012f) + .25f * Saw(100).Low(900).Swell(.35f, .15f), .2f),
        new("TestBench/Tink", -24, .3f, () => Glass.Knocked(2400, .05f), .2f),
        new("TestBench/Burst", -16, .8f, () => Thump(420, 140, .03f) + Crack(7000, .04f) + .7f * Pieces(Glass, 3200, .06f, 9, .45f), .3f),
        new("TestBench/Locker", -20, 1.1f, () => .4f * Saw(Line(100, 25, .6f)).Low(700).Swell(.6f, .1f) + Iron.Knocked(520, .05f).Later(.2f)
            + .6f * Creak(380, 520, .5f).Later(.35f), .3f, 1),
        new("Dig/Shovel", -20, .9f, () => Repeat(2, i => (.4f * Iron.Knocked(900, .015f) + Swish(3200, 900, .3f, .15f)).Later(i * .36f)), .1f),
        new("Dig/Spades", -30, .4f, () => Iron.Knocked(1100, .06f) + .7f * Iron.Knocked(1030, .03f).Later(.16f), .2f),
        new("Dig/Lid", -20, .8f, () => Creak(130, 90, .3f) + Bump(170).Later(.45f), .2f, 1),
        new("Icehouse/Squawk", -27, .5f, () => Squawk(.35f), .5f),
        new("Icehouse/Freed", -18, .9f, () => Crack(6000, .05f) + .6f * Pieces(Glass, 2000, .04f, 6, .25f) + .7f * Squawk(.4f).Later(.3f), .5f, 1),
        new("Icehouse/Swallow", -14, 1.9f, () => Pieces(Glass, 700, .08f, 8, .12f) + 2 * Thump(110, 45, .14f) + Bubble(170, 55, .35f).Later(.9f)
            + Bubble(60, 130, .25f).Later(1.25f), .6f, 1),
        new("Icehouse/Spit", -16, 1.1f, () => Throat.Voice(Line(62, 44, .45f), "oa", .45f, 1.7f, 1, .3f).Swell(.45f, .2f)
            + .4f * Swish(700, 2200, .3f).Later(.2f) + .7f * Thump(180, 90, .05f).Later(.75f), .6f, 1),
        new("Projection/Ignite", -19, 4.2f,
            () => Wood.Knocked(520, .03f) + Thump(200, 70, .08f) + .12f * WhiteNoise.Band(3400, 1.5f).Swell(4.1f, .08f), .3f, 1),
        new("Projection/Roar", -15, 1.3f, () => Creak(70, 190, .9f) + Creak(240, 110, 1) + .6f * Dust(2500).Band(3000, 1).Swell(1.2f, .3f), .5f),
    ];

    private static Signal Tread => Thump(85, 42, .14f) + .25f * Swish(900, 300, .2f, .1f);

    private static Signal Bubbles(int count) => Repeat(count, i => Bubble(300 + i * 70 % 160, 620, .07f).Later(i * .16f));

    private static Signal Squawk(float seconds) =>
        (Throat.Voice(Line(390, 300, seconds), "ea", seconds, .7f, .9f, .15f) * Tremble(24, .7f)).Swell(seconds, .2f);
}
