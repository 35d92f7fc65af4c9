using System.Numerics;
using static Forge.Canvas;

namespace Forge;

/// <summary>Sand, sandstone and the pictures cut into it.</summary>
internal static class Sandwork
{
    public const int SignCell = 8;                                  // pixels

    public static readonly Page Page = new("Desert");

    private static readonly Picture[] Signs =
    [
        Picture.Map(".###.", "#.#.#", ".###.", "..#..", ".#.##"), Picture.Map(".###.", ".#.#.", "#####", "..#..", "..#.."),
        Picture.Map("#.#.#", ".#.#.", ".....", "#.#.#", ".#.#."), Picture.Map("##...", ".###.", ".####", "..#..", ".##.."),
        Picture.Map("...##", "..#..", "...#.", "#..#.", ".##.."), Picture.Map(".###.", "#####", ".###.", "#.#.#", "#.#.#"),
        Picture.Map("..#..", ".###.", "#####", ".....", "#####"),
    ];

    private static readonly Picture Body = Picture.Map(
        ".wwwwww....g.", "ggIIIIggg.gg.", "g.gggg..ggg..", "g.gggg.......", "g..gg........", "g.nnnn.......", "..nnnnn......", "..nnnnnn.....",
        "..nnnnnnn....", "..g...g......", "..g....g.....", ".g.....g.....", ".g......g....", ".ggg....ggg..");

    private static readonly Picture[] Heads =
    [
        Picture.Map("..1.1....", "..111....", ".S1w1111.", ".S1111...", ".SS11...."),
        Picture.Map("..SSSS...", ".SSggg...", ".SSg#gg..", ".SSggg...", ".SS.g...."),
        Picture.Map("..III....", ".IIIII...", ".IIIwI...", "..IIIII..", "..II.I.I."),
        Picture.Map("...rr....", "..TTTT...", ".TTT#Tww.", ".TTTTT.w.", ".TTTT...."),
    ];

    /// <summary>Step 1 is the floor, 3 a crest in the light.</summary>
    public static uint Sand(float step) => Picture.Mix(Tone("gold", step), Tone("coat", step + 1), .56f);

    public static uint Sandstone(float step) => Picture.Mix(Tone("wood", step), Tone("bone", step - 1.6f), .3f);

    /// <summary>Whether a pixel of a field of signs is cut; y counts downwards.</summary>
    public static bool IsCut(int x, int y, int seed = 0) =>
        Signs[(int)(Noise.At(x / SignCell, y / SignCell, seed) * Signs.Length)][x % SignCell - 1, y % SignCell - 1] != 0;

    /// <summary>A painted figure of a procession, 13 x 19.</summary>
    public static Picture Walker(int number)
    {
        var head = Heads[number % Heads.Length];
        return Picture.Of(Body.Width, head.Height + Body.Height, (x, y) => y < head.Height ? head[x, y] : Body[x, y - head.Height]);
    }

    /// <summary>A dressed stone with signs on its front.</summary>
    public static void Ashlar(this Canvas c, int x, int y, int width, int height, int depth, int seed)
    {
        c.Paint(x - 1, y - 1, width + 2, height + depth + 2, (_, _) => Tone("wood", .6f));
        c.Paint(x, y, width, height + depth, (i, j) =>
        {
            float grain = Noise.Cloud((x + i) / 5f + 20, (y + j) / 3f + 20, seed) * .6f;
            if (j >= height) return Sandstone(3.9f + grain);
            bool isCut = i > 1 && i < width - 2 && j > 1 && j < height - 1 && IsCut(i - 2, height - 2 - j, seed);
            return Sandstone(isCut || j == 0 || i == width - 1 ? 1.9f : i == 0 ? 3.8f : 2.9f + grain);
        });
    }

    /// <summary>A needle with a gilt point, by the middle of its foot.</summary>
    public static void Obelisk(this Canvas c, int x, int y, int half, int height)
    {
        int point = half + 2;
        c.Paint(x - half, y, 2 * half, height, (i, j) =>
        {
            float across = i - half + .5f, reach = MathF.Min(half * (1 - .3f * j / height), (height - j) * half * .75f / point), side = reach * .5f;
            if (MathF.Abs(across) > reach) return 0;
            if (j >= height - point) return Tone("gold", across > 0 ? 2.1f : 3.5f);
            int field = half > 9 ? 2 * SignCell : SignCell, column = (int)MathF.Floor(across + field / 2 + half / 5);
            bool isCut = column >= 0 && column < field && IsCut(column, height - j, half);
            return Sandstone(across > side ? 2.1f : isCut ? 1.8f : across < 1 - reach ? 4.4f : 3.4f + Noise.Smooth(i / 3f, j / 5f, 2) * .5f);
        });
    }

    /// <summary>Sand that lies against something, by the middle of its foot.</summary>
    public static void Drift(this Canvas c, int x, int y, int half, int height) => c.Paint(x - half, y, 2 * half, height, (i, j) =>
    {
        float across = (i - half + .5f) / half;
        return j >= height * (.5f + .5f * MathF.Cos(across * MathF.PI)) ? 0 : Sand(across > .1f + (height - j) * .02f ? 1.5f : (i + j * 3) % 9 == 0 ? 2 : 2.4f);
    });

    /// <summary>A flat bowl with a flame, by the middle of its underside.</summary>
    public static void Bowl(this Canvas c, int x, int y)
    {
        c.Paint(x - 8, y, 16, 5, (i, j) => Math.Min(i, 15 - i) < 4 - j ? 0 : j == 3 ? Tone("sea", 2.6f) : Tone("gold", i < 8 ? 2.8f : 1.8f));
        c.Fire(x, y + 5, 10, 14);
    }

    /// <summary>A sun between two wings, by its middle.</summary>
    public static void WingedSun(this Canvas c, int x, int y, int half)
    {
        c.Paint(x - half, y - 6, 2 * half, 10, (i, j) =>
        {
            int away = Math.Abs(i - half);
            return j < away * 8 / half ? 0 : j > 7 ? Tone("gold", 3) : Tone(j > 4 ? "sea" : "blue", away % 3 == 0 ? 1.4f : 2.7f);
        });
        c.Oval("red", 2.8f, x, y, 6, 6);
    }

    /// <summary>A king's head in a striped cloth, some 30 pixels wide. Feelers hang where his beard should be.</summary>
    public static void KingsHead(this Model m, Vector3 at, string ramp) => m.Bone(at, 0, 0, 0, () =>
    {
        for (int stripe = 0; stripe < 8; stripe++)
            m.Cone(stripe % 2 == 0 ? "blue" : ramp, new(0, -10 + stripe * 3, -4), 1.5f, 16 - stripe * stripe * .16f, 15.6f - stripe * stripe * .18f, .5f);
        m.Ball(ramp, new(0, 0, 2), new Vector3(8, 10, 7), .18f);
        m.Limb(ramp, new(0, 3, 8), new(0, -1, 10), 1, 1.8f, .25f);
        m.Stamp(new(0, 3, 9), Vector3.UnitZ, ["####..####", ".nn#..#nn."], inset: 0);
        for (int x = -4; x <= 4; x += 4) m.Bend(ramp, 1.9f, .8f, .1f, new(x, -5, 8), new(x * 1.3f, -11, 10), new(x * .8f + 1, -16, 11));
    });

    public static void Coal(this Model m, float wide, int seed)
    {
        int first = m.Parts.Count;
        m.Stones("stone", (int)(wide * 1.4f), wide, 4.6f, seed);
        foreach (var lump in m.Parts.Skip(first)) lump.Glossy(.3f).Lit -= .28f;
    }
}
