/*
 * Registers the loading screen's map, table, pins and thread, along with a few marks for paper
 * such as the stamp and the clip. Most pictures come from functions that give the colour of one
 * pixel, where 0 leaves it clear; small figures are written as rows of signs. Chart builds the map
 * in layers: border and coast first, then the buildings and the ship through Engrave, and the
 * compass rose last. That order matters, because a figure wipes out the coast lines inside its
 * outline.
 */
using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>
/// What lies on paper: the engraved map of the loading screen with its pins and the table
/// below it, the stamp of a death, a clip for photographs.
/// </summary>
public sealed class Travel() : Family(Page.Interface)
{
    private const int MapWidth = 346, MapHeight = 290, TitleHeight = 38;

    private const string House = ".#######. ######### #ooooooo# #o#oo#oo# #oooo#oo# #########";
    private const string Gable = "...#... ..###.. .##o##. ##ooo## #oo#oo# #ooooo# #oo#oo# #######";
    /// <summary>
    /// Rows may differ in length, since Engrave takes each by itself: the tower's are 5 wide, those
    /// with the nave 10 or 11.
    /// </summary>
    private const string Church = "..#.. .###. ..#.. ..#.. .###. .###. ##### #ooo# #o#o#####. #ooo####### #ooo#ooooo# #o#o#o#o#o# ###########";
    private const string Lighthouse = "#....#....# .#..###..#. ....#o#.... ##.#####.## ....#o#.... ....###.... ...#ooo#... ...#####... ...#ooo#... ..#######..";
    private const string Ship = ".......##.... .......#..... ....#..##.... ...##..#o#... ..#o#..#oo#.. .#oo#..#ooo#. #####..###### ....#..#..... "
        + "############# .#ooooooooo#. ..#########..";

    /// <summary>
    /// Upper left corners. The sum of x and y also picks the shape, so moving a house by one pixel
    /// can turn it into a gable: 108 + 186 = 294 divides by 3, 109 + 186 does not.
    /// </summary>
    private static readonly (int X, int Y)[] Houses =
        [(72, 190), (84, 184), (95, 179), (82, 198), (96, 193), (108, 186), (120, 180), (110, 200), (124, 194), (84, 211), (66, 203), (152, 178), (100, 210)];

    public override void Fill(Sketchbook book)
    {
        // 130 is a tile of 128 with a border of 1; the shift by one makes that border repeat the
        // opposite side of the tile.
        book.AddFrame("Travel/Table", 1, Picture.Of(130, 130, (x, y) => Planks(x - 1, y - 1)));
        book.Add("Travel/Map", 0, 0, Chart);
        book.Add("Travel/Pin", Pin("red"), 5, 13);
        book.Add("Travel/Pin_Current", Pin("gold"), 5, 13);
        book.Add("Travel/Thread", Picture.Of(3, 1, (x, _) => x == 2 ? Veil(Ink, .3f) : Opaque | Of("red", x == 0 ? 3 : 2)));
        book.Add("Travel/Knot", Picture.Of(5, 3, (x, y) => x % 4 == 0 && y != 1 ? 0 : Opaque | Of("red", y == 0 ? 3 : 1)), 2, 1);
        book.Add("Ui/Leader", Picture.Of(3, 13, (x, y) => x == 1 && y == 9 ? Opaque | Of("bone", 2) : 0));
        // A border of 7 holds both lines, at distances 0 to 3 and 6, and so keeps them out of the
        // middle.
        book.AddFrame("Ui/Mourning", 7, Picture.Of(16, 16, Mourning));
        book.Add("Ui/Clip", Drawn("""
            .#####.
            #44444#
            #4###4#
            #4#.#4#
            #4#4#4#
            #4#4#4#
            #4#4#4#
            #4#4#4#
            #3#3#3#
            ###3#3#
            ..#3#3#
            ..#333#
            ..####.
            """), 3, 8);
        book.Add("Ui/Stamp", Stamp(), 19, 19);
    }

    /// <summary>The border of a death notice: a broad line and a thin one.</summary>
    private static uint Mourning(int x, int y) => Math.Min(Math.Min(x, 15 - x), Math.Min(y, 15 - y)) is < 4 or 6 ? Opaque | Of("wood", 0) : 0;

    /// <summary>A table under a weak lamp.</summary>
    private static uint Planks(int x, int y)
    {
        // Adding 128 first brings -1 to 127; the remainder alone would stay negative.
        x = (x + 128) % 128;
        y = (y + 128) % 128;
        // Each plank shifts its joints by 45 pixels against the one above: they are at 0 and 64 in
        // the first row, at 19 and 83 in the second.
        int row = y / 16, along = (x + row * 45) % 128;
        if (y % 16 == 15 || along is 0 or 64) return Opaque | Ink;
        float grain = Noise.Cloud(x / 16f, y * .9f, 7 + row, 8);
        return Opaque | (y % 16 == 0 ? Of("wood", 1) : grain > .56f ? Of("wood", 1) : Of("wood", 0));
    }

    private static Picture Pin(string ramp)
    {
        var pin = new Picture(11, 15);
        // Offsets count from the centre, so a low i + j is the upper left, where the light falls.
        pin.Disc(5, 5, 5.3f, (i, j, distance) => distance > 4.3f ? Ink : Of(ramp, i + j < -3 ? 4 : i + j < 2 ? 3 : 2));
        pin.Box(5, 10, 1, 4, Of("stone", 4));
        return pin;
    }

