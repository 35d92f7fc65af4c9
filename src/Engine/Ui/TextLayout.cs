namespace Engine;

/// <summary>One letter of a finished layout, in pixels of interface art from the upper left; the place is the pen's, at the top of the capitals.</summary>
internal readonly record struct Letter(char sign, int index, int x, int y, Color? tint, SpriteData? face, SpriteData? edge);

/// <summary>Lines of text at a given width. Typing shows a growing part of it, so that no word ever jumps.</summary>
internal sealed class TextLayout
{
    private const string NotFirst = "+-，。！？：；、）》」』】”’…—·％秒";         // 秒 are the seconds behind a number
    private const string NotLast = "（《「『【“‘";
    public readonly List<Letter> letters = [];
    private readonly List<int> lineStarts = [], lineWidths = [];
    private readonly Stack<Color> tints = new();

    // the text that is being laid out
    private string face = "";
    private string? edge;
    private bool isChinese, hasSigns;
    private int room;
    private char before;

    // its current line
    private int pen, inked;

    /// <summary>The last place at which the line may break, and the one before. On a wrapped line the latter is still that of the line above.</summary>
    private Gap lastGap, gapBefore;

    /// <summary>Pixels of the longest line.</summary>
    public int width { get; private set; }
    public int height { get; private set; }
    public int size { get; private set; }
    public int lineCount => lineStarts.Count;

    /// <summary>A word was longer than a line.</summary>
    public bool splitsWord { get; private set; }

    /// <summary>Multiplies the line height.</summary>
    public float spacing = 1;

    /// <summary>The font of running text.</summary>
    public string font = Fonts.Usual;

    /// <param name="room">Pixels a line may take; the longest possible number never breaks.</param>
    /// <param name="align">0 is left, .5 the middle, 1 right.</param>
    public void Build(string text, int size, TextStyle style, int room, int width, float align)
    {
        letters.Clear();
        lineStarts.Clear();
        lineWidths.Clear();
        tints.Clear();
        splitsWord = hasSigns = false;
        this.size = size;
        this.room = room;
        isChinese = font.StartsWith(Fonts.Signs, StringComparison.Ordinal) || text.Any(Fonts.IsSign);
        (face, edge) = FacesOf(size, style);
        before = '\n';
        BeginParagraph();
        for (int i = 0; i < text.Length; i++)
        {
            char sign = text[i];
            if (sign == '<' && RichText.TryReadTag(text, i, out int length, out var tint))
            {
                if (tint is { } begun) tints.Push(begun); else tints.TryPop(out _);
                i += length - 1;
                continue;
            }
            if (sign is '\r' or RichText.Joiner) continue;
            if (sign == '\n')
            {
                EndParagraph();
                BeginParagraph();
            }
            else if (sign is ' ' or '\t') AddBlank(mayBreak: !IsValueAt(text, i + 1) && !IsSecondsAt(text, i + 1));
            else if (sign == '\u00A0') AddBlank(mayBreak: false);
            else AddLetter(sign, i);
            before = sign;
        }
        EndParagraph();
        Finish(width, align);
    }

    /// <summary>A value such as "+0.2", or the "%" behind one, stays on the line of what it belongs to.</summary>
    private static bool IsValueAt(string text, int place) =>
        place < text.Length && (text[place] == '%' || (text[place] is '+' or '-' && place + 1 < text.Length && char.IsAsciiDigit(text[place + 1])));

    /// <summary>The Latin or the Cyrillic letter for seconds stays with its number, as in "2 s".</summary>
    private static bool IsSecondsAt(string text, int place) =>
        place >= 2 && char.IsAsciiDigit(text[place - 2]) && place < text.Length && text[place] is 's' or 'с'
        && (place + 1 == text.Length || !char.IsLetter(text[place + 1]));

    /// <summary>Between a sign and one of these the eye wants a little room; punctuation brings its own.</summary>
    private static bool IsWord(char sign) => char.IsLetterOrDigit(sign) || sign is '+' or '-' or '%';

    private (string Face, string? Edge) FacesOf(int size, TextStyle style) => style switch
    {
        TextStyle.Gold when size > 1 => ("Gold2", null),
        TextStyle.Bone when size > 1 => ("Bone2", null),
        TextStyle.Outline when size == 1 => (font, "Edge"),
        _ => (size == 1 ? font : font + "2", null),
    };

