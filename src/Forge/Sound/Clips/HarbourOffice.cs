using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>Dagon at his counter, the waters of his office, and the navy.</summary>
internal sealed class HarbourOffice() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Dagon/Stamp", -21, .7f, () => Stamp(1), 1.6f, 2),
        new("Dagon/Closed", -10, 2.6f, () => Stamp(2.4f) + .5f * Bell.Struck(147, 1.1f, .6f), 3, 1),
        new("Dagon/Snore", -28, 1.8f,
            () => Voice(Line(30, 38, 1), "uoa", 1.1f, 2.4f, .9f, .5f).Swell(1.1f, .7f) + Bubbles(9, 220, .7f).Later(1) * .3f, 1.6f, 2),
        new("Dagon/Roar", -11, 1.9f,
            () => Voice(Fall(62, 36, .8f) * Wander(9, .08f), "oaaou", 1.7f, 2.1f, 1, .45f).Swell(1.7f, .2f).Drive(2) + .3f * Bubbles(22, 200, 1.5f), 2.4f, 2),
        new("Dagon/Summons", -16, 1.8f,
            () => Voice(Line(36, 50, 1.2f), "uoe", 1.2f, 2.3f, .8f, .3f).Swell(1.2f, .6f) + .4f * Bell.Struck(1320, .4f).Later(1), 2, 1),
        new("Dagon/Sinks", -13, 3.4f,
            () => Voice(Line(52, 24, 3) * Wander(6, .08f), "aaouu", 3, 2.4f, .9f, .4f).Swell(3, .2f).Low(Fall(2600, 200, 1.4f))
                + .4f * Bubbles(40, 160, 2).Later(1.1f), 2.6f, 1),
        new("Dagon/Pour", -30, 5, () => WhiteNoise.Band(1500 * Wander(5, .2f), .6f) * Wander(7, .3f) + Dust(260).Band(900, 5), Takes: 1, Blend: 1),
        new("Dagon/Dry", -18, 1.8f, () => .5f * Iron.Shaken(Dust(90).Swell(.4f), 410, .04f) + Iron.Knocked(150, .12f).Later(.4f) + Wash(.3f) * .6f
            + .3f * Bubbles(6, 900, 1).Later(.7f), 1, 1),
        new("Dagon/Dome", -19, 2, () => WhiteNoise.Band(Line(2200, 500, 1.8f), 1).Swell(1.9f, .3f) + .4f * Bubbles(26, 500, 1.7f), 1, 1),
        new("Dagon/Radio", -23, 1.3f, () => .5f * Crack(6000, .03f) + Repeat(5, Syllable).Drive(3).Band(1400, 1.4f).Later(.08f)
            + .12f * WhiteNoise.Band(2600, .8f).Swell(1.2f) + .15f * Sine(1100).Swell(.1f).Later(1.1f), .2f),
        new("Dagon/Sonar", -20, 4, () => Repeat(3, i => (.4f + i * .3f) * Sine(1046).Hit(.3f).Later(i * 1.25f)), 3, 1),
        new("Dagon/Surfaces", -15, 1.8f, () => WhiteNoise.Low(Line(400, 3600, .7f)).Swell(1.3f, .5f) + .3f * Bubbles(20, 260, .8f)
            + .5f * Saw(Fall(110, 233, .12f)).Band(900, 1.5f).Swell(.6f, .7f).Later(1), 1.6f, 1),
        new("Dagon/Gun", -9, 2.6f, () => 2 * Crack(7000, .1f) + 1.6f * Thump(150, 60, .5f) + 2.4f * WhiteNoise.Low(Fall(1600, 130, .5f)).Hit(.8f)
            + .3f * Pieces(Bone, 900, .03f, 14, 1).Later(.4f), 2.6f, 1),
        new("Dagon/Splash", -14, 2, () => Thump(120, 70, .2f) + 1.5f * Wash(.55f) + .3f * Bubbles(24, 400, 1.3f).Later(.4f), 2, 1),
    ];

    /// <summary>Wood on wood, with paper between.</summary>
    private static Signal Stamp(float weight) =>
        Thump(150, 75, .07f * weight) + Wood.Knocked(130 / MathF.Sqrt(weight), .04f * weight) + 1.5f * Crack(2400, .02f * weight);

    private static Signal Wash(float seconds) => WhiteNoise.Low(Fall(5000, 700, seconds)).Hit(seconds);

    private static Signal Bubbles(int count, float hertz, float spread) => Repeat(count, _ =>
    {
        float pitch = hertz * Dice.Between(.7f, 1.8f);
        return Bubble(pitch, pitch * 1.7f, .07f).Later(Dice.Between(0, spread));
    });

    private static Signal Syllable(int number) =>
        Voice(Dice.Between(115, 150), number % 2 == 0 ? "ae" : "oi", .17f, 1, .3f, .1f).Swell(.17f, .3f).Later(number * .19f);
}
