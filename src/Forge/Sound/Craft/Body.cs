using static System.MathF;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>One partial of a body, relative to its first: pitch, loudness and decay.</summary>
internal readonly record struct Partial(float Ratio, float Level, float Ring);

/// <summary>A material, described by its partials.</summary>
internal sealed class Body(params Partial[] partials)
{
    public static readonly Body
        Wood = new(new(1, 1, 1), new(2.57f, .6f, .6f), new(4.1f, .4f, .4f), new(6.8f, .25f, .25f)),
        Stone = new(new(1, 1, 1), new(1.83f, .8f, .8f), new(3.4f, .7f, .5f), new(5.7f, .5f, .35f), new(9.1f, .3f, .2f)),
        Iron = new(new(1, .7f, 1), new(1.52f, .6f, 1), new(2.43f, .9f, .9f), new(3.91f, .7f, .7f), new(5.32f, .6f, .6f), new(8.17f, .4f, .4f)),
        Glass = new(new(1, 1, 1), new(2.32f, .8f, .8f), new(4.25f, .7f, .6f), new(6.63f, .5f, .4f), new(9.38f, .4f, .3f)),
        Bone = new(new(1, 1, 1), new(2.76f, .5f, .6f), new(5.4f, .3f, .4f)),
        Bell = new(new(.5f, .5f, 1.6f), new(1, 1, 1), new(1.19f, .5f, .9f), new(1.5f, .3f, .7f), new(2, .6f, .6f), new(2.74f, .3f, .4f), new(4.07f, .2f, .2f)),
        Skin = new(new(1, 1, 1), new(1.59f, .7f, .7f), new(2.14f, .5f, .5f), new(2.3f, .35f, .5f), new(2.65f, .3f, .4f), new(2.92f, .25f, .35f));

    private const float Highest = Rate / 2;                         // Hz; higher partials would fold back as low ones
    private const float Force = 450;                                // makes a thing that is knocked as loud as one that is struck
    private const float Contact = .004f;                            // seconds
    private const float Faded = 10;                                 // rings until nothing is heard any more
    private const float Untidy = .015f;                             // no two pieces of wood ring alike
    private const float ClickFreeRise = 1 / 3000f;                  // seconds

    /// <summary>Returns the sound of one strike, from soft (0) to hard (1).</summary>
    /// <param name="ring">Seconds until the first partial has faded to a third.</param>
    public Signal Struck(float hertz, float ring, float hard = .7f)
    {
        var ratios = partials.Select(p => p.Ratio * (p.Ratio == 1 ? 1 : Dice.Between(1 - Untidy, 1 + Untidy))).ToArray();
        Tone[]? tones = null;
        return new(t =>
        {
            tones ??= [.. partials.Zip(ratios, (p, ratio) => (p, Hertz: hertz * ratio)).Where(x => x.Hertz < Highest)
                .Select(x => new Tone(x.Hertz, x.p.Level * Pow(hard, x.p.Ratio - 1), ring * x.p.Ring, start: t))];
            float sum = 0;
            for (int i = 0; i < tones.Length; i++) sum += tones[i].Next();
            return sum * Min(1, t / ClickFreeRise);
        });
    }

    /// <summary>Returns the sound of one blow on a thing that nobody tuned, such as a door: a burst of noise shakes it.</summary>
    /// <param name="ring">Seconds until the first partial has faded to a third.</param>
    public Signal Knocked(float hertz, float ring, float hard = .7f)
    {
        hertz *= Dice.Between(.85f, 1.2f);
        ring *= Dice.Between(.7f, 1.4f);
        return Untuned().Tapped(hertz, ring, hard);
    }

    /// <summary>The same without chance: several blows on one body are alike.</summary>
    public Signal Tapped(float hertz, float ring, float hard = .7f) =>
        Shaken(Force * ring * WhiteNoise.Low(hertz * 20 * hard).Hit(Contact), hertz, ring).Until(ring * Faded);

    /// <summary>Returns a thing of this material with more partials, and others each time, so that it has no key.</summary>
    public Body Untuned() => new([.. partials.Concat(partials).Select(p => p with { Ratio = p.Ratio * Dice.Between(.75f, 1.35f) })]);

    /// <summary>Lets another sound shake this body: creaking, scraping, rattling.</summary>
    public Signal Shaken(Signal by, float hertz, float ring)
    {
        var modes = partials.Where(p => hertz * p.Ratio < Highest)
            .Select(p => (Filter: new Filter(), Hertz: hertz * p.Ratio, p.Level, Q: Max(1, PI * hertz * p.Ratio * ring * p.Ring))).ToArray();
        return new(t =>
        {
            float input = by.At(t), sum = 0;
            foreach (var (filter, tone, level, q) in modes) sum += filter.Step(input, tone, q).Band * level;
            return sum * 3;
        });
    }
}
