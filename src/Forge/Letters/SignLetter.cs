using System.Numerics;

namespace Forge;

/// <summary>
/// The outline of one letter of a painted sign: heavy stems, thin arches and wedge serifs. Places are pixels, x from the left, y up from the base line.
/// </summary>
internal sealed class SignLetter(float width)
{
    /// <summary>Heights of capitals, small letters, the end of tails and the eye of a lidded e.</summary>
    public const float Capital = 36, Small = 25, Tail = -9, EyeLow = 14;

    /// <summary>The breadth of stems and of thin strokes.</summary>
    public const float Stem = 8, Hair = 3;

    private const float Serif = 3.5f, SerifHeight = 5, Overshoot = .8f;
    private const int Samples = 4;                                  // a side, in each pixel

    private readonly List<(bool Adds, Func<Vector2, bool> Holds)> parts = [];

    /// <summary>Pixels from this letter's left edge to the next letter's.</summary>
    public float Width { get; } = width;

    /// <summary>Whether it is higher than an x.</summary>
    public bool IsHigh => Enumerable.Range(0, (int)Width).Any(x => Has(x, (int)Small + 3));

    public bool Has(int x, int y)
    {
        int hits = 0;
        for (int j = 0; j < Samples; j++)
            for (int i = 0; i < Samples; i++)
                if (Holds(new(x + (i + .5f) / Samples, y + (j + .5f) / Samples))) hits++;
        return hits * 2 >= Samples * Samples;
    }

    public SignLetter Box(float left, float low, float right, float high) => Add(at => at.X >= left && at.X < right && at.Y >= low && at.Y < high);

    /// <summary>A convex or hollow polygon, by its corners.</summary>
    public SignLetter Flat(params (float X, float Y)[] corners) => Add(Within(corners));

    public SignLetter Cut(params (float X, float Y)[] corners) => Add(Within(corners), adds: false);

    /// <summary>A round letter: heavy at its sides, thin above and below.</summary>
    public SignLetter Ring(float left, float low, float right, float high, float side = Stem, float cap = Hair)
    {
        var outer = Oval(left, low - Overshoot, right, high + Overshoot);
        var inner = Oval(left + side, low + cap, right - side, high - cap);
        return Add(at => outer(at) && !inner(at));
    }

    /// <summary>The round half of a B: it bulges from a stem to the right.</summary>
    public SignLetter Bowl(float left, float low, float right, float high, float side = Stem, float cap = Hair)
    {
        float middle = MathF.Max(left, right - (high - low) * .62f);
        var outer = Oval(2 * middle - right, low, right, high);
        var inner = Oval(2 * middle - right + side, low + cap, right - side, high - cap);
        return Add(at => at.X >= left && (at.X >= middle ? outer(at) && !inner(at) : at.Y >= low && at.Y < high && (at.Y < low + cap || at.Y >= high - cap)));
    }

