namespace Engine;

/// <summary>
/// The interface as a whole. It counts in units, 3 to one pixel of interface art, upwards from the lower left corner of the window;
/// the smallest picture is 1920 units wide. Sizes are computed when somebody reads them and once at the end of each frame.
/// </summary>
public static class Ui
{
    public const int UnitsPerPixel = 3;

    private const float HalfStep = 1.5f;

    /// <summary>The smallest picture that the interface is made for.</summary>
    public static readonly Point LeastPixels = new(640, 360);

    private static readonly Point UsualWindow = new(1920, 1080);
    private static readonly List<UiRect> due = [];
    private static readonly List<Canvas> canvases = [];
    internal static Canvas? newest;                                 // the last to be switched on of those with a deaf time
    private static Point windowSize = UsualWindow;
    private static ScaleMatch scaleMatch;
    private static bool isArranging, isStale;

    /// <summary>Size of the window in its own pixels; set by whoever owns it.</summary>
    public static Point window
    {
        get => windowSize;
        set
        {
            if (windowSize == value || value.X <= 0 || value.Y <= 0) return;
            windowSize = value;
            scaleMatch = ScaleMatch.Both;
            MarkCanvasesStale();
        }
    }

    /// <summary>Falls back to both sides when the window changes, so that the picture is never too small.</summary>
    public static ScaleMatch match
    {
        get => scaleMatch;
        set
        {
            var before = pixels;
            scaleMatch = value;
            if (pixels != before) MarkCanvasesStale();
        }
    }

    /// <summary>The corners of what no notch covers, as shares of the window. On a desktop that is the whole window.</summary>
    public static (Vector2 LowerLeft, Vector2 UpperRight) safeArea { get; set; } = (Vector2.Zero, Vector2.One);

    /// <summary>Path of the shader that draws all graphics without one of their own; with none they are drawn as they are.</summary>
    public static string? shader { get; set; }

    /// <summary>Window pixels for one pixel of interface art. It is whole, except for the step between 1 and 2, where whole pixels would be tiny.</summary>
    public static float scale
    {
        get
        {
            float across = (float)windowSize.X / LeastPixels.X, along = (float)windowSize.Y / LeastPixels.Y;
            float most = scaleMatch switch { ScaleMatch.Width => across, ScaleMatch.Height => along, ScaleMatch.Both => MathF.Min(across, along) };
            return most is >= HalfStep and < 2 ? HalfStep : MathF.Max(1, MathF.Floor(most));
        }
    }

    /// <summary>The interface's size in art pixels; a pixel that the window cuts counts as whole.</summary>
    public static Point pixels => new((int)MathF.Ceiling(windowSize.X / scale), (int)MathF.Ceiling(windowSize.Y / scale));

    /// <summary>The interface's size in units.</summary>
    public static Vector2 size => new(pixels.X * UnitsPerPixel, pixels.Y * UnitsPerPixel);

    /// <summary>Where the pointer is, in units.</summary>
    public static Vector2 pointer => FromWindow(Devices.pointer);

    /// <summary>A canvas is in its deaf time. Menu keys then do nothing in any window, except that directions move the selection.</summary>
    public static bool isChanging => newest is { isNew: true };

    /// <summary>That canvas has opened by itself. Directions do nothing either, since they were meant for walking and shooting.</summary>
    public static bool isUnseen => newest is { isNew: true, opensByItself: true };

    /// <summary>From window pixels, counted from the upper left corner, to units.</summary>
    public static Vector2 FromWindow(Vector2 place) => new(place.X * UnitsPerPixel / scale, size.Y - place.Y * UnitsPerPixel / scale);

    /// <summary>Runs groups and fitters whose contents or size have changed.</summary>
    internal static void Arrange()
    {
        if (isArranging || due.Count == 0) return;
        isArranging = true;
        try
        {
            for (int i = 0; i < due.Count; i++)                     // arranging one may change the size of another
                if (due[i].isDue) due[i].ArrangeAll();
        }
        finally
        {
            due.Clear();
            isArranging = false;
        }
    }

    internal static void Layout()
    {
        Arrange();
        if (!isStale) return;
        isStale = false;
        canvases.Clear();
        World.FindAll(canvases, inactive: true);
        foreach (var canvas in canvases) canvas.rect.SettleAll();
    }

    internal static void MarkStale() => isStale = true;

    internal static void MarkDue(UiRect rect)
    {
        if (rect.isDue) return;
        rect.isDue = true;
        due.Add(rect);
    }

    private static void MarkCanvasesStale()
    {
        foreach (var canvas in World.FindAll<Canvas>(inactive: true)) canvas.rect.MarkStale();
    }

    [Reset]
    private static void Reset()
    {
        due.Clear();
        canvases.Clear();
        scaleMatch = ScaleMatch.Both;
        safeArea = (Vector2.Zero, Vector2.One);
        windowSize = UsualWindow;
        isArranging = false;
        isStale = false;
        shader = null;
        newest = null;
    }
}
