/// <summary>The map part of a room file: one character per tile, the floor's rectangle beginning at (0, 0).</summary>
internal sealed class RoomMapText
{
    private readonly string file;
    private readonly int lastLine, left, low;

    public readonly Dictionary<RoomCoord, char> Floor = [];

    /// <summary>Digits beside the floor: where doors may stand.</summary>
    public readonly Dictionary<RoomCoord, char> Doors = [];

    /// <summary>The first line after the map, counted from 0.</summary>
    public int End => lastLine + 1;

    public RoomMapText(string file, string[] lines)
    {
        this.file = file;
        lastLine = 0;
        while (lastLine + 1 < lines.Length && IsMap(lines[lastLine + 1])) lastLine++;
        int stray = Array.FindIndex(lines, End, line => line.TrimStart().Split(' ')[0].Contains('.'));
        if (stray >= 0) throw RoomFileTokens.At(file, stray + 1, 1, "a row of the map begins with a blank or a door's digit, right below the row before");
        for (int row = 1; row <= lastLine; row++)
            for (int x = 0; x < lines[row].Length; x++)
                if (lines[row][x] is var sign and not ' ') (char.IsAsciiDigit(sign) ? Doors : Floor)[new(x, lastLine - row)] = sign;
        if (Floor.Count == 0) throw RoomFileTokens.At(file, 2, 1, "there is no floor");
        left = Floor.Keys.Min(t => t.x);
        low = Floor.Keys.Min(t => t.y);
        Move(Floor);
        Move(Doors);
    }

    /// <summary>The first column holds digits and blanks only; a digit with a blank behind it is a line about a door.</summary>
    private static bool IsMap(string line) => line.Length > 0 && (line[0] == ' ' || char.IsAsciiDigit(line[0]) && line.Length > 1 && line[1] != ' ');

    /// <summary>Tiles as a reader sees them: from the top, left to right.</summary>
    public IEnumerable<(RoomCoord Tile, char Sign)> InOrder => Floor.OrderByDescending(t => t.Key.y).ThenBy(t => t.Key.x).Select(t => (t.Key, t.Value));

    public ContentException Fault(RoomCoord tile, string reason) => RoomFileTokens.At(file, lastLine - (tile.y + low) + 1, tile.x + left + 1, reason);

    private void Move(Dictionary<RoomCoord, char> tiles)
    {
        var moved = tiles.Select(t => (Tile: t.Key - new RoomCoord(left, low), t.Value)).ToList();
        tiles.Clear();
        foreach (var (tile, sign) in moved) tiles[tile] = sign;
    }
}
