using static Forge.Canvas;

namespace Forge;

/// <summary>The carpets on which the weavers work, and their tent.</summary>
public sealed class WeaversShell() : Furnishing("Weavers")
{
    private const float Trodden = .42f;

    private protected override void Furnish()
    {
        Floor(Rugs);
        Wall(() => DesertShell.Face(Tent), DesertShell.Quoins);
        Flat("Rug", Carpets.Oriental(112, 66, "blue", "gold", 9));
        Strewn("Ball", ".kll..", "klklk.", "lklkk.", ".kkk.k", "....k.");
        Strewn("Threads", "U..UU..", ".UU..T.", "x..xx..", ".xx..v.");
        Strewn("Shears", "44...33", "..443..", "..344..", "44...33");
    }

    /// <summary>Carpets on carpets. What the lowest ones cover has not been asked.</summary>
    private static Picture Rugs()
    {
        var floor = new Picture(Floors.Size, Floors.Size);
        floor.Fill(Palette.Of("coat", 1));
        (int X, int Y, int Wide, int High, string Field, string Border)[] rugs =
        [
            (0, 0, 76, 46, "red", "blue"), (70, 14, 62, 40, "blue", "red"), (24, 42, 84, 46, "red", "sea"),
            (-22, 60, 54, 38, "coat", "red"), (84, 76, 66, 42, "red", "coat"), (14, 92, 78, 44, "blue", "red"),
        ];
        foreach (var rug in rugs)
        {
            var cloth = Carpets.Oriental(rug.Wide, rug.High, rug.Field, rug.Border, rug.X + 30)
                .Recoloured((_, _, colour) => Picture.Mix(colour, Palette.Of("red", 1), Trodden) & 0xffffff);
            foreach (int x in (int[])[-Floors.Size, 0, Floors.Size])
                foreach (int y in (int[])[-Floors.Size, 0, Floors.Size])
                {
                    floor.Blit(cloth.Recoloured((_, _, _) => Palette.Ink), rug.X + x + 1, rug.Y + y + 1);
                    floor.Blit(cloth, rug.X + x, rug.Y + y);
                }
        }
        return floor;
    }

    /// <summary>Black goat hair with woven bands.</summary>
    private static uint Tent(int x, int y)
    {
        int tooth = Math.Abs(x % 12 - 6);
        float fold = MathF.Sin(x * MathF.Tau / 32) * .3f;
        return y switch
        {
            < 13 => Tone("gold", x % 4 < 2 && y > 10 ? 1 : 2.2f + fold),
            >= 20 and < 27 => tooth > y - 20 ? Tone("red", 2.5f + fold) : Tone("bone", 2.6f + fold),
            >= 27 and < 30 => Tone("sea", 2.2f + fold),
            >= 30 and < 37 => tooth < y - 30 ? Tone("red", 2.5f + fold) : Tone("gold", 2.2f + fold),
            >= 48 and < 51 => Tone(x / 4 % 2 == 0 ? "red" : "bone", 2.2f + fold),
            _ => Tone("coat", 1.6f + fold + y % 2 * .2f),
        };
    }
}
