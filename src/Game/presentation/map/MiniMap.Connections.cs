/// <summary>Where the selection goes from a room, for each of the four directions.</summary>
public sealed partial class MiniMap
{
    public sealed partial class MappedRoom
    {
        private static readonly Direction4[] Directions = [Direction4.Down, Direction4.Up, Direction4.Left, Direction4.Right];

        private readonly Dictionary<Direction4, RoomConnections> connections = Directions.ToDictionary(direction => direction, _ => new RoomConnections());
        private Room[]? roomsByDistance;

        /// <summary>The rooms behind the doors of a side; for a side without any, the nearest room that lies that way.</summary>
        public void GetConnections(IEnumerable<Room> all)
        {
            foreach (var (direction, connection) in connections)
            {
                connection.rooms = GetConnectedRooms(direction);
                if (connection.rooms.Length > 0) continue;
                roomsByDistance ??= [.. all.Where(other => other != room && other.IsAvailForJoystSelect).OrderBy(DistanceTo)];
                connection.rooms = [.. roomsByDistance.Where(other => AngleHelper.Vector2Direction4(other.center - room.center) == direction).Take(1)];
            }
        }

        public Room? GetConnection(Direction4 direction) => connections[direction].GetNext();

        private float DistanceTo(Room other) => Vector2.DistanceSquared(other.center, room.center);

        private Room[] GetConnectedRooms(Direction4 direction) =>
        [
            .. room.GetDoorsByDirection(direction)
                .Where(door => !door.props.area.isDecorative)
                .Select(door => door.connectedDoor?.props.room)
                .OfType<Room>()
                .Where(other => other.IsAvailForJoystSelect),
        ];
    }

    /// <summary>The rooms in one direction. They take turns, so that each of them can be reached.</summary>
    public sealed class RoomConnections
    {
        public Room[] rooms = [];

        private int usedRoomIdx;

        public Room? GetNext()
        {
            if (rooms.Length == 0) return null;
            usedRoomIdx = (usedRoomIdx + 1) % rooms.Length;
            return rooms[usedRoomIdx];
        }
    }
}
