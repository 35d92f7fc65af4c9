namespace ZoneGeneration;

/// <summary>Which tiles are taken.</summary>
public sealed partial class ZoneGenerationState
{
    /// <summary>Tiles between a corridor and a floor, and by which a leg is longer than what it passes.</summary>
    public const int MinGap2Corridor = 1;
    private const int CornerReach = 1;                              // tiles around a bend that count as taken

    // What lies near the tiles that are looked at; nearly always nothing does.
    private readonly List<RoomDisposition> nearRooms = [];
    private readonly List<CorridorDisposition> nearCorridors = [];

    /// <summary>Floor of a room, or a corridor, is in the way. Space kept before the skipped door is not.</summary>
    [Established]
    public bool IsTileOccupied(int x, int y, int gap, DoorDisposition? skipDoor, RoomDisposition? skipRoom, out RoomDisposition? occupiedByRoom)
    {
        Gather(new(x, x + 1, y, y + 1), gap, skipDoor, skipRoom);
        return IsTaken(x, y, gap, out occupiedByRoom);
    }

    /// <summary>A room fits here: its floor keeps the gap to all floors and touches no corridor.</summary>
    public bool CheckRoomPosition(RoomCoord pos, RoomConfig config, int gap, DoorDisposition skipDoor)
    {
        var area = config.area;
        Gather(area.tiles.Moved(pos), gap, skipDoor, null);
        if (nearRooms.Count + nearCorridors.Count == 0) return true;
        for (int x = 0; x < area.width; x++)
            for (int y = 0; y < area.height; y++)
                if (area.IsFloor(x, y) && IsTaken(pos.x + x, pos.y + y, gap, out _)) return false;
        return true;
    }

    public bool IsCorridorFree(CorridorDisposition corridor) => GetCorridorStatus(corridor).status == CorridorStatusId.Free;

    /// <summary>What a corridor meets first on its way from the base door.</summary>
    public CorridorStatus GetCorridorStatus(CorridorDisposition corridor)
    {
        var start = corridor.prevRoomDoor.roomDisposition;
        if (!corridor.IsBent)
            return CheckCorridor(corridor, corridor.GetMinMaxRectCoord(this), corridor.prevRoomDoor.orientation, start, CorridorStatusId.NotFree);
        var first = CheckCorridor(corridor, corridor.rect1, corridor.prevRoomDoor.orientation, start, CorridorStatusId.FirstElbowIntersecting);
        if (first.status != CorridorStatusId.Free) return first;
        return CheckCorridor(corridor, corridor.rect2, (DoorOrientation)corridor.secondElbowOrientation, null, CorridorStatusId.SecondElbowIntersecting);
    }

    private CorridorStatus CheckCorridor(CorridorDisposition corridor, MinMaxCoord tiles,
        DoorOrientation way, RoomDisposition? skipRoom, CorridorStatusId whenTaken)
    {
        Gather(tiles, MinGap2Corridor, corridor.prevRoomDoor, skipRoom);
        if (nearRooms.Count + nearCorridors.Count == 0) return default;
        var (low, high) = (new RoomCoord(tiles.xMin, tiles.yMin), new RoomCoord(tiles.xMax, tiles.yMax));
        int length = way.Out(high) - way.Out(low);
        for (int step = 0; step < length; step++)
        {
            int ahead = way.Sign() > 0 ? way.Out(low) + step : way.Out(high) - 1 - step;
            for (int along = way.Along(low); along < way.Along(high); along++)
            {
                var tile = way.At(along, ahead);
                if (IsTaken(tile.x, tile.y, MinGap2Corridor, out var room)) return new(whenTaken, room, tile.x, tile.y);
            }
        }
        return default;
    }

    private void Gather(MinMaxCoord tiles, int gap, DoorDisposition? skipDoor, RoomDisposition? skipRoom)
    {
        nearRooms.Clear();
        nearCorridors.Clear();
        var wide = tiles.Grown(gap, gap);
        foreach (var room in rooms)
            if (room != skipRoom && room.tiles.Overlaps(wide)) nearRooms.Add(room);
        var beside = tiles.Grown(CornerReach + 1, CornerReach + 1);
        foreach (var corridor in corridors)
            if (corridor.rect.Overlaps(beside) && (skipDoor == null || !corridor.prevRoomDoor.IsSameDoor(skipDoor))) nearCorridors.Add(corridor);
    }

    private bool IsTaken(int x, int y, int gap, out RoomDisposition? byRoom) =>
        IsTileIntersectsWithRooms(x, y, gap, out byRoom) || IsTileIntersectsWithCorridoors(x, y);

    private bool IsTileIntersectsWithRooms(int x, int y, int gap, out RoomDisposition? occupiedByRoom)
    {
        foreach (var room in nearRooms)
        {
            if (!room.IsTileOccupied(x, y, gap)) continue;
            occupiedByRoom = room;
            return true;
        }
        occupiedByRoom = null;
        return false;
    }

    private bool IsTileIntersectsWithCorridoors(int x, int y)
    {
        foreach (var corridor in nearCorridors) if (IsInCorridor(corridor, x, y)) return true;
        return false;
    }

    /// <summary>
    /// Corridors take a tile on both sides, bends one all around their corner; only the space
    /// before decorative doors is as wide as the door.
    /// </summary>
    private static bool IsInCorridor(CorridorDisposition corridor, int x, int y)
    {
        if (!corridor.IsBent)
            return (corridor.assignment == CorridorAssignment.ZoneEntry ? corridor.rect : Broad(corridor.rect, corridor.direction)).Contains(x, y);
        var corner = corridor.cornerCoord;
        return Broad(corridor.rect1, corridor.direction).Contains(x, y) || Broad(corridor.rect2, corridor.secondElbowDirection).Contains(x, y) ||
            Math.Abs(x - corner.x) <= CornerReach && Math.Abs(y - corner.y) <= CornerReach;
    }

    private static MinMaxCoord Broad(MinMaxCoord tiles, LineDir way) => way == LineDir.Horizontal ? tiles.Grown(0, 1) : tiles.Grown(1, 0);
}
