/// <summary>What sets the doors of the looks apart.</summary>
public sealed class DoorKindTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("Descent");

    private T Put<T>(string template, DoorOrientation side) where T : Door
    {
        var door = Template.Get(template).Make<T>(game.Room.Object);
        door.Init(game.Room.doors[0].props with { orientation = side, localPosition = default });
        return door;
    }

    [TestCase(DoorOrientation.Left, "ShadowLeft")]
    [TestCase(DoorOrientation.Right, "ShadowRight")]
    public void A_side_door_of_the_desert_keeps_one_drift(DoorOrientation side, string drift)
    {
        var door = Put<Door>("Doors/Desert/Side", side);
        var shown = door.Object.Find("Secret")!.children.Where(part => part.isActive && part.name.StartsWith("Shadow", StringComparison.Ordinal));
        Assert.That(shown.Single().name, Is.EqualTo(drift));
    }

    [TestCase("Doors/Desert/Bottom", DoorOrientation.Bottom, "0,-1 0,-2 0,-3 1,-1 1,-2 1,-3", "0,-1 1,-1 0,-2 1,-2")]
    [TestCase("Doors/Desert/Side", DoorOrientation.Left, "-1,0 -2,0 -3,0 -4,0", "-1,0 -1,1 -1,2 -2,-1 -2,0 -2,1 -2,2 -2,3 -3,0 -3,1 -3,2 -4,0 -4,1 -4,2")]
    [TestCase("Doors/IceCity/Top", DoorOrientation.Top, "0,0 0,1 1,0 1,1", "0,0 1,0 0,1 1,1 0,2 1,2")]
    public void A_door_covers_the_tiles_that_lead_out_of_its_gap(string template, DoorOrientation side, string passage, string all)
    {
        var door = Put<Door>(template, side);
        Assert.That((List(door.GetPassageTiles()), List(door.GetFullTileset())), Is.EqualTo((passage, all)));

        static string List(RoomCoord[] tiles) => string.Join(' ', tiles.Select(tile => $"{tile.x},{tile.y}"));
    }

    [Test]
    public void Doorsteps_show_in_open_country_unless_the_door_is_secret([Values] bool isOpenCountry)
    {
        game.Room.config.surroundWithFloor = isOpenCountry;
        var door = Put<JungleTopDoor>("Doors/Jungle/Top", DoorOrientation.Top);
        List<bool> shown = [door.stairs!.isActive];
        door.MakeSecret();
        shown.Add(door.stairs.isActive);
        door.Open();
        shown.Add(door.stairs.isActive);
        game.Room.config.surroundWithFloor = false;
        Assert.That(shown, Is.EqualTo(new[] { isOpenCountry, false, isOpenCountry }));
    }

    [Test]
    public void The_stone_door_asks_until_it_is_paid_and_is_a_plain_door_afterwards()
    {
        var door = Put<StoneDoor>("Doors/Stone/Top", DoorOrientation.Top);
        door.Use(game.Hero);
        game.Run(.3f);
        Assert.That(World.Find<UIQuestInventoryWindow>(), Is.Not.Null);
        game.Press(Key.Escape);
        Assert.That((door.state, door.isActivate, door.Get<RoomItem>()!.isQuestObject), Is.EqualTo((DoorState.Closed, false, false)));

        door.saveEvent = null;                                      // a single room has no story to save
        door.OnSuccessfulQuestEvent();
        Assert.That((door.state, door.isActivate, door.qHelper!.isActivate), Is.EqualTo((DoorState.Open, true, true)));
        door.Close(DoorState.Closed);
        door.Use(game.Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
    }

    [TestCase("", 0), TestCase("Doors/Innsmouth/Wall", 1)]
    public void An_area_without_a_door_gets_the_styles_replacement_unless_that_is_empty(string replacement, int placed) =>
        Assert.That(ReplacementsSeen(replacement), Is.EqualTo(placed));

    [Test]
    public void A_replacement_is_seen_only_in_a_wall_that_it_suits([Values] bool isSuited)
    {
        string suited = isSuited ? game.Room.wallSpriteMaterial!.sprite : "Rooms/Quay/Wall1";
        Assert.That(ReplacementsSeen("Doors/Innsmouth/Wall", suited), Is.EqualTo(isSuited ? 1 : 0));
    }

    private int ReplacementsSeen(string replacement, params string[] walls)
    {
        var config = game.Room.config;
        var own = config.individualStyle;
        int before = Seen();
        string[] only = [replacement];
        config.individualStyle = new()
        {
            replaceTopWith = only, replaceBottomWith = only, replaceLeftWith = only, replaceRightWith = only, replaceOnlyIn = walls,
        };
        try { game.Room.ReplaceDoorAreasWithTemplates([config.doorAreas[0]]); }
        finally { config.individualStyle = own; }
        return Seen() - before;

        int Seen() => game.Room.borderContainer.children.Count(piece => piece.isActive);
    }

    [Test]
    public void A_gap_in_the_wall_shows_the_floor_of_its_room()
    {
        var alley = Template.Get("Doors/Innsmouth/Wall").Make(game.Room.borderContainer);
        game.Step();
        Assert.That(alley.Find("Floor")!.Get<SpriteView>()!.sprite, Is.EqualTo(game.Room.floorSpriteMaterial!.sprite));
    }
}
