using Localization;

namespace ZoneGeneration;

/// <summary>
/// Makes a zone out of its configuration and one number: plans it, builds it and fills it, a step a frame.
/// The same number gives the same zone, whatever else draws random numbers meanwhile.
/// </summary>
public sealed partial class ZoneGenerator : Component
{
    private const int MostPlans = 5;

    public static ZoneGenerator? Instance => World.Find<ZoneGenerator>();

    public PlanSettings settings = new();

    /// <summary>For debugging: when set, <see cref="seed"/> is used instead of the saved or a new seed.</summary>
    public bool useSeed;
    public int seed;

    /// <summary>For designers: every room takes these two of its looks.</summary>
    public bool debugTiles;
    public int debugFloorIdx, debugWallIdx;

    private readonly List<RoomConfig> visitedSecretRooms = [];
    private RandomStream random = new(0);
    private Room? testRoom;

    public int RandomSeed { get; private set; }
    public ZoneGenerationState? state { get; private set; }
    public Room? firstRoom => state?.firstRoom ?? testRoom;

    /// <summary>The enemy kinds that the zone may spawn.</summary>
    public ZoneMonstersList? possibleEnemies { get; set; }

    /// <summary>For what is chosen when a room is first shown: the zone's seed and the place decide, so that a continued zone has the same there.</summary>
    public static GameRandom.RandomScope ScopeAt(Vector2 place)
    {
        var tile = (RoomCoord)place;
        return GameRandom.Scope(new((Instance?.RandomSeed ?? 0) ^ tile.x << 16 ^ tile.y));
    }

    /// <summary>Calls back once, in a later frame: when every room stands, or when no plan would do.</summary>
    public void BuildZone(ZoneConfig zone, Action onFinish, Action onFail) => Plan(new(zone, null, onFinish, onFail), attempt: 1);

    /// <summary>Throws away all rooms but one and builds another zone around it. Its doors stay, and lead to new rooms.</summary>
    public void RebuildZone(ZoneConfig zone, Room preservedRoom, Action onFinish, Action onFail)
    {
        Log.Info("Rebuilding zone");
        MiniMap.Instance?.Invalidate();
        var preserved = preservedRoom.config.Preserved(preservedRoom.usedDoorAreas);
        ClearZone(preservedRoom);
        Plan(new(zone, preserved, MoveIn, onFail, preservedRoom), attempt: 1);

        void MoveIn()
        {
            preservedRoom.MoveTo(state!.GetRoomDispositionByConfig(preserved)!.pos);
            if (PlayerManager.instancePlayer is { } player) CameraManager.Instance?.HardFocusOnPoint(player.Center);
            MiniMap.Instance?.Rebuild(state);
            onFinish();
        }
    }

    public void BuildMiniMap() => MiniMap.Instance?.Build(state);

    /// <summary>One room instead of a zone.</summary>
    public void BuildRoomTestLevel(RoomConfig config) => testRoom = BuildTestRoom(config);

    /// <summary>Chooses the zone's enemy kinds and fills its chests.</summary>
    public void ConfigurateLevel(ZoneConfig zone, IReadOnlyList<Room> rooms)
    {
        using var scope = GameRandom.Scope(random);
        GenerateZoneMonsterList(zone);
        var filler = new ZoneFiller(zone, rooms);
        filler.GenerateQuestItems();
        filler.GenerateZoneMoney();
        if (possibleEnemies != null) filler.AddRemedies(possibleEnemies);
    }

    public void GenerateZoneMonsterList(ZoneConfig zone)
    {
        if (zone.zonePossibleMonsters is { Count: > 0 } lists) possibleEnemies = lists[RandomHelper.Index(lists.Count)];
    }

    /// <summary>A plan that fails is begun anew from another seed.</summary>
    private void Plan(Order order, int attempt)
    {
        var zone = order.Zone;
        SeedRandomGenerator(zone, isRetry: attempt > 1);
        Log.Info($"Building zone: {LocalizationManager.GetEnglishText(zone.localizationZoneName)} ({zone.name})");
        ZonePlanner planner;
        using (GameRandom.Scope(random)) planner = new(zone, RandomSeed, IsRoomAddedToZone, order.PreservedConfig, settings);
        state = planner.state;
        if (debugMode || order.PreservedRoom != null) StartRoutine(PlanMainPathInFrames(planner, RunSteps, Retry));     // a kept room may fit nowhere
        else RunSteps();

        void RunSteps() => _ = new FrameSeparatedCode(this, [.. planner.Steps.Select(Seeded), ShowFinishedPlan, Build], Retry);

        void ShowFinishedPlan()
        {
            if (debugMode) ShowPlan(planner.state);
        }

        void Build()
        {
            ShowPlan(order.IsPlanOnly ? planner.state : null);
            if (!order.IsPlanOnly) BuildRoomsAndCorridors(planner.state, order);
        }

        void Retry(Exception fault)
        {
            Log.Exception(fault);
            if (attempt < MostPlans) Plan(order, attempt + 1);
            else order.OnFail();
        }
    }

    /// <summary>Wraps a step so that it draws from the zone's random stream.</summary>
    private Action Seeded(Action step) => () =>
    {
        using (GameRandom.Scope(random)) step();
    };

    private void SeedRandomGenerator(ZoneConfig zone, bool isRetry)
    {
        if (isRetry) Use(NewSeed(), "Used random seed: ");
        else if (useSeed) Use(seed, "Used seed: ");
        else if (StoryController.GetZoneSaveData(zone) is { } saved) Use(saved.seed, "Used save seed: ");
        else Use(NewSeed(), "Used random seed: ");

        static int NewSeed() => GameRandom.common.Int(int.MinValue, int.MaxValue);
        void Use(int number, string how)
        {
            RandomSeed = number;
            random = new(number);
            Log.Info(how + number);
        }
    }

    /// <summary>A secret that was found once doesn't come again in a rebuilt zone.</summary>
    private bool IsRoomAddedToZone(RoomConfig config) => !visitedSecretRooms.Contains(config);

    private void OnRoomChangeStart(Door door)
    {
        if (door.connectedDoor?.props.room.config is { type: RoomType.Secret } secret) visitedSecretRooms.Add(secret);
    }

    private void ClearZone(Room preservedRoom)
    {
        ZoneManager.Instance?.RemoveAllRoomsFromCatalogExcept(preservedRoom);
        foreach (var planned in state?.rooms ?? []) if (planned.room != preservedRoom) planned.room?.Object.Destroy();
        foreach (var door in preservedRoom.doors) door.Disconnect();
    }

    /// <summary>A build request: a zone, optionally around a room that is already built.</summary>
    private sealed record Order(ZoneConfig Zone, RoomConfig? PreservedConfig, Action OnFinish, Action OnFail, Room? PreservedRoom = null)
    {
        /// <summary>The plan is shown, and no room is built.</summary>
        public bool IsPlanOnly { get; init; }
    }
}
