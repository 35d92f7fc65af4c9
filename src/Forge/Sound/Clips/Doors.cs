using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of doors, chests and other things that open or shut.</summary>
internal sealed class Doors() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Doors/Wood", -22, .8f, () => Click(900) + .6f * Wood.Knocked(260, .012f).Later(.03f) + Creak(55, 95, .5f).Later(.08f)
            + .2f * WhiteNoise.Low(500).Swell(.6f) + .8f * Bump(130).Later(About(.62f, .08f)), .5f, 4),
        new("Doors/Stone", -20, 1.3f,
            () => 1.6f * Stone.Untuned().Shaken(Dust(900).Swell(1.15f, .4f) * Wander(14, .6f), 260, .008f) + .7f * WhiteNoise.Band(210, 1)
                .Swell(1.15f) + 1.2f * Thump(130, 72, .1f).Later(1.1f) + Crack(1500, .04f).Later(1.1f), .8f),
        new("Doors/Iron", -21, 1, () => 1.5f * Click(700) + .5f * Iron.Knocked(380, .03f).Later(.04f)
            + .5f * Iron.Untuned().Shaken(Dust(Line(90, 200, .7f)).Swell(.7f) * Wander(12, .7f), 420, .015f).Later(.05f)
            + (Iron.Knocked(150, .07f) + Crack(3600, .02f) + .6f * Thump(150, 80, .05f)).Later(About(.7f, .06f)), .8f, 4),
        new("Doors/Curtain", -24, .7f, () => WhiteNoise.Band(Line(500, 1400, .5f), 1).Swell(.55f) + .4f * Iron.Shaken(Dust(50).Swell(.5f), 1900, .02f), .4f),
        new("Doors/Shut", -16, .5f, () => Thump(190, 74, .09f) + 2.4f * Crack(1200, .05f) + .6f * Wood.Knocked(210, .04f)
            + .8f * Iron.Struck(About(290, .15f), .05f).Later(About(.1f, .4f)), .8f, 4),
        new("Doors/Seal", -20, 1.1f, () => Notes(.07f, .35f, 622, 440, 311) + .5f * WhiteNoise.Band(Line(3200, 600, .9f), 4).Swell(1), 1.2f),
        new("Doors/Unseal", -20, 1.1f, () => Notes(.07f, .35f, 311, 440, 622) + .5f * WhiteNoise.Band(Line(600, 3200, .9f), 4).Swell(1), 1.2f),
        new("Doors/Secret", -21, 1.4f,
            () => 1.3f * Stone.Shaken(Dust(600).Swell(.7f), 330, .01f) + .7f * Notes(.13f, .5f, 587, 622, 880, 831).Later(.55f), 1.2f),

        new("Chests/Wood", -22, .6f, () => Click(1300) + Creak(90, 150, .3f).Later(.1f) + Bump(150).Later(About(.42f, .08f)), .3f, 4),
        new("Chests/Iron", -22, .8f, () => 1.2f * Click(900) + 1.5f * Click(700).Later(About(.16f)) + .5f * Iron.Knocked(300, .05f).Later(.18f)
            + .4f * Iron.Untuned().Shaken(Dust(120).Swell(.4f), 480, .015f).Later(.25f), .5f, 4),
        new("Chests/Altar", -20, 1.8f, () => Notes(.16f, 1, 294, 311, 440, 415) + .5f * WhiteNoise.Band(700 * Wander(5, .3f), 6).Swell(1.7f), 1.8f, 1),
        new("Chests/Drawer", -26, .4f, () => (WhiteNoise.Band(About(700) * Wander(40, .3f), 1.2f) * Wander(25, .6f)).Swell(.28f, .4f)
            + .8f * Wood.Knocked(260, .015f).Later(About(.27f, .1f)) + .5f * Crack(3000, .006f).Later(.27f), Takes: 4),
        new("Chests/Shop", -22, 1.2f, () => 1.5f * Creak(45, 70, .7f) + Notes(.09f, .4f, 1480, 1865).Later(.7f), .6f),
    ];
}
