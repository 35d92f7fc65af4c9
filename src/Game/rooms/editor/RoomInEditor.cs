using System.Collections;

public enum EditedRoomState { Hidden = 0, Preview = 1, EditFloor = 2, EditWalls = 3 }

/// <summary>How the editor shows a room.</summary>
public sealed class RoomViewProps
{
    /// <summary>Percent chance of a door in an area that needn't have one.</summary>
    public int doorProbability = 100;
}

/// <summary>The room that is being edited: its floor alone, its walls alone, or all of it as in play. Each mode builds anew from the design.</summary>
public sealed partial class RoomInEditor : Room
{
    public static Action? onDestroyCall;

    public Color gridColor = Color.Gray, gridSelectedColor = Color.Lime;
    public EditorTile[] selectedTiles = [];

    private RoomViewProps? viewProps;

    [Established] public static RoomInEditor? Instance => World.Find<RoomInEditor>();

    public EditedRoomState state { get; private set; }

    public SpritedTile[] floorSprites { get => nonDefaultfloorSprites.tiles; set => nonDefaultfloorSprites.tiles = value; }
    public SpritedTile[] wallSprites { get => nonDefaultWallSprites.tiles; set => nonDefaultWallSprites.tiles = value; }

    /// <summary>The tiles that can be selected in this mode.</summary>
    public List<EditorTile> editedTiles => state switch
    {
        EditedRoomState.EditFloor => floorContainer.GetAllBelow<EditorTile>(),
        EditedRoomState.EditWalls => wallsContainer.GetAllBelow<EditorTile>(),
        _ => [],
    };

    public void SetRoomConfig(RoomConfig roomConfig) => conf = roomConfig;

    public void SetViewProps(RoomViewProps props) => viewProps = props;

    public void Clear()
    {
        state = EditedRoomState.Hidden;
        FindContainers();
        ClearContainers(clearObjs: true);
        map = null!;
        nonDefaultfloorSprites = new(TileContentType.Floor);
        nonDefaultWallSprites = new(TileContentType.Wall);
    }

    /// <summary>Takes a design with its patterns, marks and pieces. No mode is on afterwards.</summary>
    public void Load(RoomConfig roomConfig)
    {
        Clear();
        SetRoomConfig(roomConfig);
        floorSprites = [.. config.floorSprites];
        wallSprites = [.. config.wallSprites];
        ShowMarks(config);
        RecreateEmptyTileMap();
        ShowObjs();
        Furnish();
    }

    // ---- modes

    public void EditFloorOn() => Edit(EditedRoomState.EditFloor, floorContainer, LayFloor);

    public void EditFloorOff()
    {
        HideContainer(floorContainer);
        state = EditedRoomState.Hidden;
    }

    public void EditWallsOn() => Edit(EditedRoomState.EditWalls, wallsContainer, LayWalls);

    public void EditWallsOff()
    {
        HideWalls();
        state = EditedRoomState.Hidden;
    }

    public void PreviewOn()
    {
        if (!Begin(EditedRoomState.Preview)) return;
        ClearContainers(clearObjs: false);
        ShowObjs();
        LayFloor();
        LayWalls();
        ShowContainer(borderContainer);
        RebuildFrameInEditor();
        ShowContainer(doorContainer);
        BuildExit();
        BuildDoorsInEditor();
        PostProcess();
        ReorderSprites();
        ShowReflections();
    }

    public void PreviewOff()
    {
        HideAll();
        state = EditedRoomState.Hidden;
    }

    /// <param name="sprite">Null gives the selected tiles the room's own pattern back.</param>
    public void SetNonDefaultSpritesFromEditor(string? sprite, TileContentType type)
    {
        PatternsOf(type).SetSpritesFromEditor(selectedTiles.Select(tile => new RoomCoord(tile.x, tile.y)), sprite);
        foreach (var tile in selectedTiles) ShowPattern(tile);
    }

    /// <summary>Switches the lights on for one frame and then off, so that the room is seen as it was painted.</summary>
    public void FixLight()
    {
        if (CameraView.main is { } camera) StartRoutine(Blink(camera));

        static IEnumerator Blink(CameraView camera)
        {
            camera.isLit = true;
            yield return null;
            camera.isLit = false;
        }
    }

    protected override void Created()
    {
        Clear();
        AddMarks();
    }

    protected override void Frame()
    {
        if (Object.position != Vector2.Zero) Object.position = Vector2.Zero;
        DisallowEditContainers();
    }

    protected override void Destroyed() => onDestroyCall?.Invoke();

