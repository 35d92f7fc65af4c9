using ZoneGeneration;

/// <summary>Drawing rooms, and choosing their colours.</summary>
public sealed partial class MiniMap
{
    private const byte HatchOpacity = 90;

    /// <summary>While a room is chosen: those that can be travelled to, the one that is pointed at, and that one while the button is down.</summary>
    public Color markedColor, hoverColor, clickedColor;

    public MappedRoom GetMappedRoom(Room room) => rooms[room];

    public override RoomColors Paint(Color color) => new(color, Theme.Written, symbolColor);

    protected override Color Brightened(Color color) => ColorHelper.AddV(color, curRoomVInc);

    private bool IsRoomShown(Room room) => showAll || room.isVisited;

    private bool IsRoomWithinViewport(Room room) => IsWithinViewport(room.config.area.tiles.Moved(room.tilePosition));

    private Color GetSymbolColor() => View.symbolColor;

    private Color GetPlayerColor() => View.playerColor;

    private RoomColors GetCorridorColor() => View.Paint(View.baseRoomColor);

    private RoomColors GetRoomColorForMiniMap(Room room) => View.Paint(View.ColorOf(room, isCurrent: room == CurrentRoom));

    private void ChangePlayerColor() => playerImg.color = GetPlayerColor();

    /// <summary>Shows and tints the rooms that are known and in view. It runs on every scroll, so it allocates nothing.</summary>
    private void DrawRooms()
    {
        if (!isBuilt) return;
        foreach (var (room, mapped) in rooms)
        {
            bool isCurrent = room == CurrentRoom;
            bool isVisible = isCurrent || (IsRoomShown(room) && IsRoomWithinViewport(room));
            if (isVisible) mapped.ChangeColor(GetRoomColor(mapped));
            mapped.container.SetActive(isVisible);
            mapped.hatching.enabled = !room.isVisited && !isCurrent;
            mapped.label.Object.SetActive(isVisible);
        }
    }

    private RoomColors GetRoomColor(MappedRoom mapped)
    {
        if (state != stateSelectRoom || !mapped.room.IsAvailForMapJump) return GetRoomColorForMiniMap(mapped.room);
        var color = isDraged || mapped != PointedRoom ? markedColor : IsTravelButtonDown ? clickedColor : hoverColor;
        return RoomColors.Outlined(color, symbol: color);
    }

    private void DrawRoom(RoomDisposition planned)
    {
        var room = planned.room!;
        var container = Layer(roomsContainer, "R_" + room.Object.name);
        var floor = MapShapes.FloorOf(room);
        var mapped = rooms[room] = new()
        {
            room = room,
            container = container,
            floor = MakeFloor(container, "Floor", floor),
            hatching = MakeFloor(container, "Hatching", floor),
            walls = MakeWalls(container, MapShapes.WallsOf(room)),
            label = MakeLabel(planned),
        };
        mapped.hatching.UsePattern("Map/RoomUnseen");
        MapObjects(mapped);
    }

    /// <param name="shapes">In units of the world.</param>
    private Patches MakeFloor(SceneObject container, string name, IEnumerable<Patch> shapes) =>
        container.Element<Patches>(name, floor => floor.all.AddRange(shapes.Select(shape => new Patch(World2Map(shape.from), World2Map(shape.to)))));

    /// <summary>Makes one batch for each template among the pieces.</summary>
    private MapTiles[] MakeWalls(SceneObject container, IEnumerable<MapPiece> pieces) => [.. pieces.GroupBy(piece => piece.template).Select(kind =>
    {
        var tiles = Template.Get(kind.Key).Make<MapTiles>(container);
        tiles.rect.size = Vector2.Zero;
        tiles.thickness = WallThickness;
        foreach (var piece in kind) tiles.Add(piece, World2Map(piece.place));
        return tiles;
    })];

    /// <summary>The drawing of one room, with its markers.</summary>
    public sealed partial class MappedRoom
    {
        public required Room room;
        public required SceneObject container;
        public required Patches floor, hatching;
        public required MapTiles[] walls;
        public required TextView label;

        /// <summary>Pieces of its wall that come and go with its corridors.</summary>
        public readonly List<CorridorElement> corridorElements = [];
        public readonly List<MappedRemovableObj> mappedObjs = [];
        public MapMarker? enemy, zoneEnter;
        public MappedPortal? portal;

        public RoomColors color { get; private set; }

        public void ChangeColor(RoomColors colors)
        {
            if (colors == color) return;
            color = colors;
            floor.color = colors.floor;
            foreach (var tiles in walls) tiles.color = colors.wall;
            hatching.color = colors.wall with { A = HatchOpacity };
            foreach (var element in corridorElements) element.icon.color = colors.wall;
            foreach (var marked in mappedObjs) marked.icon.color = colors.symbol;
            enemy?.color = colors.symbol;
            zoneEnter?.color = colors.symbol;
            portal?.icon.color = colors.symbol;
        }

        public bool ContainsObj(SceneObject thing) => mappedObjs.Exists(marked => marked.sceneObject == thing);

        [Established] public bool ContainsType(MapObjType type) => mappedObjs.Exists(marked => marked.type == type);

        [Established] public List<MappedRemovableObj> FindAll(MapObjType type) => mappedObjs.FindAll(marked => marked.type == type);

        /// <summary>The portal or a marked thing lies within a tile of the place.</summary>
        public bool IsCloseObjs(Vector2 place) =>
            (portal != null && Vector2.Distance(portal.coord, place) <= 1)
                || mappedObjs.Exists(marked => Vector2.Distance(marked.sceneObject.position, place) <= 1);

        public void RemoveObject(SceneObject thing)
        {
            if (mappedObjs.Find(marked => marked.sceneObject == thing) is not { } found) return;
            found.RemoveFromMap();
            mappedObjs.Remove(found);
        }
    }
}
