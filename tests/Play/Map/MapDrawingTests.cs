using ZoneGeneration;
using static MiniMap;

public sealed class MapDrawingTests : MapTest
{
    private static IEnumerable<CorridorDisposition> Corridors => ZoneGenerator.Instance!.state!.corridors.Where(corridor => corridor.IsWay);

    private static bool IsCornerMapSeen => MicroMap.Instance!.canvas.enabled;

    /// <summary>
    /// Every quarter of a tile is probed. Between floor and no floor there is a wall, and
    /// elsewhere only half a tile at each door and bend; only doors that lead nowhere leave a gap.
    /// </summary>
    [Test]
    public void Floors_are_those_of_the_plan_and_walls_close_them_all_round([Range(1, 6)] int seed)
    {
        const int fine = 4;
        Begin(seed % 2 == 0 ? Marsh : "Deep_Detective_5", seed);
        Map.ShowAll(true, debugMode: false);
        game.Press(Key.Tab);
        Map.zoomFactor = 3;
        Map.SetZoomStep(-3);
        var drawn = World.FindAll<Patches>(inactive: true);
        var floor = drawn.Where(part => part.Object.name == "Floor").SelectMany(part => part.all).SelectMany(Cells).ToList();
        var isFloor = floor.ToHashSet();
        var walls = drawn.OfType<MapTiles>().SelectMany(part => part.all).SelectMany(Edges).ToHashSet();

        Point[] ways = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];
        var rim = (from cell in isFloor from way in ways where !isFloor.Contains(cell + way) select (cell, way)).ToHashSet();
        int gaps = Rooms.SelectMany(room => room.doors).Where(door => door.props.area.isDecorative).Sum(door => door.props.width * fine);
        var passages = Corridors.SelectMany(way => Map.GetMappedCorridor(way).floor!.all).SelectMany(Cells).ToList();
        var painted = passages.ToHashSet();
        int overlaps = Corridors.Sum(way => way.IsBent ? 2 : 1) * fine;
        Assert.That(passages, Has.Count.EqualTo(painted.Count), "floor that is painted twice");
        Assert.That(walls.Except(rim).Where(wall => !painted.Contains(wall.cell + wall.way)), Is.Empty, "walls that stand on no rim");
        Assert.That(walls.Except(rim).Count(), Is.AtMost(overlaps), "jambs at the doors, and the overlap in a bend");
        Assert.That(rim.Except(walls).Count(), Is.EqualTo(gaps), "rim without a wall");
        foreach (var room in Rooms)
            Assert.That(
                Map.GetMappedRoom(room).floor.all.SelectMany(Cells)
                    .Select(cell => new RoomCoord(cell.X >> 2, cell.Y >> 2) - room.tilePosition).Distinct().ToHashSet()
                    .SetEquals(room.map.GetFloorTiles().Select(tile => tile.at)),
                room.roomName);

        static Point Fine(Vector2 point) => Vector2.Round((Map.Map2Tile(point) + new Vector2(.5f)) * fine).ToPoint();

        static IEnumerable<Point> Between(Point low, Point high) =>
            from x in Enumerable.Range(low.X, high.X - low.X) from y in Enumerable.Range(low.Y, high.Y - low.Y) select new Point(x, y);

        static IEnumerable<Point> Cells(Patch patch) => Between(Fine(Vector2.Min(patch.from, patch.to)), Fine(Vector2.Max(patch.from, patch.to)));

