namespace ZoneGeneration;

/// <summary>The passage of a planned door: a stretch of a room's wall, in tiles of the zone.</summary>
public sealed class DoorDisposition
{
    /// <summary>The lower and the upper end.</summary>
    public readonly RoomCoord point1, point2;
    public readonly DoorArea area;
    public readonly RoomDisposition? roomDisposition;

    /// <summary>What was built for it.</summary>
    public Door? door;

    private DoorDisposition(RoomCoord from, RoomCoord to, DoorArea area, RoomDisposition? room)
    {
        point1 = from;
        point2 = to;
        this.area = area;
        roomDisposition = room;
    }

    /// <summary>A passage so many tiles from the lower end of an area.</summary>
    public DoorDisposition(DoorArea area, RoomCoord roomPos, int passageSize, int passageShift, RoomDisposition? room = null)
        : this(Shifted(area, roomPos, passageShift), Shifted(area, roomPos, passageShift + passageSize), area, room) { }

    /// <summary>The whole area.</summary>
    public DoorDisposition(DoorArea area, RoomCoord roomPos, RoomDisposition? room = null) : this(roomPos + area.start, roomPos + area.end, area, room) { }

    public DoorOrientation orientation => area.orientation;
    public LineDir lineDir => area.lineDir;
    public int width => to - from;

    /// <summary>Ends along the wall, and the wall's line across it.</summary>
    public int from => orientation.Along(point1);
    public int to => orientation.Along(point2);
    public int line => orientation.Out(point1);

    /// <summary>The same passage carried straight across to another wall.</summary>
    public DoorDisposition Facing(DoorArea other, RoomCoord roomPos, RoomDisposition? room = null)
    {
        int wall = orientation.Out(roomPos + other.start);
        return new(orientation.At(from, wall), orientation.At(to, wall), other, room);
    }

    /// <summary>Returns the same passage, assigned to a room.</summary>
    public DoorDisposition Of(RoomDisposition room) => new(point1, point2, area, room);

    public bool IsSameDoor(DoorDisposition other) => roomDisposition == other.roomDisposition && area == other.area;

    private static RoomCoord Shifted(DoorArea area, RoomCoord roomPos, int shift) => roomPos + area.start + area.orientation.At(shift, 0);
}