    /// <summary>A brush that is led through these points; its radius changes between them.</summary>
    public SignLetter Brush(params (float X, float Y, float Radius)[] points)
    {
        var discs = new List<Vector3>();
        for (int i = 0; i + 1 < points.Length; i++)
        {
            var (before, from, to, after) = (At(i - 1), At(i), At(i + 1), At(i + 2));
            for (float t = 0; t <= 1; t += .04f)
                discs.Add(from + .5f * t * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * from - before - 3 * to + after))));
        }
        return Add(at => discs.Exists(disc => Vector2.DistanceSquared(at, new(disc.X, disc.Y)) < disc.Z * disc.Z));

        Vector3 At(int i) => points[Math.Clamp(i, 0, points.Length - 1)] is var (x, y, radius) ? new(x, y, radius) : default;
    }

    /// <summary>An upright stroke with a wedge to both sides of its foot, and one to the left of its head.</summary>
    public SignLetter Upright(float left, float high, float low = 0, bool hasFoot = true, bool hasHead = true)
    {
        Box(left, low, left + Stem, high);
        if (hasFoot) Foot(left, low);
        if (hasHead) Flat((left - Serif - 1, high), (left + 1, high), (left + 1, high - SerifHeight - 2));
        return this;
    }

    public SignLetter Foot(float left, float low = 0) =>
        Flat((left - Serif, low), (left + Stem + Serif, low), (left + Stem, low + SerifHeight), (left, low + SerifHeight));

    public SignLetter Crown(float left, float high) =>
        Flat((left - Serif, high), (left + Stem + Serif, high), (left + Stem, high - SerifHeight), (left, high - SerifHeight));

    /// <summary>The arch of an n, from one stem to the right edge of the next, with that stem down to the base line.</summary>
    public SignLetter Arch(float left, float right)
    {
        const float spring = Small - 11;
        var outer = Oval(left - 5, 2 * spring - Small - Overshoot, right, Small + Overshoot);
        var inner = Oval(left - 1, 2 * spring - Small + 4, right - Stem, Small - 4);
        Add(at => at.Y >= spring && at.X >= left - 1 && outer(at) && !inner(at));
        return Box(right - Stem, 0, right, spring).Foot(right - Stem);
    }

    /// <summary>The same arch turned over: the foot of a u, from its left edge to the next stem.</summary>
    public SignLetter Cup(float left, float right, float low = 0)
    {
        float spring = low + 11;
        var outer = Oval(left, low - Overshoot, right + 5, 2 * spring - low + Overshoot);
        var inner = Oval(left + Stem, low + 4, right + 1, 2 * spring - low - 4);
        return Add(at => at.Y < spring && at.X < right + 1 && outer(at) && !inner(at));
    }

    /// <summary>The level stroke of a Chinese sign, with a wedge on its right end.</summary>
    public SignLetter Beam(float left, float low, float right)
    {
        const float thick = 3.8f, wedge = 2.6f;
        return Box(left, low, right, low + thick).Flat((right - 7, low + thick - .1f), (right - 3, low + thick + wedge), (right, low + thick - .1f));
    }

    public SignLetter Dot(float x, float y, float radius) => Add(at => MathF.Abs(at.X - x) + MathF.Abs(at.Y - y) < radius * 1.25f
        && Vector2.Distance(at, new(x, y)) < radius);

    /// <summary>A round e whose upper half leaves room for an eye.</summary>
    public SignLetter Eyed(float right)
    {
        const float bar = EyeLow - Hair;
        return Ring(0, 0, right, Small, 6.4f).Cut((14, bar), (right + 4, bar), (right + 4, 6.4f), (21, 5.4f), (14, 8)).Box(5, bar, right - 1, EyeLow);
    }

    private SignLetter Add(Func<Vector2, bool> holds, bool adds = true)
    {
        parts.Add((adds, holds));
        return this;
    }

    private bool Holds(Vector2 at)
    {
        for (int i = parts.Count - 1; i >= 0; i--)
            if (parts[i].Holds(at)) return parts[i].Adds;
        return false;
    }

    private static Func<Vector2, bool> Oval(float left, float low, float right, float high)
    {
        const float fullness = 2.25f;                               // 2 is an ellipse, more is squarer
        Vector2 middle = new((left + right) / 2, (low + high) / 2), half = new(MathF.Max(.01f, (right - left) / 2), MathF.Max(.01f, (high - low) / 2));
        return at => MathF.Pow(MathF.Abs(at.X - middle.X) / half.X, fullness) + MathF.Pow(MathF.Abs(at.Y - middle.Y) / half.Y, fullness) < 1;
    }

    private static Func<Vector2, bool> Within((float X, float Y)[] corners) => at =>
    {
        bool isIn = false;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var (a, b) = (corners[i], corners[j]);
            if (a.Y > at.Y != b.Y > at.Y && at.X < (b.X - a.X) * (at.Y - a.Y) / (b.Y - a.Y) + a.X) isIn = !isIn;
        }
        return isIn;
    };
}
