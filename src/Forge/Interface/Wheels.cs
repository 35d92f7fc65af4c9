/*
 * Paints ten counter wheels pixel by pixel, taking the digit's shape from a shared table and
 * shading the drum by the distance from its upper and lower rims.
 */
using static Forge.Palette;

namespace Forge;

/// <summary>The wheels of a counter, "Ui/Wheel_0" to "Ui/Wheel_9": a dark digit on an ivory drum.</summary>
public sealed class Wheels() : Family(Page.Interface)
{
    private const int Width = 9, Height = 13, DigitWidth = 5, DigitHeight = 7, DigitLeft = 2, DigitTop = 3;

    /// <summary>
    /// Each string is one pixel row through all ten digits, 6 columns apiece with the gap, so digit
    /// 3 starts at column 18.
    /// </summary>
    private static readonly string[] Digits =
    [
        ".###. ..#.. .###. ####. ...#. ##### .###. ##### .###. .###.",
        "#...# .##.. #...# ....# ..##. #.... #.... ....# #...# #...#",
        "#...# ..#.. ....# ....# .#.#. ####. #.... ...#. #...# #...#",
        "#...# ..#.. ...#. .###. #..#. ....# ####. ...#. .###. .####",
        "#...# ..#.. ..#.. ....# ##### ....# #...# ..#.. #...# ....#",
        "#...# ..#.. .#... ....# ...#. #...# #...# ..#.. #...# ....#",
        ".###. .###. ##### ####. ...#. .###. .###. ..#.. .###. .###.",
    ];

    public override void Fill(Sketchbook book)
    {
        foreach (int digit in Enumerable.Range(0, 10)) book.Add("Ui/Wheel_" + digit, Picture.Of(Width, Height, (x, y) => Picture.Solid | Wheel(digit, x, y)));
    }

    private static uint Wheel(int digit, int x, int y)
    {
        int column = x - DigitLeft, row = y - DigitTop, fromRim = Math.Min(y, Height - 1 - y);
        // The range checks must come before the lookup, which would otherwise leave the table or
        // run into a neighbouring digit.
        bool isDigit = column is >= 0 and < DigitWidth && row is >= 0 and < DigitHeight && Digits[row][digit * (DigitWidth + 1) + column] == '#';
        // Bone 2, 3, then 4 from the rim inwards makes the drum look round.
        return isDigit || fromRim == 0 || x is 0 or Width - 1 ? Ink : Of("bone", Math.Min(4, fromRim + 1));
    }
}
