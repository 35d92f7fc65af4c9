namespace Forge;

/// <summary>
/// Letters at double and triple size with smoothed corners. "Font2/0041" and "Font3/0041" are white, for paper; "Gold2", "Gold3" and "Bone2" are
/// shaded from top to bottom with an ink outline, for dark grounds. Pens, gaps and lines are those of the text font times the size.
/// </summary>
public sealed class Headlines() : Family(Page.Interface)
{
    private const uint White = 0xffffff;
    private const int Above = 4, Left = 1, Rows = 15;               // cells around and in a letter
    private const float CapitalHeight = 7;

    /// <summary>Down to these shares of a capital's height the steps 4, 3 and 2 of the ramp reach; the rest is step 1.</summary>
    private static readonly float[] Bands = [.2f, .45f, .75f];

    public override void Fill(Sketchbook book)
    {
        foreach (var (sign, glyph) in Alphabet.Glyphs)
            foreach (int size in new[] { 2, 3 })
            {
                string code = $"{size}/{(int)sign:X4}";
                int x = Left * size, y = Above * size;
                book.Add("Font" + code, x, y, () => Enlarged(glyph, size, _ => White));
                book.Add("Gold" + code, x, y, () => Embossed(glyph, size, "gold"));
                if (size == 2) book.Add("Bone" + code, x, y, () => Embossed(glyph, size, "bone"));
            }
    }

    private static Picture Embossed(Glyph glyph, int size, string ramp)
    {
        var letter = Enlarged(glyph, size, row => Palette.Of(ramp, 4 - Bands.Count(band => row >= band * CapitalHeight)));
        return Picture.Of(letter.Width, letter.Height, (x, y) => letter[x, y] != 0 ? letter[x, y]
            : (letter[x - 1, y] | letter[x + 1, y] | letter[x, y - 1] | letter[x, y + 1] | letter[x - 1, y - 1] | letter[x, y - 2])
                != 0 ? Picture.Solid | Palette.Ink : 0);
    }

    /// <summary>Each pixel becomes a square; outer corners are cut, inner corners filled, except at short arms.</summary>
    private static Picture Enlarged(Glyph glyph, int size, Func<float, uint> colour) => Picture.Of((glyph.Width + 2 * Left) * size, Rows * size, (x, y) =>
    {
        int cellX = x / size - Left, cellY = y / size - Above;
        int sideX = Math.Sign(x % size * 2 - (size - 1)), sideY = Math.Sign(y % size * 2 - (size - 1));
        bool filled = glyph.Has(cellX, cellY);
        if (sideX != 0 && sideY != 0)
        {
            bool across = glyph.Has(cellX + sideX, cellY), along = glyph.Has(cellX, cellY + sideY), between = glyph.Has(cellX + sideX, cellY + sideY);
            bool goesOn = glyph.Has(cellX - sideX, cellY) || glyph.Has(cellX, cellY - sideY);
            if (filled && !across && !along && !between && goesOn) filled = IsShortArm(glyph, cellX, cellY);
            else if (!filled && across && along && !(glyph.Has(cellX - sideX, cellY) && glyph.Has(cellX, cellY - sideY)))
                filled = !IsShortArm(glyph, cellX, cellY + sideY);
        }
        return filled ? Picture.Solid | colour(y / (float)size - Above) : 0;
    });

    /// <summary>True for the end of a bar that reaches one pixel past its stem, as in t. Rounded off, nothing would be left of it.</summary>
    private static bool IsShortArm(Glyph glyph, int x, int y)
    {
        return !glyph.Has(x, y - 1) && !glyph.Has(x, y + 1) && (IsBeside(-1) || IsBeside(1));

        bool IsBeside(int stem) => !glyph.Has(x - stem, y) && glyph.Has(x + stem, y) && glyph.Has(x + 2 * stem, y)
            && (glyph.Has(x + stem, y - 1) || glyph.Has(x + stem, y + 1));
    }
}
