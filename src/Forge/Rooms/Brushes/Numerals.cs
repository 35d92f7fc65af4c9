namespace Forge;

/// <summary>Digits for plates and boards.</summary>
internal static class Numerals
{
    private static readonly string[] Rows =
    [
        "### .#. ### ### #.# ### ### ### ### ###",
        "#.# ##. ..# ..# #.# #.. #.. ..# #.# #.#",
        "#.# .#. ### .## ### ### ### .#. ### ###",
        "#.# .#. #.. ..# ..# ..# #.# .#. #.# ..#",
        "### ### ### ### ..# ### ### .#. ### ###",
    ];

    /// <summary>Paints digits of 3 x 5 dots by the middle of their lower edge.</summary>
    /// <param name="dot">Pixels a dot.</param>
    public static void Number(this Canvas c, uint colour, int x, int y, string digits, int dot = 1)
    {
        int width = (digits.Length * 4 - 1) * dot;
        c.Paint(x - width / 2, y, width, 5 * dot, (i, j) =>
            Rows[4 - j / dot].ElementAtOrDefault((digits[i / dot / 4] - '0') * 4 + i / dot % 4) == '#' ? colour : 0);
    }
}
