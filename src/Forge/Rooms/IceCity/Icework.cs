using System.Numerics;
using static Forge.Canvas;

namespace Forge;

/// <summary>What the city in the ice is made of: clear blocks with shapes in them, snow, icicles, stars and cold globes.</summary>
internal static class Icework
{
    public static readonly Page Page = new("IceCity");
    public static readonly Engine.PieceLight Cold = new(4.6f, 0x8cd2ff, 1.05f), Faint = new(3.4f, 0x8cd2ff, .7f);

    /// <summary>Shapes to freeze in: '#' is dark and 'x' an eye.</summary>
    public static readonly Picture
        Fish = Picture.Map("........###.........", "#.....########......", "##..#############...", ".##############x##..", "..##################",
            ".##############.#.#.", "##...##########.....", "#.......##..#......."),
        Hand = Picture.Map("....#..#....", ".#..#..#..#.", ".#..#.##.##.", ".##.#.#..#..", "..#.###.##..", "..#######..#", "..#######.##", "...########.",
            "...######...", "....####....", "....####....", "....####....", "...######...", "...######..."),
        Iceman = Picture.Map(".....####.....", ".....####.....", "...########...", ".#...####...#.", "###..x##x..###", ".##..####..##.", ".##...##...##.",
            ".############.", "...########...", "....######....", "....######....", "....######....", "....######....", "...########...",
            "....##..##....", "....##..##....", "....##..##....", "...###..###..."),
        Coil = Picture.Map("....######......", "..##########....", ".####....####...", "###........###..", "###...###...##..", "###..#...#..##..",
            "###..#..##..##..", ".###..#....##...", ".####..#####....", "..#####.........", "...########.....", ".....###########", "........########"),
        Eye = Picture.Map(".....######.....", "..####....####..", ".##...xxxx...##.", "##...xx##xx...##", "##...xx##xx...##", ".##...xxxx...##.",
            "..####....####..", ".....######....."),
        Penguin = Picture.Map("...###....", "..##x####.", "..####....", ".######...", "####..##..", "###...###.", "###...#.##", "###...#...", ".##...#...",
            ".###.##...", "#######...", "..##.###..");

    public static uint Snow(float step) => Picture.Mix(Tone("blue", step), Tone("stone", step + 1), .45f);

    /// <summary>Below 1 inside a five-armed star; y runs up.</summary>
    public static float InStar(float x, float y, float radius)
    {
        const float Arm = MathF.Tau / 5;
        float turn = MathF.Abs((MathF.Atan2(x, y) + 5.5f * Arm) % Arm - Arm / 2);
        return float.Hypot(x, y) * (MathF.Cos(turn) + 2.5f * MathF.Sin(turn)) / radius;
    }

    /// <summary>A pixel of a block's clear face, counted from its lower left.</summary>
    public static uint Clear(int x, int y, int width, int height, float step, Picture? within = null)
    {
        if (x == 0 || y == height - 1) return Tone("blue", step + 1.1f);
        if (x == width - 1 || y == 0) return Tone("blue", step - .9f);
        int streak = (x - y + height + width) % 29;
        float glint = streak is 3 or 4 or 7 ? .55f : 0, depth = Math.Min(Math.Min(x, width - x), Math.Min(y, height - y)) / 7f;
        uint ice = Tone("blue", step + .35f - MathF.Min(depth, 1) * .55f + glint + (Noise.Smooth(x / 5f, y / 7f, width) > .62f ? .2f : 0));
        uint shape = within?[x - (width - within.Width) / 2, (height + within.Height) / 2 - 1 - y] ?? 0;
        return shape == 0 ? ice : shape == (Picture.Solid | Palette.Ink) ? Picture.Mix(ice, Palette.Of("blue", 0), .72f - glint * .4f) : Tone("gold", 3.4f);
    }

    /// <summary>A burning globe in the claws of its stand, by its middle.</summary>
    public static void ClawedGlobe(this Canvas c, int y)
    {
        c.Globe(0, y, 7, "blue");
        c.Map(-7, y - 8, "3............2", "33..........22", ".33...33...22.", "..3333332222..", "....333222....");
    }

    public static void Ice(this Canvas c, int x, int y, int width, int height, int depth, Picture? within = null)
    {
        c.Box("blue", 0, x - 1, y - 1, width + 2, height + depth + 2);
        c.Paint(x, y, width, height, (i, j) => Clear(i, j, width, height, 2.6f, within));
        c.Paint(x, y + height, width, depth, (i, j) => Snow(Noise.Smooth((x + i) / 5f, j / 2f, y) > .62f ? 3.2f : 3.7f));
    }

