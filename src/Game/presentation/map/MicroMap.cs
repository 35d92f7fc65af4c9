/// <summary>
/// The corner map of the HUD. It borrows the drawing of the <see cref="MiniMap"/>, and hides when the hero enters a room that isn't clear.
/// A finger on it opens the full map; the mouse shoots through it. Over the hero, a foe or a door its ground turns faint, and the drawing stays as it is.
/// </summary>
public sealed class MicroMap : MapView, IClickNotice
{
    private const int Width = 96, Height = 60, Rim = 3;             // pixels
    private const int BelowTexts = -1;                              // the order of both canvases: a higher one would leave the other's layer
    private static readonly Vector2 HalfDoor = new(1);              // units

    private static MicroMap? instance;

    /// <summary>Two pixels a tile.</summary>
    public float scale = .25f;

    private Image frame = null!;
    private ClipArea still = null!;
    private SeeThrough glass = null!;
    private UiRect? contents;

    public static MicroMap? Instance => instance is { exists: true } ? instance : instance = World.Find<MicroMap>(inactive: true);

    /// <summary>Whether it would be seen in the HUD. <see cref="GameplayUIView"/> alone switches the canvas, late in each frame.</summary>
    public bool isShowing { get; private set; }

    public Canvas canvas { get; private set; } = null!;

    /// <summary>Pixels from the picture's upper left corner.</summary>
    public Rectangle area => frame.rect.area;

    private static MiniMap miniMap => MiniMap.Instance!;

    private static bool IsRoomComplete => ZoneManager.Instance?.actualRoom is { isComplete: true };

    /// <summary>It lies in a layer of its own below the interface, so that it hides no text of play.</summary>
    public static MicroMap Make()
    {
        var canvas = Widgets.Screen("MicroMap", Widgets.Screen("CornerMap", order: BelowTexts).Object, BelowTexts);
        var frame = Widgets.Case(canvas.Object, -Width - Theme.Edge, Theme.Edge, Width, Height, Spot.UpperRight);
        var map = canvas.Object.Add(new MicroMap
        {
            canvas = canvas,
            frame = frame.Get<Image>()!,
            still = frame.Add<ClipArea>(),
            glass = frame.Add<SeeThrough>(),
            viewport = frame.Element<ClipArea>("Viewport", clip => clip.rect.Span(Rim, Rim, Rim, Rim)).rect,
            baseRoomColor = Colors.Parse("94a070"),
            visitedRoomColor = Theme.Quiet,
            secretRoomColor = Colors.Parse("d8483f"),
            bossRoomColor = Colors.Parse("c98a2b"),
            symbolColor = Theme.Strong,
            haloColor = Theme.Ink,
            playerColor = Theme.Lit,
        });
        map.glass.hidesMore = map.HidesDoor;
        map.glass.ground = map.frame;
        return map;
    }

    public override RoomColors Paint(Color color) => RoomColors.Outlined(color, symbolColor);

    public void Init(UiRect panel)
    {
        contents = panel;
        ZoneManager.Instance!.RoomChangeEnd += OnPlayerChangeRoomEnd;
        ZoneManager.Instance.RoomComplete += OnRoomComplete;
    }

    /// <summary>Takes the drawing over.</summary>
    public void Activate()
    {
        if (contents == null) return;
        contents.Object.SetParent(viewport.Object, keepPlace: false);
        miniMap.SetZoom(usePointer: false);
        ShowHide(IsRoomComplete);
    }

    public void ShowHide(bool show)
    {
        if (show) Show();
        else Hide();
    }

    public void Show()
    {
        if (contents == null) return;
        isShowing = true;
        miniMap.PositionPlayer();
        miniMap.CenterOnRoom(null);
        miniMap.UpdateColors();
    }

    public void Hide() => isShowing = false;

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || GamePlayStateManager.Inst is not { getInputState: InputCharacterState.Enable }) return;
        GameplayUIManager.Inst?.ShowUIElement(MiniMap.ScreenName);
    }

    protected override void LateFrame()
    {
        frame.takesPointer = Devices.isTouch && isShowing && IsRoomComplete;
        still.isStill = !glass.isFading;
    }

    /// <summary>Whether a door that the hero could take lies under it. A secret door would be given away.</summary>
    private bool HidesDoor()
    {
        if (!canvas.enabled || ZoneManager.Instance?.actualRoom is not { } room) return false;
        var own = frame.rect.area;
        foreach (var door in room.doors)
            if (door is { IsSecret: false, state: not DoorState.Decorative }
                && FiguresInView.AreaOf(new(door.position - HalfDoor, door.position + HalfDoor)).Intersects(own)) return true;
        return false;
    }

    /// <summary>A clear room is reported again and again; that must not move a map that is shown already.</summary>
    private void OnRoomComplete()
    {
        if (!miniMap.IsShowing && !isShowing) Show();
    }

    private void OnPlayerChangeRoomEnd()
    {
        if (!IsRoomComplete) Hide();
    }

    [Reset]
    private static void Reset() => instance = null;
}