    /// <summary>The coast with its town and lighthouse, a compass rose, a ship, and a graduated border.</summary>
    private static Picture Chart()
    {
        // Border goes first and answers null inside its band; only then do the title rows stay
        // empty and the coast begin.
        var chart = Picture.Of(MapWidth, MapHeight, (x, y) => Border(x, y) ?? (y < TitleHeight ? 0 : Coast(x, y)));
        foreach (var (x, y) in Houses) Engrave(chart, x, y, (x + y) % 3 == 0 ? Gable : House);
        Engrave(chart, 134, 168, Church);
        Engrave(chart, 254, 112, Lighthouse);
        Engrave(chart, 128, 66, Ship);
        chart.Disc(46, 66, 24, Rose);
        return chart;
    }

    private static uint? Border(int x, int y)
    {
        int fromSide = Math.Min(x, MapWidth - 1 - x), fromEnd = Math.Min(y, MapHeight - 1 - y), inset = Math.Min(fromSide, fromEnd);
        // Solid lines at 0 and 3, and between them dashes of 12 pixels, counted along whichever
        // side is nearer. Insets 4 and 5 stay clear.
        bool isDark = inset is 0 or 3 || inset < 3 && (fromSide < fromEnd ? y : x) / 12 % 2 == 0;
        return inset > 5 ? null : isDark ? Opaque | Of("bone", 1) : 0;
    }

    /// <summary>Four long and four short points in a ring, each dark on one side.</summary>
    private static uint? Rose(int x, int y, float distance)
    {
        // Rounding finds the nearest of eight directions, even ones being the long points; aside
        // is the distance from that point's axis.
        float eighths = MathF.Atan2(y, x) / (MathF.PI / 4), nearest = MathF.Round(eighths), aside = MathF.Sin((eighths - nearest) * MathF.PI / 4) * distance;
        // Tapers to nothing at 24 or 14 pixels; at distance 4 a long point reaches 4.4 to either
        // side.
        float halfWidth = ((nearest % 2 == 0 ? 24 : 14) - distance) * .22f;
        if (MathF.Abs(aside) <= halfWidth) return aside >= 0 || -aside > halfWidth - .9f ? Of("bone", 1) : Of("bone", 4);
        return distance is > 16 and < 17 ? Of("bone", 1) : distance is > 18.5f and < 19.5f ? Of("bone", 2) : null;
    }

    /// <param name="figure">Its rows, parted by blanks: # is a line, o is bare paper.</param>
    private static void Engrave(Picture chart, int left, int top, string figure)
    {
        // A dot is skipped and keeps the coast, while o writes 0 and clears it.
        foreach (var (y, row) in figure.Split(' ').Index())
            foreach (var (x, sign) in row.Index().Where(cell => cell.Item != '.'))
                chart[left + x, top + y] = sign == '#' ? Opaque | Of("bone", 1) : 0;
    }

    /// <summary>An engraved coast: two ink lines along the edge of noise, strokes on the water, tufts on land.</summary>
    private static uint Coast(int x, int y)
    {
        // The slope adds about -.25 at the top and +.25 at the bottom, so sea gathers above and
        // land below.
        static float Land(int x, int y) => Noise.Cloud(x / 74f, y / 60f, 19) + (y - MapHeight * .5f) / MapHeight * .5f - .02f;
        float here = Land(x, y), right = Land(x + 1, y), below = Land(x, y + 1);
        // True where the level is crossed towards the right or lower neighbour, which keeps the
        // line thin.
        bool Line(float level) => here >= level != right >= level || here >= level != below >= level;
        bool Tuft(int x, int y) => x % 9 == 4 && y % 7 == 3 && Noise.At(x, y, 9) > .45f;
        if (Line(.5f)) return Opaque | Of("bone", 1);
        // The bar rises from .62 at the shore to .82 where here is .35, so strokes thin out
        // towards the open sea.
        bool wave = here < .45f && y % 5 == 0 && Noise.Smooth(x / 9f, y, 4) > .62f + (.45f - here) * 2;
        // One grid point in 9x7 colours itself and the pixels diagonally below it, a small peak.
        bool grass = here > .56f && (Tuft(x, y) || Tuft(x + 1, y - 1) || Tuft(x - 1, y - 1));
        return Line(.46f) || wave || grass ? Opaque | Of("bone", 2) : 0;
    }

    /// <summary>Draws two worn rings around a skull. The stamp has no words, so it needs no translation.</summary>
    private static Picture Stamp()
    {
        uint red = Of("red", 2);
        var stamp = new Picture(39, 39);
        // Noise of .3 or less leaves gaps in the rings, which makes them look worn.
        stamp.Disc(19, 19, 19,
            (i, j, distance) => (distance > 17 || distance is > 14 and < 15.5f) && Noise.Smooth(i / 5f + 9, j / 4f + 9, 8) > .3f ? red : null);
        stamp.Blit(Drawn("""
            ..rrrrrrrrrr..
            .rrrrrrrrrrrr.
            rrrrrrrrrrrrrr
            rrrrrrrrrrrrrr
            rr...rrrr...rr
            rr...rrrr...rr
            rrrrrr..rrrrrr
            rrrrrr..rrrrrr
            ..rrrrrrrrrr..
            ..rr.rr.rr.r..
            ..rr.rr.rr.r..
            """), 13, 14);
        return stamp;
    }
}
