/// <summary>Where a door stands.</summary>
/// <param name="width">Tiles along the wall.</param>
/// <param name="globalPosition">In the zone.</param>
/// <param name="localPosition">In the room.</param>
/// <param name="idx">Of its area in the room's list.</param>
public readonly record struct DoorProps(
    int width, RoomCoord globalPosition, RoomCoord localPosition, DoorOrientation orientation, string name, Room room, int idx, DoorArea area);
