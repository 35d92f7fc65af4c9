/*
 * Draws the small pictures of the interface in code and hands them to a sketchbook under the names
 * other code asks for. Fill is the one entry: it calls the private drawing methods below and
 * stores each result with a pivot, or as a frame. The methods keep no state, so a picture depends
 * only on its arguments and on the palette. Colours come from ramps by name and step, and a pixel
 * of 0 stays clear.
 */
using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>The sprites of buttons, sliders, switches and other controls.</summary>
public sealed class Widgets() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int TubeHeight = 6, CapWidth = 4;

    public override void Fill(Sketchbook book)
    {
        book.Add("Ui/White", Picture.Of(1, 1, (_, _) => Opaque | White));
        book.Add("Ui/Stud", Stud(), 4, 4);
        book.Add("Ui/RuleStud", RuleStud("gold", 1), 2, 1);
        book.Add("Ui/RuleStud_Paper", RuleStud("bone", 2), 2, 1);
        Corners(book, "Ui/Corner", 6);
        Corners(book, "Ui/LongCorner", 14);

        // The cap is two rows higher than the tube, for its ink lines. A pivot on row 1 puts the
        // tube's top row beside the first brass row.
        book.Add("Ui/Tube_Cap", Cap(), 0, 1);
        book.Add("Ui/Tube_Glass", Liquids.Column(TubeHeight, null));
        book.Add("Ui/Tube_Sea", Liquids.Column(TubeHeight, "sea"));
        book.Add("Ui/Tube_Off", Liquids.Column(TubeHeight, "stone"));
        book.Add("Ui/Knob", Knob("gold", 2), 4);
        book.Add("Ui/Knob_Selected", Knob("gold", 3), 4);
        book.Add("Ui/Knob_Disabled", Knob("stone", 2), 4);

        book.Add("Ui/Lamp_On", Lamp(true, "gold"), 6, 6);
        book.Add("Ui/Lamp_Off", Lamp(false, "gold"), 6, 6);
        book.Add("Ui/Lamp_On_Disabled", Lamp(true, "stone"), 6, 6);
        book.Add("Ui/Lamp_Off_Disabled", Lamp(false, "stone"), 6, 6);
        book.Add("Ui/Lamp_Halo", Halo(9, Of("gold", 3), .6f), 9, 9);

        var down = Picture.Map("ooooooo", ".ooooo.", "..ooo..", "...o...").Silhouette(White);
        var right = Picture.Map("o...", "oo..", "ooo.", "oooo", "ooo.", "oo..", "o...").Silhouette(White);
        book.Add("Ui/Arrow_Down", down, 3, 2);
        // Up reads the rows of down in reverse, row 0 from row 3, so the two keep one shape when
        // the map changes.
        book.Add("Ui/Arrow_Up", Picture.Of(7, 4, (x, y) => down[x, 3 - y]), 3, 2);
        book.Add("Ui/Arrow_Right", right, 2, 3);
        book.Add("Ui/Arrow_Left", right.Flipped(), 2, 3);

        book.AddFrame("Ui/Scroll_Groove", 3, Picture.Of(7, 7, (x, y) => Opaque | (x == 3 && y is > 1 and < 5 ? Of("stone", 2) : Ink)));
        // The order of the tests settles the corners: shade is asked before light, so the pixel at
        // 5, 0 is dark although it lies in the top row.
        book.AddFrame("Ui/Scroll_Thumb", 3, Picture.Of(7, 7, (x, y) =>
            Opaque | (x is 0 or 6 ? Ink : x == 5 || y == 6 ? Of("gold", 1) : x == 1 || y == 0 ? Of("gold", 3) : Of("gold", 2))));
        book.Add("Ui/Scroll_Grip", Picture.Map("uuu", "...", "uuu", "...", "uuu"), 1, 2);

        book.AddFrame("Ui/Tab_Open", 4, Tab(open: true));
        book.AddFrame("Ui/Tab_Closed", 4, Tab(open: false));
    }

    /// <summary>The selection mark of buttons (both ends) and rows (left end).</summary>
    private static Picture Stud() => Picture.Of(9, 9, (x, y) =>
    {
        // Counting steps sideways plus steps up or down gives a diamond: 4 steps from the middle
        // is ink, 3 the rim, more is clear. Light falls from the upper left, so the pixel at 3, 3
        // (i + j = -2) is lit and the middle itself is not.
        int i = x - 4, j = y - 4, distance = Math.Abs(i) + Math.Abs(j);
        bool lit = i + j < 0;
        return distance > 4 ? 0 : Opaque | distance switch { 4 => Ink, 3 => Of("gold", lit ? 3 : 1), _ => lit ? Of("bone", 4) : Of("gold", 4) };
    });

    /// <summary>The middle of a thin line that parts groups.</summary>
    private static Picture RuleStud(string ramp, int step) => Picture.Of(5, 3, (x, y) => Opaque | Of(ramp, x == 2 && y == 1 ? step + 1 : step));

    /// <summary>The selection mark of slots, cards and rooms: brass corners 3 outside. Each has its pivot on the corner it belongs to.</summary>
    private static void Corners(Sketchbook book, string name, int arm)
    {
        const int gap = 3;
        int size = arm + 2;                                         // with an ink line around
        var corner = new Picture(size, size);
        for (int i = 0; i < arm; i++)
        {
            corner.Box(i, 0, 3, 3, Ink);
            corner.Box(0, i, 3, 3, Ink);
        }
        // This needs a loop of its own after the ink. In one loop, the next 3 by 3 ink box would
        // cover the brass just set.
        for (int i = 0; i < arm; i++)
        {
            uint brass = Of("gold", i < arm / 2 ? 4 : 3);
            corner.Dot(i + 1, 1, brass);
            corner.Dot(1, i + 1, brass);
        }
        var lower = Picture.Of(size, size, (x, y) => corner[x, size - 1 - y]);
        // The pivot lies the gap and one ink line in from the outer edge. With an arm of 14 the
        // size is 16, near is 4 and far is 12.
        int near = gap + 1, far = size - gap - 1;
        book.Add(name + "_UpperLeft", corner, near, near);
        book.Add(name + "_UpperRight", corner.Flipped(), far, near);
        book.Add(name + "_LowerLeft", lower, near, far);
        book.Add(name + "_LowerRight", lower.Flipped(), far, far);
    }

    private static Picture Cap() => Picture.Of(CapWidth, TubeHeight + 2, (x, y) =>
        Opaque | (x is 0 or CapWidth - 1 || y is 0 or TubeHeight + 1 ? Ink : Of("gold", y <= 2 ? 4 : y <= 4 ? 3 : 1)));

    private static Picture Knob(string brass, int face)
    {
        var knob = new Picture(9, 14);
        // Two crossed boxes leave the four corner pixels clear, which rounds the knob. Later boxes
        // cover earlier ones, so the face must come before its light, shade and groove.
        knob.Box(1, 0, 7, 14, Ink);
        knob.Box(0, 1, 9, 12, Ink);
        knob.Box(1, 1, 7, 12, Of(brass, face));
        knob.Box(1, 1, 6, 1, Of(brass, 4));
        knob.Box(1, 1, 1, 10, Of(brass, 4));
        knob.Box(7, 2, 1, 11, Of(brass, 1));
        knob.Box(4, 4, 1, 6, Of(brass, 1));
        return knob;
    }

    /// <summary>Draws the small lamp of a toggle, which also marks the current entry of a list.</summary>
    private static Picture Lamp(bool lit, string rim)
    {
        var lamp = new Picture(13, 13);
        // The bands are tested from the rim inward, so each needs only its lower bound.
        lamp.Disc(6, 6, 5.3f, (i, j, distance) =>
            distance >= 4.5f ? Ink
            : distance >= 3.4f ? Of(rim, i + j < 0 ? 3 : 1)
            : lit ? distance < 1.6f ? Of("bone", 4) : Of("gold", i + j > 2 ? 3 : 4)
            : Of("stone", i + j < -2 ? 2 : 0));
        return lamp;
    }

    /// <summary>An index card on the upper edge of paper; it has no lower edge.</summary>
    private static Picture Tab(bool open) => Picture.Of(10, 10, (x, y) =>
    {
        // The last term cuts the upper corners: at 1, 1 it gives 1 + 1 - 3 = -1, clear, and at 1,
        // 2 it gives 0, ink. The distance to the bottom is left out, which keeps the lower edge
        // open.
        int side = Math.Min(x, 9 - x), edge = Math.Min(Math.Min(side, y), side + y - 3);
        if (edge < 0) return 0;
        return Opaque | (edge == 0 ? Ink : open ? Of("bone", edge == 1 ? 4 : 3) : Of("wood", edge == 1 ? 2 : 1));
    });
}
