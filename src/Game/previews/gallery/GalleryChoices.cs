/// <summary>Buttons for what the shown exhibits offer: their clips, animator flags and triggers, and the takes and layers of sounds.</summary>
internal sealed class GalleryChoices : Component
{
    public const int Width = 140;
    private const int Edge = 4, Pitch = 15, SwitchLeft = 12, InkTop = 2 * Edge + Theme.ButtonHeight;
    /// <summary>
    /// The list begins below three switches, one Pitch apart, so a further switch needs a larger
    /// factor here.
    /// </summary>
    private const int SwitchTop = InkTop + Edge + Theme.ButtonHeight, ListTop = SwitchTop + 3 * Pitch;
    private const string InTurn = "All in turn";
    /// <summary>
    /// The names stand in the order of their values, and the dropdown's number is cast straight
    /// back to GalleryInk. That holds only while the values run from 0 without gaps.
    /// </summary>
    private static readonly List<string> Inks = [.. Enum.GetNames<GalleryInk>()];

    private readonly List<Button> rows = [];
    private GalleryFloor floor = null!;
    private GallerySound sound = null!;
    private Dropdown styles = null!, inks = null!;
    private Toggle mirror = null!, measure = null!, dark = null!;
    private ScrollView view = null!;
    /// <summary>
    /// Text of the row clicked last. It outlives the rows, so that Show can find the same choice
    /// among the next exhibits.
    /// </summary>
    private string chosen = InTurn;

    public static GalleryChoices Make(SceneObject screen, GalleryFloor floor, GallerySound sound) => screen.Element<Image>("Choices", ground =>
    {
        ground.sprite = "Ui/Case";
        ground.rect.Span(bottom: Theme.HintsHeight);
        ground.rect.lowerLeftAnchor = Spot.LowerRight;
        ground.rect.extraSize += new Vector2(Width * Ui.UnitsPerPixel, 0);
        ground.rect.anchoredPosition = new(-Width * Ui.UnitsPerPixel / 2f, ground.rect.anchoredPosition.Y);
        var own = ground.Object;
        var made = own.Add<GalleryChoices>();
        made.floor = floor;
        made.sound = sound;
        made.styles = Widgets.Dropdown(own, Edge, Edge, floor.styles, floor.style, number => floor.style = number, Width - 2 * Edge);
        made.inks = Widgets.Dropdown(own, Edge, InkTop, Inks, 0, number => floor.ink = (GalleryInk)number, Width - 2 * Edge);
        Toggle Switch(int line, string text, Action<bool> changed) => Widgets.Switch(own, SwitchLeft, SwitchTop + line * Pitch, false, text, text, changed);
        made.mirror = Switch(0, "Mirrored", on => floor.isMirrored = on);
        made.measure = Switch(1, "Size and pivot", on => floor.isMeasured = on);
        made.dark = Switch(2, "By lamplight", on => floor.isDark = on);
        made.view = Widgets.Scrolling(own, Edge);
        made.view.rect.Span(Edge, ListTop, Edge, Edge);
    }).Object.Get<GalleryChoices>()!;

    public void Show(IReadOnlyList<Exhibit> exhibits)
    {
        foreach (var old in view.content.Object.children) old.Destroy();
        rows.Clear();
        // Exhibits without a look drop out here, so sounds and still pictures alone bring no clip
        // rows, not even the one for all in turn.
        var looks = exhibits.Select(e => e.Look).OfType<LookData>().ToList();
        if (looks.Count > 0) AddClips(looks);
        foreach (var take in exhibits.SelectMany(e => e.Takes)) AddTake(take);
        // Clicks the row as a user would, which carries a choice over from one exhibit to the
        // next. Without a match no row is marked, but the text is kept and may match a later
        // selection.
        if (rows.Find(r => r.Object.name == chosen) is { } same) same.Click();
    }

    protected override void Frame()
    {
        // The keys change the widgets, not the floor, so that both keep showing the same state.
        // The remainder leads from the last style to the first; the list is never empty, because
        // it ends with the plain floor.
        if (Devices.WasPressed(Key.Tab)) styles.value = (styles.value + 1) % floor.styles.Count;
        if (Devices.WasPressed(Key.F1)) mirror.isOn = !mirror.isOn;
        if (Devices.WasPressed(Key.F2)) measure.isOn = !measure.isOn;
        if (Devices.WasPressed(Key.F3)) dark.isOn = !dark.isOn;
        if (Devices.WasPressed(Key.F4)) inks.value = (inks.value + 1) % Inks.Count;
    }

    private void AddClips(List<LookData> looks)
    {
        Add(InTurn, "", () => Each(f => f.Play((string?)null)));
        // Looks can share a clip name but differ in its length, so the seconds appear only for a
        // single look. A figure that lacks the clip ignores the call.
        foreach (var (name, clip) in looks.SelectMany(l => l.clips).DistinctBy(c => c.Key))
            Add(name, looks.Count == 1 ? $"{clip.frames.Sum(f => f.seconds):0.00}" : "", () => Each(f => f.Play(name)));
        // Rows that always apply need no parameter, so there is nothing to set for them. Of rows
        // with the same text the first stands for all.
        foreach (var row in looks.SelectMany(l => l.rows).Where(r => r.kind != ParameterKind.Always).DistinctBy(TextOf))
            Add(TextOf(row), row.kind.ToString(), () => Each(f => f.Play(row)));
    }

    private void AddTake(SoundClip take)
    {
        Add(Path.GetFileName(take.path), $"{take.length:0.00}", () => sound.Play(take));
        // A layer's number is the second at which it starts. Layers at 0, 12 and 30 give buttons
        // for layers 2 and 3 only, since the take's own row already starts at 0. Without a song
        // the comparison with null is false and the loop doesn't run.
        for (int i = 0; i < take.song?.layers.Count; i++)
            if (take.song.layers[i] is > 0 and var from) Add($"Layer {i + 1}", $"{from:0}", () => sound.Play(take, from));
    }

    /// <summary>
    /// This is label and key at once: an integer parameter "Attack" of 2 that also requires "Phase"
    /// to be 1 reads "Attack 2, Phase 1".
    /// </summary>
    private static string TextOf(AnimatorRow row) =>
        row.parameter + (row.kind == ParameterKind.Integer ? $" {row.value}" : "") + (row.integer == null ? "" : $", {row.integer} {row.equals}");

    private void Each(Action<GalleryFigure> call)
    {
        // This must come first: a paused figure has an animator speed of 0, which starting a clip
        // doesn't change.
        floor.isPaused = false;
        foreach (var figure in floor.figures) call(figure);
    }

    private void Add(string text, string value, Action act)
    {
        // Declared before it is made, because its own click handler has to compare it with the
        // other rows.
        Button row = null!;
        row = Widgets.Row(view.content.Object, text, () =>
        {
            chosen = text;
            foreach (var other in rows) other.isOpen = other == row;
            act();
        }, value, Theme.Quiet);
        rows.Add(row);
    }
}
