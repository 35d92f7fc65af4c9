namespace Engine;

/// <summary>Shows text. Its layout is finished in the call that asks for a size, whatever part of it is shown.</summary>
public class TextView : Graphic, IMeasured
{
    private const int Unlimited = int.MaxValue / 4;

    private readonly TextLayout layout = new();
    private string own = "";
    private int ownSize = 1, builtFor = -1, builtHeight, naturalWidth = -1;
    private TextStyle ownStyle;
    private bool isWrapped = true;
    private Vector2 side = new(0, 1);

    public string text
    {
        get => own;
        set { if (own != value) Change(ref own, value ?? ""); }
    }

    /// <summary>1 for everything that is read, 2 and 3 for headlines.</summary>
    public int textSize { get => ownSize; set => Change(ref ownSize, Math.Clamp(value, 1, Fonts.MostSize)); }
    public TextStyle style { get => ownStyle; set => Change(ref ownStyle, value); }

    /// <summary>The font's name; brass and bone headlines have their own.</summary>
    public string font { get => layout.font; set => Change(ref layout.font, value); }

    /// <summary>Multiplies the line height.</summary>
    public float lineSpacing { get => layout.spacing; set => Change(ref layout.spacing, value); }

    /// <summary>The text steps down from <see cref="textSize"/> until it fits the element's height, which it then no longer asks to change.</summary>
    public bool isBestFit { get; set => Change(ref field, value); }

    /// <summary>The size in which the text is drawn.</summary>
    public int shownSize => Built(PixelsAcross(rect.size.X)).size;

    /// <summary>Long lines break at the element's width.</summary>
    public bool wraps { get => isWrapped; set => Change(ref isWrapped, value); }

    /// <summary>Where the text stands in its element: (0, 1) is the upper left, (.5, .5) the middle.</summary>
    public Vector2 align { get => side; set => Change(ref side, value); }

    /// <summary>How many characters of <see cref="text"/>, tags included, are shown; the layout is that of the whole text.</summary>
    public int shownLength = int.MaxValue;

    /// <summary>The text's height at the element's width, in units.</summary>
    public float neededHeight => HeightFor(rect.size.X);

    public int lineCount => Built(PixelsAcross(rect.size.X)).lineCount;

    public float HeightFor(float width) => Built(PixelsAcross(width)).height * Ui.UnitsPerPixel;

    /// <summary>Width of the longest line when none is broken.</summary>
    public float neededWidth
    {
        get
        {
            if (naturalWidth < 0)
            {
                builtFor = -1;
                layout.Build(own, ownSize, ownStyle, Unlimited, 0, 0);
                naturalWidth = layout.width;
            }
            return naturalWidth * Ui.UnitsPerPixel;
        }
    }

    /// <summary>The least width at which the text takes no more lines than at the widest, so that no word hangs alone.</summary>
    public float SnugWidth(float widest)
    {
        const float step = 4 * Ui.UnitsPerPixel;
        if (neededWidth <= widest) return neededWidth;
        float height = HeightFor(widest);
        float width = widest;
        while (width > widest / 2 && HeightFor(width - step) <= height) width -= step;
        return width;
    }

    /// <summary>Returns the width of a line of text, in units.</summary>
    internal float WidthOf(string line)
    {
        int sum = 0;
        foreach (char letter in line) sum += Fonts.Advance(letter, ownSize);
        return sum * Ui.UnitsPerPixel;
    }

    /// <summary>The pixels of the picture that the lines cover.</summary>
    internal Rectangle inkArea
    {
        get
        {
            var area = UiPen.AreaOf(rect);
            var lines = Built(area.Width);
            return new(area.X + (int)MathF.Floor((area.Width - lines.width) * side.X), area.Y + Top(area.Height), lines.width, lines.height);
        }
    }

    float? IMeasured.Wish(int axis) => axis == 0 ? neededWidth : isBestFit ? null : HeightFor(rect.Length(0));

    internal override void Draw(UiPen pen)
    {
        if (own == "" || shownLength <= 0) return;
        var letters = Built(pen.width).letters;
        int top = Top(pen.height), zoom = Fonts.Zoom(layout.size);
        var shades = layout.size == 1 ? null : ownStyle switch { TextStyle.Gold => Shades.Brass, TextStyle.Bone => Shades.Bone, _ => null };
        if (ownStyle != TextStyle.Plain)
            foreach (var letter in letters)
            {
                if (letter.index >= shownLength) break;
                if (letter.edge is { } edge) pen.Letter(edge, letter.x, letter.y + top, UiPen.Ink, color.A);
                else if (letter.face == null) pen.Sign(letter.sign, letter.x, letter.y + top + 1, layout.size, color.A, UiPen.Ink);
                else if (shades == null) pen.Letter(letter.face, letter.x, letter.y + top + layout.size, UiPen.Ink, color.A, zoom);
            }
        foreach (var letter in letters)
        {
            if (letter.index >= shownLength) break;
            bool isFlatBrass = ownStyle == TextStyle.Gold && layout.size == 1;
            var tint = letter.tint ?? (isFlatBrass ? Shades.Brass[1] : color with { A = byte.MaxValue });
            if (letter.face is { } face) pen.Letter(face, letter.x, letter.y + top, tint, color.A, zoom);
            else if (shades == null || letter.tint != null) pen.Sign(letter.sign, letter.x, letter.y + top, layout.size, color.A, tint);
            else pen.Sign(letter.sign, letter.x, letter.y + top, layout.size, color.A, shades);
        }
    }

    private int Top(int height) => (int)MathF.Floor((height - layout.height) * (1 - side.Y));

    private static int PixelsAcross(float units) => (int)MathF.Round(units / Ui.UnitsPerPixel);

    private TextLayout Built(int width)
    {
        int height = isBestFit ? PixelsAcross(rect.Length(1)) : Unlimited;
        if (builtFor == width && builtHeight == height) return layout;
        for (int size = ownSize; size >= 1; size--)
        {
            layout.Build(own, size, ownStyle, isWrapped ? width : Unlimited, width, side.X);
            if (!isBestFit || (layout.height <= height && layout.width <= width)) break;
        }
        if (isWrapped && side.X == Spot.Middle.X && layout is { lineCount: > 1, splitsWord: false }) Balance(width);
        builtFor = width;
        builtHeight = height;
        return layout;
    }

    /// <summary>Makes centred lines about equally long, so that no word stands alone on the last one.</summary>
    private void Balance(int width)
    {
        int size = layout.size, lines = layout.lineCount, tooNarrow = 0, wideEnough = layout.width;
        while (wideEnough - tooNarrow > 1)
        {
            int room = (tooNarrow + wideEnough) / 2;
            layout.Build(own, size, ownStyle, room, width, side.X);
            if (layout.splitsWord || layout.lineCount > lines) tooNarrow = room;
            else wideEnough = room;
        }
        layout.Build(own, size, ownStyle, wideEnough, width, side.X);
    }

    private void Change<T>(ref T field, T value)
    {
        builtFor = -1;
        naturalWidth = -1;
        Set(ref field, value);
    }
}