    private bool Begin(EditedRoomState mode)
    {
        if (viewProps == null)
        {
            Log.Error("Set room config first");
            return false;
        }
        state = mode;
        selectedTiles = [];
        RecreateEmptyTileMap();
        SetAmbientLight(config.ambientLight);
        return true;
    }

    private void Edit(EditedRoomState mode, SceneObject container, Action lay)
    {
        if (!Begin(mode)) return;
        ClearContainer(container);
        HideAll();
        lay();
    }

    private void LayFloor()
    {
        ChooseDefaultFloorSprite();
        ShowContainer(floorContainer);
        BuildFloor();
        DisplayNonDefaultFloorSprites();
    }

    private void LayWalls()
    {
        ChooseDefaultWallSprite();
        ShowContainer(wallsContainer);
        BuildWalls();
        DisplayNonDefaultWallSprites();
    }

    private void RebuildFrameInEditor()
    {
        BuildFrameInGame();
        if (!config.buildFrame && !config.invisibleFrame) return;
        foreach (var layer in map.SelectMany(tile => tile.content).Where(layer => layer.purpose == ContentPurpose.Rooms))
            if (layer.type is TileContentType.Border or TileContentType.Corner) AddTile(borderContainer, TileContentType.Border, layer.tile.x, layer.tile.y);
    }

    private void BuildDoorsInEditor()
    {
        doors = [];
        List<DoorArea> empty = [];
        foreach (var area in config.doorAreas)
        {
            if (!area.isObligatory && !RandomHelper.Dice(viewProps!.doorProbability))
            {
                empty.Add(area);
                continue;
            }
            var door = AddDoor(area);
            door.Object.SetParent(doorContainer);
            if (area.isDecorative) door.MakeDecorative();
        }
        ReplaceDoorAreasWithTemplates(empty);
    }

    private static void ReorderSprites() => World.FindAll<SpriteOrder>().ForEach(order => order.UpdateOrder());

    private void ShowReflections() => World.FindAll<SpriteReflection>().ForEach(reflection => reflection.InitSpriteReflectionFromEditor(this));

    // ---- tiles

    protected override void InstantiateFloorTile(int x, int y)
    {
        base.InstantiateFloorTile(x, y);
        AddTile(floorContainer, TileContentType.Floor, x, y);
    }

    protected override void InstantiateWallTile(int x, int y, bool isBase)
    {
        base.InstantiateWallTile(x, y, isBase);
        AddTile(wallsContainer, TileContentType.Wall, x, y);
    }

    /// <summary>In the preview the room's picture shows all tiles, so they get no sprite of their own.</summary>
    private void AddTile(SceneObject container, TileContentType type, int x, int y)
    {
        var tile = SceneObject.Make($"{type} {x} {y}", container, new(x, y)).Add(new EditorTile { type = type, x = x, y = y });
        if (state != EditedRoomState.Preview) ShowPattern(tile);
    }

    private void ShowPattern(EditorTile tile) => tile.sprite =
        PatternsOf(tile.type).GetTile(tile.x, tile.y)?.sprite ?? (tile.type == TileContentType.Floor ? floorSpriteMaterial : wallSpriteMaterial)?.sprite ?? "";

    private RoomSpriteMap PatternsOf(TileContentType type) => type == TileContentType.Floor ? nonDefaultfloorSprites : nonDefaultWallSprites;

    // ---- grid

    public void DrawGrid(DebugPen pen)
    {
        if (state == EditedRoomState.EditFloor) DrawFloorGrid(pen);
        if (state == EditedRoomState.EditWalls) DrawWallGrid(pen);
        pen.Cross(Color.Red, Vector2.Zero, 1);
    }

    private void DrawFloorGrid(DebugPen pen) => DrawCells(pen, map.Where(tile => tile.isFloor), size: 1);

    private void DrawWallGrid(DebugPen pen) => DrawCells(pen, map.Where(tile => tile.GetContentOfType(TileContentType.Wall) is { isLower: true }), size: 2);

    private void DrawCells(DebugPen pen, IEnumerable<RoomTile> tiles, int size)
    {
        foreach (var tile in tiles) DrawGridCell(pen, gridColor, tile.pos, size);
        foreach (var tile in selectedTiles) DrawGridCell(pen, gridSelectedColor, tile.baseTilePosition, size);
    }

    private static void DrawGridCell(DebugPen pen, Color color, Vector2 point, int size) => pen.Box(color, point, point + new Vector2(1, size));

    [Reset]
    private static void Reset() => onDestroyCall = null;
}
