namespace Forge;

/// <summary>A pixel of a block's top or front.</summary>
/// <param name="X">The column within the tile.</param>
/// <param name="Y">Within the tile on the top; from the upper edge on the front.</param>
/// <param name="Side">Pixels to the nearer of the left and right edge; far where the block goes on.</param>
/// <param name="End">The same for the back and front edge of the top.</param>
/// <param name="RunsUp">The block is part of an upright row.</param>
internal readonly record struct Spot(int X, int Y, int Side, int End, bool RunsUp)
{
    public int Edge => Math.Min(Side, End);
}

/// <summary>Furniture that joins equal neighbours on every side, so that a row, column or patch of tiles looks like one piece.</summary>
/// <param name="Height">The height of its front, in pixels.</param>
/// <param name="Back">Pixels of its tile that it leaves free at the back when it ends there.</param>
internal sealed record Block(int Height, int Back, Func<Spot, uint> Top, Func<Spot, uint> Front)
{
    private const int Tile = 32, Beside = 1, Before = 6, Far = 99, Shade = 4;           // pixels
    private const uint Shadow = 0x78000000 | Palette.Ink;
    private const string Joints = "LRUD";
    private static readonly string[] Corners = ["LU", "RU", "LD", "RD"];

    /// <summary>If false, each block of an upright row shows its own front, so that tall things stand up.</summary>
    public bool JoinsUp { get; init; } = true;

    /// <summary>Whether its edge also turns where two neighbours meet round a corner, as at a crossing of carpets.</summary>
    public bool TurnsInwards { get; init; }

    /// <summary>Whether the floor shows where it draws nothing; else that is dark, as between the legs of a table.</summary>
    public bool IsRagged { get; init; }

    /// <summary>Each choice of neighbours, such as "" for none and "LR" for one on either side.</summary>
    public static IEnumerable<string> Choices =>
        Enumerable.Range(0, 1 << Joints.Length).Select(choice => string.Concat(Joints.Where((_, i) => (choice >> i & 1) != 0)));

    public static string NameOf(string name, string joined) => joined == "" ? name : $"{name}/{joined}";

    /// <summary>
    /// One picture for each choice of neighbours: "NAME" alone, "NAME/LR" between two, and so on.
    /// "NAME/LRU-LU" has no neighbour in the corner between its left and its upper one.
    /// </summary>
    public void Fill(Sketchbook book, string name)
    {
        foreach (string joined in Choices)
        {
            string[] turns = TurnsInwards ? [.. Corners.Where(corner => corner.All(joined.Contains))] : [];
            for (int choice = 0; choice < 1 << turns.Length; choice++)
            {
                string[] open = [.. turns.Where((_, i) => (choice >> i & 1) != 0)];
                book.Add(NameOf(name, joined) + string.Concat(open.Select(corner => "-" + corner)), Tile / 2, Tile / 2 + Height,
                    () => Draw(joined.Contains('L'), joined.Contains('R'), JoinsUp && joined.Contains('U'), JoinsUp && joined.Contains('D'), open));
            }
        }
    }

    /// <param name="open">Corners between two neighbours in which the piece ends.</param>
    public Picture Draw(bool left, bool right, bool up, bool down, params string[] open) => Picture.Of(Tile, down ? Tile : Tile + Height, (x, y) =>
    {
        bool isFlat = Height == 0;
        int side = Math.Min(left ? Far : x - Beside, right ? Far : Tile - 1 - Beside - x);
        int back = up ? Far : y - Back;
        int front = down ? Far : (isFlat ? Tile - Back : Tile - Before) - 1 - y;
        foreach (string corner in open)
            side = Math.Min(side, Math.Max(corner[0] == 'L' ? x - Beside : Tile - 1 - Beside - x, corner[1] == 'U' ? y - Back : Tile - Back - 1 - y));
        int below = -front - 1;
        if (side < 0 || back < 0 || below >= Height + (isFlat ? 0 : Shade)) return 0;
        if (below >= Height) return below < Height + Shade / 2 || (x + y) % 2 == 0 ? Shadow : 0;
        uint colour = below < 0 ? Top(new(x, y, side, Math.Min(back, front), up || down)) : Front(new(x, below, side, Far, up));
        if (colour == 0) return isFlat || IsRagged ? 0 : Shadow;
        return !isFlat && (side == 0 || back == 0 || below == Height - 1) ? Picture.Solid | Palette.Ink : colour;
    });
}
