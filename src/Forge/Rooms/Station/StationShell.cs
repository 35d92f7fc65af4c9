using static Forge.Floors;

namespace Forge;

/// <summary>Floors, walls and edges of the Station: herringbone brick, glazed tiles and a riveted girder.</summary>
public sealed class StationShell() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        new Shell([Herringbone], [(Tiles, Pilaster)], Girder, Growth: []) { IsPeaceful = true }.Fill(book, "Station");
        book.Flat("Objects/EdgeLine", Picture.Of(32, 32, Edge));
        book.Flat("Objects/CompassRose", Picture.Of(104, 80, (x, y) => Rose(x - 51.5f, (y - 39.5f) * 1.3f)));
        book.Flat("Decor/Station/Ticket", Picture.Map("mmmrmmm", "mllrmlm", "mmmrmmm"));
        book.Flat("Decor/Station/Stub", Picture.Map("JJJJ.", "JHHJJ", "JJJJ."));
        book.Flat("Decor/Station/Label", Picture.Map("...eeeee", "lllekkee", "l..eeeee"));
    }

    /// <summary>Bricks of 16 by 4; each diagonal of cells alternates between four lying and four upright ones.</summary>
    private static Picture Herringbone() => Picture.Of(Size, Size, (x, y) =>
    {
        const int Cell = 4, Cells = Size / Cell;
        int column = x / Cell, row = y / Cell, place = (column - row + Cells) % 8;
        bool lies = place < 4;
        var (first, top) = lies ? (column - place, row) : (column, row - (7 - place));
        bool isJoint = lies ? y % Cell == 3 || place == 3 && x % Cell == 3 : x % Cell == 3 || place == 4 && y % Cell == 3;
        float step = isJoint ? .95f : (lies ? 1.55f : 1.35f) + Noise.At((first + Cells) % Cells, (top + Cells) % Cells, 3) * .4f;
        return Picture.Mix(Tone("wood", step), Tone("coat", step), .5f + Noise.Cloud(x / 32f, y / 32f, 5, 4) * .3f);
    });

    /// <summary>Cream above, a band of ox blood, green below.</summary>
    private static Picture Tiles() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        const int Beam = 7, Band = 31, Dado = 37, Skirting = 58;
        if (y < Beam) return Tone("sea", y == 0 ? 2.6f : y == Beam - 1 ? 0 : y == 3 && x % 8 == 3 ? 3 : 1.2f);
        if (y >= Skirting) return Tone("sea", y == Skirting ? 1.6f : x % 16 == 0 ? 0 : .5f);
        if (y is >= Band and < Dado) return y is Band or Dado - 1 ? Tone("gold", 1.6f) : Tone("red", (x + (y - Band) / 3 * 4) % 8 < 4 ? 1.5f : .8f);
        int from = y < Band ? y - Beam : y - Dado, row = from / 4, along = (x + row % 2 * 4) % Faces.Width;
        bool isJoint = from % 4 == 3 || along % 8 == 7, shines = from % 4 == 0 && along % 8 < 2;
        float glaze = Noise.At(along / 8, y < Band ? row : row + 9, 2) * .35f + (isJoint ? -.45f : shines ? .4f : 0);
        return y < Band ? Tone("bone", (y < Beam + 3 ? 1 : 1.7f) + glaze) : Picture.Mix(Tone("sea", 1.7f + glaze), Tone("green", 1.7f + glaze), .45f);
    });

    private static Picture Pilaster(bool left) => Picture.Of(Faces.EndWidth, Faces.Height, (x, y) => (left ? x : Faces.EndWidth - 1 - x) switch
    {
        0 or 8 => Picture.Solid | Palette.Ink,
        > 8 => 0,
        var inward => y is 8 or 33 or 56 ? Tone("gold", 2.4f) : Tone("sea", inward == 4 && y % 6 == 0 ? 3.2f : inward is 1 or 7 ? 2 : 1.2f),
    });

    private static uint Girder(int distance, int along) => distance switch
    {
        0 => Tone("sea", 2.4f),
        3 when along % 8 == 3 => Tone("sea", 3),
        > 0 and < 6 => Tone("sea", along % 64 == 0 ? .2f : distance == 5 ? 1.6f : 1),
        _ => 0,
    };

    /// <summary>Coping stones with a painted line.</summary>
    private static uint Edge(int x, int y) => y switch
    {
        < 8 => 0,
        8 => Tone("coat", .6f),
        12 or 13 when Noise.At(x / 2, y, 4) > .12f => Tone("gold", 2.7f),
        _ => Tone("coat", x == 31 ? 1.4f : y == 9 ? 3.3f : y > 17 && x % 4 == 1 && y % 4 == 2 ? 3.2f : 2.6f),
    };

    /// <summary>A rose of inlaid stone. Its long needle points down.</summary>
    private static uint Rose(float x, float y)
    {
        float away = float.Hypot(x, y), turn = MathF.Atan2(x, y) / MathF.Tau + 1, fromPoint = (turn * 8 + .5f) % 1 - .5f;
        int point = (int)(turn * 8 + .5f) % 8;
        if (away > 51) return 0;
        if (away < 4) return Tone("gold", 3);
        if (MathF.Abs(fromPoint) * away * 5 < (point == 0 ? 50 : point % 2 == 0 ? 39 : 28) - away)
            return point == 0 ? Tone("red", fromPoint > 0 ? 2.6f : 1.6f) : fromPoint > 0 ? Tone("bone", 2.3f) : Tone("gold", 1.5f);
        if (away > 49.5f || away is > 41 and < 42.5f || away is > 22 and < 23) return Tone("gold", 1.8f);
        if (away > 42) return (int)(turn * 48) % 2 == 0 ? Tone("bone", 1.5f) : Tone("coat", 1);
        return Tone("sea", .9f + Noise.At((int)(x + 60) / 3, (int)(y + 60) / 3, 8) * .45f);
    }
}
