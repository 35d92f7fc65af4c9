using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>Weather, places and great events.</summary>
internal sealed class World() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("World/Thunder", -14, 5, () => Repeat(7, _ => Dice.Between(.4f, 1.6f) * Crack(3600, .07f).Later(.6f * Dice.Unit()))
            + 4 * Line(.1f, 1, .4f) * (WhiteNoise.Low(Fall(800, 130, 1.1f)) * Wander(6, .8f)).Hit(1.5f)
            + 2 * WhiteNoise.Low(90) * Wander(3, .7f).Swell(4.5f, .2f), 2.5f),
        new("World/Wind", -34, 11,
            () => WhiteNoise.Band(420 * Wander(.6f, .5f), 4) * Wander(.5f, .7f) + .4f * WhiteNoise.Band(980 * Wander(.8f, .3f), 9) * Wander(.7f, .9f),
            Takes: 1, Blend: 2),
        new("World/Fire", -36, 5, () => .5f * WhiteNoise.Low(260) * Wander(6, .5f) + Dust(34).Band(2400, 2) + .4f * Dust(160).Low(1400), Takes: 1, Blend: .6f),
        new("World/Drips", -36, 9,
            () => Repeat(7, i => Dice.Between(.4f, 1) * Drop(Dice.Between(700, 1400)).Later(i * 1.25f + Dice.Between(0, .9f))), 1.6f, 1, Loops: true),
        new("World/Engine", -34, 4, () => Iron.Shaken(Dust(300) * Tremble(4, 1), 170, .03f) * .4f + Saw(50).Low(210) * Tremble(4, .5f), Takes: 1, Blend: .5f),
        new("World/Clock", -36, 2, () => Wood.Struck(1450, .012f) + .8f * Wood.Struck(1180, .014f).Later(1), Takes: 1, Loops: true),
        new("World/Portal", -32, 8,
            () => (Sine(110) + Sine(110.9f) + .6f * Sine(155.6f * Wander(1, .004f)) + .5f * Sine(233)) * Wander(2, .3f)
                + .6f * WhiteNoise.Band(620 * Wander(2, .4f), 7), Takes: 1, Blend: 2),
        new("World/PortalOpens", -18, 1.9f, () => 1.5f * Stone.Shaken(Dust(800).Swell(.8f, .5f), 220, .012f) + 1.2f * Thump(140, 60, .16f).Later(.72f)
            + .6f * WhiteNoise.Band(Line(300, 2400, 1.4f), 4).Swell(1.5f, .5f) + .6f * Phrases.Notes(.11f, .7f, 220, 311, 466, 622).Later(.72f), 1.4f),
        new("World/Stairs", -24, 1.5f,
            () => Repeat(4, i => (1 - i * .2f)
                * (.5f * Stone.Knocked(420 - 40 * i, .01f) + 1.5f * Crack(900, .014f) + .5f * Crack(5000, .003f)).Later(i * .34f)), 1.2f, 2),
        new("World/Lever", -20, .6f,
            () => Click(800) + .6f * Iron.Untuned().Shaken(Dust(160).Swell(.25f), 520, .015f)
                + Iron.Knocked(230, .06f).Later(.26f) + Bump(120).Later(.27f), .6f),
        new("World/Crystal", -16, 1.2f,
            () => 1.5f * Crack(9000, .03f) + Glass.Struck(622, .35f) + Glass.Struck(880, .3f) + .7f * Pieces(Glass, 2800, .06f, 20, .7f), 1.4f, 2),
        new("World/CrystalHit", -22, .5f, () => Crack(7000, .01f) + Glass.Struck(Dice.Between(1150, 1350), .12f) + .5f * Glass.Struck(1760, .08f), 1, 3),
        new("World/GodWakes", -10, 3.6f,
            () => 1.4f * Thump(110, 36, .8f) + 2.4f * WhiteNoise.Low(Fall(1800, 150, .5f))
                .Hit(.9f) + Voice(Line(30, 41, 3) * Wander(4, .04f), "uoaou", 3.4f, 2.6f, .9f, .3f).Swell(3.4f, .4f) * 2, 3, 1),
        new("World/Logo", -18, 6, () => Notes(.32f, 1.3f, 587, 622, 880, 831).Later(.3f) + .5f * WhiteNoise.Low(200).Swell(2.6f), 2.4f, 1),
    ];
}
