using System.Collections;

/// <summary>The room editor, behind "--room NAME --map": its keys, and what it says. The pointer's part is in the file beside this one.</summary>
public sealed partial class RoomEditorWindow : Component
{
    public const string Scene = "RoomEditor";
    private const string FirstRoom = "Arena";
    private const int NoteLeft = 6, NoteTop = 4, NoteWidth = 620, LineHeight = 12, ChanceStep = 50;
    private const float LookAgain = .5f;                            // seconds between two looks at the file

    private static readonly (string Key, string Text)[] Hints =
        [("1", "Floor"), ("2", "Walls"), ("3", "Preview"), ("F1", "Help"), ("Z", "Undo"), ("F2", "Save")];

    private const string Help = """
        Drag a corner, an edge or a door area; with Shift a door area's end.
        D adds a door area. Delete removes the area or corner pointed at.
        H and X put the hero's start and the portal on a tile, or take them off.
        In Floor and Walls: drag over tiles, Tab gives them the next pattern,
        Backspace the room's own.
        P chance of doors, L lights, G guides, Home whole room, 0 pixel for pixel.
        1, 2 or 3 once more leaves the guides alone; C clears pieces and foes away
        until the next edit; B lists the rooms without a frame in the log.
        The wheel zooms, the right button moves the view.
        """;

    private readonly RoomViewProps viewProps = new();
    private DebugPen pen = null!;
    private TextView title = null!, answer = null!, warning = null!, help = null!;
    private EditedRoomState mode = EditedRoomState.Preview;
    private Vector2 shownOrigin;
    private bool showsGuides = true;

    public RoomDraft draft { get; private set; } = null!;
    public RoomInEditor room { get; private set; } = null!;

    /// <summary>What became of the last edit.</summary>
    public string said => answer.text;

    private static RoomEditorCamera camera => RoomEditorCamera.Instance!;

    private TileContentType paintedType => mode == EditedRoomState.EditWalls ? TileContentType.Wall : TileContentType.Floor;

    [Scene(Scene)]
    private static void Build()
    {
        GameInitializer.InitGame();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        SceneObject.Make("Room editor").Add(new RoomEditorWindow { draft = new(RoomNames.Find(Game.Options.room ?? FirstRoom)) });
    }

    protected override void Created()
    {
        pen = Object.Add<DebugPen>();
        SceneObject.Make("Camera").Add<RoomEditorCamera>();
        room = SceneObject.Make(draft.config.roomName).Add<RoomInEditor>();
        room.SetViewProps(viewProps);
        var screen = Widgets.Screen("Screen").Object;
        title = Widgets.Text(screen, NoteLeft, NoteTop, NoteWidth, "", Theme.Strong, style: TextStyle.Outline);
        answer = Widgets.Text(screen, NoteLeft, NoteTop + LineHeight, NoteWidth, "", style: TextStyle.Outline);
        warning = Widgets.Text(screen, NoteLeft, NoteTop + 2 * LineHeight, NoteWidth, "", Theme.Harm, style: TextStyle.Outline);
        help = Widgets.Text(screen, NoteLeft, NoteTop + 3 * LineHeight, NoteWidth, "", Theme.Strong, style: TextStyle.Outline);
        var hints = Widgets.Hints(screen);
        foreach (var (key, text) in Hints) Widgets.Hint(hints, key, text);
        Show(mode);
        camera.ShowWhole(room.GetBoundsForCamera());
        StartRoutine(WatchFile());
    }

    protected override void Enabled() => App.Quitting += KeepDraft;

    protected override void Disabled() => App.Quitting -= KeepDraft;

    protected override void Frame()
    {
        if (held == null) UseKey(Devices.pressedKey);
        UsePointer();
        var tile = RoomEditorHelper.TileAt(camera.pointed);
        title.text = $"{draft.file}{(draft.isChanged ? " (not saved)" : "")}   doors {viewProps.doorProbability}%   {tile.x}, {tile.y}";
        if (Pointed is { } piece) title.text += $"   {piece.Directory}{piece.TemplateName}";
        pen.Clear();
        if (showsGuides) DrawGuides();
    }

