public enum PathMapType { All = 0, Lower = 1, RoomBounds = 2 }

/// <summary>Holds the three navigation maps and fits them to the current room.</summary>
public sealed class PathMapManager : Component
{
    private static PathMapManager? instance;

    /// <summary>For walkers, for flyers, and for the hero.</summary>
    public NavigationMap allObstaclesMap = null!, isLowerMap = null!, roomBoundsOnly = null!;

    public static PathMapManager? Instance => instance is { exists: true } ? instance : instance = World.Find<PathMapManager>();

    /// <summary>Returns a unit's map; only pure flyers pass over low obstacles.</summary>
    public NavigationMap GetMap(EnemyType type) => type == EnemyType.Flying ? isLowerMap : allObstaclesMap;

    public NavigationMap GetMap(PathMapType type) => type == PathMapType.Lower ? isLowerMap : allObstaclesMap;

    public NavigationMap GetMapForPlayer() => roomBoundsOnly;

    public void AdjustPathMaps()
    {
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        SetMap(allObstaclesMap, room);
        SetMap(isLowerMap, room);
        SetMap(roomBoundsOnly, room);
    }

    public void SetMap(NavigationMap map, Room room)
    {
        map.Object.position = room.Object.position;
        map.Fit(room.floorVertices);
    }

    [Template("Zones/PathMaps")]
    private static SceneObject Build()
    {
        var maps = new SceneObject("PathMaps");
        NavigationMap Map(string name, params Layer[] blocking)
        {
            NavigationMap map = null!;
            maps.Child(name, made => map = made.Add<NavigationMap>(m => m.blocking = LayerMask.Of(blocking)));
            return map;
        }
        maps.Add(new PathMapManager
        {
            allObstaclesMap = Map("AllObstacles", Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest),
            isLowerMap = Map("Lower", Layers.Wall, Layers.Border),
            roomBoundsOnly = Map("RoomBounds"),
        }).roomBoundsOnly.agentRadius = HeroTemplate.FeetRadius;
        return maps;
    }

    [Reset]
    private static void Reset() => instance = null;
}
