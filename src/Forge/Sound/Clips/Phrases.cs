using static System.MathF;
using static Forge.Sound.Body;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Building blocks of sound effects. A blow is a click for its force, a body tone for its material, and falling pieces.</summary>
internal static class Phrases
{
    /// <summary>A dull blow; its tone should end at 70 Hz or above, or small speakers play nothing.</summary>
    public static Signal Thump(float from, float to, float time) => Sine(Fall(from, to, time * .5f)).Hit(time);

    /// <summary>A burst of noise that gets darker as it dies.</summary>
    public static Signal Crack(float bright, float time) => WhiteNoise.Low(Fall(bright, bright * .08f, time)).Hit(time);

    /// <summary>The sound of something cutting the air.</summary>
    public static Signal Swish(float from, float to, float seconds, float top = .55f) =>
        WhiteNoise.Band(Line(from, to, seconds) * Wander(30, .1f), 1.8f).Swell(seconds, top);

    public static Signal Rising(float from, float to, float seconds) => Sine(Line(from, to, seconds) * Wander(9, .01f)).Swell(seconds, .7f);

    public static Signal Bubble(float from, float to, float seconds) => Sine(Line(from, to, seconds)).Swell(seconds, .3f);

    /// <summary>A creak, made by a slow sawtooth wave that excites a wooden body.</summary>
    public static Signal Creak(float from, float to, float seconds) =>
        Wood.Shaken(Saw(Line(from, to, seconds) * Wander(7, .3f)).High(900) * Wander(9, .8f).Swell(seconds, .4f), 460, .012f);

    /// <summary>Small bells, one after another.</summary>
    public static Signal Notes(float gap, float ring, params float[] hertz) => Sum(hertz.Select((f, i) => Bell.Struck(f, ring, .35f).Later(i * gap)));

    /// <summary>Fragments that fall, most of them early.</summary>
    public static Signal Pieces(Body body, float hertz, float ring, int count, float spread) => Repeat(count, _ =>
        body.Struck(hertz * Dice.Between(.6f, 1.8f), ring * Dice.Between(.5f, 1.2f)).Later(spread * Pow(Dice.Unit(), 1.6f)) * Dice.Between(.3f, 1));

    /// <summary>Steps at an uneven pace for almost two seconds.</summary>
    public static Signal Walk(float gap, Func<Signal> step) =>
        Repeat((int)(1.9f / gap), i => step().Later(i * gap + Dice.Between(0, .03f)) * Dice.Between(.7f, 1));

    public static Signal Repeat(int count, Func<int, Signal> part) => Sum(Enumerable.Range(0, count).Select(part));
}
