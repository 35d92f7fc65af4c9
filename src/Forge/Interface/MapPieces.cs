using static Forge.Shapes;

namespace Forge;

/// <summary>
/// Plain white shapes for the zone map and the corner map, which tint them. Markers are 7 wide with their pivot in the middle; "_Large" ones are doubled.
/// </summary>
public sealed class MapPieces() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Cells = 7, Hatch = 40, HatchStep = 5;         // pixels

    private static readonly Dictionary<string, string[]> Markers = new()
    {
        ["Enemy"] = [".xxxxx.", "xxxxxxx", "x..x..x", "xxxxxxx", ".xx.xx.", ".x.x.x."],
        ["Boss"] = ["x.....x", "xx...xx", "xxxxxxx", "x..x..x", "xxxxxxx", ".xxxxx.", ".x.x.x."],
        ["Chest"] = [".xxxxx.", "xxxxxxx", ".......", "xxx.xxx", "xx...xx", "xxxxxxx"],
        ["PickableObj"] = ["...x...", "..xxx..", ".xxxxx.", "xxxxxxx", ".xxxxx.", "..xxx..", "...x..."],
        ["Quest"] = ["..xxx..", "..xxx..", "..xxx..", "..xxx..", "...x...", ".......", "..xxx.."],
        ["Shop"] = ["xxx.xxx", "xxx.xxx", "xxx.xxx", ".......", "..xxx..", "..xxx..", "..xxx.."],
        ["InfoShop"] = ["xxxxxxx", "xx...xx", "xxxxxxx", "x.....x", "xxxxxxx", "x.....x", "xxxxxxx"],
        ["ZoneEnter"] = ["..xxx..", ".x...x.", "x.....x", "x.....x", "x....xx", "x.....x", "x.....x"],
        ["Portal"] = ["..xxx..", ".xxxxx.", "xxx.xxx", "xx...xx", "xx...xx", "xx...xx", "xx...xx"],
        ["Checkpoint"] = ["..xxx..", "..x.x..", "...x...", ".xxxxx.", "x..x..x", "xx.x.xx", "..xxx.."],
        ["Altar"] = ["...x...", "..xx...", "...x...", "xxxxxxx", ".xxxxx.", ".x...x.", "xxxxxxx"],
        ["Player"] = ["...x...", "...x...", "..xxx..", "..xxx..", ".xxxxx.", "xxx.xxx", "x.....x"],
        ["Question"] = [".xxxx..", "xx..xx.", "....xx.", "..xxx..", "..xx...", ".......", "..xx..."],
    };

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, rows) in Markers)
        {
            AddMarker(book, "Map/" + name, rows, size: 1);
            AddMarker(book, $"Map/{name}_Large", rows, size: 2);
        }

        book.Add("Map/RoomUnseen", Picture.Of(Hatch, Hatch, (x, y) => (x + y) % HatchStep == 0 ? Opaque | White : 0), 0, 0);
    }

    /// <summary>The halo is the marker grown by a pixel. It lies below, and parts the marker from walls and hatching.</summary>
    private static void AddMarker(Sketchbook book, string name, string[] rows, int size)
    {
        int width = Cells * size;
        book.Add(name, Picture.Of(width, width, (x, y) => IsInked(rows, size, x, y) ? Opaque | White : 0), width / 2, width / 2);
        book.Add(name + "_Halo", Picture.Of(width + 2, width + 2, (x, y) => IsNearInk(x - 1, y - 1) ? Opaque | White : 0), width / 2 + 1, width / 2 + 1);

        bool IsNearInk(int x, int y) => Enumerable.Range(0, 9).Any(i => IsInked(rows, size, x + i % 3 - 1, y + i / 3 - 1));
    }

    /// <summary>At double size outer corners are cut and inner corners filled, as in headlines.</summary>
    private static bool IsInked(string[] rows, int size, int x, int y)
    {
        if (x < 0 || y < 0) return false;
        int cellX = x / size, cellY = y / size, sideX = x % size == 0 ? -1 : 1, sideY = y % size == 0 ? -1 : 1;
        bool filled = At(cellX, cellY), across = At(cellX + sideX, cellY), along = At(cellX, cellY + sideY);
        bool turns = filled ? !At(cellX + sideX, cellY + sideY) : !At(cellX - sideX, cellY) || !At(cellX, cellY - sideY);
        return size == 2 && across == along && across != filled && turns ? across : filled;

        bool At(int column, int row) => row >= 0 && row < rows.Length && column is >= 0 and < Cells && rows[row][column] == 'x';
    }
}
