/// <summary>No corner, table or shelf of any room holds an enemy.</summary>
public sealed class CoverTests
{
    private const float Slack = 1.25f;                              // of the time that the way takes at full speed
    private const float Reach = 1.6f;                               // units: arrived

    private static IEnumerable<string> Rooms() => RoomNames.All;

    /// <summary>From each spawn point to each door, and from door to door.</summary>
    [TestCaseSource(nameof(Rooms))]
    public void A_walker_comes_to_the_hero_from_wherever_enemies_begin(string room)
    {
        using var game = TestGame.InQuietRoom(room);
        game.Hero.SetImunForDamge(true);
        foreach (var other in game.Room.enemyList.ToList()) other.Object.Destroy();
        var doors = game.Room.doors.Select(door => door.GetPlayerPosition()).DefaultIfEmpty(game.Hero.Object.position).ToList();
        var starts = game.Room.enemiesContainer.GetAllBelow<MonsterSpawnPoint>(inactive: true).Select(point => point.Object.position).Concat(doors);
        var held = new List<string>();
        foreach (var (start, door) in starts.SelectMany(start => doors.Select(door => (start, door))))
            if (!Arrives(game, start, door, out var at)) held.Add($"from {start} to {door} it is held at {at}");
        Assert.That(held, Is.Empty);
    }

    private static bool Arrives(TestGame game, Vector2 from, Vector2 to, out Vector2 at)
    {
        game.Hero.Object.position = to;
        var enemy = game.Spawn("NewCultistMelee", from);
        enemy.alwaysSeePlayer = true;
        enemy.specialAnimationChance = 0;
        enemy.unitStatsManager.OnDie -= enemy.Die;                  // traps on the way neither kill nor hold it
        enemy.effectImmunity = ~EffectImmunity.None;
        enemy.hitAnimationChance = 0;
        game.Run(.1f);
        float seconds = enemy.agent!.remainingDistance / enemy.agent.maxSpeed * Slack;
        bool arrives = game.ComesTo(() => enemy.GetDistanceToPlayer() < Reach, seconds);
        at = enemy.Center;
        enemy.Object.Destroy();
        return arrives;
    }
}
