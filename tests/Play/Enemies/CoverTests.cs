/// <summary>No corner, table or shelf of any room holds an enemy, and none hides a hero who stands still.</summary>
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

    /// <summary>Beside him there is no place, or things stop the shots, thrusts and leaps that come from there.</summary>
    [TestCase("NewCultistRifle", "Cave/Narrows", 4.2f, .5f, 2.5f, 7), TestCase("ElderThing", "Cave/Narrows", 4.2f, 14.7f, 5.5f, 12)]
    [TestCase("ProfessorEnemy", "Quay/Hold", 11, 4.8f, 11, 1), TestCase("FlyingPolyp", "Quay/Hold", 11, 4.8f, 15, 5)]
    [TestCase("ConstructFast", "Quay/Hold", 5.8f, .3f, 9.5f, 2), TestCase("NewCultistFlamethrower", "House/Ballroom", 15.74f, 11.74f, 14.5f, 7)]
    [TestCase("NewCultistGunner", "House/Gallery", 7.75f, 6.75f, 9, 2), TestCase("NewCultistRifle", "Cave/Roost", 4.25f, .25f, 12, 5)]
    [TestCase("ElderThing", "House/Stacks", 1.75f, 6, 7, 6), TestCase("CultistDagonTrident", "Quay/Ropewalk", 13.25f, 6.75f, 9, 3)]
    [TestCase("ConstructFast", "Cave/Draught", 7.25f, 4.75f, 8.5f, 9), TestCase("ZoogFighter", "Graveyard/FamilyPlot", 11, 3.25f, 12.4f, 6)]
    public void Whoever_fights_finds_a_place_to_do_it_from(string kind, string room, float heroX, float heroY, float x, float y)
    {
        using var game = TestGame.InQuietRoom(room);
        foreach (var other in game.Room.enemyList.ToList()) other.Object.Destroy();
        var origin = game.Room.Object.position;
        game.Hero.Object.position = origin + new Vector2(heroX, heroY) + game.Hero.Center - game.Hero.Feet;
        float health = game.HeroHealth;
        game.Spawn(kind, origin + new Vector2(x, y)).alwaysSeePlayer = true;
        game.RunUntil(() => game.HeroHealth < health, within: 7);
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
