using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of doors, chests and other things that open or shut.</summary>
internal sealed class Doors() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Doors/Wood", -22, .8f, () => 1.6f * Creak(55, 95, .6f) + Wood.Struck(150, .06f).Later(.62f) + Crack(1400, .02f).Later(.62f), .5f),
        new("Doors/Stone", -20, 1.3f,
            () => 1.6f * Stone.Shaken(Dust(900).Swell(1.15f, .4f), 260, .012f) + .7f * WhiteNoise.Band(210, 1)
                .Swell(1.15f) + 1.2f * Thump(130, 66, .1f).Later(1.1f) + Crack(900, .04f).Later(1.1f), .8f),
        new("Doors/Iron", -21, 1, () =>
            .7f * Iron.Shaken(Dust(Line(40, 90, .7f)).Swell(.75f), 640, .05f) + Iron.Struck(180, .16f, .7f).Later(.7f) + Crack(2600, .02f).Later(.7f), .8f),
        new("Doors/Curtain", -24, .7f, () => WhiteNoise.Band(Line(500, 1400, .5f), 1).Swell(.55f) + .4f * Iron.Shaken(Dust(50).Swell(.5f), 1900, .02f), .4f),
        new("Doors/Shut", -16, .5f, () => 1.4f * Thump(190, 72, .09f) + 2.4f * Crack(1900, .045f) + .8f * Iron.Struck(290, .07f).Later(.09f), .8f),
        new("Doors/Seal", -20, 1.1f, () => Notes(.07f, .35f, 622, 440, 311) + .5f * WhiteNoise.Band(Line(3200, 600, .9f), 4).Swell(1), 1.2f),
        new("Doors/Unseal", -20, 1.1f, () => Notes(.07f, .35f, 311, 440, 622) + .5f * WhiteNoise.Band(Line(600, 3200, .9f), 4).Swell(1), 1.2f),
        new("Doors/Secret", -21, 1.4f,
            () => 1.3f * Stone.Shaken(Dust(600).Swell(.7f), 330, .01f) + .7f * Notes(.13f, .5f, 587, 622, 880, 831).Later(.55f), 1.2f),

        new("Chests/Wood", -22, .6f, () => Iron.Struck(1300, .03f) + 1.4f * Creak(90, 150, .3f).Later(.1f) + Wood.Struck(150, .06f).Later(.42f), .3f),
        new("Chests/Iron", -22, .8f,
            () => Iron.Struck(900, .05f) + .8f * Iron.Struck(700, .05f).Later(.16f) + .5f * Iron.Shaken(Dust(60).Swell(.4f), 480, .04f).Later(.25f), .5f),
        new("Chests/Altar", -20, 1.8f, () => Notes(.16f, 1, 294, 311, 440, 415) + .5f * WhiteNoise.Band(700 * Wander(5, .3f), 6).Swell(1.7f), 1.8f),
        new("Chests/Drawer", -26, .4f, () => WhiteNoise.Band(700 * Wander(40, .3f), 1.5f).Swell(.28f, .4f) + Wood.Struck(260, .03f).Later(.27f)),
        new("Chests/Shop", -22, 1.2f, () => 1.5f * Creak(45, 70, .7f) + Notes(.09f, .4f, 1480, 1865).Later(.7f), .6f),
    ];
}
