using System.Numerics;

namespace Forge;

/// <summary>Floor and wall decoration of mansions.</summary>
public sealed class HouseDecor() : Family(Page.Scene)
{
    private const int Shapes = 3;                                   // of each large decal
    private const int Lift = 12;                                    // pictures hang on the paper, above the panels

    private static readonly uint[] Dust = [Palette.Of("coat", 1), Palette.Of("coat", 2)], Ink = [Palette.Of("blue", 1), Palette.Of("blue", 0)];

    /// <summary>A top hat, a beak of a nose, and feelers for a beard.</summary>
    private static readonly Picture Profile = Picture.Map(
        "....#####...", "....#####...", "....#####...", "....#####...", "..#########.", "....#####...", "...#s####...", "..#######...", ".########...",
        "...#####....", "..######....", ".#.#.###....", ".#.#.####...", "#..#######..", "...########.", "..#########.", "...#######..");

    public override void Fill(Sketchbook book)
    {
        void Small(string name, Picture picture) => book.Flat("Decor/House/Small/" + name, picture);
        void Large(string name, Picture picture) => book.Flat("Decor/House/Large/" + name, picture);
        void Wall(string name, Picture picture) => book.Flat("Decor/House/Wall/" + name, picture, Lift);

        Small("Letter", Litter.Letter);
        Small("Pages", Decals.Strewn(24, 18, 3, 5, Litter.Letter, Litter.Page));
        Small("OpenBook", Litter.Book);
        Small("Books",
            Decals.Strewn(18, 15, 8, 3, Litter.Closed, Litter.Closed.Recoloured((_, _, colour) => Reddish(colour) ? Palette.Of("green", 2) : colour)));
        Small("Bottle", Litter.Bottle);
        Small("Glass", Litter.Glass);
        Small("Cards", Litter.Cards);
        Small("Ink", Decals.Patch(13, 9, 5, 0, Ink));
        Small("Dust1", Decals.Patch(30, 18, 6, .8f, Dust));
        Small("Dust2", Decals.Patch(22, 14, 9, .85f, Dust));
        Small("Splinters", Decals.Dropped(m => m.Boards("wood", 5, 8, 4)));
        Small("Crack", Decals.Crack(26, 12, 4, "wood"));

        for (int shape = 1; shape <= Shapes; shape++)
        {
            Large($"Wreck{shape}", Decals.Dropped(m => m.Boards("wood", 3 + 3 * shape, 9 + 2 * shape, 5 + shape)));
            Large($"Hole{shape}", Hole(boards: 1 + shape, seed: 5 + shape));
            Large($"Papers{shape}", Decals.Strewn(28 + 14 * shape, 54 - 10 * shape, 14 + shape, 3 + 2 * shape, Litter.Letter, Litter.Book, Litter.Page));
        }

        Wall("Portrait", Framed(22, 27, Portrait));
        Wall("Ancestor", Picture.Of(22, 28, Silhouette).Outlined());
        Wall("Landscape", Framed(34, 22, Landscape));
        Wall("Sea", Framed(30, 20, Seascape));
        Wall("Mirror", Mirror());
        Wall("Clock", Clock());
        Wall("Antlers", Antlers());
    }

    private static bool Reddish(uint colour) => colour == Palette.Of("red", 1) || colour == Palette.Of("red", 2);

