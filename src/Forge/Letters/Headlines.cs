using Engine;

namespace Forge;

/// <summary>
/// Letters of headlines. "Font2/0041" is white, for paper; "Gold2" and "Bone2" are shaded from top to bottom with an ink outline, for dark grounds.
/// The pen stands one pixel right of the letter's left end, so that serifs reach into the gaps at both sides.
/// </summary>
public sealed class Headlines() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Above = 8, Left = 3, Height = 30;             // pixels above the capitals, left of the pen, and in all

    public override void Fill(Sketchbook book)
    {
        foreach (char sign in Alphabet.Glyphs.Keys)
        {
            var glyph = HeadlineAlphabet.Glyphs[sign];
            string code = $"2/{(int)sign:X4}";
            book.Add("Font" + code, Left, Above, () => Drawn(glyph, _ => White));
            book.Add("Gold" + code, Left, Above, () => Embossed(glyph, "gold"));
            book.Add("Bone" + code, Left, Above, () => Embossed(glyph, "bone"));
        }
    }

    private static Picture Drawn(Glyph glyph, Func<int, uint> colour) => Picture.Of(glyph.Width + 2 * Left, Height, (x, y) =>
        glyph.Has(x - Left + 1, y - Above) ? Picture.Solid | colour(y - Above) : 0);

    private static Picture Embossed(Glyph glyph, string ramp)
    {
        var letter = Drawn(glyph, row => Palette.Of(ramp, 4 - Shades.Seams.Count(seam => row >= seam * HeadlineAlphabet.CapitalHeight)));
        return Picture.Of(letter.Width, letter.Height, (x, y) => letter[x, y] != 0 ? letter[x, y]
            : (letter[x - 1, y] | letter[x + 1, y] | letter[x, y - 1] | letter[x, y + 1] | letter[x - 1, y - 1] | letter[x, y - 2])
                != 0 ? Picture.Solid | Palette.Ink : 0);
    }
}
