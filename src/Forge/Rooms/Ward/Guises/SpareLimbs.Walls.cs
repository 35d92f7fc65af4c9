using static Forge.Canvas;

namespace Forge;

/// <summary>What hangs on its walls.</summary>
public sealed partial class SpareLimbs
{
    /// <summary>All sizes, to try on. They have learnt to wave, and one of them isn't for sale.</summary>
    private static void Arms(Canvas c, float share)
    {
        c.Panel("wood", 2.4f, -62, 2, 124, 60);
        c.Paint(-58, 6, 116, 52, (i, j) => Tone("sea", (i + j) % 8 == 0 || (i - j + 64) % 8 == 0 ? 1.5f : 1.05f));
        for (int i = 0; i < 7; i++)
        {
            bool isOwn = i == 4;
            int x = i * 16 - 48, lean = (int)MathF.Round(MathF.Sin((share - i / 7f) * MathF.Tau) * 4);
            string arm = isOwn ? "skin" : "wood";
            c.Post(isOwn ? "blue" : "red", 1.8f, x - 5, 8, 10, 10);
            c.Post(arm, 3, x - 3, 18, 7, 9);
            c.Line(arm, isOwn ? 2.8f : 3.6f, x - 2, 27, x - 2 + lean, 39, 5);
            c.Oval("gold", 3, x, 27, 4, 3);
            c.Map(x - 5 + lean, 42, isOwn ? [".i.i.i...", ".i.i.i.i.", ".ihihihi.", "..iiiiih.", "i.iiiiih.", "iiiiiihh.", ".iiiihh..", "..wwxw..."]
                : [".e.e.e...", ".e.e.e.e.", ".ededede.", "..eeeeed.", "e.eeeeed.", "eeeeeedd.", ".eeeedd..", "..3443..."]);
        }
        c.Panel("gold", 2.6f, -58, 6, 116, 4);
    }

    /// <summary>Sets of teeth that have got on to the subject of the price.</summary>
    private static void Teeth(Canvas c, float share)
    {
        c.Block("wood", 2.4f, -30, 12, 60, 4, 3);
        for (int i = 0; i < 3; i++)
        {
            int x = i * 19 - 27, open = (i + (int)(share * 2)) % 2 * 4;
            c.Map(x, 19, "onononononono.", "oononononoono.", "rssssssssssr..", ".rrrrrrrrrr...");
            c.Map(x, 24 + open, "..rssssssr....", ".rssssssssr...", "rssssssssssr..", "oononononoono.", "onononononono.");
        }
    }
}
