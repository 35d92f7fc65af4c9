using static Forge.Canvas;

namespace Forge;

/// <summary>Painted parts that the furniture of several vaults shares. Unless a part says otherwise, it is placed by its lower left corner.</summary>
internal static class Stonework
{
    private const uint Ink = Picture.Solid | Palette.Ink;

    /// <summary>A round-headed recess in a frame of dressed stones, by the middle of its sill.</summary>
    public static void Niche(this Canvas c, int x, int y, int width, int height, string frame = "stone", string back = "stone")
    {
        float half = width / 2f, spring = height - half;
        c.Paint(x - width / 2, y, width, height, (i, j) =>
        {
            float across = i + .5f - half, inside = half - float.Hypot(across, MathF.Max(0, j - spring));
            bool isJoint = (j < spring ? j : (int)(MathF.Atan2(j - spring, across) * half)) % 8 == 7;
            if (inside < 0) return 0;
            return inside < 4 ? Tone(frame, isJoint ? 1.4f : inside < 1.2f ? 3.6f : 2.8f) : inside < 6 ? Ink : Tone(back, .9f - .7f * j / height);
        });
        c.Panel(frame, 3.2f, x - width / 2, y - 2, width, 3);
    }

    /// <summary>A chest of stone with a plinth, a row of blind arches and a lid that juts out.</summary>
    public static void Tomb(this Canvas c, string ramp, int x, int y, int width, int height, int depth)
    {
        c.Panel(ramp, 2.3f, x, y, width, 3);
        c.Paint(x + 2, y + 3, width - 4, height - 6, (i, j) =>
            Tone(ramp, j == height - 7 || j > 0 && Math.Abs((i + 1) % 8 - 4) < Math.Min(3, height - 8 - j) ? .7f : 2.1f));
        c.Panel(ramp, 2.3f, x, y + height - 3, width, 3);
        c.Panel(ramp, 2.9f, x, y + height, width, depth);
    }

    /// <summary>A six-sided coffin that lies with its head to the left.</summary>
    public static void Coffin(this Canvas c, string ramp, float step, int x, int y, int length, bool isOpen = false)
    {
        const int Side = 8, Half = 8;
        c.Paint(x, y - 1, length, Side + 2 * Half + 2, (i, j) =>
        {
            float half = Shoulder(i / (length - 1f)) * Half;
            float across = j - 1 - Side - Half + .5f;
            float inside = MathF.Min(half - MathF.Abs(across), Math.Min(i, length - 1 - i));
            if (across > half + 1 || across < -half - Side - 1) return 0;
            if (across > half || across < -half - Side) return Ink;
            if (across < -half)
                return i % 14 is > 5 and < 10 && (int)(-across - half) == 4 ? Tone("gold", 2.6f) : Tone(ramp, step - (across > -half - 1.5f ? 1.7f : .9f));
            if (inside < 1.5f) return Tone(ramp, step + 1);
            if (isOpen) return Tone("red", across > half - 4 ? 0 : 1.2f);
            bool isCross = MathF.Abs(across) < 1 && i > 7 && i < length * .6f || i is 13 or 14 && MathF.Abs(across) < 4;
            return isCross ? Tone("bone", 2.6f) : Tone(ramp, step + (Noise.Smooth(i / 9f, j, x) > .65f ? -.35f : 0));
        });
    }

    /// <summary>A coffin that stands on its foot end, by the middle of that end.</summary>
    public static void StandingCoffin(this Canvas c, string ramp, float step, int x, int y, int height, bool isOpen = false) =>
        c.Paint(x - 13, y, 26, height, (i, j) =>
        {
            float across = MathF.Abs(i - 12.5f), inside = MathF.Min(Shoulder(1 - j / (height - 1f)) * 13 - across, Math.Min(j, height - 1 - j));
            if (inside < 0) return 0;
            if (inside < 3) return inside < 1 ? Ink : Tone(ramp, step + (i < 13 ? 1 : -.8f));
            if (isOpen) return Tone("red", inside < 5 ? 0 : 1);
            bool isCross = across < 1 && j > height * .35f && j < height - 8 || (height - j) / 2 == 8 && across < 6;
            return isCross ? Tone("bone", 2.6f) : Tone(ramp, step + (Noise.Smooth(i, j / 9f, x + 99) > .65f ? -.35f : 0));
        });

