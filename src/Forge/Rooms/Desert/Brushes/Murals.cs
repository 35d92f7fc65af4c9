using static Forge.Canvas;

namespace Forge;

/// <summary>Painted figures of a man's height, on plaster.</summary>
internal static class Murals
{
    /// <summary>A king, his court, and the man who came to look at the tomb.</summary>
    public static void Procession(Canvas c)
    {
        c.Mural(Picture.Of(122, 56, (x, y) => y is < 2 or > 53 ? Tone(x / 5 % 2 == 0 ? "sea" : "red", 2.4f)
            : x > 84 && (x % 6 == 0 || y % 6 == 0) ? Tone("red", 3.3f) : Tone("bone", 3.3f + Noise.Cloud(x / 14f, y / 9f, 3) * .4f)));
        string[][] heads =
        [
            ["...mmm...", "..mmmm...", "..mmmm...", ".ommmm...", "xxxxxxx..", "UThhh#h..", "UThhhhhh.", "UThhhhh..", "UT.hh.T..", "UT.hh.U.."],
            [".1...1...", ".11.11...", ".11111...", ".1111w1..", "111111111", "T1111....", "UT11.....", "TU11....."],
            ["..TTTT...", ".TTTTTT..", ".TTTw#T..", ".TTTTTTxx", "UTTTTT..x", "UTTT....x", "TUTT....."],
            ["..IIII...", ".IIIIII..", ".IIIw#I..", ".IIIIIII.", ".IIIIIII.", ".I.I.II.I", "I..I..I.I", ".I..I..I."],
        ];
        string[] kilts = ["bone", "red", "bone", "sea"];
        for (int i = 0; i < heads.Length; i++)
        {
            Body(c, i * 24 - 48, i == 3 ? "sea" : i == 1 ? "stone" : "skin", kilts[i]);
            c.Map(i * 24 - 52, 39, heads[i]);
        }
        Body(c, 47, "bone", "bone");
        c.Paint(40, 16, 15, 20, (i, j) => MathF.Abs(i - 7) > 5 + j * .1f ? 0 : Tone("bone", i == 7 || j == 6 ? 1.6f : 3));
        c.Map(42, 37, "...ooooo...", "..ooooooo..", ".nooooooon.", "mmmmmmmmmmm", "..hhh5#5#..", "..hhhhhhh..", "..hhhbbb...", "...hhhh....");
    }

    /// <summary>Striding to the right, with the shoulders to the front.</summary>
    private static void Body(Canvas c, int x, string skin, string kilt)
    {
        foreach (var (foot, step) in new[] { (x - 8, 2), (x + 5, 2.6f) })
        {
            c.Line(skin, step, x - 1, 18, foot, 6, 3);
            c.Box(skin, step, foot, 5, 6, 2);
        }
        c.Paint(x - 7, 16, 14, 9, (i, j) => MathF.Abs(i - 6.5f) > 7 - j * .4f ? 0 : Tone(kilt, i % 3 == 0 ? 2 : 3));
        c.Paint(x - 7, 25, 14, 12, (i, j) => MathF.Abs(i - 6.5f) > 3.6f + j * .3f ? 0 : Tone(j > 9 ? "gold" : skin, j > 9 ? 3 : 2.6f));
        c.Line(skin, 2.6f, x + 6, 34, x + 10, 27, 2);
        c.Line(skin, 2.6f, x + 10, 27, x + 12, 36, 2);
        c.Line(skin, 2.2f, x - 8, 34, x - 10, 20, 2);
    }
}
