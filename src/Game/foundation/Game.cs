/// <summary>Where the program hands over to the game.</summary>
public static partial class Game
{
    private const string FirstScene = "RoomTest";

    /// <summary>What the command line asked for.</summary>
    public static StartOptions Options { get; private set; } = new();

    /// <summary>Makes the game ready and asks for the first scene; the next frame shows it.</summary>
    public static void Start(StartOptions options)
    {
        Options = options;
        Marked.Include(typeof(Game).Assembly);
        CurrentPlatformTypeHelper.isMobile = Devices.isTouch = options.touch;
        NameSortingLayers();
        Scenes.Load(options.scene ?? (options.room != null ? RoomPreview.RoomScene : options.zone != null ? RoomPreview.ZoneScene : FirstScene));
    }

    internal static void NameSortingLayers() => SortingLayer.SetAll(
        ground: ["Floor", "FloorStains", "LargeFloorObjs", "SmallFloorObjs", "ItemRemnants", "MonsterRemnants"],
        upright: ["Walls", "WallObjs", "EnemyBodies", "Player"],
        above: ["Effects"]);
}
