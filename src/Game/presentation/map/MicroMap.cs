/// <summary>
/// The corner map of the HUD. It borrows the drawing of the <see cref="MiniMap"/>, and hides when the hero enters a room that isn't clear.
/// A click on it opens the full map. Over the hero, a foe or a door its ground turns faint, and the drawing stays as it is.
/// </summary>
public sealed class MicroMap : MapView, IClickNotice
{
    private const int Width = 96, Height = 60, Rim = 3;             // pixels
    private const float Faint = .4f, FadeSeconds = .2f;
    private const int LookFrames = 8;                               // between two looks at what lies under it

    /// <summary>Middle and corners of the hero's picture and a door's, from their places in units.</summary>
    private static readonly Vector2[] Points = [new(0, 0), new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];

    private static MicroMap? instance;

    /// <summary>Two pixels a tile.</summary>
    public float scale = .25f;

    private Image frame = null!;
    private float ground = 1;
    private bool isInTheWay;
    private UiRect? contents;

    public static MicroMap? Instance => instance is { exists: true } ? instance : instance = World.Find<MicroMap>(inactive: true);

    /// <summary>It is meant to be on screen. <see cref="GameplayUIView"/> switches the canvas by this, late in each frame.</summary>
    public bool isShowing { get; private set; }

    public Canvas canvas { get; private set; } = null!;

    private static MiniMap miniMap => MiniMap.Instance!;

    private static bool IsRoomComplete => ZoneManager.Instance?.actualRoom is { isComplete: true };

    public static MicroMap Make(SceneObject hud)
    {
        var canvas = Widgets.Screen("MicroMap", hud);
        canvas.enabled = false;
        var frame = Widgets.Case(canvas.Object, -Width - Theme.Edge, Theme.Edge, Width, Height, Spot.UpperRight);
        frame.Add(new ClipArea { isStill = true });
        return canvas.Object.Add(new MicroMap
        {
            canvas = canvas,
            frame = frame.Get<Image>()!,
            viewport = frame.Element<ClipArea>("Viewport", clip => clip.rect.Span(Rim, Rim, Rim, Rim)).rect,
            baseRoomColor = Colors.Parse("94a070"),
            visitedRoomColor = Theme.Quiet,
            secretRoomColor = Colors.Parse("d8483f"),
            bossRoomColor = Colors.Parse("c98a2b"),
            symbolColor = Theme.Strong,
            haloColor = Theme.Ink,
            playerColor = Theme.Lit,
        });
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

    public void Hide() => isShowing = canvas.enabled = false;

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || GamePlayStateManager.Inst is not { getInputState: InputCharacterState.Enable }) return;
        GameplayUIManager.Inst?.ShowUIElement(MiniMap.ScreenName);
    }

    /// <summary>In a fight the pointer reaches through, or the map would stop a shot.</summary>
    protected override void LateFrame()
    {
        frame.takesPointer = isShowing && IsRoomComplete;
        if (!canvas.enabled) return;
        if (Clock.frameCount % LookFrames == 0) isInTheWay = HidesAny();
        ground = Math.Clamp(ground + Clock.frameDelta / FadeSeconds * (isInTheWay ? -1 : 1), Faint, 1);
        frame.color = new(Color.White, ground);
    }

    /// <summary>Whether the hero, a foe or a door that he could take lies under it. A secret door or a hidden foe would be given away.</summary>
    private bool HidesAny()
    {
        if (PlayerManager.instancePlayer is not { } hero || ZoneManager.Instance?.actualRoom is not { } room) return false;
        if (IsAbove(hero.Center)) return true;
        foreach (var foe in room.enemyList)
            if (foe is { isDead: false, isRunning: true, damageReciever.enabled: true } && IsAbove(foe.Center)) return true;
        foreach (var door in room.doors)
            if (door is { IsSecret: false, state: not DoorState.Decorative } && IsAbove(door.position)) return true;
        return false;
    }

    private bool IsAbove(Vector2 place)
    {
        if (CameraView.main is not { } view) return false;
        foreach (var point in Points)
            if (frame.rect.Contains(Ui.FromWindow(view.ToScreen(place + point)))) return true;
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
