using static Forge.Shapes;

namespace Forge;

/// <summary>
/// Plain white shapes for the zone map and the corner map, which tint them. Markers are 7 wide with their pivot in the middle; "_Large" ones are doubled.
/// Lines lie along x and stretch: 3 pixels thick with the wall, 8 a tile.
/// </summary>
public sealed class MapPieces() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Tile = 8;

    private static readonly Dictionary<string, string[]> Markers = new()
    {
        ["Enemy"] = [".xxxxx.", "xxxxxxx", "x..x..x", "xxxxxxx", ".xx.xx.", ".x.x.x."],
        ["Boss"] = ["x.....x", "xx...xx", "xxxxxxx", "x..x..x", "xxxxxxx", ".xxxxx.", ".x.x.x."],
        ["Chest"] = [".xxxxx.", "xxxxxxx", ".......", "xxx.xxx", "xx...xx", "xxxxxxx"],
        ["PickableObj"] = ["...x...", "..xxx..", ".xxxxx.", "xxxxxxx", ".xxxxx.", "..xxx..", "...x..."],
        ["Quest"] = ["..xxx..", "..xxx..", "..xxx..", "..xxx..", "...x...", ".......", "..xxx.."],
        ["Shop"] = [".xxxxx.", "xx...xx", "x.xxx.x", "x.x.x.x", "x.xxx.x", "xx...xx", ".xxxxx."],
        ["InfoShop"] = ["..xxx..", ".x...x.", "x..x..x", "x.xxx.x", "x..x..x", ".x...x.", "..xxx.."],
        ["ZoneEnter"] = ["..xxx..", ".x...x.", "x.....x", "x.....x", "x....xx", "x.....x", "x.....x"],
        ["Portal"] = ["..xxxx.", ".x....x", "x..xx.x", "x.x..xx", "x.x...x", ".x.xxx.", "..x...."],
        ["Checkpoint"] = ["..xxx..", "..x.x..", "...x...", ".xxxxx.", "x..x..x", "xx.x.xx", "..xxx.."],
        ["Altar"] = ["...x...", "..xx...", "...x...", "xxxxxxx", ".xxxxx.", ".x...x.", "xxxxxxx"],
        ["Player"] = ["...x...", "...x...", "..xxx..", "..xxx..", ".xxxxx.", "xxx.xxx", "x.....x"],
        ["Question"] = [".xxxx..", "xx..xx.", "....xx.", "..xxx..", "..xx...", ".......", "..xx..."],
    };

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, rows) in Markers)
        {
            book.Add("Map/" + name, Marker(rows, 1), 3, 3);
            book.Add($"Map/{name}_Large", Marker(rows, 2), 7, 7);
        }

        // an outline is 2 thick, its corner joins two of them
        book.Add("Map/RoomBorder", Bar(Tile, 2), Tile / 2, 1);
        book.Add("Map/RoomCorner", Bar(2, 2), 1, 1);
        book.Add("Map/RoomCorridor", Picture.Of(Tile, 4, (_, y) => Opaque | (y is 0 or 3 ? 0x808080u : White)), Tile / 2, 2);
        book.Add("Map/RoomCorridorCorner", Picture.Of(4, 4, (x, y) => Opaque | (x == 0 || y == 0 || x == 3 && y == 3 ? 0x808080u : White)), 2, 2);
        book.Add("Map/RoomFloor", Bar(Tile, Tile), Tile / 2, Tile / 2);
        book.AddFrame("Map/RoomUnseen", 1, Picture.Of(12, 12, (x, y) => (x + y) % 5 == 0 ? Opaque | White : 0));
    }

    private static Picture Bar(int width, int height) => Picture.Of(width, height, (_, _) => Opaque | White);

    /// <summary>At double size outer corners are cut and inner corners filled, as in headlines.</summary>
    private static Picture Marker(string[] rows, int size)
    {
        bool At(int x, int y) => y >= 0 && y < rows.Length && x is >= 0 and < 7 && rows[y][x] == 'x';
        return Picture.Of(7 * size, 7 * size, (x, y) =>
        {
            int cellX = x / size, cellY = y / size, sideX = x % size == 0 ? -1 : 1, sideY = y % size == 0 ? -1 : 1;
            bool filled = At(cellX, cellY), across = At(cellX + sideX, cellY), along = At(cellX, cellY + sideY);
            bool turns = filled ? !At(cellX + sideX, cellY + sideY) : !At(cellX - sideX, cellY) || !At(cellX, cellY - sideY);
            if (size == 2 && across == along && across != filled && turns) filled = across;
            return filled ? Opaque | White : 0;
        });
    }
}
