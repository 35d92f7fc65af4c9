using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>Sounds of the hero's actions and of madness.</summary>
internal sealed class Hero() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Hero/Roll", -24, .4f, () => Foot() + (WhiteNoise.Band(About(700) * Wander(22, .4f), 1) * Wander(16, .5f)).Swell(.32f, About(.4f))
            + Foot().Later(About(.22f)), Takes: 6),
        new("Hero/Smoke", -21, 1, () => Crack(2600, .05f) + WhiteNoise.Band(Fall(2400, 500, .3f), .8f).Swell(.95f, .2f), .3f, 1),
        new("Hero/Resurrect", -17, 2.2f,
            () => Rising(73, 147, 1.2f) + .6f * WhiteNoise.Band(Line(300, 2600, 1.2f), 3).Swell(1.3f, .85f) + Notes(.12f, .8f, 294, 440, 587, 740).Later(1.15f),
            1.6f, 1),
        new("Hero/Madness1", -34, 9, () => Voice(170 * Wander(3, .1f), "uiaeoi", 9, 1.05f, .2f, .97f) * Wander(5, .9f) * Wander(1, .6f), Takes: 1, Blend: 1.5f),
        new("Hero/Madness2", -31, 9,
            () => Voice(190 * Wander(3, .1f), "iaeuoaie", 9, .9f, .4f, .94f) * Wander(6, 1)
                + Voice(120, "oueaiu", 9, 1.1f, .4f, .95f) * Wander(5, 1) + .25f * Sine(311 * Wander(2, .01f)), Takes: 1, Blend: 1.5f),
        new("Hero/Madness3", -28, 9,
            () => Voice(210 * Wander(3, .15f), "iaeuoaie", 9, .8f, .7f, .85f) * Wander(7, 1) + Voice(96 * Wander(3, .1f), "oueaiu", 9,
                1.3f, .8f, .8f) * Wander(5, 1) + .1f * (Sine(311 * Wander(.6f, .3f)) * Wander(.9f, 1) + Sine(196 * Wander(.5f, .3f)) * Wander(.7f, 1)),
            Takes: 1, Blend: 1.5f),
    ];

    /// <summary>One pushes off, and one comes down.</summary>
    private static Signal Foot() => .5f * Thump(About(180), 90, .04f) + .5f * Crack(About(900), .03f);
}
