using System.Numerics;
using static Forge.Canvas;

namespace Forge;

/// <summary>The foot of the stairs on the sea bed. Somebody keeps them swept.</summary>
public sealed class StairfootRoom() : Furnishing("Stairfoot")
{
    private protected override void Furnish()
    {
        Hung("Stair", Stair);
        Low("Newel", 1, 1, Newel, Lamp);
        Tall("Brooms", 1, 1, Brooms);
        Low("Sweepings", 2, 1, Sweepings);
        Low("Notice", 1, 1, Notice);
        Flat("Steps", Inlays.Steps(250, 6, "ghoul"));
        Flat("Swept", Picture.Of(300, 150, Swept));
    }

    private static void Stair(Canvas c)
    {
        c.Paint(-68, -2, 136, 80, (i, j) =>
        {
            float inside = 68 - j * .36f - MathF.Abs(i - 67.5f), dark = j * .028f;
            if (inside < 0) return 0;
            if (inside < 7) return Tone("ghoul", (inside is < 1 or > 6 ? 1 : 3.4f) - dark);
            return Tone(MathF.Abs(i - 67.5f) < 20 - j * .1f ? "red" : "ghoul", (j % 8) switch { < 4 => 1.2f, 4 => 3.2f, _ => 2.5f } - dark);
        });
    }

    private static void Newel(Canvas c)
    {
        c.Block("ghoul", 2, 7, 5, 18, 20, 7);
        c.Post("gold", 2, 15, 28, 3, 12);
        c.Paint(9, 39, 15, 15, (i, j) => float.Hypot(i - 7, j - 7) is < 7.4f and var away ? Glow("gold", away < 5 ? 4 : 3) : 0);
    }

    private static void Brooms(Canvas c)
    {
        c.Line("wood", 3.6f, 9, 20, 15, 58, 2);
        c.Paint(0, 6, 19, 18, (i, j) => MathF.Abs(i - 9) > 9 - j * .4f ? 0 : j == 13 ? Tone("red", 2.6f) : Tone("gold", 1.8f + i % 2));
        c.Line("wood", 3, 23, 18, 21, 52, 2);
        c.Sculpt(24, 9, m => m.Bucket(default, "blue"));
    }

    private static void Sweepings(Canvas c)
    {
        c.Sculpt(26, 14, m => m.Ball("coat", default, new Vector3(23, 16, 16)).Textured(.2f));
        c.Lay(Decals.Strewn(42, 22, 3, 9, Litter.Fish, Litter.Star, Litter.Shell), 5, 7);
        c.Panel("blue", 2.6f, 46, 5, 15, 10);
        c.Line("wood", 3.4f, 53, 14, 58, 32, 2);
    }

    /// <summary>A folding sign with a man who slips.</summary>
    private static void Notice(Canvas c)
    {
        c.Paint(5, 5, 22, 30, (i, j) => Math.Min(i, 21 - i) < j / 8 || j < 4 && i is > 3 and < 18 ? 0 : Tone("gold", i > 17 - j / 8 ? 2 : 3));
        c.Map(10, 13, ".##........", ".##...#....", "...###.....", ".####......", "#...##...#.",
            ".....####..", ".....#.....", "......##...", "...........", "###########");
    }

    /// <summary>The arcs that a broom leaves in sand.</summary>
    private static uint Swept(int x, int y)
    {
        int row = y / 30;
        float across = (x + row * 25) % 50 - 25, away = float.Hypot(across, y % 30 + 14);
        bool isStroke = away is > 22 and < 42 && away % 4 < 1 && MathF.Abs(across) < 22;
        return isStroke && float.Hypot(x / 150f - 1, y / 75f - 1) < .6f + Noise.At(x / 3, y) * .4f ? Tone("coat", 3) : 0;
    }
}
