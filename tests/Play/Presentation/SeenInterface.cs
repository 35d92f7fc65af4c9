/// <summary>The texts and controls that the interface shows at this moment, with what is wrong about their places.</summary>
internal sealed class SeenInterface : IUiVisitor
{
    /// <summary>Pixels above the capitals and below the base line, where few letters reach.</summary>
    private const int LineSlack = 3;

    private readonly List<(TextView View, Rectangle Ink, bool IsClipped)> texts = [];
    private readonly List<(Selectable Control, Rectangle Clip)> controls = [];
    private readonly List<string> pictures = [];

    /// <summary>All elements, the lowest first.</summary>
    public readonly List<SceneObject> elements = [];

    public SeenInterface() => new UiWalk().Run(this);

    private static Rectangle Picture => new(Point.Zero, Ui.pixels);

    public IEnumerable<string> Texts => texts.Select(text => text.View.text);

    /// <summary>The names of all sprites.</summary>
    public IEnumerable<string> Pictures => pictures;

    /// <summary>The usable controls that no window in front shuts off.</summary>
    public List<Selectable> Controls =>
        [.. controls.Select(seen => seen.Control).Where(control => !IsShutOff(control.Object.GetAbove<ScrollView>() ?? (UiPart)control))];

    /// <summary>The middle of an element, in pixels of the window.</summary>
    public static Vector2 PlaceOf(UiRect rect) => UiPen.AreaOf(rect).Center.ToVector2() * Ui.scale;

    /// <summary>The visible element that says this, or whose label does.</summary>
    public UiRect Saying(string words) =>
        texts.FindLast(text => text.View.text.Contains(words)).View?.rect ?? throw new AssertionException($"Nothing says {words}: {string.Join(" | ", Texts)}");

    public IEnumerable<string> TextFaults()
    {
        foreach (var (index, (view, ink, isClipped)) in texts.Index())
        {
            var name = $"\"{view.text}\" ({view.Object})";
            if (!isClipped && !Picture.Contains(ink)) yield return $"{name} leaves the picture";
            foreach (var box in BoxesOf(view))
                if (UiPen.AreaOf(box.rect) is var area && area.Intersects(ink) && !area.Contains(ink)) yield return $"{name} leaves its box {box.Object.name}";
            foreach (var other in texts.Skip(index + 1))
                if (other.Ink.Intersects(ink) && GroundOf(other.View) == GroundOf(view)) yield return $"{name} runs into \"{other.View.text}\"";
        }
    }

    public IEnumerable<string> PointerFaults()
    {
        foreach (var (control, clip) in controls)
        {
            var area = UiPen.AreaOf(control.rect);
            if (IsShutOff(control) || IsWholePicture(control.Object) || (clip != Picture && !clip.Contains(area))) continue;
            if (!Picture.Contains(area)) yield return $"{control.Object} leaves the picture";
            else if (Under(control).FirstOrDefault() is var top && top?.IsBelow(control.Object) != true)
                yield return $"the mouse misses {control.Object}: it hits {top?.ToString() ?? "nothing"}";
        }
    }

    void IUiVisitor.Visit(UiRect rect, in UiSight sight)
    {
        elements.Add(rect.Object);
        if (rect.Object.scale is { X: 0 } or { Y: 0 }) return;
        if (rect.Object.Get<Selectable>() is { isRunning: true, isUsable: true } control && sight.takesPointer) controls.Add((control, sight.clip));
        if (rect.Object.Get<Image>() is { isRunning: true, color.A: > 0, sprite.Length: > 0 } image) pictures.Add(image.sprite);
        if (rect.Object.Get<TextView>() is not { isRunning: true, color.A: > 0 } view || string.IsNullOrWhiteSpace(view.text)) return;
        var ink = view.inkArea;
        ink.Inflate(0, -LineSlack * view.shownSize);
        if (sight.clip == Picture) texts.Add((view, ink, false));
        else if (sight.clip.Intersects(ink)) texts.Add((view, ink, true));
    }

    /// <summary>The framed surfaces around a text, the nearest first, up to where it is clipped.</summary>
    private static IEnumerable<Image> BoxesOf(TextView view)
    {
        for (var at = view.Object; at != null && at.Get<ClipArea>() == null && at.Get<Canvas>() == null; at = at.parent)
            if (at.Get<Image>() is { sprite.Length: > 0 } image && Sprites.Find(image.sprite) is { margin: > 0 }) yield return image;
    }

    private static Component? GroundOf(TextView view) => BoxesOf(view).FirstOrDefault() ?? (Component?)view.Object.GetAbove<Canvas>();

    private static List<SceneObject> Under(UiPart control)
    {
        List<SceneObject> found = [];
        UiEvents.FindAt(Ui.FromWindow(PlaceOf(control.rect)), found);
        return found;
    }

    private static bool IsWholePicture(SceneObject element) => UiPen.AreaOf(element.rect!).Contains(Picture);

    /// <summary>A cover over the whole picture lies between the pointer and the control.</summary>
    private static bool IsShutOff(UiPart control) =>
        Under(control) is var under && under.FindIndex(element => element.IsBelow(control.Object)) is > 0 and var own && under.Take(own).Any(IsWholePicture);
}
