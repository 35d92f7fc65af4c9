using GamePlayEvents;

/// <summary>Nothing falls where the hero can't get at it, in any room.</summary>
public sealed class ReachTests
{
    private const float Step = .25f;                                // units between two places where the hero may stand
    private const float Reach = .8f, ReachOfPickups = 1;            // units; a pickup's own size is added

    private static readonly LayerMask Solid = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest);

    private static IEnumerable<string> Rooms => RoomNames.All;

    [TestCaseSource(nameof(Rooms))]
    public void What_falls_can_be_taken(string name)
    {
        using var game = TestGame.InQuietRoom(name);
        var room = game.Room;
        foreach (var foe in World.FindAll<UnitEnemy>()) foe.Object.Destroy();
        game.Step();
        var stands = PlacesToStand(game);
        var usable = stands.Distinct().ToDictionary(stand => stand, ThingsInReach);
        Assert.That(room.GetAllChests().Except(usable.Values.SelectMany(things => things)), Is.Empty, "chests that can't be opened");

        foreach (var chest in room.GetAllChests())
        {
            chest.additionalItems = [.. Enumerable.Repeat(DataBaseManager.GetItem("AidKit_Big")!, 7)];
            chest.Open();
        }
        // flyers die anywhere above the floor, and their middle may be before the upper wall
        var death = new ItemsDropEvent { money = 1, intelligence = 1, items = [DataBaseManager.GetItem("Warm_Bread")] };
        var flyer = SceneObject.Make("Flyer", room.Object).Add<RoomItem>();
        foreach (var feet in Grid(room).Where((_, i) => i % 7 == 0))
        {
            flyer.Object.position = feet + new Vector2(0, EnemyTemplate.FootDepth);
            death.Run(flyer);
        }
        room.Deactivate();
        stands.RemoveAll(stand => usable[stand].Any(IsUsedAgainAndAgain));

        var lost = room.pickableItemsContainer.GetAllBelow<PickableObject>().Select(lying => lying.position)
            .Where(spot => !room.IsPointWithinRoom(spot) || !stands.Exists(stand => Vector2.Distance(stand, spot) <= ReachOfPickups));
        Assert.That(lost, Is.Empty);
    }

    [TestCase("Desert/Dig"), TestCase("Quay/Doorstep"), TestCase("Quay/Feast"), TestCase("IceCity/Opinion")]
    public void What_a_full_bag_a_quest_or_an_opened_file_gives_beside_a_person_can_be_taken(string name)
    {
        using var game = TestGame.InQuietRoom(name);
        foreach (var door in game.Room.doors) door.Open();
        var stands = PlacesToStand(game).ToLookup(stand => Array.Exists(ThingsInReach(stand), thing => !thing.isActivate));
        var file = (UsableItemData)DataBaseManager.GetItem("Sealed_File")!;
        var lost = stands[true].Where(feet =>
        {
            game.Hero.Object.position += feet - game.Hero.Feet;
            ItemDroperHelper.DropItem(DataBaseManager.GetItem("Warm_Bread")!, game.Room, game.Hero.Center);
            file.events[0].Run();
            var fallen = game.Room.pickableItemsContainer.GetAllBelow<DroppableObject>().ToList();
            foreach (var thing in fallen) thing.Object.Destroy();
            return fallen.Exists(thing => !stands[false].Any(stand => Vector2.Distance(stand, thing.RestingPlace) <= ReachOfPickups));
        });
        Assert.That(lost, Is.Empty);
    }

    private static IInteractiveItem[] ThingsInReach(Vector2 stand)
    {
        var touched = new Collider[32];
        int count = Physics.OverlapCircle(stand, Reach, touched, LayerMask.Everything);
        return [.. touched.Take(count).Where(thing => thing.tag == Tags.Interactive || thing.tag == Tags.RoomItem)
            .Select(thing => thing.Object.Get<IInteractiveItem>()).OfType<IInteractiveItem>()];
    }

    /// <summary>The use key prefers it to any pickup, however often it has been used.</summary>
    private static bool IsUsedAgainAndAgain(IInteractiveItem thing) => thing is Seller or QuestDialogObject;

    private static IEnumerable<Vector2> Grid(Room room) =>
        from x in Enumerable.Range(0, (int)(room.roomRect.width / Step))
        from y in Enumerable.Range(0, (int)(room.roomRect.height / Step))
        let place = new Vector2(x, y) * Step
        where room.IsPointWithinRoom(place)
        select place;

    /// <summary>Returns all places that the hero can walk to without breaking anything.</summary>
    private static List<Vector2> PlacesToStand(TestGame game)
    {
        var touched = new Collider[1];
        var free = Grid(game.Room)
            .Where(place => Physics.OverlapCircle(place, game.Hero.circleCollider.radius - .01f, touched, Solid, triggers: false) == 0).ToHashSet();
        List<Vector2> reached = [free.MinBy(place => Vector2.Distance(place, game.Hero.Feet))];
        for (int i = 0; i < reached.Count; i++)
            foreach (var way in (Vector2[])[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
                if (free.Remove(reached[i] + way * Step)) reached.Add(reached[i] + way * Step);
        return reached;
    }
}
