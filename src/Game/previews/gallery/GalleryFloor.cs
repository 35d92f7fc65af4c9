/// <summary>The floor of the gallery with what was chosen on it, side by side in as many rows as it takes.</summary>
internal sealed class GalleryFloor : Component
{
    public const int MostScale = 6;
    private const int Gap = 10;                                     // pixels of art between two things
    private const int LabelRoom = 46;                               // pixels of interface art above the first row
    private const string Plain = "Plain grey";
    private static readonly Color Grey = new(70, 70, 70), Paper = new(170, 172, 178), Lamp = Colors.Parse("ffdea2");

    private readonly List<GalleryFigure> shown = [];
    private readonly CameraView camera = new();
    private readonly RoomPicture room = new();
    private readonly SpriteView grey = new() { sprite = "Ui/White", sortingLayer = "Floor", color = Grey, isLit = false };
    private readonly LightSource lamp = new() { color = Lamp, intensity = .85f, enabled = false };
    private Color twilight;
    private Point content;
    private int ownScale = 3, ownStyle;
    private GalleryInk ownInk;
    private float scrolled;
    private bool mirrored, measured, paused;

    /// <summary>All floor styles that can be chosen.</summary>
    public readonly List<string> styles = [.. Sprites.sheets.SelectMany(s => s.sprites.Keys)
        .Where(n => n.StartsWith("Rooms/", StringComparison.Ordinal) && n.Contains("/Floor", StringComparison.Ordinal) && !n.Contains(' '))
        .Order(StringComparer.Ordinal), Plain];

    /// <summary>Pixels of interface art that panels cover at the sides and below.</summary>
    public int left, right, lower;

    public IReadOnlyList<GalleryFigure> figures => shown;

    /// <summary>Screen pixels for one of art.</summary>
    public int scale { get => ownScale; set { ownScale = Math.Clamp(value, 1, MostScale); Arrange(); } }
    public int style { get => ownStyle; set { ownStyle = value; Arrange(); } }
    public bool isMirrored { get => mirrored; set { mirrored = value; Pass(); } }
    public bool isMeasured { get => measured; set { measured = value; Pass(); } }
    public bool isPaused { get => paused; set { paused = value; Pass(); } }

    public GalleryInk ink
    {
        get => ownInk;
        set
        {
            ownInk = value;
            camera.lens.grey = value == GalleryInk.Grey ? 1 : 0;
            Pass();
            LayFloor();
        }
    }

    /// <summary>The light of a dark room with a hero's lamp in its middle, in place of plain daylight.</summary>
    public bool isDark
    {
        set
        {
            lamp.enabled = value;
            Lighting.ambient = value ? twilight : Color.White;
            var usual = new Lens();
            camera.lens.vignette = value ? usual.vignette : 0;
            camera.lens.colourShift = value ? usual.colourShift : 0;
        }
    }

    public void Show(IEnumerable<Exhibit> exhibits)
    {
        foreach (var figure in shown) figure.Object.Destroy();
        shown.Clear();
        foreach (var exhibit in exhibits) shown.Add(SceneObject.Make(exhibit.Name).Add(new GalleryFigure(exhibit)));
        scrolled = 0;
        paused = false;
        Pass();
        Arrange();
    }

    /// <summary>The thing at a pixel of the screen.</summary>
    public GalleryFigure? FindAt(Vector2 pixel)
    {
        var place = camera.ToWorld(pixel);
        return shown.Find(f => f.Contains(place));
    }

    /// <summary>Moves the floor up by some screen pixels, as far as there is more to see below.</summary>
    public void Scroll(float pixels)
    {
        scrolled = Math.Clamp(scrolled + pixels / scale, 0, Math.Max(0, content.Y - Seen.Y));
        Look();
    }

    protected override void Created()
    {
        twilight = Lighting.ambient;
        Object.Add(room);
        Object.Child("Grey", o => o.Add(grey));
        SceneObject.Make("Camera").Add(camera);
        camera.Object.Add(lamp);
        isDark = false;
    }

    private static int FullWidth => Display.Current.width;
    private static int FullHeight => Display.Current.height;

    /// <summary>Pixels of art between the panels.</summary>
    private Point Seen => new((FullWidth - (int)((left + right) * Ui.scale)) / scale, (FullHeight - (int)(lower * Ui.scale)) / scale);

    private void Pass()
    {
        foreach (var figure in shown)
        {
            figure.isMirrored = mirrored;
            figure.isMeasured = measured;
            figure.isPaused = paused;
            figure.isBlack = ink == GalleryInk.Black;
        }
    }

    private void Arrange()
    {
        content = new(0, shown.Count > 1 ? (int)(LabelRoom * Ui.scale / scale) : Gap);
        for (int first = 0; first < shown.Count;)
        {
            int count = 0, width = 0;
            while (first + count < shown.Count && (count == 0 || width + Gap + shown[first + count].extent.Width <= Seen.X - Gap))
                width += (count == 0 ? 0 : Gap) + shown[first + count++].extent.Width;
            var row = shown.GetRange(first, count);
            int foot = content.Y + row.Max(f => -f.extent.Top), at = 0;
            foreach (var figure in row)
            {
                figure.Object.position = new Vector2(at - figure.extent.Left, -foot) / PixelGrid.PixelsPerUnit;
                at += figure.extent.Width + Gap;
            }
            content = new(Math.Max(content.X, width), foot + row.Max(f => f.extent.Bottom) + Gap);
            first += count;
        }
        camera.size = FullHeight / (2f * PixelGrid.PixelsPerUnit * scale);
        Scroll(0);
        LayFloor();
    }

    /// <summary>Centres the exhibits between the panels, or shows their top when they don't fit.</summary>
    private void Look()
    {
        float x = content.X / 2f - (left - right) * Ui.scale / (2f * scale);
        float y = Math.Max(content.Y, Seen.Y) == content.Y ? scrolled + Seen.Y / 2f : content.Y / 2f;
        camera.Object.position = new Vector2(x, -y - lower * Ui.scale / (2f * scale)) / PixelGrid.PixelsPerUnit;
    }

    /// <summary>As much floor as can be seen at this scale.</summary>
    private void LayFloor()
    {
        var corner = camera.Object.position
            - new Vector2(camera.halfWidth, camera.halfHeight + Math.Max(0, content.Y - Seen.Y) / (float)PixelGrid.PixelsPerUnit);
        var size = new Vector2(2 * camera.halfWidth, camera.Object.position.Y + camera.halfHeight - corner.Y);
        bool isPlain = styles[style] == Plain || ink == GalleryInk.Black;
        grey.color = ink == GalleryInk.Black ? Paper : Grey;
        room.Clear();
        if (!isPlain) room.Fill(styles[style], new((int)MathF.Floor(corner.X), (int)MathF.Floor(corner.Y), (int)size.X + 2, (int)size.Y + 2));
        grey.Object.SetActive(isPlain);
        grey.Object.localPosition = corner + new Vector2(0, size.Y);
        grey.Object.localScale = size * PixelGrid.PixelsPerUnit;
    }
}
