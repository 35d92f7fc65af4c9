using ZoneGeneration;

/// <summary>Runs the one zone in play: has it built, knows its rooms and which of them the player is in, and takes him from one to the next.</summary>
public sealed partial class ZoneManager : Component
{
    private const float timeWaitcheckRoomComplete = 7;              // seconds

    public static ZoneManager? Instance { get; private set; }

    /// <summary>The scene shows a single room: its doors lead nowhere.</summary>
    public static bool isRoomTestScene;

    /// <summary>Raised when a checkpoint was written because enough new rooms were found.</summary>
    public static event Action? OnAutoSaveProgressZone;

    // set by the scene
    /// <summary>What is built when no story is played.</summary>
    public ZoneConfig? debugZone;

    /// <summary>The difficulty settings; without them there are no autosaves.</summary>
    public GameDifficultyDatabase? gameDifficultyDatabase;

    /// <summary>The templates that get a pool before play begins.</summary>
    public Template[] objectsSourcePool = [];

    // runtime
    public Room? actualRoom;

    /// <summary>All rooms, in the order of the plan.</summary>
    public readonly List<Room> roomCatalog = [];
    public readonly ZoneObjectsStatus objectsStatus = new();

    private ZoneConfig? zoneConfig;
    private float nextTimeCheckRoomComplete;
    private bool isRebuilding;

    /// <summary>Raised when the player begins to leave through a door.</summary>
    public event Action? RoomChangeStarted;

    /// <summary>Raised when the player has arrived in a room, by any means.</summary>
    public event Action? RoomChangeEnd;

    /// <summary>Raised when the current room is clear, again on each check.</summary>
    public event Action? RoomComplete;

    /// <summary>Raised when all rooms are built and the music plays, while the loading screen is still shown.</summary>
    public event Action? OnZoneBuildComplete;

    public ZoneConfig? ZoneConfig => zoneConfig;

    /// <summary>The zone's object pool.</summary>
    public ObjectsPool ZoneObjectPool { get; } = new();

    /// <summary>Null until the zone is built.</summary>
    public ZonePlayStatistic? playStatistic { get; private set; }

    /// <summary>The parent of effects that must outlive their source, such as the splinters of a crate.</summary>
    public SceneObject gunEffectsContainer { get; private set; } = null!;

    private static UnitPlayer Player => PlayerManager.instancePlayer!;
    private static ZoneGenerator Generator => ZoneGenerator.Instance!;

    private GameDifficultyStats? Difficulty =>
        StoryController.currentStory is { } story ? gameDifficultyDatabase?.GetStatOfType(story.gameDifficultyType) : null;

    public void AddRoomToCatalog(Room r)
    {
        roomCatalog.Add(r);
        r.RoomChangeStart += OnRoomChangeStart;
    }

    public void RemoveAllRoomsFromCatalogExcept(Room r) => roomCatalog.RemoveAll(room => room != r);

    public void CallRoomComplete() => SafeInvoke.Raise(RoomComplete);

    public void ChangeAmbientLight(Color c) => Lighting.ambient = c;

    public void AdjustPathMaps() => PathMapManager.Instance?.AdjustPathMaps();

    /// <summary>Lets go of the zone's design before the scene is loaded anew.</summary>
    public static void UnloadResources()
    {
        if (Instance is not { zoneConfig: { } config } zone) return;
        Resources.Release(ZoneConfig.PathOf(config.name));
        zone.zoneConfig = null;
    }

    protected override void Created()
    {
        Instance = this;
        isRoomTestScene = World.Find<RoomTestSceneIndicator>() != null;
        gunEffectsContainer = SceneObject.Make("GunEffectsContainer", Object);
    }

    protected override void Frame()
    {
        if (isRebuilding || isChanging || Clock.now < nextTimeCheckRoomComplete || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        CheckRoomComplete();
    }

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }

    /// <summary>Polls the current room, so that its doors open however the last enemy has gone.</summary>
    private void CheckRoomComplete()
    {
        nextTimeCheckRoomComplete = Clock.now + timeWaitcheckRoomComplete;
        actualRoom?.CheckComplete();
    }

    private void OnPlayerDeath()
    {
        foreach (var enemy in actualRoom?.enemyList.FindAll(enemy => enemy.exists) ?? []) enemy.EndGame();
    }

    [Reset]
    private static void Reset()
    {
        Instance = null;
        isRoomTestScene = false;
        OnAutoSaveProgressZone = null;
    }
}
