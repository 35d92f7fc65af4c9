/// <summary>Where the program hands over to the game.</summary>
public static partial class Game
{
    private const string FirstScene = "RoomTest";

    /// <summary>Why the game can't begin as asked, in one sentence; none when it can.</summary>
    public static string? Refusal(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        return options.scene is { } scene && !Scenes.Names.Contains(scene) ? $"There is no scene {scene}. There are {string.Join(", ", Scenes.Names.Order())}." : null;
    }

    /// <summary>Makes the game ready and asks for the first scene; the next frame shows it.</summary>
    public static void Start(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        CurrentPlatformTypeHelper.isMobile = Devices.isTouch = options.touch;
        SortingLayer.SetAll(
            ground: ["Floor", "FloorStains", "LargeFloorObjs", "SmallFloorObjs", "ItemRemnants", "MonsterRemnants"],
            upright: ["Walls", "WallObjs", "EnemyBodies", "Player"],
            above: ["Effects"]);
        Scenes.Load(options.scene ?? FirstScene);
    }
}