    private static Picture Framed(int width, int height, Func<int, int, uint> painting) => Picture.Of(width, height, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, width - 1 - x), Math.Min(y, height - 1 - y));
        return edge switch
        {
            0 => Picture.Solid | Palette.Ink,
            1 => Floors.Tone("gold", x == 1 || y == 1 ? 3 : 1),
            2 => Floors.Tone("gold", x == 2 || y == 2 ? 2 : 1),
            3 => Floors.Tone("wood", 0),
            _ => Picture.Solid | painting(x, y),
        };
    });

    /// <summary>A pale face above a dark coat; the eyes are missing.</summary>
    private static uint Portrait(int x, int y)
    {
        float dx = x - 10.5f, head = new Vector2(dx, (y - 10.5f) * .8f).Length(), hair = new Vector2(dx, (y - 8.5f) * .9f).Length();
        if (head < 3.6f && y > 7) return y is 10 && MathF.Abs(dx) is > 1 and < 2.2f ? Palette.Ink : Palette.Of("skin", dx < 0 ? 3 : 2);
        if (hair < 4.6f) return Palette.Of("wood", 0);
        bool shoulders = y > 14 && MathF.Abs(dx) < 2 + (y - 14) * 1.4f;
        return shoulders ? Palette.Of(MathF.Abs(dx) < 1 ? "bone" : "coat", MathF.Abs(dx) < 1 ? 2 : dx < 0 ? 2 : 1) : Palette.Of("wood", 1);
    }

    /// <summary>A profile cut from black paper, in an oval frame.</summary>
    private static uint Silhouette(int x, int y)
    {
        float away = float.Hypot((x - 10.5f) / 10, (y - 13.5f) / 13);
        if (away > 1) return 0;
        if (away > .8f) return Floors.Tone("gold", x + y < 24 ? 2.8f : 1.4f);
        return Profile[x - 5, y - 5] is not 0 and var cut ? cut : Floors.Tone("bone", away > .7f ? 1.6f : 2.8f);
    }

    private static uint Landscape(int x, int y)
    {
        float hill = 11 + MathF.Sin(x * .35f) * 2, far = 8 + MathF.Sin(x * .2f + 2) * 2;
        if (y > hill) return Palette.Of("green", y > hill + 3 ? 1 : 2);
        if (y > far) return Palette.Of("blue", 1);
        return x is > 22 and < 26 && y is > 4 and < 8 ? Palette.Of("gold", 4) : Palette.Of("coat", y < 7 ? 2 : 3);
    }

    private static uint Seascape(int x, int y)
    {
        if (y > 11) return Palette.Of("sea", (x + y * 3) % 7 < 2 ? 3 : 1);
        bool hull = y is 10 or 11 && x is > 11 and < 19, sail = x is > 13 and < 17 && y > 5 && y < 10;
        return hull ? Palette.Of("wood", 0) : sail ? Palette.Of("bone", 3) : Palette.Of("stone", y < 7 ? 2 : 3);
    }

    private static Picture Mirror() => Picture.Of(20, 28, (x, y) =>
    {
        float away = new Vector2((x - 9.5f) / 9.5f, (y - 13.5f) / 13.5f).Length();
        return away > 1 ? 0 : away > .9f ? Picture.Solid | Palette.Ink : away > .72f ? Floors.Tone("gold", x + y < 20 ? 3 : 1)
            : Floors.Tone("blue", (x + y) % 13 < 3 ? 4 : (x + y) % 13 == 4 ? 3 : 2);
    });

    private static Picture Clock()
    {
        var clock = Picture.Of(16, 34, (x, y) =>
        {
            int edge = Math.Min(x, 15 - x);
            if (y < 3) return edge >= 5 - y * 2 ? Floors.Tone("wood", 3) : 0;
            if (edge == 0 || y == 33) return Picture.Solid | Palette.Ink;
            if (edge == 1 || y is 18 or 32) return Floors.Tone("wood", x == 1 ? 3 : 2);
            float dial = new Vector2(x - 7.5f, y - 10.5f).Length();
            if (y < 18) return dial < 5 ? Floors.Tone("bone", dial > 4 ? 1 : 3) : Floors.Tone("wood", 1);
            return x is 7 or 8 && y < 28 ? Floors.Tone("gold", 2)
                : new Vector2(x - 7.5f, y - 28).Length() < 2.4f ? Floors.Tone("gold", 3) : Floors.Tone("wood", 0);
        });
        foreach (var (x, y) in new[] { (7, 10), (7, 9), (7, 8), (8, 10), (9, 11) }) clock.Dot(x, y, Palette.Ink);
        return clock;
    }

    private static Picture Antlers() => Picture.Map(
        "m......m..........m......m",
        "mm..m..mm........mm..m..mm",
        ".m..m...m........m...m..m.",
        ".mm.mm..m........m..mm.mm.",
        "..mm.m.mm........mm.m.mm..",
        "...mmmmm..........mmmmm...",
        "....llmmm........mmmll....",
        "......llmm..cc..mmll......",
        "........lmmddddmml........",
        ".........kdddddck.........",
        ".........cdddddcc.........",
        ".........c#dddd#c.........",
        "..........cdddcc..........",
        "..........cdddc...........",
        "...........cdc............",
        "...........###............").Outlined();

    /// <summary>Boards have given way; joists and the earth between them show.</summary>
    private static Picture Hole(int boards, int seed) => Picture.Of(48, 8 * boards, (x, y) =>
    {
        int board = y / 8;
        int jag = (int)(Noise.At(y, 3, seed) * 4);
        int left = 3 + (int)(Noise.At(board, 1, seed) * 14) + jag;
        int right = 44 - (int)(Noise.At(board, 2, seed) * 14) - jag;
        if (x < left - 2 || x > right + 2) return 0;
        if (x < left || x > right) return Floors.Tone("wood", 2.6f);
        return y < 2 || x < left + 2 ? Floors.Tone("wood", 0) : x % 16 is > 4 and < 9 ? Floors.Tone("wood", x % 16 == 5 ? 2 : 1.3f)
            : Floors.Tone("coat", Noise.At(x / 2, y, 5) * .7f);
    });
}
