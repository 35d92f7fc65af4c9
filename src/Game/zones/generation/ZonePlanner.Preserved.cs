namespace ZoneGeneration;

/// <summary>A room that stands already must find a place in the new plan, if need be by force.</summary>
public sealed partial class ZonePlanner
{
    private void PlacePreservedRoom()
    {
        if (!state.IsPreservedRoomPlaced() && AttachPreservedRoomForcibly() == null) throw new ZonePlanException("Could not attach preserved room");
    }

    /// <summary>Attaches the room behind the final room only when it fits nowhere else.</summary>
    private RoomDisposition? AttachPreservedRoomForcibly() =>
        state.GetRooms(RoomExclusion.Final).Append(state.finalRoom).OfType<RoomDisposition>()
            .Select(TryAttachPreservedRoom).FirstOrDefault(room => room != null);

    private RoomDisposition? TryAttachPreservedRoom(RoomDisposition parent) => AttachToAnyDoor(parent, (_, door) =>
    {
        if (FindPlace([preservedRoomConfig!], parent, door) is not { } place) return null;
        parent.MarkDoorAsUsed(door);
        var room = Place(place, RoomAssignment.MainPath);
        FillObligatoryDoors(parent);
        return room;
    });
}
