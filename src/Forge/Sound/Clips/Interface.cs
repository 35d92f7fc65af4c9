using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Buttons and windows: brass, paper, glass.</summary>
internal sealed class Interface() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Interface/Move", -40, .05f, () => WhiteNoise.Band(2400, 5).Hit(.005f) + .25f * Sine(1180).Hit(.006f), Takes: 1),
        new("Interface/Click", -32, .13f, () => .35f * Click(1500) + Wood.Knocked(620, .01f) + .4f * Sine(523).Hit(.02f), Takes: 1),
        new("Interface/Back", -33, .13f, () => Wood.Knocked(300, .012f) + .5f * Crack(1600, .006f) + .4f * Sine(392).Hit(.02f), Takes: 1),
        new("Interface/Refuse", -30, .2f,
            () => Repeat(2, i => (.6f * Iron.Knocked(700, .012f) + Wood.Knocked(170, .02f) + .6f * Crack(1500, .01f)).Later(i * .075f)), Takes: 1),
        new("Interface/Open", -34, .26f, () => WhiteNoise.Band(Line(1700, 4300, .26f), 1.2f) * Tremble(31, .5f).Swell(.26f), Takes: 3),
        new("Interface/Check", -33, .1f, () => Iron.Knocked(1850, .014f) + .5f * Wood.Knocked(520, .015f), Takes: 1),
        new("Interface/Slide", -36, .1f,
            () => Repeat(3, i => (1 + i * .3f) * (Wood.Struck(900 + i * 120, .004f) + .5f * Crack(5000, .002f)).Later(i * .022f)), Takes: 1),
        new("Interface/Stamp", -16, .35f, () => Thump(190, 95, .05f) + 2.4f * Crack(2600, .03f), .4f, 1),
    ];
}
