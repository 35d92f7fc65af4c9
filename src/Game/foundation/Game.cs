/// <summary>The entry point through which the host program starts the game.</summary>
public static partial class Game
{
    public static string Version => typeof(Game).Assembly.GetName().Version!.ToString(3);

    /// <summary>What the command line asked for.</summary>
    public static StartOptions Options { get; private set; } = new();

    /// <summary>Returns one sentence on why the game can't start with these options, or null when it can.</summary>
    public static string? Refusal(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        Config.debug.editor = options.room != null;
        NameSortingLayers();                                        // templates are tried out
        var zones = Resources.Files(ZoneConfig.zonesPatch).Select(path => path[(ZoneConfig.zonesPatch.Length + 1)..]).Where(name => !name.StartsWith('_'));
        return Installation.Fault()
            ?? Unknown("scene", options.scene, Scenes.names)
            ?? Unknown("screen", options.screen, ScreenSample.All().Select(sample => sample.name))
            ?? Unknown("room", options.room == null ? null : RoomNames.Parse(RoomNames.Find(options.room)).File, RoomNames.All)
            ?? Unknown("zone", options.zone, zones)
            ?? Unknown("hero", options.hero, Enum.GetNames<HeroType>().Where(name => name != nameof(HeroType.None)))
            ?? FaultOfRoom(options.room)
            ?? FaultOfZone(options.zone)
            ?? (options is { room: null, zone: null } ? null : EnemyCheck.Faults().FirstOrDefault());

        static string? Unknown(string kind, string? name, IEnumerable<string> known) =>
            name == null || known.Contains(name) ? null : $"There is no {kind} {name}. There are {string.Join(", ", known.Order())}.";
    }

    /// <summary>Makes the game ready and asks for the first scene; the next frame shows it.</summary>
    public static void Start(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        Options = options = WithPlaceForScreen(options);
        CurrentPlatformTypeHelper.isMobile = Devices.isTouch = options.touch;
        Config.debug.editor = options.room != null;
        NameSortingLayers();
        SetTouching();
        if (options.hero != null) ForceHero(Enum.Parse<HeroType>(options.hero));
        Scenes.Load(FirstScene(options));
    }

    private static void ForceHero(HeroType hero)
    {
        Config.debug._hero = true;
        Config.debug.Hero = hero;
    }

    /// <summary>A screen of play needs a zone behind it: the first prologue, unless the command line names a place.</summary>
    private static StartOptions WithPlaceForScreen(StartOptions options) =>
        options is { room: null, zone: null } && ScreenSample.Find(options.screen) is { scene: SceneLoader.GamePlay }
            ? options with { zone = ZonesManager.database?.prologResources.name, seed = options.seed ?? 1 }
            : options;

    private static string? FaultOfRoom(string? name) => name == null ? null : FirstFault(() => RoomNames.Get(RoomNames.Find(name)));

    private static string? FaultOfZone(string? name) => name == null ? null : FirstFault(() => Resources.Load<ZoneConfig>(ZoneConfig.PathOf(name)));

    /// <summary>What is logged first is the cause, such as a misspelt enemy in a list that the zone names.</summary>
    private static string? FirstFault(Func<object?> read)
    {
        string? cause = null;
        Log.Written += Hear;
        try { return read() != null ? null : cause; }
        catch (ContentException fault) { return cause ?? fault.Message; }
        finally { Log.Written -= Hear; }

        void Hear(LogEntry entry) => cause ??= entry.message;
    }

    private static string FirstScene(StartOptions options) => options switch
    {
        { gallery: true } => "Gallery",
        { scene: { } name } => name,
        { room: null, zone: null } => SceneLoader.MainMenu,
        { map: true, room: not null } => RoomEditorWindow.Scene,
        { map: true } => MapPreview.Scene,
        _ => SceneLoader.GamePlay,
    };

    /// <summary>Sets the collision matrix. Only walls stop a flyer's body, and shots ignore each other.</summary>
    internal static void SetTouching()
    {
        Physics.SetTouching(Layers.Flyer, LayerMask.Of(Layers.Wall, Layers.Border));
        Physics.SetTouching(Layers.Shot, LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.Enemy, Layers.Player));
        Physics.SetTouching(Layers.FoeShot, LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.Player));
        Physics.SetTouching(Layers.Trap, LayerMask.Of(Layers.Enemy, Layers.Player));
    }

    internal static void NameSortingLayers() => SortingLayer.SetAll(
        ground: ["Floor", "FloorStains", "LargeFloorObjs", "SmallFloorObjs", "ItemRemnants", "MonsterRemnants"],
        upright: ["Walls", "WallObjs", "EnemyBodies", "Player"],
        above: ["Effects"]);

    [Reset]
    private static void Reset() => Options = new();
}
