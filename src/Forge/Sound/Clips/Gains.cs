using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of gains and payments: rising notes for a gain, falling notes for a payment.</summary>
internal sealed class Gains() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Gains/Money", -25, .4f,
            () => Iron.Knocked(3100, .05f) + .8f * Iron.Knocked(3700, .06f).Later(.06f) + .6f * Iron.Knocked(3400, .05f).Later(.11f), Takes: 4),
        new("Gains/Evidence", -26, .45f, () => WhiteNoise.Band(Line(1700, 4300, .2f), 1.2f).Swell(.22f) + Notes(.07f, .2f, 880, 1175).Later(.14f), Takes: 3),
        new("Gains/Item", -23, .5f, () => Notes(.055f, .22f, 659, 831, 988, 1319), .3f, 1),
        new("Gains/Equip", -24, .35f, () => Swish(900, 1900, .16f) + Iron.Knocked(1200, .03f).Later(.13f) + .5f * Wood.Knocked(300, .03f).Later(.13f)),
        new("Gains/Drink", -24, .5f, () => Bubble(240, 520, .11f) + Bubble(260, 610, .11f).Later(.14f) + Bubble(290, 740, .12f).Later(.28f)),
        new("Gains/BuyMoney", -23, .5f, () => Iron.Knocked(3100, .05f) + Iron.Knocked(2600, .05f).Later(.08f) + Bell.Struck(1568, .2f).Later(.16f), Takes: 1),
        new("Gains/SellMoney", -23, .5f, () => Bell.Struck(1568, .15f)
            + Iron.Knocked(2700, .05f).Later(.1f) + Iron.Knocked(3300, .06f).Later(.17f) + Iron.Knocked(3600, .06f).Later(.22f), Takes: 1),
        new("Gains/BuyEvidence", -24, .5f,
            () => WhiteNoise.Band(Line(3800, 1700, .2f), 1.2f).Swell(.22f) + Wood.Knocked(180, .04f).Later(.25f) + Crack(2200, .02f).Later(.25f), Takes: 1),
        new("Gains/SellEvidence", -24, .5f, () => WhiteNoise.Band(Line(1700, 3800, .2f), 1.2f).Swell(.22f) + Notes(.06f, .2f, 988, 1319).Later(.22f), Takes: 1),
    ];
}
