using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>
/// All that a voice says, made from its throat: danger rises, harm falls, death sinks and ends in silence.
/// A new voice is a <see cref="SoundGroup"/> whose effects are <c>Speech.Creature("Name", (pitch, seconds) => …)</c>.
/// </summary>
internal static class Speech
{
    /// <summary>A throat that sounds at a pitch curve for some time.</summary>
    public delegate Signal Says(Signal pitch, float seconds);

    public static Effect[] Hero(string name, Says say) =>
    [
        new($"Heroes/{name}/Hit", -12, .36f, () => DoubleThud() + 3.2f * Cry(say), Takes: 6),
        new($"Heroes/{name}/Die", -15, 1.5f, () => Uneven(say)(Line(2, .6f, About(1, .15f)), 1.1f).Swell(1.1f, .15f)
            + Sine(Fall(190, 85, .05f)).Hit(.09f).Later(1) * .6f, .6f, 2),
    ];

    /// <summary>The hero's pain sound. No other sound may use it, so that the player always recognises it.</summary>
    private static Signal DoubleThud() =>
        Sine(Fall(390, 135, .025f)).Hit(.05f) * 1.6f + Sine(Fall(310, 100, .025f)).Hit(.065f).Later(.085f) * 1.6f + WhiteNoise.Low(3200).Hit(.016f) * 1.6f;

    public static Effect[] Creature(string name, Says voice)
    {
        var say = Uneven(voice);
        return
        [
            new($"Voices/{name}/Idle", -37, 6, () => Mutter(say), Takes: 2, Loops: true),
            new($"Voices/{name}/Chase", -27, 4.5f, () => Pursue(say), Takes: 2, Loops: true),
            new($"Voices/{name}/WindUp", -16, .5f,
                () => say(Line(1, 2.4f, .46f), .5f).Swell(.5f, .86f) + .9f * WhiteNoise.Band(Line(600, 3100, .46f), 6).Swell(.5f, .88f)),
            new($"Voices/{name}/WindUpShort", -18, .26f,
                () => say(Line(1.2f, 2.4f, .24f), .26f).Swell(.26f, .84f) + .9f * WhiteNoise.Band(Line(800, 3100, .24f), 6).Swell(.26f, .86f), Takes: 2),
            new($"Voices/{name}/Attack", -20, .32f,
                () => .8f * say(Line(1.5f, 1, .25f), .3f).Swell(.3f, .25f) + 1.1f * WhiteNoise.Band(Line(2900, 600, .2f), 1.6f).Swell(.22f, .3f)),
            new($"Voices/{name}/Hit", -22, .26f, () => say(Line(About(2.6f), 1.5f, About(.16f)), .2f).Swell(About(.2f), About(.13f, .6f)), Takes: 4),
            new($"Voices/{name}/Special", -18, 1.3f, () => say(Line(1.9f, 1.3f, 1.1f) * Wander(6, .06f), 1.25f).Swell(1.25f, .3f), .8f, 2),
            new($"Voices/{name}/Die", -20, 1.5f, () => say(Line(2.2f, .6f, 1.1f), 1.15f).Swell(1.15f, .12f) + .35f * Collapse().Later(.95f), .5f),
        ];
    }

    /// <summary>The same voice, a little higher or lower each time it speaks.</summary>
    private static Says Uneven(Says say) => (pitch, seconds) => say(About(1, .1f) * Wander(5, .08f) * pitch, seconds);

    private static Signal Cry(Says say) => Uneven(say)(Line(About(2.2f), 1.3f, About(.28f)), .3f).High(450).Swell(.36f, About(.45f, .2f));

    /// <summary>Two sounds in six seconds; each take begins at its own moment, so that the enemies of a room don't sound in unison.</summary>
    private static Signal Mutter(Says say)
    {
        float start = Dice.Between(.2f, 2);
        return say(Line(.85f, .75f, 1.3f), 1.3f).Swell(1.3f, .35f).Later(start) + .5f * say(.8f, .7f).Swell(.7f).Later(start + Dice.Between(2, 3));
    }

    /// <summary>The cry of an enemy that has seen the hero, at once, as a chase may be short; then breathing.</summary>
    private static Signal Pursue(Says say)
    {
        float breath = Dice.Between(.85f, 1.3f);
        return say(Line(About(1.2f), 1.9f, About(.45f)), .6f).Swell(About(.5f), About(.4f)).Later(Dice.Between(0, .1f))
            + Repeat(4, i => .3f * say(Line(.9f, 1.05f, .35f), .4f).Swell(.4f, .5f).Later(breath + i * .88f));
    }

    private static Signal Collapse() => Sine(Fall(190, 90, .04f)).Hit(.07f) + 1.6f * WhiteNoise.Low(900).Hit(.04f);
}
