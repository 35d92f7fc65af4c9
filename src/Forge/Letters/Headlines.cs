using Engine;

namespace Forge;

/// <summary>
/// Letters of headlines. "Font2/0041" and "Font3/0041" are white, for paper; "Gold2", "Gold3" and "Bone2" are shaded from top to bottom
/// with an ink outline, for dark grounds. Those of size 3 are the text font's with smoothed corners, for names that no sign is painted for.
/// The next letter stands width - pivotX + size further right; serifs of size 2 reach into the gaps at both sides.
/// </summary>
public sealed class Headlines() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Large = 3, Above = 4 * Large, Height = 15 * Large, Margin = 2;

    public override void Fill(Sketchbook book)
    {
        foreach (char sign in Alphabet.Glyphs.Keys)
        {
            var (glyph, large) = (HeadlineAlphabet.Glyphs[sign], Alphabet.Glyphs[sign]);
            string code = $"2/{(int)sign:X4}", largeCode = $"{Large}/{(int)sign:X4}";
            book.Add("Font" + code, Margin + 1, Above, () => Drawn(glyph));
            book.Add("Gold" + code, Margin + 1, Above, () => Embossed(Drawn(glyph), HeadlineAlphabet.CapitalHeight, "gold"));
            book.Add("Bone" + code, Margin + 1, Above, () => Embossed(Drawn(glyph), HeadlineAlphabet.CapitalHeight, "bone"));
            book.Add("Font" + largeCode, Margin, Above, () => Enlarged(large));
            book.Add("Gold" + largeCode, Margin, Above, () => Embossed(Enlarged(large), Alphabet.CapitalHeight * Large, "gold"));
        }
    }

    private static Picture Drawn(Glyph glyph) => Pictured(glyph.Width, (x, y) => glyph.Has(x, y));

    /// <summary>Each pixel becomes a square; outer corners are cut, inner corners filled.</summary>
    private static Picture Enlarged(Glyph glyph) => Pictured(glyph.Width * Large, (x, y) =>
    {
        int cellX = Cell(x), cellY = Cell(y), sideX = x - cellX * Large - 1, sideY = y - cellY * Large - 1;
        bool filled = glyph.Has(cellX, cellY);
        if (sideX == 0 || sideY == 0) return filled;
        bool across = glyph.Has(cellX + sideX, cellY), along = glyph.Has(cellX, cellY + sideY), between = glyph.Has(cellX + sideX, cellY + sideY);
        if (!filled) return across && along && !(glyph.Has(cellX - sideX, cellY) && glyph.Has(cellX, cellY - sideY));
        return across || along || between || !(glyph.Has(cellX - sideX, cellY) || glyph.Has(cellX, cellY - sideY));
    });

    private static int Cell(int pixel) => (int)MathF.Floor(pixel / (float)Large);

    private static Picture Pictured(int width, Func<int, int, bool> isFilled) => Picture.Of(width + 2 * Margin, Height, (x, y) =>
        isFilled(x - Margin, y - Above) ? Picture.Solid | White : 0);

    private static Picture Embossed(Picture letter, int capitalHeight, string ramp) => Picture.Of(letter.Width, letter.Height, (x, y) =>
        letter[x, y] != 0 ? Picture.Solid | Palette.Of(ramp, 4 - Shades.Seams.Count(seam => y - Above >= seam * capitalHeight))
        : (letter[x - 1, y] | letter[x + 1, y] | letter[x, y - 1] | letter[x, y + 1] | letter[x - 1, y - 1] | letter[x, y - 2]) != 0
            ? Picture.Solid | Palette.Ink : 0);
}
