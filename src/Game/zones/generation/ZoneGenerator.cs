using System.Diagnostics;

namespace ZoneGeneration;

/// <summary>
/// Makes a zone out of its configuration and one number: plans it, builds one room a frame, joins them with doors and decorates them.
/// The same number gives the same zone, whatever else draws random numbers meanwhile.
/// </summary>
public sealed class ZoneGenerator : Component
{
    private const int MostPlans = 5;

    public static ZoneGenerator? Instance => World.Find<ZoneGenerator>();

    /// <summary>For trials: <see cref="seed"/> instead of the saved or a new one.</summary>
    public bool useSeed;
    public int seed;

    private RandomStream random = new(0);
    private Room? testRoom;

    public int RandomSeed { get; private set; }
    public ZoneGenerationState? state { get; private set; }
    public Room? firstRoom => state?.firstRoom ?? testRoom;

    /// <summary>Who may live in the zone.</summary>
    public ZoneMonstersList? possibleEnemies { get; set; }

    /// <summary>Calls back once, in a later frame: when every room stands, or when no plan would do.</summary>
    public void BuildZone(ZoneConfig zone, Action onFinish, Action onFail) => Plan(zone, 1, onFinish, onFail);

    private void Plan(ZoneConfig zone, int attempt, Action onFinish, Action onFail)
    {
        SeedRandomGenerator(zone, isRetry: attempt > 1);
        Log.Info($"Building zone: {Localization.LocalizationManager.GetEnglishText(zone.localizationZoneName)} ({zone.name})");
        ZonePlanner planner;
        using (GameRandom.Scope(random)) planner = new(zone);
        state = planner.state;
        Action[] steps = [.. planner.Steps.Select(Seeded), () => BuildRoomsAndCorridors(zone, planner.state, onFinish, onFail)];
        _ = new FrameSeparatedCode(this, steps, fault =>
        {
            Log.Exception(fault);
            if (attempt < MostPlans) Plan(zone, attempt + 1, onFinish, onFail);
            else onFail();
        });
    }

    /// <summary>The step draws from the zone's own numbers.</summary>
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

        static int NewSeed() => GameRandom.Common.Int(int.MinValue, int.MaxValue);
        void Use(int number, string how)
        {
            (RandomSeed, random) = (number, new(number));
            Log.Info(how + number);
        }
    }

    // ---- building

    /// <summary>A room a frame, then all doors, then the decoration of a room a frame.</summary>
    private void BuildRoomsAndCorridors(ZoneConfig zone, ZoneGenerationState plan, Action onFinish, Action onFail)
    {
        var watch = Stopwatch.StartNew();
        Action[] steps =
        [
            .. plan.rooms.Select((room, i) => Seeded(() => BuildRoom(room, i + 1))),
            Seeded(() => plan.corridors.FindAll(c => c.IsWay).ForEach(BuildCorridor)),
            .. plan.rooms.Select(room => Seeded(() => PostprocessRoom(plan, room))),
            () => Log.Info($"Built {plan.rooms.Count} rooms. Took {watch.ElapsedMilliseconds / 1000f} s"),
            onFinish,
        ];
        _ = new FrameSeparatedCode(this, steps, fault =>
        {
            Log.Exception(fault);
            onFail();
        });
    }

    /// <summary>Decides who may live in the zone, and what lies in its chests.</summary>
    public void ConfigurateLevel(ZoneConfig zone, IReadOnlyList<Room> rooms)
    {
        using var scope = GameRandom.Scope(random);
        GenerateZoneMonsterList(zone);
        var filler = new ZoneFiller(zone, rooms);
        filler.GenerateQuestItems();
        filler.GenerateZoneMoney();
    }

    /// <summary>One room instead of a zone, with a door in every area.</summary>
    public void BuildRoomTestLevel(RoomConfig config) => testRoom = BuildTestRoom(config);

    public static Room BuildTestRoom(RoomConfig config)
    {
        var room = SceneObject.Make(config.roomName).Add<Room>();
        room.Build(config, 1);
        foreach (var area in config.doorAreas)
        {
            var door = room.AddDoor(area);
            if (area.isDecorative) door.MakeDecorative();
        }
        room.PostProcess();
        ZoneManager.Instance?.AddRoomToCatalog(room);
        return room;
    }

    public void GenerateZoneMonsterList(ZoneConfig zone)
    {
        if (zone.zonePossibleMonsters is { Count: > 0 } lists) possibleEnemies = lists[RandomHelper.Index(lists.Count)];
    }

    private static void PostprocessRoom(ZoneGenerationState plan, RoomDisposition planned)
    {
        planned.room!.ReplaceAbsentDoorsWithTemplates(plan.GetUnusedDoorAreas(planned));
        planned.room.PostProcess();
    }

    private static void BuildRoom(RoomDisposition planned, int number)
    {
        var room = SceneObject.Make($"{planned.config.roomName} ({planned.assignment}) ({number})", at: planned.pos.ToVector2()).Add<Room>();
        room.Build(planned.config, number);
        planned.room = room;
        foreach (var area in planned.config.doorAreas.Where(a => a.isDecorative)) room.AddDoor(area).MakeDecorative();
        ZoneManager.Instance?.AddRoomToCatalog(room);
        room.Deactivate();
    }

    /// <summary>A door at each end. Only the one that leads to a secret room is secret, not the way back.</summary>
    private static void BuildCorridor(CorridorDisposition corridor)
    {
        foreach (var end in corridor.doors)
        {
            end.door = end.roomDisposition!.room!.AddDoor(end.area, end.point1.x, end.point1.y);
            if (corridor.GetOppositeDoor(end).roomDisposition!.config.type == RoomType.Secret) end.door.MakeSecret();
        }
        Door.ConnectDoors(corridor.prevRoomDoor.door!, corridor.newRoomDoor!.door!);
        corridor.built = true;
    }
}
