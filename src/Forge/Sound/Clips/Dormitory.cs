using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The breathing beds, the nurse in her pipe, her desk and her tortoise.</summary>
internal sealed class Dormitory() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Dormitory/Breath", -27, 3.5f, () => Air(500, 900, 1.7f) + Air(700, 280, 1.7f).Later(1.8f) + .12f * Creak(70, 95, .6f).Later(1), .5f, 2),
        new("Dormitory/Pant", -33, .8f, () => Air(1100, 1700, .3f) + Air(1400, 800, .35f).Later(.4f) + .05f * Iron.Knocked(620, .05f).Later(.35f), .2f),
        new("Dormitory/Tuck", -21, 1.5f, () => Swish(1800, 700, .3f) + .7f * Thump(150, 90, .05f).Later(.32f)
            + .5f * Thump(140, 85, .05f).Later(.47f) + .7f * Air(900, 300, .9f).Later(.55f), .2f),
        new("Dormitory/Murmur", -25, 1.2f, () => Repeat(4, Syllable).Band(900, 1.6f), .6f),
        new("Dormitory/Lid", -19, .9f, () => Line(.4f, .7f, .6f) * Row(Wood, 380, 620, .02f, .055f, 11)
            + Wood.Knocked(170, .06f).Later(.66f), .3f, 1),
        new("Dormitory/Plod", -36, .15f, () => Bone.Knocked(900, .01f, .4f) + .6f * Thump(170, 110, .025f), Takes: 4),
    ];

    /// <summary>Breath whose pitch moves between two frequencies.</summary>
    private static Signal Air(float from, float to, float seconds) => WhiteNoise.Band(Line(from, to, seconds) * Wander(7, .08f), 1.8f).Swell(seconds, .45f);

    private static Signal Syllable(int number) =>
        Throat.Voice(Line(270 - number * 14, 245 - number * 16, .22f) * Wander(3, .12f), number % 2 == 0 ? "ue" : "ao", .22f, .8f, .05f, .3f)
            .Swell(.22f, .3f).Later(number * .25f);
}
