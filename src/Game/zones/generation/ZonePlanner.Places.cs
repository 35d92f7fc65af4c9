namespace ZoneGeneration;

/// <summary>Where a new room fits beside one that stands.</summary>
public sealed partial class ZonePlanner
{
    private int gapBetweenRooms => state.settings.gapBetweenRooms;

    /// <param name="Kept">Space before the new room's doors that must come.</param>
    private sealed record FreePlace(RoomConfig Config, RoomCoord Pos, CorridorDisposition Corridor, IReadOnlyList<CorridorDisposition> Kept);

    private RoomDisposition Place(FreePlace place, RoomAssignment assignment, int assignedLayer = 0)
    {
        var room = state.AddRoom(place.Pos, place.Config, assignment);
        room.assignedLayer = assignedLayer;
        state.AddCorridor(place.Corridor.EndingAt(room));
        state.AddSpecialCorridors(place.Kept.Select(c => c.StartingAt(room)));
        return room;
    }

    /// <summary>The first of some rooms that fits behind a door, through the first of its doors that does.</summary>
    private FreePlace? FindPlace(IEnumerable<RoomConfig> configs, RoomDisposition parent, DoorArea door, Func<FreePlace, bool>? isWanted = null)
    {
        foreach (var config in configs)
            foreach (var pair in GetPairDoors(door, config))
                if (FindNewRoomPosition(config, parent, pair, door) is { } place && (isWanted == null || isWanted(place))) return place;
        return null;
    }

    /// <summary>Doors of a new room that face another. Behind one that names a room only that room may lie.</summary>
    private static IEnumerable<DoorArea> GetPairDoors(DoorArea door, RoomConfig next) => next.doorAreas.Where(a => a.IsPair(door) && a.obligRoom == null);

    private FreePlace? FindNewRoomPosition(RoomConfig config, RoomDisposition parent, DoorArea newDoor, DoorArea parentDoor)
    {
        var side = parentDoor.orientation;
        var shift = new NewRoomAxialShift(parent, parentDoor, config, state, gapBetweenRooms);
        foreach (var passage in GetDoorDispositionSet(parentDoor, parent.pos, parent.GetDoorPassageSize(side), parent))
            if (FindAhead(config, passage, newDoor, shift) is { } place) return place;
        return null;
    }

    /// <summary>Slides the new room along the corridor and away from the old one.</summary>
    private FreePlace? FindAhead(RoomConfig config, DoorDisposition passage, DoorArea newDoor, NewRoomAxialShift shift)
    {
        foreach (int across in GetNewRoomCrossPositions(passage, newDoor))
            for (int away = shift.start; shift.IsPosWithinRange(away); away += shift.direction)
            {
                var pos = shift.At(across, away);
                var corridor = new CorridorDisposition(passage, passage.Facing(newDoor, pos), CorridorAssignment.Straight);
                if (!state.IsCorridorFree(corridor)) return null;   // further positions can't fit either
                var demanding = config.GetObligatoryDoors(newDoor);
                if (demanding.All(area => IsAnyCorridorFree(area, pos, config)) && state.CheckRoomPosition(pos, config, gapBetweenRooms, passage))
                    return new(config, pos, corridor, [.. demanding.Select(area => new CorridorDisposition(new DoorDisposition(area, pos)))]);
            }
        return null;
    }

    /// <summary>Places along the wall at which the new door covers the passage, shuffled.</summary>
    private static int[] GetNewRoomCrossPositions(DoorDisposition passage, DoorArea newDoor)
    {
        var side = newDoor.orientation;
        int size = passage.roomDisposition!.GetDoorPassageSize(side);
        int low = size + passage.from - side.Along(newDoor.end), high = passage.to - side.Along(newDoor.start) - size;
        int[] places = [.. Enumerable.Range(low, Math.Max(0, high - low + 1))];
        places.Shuffle();
        return places;
    }

    /// <summary>All passages that an area has room for, shuffled.</summary>
    private static DoorDisposition[] GetDoorDispositionSet(DoorArea area, RoomCoord roomPos, int passageSize, RoomDisposition? room = null)
    {
        DoorDisposition[] passages =
        [
            .. Enumerable.Range(0, Math.Max(0, area.length - passageSize + 1)).Select(shift => new DoorDisposition(area, roomPos, passageSize, shift, room)),
        ];
        passages.Shuffle();
        return passages;
    }

    /// <summary>A corridor could leave this door up to the zone's edge.</summary>
    private bool IsAnyCorridorFree(DoorArea area, RoomCoord roomPos, RoomConfig config) =>
        GetDoorDispositionSet(area, roomPos, config.GetDoorPassageSize(area.orientation)).Any(passage => state.IsCorridorFree(new(passage)));

    /// <summary>Doors that are free for any room.</summary>
    private DoorArea[] SelectUnusedDoorsSortedByPriority(RoomDisposition room) =>
        SortUnusedDoorAreas(state.GetUsedDoorAreas(room), [.. state.GetUnusedDoorAreas(room).Where(a => a.obligRoom == null)]);

    /// <summary>Those that turn from the way the room was entered come first.</summary>
    private static DoorArea[] SortUnusedDoorAreas(DoorArea[] used, DoorArea[] unused)
    {
        var entered = GetUsedDoorsGroup(used);
        if (entered == DoorGroup.None)
        {
            unused.Shuffle();
            return unused;
        }
        var across = GetPerpendicularDoorGroup(entered);
        DoorArea[] turning = [.. unused.Where(a => a.group == across)], straight = [.. unused.Where(a => a.group != across)];
        turning.Shuffle();
        straight.Shuffle();
        return [.. turning, .. straight];
    }

    /// <summary>None unless all are of one group.</summary>
    private static DoorGroup GetUsedDoorsGroup(DoorArea[] used) => used.Select(a => a.group).Distinct().ToArray() is [var only] ? only : DoorGroup.None;

    private static DoorGroup GetPerpendicularDoorGroup(DoorGroup group)
    {
        if (group != DoorGroup.None) return group == DoorGroup.Horizontal ? DoorGroup.Vertical : DoorGroup.Horizontal;
        Log.Error("Door group not set");
        return DoorGroup.None;
    }
}
