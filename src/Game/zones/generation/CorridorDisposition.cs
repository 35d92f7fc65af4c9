namespace ZoneGeneration;

/// <summary>A planned corridor, or space that is kept free in front of a door.</summary>
public sealed class CorridorDisposition
{
    private const int DecorativeCorridorLength = 10000, TemporaryCorridorLength = 15, ImportantTemporaryCorridorLength = 10000;

    public readonly DoorDisposition prevRoomDoor;

    /// <summary>Null when only space is kept.</summary>
    public readonly DoorDisposition? newRoomDoor;
    public readonly CorridorAssignment assignment;

    /// <summary>Straight: the one with smaller numbers first; bent: as it was planned.</summary>
    public readonly DoorDisposition[] doors = [];

    /// <summary>The rectangle of the whole corridor; a bent one has two legs, which share their corner.</summary>
    public readonly MinMaxCoord rect, rect1, rect2;
    public readonly BendDir bendDir;

    /// <summary>Added between rooms that were planned already.</summary>
    [Established] public bool isAdditional;

    /// <summary>True once its doors are built.</summary>
    public bool built;

    public CorridorDisposition(DoorDisposition baseDoor, DoorDisposition targetDoor, CorridorAssignment assignment)
    {
        prevRoomDoor = baseDoor;
        newRoomDoor = targetDoor;
        this.assignment = assignment;
        var side = baseDoor.orientation.Known();
        switch (assignment)
        {
            case CorridorAssignment.Straight:
                doors = baseDoor.line <= targetDoor.line ? [baseDoor, targetDoor] : [targetDoor, baseDoor];
                rect = side.Box(baseDoor.from, baseDoor.to, baseDoor.line, targetDoor.line);
                break;
            case CorridorAssignment.Bent:
                doors = [baseDoor, targetDoor];
                bendDir = targetDoor.orientation.Sign() < 0 ? BendDir.Positive : BendDir.Negative;
                rect1 = side.Box(baseDoor.from, baseDoor.to, baseDoor.line, side.Sign() > 0 ? targetDoor.to : targetDoor.from);
                rect2 = side.Box(bendDir == BendDir.Positive ? baseDoor.from : baseDoor.to, targetDoor.line, targetDoor.from, targetDoor.to);
                rect = rect1.With(rect2);
                break;
            default:
                throw new ArgumentException("Unsupported corridor type");
        }
    }

    /// <summary>Keeps the space before a door free.</summary>
    public CorridorDisposition(DoorDisposition door)
    {
        prevRoomDoor = door;
        assignment = door.area.isDecorative ? CorridorAssignment.ZoneEntry : CorridorAssignment.Temporal;
        int length = door.area.isDecorative ? DecorativeCorridorLength
            : door.area.obligRoom == null ? TemporaryCorridorLength : ImportantTemporaryCorridorLength;
        rect = door.orientation.Box(door.from, door.to, door.line, door.line + door.orientation.Sign() * length);
    }

    /// <summary>From a door straight to an area that faces it; null when the area doesn't span the passage.</summary>
    public static CorridorDisposition? GetStraightCorridor(DoorDisposition baseDoor, DoorArea target, RoomDisposition room)
    {
        var whole = new DoorDisposition(target, room.pos);
        return baseDoor.from < whole.from || baseDoor.to > whole.to
            ? null
            : new(baseDoor, baseDoor.Facing(target, room.pos, room), CorridorAssignment.Straight);
    }

    /// <summary>Returns a copy for when the room at its end has been placed.</summary>
    public CorridorDisposition EndingAt(RoomDisposition room) => new(prevRoomDoor, newRoomDoor!.Of(room), assignment);

    /// <summary>Returns a copy of the reserved space for when its room has been placed.</summary>
    public CorridorDisposition StartingAt(RoomDisposition room) => new(prevRoomDoor.Of(room));

    /// <summary>Both ends have doors.</summary>
    public bool IsWay => newRoomDoor != null;
    public bool IsBent => assignment == CorridorAssignment.Bent;

    public Orientation orientation => (Orientation)Side;
    public LineDir direction => Side.IsHorizontal() ? LineDir.Vertical : LineDir.Horizontal;
    public LineDir secondElbowDirection => Side.IsHorizontal() ? LineDir.Horizontal : LineDir.Vertical;
    [Established] public DoorGroup doorGroup => IsBent ? DoorGroup.None : Side.Group();
    [Established] public int width => prevRoomDoor.width;
    [Established] public int secondElbowWidth => Bent("secondElbowWidth is").width;

