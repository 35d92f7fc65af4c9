namespace Engine;

/// <summary>
/// Draws particles as the puffs of one cloud: the dark sides of all, then their bodies, then light on the upper ones, so that none stands by itself.
/// A puff doesn't fade: it shrinks and breaks up. The slowest are the largest.
/// </summary>
/// <param name="widest">The diameter of the largest puffs, in pixels; odd, at most <see cref="Widest"/>.</param>
/// <param name="narrowest">The diameter of the smallest ones.</param>
public sealed record Cloud(Color shade, Color body, Color light, int widest, int narrowest)
{
    public const int Widest = 25, Narrowest = 3, Tones = 3;

    /// <summary>Lit puffs that are smaller than this would look like pebbles, in pixels of their light.</summary>
    private const float LeastLight = 6;

    /// <summary>From one share of a puff's life on, its diameters in each tone, as shares of the full one. 0 is left out.</summary>
    private static readonly (float From, float[] Sizes, bool IsTorn)[] ages =
    [
        (.86f, [.5f, 0, 0], true), (.7f, [.8f, 0, 0], true), (.54f, [.95f, .6f, 0], true), (.4f, [.9f, .7f, .4f], false),
        (.08f, [1, .8f, .55f], false), (0, [.75f, .6f, 0], false),
    ];

    // the sprites by half their diameter
    private static readonly string[] whole = Names("Puff"), torn = Names("PuffTorn");

    public Color ColorOf(int tone) => tone switch { 0 => shade, 1 => body, _ => light };

    /// <summary>Returns the sprite of a puff in one of the tones, or null, and how far it is shifted towards the light, in pixels.</summary>
    public (SpriteData? Picture, int Shift) Draw(in Particles.Mote puff, int tone)
    {
        int now = 0;
        while (puff.spent < ages[now].From) now++;
        var (_, sizes, isTorn) = ages[now];
        float full = narrowest + (widest - narrowest) * puff.size, size = full * sizes[tone];
        return (size < (tone == Tones - 1 ? LeastLight : Narrowest) ? null : Sprites.Find((isTorn ? torn : whole)[(int)size / 2]), (int)(full * tone * .1f));
    }

    private static string[] Names(string name) => [.. Enumerable.Range(0, Widest / 2 + 1).Select(half => $"Effects/{name}_{half * 2 + 1}")];
}
