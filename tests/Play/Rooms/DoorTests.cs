/// <summary>Doors as a player meets them.</summary>
public sealed class DoorTests : ZoneWorld
{
    [TestCase("Mansion_Detective_prolog", 1), TestCase("Quay_Detective_1", 2), TestCase("Marsh_Detective_2", 3)]
    public void Each_door_of_a_zone_leads_to_its_partner(string zone, int seed)
    {
        Build(zone, seed);
        var walker = Walker();
        Zone.player = walker.Object;
        var doors = Zone.roomCatalog.SelectMany(r => r.doors).Where(d => d.connectedDoor != null).ToArray();
        Assert.That(doors, Has.Length.GreaterThan(8));
        foreach (var door in doors)
        {
            var (room, start) = (door.props.room, door.GetPlayerPosition());
            Zone.EnterRoom(room, door, start);
            World.Step(Frame);
            Assert.That(Zone.actualRoom, Is.EqualTo(room), $"who comes in through {door.Object} is out again at once");
            Assert.That(door.state, Is.EqualTo(DoorState.Open));
            walker.velocity = -AngleHelper.Direction2Vector(door.GetPlayerDirection()) * 4;
            RunUntil(() => Zone.actualRoom != room, frames: 60);
            walker.velocity = default;
            Assert.That(Zone.actualRoom, Is.EqualTo(door.connectedDoor!.props.room));
            Assert.That(Zone.actualRoom!.IsPointWithinRoom(walker.Object.position + new Vector2(0, -.5f)), $"{door.connectedDoor.Object} puts feet outside the floor");
        }
        Assert.That(Faults, Is.Empty);
    }

    [Test]
    public void A_shut_door_keeps_everyone_in()
    {
        Build("Mansion_Detective_prolog", 1);
        var walker = Walker();
        Zone.player = walker.Object;
        foreach (var door in Zone.roomCatalog.SelectMany(r => r.doors).Where(d => d.connectedDoor != null).Take(8))
            foreach (var shut in new Action[] { () => door.Close(DoorState.Closed), () => door.Close(DoorState.MagicallyClosed), door.MakeSecret, door.MakeDecorative })
            {
                var room = door.props.room;
                Zone.EnterRoom(room, door, door.GetPlayerPosition());
                shut();
                walker.velocity = -AngleHelper.Direction2Vector(door.GetPlayerDirection()) * 4;
                for (int i = 0; i < 60; i++) World.Step(Frame);
                Assert.That(Zone.actualRoom, Is.EqualTo(room), $"{door.Object} is {door.state}");
                Assert.That(room.IsPointWithinRoom(walker.Object.position + new Vector2(0, -.5f)), $"{door.Object} is {door.state}");
            }
    }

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
        Build("Mansion_Detective_prolog", 1);
        var door = Zone.roomCatalog[0].doors.First(d => d.connectedDoor != null);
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
