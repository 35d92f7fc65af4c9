using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of traps: a rising click as a warning, then the blow.</summary>
internal sealed class Traps() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Traps/Needles", -18, .35f, () => .6f * Click(1700)
            + (Swish(2600, 6200, .09f) + .8f * Iron.Knocked(2500, .03f)).Later(.07f) + .7f * Thump(180, 90, .04f).Later(.08f), Takes: 4),
        new("Traps/Latch", -18, .25f, () => Climbing(900, 1.33f, .07f, 3) + .5f * Wood.Knocked(300, .012f)),
        new("Traps/Tick", -30, .2f, () => Click(2300) + .6f * Click(1800).Later(.11f)),
        new("Traps/Grind", -18, .4f, () => (Dust(900) + .3f * WhiteNoise).Band(Line(350, 1100, .4f) * Wander(30, .3f), 2).Swell(.38f, .6f), .3f),
        new("Traps/Charge", -22, .45f,
            () => Saw(Line(About(90, .1f), 330, .45f)).Band(Line(500, 2200, .45f), 2).Swell(.44f, .8f) + .2f * Dust(700).Band(4200).Swell(.44f, .85f)),
        new("Traps/Hiss", -32, 3, () => WhiteNoise.Band(2400 * Wander(3, .15f), 1) * Wander(3, .4f), Takes: 1, Blend: .6f),
        new("Traps/Maggots", -27, .6f, () => Dust(260).Band(1500 * Wander(25, .5f), 3).Swell(.55f, .2f) + .2f * Bubble(420, 900, .06f).Later(.3f)),
        new("Traps/Fire", -18, 1,
            () => WhiteNoise.Band(Line(300, 1500, .2f) * Wander(13, .4f), .8f).Swell(.95f, .2f) + .3f * Dust(300).Low(3500).Swell(.9f), .3f),
        new("Traps/Spark", -18, .5f, () => (Saw(100) * .5f + Dust(2400)).Band(3200 * Wander(60, .4f), 1.4f) * Wander(45, .9f).Swell(.45f, .2f), .3f),
        new("Traps/Wind", -30, 4, () => WhiteNoise.Band(620 * Wander(2, .3f), 2) * Wander(1.5f, .5f) + .1f * WhiteNoise.High(2500), Takes: 1, Blend: .8f),
        new("Traps/Sandbag", -14, .6f,
            () => 1.5f * Thump(130, 72, .12f) + About(3, .4f) * Crack(500, .14f) + Crack(400, .06f).Later(Dice.Between(.06f, .2f)), .8f),
        new("Traps/Stone", -14, .9f, () => 1.5f * Thump(150, 56, .15f) + 3 * Crack(1500, .09f) + .8f * Pieces(Stone, 480, .02f, 14, .6f), .8f),
        new("Traps/Egg", -19, .5f, () => 2 * WhiteNoise.Band(Fall(2200, 500, .06f), 2).Hit(.08f) + Pieces(Bone, 1500, .006f, 4, .08f)
            + .7f * Repeat(6, _ => Bubble(Dice.Between(260, 600), 950, .08f).Later(Dice.Between(.03f, .3f))), Takes: 4),
        new("Traps/Tentacle", -18, .6f,
            () => WhiteNoise.Band(Line(280, 1100, .3f) * Wander(20, .3f), 2).Swell(.45f, .6f) + .7f * Thump(170, 80, .07f).Later(.33f), .3f),
    ];
}
