using System.Diagnostics;
using ZoneGeneration;

/// <summary>
/// The map of the zone. It owns one drawing of all that the player has discovered, and shows it on paper or lends it to the <see cref="MicroMap"/>.
/// Rooms and corridors are drawn once; after that they are only shown, hidden and tinted.
/// </summary>
public sealed partial class MiniMap : MapView
{
    private static MiniMap? instance;

    /// <summary>Seconds of game time between two refreshes.</summary>
    public float updateTime = .5f;

    private Dictionary<Room, MappedRoom> rooms = [];
    private Dictionary<CorridorDisposition, MappedCorridor> corridors = [];
    private ZoneGenerationState zs = null!;
    private MapMarker playerImg = null!;
    private RoomCoord playerCoord;
    private bool isInit, isBuilt, showAll, isChangingRoom;
    private float nextUpdate;

    public static MiniMap? Instance => instance is { exists: true } ? instance : null;

    public bool isShowingAll => showAll;

    /// <summary>Nothing is left to reveal, also because the hero has been everywhere.</summary>
    public bool isEveryRoomShown => rooms.Keys.All(IsRoomShown);

    private static ZoneManager zoneManager => ZoneManager.Instance!;
    private static MicroMap microMap => MicroMap.Instance!;
    private static Room CurrentRoom => zoneManager.actualRoom!;

    /// <summary>Draws a zone that has just been built. A single test room has no plan and gets no map.</summary>
    public void Build(ZoneGenerationState? plan)
    {
        if (plan == null) return;
        zs = plan;
        Init();
        var watch = Stopwatch.StartNew();
        DrawMap();
        Log.Info($"Built minimap. Took {watch.ElapsedMilliseconds / 1000f} s");
        zoneManager.RoomChangeStarted += OnPlayerChangeRoomStart;
        zoneManager.RoomChangeEnd += OnPlayerChangeRoomEnd;
        Door.OnDoorOpen += OnDoorOpen;
        microMap.Init(contents);
        Rehearse();
        SetState(stateMicro);
    }

    public void Rebuild(ZoneGenerationState plan)
    {
        if (!isInit) return;
        Invalidate();
        zs = plan;
        SetState(stateMicro);
        Clear();
        DrawMap();
    }

    /// <summary>Markers and refreshes are ignored until the next drawing.</summary>
    public void Invalidate() => isBuilt = false;

    /// <param name="debugMode">The labels of the rooms follow the mode.</param>
    public void ShowAll(bool state, bool debugMode)
    {
        var watch = Stopwatch.StartNew();
        showAll = state;
        if (debugMode) showLabels = state;
        Redraw();
        if (showLabels) ShowLabels();
        else HideLabels();
        Log.Info($"Toggle show all: took {watch.ElapsedMilliseconds} ms");
    }

    public void ToggleShowAll(bool debugMode) => ShowAll(!showAll, debugMode);

    /// <summary>The marker stands still while the hero is between two rooms.</summary>
    public void PositionPlayer()
    {
        if (!isBuilt || isChangingRoom) return;
        playerCoord = Snap2FloorTile(CurrentRoom, PlayerManager.instancePlayer!.Feet);
        playerImg.rect.anchoredPosition = Tile2Map(playerCoord);
    }

    public void UpdateMap()
    {
        if (!isBuilt) return;
        PositionPlayer();
        if (!IsShowing && !IsPointWithinViewport(Tile2Map(playerCoord), RecenterGap))
        {
            CenterOnRoom(null);
            Redraw();
        }
        var current = GetMappedRoom(CurrentRoom);
        MapPortal(current);
        CheckEnemies(current);
    }

    /// <summary>Gives rooms, corridors and the player's marker the colours of the present state.</summary>
    public void UpdateColors()
    {
        Redraw();
        ChangePlayerColor();
    }

    /// <summary>The floor tile of a room that is nearest to a place.</summary>
    public static RoomCoord Snap2FloorTile(Room room, Vector2 position)
    {
        var area = room.config.area;
        var local = position - room.tilePosition.ToVector2() - HalfTile;
        RoomCoord nearest = default;
        float least = float.MaxValue;
        for (int x = 0; x < area.width; x++)
            for (int y = 0; y < area.height; y++)
            {
                float distance = Vector2.DistanceSquared(local, new(x, y));
                if (distance >= least || !area.IsFloor(x, y)) continue;
                least = distance;
                nearest = new(x, y);
            }
        return room.tilePosition + nearest;
    }

    protected override void Created() => instance = this;

    protected override void Frame()
    {
        if (!isBuilt) return;
        if (!GlobalInputManager.isDisabledAllUserInput) state?.Update();
        if (testObj != null) TestMouse(Ui.pointer);
        if (Clock.now < nextUpdate) return;
        nextUpdate = Clock.now + updateTime;
        UpdateMap();
    }

    protected override void Destroyed()
    {
        Door.OnDoorOpen -= OnDoorOpen;
        StopListening();
    }

    private void Init()
    {
        stateMicro = new();
        stateMini = new();
        stateLegend = new();
        stateSelectRoom = new();
        seed.text = $"{ZoneGenerator.Instance!.RandomSeed}";
        if (initTestObj) testObj = MakeMarker(MapMarker.testTemplate, contents.Object, default);
        isInit = true;
    }

    private void DrawMap()
    {
        rooms = [];
        corridors = [];
        joystSelectedRoom = null;
        totalRect = zs.FindTotalMinRect();
        contents.size = contentSize;
        foreach (var planned in zs.rooms) DrawRoom(planned);
        playerImg = MakeMarker(MapMarker.playerTemplate, playerContainer, default);
        isChangingRoom = false;
        isBuilt = true;
        PositionPlayer();
        zoomStep = startZoomStep;
        SetZoom(usePointer: false);
        UpdateColors();
    }

    private void Clear()
    {
        ClearContainer(roomsContainer);
        ClearContainer(playerContainer);
        ClearContainer(labelContainer);
    }

    private static void ClearContainer(SceneObject container)
    {
        for (int i = container.children.Count - 1; i >= 0; i--) container.children[i].Destroy();
    }

    private void Redraw()
    {
        DrawRooms();
        DrawCorridors();
    }

    private void OnPlayerChangeRoomStart()
    {
        PositionPlayer();
        isChangingRoom = true;
        UpdateMap();
    }

    private void OnPlayerChangeRoomEnd()
    {
        isChangingRoom = false;
        PositionPlayer();
        CenterOnRoom(null);
        Redraw();
        UpdateMap();
    }

    private void OnDoorOpen(DoorState before)
    {
        if (before == DoorState.Secret) DrawCorridors();
    }

    [Reset]
    private static void Reset() => instance = null;
}
