using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The hero's steps, heel then sole, and whole walks of the foes: one clip for the two seconds that an idle walk lasts.</summary>
internal sealed class Steps() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Steps/Wood", -33, .18f,
            () => Step(.08f, b => 1.2f * Wood.Knocked(180 * b, .016f) + .9f * Crack(900 * b, .01f) + .2f * Thump(130 * b, 80, .02f)), Takes: 8),
        new("Steps/Stone", -34, .18f, () => Step(.07f, b => .5f * Crack(5000 * b, .003f) + 1.5f * Crack(500 * b, .014f)), Takes: 8),
        new("Steps/Earth", -35, .2f, () => Step(.02f, b => 1.6f * Crack(500 * b, .022f) + .2f * Dust(1500).Band(2200 * b, .8f).Swell(.07f, .3f)), Takes: 8),
        new("Steps/Metal", -34, .3f,
            () => Step(.1f, b => .6f * Iron.Knocked(110 * b, .02f) + .4f * Iron.Knocked(250 * b, .025f) + Crack(900 * b, .02f)), .35f, 8),
        new("Steps/Carpet", -38, .18f, () => Step(.015f, b => 1.5f * Crack(420 * b, .025f) + .06f * WhiteNoise.Band(1500 * b, 1).Hit(.02f)), Takes: 8),
        new("Steps/Water", -32, .3f, () =>
            Step(.03f, b => 1.6f * Crack(500 * b, .03f) + .8f * WhiteNoise.Band(1100 * b, .6f).Hit(.045f) + .3f * Dust(900).Band(2600 * b, 1).Swell(.12f, .3f))
            + .25f * Repeat(4, _ => Bubble(Dice.Between(450, 1100), 1500, .04f).Later(Dice.Between(.04f, .22f))), Takes: 8),

        new("Walks/Feet", -36, 2, () => Walk(.47f, () => Step(.07f, b => .4f * Wood.Knocked(150 * b, .014f) + 1.4f * Crack(600 * b, .014f)))),
        new("Walks/Claws", -36, 2, () => Walk(.24f, () => .6f * Stone.Knocked(1400, .006f) + Crack(3600, .006f) + .4f * Crack(700, .012f))),
        new("Walks/Heavy", -30, 2, () => Walk(.66f,
            () => Step(.05f, b => .7f * Thump(150, 70, .06f) + 1.6f * Crack(600 * b, .04f) + .5f * Stone.Knocked(180 * b, .015f)))),
        new("Walks/Slither", -36, 2, () => WhiteNoise.Band(About(900) * Wander(5, .3f), 1.5f) * Tremble(About(2.2f), 1).Swell(2, .5f)
            + .1f * Dust(60).Band(2600, 1).Swell(2, .5f)),
    ];

    /// <summary>
    /// The heel comes down, then the sole, which is softer, or a run would limp. Each step has a pace and a brightness of its own, which the touch gets.
    /// </summary>
    /// <param name="scuff">How loudly grains crackle below the shoe.</param>
    private static Signal Step(float scuff, Func<float, Signal> touch)
    {
        float bright = About(1, .3f);
        return Touch(bright) + Dice.Between(.2f, .5f) * Touch(bright * Dice.Between(.9f, 1.5f)).Later(Dice.Between(.05f, .1f));

        Signal Touch(float b) => touch(b) + scuff * Dust(2500).Band(3200 * b, 1).Hit(.025f);
    }
}
