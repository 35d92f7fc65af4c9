/// <summary>Doors as a player meets them.</summary>
public sealed class DoorTests
{
    private const string Mansion = "Mansion_Detective_prolog";

    [TestCase(Mansion, 1), TestCase("Quay_Detective_1", 2), TestCase("Marsh_Detective_2", 3)]
    public void Each_door_of_a_zone_leads_to_its_partner(string zone, int seed)
    {
        using var game = TestGame.InZone(zone, seed);
        var doors = DoorsOfEmptied(game);
        Assert.That(doors, Has.Length.GreaterThan(8));
        foreach (var door in doors)
        {
            var room = ComeIn(game, door);
            game.Run(.1f);
            Assert.That(game.Room, Is.EqualTo(room), $"who comes in through {door.Object} is out again at once");
            Assert.That(door.state, Is.EqualTo(DoorState.Open));
            Hands.Hold(KeyOutOf(door));
            Assert.That(game.ComesTo(() => game.Room != room, within: 2), $"{door.Object} at {door.position} of {room.roomName} stops the hero at {game.Hero.Center}");
            Hands.Release(KeyOutOf(door));
            Assert.That(game.Room, Is.EqualTo(door.connectedDoor!.props.room));
            Assert.That(game.Room.IsPointWithinRoom(game.Hero.Feet), $"{door.connectedDoor.Object} puts feet outside the floor");
        }
    }

    [Test]
    public void A_shut_door_keeps_everyone_in()
    {
        using var game = TestGame.InZone(Mansion, 1);
        foreach (var door in DoorsOfEmptied(game).Take(8))
            foreach (var shut in new Action[] { () => door.Close(DoorState.Closed), () => door.Close(DoorState.MagicallyClosed), door.MakeSecret, door.MakeDecorative })
            {
                var room = ComeIn(game, door);
                shut();
                Hands.Hold(KeyOutOf(door));
                game.Run(1);
                Hands.Release(KeyOutOf(door));
                Assert.That(game.Room, Is.EqualTo(room), $"{door.Object} is {door.state}");
                Assert.That(room.IsPointWithinRoom(game.Hero.Feet), $"{door.Object} is {door.state}");
            }
    }

    /// <summary>No enemies come in a room that counts as visited.</summary>
    private static Door[] DoorsOfEmptied(TestGame game)
    {
        World.FindObject("NextStory")!.Destroy();                   // an empty final room would end the zone
        game.Zone.roomCatalog.ForEach(room => room.isVisited = true);
        return [.. game.Zone.roomCatalog.SelectMany(r => r.doors).Where(d => d.connectedDoor != null)];
    }

    private static Room ComeIn(TestGame game, Door door)
    {
        game.Zone.EnterRoom(door.props.room, door.GetPlayerPosition(), door.GetPlayerDirection(), door);
        game.Room.CheckComplete();
        game.Zone.CallChangeRoom();
        return game.Room;
    }

    private static Key KeyOutOf(Door door) => door.GetPlayerDirection() switch
    {
        Direction4.Up => Key.S,
        Direction4.Down => Key.W,
        Direction4.Left => Key.D,
        _ => Key.A,
    };

    private enum Step { Close, Secret, Lock, Unlock, Open, Use, Decorative }

    private static readonly TestCaseData[] states =
    [
        new TestCaseData(new[] { Step.Close }, DoorState.Closed, "Closed"),
        new TestCaseData(new[] { Step.Close, Step.Lock }, DoorState.MagicallyClosed, "Spelled"),
        new TestCaseData(new[] { Step.Open, Step.Lock, Step.Unlock }, DoorState.Closed, "Closed"),
        new TestCaseData(new[] { Step.Lock, Step.Open }, DoorState.Open, "Open"),
        new TestCaseData(new[] { Step.Lock, Step.Use }, DoorState.MagicallyClosed, "Spelled"),
        new TestCaseData(new[] { Step.Secret, Step.Lock }, DoorState.SecretMagicallyClosed, "Secret"),
        new TestCaseData(new[] { Step.Secret, Step.Lock, Step.Unlock }, DoorState.Secret, "Secret"),
        new TestCaseData(new[] { Step.Secret, Step.Use }, DoorState.Open, "Open"),
        new TestCaseData(new[] { Step.Decorative, Step.Lock, Step.Use }, DoorState.Decorative, "Closed"),
    ];

    [TestCaseSource(nameof(states))]
    public void A_door_shows_its_state(object steps, DoorState expected, string part)
    {
        using var game = TestGame.InZone(Mansion, 1);
        var door = game.Zone.roomCatalog[0].doors.First(d => d.connectedDoor != null);
        foreach (var step in (Step[])steps)
            switch (step)
            {
                case Step.Close: door.Close(DoorState.Closed); break;
                case Step.Secret: door.MakeSecret(); break;
                case Step.Lock: door.SpellLock(); break;
                case Step.Unlock: door.RemoveLockingSpell(); break;
                case Step.Open: door.Open(); break;
                case Step.Use: door.Use(null!); break;
                case Step.Decorative: door.MakeDecorative(); break;
            }
        Assert.That(door.state, Is.EqualTo(expected));
        Assert.That(door.Object.Children.Where(c => c.isActive).Select(c => c.name), Is.EqualTo(new[] { part }));
    }
}
