/// <summary>Shows all sprites and sounds of the forge. The list comes from the forge's data, so new art appears by itself.</summary>
internal sealed class Gallery : Component
{
    private const string FirstFolder = "Enemies";
    private const int MostNotes = 10, NoteLeft = 6, NoteTop = 4, NoteWidth = 300;
    private const float SkipSeconds = 10, PageShare = .8f;

    private readonly Queue<string> notes = new();
    private GalleryFloor floor = null!;
    private GallerySound sound = null!;
    private GalleryList list = null!;
    private GalleryChoices choices = null!;
    private SceneObject names = null!;
    private TextView label = null!, events = null!;
    private Vector2 grasp;

    [Scene("Gallery")]
    private static void Build() => SceneObject.Make("Gallery").Add<Gallery>();

    protected override void Created()
    {
        GameInitializer.InitGame();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        sound = Object.Add<GallerySound>();
        floor = SceneObject.Make("Floor").Add(new GalleryFloor { left = GalleryList.Width, right = GalleryChoices.Width, lower = Theme.HintsHeight });
        var screen = Widgets.Screen("Screen").Object;
        screen.Add<UiEvents>();
        label = Widgets.Text(screen, GalleryList.Width + NoteLeft, NoteTop, NoteWidth, "", Theme.Strong, style: TextStyle.Outline);
        events = Widgets.Text(screen, GalleryList.Width + NoteLeft, 0, NoteWidth, "", Theme.Eerie, style: TextStyle.Outline, from: Spot.LowerLeft);
        events.rect.pivot = Spot.LowerLeft;
        events.rect.anchoredPosition += new Vector2(0, (Theme.HintsHeight + NoteTop) * Ui.UnitsPerPixel);
        list = GalleryList.Make(screen);
        choices = GalleryChoices.Make(screen, floor, sound);
        names = GalleryNames.Make(screen, list);
        Explain(Widgets.Hints(screen));
        list.Chosen += Show;
        list.Choose(FirstFolder);
    }

    private static void Explain(SceneObject hints)
    {
        (string Key, string Text)[] all =
        [
            ("Space", "Play"), ("Right", "Frame"), ("+", "Size"), ("Tab", "Floor"),
            ("F1", "Mirror"), ("F2", "Measure"), ("F3", "Light"), ("F4", "Ink"), ("F5", "Names"), ("PageDown", "Scroll"),
        ];
        foreach (var (key, text) in all) Widgets.Hint(hints, key, text);
    }

    private void Show(IReadOnlyList<Exhibit> exhibits)
    {
        notes.Clear();
        events.text = "";
        names.SetActive(false);
        sound.clip = exhibits is [{ IsSound: true } heard] ? heard.Takes[0] : null;
        floor.Show(exhibits.Where(e => !e.IsSound));
        if (floor.figures is [var only]) only.Noted += Note;
        choices.Show(exhibits);
    }

    private void Note(string text)
    {
        notes.Enqueue(text);
        if (notes.Count > MostNotes) notes.Dequeue();
        events.text = string.Join('\n', notes);
    }

    protected override void Frame()
    {
        UseKeys();
        UsePointer();
        label.text = $"{floor.scale}x  {Pointed?.ToString() ?? sound.ToString()}";
    }

    private GalleryFigure? Pointed => floor.figures is [var only] ? only : UiEvents.isPointerTaken ? null : floor.FindAt(Devices.pointer);

    private void UseKeys()
    {
        if (Devices.WasPressed(Key.Space))
        {
            floor.isPaused = !floor.isPaused;
            sound.PlayOrPause();
        }
        if (Devices.WasPressed(Key.F5)) names.SetActive(!names.isActive);
        if (Devices.WasPressed(Key.RightArrow)) Step(1);
        if (Devices.WasPressed(Key.LeftArrow)) Step(-1);
        if (Devices.WasPressed(Key.Plus) || Devices.WasPressed(Key.Equals) || Devices.WasPressed(Key.PadPlus)) floor.scale++;
        if (Devices.WasPressed(Key.Minus) || Devices.WasPressed(Key.PadMinus)) floor.scale--;
        if (Devices.WasPressed(Key.PageDown)) floor.Scroll(Display.Current.height * PageShare);
        if (Devices.WasPressed(Key.PageUp)) floor.Scroll(-Display.Current.height * PageShare);
    }

    private void Step(int by)
    {
        foreach (var figure in floor.figures) figure.Step(by);
        sound.Skip(by * SkipSeconds);
    }

    /// <summary>Over the floor the wheel changes the size, a click chooses one of many, and dragging moves the floor.</summary>
    private void UsePointer()
    {
        if (Devices.IsDown(PointerButton.Right)) floor.Scroll(grasp.Y - Devices.pointer.Y);
        grasp = Devices.pointer;
        if (UiEvents.isPointerTaken) return;
        if (Devices.wheel != 0) floor.scale += Math.Sign(Devices.wheel);
        if (Devices.WasPressed(PointerButton.Left) && floor.figures.Count > 1 && floor.FindAt(Devices.pointer) is { } figure) list.Choose(figure.exhibit);
    }
}
