/// <summary>The markers in rooms: things, the entrance, the portal and enemies.</summary>
public sealed partial class MiniMap
{
    public enum MapObjType { None = 0, Shop = 1, InfoShop = 2, Chest = 3, Pickable = 4, Quest = 5, Checkpoint = 6, Altar = 7 }

    /// <summary>A marker stands on the floor tile nearest to its thing, or in the middle of the room.</summary>
    public enum LocationType { Exact = 0, Center = 1 }

    private const int MostEnemyMoves = 10;
    private const float EnemyMove = 1.5f;                           // tiles

    /// <summary>For a thing that was dropped in the room that is shown.</summary>
    public void AddPickableObj(SceneObject lying)
    {
        if (DrawingAround(lying) is { room.Object.isActiveInScene: true } mapped) AddObj(MapObjType.Pickable, mapped, lying);
    }

    public void AddQuestObject(SceneObject goal)
    {
        if (DrawingAround(goal) is { } mapped) AddObj(MapObjType.Quest, mapped, goal);
    }

    public void RemoveObject(SceneObject marked) => DrawingAround(marked)?.RemoveObject(marked);

    private MappedRoom? DrawingAround(SceneObject thing) => isBuilt && thing.GetAbove<Room>() is { } room ? rooms.GetValueOrDefault(room) : null;

    private MapMarker MakeMarker(string name, SceneObject container, Vector2 at)
    {
        var marker = Template.Get(MapMarker.Prefix + name).Make<MapMarker>(container);
        marker.rect.anchoredPosition = at;
        marker.color = GetSymbolColor();
        marker.Fit(GetZoom(), HasLargeSigns, View.haloColor);
        return marker;
    }

    private void AddObj(MapObjType type, MappedRoom mapped, SceneObject thing)
    {
        if (type == MapObjType.None || mapped.ContainsObj(thing)) return;
        var location = type is MapObjType.Shop or MapObjType.InfoShop ? LocationType.Center : LocationType.Exact;
        var at = location == LocationType.Center ? World2Map(mapped.room.center) : Tile2Map(Snap2FloorTile(mapped.room, thing.position));
        mapped.mappedObjs.Add(new(type, thing, MakeMarker(type == MapObjType.Pickable ? "PickableObj" : type.ToString(), mapped.container, at)));
    }

    /// <summary>Marks all that is in a room when it is drawn.</summary>
    private void MapObjects(MappedRoom mapped)
    {
        var room = mapped.room;
        foreach (var thing in room.roomPropsContainer.Children.Concat(room.objectsContainer.Children))
        {
            if (thing is not { Exists: true, isActive: true }) continue;
            AddObj(thing.Get<IMapMarked>()?.mapMarker ?? MapObjType.None, mapped, thing);
            foreach (var goal in GoalsOf(thing)) AddObj(MapObjType.Quest, mapped, goal);
        }
        foreach (var lying in room.pickableItemsContainer.Children.Where(lying => lying.Exists)) AddObj(MapObjType.Pickable, mapped, lying);
        MapZoneEnter(mapped);
        MapPortal(mapped);
        CheckEnemies(mapped);
    }

    /// <summary>A complex goal is marked through its parts. A chest that was opened before the zone was saved is no goal any more.</summary>
    private static IEnumerable<SceneObject> GoalsOf(SceneObject thing)
    {
        if (thing.Get<RoomItem>() is not { isQuestObject: true } item || thing.Get<Chest>() is { isOpenFake: true }) return [];
        return item.isComplex ? ActivePartsOf(thing).Where(part => part.Get<RoomItem>() is { isQuestObject: true }) : [thing];
    }

    /// <summary>Only the parts' own switches count, because their room may be hidden.</summary>
    private static IEnumerable<SceneObject> ActivePartsOf(SceneObject thing) =>
        thing.Children.Where(part => part.isActive).SelectMany(part => ActivePartsOf(part).Prepend(part));

    /// <summary>The marker stands outside the door, where it doesn't hide the hero who has just come in.</summary>
    private void MapZoneEnter(MappedRoom mapped)
    {
        const float outside = 2;                                    // tiles
        if (mapped.room.decorativeDoor is not { props: var door }) return;
        var side = door.orientation;
        var middle = door.globalPosition.ToVector2() + side.At(door.width, 0).ToVector2() / 2;
        mapped.zoneEnter = MakeMarker("ZoneEnter", mapped.container, World2Map(middle + side.At(0, side.Sign()).ToVector2() * outside));
    }

    private void MapPortal(MappedRoom mapped)
    {
        var room = mapped.room;
        if (room.config is not { type: RoomType.Final, dontShowPortal: false }) return;
        if (room.isEnemies)
        {
            mapped.portal?.icon.Object.Destroy();
            mapped.portal = null;
        }
        else mapped.portal ??= new(MakeMarker("Portal", mapped.container, Tile2Map(Snap2FloorTile(room, room.GetPortalCoord()))), room.GetPortalCoord());
    }

    private void CheckEnemies(MappedRoom mapped)
    {
        var room = mapped.room;
        if (room.isEnemies || room.isBoss) mapped.enemy ??= MakeMarker(room.isBoss ? "Boss" : "Enemy", mapped.container, World2Map(GetEnemyPos(mapped)));
        else
        {
            mapped.enemy?.Object.Destroy();
            mapped.enemy = null;
        }
    }

    /// <summary>The marker steps aside from others. It draws its own random numbers, so that the map changes nothing in the game.</summary>
    private static Vector2 GetEnemyPos(MappedRoom mapped)
    {
        using var scope = GameRandom.Scope(new RandomStream(mapped.room.number));
        var place = mapped.room.labelPos;
        for (int i = 0; i < MostEnemyMoves && mapped.IsCloseObjs(place); i++) place = mapped.room.GetRandomPoint(place, Direction4.None, EnemyMove, EnemyMove);
        return place;
    }

    /// <summary>The marker of one thing.</summary>
    public sealed record MappedRemovableObj(MapObjType type, SceneObject sceneObject, MapMarker icon);

    /// <param name="coord">Where the portal stands in the world.</param>
    public sealed record MappedPortal(MapMarker icon, Vector2 coord);
}
