namespace ZoneGeneration;

/// <summary>A room with its place in the zone.</summary>
public sealed class RoomDisposition(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
{
    /// <summary>Where the room's origin lies.</summary>
    public readonly RoomCoord pos = pos;
    public readonly RoomConfig config = config;
    public readonly RoomAssignment assignment = assignment;

    /// <summary>The stage it counts for; 0 for none.</summary>
    public int assignedLayer;

    /// <summary>Doors that the main path has tried. They survive a rollback, which is how the search moves on.</summary>
    public readonly List<DoorArea> usedDoors = [];

    /// <summary>What was built for it.</summary>
    public Room? room;

    /// <summary>The rectangle around its floor.</summary>
    public readonly MinMaxCoord tiles = config.area.tiles.Moved(pos);

    public int GetDoorPassageSize(DoorOrientation side) => config.GetDoorPassageSize(side);
    public void MarkDoorAsUsed(DoorArea area) => usedDoors.Add(area);
    public bool IsDoorUsed(DoorArea area) => usedDoors.Contains(area);

    /// <summary>True when this room's floor lies within the given distance.</summary>
    public bool IsTileOccupied(int x, int y, int gap) => config.area.IsTileOccupied(x - pos.x, y - pos.y, gap);

    public override string ToString() => $"{config.roomName} at {pos.x}, {pos.y}";
}
