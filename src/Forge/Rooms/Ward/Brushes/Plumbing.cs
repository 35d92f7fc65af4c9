using System.Numerics;
using static Forge.Canvas;

namespace Forge;

/// <summary>Pipes, gauges, enamel and glass: what the rooms of a hospital are fitted with.</summary>
internal static class Plumbing
{
    public static readonly Page Page = new("Ward");

    /// <summary>Steps of a lying pipe, from its upper edge.</summary>
    public static readonly float[] Shine = [2, 3.4f, 2.4f, 1.3f, .3f];

    /// <summary>The white of tiles and enamel; 5 is its brightest step.</summary>
    public static uint White(float step) => Picture.Mix(Tone("stone", step), Tone("sea", step), .16f);

    /// <summary>A dial in a brass ring. The needle goes from -1 to 1; the last third is red.</summary>
    public static Picture Gauge(int radius, float needle) => Picture.Of(2 * radius + 1, 2 * radius + 1, (x, y) =>
    {
        float away = float.Hypot(x - radius, y - radius), turn = MathF.Atan2(x - radius, radius - y) / 2.2f;
        if (away > radius + .3f) return 0;
        if (away > radius - .6f) return Picture.Solid | Palette.Ink;
        if (away > radius - 1.9f) return Tone("gold", x + y < 2 * radius ? 3.3f : 1.6f);
        if (away < 1 || MathF.Abs(turn - needle) * away < .32f) return Picture.Solid | Palette.Ink;
        return away > radius - 3.4f && turn is > .35f and < 1 ? Tone("red", 3) : Tone("bone", 3.8f);
    });

    public static void Gauge(this Canvas c, int x, int y, int radius, float needle) => c.Lay(Gauge(radius, needle), x - radius, y - radius);

    /// <summary>A red hand wheel, by its hub.</summary>
    public static void Valve(this Canvas c, int x, int y, int radius) => c.Paint(x - radius, y - radius, 2 * radius + 1, 2 * radius + 1, (i, j) =>
    {
        float away = float.Hypot(i - radius, j - radius);
        if (away < 1.2f) return Tone("gold", 3.4f);
        return away <= radius + .3f && (away > radius - 1.5f || i == radius || j == radius) ? Tone("red", j > i ? 3 : 1.9f) : 0;
    });

    /// <summary>An upright pipe with a flange at each end.</summary>
    public static void Riser(this Canvas c, string ramp, int x, int y, int width, int height)
    {
        c.Post(ramp, 2.2f, x, y, width, height);
        foreach (int flange in (int[])[y, y + height - 3]) c.Post(ramp, 2.8f, x - 1, flange, width + 2, 3);
    }

    public static void LyingPipe(this Canvas c, int x, int y, int length) => c.Paint(x, y, length, Shine.Length, (_, j) => Tone("gold", Shine[^(j + 1)]));

    /// <summary>A specimen in lit spirit, by the middle of its foot. The number picks what swims in it.</summary>
    public static void Jar(this Canvas c, int x, int y, int number)
    {
        string[][] specimens =
        [
            [".nnn.", "nr#rn", ".nnn.", "..q..", ".q..."], [".hhh.", "hghgh", "hhghh", ".hgh.", "..g.."], ["h.h.h", "h.h.h", "hhhhh", ".hhh.", ".gg.."],
            ["..OO.", ".O..O", ".O.O.", ".OO..", "..OOO"], [".mmm.", "m#m#m", "mmmmm", ".mlm.", "....."],
        ];
        string spirit = number % 3 == 1 ? "green" : "sea";
        c.Paint(x - 4, y, 9, 9, (i, j) => Glow(spirit, j == 8 ? 1.2f : i == 0 ? 3.6f : i == 8 ? 1.6f : 2.4f));
        c.Post("gold", 2, x - 3, y + 9, 7, 2);
        c.Map(x - 2, y + 1, specimens[number % specimens.Length]);
    }

    /// <summary>Somebody on his back under a sheet, the head to the left and a label on the toe.</summary>
    public static void Sheeted(this Model m, float height) => m.Bone(new Vector3(0, height, 0), 0, 0, 0, () =>
    {
        m.Blend(1.5f, () =>
        {
            m.Box("bone", new(-2, 0, 0), new(22, 1, 10), 1, -.35f);
            m.Ball("bone", new(-18, 6, 0), 5, .05f);
            m.Ball("bone", new(-4, 4, 0), new Vector3(10, 7, 8));
            foreach (int z in (int[])[-4, 4]) m.Limb("bone", new(4, 3, z), new(18, 2, z), 3.6f, 2.4f);
        });
        foreach (int z in (int[])[-4, 4]) m.Ball("ghoul", new(22, 4, z), new Vector3(2, 4.4f, 2.2f), .15f);
        m.Box("gold", new(25, 1, 8), new(1.6f, 2.4f, .4f), .2f, .2f);
    });
}
