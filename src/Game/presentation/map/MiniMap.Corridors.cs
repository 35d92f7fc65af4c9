using ZoneGeneration;

/// <summary>Drawing corridors: whole between two known rooms, a beginning with a question mark from one, and as plain wall while its door is secret.</summary>
public sealed partial class MiniMap
{
    public enum MappedCorridorType { NotBuilt = 0, Stub = 1, Partial = 2, Full = 3 }

    private const int BothDoors = -1;
    private const float QuestionShiftBack = 1.2f;                   // tiles more below and to the left, where a door's line is the far edge of a tile

    /// <summary>Tiles that are drawn of a corridor which is known from one end only.</summary>
    public int partialCorridorLength = 2;

    /// <summary>Tiles from the end of such a corridor to its question mark: H at upper and lower doors, V at side doors.</summary>
    public float qHShftX = -.4f, qHShftY = 1.2f, qVShftX = .75f, qVShftY;

    public MappedCorridor GetMappedCorridor(CorridorDisposition corridor)
    {
        if (corridors.TryGetValue(corridor, out var mapped)) return mapped;
        var container = Layer(roomsContainer, $"C_{RoomOf(corridor.doors[0]).Object.name}_{RoomOf(corridor.doors[1]).Object.name}");
        container.siblingIndex = 0;                                 // below the rooms, whose markers may stand at a door
        return corridors[corridor] = new() { corridorDisp = corridor, container = container };
    }

    private static Room RoomOf(DoorDisposition door) => door.roomDisposition!.room!;

    private bool IsCorridorWithinViewport(CorridorDisposition corridor) =>
        IsWithinViewport(corridor.rect) || IsRoomWithinViewport(RoomOf(corridor.doors[0])) || IsRoomWithinViewport(RoomOf(corridor.doors[1]));

    private void DrawCorridors()
    {
        if (!isBuilt) return;
        foreach (var corridor in zs.corridors)
        {
            if (!corridor.IsWay) continue;
            var mapped = GetMappedCorridor(corridor);
            bool isFirstShown = IsRoomShown(RoomOf(corridor.doors[0]));
            bool isSecondShown = IsRoomShown(RoomOf(corridor.doors[1]));
            bool isVisible = (isFirstShown || isSecondShown) && IsCorridorWithinViewport(corridor);
            if (!isVisible)
            {
                CorridorHide(mapped);
                continue;
            }

            int beginning = isFirstShown ? 0 : 1;
            if (isFirstShown && isSecondShown) CorridorShow(mapped, BothDoors);
            else if (corridor.doors[beginning].door!.IsSecret) CorridorStub(mapped, beginning);
            else CorridorShow(mapped, beginning);
            mapped.ChangeCorridorColor(GetCorridorColor());
        }
    }

    private static void CorridorHide(MappedCorridor mapped) => mapped.container.SetActive(false);

    private void CorridorShow(MappedCorridor mapped, int beginning)
    {
        if (!CorridorChange(mapped, beginning == BothDoors ? MappedCorridorType.Full : MappedCorridorType.Partial, beginning)) return;
        var doors = mapped.corridorDisp.doors;
        List<Patch> floor = [];
        List<MapPiece> walls = [];
        if (beginning == BothDoors) MapShapes.DrawCorridor(mapped.corridorDisp, floor, walls);
        else MapShapes.DrawCorridor(doors[beginning], partialCorridorLength, floor, walls);
        foreach (var door in beginning == BothDoors ? doors : [doors[beginning]])
            if (door.lineDir == LineDir.Horizontal) AddCorridorElement(mapped, door, MapShapes.DrawWallFillerForCorridor(door));
            else if (MapShapes.JambOf(door, RoomOf(door)) is { } jamb) AddCorridorElement(mapped, door, [jamb]);
        mapped.walls = MakeWalls(mapped.container, walls);
        mapped.floor = MakeFloor(mapped.container, "Floor", floor);
        if (beginning != BothDoors)
            mapped.questionMark = MakeMarker(MapMarker.questionTemplate, mapped.container, Tile2Map(QuestionMarkTile(doors[beginning])));
    }

    private void CorridorStub(MappedCorridor mapped, int beginning)
    {
        if (!CorridorChange(mapped, MappedCorridorType.Stub, beginning)) return;
        var door = mapped.corridorDisp.doors[beginning];
        AddCorridorElement(mapped, door, MapShapes.StubOf(door));
    }

    /// <summary>Shows the drawing and clears it for another kind; false when it is of that kind already.</summary>
    private bool CorridorChange(MappedCorridor mapped, MappedCorridorType type, int beginning)
    {
        mapped.container.SetActive(true);
        if (mapped.type == type && mapped.beginningDoorIndex == beginning) return false;
        CorridorClear(mapped);
        mapped.type = type;
        mapped.beginningDoorIndex = beginning;
        return true;
    }

    private void CorridorClear(MappedCorridor mapped)
    {
        ClearContainer(mapped.container);
        mapped.floor = null;
        mapped.walls = [];
        mapped.questionMark = null;
        foreach (var door in mapped.corridorDisp.doors) GetMappedRoom(RoomOf(door)).corridorElements.RemoveAll(element => element.corridor == mapped);
    }

    private void AddCorridorElement(MappedCorridor mapped, DoorDisposition door, IEnumerable<MapPiece> pieces)
    {
        var room = GetMappedRoom(RoomOf(door));
        var icon = MakeWalls(mapped.container, pieces).Single();
        icon.color = room.color.wall;
        room.corridorElements.Add(new(mapped, icon));
    }

    private Vector2 QuestionMarkTile(DoorDisposition door)
    {
        float middle = (door.from + door.to) / 2f;
        return door.orientation.Known() switch
        {
            DoorOrientation.Top => new(middle + qHShftX, door.line + partialCorridorLength + qHShftY),
            DoorOrientation.Bottom => new(middle + qHShftX, door.line - partialCorridorLength - qHShftY - QuestionShiftBack),
            DoorOrientation.Left => new(door.line - partialCorridorLength - qVShftX - QuestionShiftBack, middle + qVShftY),
            _ => new(door.line + partialCorridorLength + qVShftX, middle + qVShftY),
        };
    }

    /// <summary>A piece of a room's wall that belongs to the drawing of a corridor.</summary>
    public sealed record CorridorElement(MappedCorridor corridor, MapTiles icon);

    /// <summary>The drawing of one corridor.</summary>
    public sealed class MappedCorridor
    {
        public required CorridorDisposition corridorDisp;
        public required SceneObject container;
        public MappedCorridorType type;

        /// <summary>The door from which a stub or a partial corridor is drawn; -1 for a full one.</summary>
        public int beginningDoorIndex;
        public Patches? floor;
        public MapTiles[] walls = [];
        public MapMarker? questionMark;

        public void ChangeCorridorColor(RoomColors colors)
        {
            floor?.color = colors.floor;
            foreach (var tiles in walls) tiles.color = colors.wall;
            questionMark?.color = colors.symbol;
        }
    }
}
