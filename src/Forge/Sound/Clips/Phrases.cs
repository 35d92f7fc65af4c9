using static System.MathF;
using static Forge.Sound.Body;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>Building blocks of sound effects. A blow is a click for its force, a body tone for its material, and falling pieces.</summary>
internal static class Phrases
{
    /// <summary>A number that is a little different in each take.</summary>
    public static float About(float value, float spread = .2f) => value * Dice.Between(1 - spread, 1 + spread);

    /// <summary>A dull blow; its tone should end at 70 Hz or above, or small speakers play nothing.</summary>
    public static Signal Thump(float from, float to, float time)
    {
        time = About(time, .3f);
        return Sine(Fall(About(from), About(to, .1f), time * .5f)).Hit(time).Until(time * 10);
    }

    /// <summary>A burst of noise that gets darker as it dies.</summary>
    public static Signal Crack(float bright, float time)
    {
        bright = About(bright, .3f);
        time = About(time, .35f);
        return WhiteNoise.Low(Fall(bright, bright * .08f, time)).Hit(time).Until(time * 10);
    }

    /// <summary>Two small pieces of metal meet: a latch, a cylinder, a switch.</summary>
    public static Signal Click(float hertz) => (Iron.Knocked(hertz, .007f) + .8f * Crack(9000, .002f)).Low(hertz * 2.5f);

    /// <summary>Small clicks that climb: something is about to happen.</summary>
    public static Signal Climbing(float hertz, float step, float gap, int count) =>
        Repeat(count, i => (Iron.Struck(hertz * Pow(step, i), .008f) + 1.6f * Crack(9000, .003f)).Later(i * gap));

    /// <summary>Equal pieces that strike one after another: slats, links, the teeth of a winch.</summary>
    /// <param name="to">The first has <paramref name="from"/> Hz, and each is nearer to this.</param>
    public static Signal Row(Body body, float from, float to, float ring, float gap, int count)
    {
        var piece = body.Untuned();
        return Repeat(count, i => (piece.Tapped(from + (to - from) * i / count, ring) + Crack(5000, .006f)).Later(i * gap));
    }

    /// <summary>Knuckles on a door, three times.</summary>
    public static Signal Knocks(float hertz, float gap)
    {
        var door = Wood.Untuned();
        return Repeat(3, i => (1.4f * door.Tapped(About(hertz, .04f), .018f) + 1.2f * Crack(3600, .008f) + .4f * Thump(hertz, 85, .03f))
            .Later(i * About(gap, .06f)));
    }

    /// <summary>Something heavy of wood comes to rest: a door against its frame, a lid on its edge.</summary>
    public static Signal Bump(float hertz) => Wood.Knocked(hertz, .03f) + Crack(900, .03f) + .5f * Thump(hertz, 75, .04f);

    /// <summary>The sound of something cutting the air.</summary>
    public static Signal Swish(float from, float to, float seconds, float top = .55f) =>
        WhiteNoise.Band(Line(About(from), About(to), seconds) * Wander(30, .1f), 1.8f).Swell(About(seconds, .1f), About(top));

    public static Signal Rising(float from, float to, float seconds) => Sine(Line(from, to, seconds) * Wander(9, .01f)).Swell(seconds, .7f);

    /// <summary>Air that is closed in by water: it sounds at once, rises and dies.</summary>
    public static Signal Bubble(float from, float to, float seconds)
    {
        float pitch = About(1);
        return (Sine(Line(from * pitch, to * pitch, seconds)).Hit(seconds * .3f) + .5f * WhiteNoise.Band(to * 2 * pitch, 1).Hit(.002f)).Until(seconds * 3);
    }

    /// <summary>A drop hits the water, closes in some air, and throws up smaller drops.</summary>
    public static Signal Drop(float hertz) => 1.5f * Crack(6000, .008f) + Bubble(hertz, hertz * 1.6f, .05f).Later(About(.025f, .5f))
        + .3f * Repeat(3, _ => Bubble(hertz * Dice.Between(1.5f, 3), hertz * 3, .02f).Later(Dice.Between(.05f, .16f)));

    /// <summary>Liquid that almost boils: so many bubbles in so many seconds.</summary>
    public static Signal Simmer(int count, float hertz, float seconds, float hiss = .2f) =>
        Repeat(count, _ => Dice.Between(.2f, 1)
            * Bubble(hertz * Dice.Between(.7f, 3), hertz * 3, Dice.Between(.02f, .06f)).Later(Dice.Between(0, seconds - .1f)))
        + hiss * (WhiteNoise.Band(1100, .8f) * Wander(14, .9f)).Swell(seconds);

    /// <summary>A creak, made by a slow sawtooth wave that excites a wooden body.</summary>
    public static Signal Creak(float from, float to, float seconds) =>
        Wood.Untuned().Shaken(Saw(Line(About(from), About(to), seconds) * Wander(7, .3f)).High(900) * Wander(9, .8f).Swell(seconds, .4f), 460, .005f);

    /// <summary>Small bells, one after another.</summary>
    public static Signal Notes(float gap, float ring, params float[] hertz) => Sum(hertz.Select((f, i) => Bell.Struck(f, ring, .35f).Later(i * gap)));

    /// <summary>Fragments that fall, most of them early.</summary>
    public static Signal Pieces(Body body, float hertz, float ring, int count, float spread) => Repeat(count, _ =>
        body.Knocked(hertz * Dice.Between(.6f, 1.8f), ring * Dice.Between(.5f, 1.2f)).Later(spread * Pow(Dice.Unit(), 1.6f)) * Dice.Between(.3f, 1));

    /// <summary>Steps at an uneven pace for almost two seconds.</summary>
    public static Signal Walk(float gap, Func<Signal> step) =>
        Repeat((int)(1.9f / gap), i => step().Later(i * gap + Dice.Between(0, .03f)) * Dice.Between(.7f, 1));

    public static Signal Repeat(int count, Func<int, Signal> part) => Sum(Enumerable.Range(0, count).Select(part));
}
