namespace Forge;

/// <summary>
/// The dark along the walls that makes them stand up. Each floor cell takes four pieces, one a quarter:
/// "Rooms/Shade/UpperLeft…", "UpperRight…", "LowerLeft…", "LowerRight…",
/// upper ones 16 x 20 pixels, lower ones 16 x 12, all with their pivot in the cell's upper left corner. What
/// follows the quarter says which of the three cells it looks at are no floor:
/// "Front" only the one above or below, "Side" only the one to the left or right, "Both" those two,
/// "Tip" only the one across the corner. None of them: no piece.
/// </summary>
/// <remarks>
/// "Doors/Shade/…" is the dark end of a passage, with the pivots of the doors. All this is only painted into pictures of rooms,
/// which takes a whole page into memory, so it has a small one of its own.
/// </remarks>
public sealed class ContactShade() : Family(Page.Scene)
{
    private const int Cell = 32, Half = 16, Seam = 20;
    private const uint Dark = 0x0d0b1a;
    private const float Deep = .52f, Soft = .74f;                   // how much of the floor still shows
    private static readonly string[] Beside = ["Front", "Side", "Both", "Tip"];

    public override void Fill(Sketchbook book)
    {
        foreach (bool upper in new[] { true, false })
            foreach (bool left in new[] { true, false })
                foreach (var walls in Beside)
                    book.Add($"Rooms/Shade/{(upper ? "Upper" : "Lower")}{(left ? "Left" : "Right")}{walls}", 0, 0, () => Quarter(upper, left, walls));

        book.Add("Doors/Shade/Side", Cell, 3 * Cell, () => Picture.Of(Cell, 3 * Cell, (x, y) => Passage(x, y, (1.3f * Cell - x) / (2 * Cell))));
        book.Add("Doors/Shade/Bottom", Cell, 0, () => Picture.Of(2 * Cell, Cell, (x, y) => Passage(x, y, .3f + y / (2f * Cell))));
    }

    private static Picture Quarter(bool upper, bool left, string walls) => Picture.Of(Cell, Cell, (x, y) =>
    {
        if (upper != y < Seam || left != x < Half) return 0;
        float across = (left ? x : Cell - 1 - x) * 1.6f + 2, down = upper ? y * .8f + 1 : (Cell - 1 - y) * 2.6f + 7;
        float distance = walls switch
        {
            "Front" => down,
            "Side" => across,
            "Both" => MathF.Min(across, down),
            _ => MathF.Sqrt(across * across + down * down),
        };
        bool odd = (x + y) % 2 != 0;
        float shows = distance switch { < 4 => Deep, < 8 => odd ? Soft : Deep, < 13 => Soft, < 17 => odd ? 1 : Soft, _ => 1 };
        return shows == 1 ? 0 : (uint)((1 - shows) * 255) << 24 | Dark;
    });

    /// <param name="share">From 0 for clear to 1 for ink, in chequered steps.</param>
    private static uint Passage(int x, int y, float share)
    {
        const int steps = 6;
        int step = (int)(share * steps + ((x + y) % 2 == 0 ? .4f : 0));
        return step <= 0 ? 0 : step >= steps ? Picture.Solid | Palette.Ink : (uint)(255 * step / steps) << 24 | Palette.Ink;
    }
}
