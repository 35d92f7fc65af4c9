/// <summary>The Detective in a bare room, played through the devices.</summary>
internal sealed class HeroWorld
{
    public const float Width = 20, Height = 12;
    private const float FrameSeconds = 1 / 60f;

    public readonly ZoneManager zone;
    public readonly Room room;
    public readonly UnitPlayer hero;
    public readonly List<string> messages = [], faults = [];

    public HeroWorld(HeroType type = HeroType.Detective)
    {
        Marked.Include(typeof(Game).Assembly);
        World.Reset();
        Game.NameSortingLayers();
        DataBaseManager.Init();
        UserProfileController.profile = new() { setting = new(), globalHeroProgress = GlobalPlayerProgress.GetDefaultData() };
        Localization.LocalizationManager.Initialize();
        GlobalInputManager.Initialize();
        Log.Written += entry => { if (entry.Type is LogType.Error or LogType.Exception) faults.Add(entry.Message + entry.Stack); };
        GameUIMessages.OnDisplayText += (text, _) => messages.Add(text);
        SceneObject.Make("Time").Add<GlobalTime>();
        SceneObject.Make("Camera", at: new(Width / 2, Height / 2)).Add<CameraView>();
        SceneObject.Make("Play").Add<GamePlayStateManager>().EnableInput();
        SceneObject.Make("Input").Add<GamePlayInputHandler>();
        SceneObject.Make("Heroes").Add<PlayerManager>();
        zone = SceneObject.Make("Zone").Add<ZoneManager>();
        zone.actualRoom = room = AddRoom([new(0, 0), new(Width, 0), new(Width, Height), new(0, Height)]);
        hero = Template.Get($"Heroes/{type}").Make<UnitPlayer>(at: new(Width / 2, Height / 2));
        Step();
        Step();
    }

    public Room AddRoom(Vector2[] outline)
    {
        var added = SceneObject.Make("Room").Add<Room>(r => r.floorVertices = outline);
        added.Object.Child("Wall", o =>
        {
            o.layer = "Wall";
            o.Add<ChainCollider>(c => c.points = outline);
        });
        return added;
    }

    public RoomItem Put(bool isLower, Vector2 at, Vector2 size)
    {
        var thing = SceneObject.Make("Thing", room.Object, at);
        thing.layer = isLower ? "LowObject" : "Item";
        thing.Add<BoxCollider>(c => c.size = size);
        return thing.Add<RoomItem>(i => i.isLower = isLower);
    }

    public void Step() => World.Step(FrameSeconds);

    public void Run(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += FrameSeconds) Step();
    }

    public void RunUntil(Func<bool> condition, float within)
    {
        for (float passed = 0; passed < within && !condition(); passed += FrameSeconds) Step();
        Assert.That(condition(), Is.True, "what was waited for");
    }

    /// <summary>New things go where they are worn, while there is room.</summary>
    public void Wear(string item) => Assert.That(hero.inventory!.TryAddItem(new(DataBaseManager.GetItem(item)!)), Is.True);

    public string State => hero.currentState!.GetType().Name;
    public float Energy => hero.playerStatsManager!.energy.Value;
    public float Health => hero.playerStatsManager!.health.Value;
    public float Mind => hero.playerStatsManager!.mind.Value;
}