    private void UseKey(Key key)
    {
        switch (key)
        {
            case Key.Digit1: Switch(EditedRoomState.EditFloor, room.EditFloorOff); break;
            case Key.Digit2: Switch(EditedRoomState.EditWalls, room.EditWallsOff); break;
            case Key.Digit3: Switch(EditedRoomState.Preview, room.PreviewOff); break;
            case Key.Digit0: camera.AdjustSize(room.roomRect); break;
            case Key.Home: camera.ShowWhole(room.GetBoundsForCamera()); break;
            case Key.B: new NoBorderDetectHelper { rooms = [.. RoomNames.All.Select(RoomNames.Get)] }.CheckBorder(); break;
            case Key.C: room.ClearLevel(); break;
            case Key.G: showsGuides = !showsGuides; break;
            case Key.L: SwitchLights(); break;
            case Key.P: LowerDoorChance(); break;
            case Key.D: Take(draft.AddDoor(RoomHandle.NearestEdge(draft.outline, camera.pointed).Index, camera.pointed)); break;
            case Key.H: Take(draft.ToggleMark("start", RoomEditorHelper.TileAt(camera.pointed))); break;
            case Key.X: Take(draft.ToggleMark("portal", RoomEditorHelper.TileAt(camera.pointed))); break;
            case Key.Delete: DeletePointed(); break;
            case Key.Tab: Paint(NextPattern()); break;
            case Key.Backspace: Paint(null); break;
            case Key.Z: Take(draft.Undo()); break;
            case Key.F1: help.text = help.text == "" ? Help : ""; break;
            case Key.F2: Say(draft.Save(out var copy), copy == null ? "Saved." : $"Saved. The other text is now {copy}"); break;
        }
    }

    /// <summary>Pieces are placed with a text editor, mostly while both are open side by side.</summary>
    private IEnumerator WatchFile()
    {
        while (true)
        {
            yield return Wait.RealSeconds(LookAgain);
            try { if (held == null) warning.text = Compare(draft.FindOther()); }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { warning.text = fault.Message; }
        }
    }

    /// <summary>Shows what another program has written, unless that would lose unsaved edits. Returns what stands against it.</summary>
    private string Compare(string? other)
    {
        if (other == null) return "";
        if (draft.isChanged) return "The file was changed elsewhere. Undo shows it; F2 writes this room there, and the other text into the user's folder.";
        if (draft.TakeOver(other) is { } fault) return "Not shown: " + fault;
        Say(null, "The file was changed elsewhere, and is read again.");
        Show(mode);
        return "";
    }

    private void KeepDraft()
    {
        if (draft.isChanged && draft.PutAside(draft.text) is { } copy) Log.Info($"{draft.file} was not saved. What was drawn is in {copy}");
    }

    private void Switch(EditedRoomState next, Action off)
    {
        if (room.state == next) off();
        else Show(next);
    }

    private void Show(EditedRoomState next)
    {
        if (mode != next) answer.text = "";
        mode = next;
        camera.Object.position -= draft.origin - shownOrigin;
        shownOrigin = draft.origin;
        room.Load(draft.config);
        if (mode == EditedRoomState.EditFloor) room.EditFloorOn();
        else if (mode == EditedRoomState.EditWalls) room.EditWallsOn();
        else room.PreviewOn();
        foreach (var wind in room.Object.GetAllBelow<WindTrap>(inactive: true)) wind.DrawDirection();
    }

    /// <summary>Shows the outcome of an edit.</summary>
    private void Take(string? refusal)
    {
        int lost = room.config.doorAreas.Length - draft.doors.Count;
        if (Say(refusal, lost > 0 ? $"Door areas removed: {lost}." : "")) Show(mode);
    }

    private bool Say(string? refusal, string success)
    {
        answer.text = refusal == null ? success : "Refused: " + refusal;
        answer.color = refusal == null ? Theme.Lit : Theme.Harm;
        return refusal == null;
    }

    private void SwitchLights()
    {
        var view = camera.Get<CameraView>()!;
        if (view.isLit) room.FixLight();
        else view.isLit = true;
    }

    private void LowerDoorChance()
    {
        viewProps.doorProbability = viewProps.doorProbability > 0 ? viewProps.doorProbability - ChanceStep : 100;
        Show(EditedRoomState.Preview);
    }

    private void Paint(string? sprite)
    {
        var tiles = room.selectedTiles.Select(tile => new RoomCoord(tile.x, tile.y));
        string? refusal = room.selectedTiles.Length == 0 ? "no tile is selected" : draft.Paint(tiles, paintedType, sprite);
        if (Say(refusal, sprite ?? "")) room.SetNonDefaultSpritesFromEditor(sprite, paintedType);
    }

    /// <summary>The pattern after that of the first selected tile, among those of the room's own style and then of all others.</summary>
    private string NextPattern()
    {
        RoomStyle?[] styles = [draft.config.individualStyle, draft.config.baseStyle, .. Resources.LoadAll<RoomStyle>("RoomStyles")];
        var looks = styles.OfType<RoomStyle>().SelectMany(style => paintedType == TileContentType.Wall ? style.walls : style.floor);
        string[] patterns = [.. looks.Select(look => look.sprite).Distinct()];
        return patterns[(Array.IndexOf(patterns, room.selectedTiles.FirstOrDefault()?.sprite) + 1) % patterns.Length];
    }
}
