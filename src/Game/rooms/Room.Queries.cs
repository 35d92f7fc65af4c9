/// <summary>Position queries. Positions are in world space unless they are called local.</summary>
public partial class Room
{
    private const int MostTries = 21;

    /// <summary>The floor's outline, in the room's own space.</summary>
    public Vector2[] floorVertices = [];

    /// <summary>Returns the room that contains an object, or the hero's room for objects outside any.</summary>
    public static Room? Of(SceneObject? thing) => thing?.GetAbove<Room>() ?? ZoneManager.Instance?.shownRoom;

    public RoomType roomType => config.type;
    public string roomName => config.roomName;
    public Color AmbientLight => config.ambientLight;
    public LineHelper.Rect roomRect => conf?.rect ?? LineHelper.GetMinRect(floorVertices);
    public Vector2 localCenter => new Vector2(roomRect.x + roomRect.xMax, roomRect.y + roomRect.yMax) / 2;
    public Vector2 center => Object.position + localCenter;
    public Vector2 playerIniPos => Object.position + config.playerIniCoord;

    /// <summary>Its origin as a tile of the zone.</summary>
    public RoomCoord tilePosition => (RoomCoord)Object.position;

    [Established] public RoomTile? GetTile(int x, int y) => map.GetTile(x, y);

    /// <summary>Returns the bounds, including the upper wall and leaving out one tile on the right.</summary>
    public RoomBounds GetBounds(float adjustment)
    {
        var (at, rect) = (Object.position, roomRect);
        return new(at.Y + rect.yMax + (conf?.wallHeight ?? 0) - adjustment,
            at.Y + rect.y + adjustment, at.X + rect.x + adjustment, at.X + rect.xMax - 1 - adjustment);
    }

    public RoomBounds GetBoundsForCamera()
    {
        var (at, rect) = (Object.position, roomRect);
        return new(at.Y + rect.yMax + Config.cameraGap + config.wallHeight + config.backgroundHeight,
            at.Y + rect.y - Config.cameraGap, at.X + rect.x - Config.cameraGap, at.X + rect.xMax + Config.cameraGap);
    }

    public Vector2 GetSizeForCamera() => GetBoundsForCamera().max - GetBoundsForCamera().min;

    public bool IsPointWithinRoom(Vector2 point) => LineHelper.PolyContainsPoint(floorVertices, point - Object.position);

    /// <summary>Whether a point lies on the floor or on the wall above it, where there is something to see.</summary>
    public bool IsPointOnPicture(Vector2 point) => IsPointWithinRoom(point) || IsPointWithinRoom(point - new Vector2(0, config.wallHeight));

    [Established]
    public RoomCoord LocalPosToRoomCoord(Vector2 localPosition) => new(
        Math.Clamp((int)MathF.Round(localPosition.X - .5f), 0, (int)roomRect.width - 1),
        Math.Clamp((int)MathF.Round(localPosition.Y - .5f), 0, (int)roomRect.height - 1));

    /// <summary>Returns a random floor position, optionally left or right of another; the middle when none is found.</summary>
    /// <param name="maxDistance">0 means no limit.</param>
    public Vector2 GetRandomPoint(Vector2 from, Direction4 direction, float minDistance, float maxDistance = 0)
    {
        if (maxDistance == 0) maxDistance = new Vector2(roomRect.width, roomRect.height).Length();
        var (least, most) = direction switch { Direction4.Left => (90, 270), Direction4.None => (0, 360), _ => (-90, 90) };
        for (int i = 0; i < MostTries; i++)
        {
            var point = AngleHelper.GetPos(from, RandomHelper.Float(least, most), RandomHelper.Float(minDistance, maxDistance));
            if (IsPointWithinRoom(point)) return point;
        }
        return center;
    }

    /// <summary>Returns a start position for a hero who didn't enter through a door.</summary>
    public Vector2 GetRandIniPlayerPos(out Direction4 faceDirection)
    {
        faceDirection = Direction4.Right;
        if (doors.Length > 0)
        {
            var door = doors[RandomHelper.Index(doors.Length)];
            faceDirection = door.GetPlayerDirection();
            return door.GetPlayerPosition();
        }
        return config.playerIniCoord != default ? playerIniPos : GetRandomPoint(center, Direction4.None, 1);
    }

    public Vector2 GetPortalCoord() => config.setPortalCoord ? Object.position + config.portalCoord : center;

    // ---- doors

    public Door[] GetDoorsByDirection(Direction4 direction)
    {
        var side = direction switch
        {
            Direction4.Down => DoorOrientation.Bottom,
            Direction4.Up => DoorOrientation.Top,
            Direction4.Left => DoorOrientation.Left,
            Direction4.Right => DoorOrientation.Right,
            Direction4.None => throw new ArgumentException("Wrong direction"),
        };
        return [.. doors.Where(d => d.props.orientation == side)];
    }

    /// <summary>One for each door, as wide as its passage.</summary>
    public DoorArea[] usedDoorAreas => [.. doors.Select((door, index) => new DoorArea(door.props.area, door) { idx = index, obligState = door.state })];

    public Door? GetPlayerSpawnPointDoor() => Array.Find(doors, d => d.props.area.isPlayerSpawnPoint);
    public Door? decorativeDoor => Array.Find(doors, d => d.props.area.isDecorative);

    // ---- travel on the map

    /// <summary>It has been visited and holds no enemies, nor will any come back when it is entered.</summary>
    public bool isSafe => isSettled && enemyList.Count == 0;

    public bool IsAvailForMapJump => IsAvailForJoystSelect && isSafe;
    public bool IsAvailForJoystSelect => ZoneManager.Instance is { } zone && zone.actualRoom != this && isVisited;
}