    /// <summary>The direction of the second leg, towards the target door, which faces the opposite way.</summary>
    public Orientation secondElbowOrientation => (Orientation)Bent("secondElbowOrientation is").orientation.Opposite();

    public int firstElbowLength => direction == LineDir.Horizontal ? rect1.width : rect1.height;
    public int secondElbowLength => secondElbowDirection == LineDir.Horizontal ? rect2.width : rect2.height;

    private DoorOrientation Side => prevRoomDoor.orientation.Known();

    /// <summary>Each leg is longer than the passage it passes.</summary>
    public bool IsBentValid(int minGap) =>
        firstElbowLength >= minGap + newRoomDoor!.roomDisposition!.GetDoorPassageSize(newRoomDoor.orientation) &&
        secondElbowLength >= minGap + prevRoomDoor.roomDisposition!.GetDoorPassageSize(prevRoomDoor.orientation);

    /// <summary>The tiles of a straight corridor, or those up to the zone's edge that must stay free.</summary>
    public MinMaxCoord GetMinMaxRectCoord(ZoneGenerationState state)
    {
        if (IsBent) throw new InvalidOperationException("GetMinMaxRectCoord is not valid for bent corridors");
        if (IsWay) return rect;
        var zone = state.FindTotalMinRect();
        return Side switch
        {
            DoorOrientation.Top => rect with { yMax = zone.yMax },
            DoorOrientation.Bottom => rect with { yMin = zone.yMin },
            DoorOrientation.Left => rect with { xMin = zone.xMin },
            _ => rect with { xMax = zone.xMax },
        };
    }

    /// <summary>The first leg, with the tile where it turns.</summary>
    public MinMaxCoord rect1MinMaxCoord
    {
        get
        {
            Bent("rect1MinMaxCoord is");
            return WithCorner(rect1, Side.At(bendDir == BendDir.Negative ? prevRoomDoor.to - 1 : prevRoomDoor.from, Last(rect1, Side)));
        }
    }

    /// <summary>The second leg, with the tile where it begins. Those that run to the right begin at their inner edge.</summary>
    public MinMaxCoord rect2MinMaxCoord
    {
        get
        {
            var way = Bent("rect2MinMaxCoord is").orientation.Opposite();
            return WithCorner(rect2, Side.At(Last(rect2, way.Opposite()), Last(rect2, way == DoorOrientation.Right ? Side.Opposite() : Side)));
        }
    }

    /// <summary>The outer corner of the bend.</summary>
    public RoomCoord cornerCoord
    {
        get
        {
            Bent("Corner coord is");
            return Side.At(bendDir == BendDir.Negative ? prevRoomDoor.to : prevRoomDoor.from, Last(rect1, Side) + (Side.Sign() > 0 ? 1 : 0));
        }
    }

    /// <summary>Degrees by which a corner picture is turned that opens to the top and to the right.</summary>
    public int cornerRotation
    {
        get
        {
            var way = Bent("Corner rotation is").orientation.Opposite();
            bool opensTop = Side == DoorOrientation.Bottom || way == DoorOrientation.Top;
            bool opensRight = Side == DoorOrientation.Left || way == DoorOrientation.Right;
            return (opensTop, opensRight) switch { (true, true) => 0, (true, false) => 90, (false, false) => 180, _ => 270 };
        }
    }

    public int GetDoorIdx(DoorDisposition door) => Array.IndexOf(doors, door);

    public DoorDisposition GetOppositeDoor(DoorDisposition door) =>
        GetDoorIdx(door) is >= 0 and var index ? doors[1 - index] : throw new ArgumentException("Door not found");

    /// <summary>The door at the end of a bent corridor.</summary>
    private DoorDisposition Bent(string what) => IsBent ? newRoomDoor! : throw new InvalidOperationException($"{what} not valid for unbent corridors");

    /// <summary>The last tile of a rectangle on one side, counted across that side.</summary>
    private static int Last(MinMaxCoord tiles, DoorOrientation side) => side switch
    {
        DoorOrientation.Top => tiles.yMax - 1,
        DoorOrientation.Bottom => tiles.yMin,
        DoorOrientation.Left => tiles.xMin,
        _ => tiles.xMax - 1,
    };

    private static MinMaxCoord WithCorner(MinMaxCoord tiles, RoomCoord corner) => tiles with { cornerTileX = corner.x, cornerTileY = corner.y };
}
