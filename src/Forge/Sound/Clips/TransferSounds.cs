using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The Transfer: iron dragged over tiles, glass that gives way, bed springs, and a breath that is let out for good.</summary>
internal sealed class TransferSounds() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Transfer/Drag", -27, .5f, () => Iron.Shaken(Dust(300), 180, .04f).Swell(.4f, .4f) + .6f * Thump(130, 70, .05f), .2f, 3),
        new("Transfer/Castors", -30, .26f, () => Pieces(Iron, 900, .012f, 4, .2f), .1f, 3),
        new("Transfer/Shatter", -14, 2.4f, () => Repeat(4, i => (.3f + i * .12f) * Glass.Knocked(1700 + i * 420, .04f).Later(i * .26f))
            + (1.6f * Crack(3200, .1f) + Thump(140, 50, .15f) + Pieces(Glass, 2400, .06f, 30, .9f)).Later(1.08f), 1, 1),
        new("Transfer/Unfold", -18, 1.4f,
            () => Repeat(6, i => Iron.Knocked(310 + i * 37, .06f).Later(i * About(.13f, .1f))) + .4f * Creak(170, 110, .6f).Later(.6f), .5f, 1),
        new("Transfer/LastBreath", -19, 2.6f, () => WhiteNoise.Band(Line(1100, 240, 2.4f), 2).Swell(2.4f, .15f) + .4f * Creak(260, 110, 1).Later(.3f), 1, 1),
    ];
}
