using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The things that the avatars and their bosses have kept: bell, foghorn, parcels, gramophone and post horn.</summary>
internal sealed class Avatars() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Foes/ShipsBell", -19, 1.6f, () => Iron.Struck(523, .5f, .8f) + Iron.Struck(523, .5f, .8f).Later(.24f), .8f, 2),
        new("Foes/Plunge", -18, .9f, () => Thump(210, 75, .1f) + 2.5f * Crack(2600, .12f) + WhiteNoise.Band(Line(900, 2400, .5f), .8f).Swell(.6f, .3f)
            + .5f * Repeat(12, _ => Bubble(Dice.Between(250, 900), 1100, .07f).Later(Dice.Between(.1f, .7f))), .6f, 2),
        new("Foes/Foghorn", -16, 1.8f, () => Blown(73, .7f, 420) + Blown(55, .9f, 340).Later(.7f), 1.4f, 1),
        new("Foes/Knocking", -17, 1, () => Knocks(240, .2f), .6f, 1),
        new("Foes/ShelvesFall", -15, 2, () => Bump(120) + Pieces(Wood, 210, .05f, 26, 1.6f), .8f, 1),
        new("Foes/BatonTaps", -22, .4f, () => Row(Wood, 1500, 1500, .012f, .13f, 2), .5f, 2),
        new("Foes/Overture", -19, 1, () => Blown(294, .2f, 1400) + Blown(349, .2f, 1400).Later(.2f) + Blown(415, .5f, 1400).Later(.4f), .8f, 1),
        new("Foes/RunsDown", -18, 2, () => Blown(415, .3f, 1400) + Blown(330, .5f, 1000).Later(.35f) + Blown(196, 1, 600).Later(.9f), 1, 1),
        new("Foes/PostHorn", -17, 1.2f, () => Blown(147, .2f, 900) + Blown(196, .2f, 900).Later(.2f) + Blown(277, .7f, 1000).Later(.4f), 1, 1),
    ];

    /// <summary>One note of a horn that is a little out of tune with itself.</summary>
    private static Signal Blown(float pitch, float seconds, float brightness) =>
        (Saw(pitch * Wander(6, .012f)) + .6f * Saw(pitch * 1.008f)).Low(brightness).Swell(seconds, .2f);
}