    private void AddBlank(bool mayBreak)
    {
        pen += Fonts.Advance(' ', size);
        if (mayBreak) MarkBreak();
        else gapBefore = Gap.None;                                  // two words that stay together are not alone
    }

    private void AddLetter(char sign, int index)
    {
        bool isSign = Fonts.IsSign(sign), followsSign = Fonts.IsSign(before);
        int foreign = isChinese ? Fonts.AdvanceInChinese(sign) : 0;
        int advance = foreign > 0 ? foreign * size : Fonts.Advance(sign, size);
        hasSigns |= isSign;
        pen -= Fonts.Overlap(before, sign, size);
        if (isChinese && followsSign != isSign && IsWord(before) && IsWord(sign)) pen += size;
        if ((isSign || followsSign) && before is not (' ' or '\n') && !NotFirst.Contains(sign) && !NotLast.Contains(before)) MarkBreak();
        if (pen + advance - size > room && letters.Count > lineStarts[^1]) Wrap();
        bool isOwn = !isSign && foreign == 0;                       // the others come from a font of the system
        letters.Add(new(sign, index, pen, 0, tints.TryPeek(out var tint) ? tint : null,
            isOwn ? Fonts.Find(face, sign) : null, isOwn && edge != null ? Fonts.Find(edge, sign) : null));
        pen += advance;
        inked = pen - size;
    }

    private void BeginParagraph()
    {
        lineStarts.Add(letters.Count);
        pen = inked = 0;
        lastGap = gapBefore = Gap.None;
    }

    /// <summary>A last word that would stand alone takes the one before it along to its line.</summary>
    private void EndParagraph()
    {
        bool isAlone = lastGap == Gap.None && gapBefore != Gap.None;
        if (isAlone && inked + gapBefore.Rest <= room)
        {
            int start = lineStarts[^1];
            for (int i = gapBefore.At; i < letters.Count; i++)
                letters[i] = letters[i] with { x = letters[i].x + (i < start ? -gapBefore.Pen : gapBefore.Rest) };
            lineStarts[^1] = gapBefore.At;
            lineWidths[^1] = gapBefore.Inked;
            inked += gapBefore.Rest;
        }
        lineWidths.Add(inked);
    }

    private void MarkBreak()
    {
        if (letters.Count == lineStarts[^1]) return;
        if (lastGap.At != letters.Count) gapBefore = lastGap;
        lastGap = new(letters.Count, pen, inked);
    }

    /// <summary>Moves the letters after the last gap to a new line; a word longer than a line is split.</summary>
    private void Wrap()
    {
        bool isSplit = lastGap == Gap.None;
        splitsWord |= isSplit;
        var gap = isSplit ? new(letters.Count, pen, inked) : lastGap;
        lineWidths.Add(gap.Inked);
        lineStarts.Add(gap.At);
        for (int i = gap.At; i < letters.Count; i++) letters[i] = letters[i] with { x = letters[i].x - gap.Pen };
        pen -= gap.Pen;
        inked = Math.Max(0, inked - gap.Pen);
        gapBefore = isSplit || gapBefore == Gap.None ? Gap.None : gapBefore with { Rest = gap.Pen - gapBefore.Pen };
        lastGap = Gap.None;
    }

    private void Finish(int width, float align)
    {
        int pitch = (int)MathF.Round((hasSigns ? Fonts.SignLineHeight : Fonts.LineHeight) * size * spacing);
        this.width = lineWidths.Max();
        height = Fonts.LineHeight * size + pitch * (lineCount - 1);
        for (int line = 0; line < lineCount; line++)
        {
            int end = line + 1 < lineCount ? lineStarts[line + 1] : letters.Count;
            int x = (int)MathF.Floor((width - lineWidths[line]) * align), y = line * pitch;
            for (int i = lineStarts[line]; i < end; i++)
                letters[i] = letters[i] with { x = letters[i].x + x, y = y + (letters[i].face == null ? Fonts.SignRowsAbove : Fonts.RowsAbove) * size };
        }
    }

    /// <summary>A place between two words.</summary>
    /// <param name="At">The number of letters before it.</param>
    /// <param name="Pen">Pixels to the word after it.</param>
    /// <param name="Inked">Pixels to the end of the word before it.</param>
    /// <param name="Rest">Pixels from here to where the line was broken.</param>
    private readonly record struct Gap(int At, int Pen, int Inked, int Rest = 0)
    {
        public static readonly Gap None = new(-1, 0, 0);
    }
}