    /// <summary>A skull of 9 x 9, by the middle of its jaw.</summary>
    public static void Skull(this Canvas c, int x, int y) => c.Lay(Remains.Skull, x - 4, y);

    /// <summary>A skeleton without arms, 40 pixels high, by the point between its feet.</summary>
    public static void Skeleton(this Canvas c, int x, int y)
    {
        c.Box("bone", 2.2f, x, y + 16, 1, 16);
        for (int rib = 0; rib < 4; rib++) c.Box("bone", 3, x - 5 + rib / 2, y + 29 - rib * 2, 11 - rib / 2 * 2, 1);
        c.Map(x - 4, y + 15, "nnm.m.nml", ".nmmmmml.", "..ml.ml..");
        foreach (int side in Growths.Sides)
        {
            c.Line("bone", 2.8f, x + side * 3, y + 14, x + side * 2, y + 1);
            c.Box("bone", 3.2f, x + side * 3 - 1, y + 8, 2, 2);
            c.Box("bone", 2.6f, x + side * 3 - 1, y, 3, 1);
        }
        c.Skull(x, y + 31);
    }

    /// <summary>A long bone with a knuckle at each end.</summary>
    public static void LongBone(this Canvas c, int x, int y, int toX, int toY)
    {
        c.Line("bone", 1, x, y - 1, toX, toY - 1, 2);
        c.Line("bone", 2.8f, x, y, toX, toY, 2);
        c.Oval("bone", 3, x + 1, y + 1, 2, 2);
        c.Oval("bone", 3, toX + 1, toY + 1, 2, 2);
    }

    public static void Chain(this Canvas c, int x, int y, int toX, int toY)
    {
        int links = Math.Max(Math.Abs(toX - x), Math.Abs(toY - y)) / 2;
        for (int i = 0; i <= links; i++) c.Box("stone", i % 2 == 0 ? 4 : 2.2f, x + (toX - x) * i / links, y + (toY - y) * i / links, 2, 2);
    }

    public static void Bars(this Canvas c, int x, int y, int width, int height) => c.Paint(x, y, width, height, (i, j) =>
        i % 5 == 0 ? Tone("stone", j > height - 3 ? 4.4f : 3.2f) : j == 3 || j == height - 6 ? Tone("stone", 2.6f) : 0);

    /// <summary>Lines of letters too small to read.</summary>
    public static void Inscription(this Canvas c, string ramp, float step, int x, int y, int width, int lines) =>
        c.Paint(x, y, width, lines * 3, (i, j) => j % 3 == 0 && Noise.At(x + i, y + j, 5) > .25f ? Tone(ramp, step) : 0);

    /// <summary>Burning candles of unequal height in a run of wax.</summary>
    public static void Tapers(this Canvas c, int x, int y, int count)
    {
        for (int i = 0; i < count; i++)
        {
            int at = x + i * 5, height = 3 + (int)(Noise.At(at, y, 2) * 7);
            c.Oval("bone", 2.4f, at + 1, y, 3, 2);
            c.Post("bone", 2.4f, at, y, 3, height);
            c.Fire(at + 2, y + height + 1, 4, 7);
        }
    }

    /// <summary>An iron bowl of fire, by the point it rests on.</summary>
    public static void FireBowl(this Canvas c, int x, int y)
    {
        c.Paint(x - 8, y, 16, 6, (i, j) => Math.Min(i, 15 - i) < 5 - j ? 0 : Tone("gold", j == 5 ? 2.6f : 1.8f - i * .08f));
        c.Fire(x, y + 6, 12, 16);
    }

    /// <summary>Half a coffin's width, from its head at 0 to its foot at 1.</summary>
    public static float Shoulder(float along) => along < .26f ? float.Lerp(.55f, 1, along / .26f) : float.Lerp(1, .48f, (along - .26f) / .74f);
}
