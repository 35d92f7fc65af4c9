namespace Engine;

/// <summary>How a picture fills its element.</summary>
public enum ImageMode
{
    /// <summary>Frames keep their corners and repeat their edges; other pictures stand in the middle, enlarged by a whole number if there is room.</summary>
    Fitted,

    /// <summary>Drawn to the element's edges, for plain colours and lines.</summary>
    Stretched,

    /// <summary>Repeated from the upper left.</summary>
    Tiled,

    /// <summary>At its own size, its pivot on the element's pivot.</summary>
    Pinned,
}

/// <summary>The edge from which a partly filled image grows.</summary>
public enum FillFrom { Left, Right, Bottom, Top }

/// <summary>Shows a sprite by name, or a plain colour without one.</summary>
public class Image : Graphic, IMeasured, IPicture
{
    private const int LongestPlainMiddle = 2;                       // pixels; middles this short are of one colour, so stretching them is repeating them
    private string shown = "";
    private SpriteData? found;

    public string sprite
    {
        get => shown;
        set
        {
            if (shown == value) return;
            found = Sprites.GetForInterface(value);
            Set(ref shown, value);
        }
    }

    /// <summary>The sprite that is drawn; null for a plain colour.</summary>
    public SpriteData? spriteData => found;

    public ImageMode mode;

    /// <summary>The share that is shown, in whole pixels.</summary>
    public float fill = 1;
    public FillFrom fillFrom;

    public Image() => takesPointer = true;

    /// <summary>Makes the element as large as its picture.</summary>
    public void TakeSpriteSize()
    {
        if (found is { } data) rect.size = new(data.width * Ui.UnitsPerPixel, data.height * Ui.UnitsPerPixel);
    }

    float? IMeasured.Wish(int axis) =>
        found is { margin: 0 } data ? (axis == 0 ? data.width : data.height) * Ui.UnitsPerPixel : null;

    internal override void Draw(UiPen pen)
    {
        if (fill <= 0) return;
        var (width, height) = (pen.width, pen.height);
        if (fill < 1) pen.Cut(Part(width, height));
        if (sprite == "") pen.Box(0, 0, width, height, color);
        else if (found is { } data)
        {
            if (mode == ImageMode.Stretched) pen.Draw(data, 0, 0, width, height, color);
            else if (mode == ImageMode.Tiled) Repeat(pen, data, new(0, 0, data.width, data.height), new(0, 0, width, height));
            else if (mode == ImageMode.Pinned)
                pen.Draw(data, (int)(width * rect.pivot.X) - data.pivotX, (int)(height * (1 - rect.pivot.Y)) - data.pivotY, data.width, data.height, color);
            else if (data.margin > 0) DrawFrame(pen, data, width, height);
            else DrawFitted(pen, data, width, height);
        }
        if (fill < 1) pen.Cut(null);
    }

    private Rectangle Part(int width, int height)
    {
        int across = (int)MathF.Round(width * fill), along = (int)MathF.Round(height * fill);
        return fillFrom switch
        {
            FillFrom.Left => new(0, 0, across, height),
            FillFrom.Right => new(width - across, 0, across, height),
            FillFrom.Top => new(0, 0, width, along),
            FillFrom.Bottom => new(0, height - along, width, along),
        };
    }

    private void DrawFitted(UiPen pen, SpriteData data, int width, int height)
    {
        int times = Math.Max(1, Math.Min(width / data.width, height / data.height));
        int across = data.width * times, along = data.height * times;
        pen.Draw(data, (width - across) / 2, (height - along) / 2, across, along, color);
    }

    private void DrawFrame(UiPen pen, SpriteData data, int width, int height)
    {
        int margin = Math.Min(data.margin, Math.Min(width, height) / 2), middleX = data.width - 2 * data.margin, middleY = data.height - 2 * data.margin;
        Span<(int From, int Length, int To, int Room)> columns =
        [
            (0, margin, 0, margin),
            (data.margin, middleX, margin, width - 2 * margin),
            (data.width - margin, margin, width - margin, margin),
        ];
        Span<(int From, int Length, int To, int Room)> rows =
        [
            (0, margin, 0, margin),
            (data.margin, middleY, margin, height - 2 * margin),
            (data.height - margin, margin, height - margin, margin),
        ];
        foreach (var row in rows)
            foreach (var column in columns)
                if (row.Room > 0 && column.Room > 0)
                    Repeat(pen, data, new(column.From, row.From, column.Length, row.Length), new(column.To, row.To, column.Room, row.Room));
    }

    private void Repeat(UiPen pen, SpriteData data, Rectangle part, Rectangle over)
    {
        int stepX = part.Width <= LongestPlainMiddle ? over.Width : part.Width, stepY = part.Height <= LongestPlainMiddle ? over.Height : part.Height;
        for (int y = 0; y < over.Height; y += stepY)
            for (int x = 0; x < over.Width; x += stepX)
            {
                int across = Math.Min(stepX, over.Width - x), along = Math.Min(stepY, over.Height - y);
                var taken = new Rectangle(part.X, part.Y, stepX == part.Width ? across : part.Width, stepY == part.Height ? along : part.Height);
                pen.Draw(data, taken, over.X + x, over.Y + y, across, along, color);
            }
    }
}
