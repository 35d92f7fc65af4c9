using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of effects and spells on a unit: harmful ones fall or tremble in pitch, helpful ones rise.</summary>
internal sealed class Magic() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Effects/Acid", -21, .8f, () => WhiteNoise.High(3800) * Wander(25, .5f).Swell(.75f, .15f) + .5f * Dust(140).Band(1400, 6).Swell(.7f)),
        new("Effects/Fire", -20, .7f,
            () => 1.4f * WhiteNoise.Band(Fall(1500, 420, .2f) * Wander(14, .3f), .9f).Swell(.65f, .15f) + .6f * Dust(220).Low(4500).Swell(.7f)),
        new("Effects/Poison", -21, .8f,
            () => Simmer(14, 170, .75f, hiss: .5f) + .5f * Bubble(190, 330, .16f) + .5f * Bubble(170, 300, .18f).Later(About(.34f)), Takes: 4),
        new("Effects/Mental", -20, 1.2f,
            () => Sine(Fall(700, 233, .5f) * Wander(7, .03f)).Swell(1.1f, .2f) + Sine(Fall(742, 247, .5f) * Wander(7, .03f))
                .Swell(1.1f, .2f) + .3f * WhiteNoise.Band(2100 * Wander(12, .4f), 8).Swell(1.1f), 1),
        new("Effects/Electrical", -20, .5f, () => Dust(3000).Band(About(3600) * Wander(70, .5f), 1.2f) * Wander(About(50, .4f), 1).Hit(About(.2f))
            + .5f * Saw(120).Band(About(900)).Hit(About(.2f))
            + About(.7f, .5f) * Dust(3000).Band(About(5000, .3f)).Hit(.03f).Later(Dice.Between(.08f, .35f)), Takes: 8),
        new("Effects/Ice", -21, .7f, () => Pieces(Glass, 2600, .07f, 9, .3f) + .6f * WhiteNoise.High(5000).Hit(.12f), .6f),
        new("Effects/Freeze", -20, .8f, () => Glass.Struck(880, .25f) + .8f * Pieces(Glass, 3400, .05f, 14, .5f) + .5f * Crack(7000, .05f), .6f),
        new("Effects/Debuff", -21, .7f, () => Sine(Fall(392, 185, .2f)).Drive(2).Swell(.65f, .2f) + .6f * Sine(Fall(415, 196, .2f)).Swell(.65f, .2f), .5f, 1),
        new("Effects/Bleeding", -22, .5f, () => 1.3f * WhiteNoise.Band(Fall(About(1200), 420, .08f), 2).Hit(.09f)
            + .6f * Repeat(3, _ => Bubble(Dice.Between(600, 1000), 380, .05f).Later(Dice.Between(.12f, .4f))), Takes: 5),
        new("Effects/Stun", -20, .9f, () => Bell.Struck(740, .3f) * Tremble(9, .8f) + .6f * Bell.Struck(784, .3f) * Tremble(11, .8f) + Crack(1500, .03f), .5f),
        new("Effects/Heal", -22, .9f, () => Notes(.09f, .4f, 587, 740, 880, 1175) + .2f * WhiteNoise.Band(Line(1500, 4200, .6f), 3).Swell(.7f), .9f, 1),
        new("Effects/Improvement", -22, .8f, () => Notes(.08f, .4f, 440, 659, 880) + .5f * Rising(220, 440, .4f), .8f, 1),
        new("Effects/Invulnerable", -21, 1, () => Iron.Struck(294, .4f, .5f) + Rising(147, 294, .5f) + .5f * Notes(.1f, .5f, 587, 880), .9f, 1),
        new("Effects/Invisible", -24, .8f, () => WhiteNoise.Band(Line(700, 5200, .6f), 5).Swell(.7f, .3f) + .3f * Rising(880, 1760, .6f), .9f),
        new("Effects/Teleport", -19, .9f,
            () => Rising(About(180), 1400, .4f).Drive(2) + 2.4f * WhiteNoise.Band(Line(400, About(3500), .4f), 2).Swell(.45f, About(.8f, .1f))
                + Thump(300, 70, .1f).Later(.42f), 1),

        new("Spells/Fire", -16, .7f,
            () => 1.6f * WhiteNoise.Band(Line(About(350), About(1900, .3f), .3f) * Wander(12, .4f), .9f).Swell(.6f, About(.35f))
                + Thump(160, 72, .1f).Later(.1f) + .5f * Dust(260).Low(4500).Swell(.6f), .5f, 6),
        new("Spells/Ice", -17, .8f, () => .9f * Pieces(Glass, 2000, .09f, 12, .35f) + Swish(1800, 6000, .35f), .8f, 6),
        new("Spells/Cast", -18, .8f,
            () => Rising(About(196, .08f), 311, .45f).Drive(2) + 2 * WhiteNoise.Band(Line(About(600), About(2400), .45f), 2).Swell(.5f, About(.8f, .1f))
                + Thump(200, 80, .08f).Later(.45f), .9f),
    ];
}
