using static Forge.Canvas;

namespace Forge;

/// <summary>The midwife has knitted while she waited, and there is a drawer for everybody.</summary>
public sealed class RegistryGround() : Furnishing("Registry")
{
    private const int Foot = 58;                                    // pixels from the top, where the wall is dark
    private static readonly string[] Wools = ["red", "blue", "gold", "green", "wood", "blue", "red"];

    private protected override void Furnish()
    {
        Wall(() => Picture.Of(Faces.Width, Faces.Height, Drawers), left => Faces.PostEnd(left));
        Flat("Quilt", Picture.Of(130, 80, Quilt));
        Strewn("Bootee", "...nn.", "...VU.", ".VVVU.", "UUUUT.");
        Strewn("Pin", "44444.5", "3....45", ".333334");
        Strewn("Wool", "..qrr...", ".qrqrr..", ".rqrqr..", "..rrq.r.", ".......r");
    }

    /// <summary>Knitted squares. The last row is still on the needle, and the wool goes on.</summary>
    private static uint Quilt(int x, int y)
    {
        const int Square = 16, Half = Square / 2, Columns = 8, Rows = 5, Done = 5;
        int column = x / Square, row = y / Square, i = x % Square, j = y % Square;
        bool isLast = row == Rows - 1;
        if (column >= (isLast ? Done : Columns))
        {
            if (isLast && column == Done && i < 2 && j < 14) return Tone("bone", 2.6f);
            float ball = float.Hypot(x - Done * Square - 24, y - Rows * Square + 6);
            if (isLast && ball < 5.5f) return Tone("red", (x + y) % 3 == 0 ? 1.1f : 2.2f - ball * .1f);
            return isLast && x < Done * Square + 24 && j == 11 + (int)(MathF.Sin(x * .4f) * 2) ? Tone("red", 1.7f) : 0;
        }
        int ring = Math.Max(Math.Abs(i - Half), Math.Abs(j - Half)) / 2;
        float stitch = (x + y) % 2 == 0 ? 0 : -.35f;
        return ring > 2 ? Tone("bone", 1.5f + stitch) : Tone(Wools[(column * 3 + row * 5 + ring * 2) % Wools.Length], 1.5f + stitch);
    }

    /// <summary>Births and deaths share a drawer, which saves a walk. One is still open.</summary>
    private static uint Drawers(int x, int y)
    {
        const int Wide = 16, High = 13, Top = 7;
        if (y < Top) return Tone("wood", y switch { 0 => 3.8f, Top - 1 => .3f, _ => 2.6f });
        int i = x % Wide, j = (y - Top) % High, number = x / Wide + (y - Top) / High * 8;
        if (i == 0 || j == 0 || y > Foot) return Tone("wood", y > Foot ? 1 : .4f);
        bool isOpen = number == 13;
        if (isOpen && j < 5) return j > 1 && i is > 3 and < 13 ? Tone("bone", i % 2 == 0 ? 3.4f : 2) : Tone("wood", 0);
        if (j is > 2 and < 7 && i is > 3 and < 13) return j is 3 or 6 || i is 4 or 12 ? Tone("gold", 1.5f) : Tone("bone", i % 3 == 0 ? 1.4f : 2.3f);
        if (j is 9 or 10 && i is > 6 and < 10) return Tone("gold", j == 9 ? 2.2f : .8f);
        float step = (j == 1 || i == 1 ? 2.5f : i == Wide - 1 || j == High - 1 ? 1.1f : 1.8f) + (isOpen ? .6f : 0) - y * .006f;
        return Picture.Mix(Tone("sea", step), Tone("bone", step * .8f), .6f);
    }
}
