using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>
/// What lies on paper: the engraved map of the loading screen with its pins and the table
/// below it, the stamp of a death, a clip for photographs.
/// </summary>
public sealed class Travel() : Family(Page.Interface)
{
    private const int MapWidth = 346, MapHeight = 290;

    public override void Fill(Sketchbook book)
    {
        book.AddFrame("Travel/Table", 1, Picture.Of(130, 130, (x, y) => Planks(x - 1, y - 1)));
        book.Add("Travel/Map", 0, 0, () => Picture.Of(MapWidth, MapHeight, Coast));
        book.Add("Travel/Pin", Pin("red"), 5, 13);
        book.Add("Travel/Pin_Current", Pin("gold"), 5, 13);
        book.Add("Travel/Pin_Locked", Pin("stone"), 5, 13);
        book.Add("Travel/Thread", Picture.Of(1, 3, (_, y) => y == 2 ? Veil(Ink, .4f) : Opaque | Of("red", y == 0 ? 3 : 2)), 0, 1);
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

    /// <summary>A table under a weak lamp.</summary>
    private static uint Planks(int x, int y)
    {
        x = (x + 128) % 128;
        y = (y + 128) % 128;
        int row = y / 16, along = (x + row * 45) % 128;
        if (y % 16 == 15 || along is 0 or 64) return Opaque | Ink;
        float grain = Noise.Cloud(x / 16f, y * .9f, 7 + row, 8);
        return Opaque | (y % 16 == 0 ? Of("wood", 1) : grain > .56f ? Of("wood", 1) : Of("wood", 0));
    }

    private static Picture Pin(string ramp)
    {
        var pin = new Picture(11, 15);
        pin.Disc(5, 5, 5.3f, (i, j, distance) => distance > 4.3f ? Ink : Of(ramp, i + j < -3 ? 4 : i + j < 2 ? 3 : 2));
        pin.Box(5, 10, 1, 4, Of("stone", 4));
        return pin;
    }

    /// <summary>An engraved coast: two ink lines along the edge of noise, strokes on the water, tufts on land.</summary>
    private static uint Coast(int x, int y)
    {
        static float Land(int x, int y) => Noise.Cloud(x / 74f, y / 60f, 19) + (y - MapHeight * .5f) / MapHeight * .5f - .02f;
        float here = Land(x, y), right = Land(x + 1, y), below = Land(x, y + 1);
        bool Line(float level) => here >= level != right >= level || here >= level != below >= level;
        bool Tuft(int x, int y) => x % 9 == 4 && y % 7 == 3 && Noise.At(x, y, 9) > .45f;
        if (Line(.5f)) return Opaque | Of("bone", 1);
        bool wave = here < .45f && y % 5 == 0 && Noise.Smooth(x / 9f, y, 4) > .62f + (.45f - here) * 2;
        bool grass = here > .56f && (Tuft(x, y) || Tuft(x + 1, y - 1) || Tuft(x - 1, y - 1));
        return Line(.46f) || wave || grass ? Opaque | Of("bone", 2) : 0;
    }

    /// <summary>Two worn rings around a skull: no words, so that nobody has to translate it.</summary>
    private static Picture Stamp()
    {
        uint red = Of("red", 2);
        var stamp = new Picture(39, 39);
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
