using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The machinery of the Station.</summary>
internal sealed class Station() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Station/Chime", -26, 1.6f, () => Notes(.3f, .7f, 880, 587), 2, 1),
        new("Station/Steam", -24, 1.2f, () => WhiteNoise.Band(Fall(5200, 2200, .5f), 1.2f).Swell(1.1f, .15f) + .6f * Thump(150, 80, .1f), 1.2f, 2),
        new("Station/Gate", -22, 4,
            () => Iron.Knocked(190, .12f) + Line(.45f, .1f, 3.6f) * Row(Iron, 610, 700, .025f, .17f, 20).Later(.2f), 1.6f, 1),
        new("Station/Arch", -24, 6.4f,
            () => 1.3f * Stone.Shaken(Dust(600).Swell(5.8f, .3f), 170, .014f) + Thump(130, 70, .16f).Later(5.7f)
                + .5f * Iron.Knocked(260, .1f).Later(5.7f), 1.6f, 2),
        new("Station/ArchOpens", -18, 4.2f,                         // the crystal's light runs round it for 1.5 seconds
            () => Glass.Struck(880, .5f) + .7f * Glass.Struck(1245, .4f) + Click(700) + 1.2f * Stone.Shaken(Dust(700).Swell(1.6f, .85f), 200, .013f)
                + .6f * WhiteNoise.Band(Line(280, 2200, 1.6f), 4).Swell(1.9f, .82f)
                + (1.4f * Thump(140, 65, .2f) + .7f * Notes(.13f, 1.1f, 220, 311, 466, 622)).Later(1.5f), 2.4f, 1),
        new("Station/Lamps", -22, .9f, () => Iron.Knocked(310, .05f) + Thump(140, 75, .12f) + .3f * WhiteNoise.Band(1500, 1).Swell(.7f, .2f), 2, 2),
        new("Station/Lamp", -29, .4f, () => Glass.Knocked(1900, .02f) + WhiteNoise.Low(700).Swell(.3f, .15f), 1.4f, 3),
        new("Station/Bell", -19, 2, () => Bell.Struck(831, .5f) + .7f * Bell.Struck(831, .5f).Later(.22f), 2.2f, 1),
        new("Station/Whistle", -19, 1.8f,
            () => (Sine(587) + .8f * Sine(698) + .7f * Sine(880) + .8f * WhiteNoise.Band(1760, 5)).Swell(1.6f, .2f), 2.4f, 1),
    ];
}
