/// <summary>Plays the whole game through the input devices.</summary>
public sealed class WalkThroughTests
{
    private const float LongestRoom = 300;                          // seconds; he meets the last boss with his first gun

    private static IEnumerable<string> ZonesOfBlades =>
        ContentNames.ZonesWithAnEnd.Where(zone => ContentNames.HeroOf(zone) is HeroType.Thief or HeroType.Ghoul);

    [Test]
    public void The_story_of_the_Detective_leads_from_the_title_to_the_last_train([Range(1, 2)] int chance)
    {
        using var game = new TestGame(new(), chance);
        TutorialController.enable = true;
        foreach (var key in new[] { Key.E, Key.E, Key.E }) Answer(game, key);
        game.AwaitPlay();
        MakeInvulnerable();
        game.RunUntil(() => game.Screens.currentActiveelement == TutorialController.Screen, within: 3);
        var zones = ZonesManager.database!;
        string[] expected = [zones.prologResources.name, .. zones.zonesResources.SelectMany(chapter => new[] { "SaveRoom", chapter.name })];
        foreach (string zone in expected)
        {
            Assert.That((game.Zone.ZoneConfig!.name, game.Room.roomType), Is.EqualTo((zone, RoomType.First)));
            var state = game.State;
            FightThrough(game, until: () => state.isLeaving);
            game.AwaitZone();
        }
        Assert.That((game.Zone.ZoneConfig!.name, StoryController.isCanContinue), Is.EqualTo(("SaveRoom", true)));

        game.RunUntil(() => game.Screens.currentActiveelement == "Dialog", within: 5);
        foreach (var key in new[] { Key.S, Key.E }) Answer(game, key);
        game.RunUntil(() => Scenes.Current == SceneLoader.MainMenu, within: 3);
        Assert.That(game.Logged, Does.Contain("Save game"));
    }

    /// <summary>Of each chapter only the final room is played.</summary>
    [Test]
    public void Another_heros_story_leads_through_his_own_chapters([Values(HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul)] HeroType hero)
    {
        using var game = new TestGame(new(), chance: 1);
        TestGame.BeginStory(hero);
        game.AwaitPlay();
        MakeInvulnerable();
        var zones = ZonesManager.databaseManager!.GetDatabaseOfHero(hero);
        foreach (string zone in zones.zonesResources.SelectMany(chapter => new[] { "SaveRoom", chapter.name }).Prepend(zones.prologResources.name))
        {
            Assert.That((game.Zone.ZoneConfig!.name, game.Hero.heroType), Is.EqualTo((zone, hero)));
            if (game.Zone.roomCatalog.Find(room => room.roomType == RoomType.Final) is { } last) game.Zone.JumpToRoom(last);
            var state = game.State;
            FightThrough(game, until: () => state.isLeaving);
            game.AwaitZone();
        }
        Assert.That(game.Zone.ZoneConfig!.name, Is.EqualTo("SaveRoom"));
        game.RunUntil(() => game.Screens.currentActiveelement == "Dialog", within: 5);
    }

    [TestCaseSource(typeof(ContentNames), nameof(ContentNames.ZonesWithAnEnd))]
    public void Every_zone_is_fought_through_by_its_own_hero(string zone)
    {
        using var game = TestGame.InZone(zone, seed: 1, ContentNames.HeroOf(zone));
        MakeInvulnerable();
        FightThrough(game, until: () => IsWon(game));
    }

    // The states are those that he must have been in; a single plan may not call for all of them.
    [TestCase(HeroType.Professor, "Mine_Nail", "ShootPlayer", "SuperShotSpell", "SpellShieldPlayer")]
    [TestCase(HeroType.Thief, "Knife_Throwing", "ThiefMelee", "ThiefThrowKnife", "ThiefEnterSmoke", "SpellFlipPlayer")]
    [TestCase(HeroType.Witch, "BoneArm", "ShootPlayer", "WitchBattleSpell", "WitchTeleportSpell")]
    [TestCase(HeroType.Ghoul, null, "GhoulMelee", "GhoulRoar", "SpellFlipPlayer")]
    public void A_hero_fights_through_his_prologue_with_his_own_means(HeroType hero, string? special, params string[] states)
    {
        string prologue = ContentNames.ZonesWithAnEnd.Single(zone => zone.EndsWith($"_{hero}_prolog", StringComparison.Ordinal));
        var seen = new HashSet<string>();
        for (int seed = 1; seed <= 4; seed++)
        {
            using var game = TestGame.InZone(prologue, seed, hero);
            MakeInvulnerable();
            var item = special == null ? null : DataBaseManager.GetItem(special)!;
            for (int i = 0; i < item?.limitItemsInPack; i++) ItemActionManager.TryAddItem(new(item));
            game.Hero.OnLateUpdate += () => seen.Add(game.Hero.currentState!.GetType().Name);
            FightThrough(game, until: () => IsWon(game));
            if (item != null) Assert.That(game.Hero.inventory!.specialSlot.item?.count ?? 0, Is.LessThan(item.limitItemsInPack));
        }
        Assert.That(seen, Is.SupersetOf(states));
    }

    [TestCaseSource(nameof(ZonesOfBlades))]
    public void A_hero_without_a_gun_wins_his_zones_with_the_blade_alone(string zone)
    {
        using var game = TestGame.InZone(zone, seed: 2, ContentNames.HeroOf(zone));
        MakeInvulnerable();
        FightThrough(game, until: () => IsWon(game), new() { usesAbilities = false });
    }

    private static bool IsWon(TestGame game) => game.Room is { roomType: RoomType.Final, isComplete: true };

    private static void Answer(TestGame game, Key key)
    {
        game.Run(1.2f);
        game.Press(key);
    }

    private static void MakeInvulnerable() => Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;

    /// <summary>Ends early when the hero dies. Doors are sealed exactly while enemies live.</summary>
    private static void FightThrough(TestGame game, Func<bool> until, Visitor? visitor = null)
    {
        visitor ??= new();
        while (!IsOver())
        {
            var room = game.Room;
            bool hasLeft = game.ComesTo(() =>
            {
                visitor.Act();
                if (game.IsPlayable && room.isLiveMonsters && room.doors.Any(door => door.state is DoorState.Open or DoorState.Closed))
                    Assert.Fail($"{room.roomName} is not sealed against {string.Join(", ", room.enemyList.Select(enemy => enemy.Object.name))}");
                return game.Room != room || IsOver();
            }, LongestRoom);
            Assert.That(hasLeft,
                $"stuck in {room.roomName} at {game.Hero.Feet - room.Object.position}; alive: "
                    + $"{string.Join(", ", room.enemyList.Select(e => $"{e.Object.name} {e.Center - room.Object.position}"))}");
        }

        bool IsOver() => game.Hero.isDead || until();
    }
}