    /// <summary>A ledge of snow with icicles, by its lower left.</summary>
    public static void Eaves(this Canvas c, int x, int y, int width, int longest = 8) => c.Paint(x, y - longest, width, longest + 4, (i, j) =>
    {
        if (j >= longest) return j == longest + 3 && Noise.Smooth((x + i) / 5f, 0, 3) < .5f ? 0 : Snow(j == longest ? 3.2f : 4);
        float length = Noise.At((i + 1) / 3, x, y) * longest * (i % 3 == 0 ? 1 : i % 3 == 1 ? .5f : 0);
        return longest - j <= length ? Tone("blue", i % 3 == 0 ? 4 : 3) : 0;
    });

    /// <summary>A star with one lit side on each arm, by its middle.</summary>
    public static void Star(this Canvas c, int x, int y, int radius, string ramp, float step, bool glows = false) =>
        c.Paint(x - radius, y - radius, 2 * radius + 1, 2 * radius + 1, (i, j) =>
        {
            if (InStar(i - radius, j - radius, radius + .5f) > 1) return 0;
            float shade = step - (MathF.Sin(5 * MathF.Atan2(i - radius, j - radius)) > 0 && radius > 4 ? .8f : 0);
            return glows ? Glow(ramp, shade) : Tone(ramp, shade);
        });

    public static void Flutes(this Canvas c, int x, int y, int width, int height) =>
        c.Paint(x, y, width, height, (i, _) => Tone("blue", 3.5f - 1.4f * i / width - (i % 3 == 2 ? 1 : 0)));

    /// <summary>The inside of an opening with a pointed head, by the middle of its foot; asks with the distance from its edge.</summary>
    public static void Gabled(this Canvas c, int x, int y, int half, int height, Func<int, int, float, uint> pixel) =>
        c.Paint(x - half, y, 2 * half, height, (i, j) =>
        {
            float across = MathF.Abs(i - half + .5f), inside = MathF.Min(half - across, (height - j - across * .7f) * .8f);
            return inside > 0 ? pixel(i - half, j, inside) : 0;
        });

    /// <summary>A niche with a bright frame.</summary>
    public static void Recess(this Canvas c, int x, int y, int half, int height, string back = "blue") => c.Gabled(x, y, half, height, (i, j, inside) =>
        inside < 3 || j < 2 ? Tone("blue", i < 0 ? 3.8f : 3) : Tone(back, inside < 5 ? .2f : 1.3f - j * .8f / height));

    public static void BrassJar(this Canvas c, int x, int y)
    {
        c.Post("gold", 2.1f, x - 4, y, 8, 9);
        c.Post("gold", 1.4f, x - 3, y + 9, 6, 2);
        c.Box("bone", 3, x - 3, y + 1, 4, 2);
        c.Paint(x - 2, y + 5, 2, 2, (_, _) => Glow("sea", 4));
    }

    /// <summary>One of the townsfolk: a ribbed barrel on five feet, with folded wings and a star for a head. At size 1 it is 46 pixels high.</summary>
    public static void Citizen(this Canvas c, int x, int y, float size, string ramp)
    {
        c.Sculpt(x, y, m => m.Bone(Matrix4x4.CreateScale(size), () =>
        {
            m.Cone(ramp, new(0, 14, 0), 8, 4, 9, ripple: 1, folds: 5, lit: .2f);
            m.Cone(ramp, new(0, 30, 0), 8, 9, 3.5f, ripple: 1, folds: 5, lit: .2f);
            foreach (int side in Growths.Sides)
            {
                m.Limb(ramp, new(side * 2, 7, 2), new(side * 7, 1, 7), 2.4f, 1.3f, .15f);
                m.Limb(ramp, new(side * 3, 7, 0), new(side * 12, 1, 0), 2.4f, 1.3f, .1f);
                for (int rib = 0; rib < 4; rib++) m.Limb(ramp, new(side * 6, 22, -3), new(side * (12 + rib * 2.6f), 44 - rib * 7, -4), 2.4f, 1, .05f);
            }
        }), Caster.ActorSlant);
        int head = y + (int)(41 * size);
        c.Star(x, head, (int)(10 * size), ramp, 3.8f);
        c.Globe(x, head, 2, "sea");
    }
}
