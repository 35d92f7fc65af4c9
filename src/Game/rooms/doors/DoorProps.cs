/// <summary>Where a door stands.</summary>
/// <param name="width">The width along the wall, in tiles.</param>
/// <param name="globalPosition">The position in the zone.</param>
/// <param name="localPosition">The position in the room.</param>
/// <param name="idx">The index of its area in the room's list.</param>
[Established]
public readonly record struct DoorProps(
    int width, RoomCoord globalPosition, RoomCoord localPosition, DoorOrientation orientation, string name, Room room, int idx, DoorArea area);
