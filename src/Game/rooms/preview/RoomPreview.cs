/*
 * Holds the scenes in which rooms and zones are viewed, with Game.Options choosing what is shown.
 * A single room is built by hand, step by step, while a zone is left to the generator, or only
 * planned and drawn when the map option is set. Both playable ways end in Enter, which puts a test
 * figure into the room; ShowWhole instead fits a camera to given bounds.
 */
using ZoneGeneration;

/// <summary>What a designer looks at: one room, one zone to walk through, or the plan of a zone.</summary>
internal static class RoomPreview
{
    public const string RoomScene = "RoomPreview", ZoneScene = "ZonePreview";

    [Scene(RoomScene)]
    private static void ShowRoom() => ShowRoom(RoomNames.Find(Game.Options.room!));

    /// <summary>A room with all that heroes roll over, hide behind and run into.</summary>
    [Scene("HeroTest")]
    private static void ShowHero() => ShowRoom("House/SmokingRoom");

    private static void ShowRoom(string name)
    {
        ZoneManager.isRoomTestScene = true;
        var zone = SceneObject.Make("Zone").Add<ZoneManager>();
        var room = SceneObject.Make("Room").Add<Room>();
        var config = RoomNames.Get(name);
        room.Build(config, 1);
        foreach (var area in config.doorAreas)
        {
            // Decorative areas get a door too, which is then turned into mere decoration.
            var door = room.AddDoor(area);
            if (area.isDecorative) door.MakeDecorative();
        }
        room.PostProcess();
        zone.AddRoomToCatalog(room);
        Enter(zone, room);
        if (config.roomName == Arena.RoomName) SceneObject.Make("Arena").Add(new Arena(room));
        if (Game.Options.map) ShowWhole(room.GetBoundsForCamera());
    }

    [Scene(ZoneScene)]
    private static void ShowZone()
    {
        ZoneManager.isRoomTestScene = false;
        var config = Resources.Load<ZoneConfig>("Zones/" + Game.Options.zone) ?? throw new ArgumentException($"There is no zone {Game.Options.zone}");
        if (Game.Options.map)
        {
            // Without a seed in the options the tick count serves, so the plan differs from run to
            // run.
            var plan = ZonePlanner.Plan(config, Game.Options.seed ?? Environment.TickCount);
            SceneObject.Make("Plan").Add(PlanPicture.Of(plan));
            Lighting.ambient = Color.White;
            var all = plan.FindTotalMinRect().Grown(1, 1);
            // RoomBounds takes top, bottom, left and right, hence the upper y first. The plan was
            // grown by one tile on each side to leave a margin.
            ShowWhole(new(all.yMax, all.yMin, all.xMin, all.xMax));
            return;
        }
        var zone = SceneObject.Make("Zone").Add<ZoneManager>();
        zone.zoneConfig = config;
        var generator = SceneObject.Make("Generator").Add<ZoneGenerator>(g => g.seed = Game.Options.seed);
        // Enter waits for the generator's success callback, because there is no first room to
        // enter until then.
        generator.BuildZone(config, () => Enter(zone, generator.firstRoom!), () => Log.Error($"Zone {config.name} can't be built"));
    }

    /// <summary>Puts the figure where the hero would begin.</summary>
    private static void Enter(ZoneManager zone, Room room)
    {
        var door = room.GetPlayerSpawnPointDoor();
        // A start set in the config comes first, then the place at the door, and a random one only
        // when there is no door.
        var at = room.config.setPlayerCoord ? room.playerIniPos : door?.GetPlayerPosition() ?? room.GetRandIniPlayerPos(out _);
        zone.player = TestFigure.Make(at);
        zone.EnterRoom(room, door, at);
        // The bounds are asked for through actualRoom each time, so they change when the figure
        // enters another room.
        TestFigure.Follow(zone.player, () => zone.actualRoom!.GetBoundsForCamera());
    }

    private static void ShowWhole(RoomBounds bounds)
    {
        CameraView.Main?.Object.Destroy();
        var camera = SceneObject.Make("Camera", at: bounds.center).Add<CameraView>();
        var size = bounds.max - bounds.min;
        // The size is half the visible height, so a wide area is converted by the display's shape.
        // For 40 by 10 units on 1920 by 1080, the height needs 5 and the width 20 * 1080 / 1920 =
        // 11.25; the larger fits both.
        camera.size = MathF.Max(size.Y / 2, size.X / 2 * Display.Current.Height / Display.Current.Width);
    }
}