        // The cells inside a wall, each with the way out of it.
        static IEnumerable<(Point cell, Point way)> Edges(Patch wall)
        {
            if (wall.from == wall.to) return [];
            var inside = wall with { to = wall.to - wall.outwards.ToVector2() * wallSize / fine };
            return Cells(inside).Select(cell => (cell, wall.outwards));
        }
    }

    [Test]
    public void A_secret_door_is_wall_until_it_opens_and_its_corridor_is_whole_once_both_rooms_are_known()
    {
        Begin();
        for (int seed = 4; !Array.Exists(game.Room.doors, door => door.IsSecret); seed++)
        {
            Assert.That(seed, Is.LessThan(60), "no first room has a secret door");
            game.Dispose();
            Begin(seed: seed);
        }
        var corridor = Corridors.First(way => way.doors.Any(end => end.door!.IsSecret && end.door.props.room == game.Room));
        var door = corridor.doors.First(end => end.door!.IsSecret).door!;
        var secret = door.connectedDoor!.props.room;
        var mapped = Map.GetMappedCorridor(corridor);
        Assert.That(Rooms.Where(room => Map.GetMappedRoom(room).container.isActive), Is.EqualTo(new[] { game.Room }));
        Assert.That(mapped is { type: MappedCorridorType.Stub, questionMark: null, floor: null });

        door.Use(game.Hero);
        Assert.That(mapped is { type: MappedCorridorType.Partial, questionMark: not null });
        Assert.That(Map.GetMappedRoom(secret).container.isActive, Is.False);

        game.Zone.OnRoomChangeStart(door);
        game.Run(1);
        Assert.That(mapped is { type: MappedCorridorType.Full, questionMark: null });
        Assert.That(Map.GetMappedRoom(secret).container.isActive);
    }

    [Test]
    public void The_corner_map_hides_from_a_fight_until_a_window_is_closed_and_the_portal_takes_the_place_of_the_boss()
    {
        Begin("Quay_Detective_1");                                  // its last room has no scene before the fight
        game.Step();
        Assert.That(IsCornerMapSeen);
        Enter(FinalRoom);
        var mapped = Map.GetMappedRoom(FinalRoom);
        Assert.That(IsCornerMapSeen, Is.False);
        Assert.That(mapped is { enemy.sprite: "Map/Boss", portal: null });

        game.Hero.invulnerability.Hold(this);
        game.Press(Key.Escape);
        game.Press(Key.Escape);
        game.Run(.2f);
        Assert.That(IsCornerMapSeen);
        KillAll();
        Assert.That(IsCornerMapSeen);
        Assert.That(mapped is { enemy: null, portal: not null });
        game.Spawn("Rat", game.Room.center);
        game.Run(.2f);
        Assert.That(IsCornerMapSeen, "a foe who comes into a clear room doesn't hide it");
    }

    [Test]
    public void The_entrance_is_marked_at_its_door()
    {
        Begin("Mansion_Detective_prolog");
        var room = Rooms.First(room => room.decorativeDoor != null);
        var (door, marker) = (room.decorativeDoor!, Map.GetMappedRoom(room).zoneEnter!);
        Assert.That(Vector2.Distance(Map.Map2Tile(marker.rect.anchoredPosition), door.props.globalPosition.ToVector2()), Is.LessThan(1));
    }

    [Test]
    public void The_corner_map_keeps_the_hero_near_its_middle()
    {
        Begin();
        var view = MicroMap.Instance!.viewport;
        foreach (var tile in game.Room.map.GetFloorTiles().Where((_, index) => index % 15 == 0))
        {
            game.Hero.Object.position = game.Room.Object.position + tile.pos + new Vector2(.5f);
            game.Run(Map.updateTime * 2);
            var marker = view.Object.Find("Contents")!.Find("Player")!.GetBelow<MapMarker>()!;
            Assert.That(Vector2.Distance(marker.rect.position, view.position), Is.LessThan(8 * Ui.UnitsPerPixel));
        }
    }

    [Test]
    public void The_corner_map_lies_below_the_names_of_what_is_found()
    {
        Begin();
        GameUIMessages.DisplayBubbleText("Army identification tags", game.Hero.Center);
        game.Step();
        var drawn = new SeenInterface().elements;
        Assert.That(drawn.IndexOf(MicroMap.Instance!.Object), Is.InRange(0, drawn.IndexOf(World.Find<TextBubble>()!.Object)));
    }

    [Test]
    public void The_ground_of_the_corner_map_turns_faint_over_a_door_that_can_be_taken_and_over_a_foe()
    {
        Begin();
        var (door, frame) = (game.Room.doors.First(door => !door.IsSecret), MicroMap.Instance!.viewport.Object.parent!.Get<Image>()!);
        var corner = CameraView.main!.ToWorld(SeenInterface.PlaceOf(frame.rect));
        game.Run(.5f);
        Assert.That(frame.color.A, Is.EqualTo(255));

        door.Object.position = corner;
        game.Run(.5f);
        Assert.That(frame.color.A, Is.LessThan(128));
        door.MakeSecret();
        game.Run(.5f);
        Assert.That(frame.color.A, Is.EqualTo(255));

        game.Spawn("NewCultistMelee", corner).agent!.enabled = false;
        game.Run(.5f);
        Assert.That(frame.color.A, Is.LessThan(128));
    }

    [Test]
    public void A_chest_gives_its_marker_up_for_those_of_its_loot_which_go_when_it_is_taken()
    {
        Begin();
        var room = Rooms.First(room => Map.GetMappedRoom(room).ContainsType(MapObjType.Chest));
        var mapped = Map.GetMappedRoom(room);
        Clear(room);
        Enter(room);
        var marker = mapped.FindAll(MapObjType.Chest)[0];
        var chest = marker.sceneObject.Get<Chest>()!;
        chest.moneyAmount = 5;
        chest.Open();
        Assert.That(mapped.ContainsObj(chest.Object) || marker.icon.exists, Is.False);
        Assert.That(mapped.FindAll(MapObjType.Pickable).Select(marked => marked.sceneObject),
            Is.EquivalentTo(room.pickableItemsContainer.children).And.Not.Empty);

        foreach (var lying in room.pickableItemsContainer.GetAllBelow<PickableObject>()) lying.Use(game.Hero);
        Assert.That(mapped.ContainsType(MapObjType.Pickable), Is.False);
    }

    [Test]
    public void Things_of_hidden_rooms_get_the_markers_they_ask_for([Values] MapObjType type)
    {
        Begin();
        var thing = SceneObject.Make("Thing", FinalRoom.objectsContainer, FinalRoom.center).Add(new Marked(type)).Object;
        var whole = SceneObject.Make("Whole", FinalRoom.roomPropsContainer).Add(new RoomItem { isQuestObject = true, isComplex = true }).Object;
        var part = SceneObject.Make("Part", whole).Add(new RoomItem { isQuestObject = true });
        Map.Rebuild(ZoneGenerator.Instance!.state!);
        var mapped = Map.GetMappedRoom(FinalRoom);
        Assert.That(mapped.mappedObjs.Find(marked => marked.sceneObject == thing)?.type ?? MapObjType.None, Is.EqualTo(type));
        Assert.That(mapped.ContainsObj(part.Object) && !mapped.ContainsObj(whole));
        part.ResetQuestObject();
        Assert.That(mapped.ContainsObj(part.Object), Is.False);
    }

    [Test]
    public void A_goal_that_appears_in_a_far_room_has_the_colour_of_the_map_that_shows_it()
    {
        Begin();
        Rooms.ForEach(Clear);
        game.Press(Key.Tab);
        var onPaper = Rooms.Select(Map.GetMappedRoom).Where(mapped => mapped.container.isActive).ToList();
        game.Press(Key.Tab);
        game.Run(.5f);
        var far = onPaper.First(mapped => !mapped.container.isActive);
        SceneObject.Make("Goal", far.room.objectsContainer, far.room.center).Add(new RoomItem()).SetQuestObject(true);
        game.Press(Key.Tab);
        Assert.That(Map.IsShowing && far.container.isActive);
        Assert.That(far.FindAll(MapObjType.Quest)[^1].icon.color, Is.EqualTo(Map.symbolColor));
    }

    [Test]
    public void A_continued_zone_has_the_map_that_was_saved_and_offers_no_travel_into_an_unfinished_fight()
    {
        game = TestGame.InChapter(0, chance: 1);
        var looted = Rooms.First(room => room != FinalRoom && Map.GetMappedRoom(room).ContainsType(MapObjType.Chest));
        Enter(FinalRoom);
        Clear(looted);
        Enter(looted);
        looted.GetAllChests().First(chest => chest.type != ChestType.Furniture).Open();
        game.Run(2);
        Enter(Rooms[0]);
        game.State.SaveCurrentZoneProgress();
        string[] saved = Describe();

        game.RestartAndContinue();
        Assert.That(Describe(), Is.EqualTo(saved));
        Assert.That(FinalRoom is { isVisited: true, IsAvailForMapJump: false });

        string[] Describe() =>
        [
            .. Rooms.Select(Map.GetMappedRoom).Select(mapped =>
                $"{mapped.room.number} {mapped.room.IsAvailForMapJump} {mapped.enemy?.sprite} {mapped.portal != null} "
                + string.Join(' ', mapped.mappedObjs.Select(marked => $"{marked.type}{marked.icon.rect.anchoredPosition}").Order())),
        ];
    }

    private sealed class Marked(MapObjType type) : Component, IMapMarked
    {
        public MapObjType mapMarker => type;
    }
}
