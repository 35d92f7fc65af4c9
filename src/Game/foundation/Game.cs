/// <summary>Where the program hands over to the game.</summary>
public static partial class Game
{
    private const string FirstScene = "RoomTest";

    /// <summary>Makes the game ready and asks for the first scene; the next frame shows it.</summary>
    public static void Start(StartOptions options)
    {
        Marked.Include(typeof(Game).Assembly);
        CurrentPlatformTypeHelper.isMobile = Devices.isTouch = options.touch;
        SortingLayer.SetAll(
            ground: ["Floor", "FloorStains", "LargeFloorObjs", "SmallFloorObjs", "ItemRemnants", "MonsterRemnants"],
            upright: ["Walls", "WallObjs", "EnemyBodies", "Player"],
            above: ["Effects"]);
        Scenes.Load(options.gallery ? "Gallery" : options.scene ?? FirstScene);
    }
}
