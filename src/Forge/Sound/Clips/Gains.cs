using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Sounds of gains and payments: rising notes for a gain, falling notes for a payment.</summary>
internal sealed class Gains() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Gains/Money", -25, .4f, () => Coins(3100, 3700, 3400), Takes: 8),
        new("Gains/Evidence", -26, .45f, () => WhiteNoise.Band(Line(1700, 4300, .2f), 1.2f).Swell(.22f) + Notes(.07f, .2f, 880, 1175).Later(.14f), Takes: 3),
        new("Gains/Item", -23, .5f, () => Notes(.055f, .22f, 659, 831, 988, 1319), .3f, 1),
        new("Gains/Equip", -24, .35f, () => Swish(900, 1900, .16f) + Click(1200).Later(About(.13f)) + .5f * Wood.Knocked(300, .015f).Later(.13f), Takes: 4),
        new("Gains/Drink", -24, .5f, () => Repeat(3, i => (Bubble(220 + i * 30, 520 + i * 110, .12f) + .6f * Thump(170, 100, .03f)
            + 1.6f * WhiteNoise.Band(900 + i * 150, 1).Swell(.07f, .3f)).Later(About(.02f + i * .14f, .1f))), Takes: 4),
        new("Gains/BuyMoney", -23, .5f, () => Coins(3100, 2600) + Bell.Struck(1568, .2f).Later(.16f), Takes: 1),
        new("Gains/SellMoney", -23, .5f, () => Bell.Struck(1568, .15f) + Coins(2700, 3300, 3600).Later(.1f), Takes: 1),
        new("Gains/BuyEvidence", -24, .5f,
            () => WhiteNoise.Band(Line(3800, 1700, .2f), 1.2f).Swell(.22f) + (Wood.Knocked(180, .04f) + Crack(2200, .02f)).Later(.2f), Takes: 1),
        new("Gains/SellEvidence", -24, .5f, () => WhiteNoise.Band(Line(1700, 3800, .2f), 1.2f).Swell(.22f) + Notes(.06f, .2f, 988, 1319).Later(.22f), Takes: 1),
    ];

    /// <summary>Coins that fall on each other.</summary>
    private static Signal Coins(params float[] hertz)
    {
        float size = About(1, .08f);
        return Sum(hertz.Select((f, i) =>
            (1 - i * .2f) * (Iron.Struck(f * size, .05f) + .4f * Iron.Knocked(f * size, .03f) + .7f * Crack(12000, .002f)).Later(i * About(.06f, .4f))));
    }
}
