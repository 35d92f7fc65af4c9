using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>The backgrounds of windows and panels. Their corners stay fixed; edges and middle are tiled.</summary>
public sealed class Surfaces() : Family(Page.Interface)
{
    private const int PaperSize = 108;                              // large, so that its specks don't seem to repeat

    public override void Fill(Sketchbook book)
    {
        book.AddFrame("Ui/Deep", 12, Picture.Of(48, 48, Deep));
        book.AddFrame("Ui/Paper", 10, Picture.Of(PaperSize, PaperSize, Paper));
        book.AddFrame("Ui/Tag", 3, Picture.Of(8, 8, Tag));
        book.Add("Ui/Tag_Tail", Picture.Of(11, 6, TagTail), footX: 5, footY: 1);
        book.Add("Ui/Tag_TailUp", Picture.Of(11, 6, (x, y) => TagTail(x, 5 - y)), footX: 5, footY: 5);
        book.AddFrame("Ui/Case", 4, Picture.Of(10, 10, Case));
        book.AddFrame("Ui/Well", 3, Picture.Of(8, 8, Well));

        book.AddFrame("Ui/Plate_Normal", 4, Plate("gold", 1, 0, Of("stone", 1), Of("stone", 1)));
        book.AddFrame("Ui/Plate_Pointed", 4, Plate("gold", 2, 1, Of("stone", 2), Of("stone", 2)));
        book.AddFrame("Ui/Plate_Selected", 4, Plate("gold", 3, 2, Of("sea", 1), Of("sea", 2)));
        book.AddFrame("Ui/Plate_Pressed", 4, Plate("gold", 1, 2, Of("sea", 0), Ink));
        book.AddFrame("Ui/Plate_Disabled", 4, Plate("stone", 1, 1, Of("stone", 0), Of("stone", 0)));

        book.AddFrame("Ui/Row_Pointed", 1, Row(Of("stone", 1), Of("stone", 1), Of("stone", 1)));
        book.AddFrame("Ui/Row_Selected", 1, Row(Of("sea", 2), Of("sea", 1), Ink));
    }

    /// <summary>Windows: deep water behind a brass frame with stepped corners.</summary>
    private static uint Deep(int x, int y)
    {
        const int size = 48, step = 3;
        int toSide = Math.Min(x, size - 1 - x), toEnd = Math.Min(y, size - 1 - y), edge = Math.Min(toSide, toEnd);
        if (toSide < 2 * step && toEnd < 2 * step) edge = Math.Min(edge, Math.Max(toSide, toEnd) - step);
        bool far = y > size / 2 && toEnd <= toSide || x > size / 2 && toSide <= toEnd;
        bool upperLeft = toSide < 10 && toEnd < 10 && x + y < size;
        int brass = far ? 1 : x + y < 11 ? 4 : upperLeft ? 3 : 2;
        return edge < 0 ? 0 : Opaque | edge switch { 0 or 2 => Ink, 1 => Of("gold", brass), 5 => Of("sea", 1), _ => Water(x, y) };
    }

    /// <summary>Fish scales, 12 wide and 6 high, hardly lighter than the water; only their lowest points catch light.</summary>
    private static uint Water(int x, int y)
    {
        int row = y / 6 * 6;
        foreach (int top in new[] { row - 6, row })                 // upper scales lie over lower ones
        {
            float across = (x + top + 12) % 12 - 5.5f, down = y - top, distance = MathF.Sqrt(across * across + down * down);
            if (distance < 6.4f) return distance <= 5.4f ? Of("sea", 0) : Of("stone", MathF.Abs(across) < 1 ? 1 : 0);
        }
        return Of("sea", 0);
    }

    /// <summary>The background of reading matter: old paper with a worn edge and a shadow of 2 pixels at the right and below.</summary>
    private static uint Paper(int x, int y)
    {
        const int last = PaperSize - 3;
        static bool Outside(int x, int y) => x < 0 || y < 0 || x > last || y > last || Math.Min(x, last - x) + Math.Min(y, last - y) < 2;
        if (Outside(x, y)) return Outside(x - 2, y - 2) ? 0 : 0x80000000 | Ink;
        int toSide = Math.Min(x, last - x), toEnd = Math.Min(y, last - y), edge = Math.Min(toSide, toEnd);
        float wear = Noise.Smooth(x / 3f, y / 3f, 7);
        if (edge == 0 || toSide + toEnd == 2) return Opaque | Of("bone", 1);
        bool worn = edge == 1 || edge == 2 && wear > .6f || edge == 3 && wear > .65f && (x + y & 1) == 0;
        uint paper = Of("bone", 3), stain = Of("bone", 2);
        return Opaque | (worn ? stain : Noise.Smooth(x / 2f, y / 2f, 5) > .96f ? Picture.Mix(paper, stain, .25f) : paper);
    }

    /// <summary>Small dark label over the scene: remarks, messages.</summary>
    private static uint Tag(int x, int y)
    {
        int toSide = Math.Min(x, 7 - x), toEnd = Math.Min(y, 7 - y);
        return toSide + toEnd == 0 ? 0 : toSide == 0 || toEnd == 0 || toSide + toEnd == 2 ? 0xe0000000 | Of("stone", 1) : 0xd8000000 | Ink;
    }

    /// <summary>Points down from a tag; its first row opens the tag's rim.</summary>
    private static uint TagTail(int x, int y)
    {
        int inside = 5 - y - Math.Abs(x - 5);
        return inside < 0 ? 0 : inside == 0 ? 0xe0000000 | Of("stone", 1) : 0xd8000000 | Ink;
    }

    /// <summary>The frame of slots in any size: weapon, corner map, drop-down lists.</summary>
    private static uint Case(int x, int y)
    {
        int toSide = Math.Min(x, 9 - x), toEnd = Math.Min(y, 9 - y);
        if (toSide + toEnd == 0) return 0;
        return Math.Min(toSide, toEnd) switch { 1 => Opaque | Of("stone", x == 1 || y == 1 ? 3 : 2), > 2 => 0xe0000000 | Of("stone", 0), _ => Opaque | Ink };
    }

    /// <summary>A sunken field for lists and pages.</summary>
    private static uint Well(int x, int y)
    {
        int edge = Math.Min(Math.Min(x, y), Math.Min(7 - x, 7 - y));
        return Opaque | (edge == 0 && (x == 7 || y == 7) ? Of("stone", 1) : edge < 2 ? Ink : Of("stone", 0));
    }

    /// <summary>The plate of a button: ink, a brass rim lit from the upper left, one lighter line, the fill.</summary>
    private static Picture Plate(string metal, int rim, int rimBelow, uint fill, uint top) => Picture.Of(10, 10, (x, y) =>
    {
        int toSide = Math.Min(x, 9 - x), toEnd = Math.Min(y, 9 - y), edge = Math.Min(toSide, toEnd);
        if (toSide + toEnd < 2) return 0;
        bool far = y > 5 || x > 5 && toSide < toEnd;
        return Opaque | (edge == 0 || toSide + toEnd == 2 ? Ink : edge == 1 || toSide + toEnd == 3 ? Of(metal, far ? rimBelow : rim) : y == 2 ? top : fill);
    });

    /// <summary>One line of a list.</summary>
    private static Picture Row(uint top, uint middle, uint foot) => Picture.Of(3, 3, (_, y) => Opaque | (y == 0 ? top : y == 1 ? middle : foot));
}
