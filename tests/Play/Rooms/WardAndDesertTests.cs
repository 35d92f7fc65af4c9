/// <summary>What only the hospital and the desert have: failing bulbs, and a hoard behind a stone door.</summary>
public sealed class WardAndDesertTests
{
    [Test]
    public void A_bulb_fails_for_moments_and_never_leaves_its_place_dark()
    {
        using var game = TestGame.InRoom("Reception");
        var bulb = Template.Get("Decor/Bulb").Make(game.Room.wallsContainer);
        var (light, view) = (bulb.Get<LightSource>()!, bulb.Get<SpriteView>()!);
        float full = light.intensity;
        List<(float Light, bool LooksLit)> frames = [];
        for (int frame = 0; frame < 1200; frame++)
        {
            game.Step();
            frames.Add((light.intensity, view.sprite.EndsWith("_Lit", StringComparison.Ordinal)));
        }
        Assert.That(frames.Count(frame => !frame.LooksLit), Is.InRange(1, frames.Count / 8));
        Assert.That(frames.TrueForAll(frame => frame.Light > 0 && frame.Light == full == frame.LooksLit));
    }

    [Test]
    public void Where_two_carpets_cross_their_edges_turn_into_each_other()
    {
        using var game = TestGame.InRoom("Reception");
        var carpets = game.Room.Object.GetAllBelow<FloorPicture>().Select(flat => flat.sprite).ToArray();
        string[] crossing = ["LRUD-LU", "LRUD-RU", "LRUD-LD", "LRUD-RD"];
        Assert.That(carpets.Where(sprite => sprite.Contains('-')), Is.EqualTo(crossing.Select(corner => "Objects/Runner/" + corner)));
    }

    [Test]
    public void A_key_opens_the_stone_door_of_the_desert_for_good()
    {
        using var game = TestGame.InChapter(1, hero: HeroType.Professor);
        StoneDoor Door() => game.Zone.roomCatalog.SelectMany(room => room.doors).OfType<StoneDoor>().Single();
        Assert.That(Door().connectedDoor!.props.room.doors, Has.Length.EqualTo(1), "the hoard has no other way in");
        game.Zone.JumpToRoom(Door().props.room);
        game.Run(1);
        game.Hero.Object.position = Door().GetPlayerPosition();
        game.Run(.3f);
        game.Press(Key.E);
        var window = World.Find<UIQuestInventoryWindow>()!;
        window.getInventory.TryAddItem(new(Resources.Load<ItemData>("Data/Quest/Skeleton_Key")!));
        window.Activate();
        game.AwaitPlay();
        Assert.That(Door().state, Is.EqualTo(DoorState.Open));

        game.RestartAndContinue();
        game.Zone.JumpToRoom(Door().props.room);
        game.Run(1);
        Assert.That((Door().state, Door().firstOpened, Door().Get<RoomItem>()!.isQuestObject), Is.EqualTo((DoorState.Open, true, false)));
    }
}
