namespace Forge;

/// <summary>
/// The text font: "Font/0041" is an A, named by its code point, white so that the game can tint it.
/// "Edge/0041" is the same letter grown by one pixel, to be drawn in ink below text that stands over the scene.
/// The pivot lies at the pen: left end, top of the capitals. The next letter stands width - pivotX + 1 further right, a blank is 3 wide, lines are 13 apart.
/// </summary>
public sealed class Font() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Margin = 4;                                   // free pixels around the letter, for accents and the edge

    public override void Fill(Sketchbook book)
    {
        foreach (var (sign, glyph) in Alphabet.Glyphs)
        {
            var letter = new Picture(glyph.Width + 2 * Margin, 20);
            var edge = new Picture(letter.Width, letter.Height);
            foreach (var (x, y) in glyph.Pixels)
            {
                letter.Dot(x + Margin, y + Margin, White);
                edge.Box(x + Margin - 1, y + Margin - 1, 3, 4, White);      // one row more below: a shadow
            }
            book.Add($"Font/{(int)sign:X4}", letter, Margin, Margin);
            book.Add($"Edge/{(int)sign:X4}", edge, Margin, Margin);
        }
    }
}
