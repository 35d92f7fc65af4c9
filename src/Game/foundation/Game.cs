/// <summary>Where the program hands over to the game.</summary>
public static partial class Game
{
    private const string FirstScene = "RoomTest";

    /// <summary>What the command line asked for.</summary>
    public static StartOptions Options { get; private set; } = new();

    /// <summary>Why the game can't begin as asked, in one sentence; none when it can.</summary>
    public static string? Refusal(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        return options.scene is { } scene && !Scenes.Names.Contains(scene) ? $"There is no scene {scene}. There are {string.Join(", ", Scenes.Names.Order())}." : null;
    }

    /// <summary>Makes the game ready and asks for the first scene; the next frame shows it.</summary>
    public static void Start(StartOptions options)
    {
        Options = options;
        Marked.Include(typeof(Game).Assembly);
        CurrentPlatformTypeHelper.isMobile = Devices.isTouch = options.touch;
        NameSortingLayers();
        SetTouching();
        Scenes.Load(options.gallery ? "Gallery" : options.scene ?? (options.room != null ? RoomPreview.RoomScene : options.zone != null ? RoomPreview.ZoneScene : FirstScene));
    }

    /// <summary>What meets what. Walls alone stop a flyer's body, and shots need no notice of each other.</summary>
    internal static void SetTouching()
    {
        Physics.SetTouching("Flyer", LayerMask.Of("Wall", "Border"));
        Physics.SetTouching("Shot", LayerMask.Of("Wall", "Border", "Item", "Enemy", "Player"));
    }

    internal static void NameSortingLayers() => SortingLayer.SetAll(
        ground: ["Floor", "FloorStains", "LargeFloorObjs", "SmallFloorObjs", "ItemRemnants", "MonsterRemnants"],
        upright: ["Walls", "WallObjs", "EnemyBodies", "Player"],
        above: ["Effects"]);
}
