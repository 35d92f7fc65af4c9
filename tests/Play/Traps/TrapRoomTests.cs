/// <summary>The real rooms that hold traps, with their real foes.</summary>
public sealed class TrapRoomTests
{
    private const float Near = 1;                                   // units

    [Test]
    public void Each_trap_of_a_treasure_room_springs_under_the_hero([Values("Strongroom", "Lockup", "Reliquary", "Lode")] string room)
    {
        using var game = TestGame.InRoom(room);
        Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;
        game.Run(.1f);
        var traps = game.Room.Object.GetAllBelow<Trap>();
        Assert.That(traps, Is.Not.Empty);
        foreach (var trap in traps)
        {
            game.Hero.Object.position += trap.Object.position - game.Hero.Feet;
            game.RunUntil(() => !trap.isReady, within: .2f);
        }
    }

    [Test]
    public void A_random_trap_depends_on_its_place_and_not_on_what_was_drawn_before()
    {
        using var game = TestGame.InRoom("Arena");
        Assert.That(Row(), Is.EqualTo(Row()).And.Contains("Needles").And.Contains("Fire").And.Contains("Stone"));

        string[] Row()
        {
            var row = SceneObject.Make("Row");
            for (int x = 0; x < 20; x++) Template.Get("Traps/Random").Make(row, new(x, 0));
            game.Run(.1f);
            return [.. row.GetAllBelow<Trap>().Select(trap => trap.sourceKey)];
        }
    }

    [Test]
    public void A_room_with_traps_is_fought_through_and_its_sleepers_are_unhurt_until_then(
        [Values("Kitchen", "Vault", "Drain", "Diggings", "Draught", "Hive", "Pools", "Maw", "Trenches", "Apiary", "Alleys", "Boilers", "HighStreet")]
        string room)
    {
        using var game = TestGame.InRoom(room);
        game.Hero.invisibility.Hold(this);
        foreach (var point in game.Room.config.enemies.Where(placed => placed.templateName.StartsWith("Spawn/", StringComparison.Ordinal)))
            if (game.Room.enemyList.TrueForAll(foe => Vector2.Distance(foe.Center, game.Room.Object.position + point.pos) > Near))
                game.Spawn("SerpentMelee", game.Room.Object.position + point.pos);
        var sleepers = game.Room.enemyList.ToList();
        game.Run(20);
        Assert.That(sleepers.Select(foe => foe.unitStatsManager.health.Value / foe.enemyBaseStats.health), Is.Not.Empty.And.All.AtLeast(1));

        game.Hero.invisibility.Release(this);
        Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;
        var visitor = new Visitor();
        game.RunUntil(() =>
        {
            visitor.Act();
            return game.Room.isComplete;
        }, within: 180);
    }
}
