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
        new("Interface/Click", -32, .13f, () => WhiteNoise.Band(1500, 3).Hit(.007f) + .5f * (Sine(523) + .6f * Sine(1391)).Hit(.028f), Takes: 1),
        new("Interface/Back", -33, .13f, () => WhiteNoise.Band(900, 3).Hit(.008f) + .5f * (Sine(392) + .6f * Sine(1043)).Hit(.024f), Takes: 1),
        new("Interface/Refuse", -30, .2f, () => (Sine(147) + .7f * Sine(156) + .4f * Sine(441)).Hit(.05f), Takes: 1),
        new("Interface/Open", -34, .26f, () => WhiteNoise.Band(Line(1700, 4300, .26f), 1.2f) * Tremble(31, .5f).Swell(.26f), Takes: 3),
        new("Interface/Check", -33, .1f, () => Iron.Knocked(1850, .014f) + .5f * Wood.Knocked(520, .015f), Takes: 1),
        new("Interface/Slide", -36, .1f, () => Sine(Line(420, 560, .09f)).Hit(.02f) + .2f * WhiteNoise.Band(900, 4).Hit(.03f), Takes: 1),
        new("Interface/Stamp", -16, .35f, () => Thump(190, 95, .05f) + 2.4f * Crack(2600, .03f), .4f, 1),
    ];
}
