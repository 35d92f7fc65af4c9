using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The dead, their vault, and those who feed on them.</summary>
internal sealed class Graves() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Graves/Swell", -18, .62f, () => (Sine(Line(140, 900, .6f)) * Tremble(22, .7f) + .4f * WhiteNoise.High(3500)).Swell(.6f, .9f)),
        new("Graves/Burst", -13, .7f,
            () => 2 * Crack(1500, .04f) + 1.6f * Thump(210, 72, .11f) + Skin.Shaken(Dust(Line(260, 30, .6f)).Swell(.6f, .1f), 420, .02f)
                + .7f * WhiteNoise.High(3000).Swell(.65f, .2f), .5f),
        new("Graves/Door", -22, .7f,
            () => Iron.Knocked(130, .08f) + Crack(2600, .02f) + .3f * Sine(Line(2900, 2300, .45f) * Wander(30, .03f)).Swell(.45f), .8f),
        new("Graves/Bell", -20, 1.1f,
            () => Bell.Struck(1760, .16f) + .8f * Bell.Struck(1760, .16f).Later(.2f) + .6f * Bell.Struck(1760, .16f).Later(.31f)
                + .4f * Bell.Struck(1760, .2f).Later(.53f), .6f),
        new("Graves/Collapse", -13, 1.4f,
            () => 2.4f * Crack(2000, .08f) + 1.4f * Thump(150, 70, .14f) + 1.5f * Stone.Shaken(Dust(Line(700, 40, 1)).Swell(1, .15f), 230, .015f)
                + .6f * Bell.Struck(1660, .12f).Later(.75f), .8f),
        new("Graves/DishRoar", -14, 1.2f, () => .5f * Iron.Struck(830, .2f) + Voice(Line(150, 105, 1), "aao", 1, 1.4f, 1, .5f).Swell(1.05f, .2f), .6f),
    ];
}
