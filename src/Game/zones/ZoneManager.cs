/// <summary>Runs the zone in play: knows its rooms and which of them the player is in.</summary>
public sealed class ZoneManager : Component
{
    public static ZoneManager? Instance { get; private set; }

    /// <summary>The scene shows a single room: its doors lead nowhere.</summary>
    public static bool isRoomTestScene;

    /// <summary>The current room is clear. Raised again each time it is asked.</summary>
    public static event Action? RoomComplete;

    public Room? actualRoom;

    /// <summary>Who walks from room to room.</summary>
    public SceneObject? player;
    public ZoneConfig? zoneConfig;

    /// <summary>All rooms, in the order of the plan.</summary>
    public readonly List<Room> roomCatalog = [];

    public readonly ZoneObjectsStatus objectsStatus = new();

    /// <summary>What comes and goes often in this zone.</summary>
    public ObjectsPool ZoneObjectPool { get; } = new();

    protected override void Created() => Instance = this;

    protected override void Started() => GameInitializer.InitGame();

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }

    public void AddRoomToCatalog(Room room)
    {
        roomCatalog.Add(room);
        room.RoomChangeStart += ChangeRoom;
    }

    public void CallRoomComplete() => RoomComplete?.Invoke();

    /// <summary>Puts the player into a room, behind the door he comes through or at a place of his own.</summary>
    public void EnterRoom(Room room, Door? through, Vector2 at)
    {
        if (actualRoom is { } left)
        {
            left.hasPlayer = false;
            left.Deactivate();
        }
        (actualRoom, room.hasPlayer, room.enteredFrom) = (room, true, through);
        Lighting.ambient = room.AmbientLight;
        room.Show();
        if (player != null) player.position = at;
        room.PrepareForPlayer(ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies?.zonePossibleMonsters ?? []);
        room.CheckSpawnPoints(at);
        room.isVisited = true;
        room.CheckComplete();
    }

    private void ChangeRoom(Door door)
    {
        if (door.connectedDoor is not { } other) return;
        other.Open();
        EnterRoom(other.props.room, other, other.GetPlayerPosition());
    }

    [Reset]
    private static void Reset() => (Instance, isRoomTestScene, RoomComplete) = (null, false, null);
}
