/// <summary>The <see cref="RandomPlayer"/> makes the game log no error, never gets stuck, and leaves nothing in memory.</summary>
public sealed class RandomInputTests
{
    private const int Minutes = 10, TurnsInAMinute = 300;
    private const float Outing = 60;                                // seconds of game time in one zone
    private const int TurnsBetweenChecks = 600;
    private const int MostZonesKept = 5;                            // a few statics remember the last hero, arena, mixer or lock
    private const double MostGrowth = 8;                            // megabytes after the first round, which fills the caches; a kept zone takes 2

    [Test]
    public void Random_input_always_ends_in_a_screen_that_reacts([Range(1, Soak.Seeds)] int seed)
    {
        using var game = new TestGame(new(), seed);
        var player = new RandomPlayer(game, seed);
        for (int minute = 1; minute <= Minutes; minute++)
        {
            for (int turn = 0; turn < TurnsInAMinute; turn++) player.Turn(fumbles: 1);
            player.RegainControl();
            if (minute % 3 == 0) game.Restart(seed);
        }
    }

    [Test]
    public void The_sample_of_a_story_has_its_own_heros_zones_whoever_was_played_before()
    {
        using var game = new TestGame(new());
        game.Run(1);
        ZonesManager.InitZoneDatabase(HeroType.Professor);
        MainMenuManager.Instance!.StartRoutine(ScreenSample.Find("MainMenu/Continue")!.Open(MainMenuManager.Instance));
        game.Run(1);
        Assert.That(UserProfileController.profile!.story!.caseData.zoneList.cacheCurrentZone, Does.Contain("Detective"));
    }

    /// <summary>In the short run the seeds share the zones. In the long one each goes round them all, again and again, in one running game.</summary>
    [Test]
    public void Random_play_in_every_zone_leaves_nothing_stuck_or_behind([Range(1, Soak.Seeds)] int seed)
    {
        using var game = new TestGame(new(), seed);
        var player = new RandomPlayer(game, seed);
        var zones = ContentNames.Zones.Order().Where((_, i) => Soak.Hours > 0 || i % Soak.Seeds == seed - 1).ToList();
        List<WeakReference> played = [];
        List<double> megabytes = [];
        do
        {
            foreach (string zone in zones) played.Add(Visit(game, player, zone));
            player.GoToMenu();
            game.Logged.Clear();
            megabytes.Add(Math.Round(GC.GetTotalMemory(forceFullCollection: true) / 1e6, 1));
        }
        while (player.Seconds < Soak.Hours * 3600 / Soak.Seeds);

        var met = player.Met.CountBy(name => name.Split(' ')[0]).Select(kind => $"{kind.Key} {kind.Value}");
        var missed = StagedRooms.Names().Select(room => $"room {Resources.NameOf(room)}")
            .Concat(SceneParts.OfAllScenes<ScreenAttribute>().Select(screen => screen.Mark).Where(screen => screen.Scene == SceneLoader.GamePlay)
                .Select(screen => $"window {screen.Name}")).Except(player.Met);
        Soak.Report($"Play {seed}  hours {player.Seconds / 3600:0.00}  {string.Join("  ", met)}  MB after each round {string.Join(' ', megabytes)}"
            + $"  missed: {string.Join(", ", missed)}");
        Assert.That(player.Met, Is.SupersetOf(zones.Select(zone => $"zone {zone}")));
        Assert.That(played.Count(zone => zone.IsAlive), Is.LessThanOrEqualTo(MostZonesKept), "ended zones that are still in memory");
        Assert.That(megabytes[^1] - megabytes[0], Is.LessThan(MostGrowth));
    }

    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    private static WeakReference Visit(TestGame game, RandomPlayer player, string zone)
    {
        player.SetOut(zone);
        var played = new WeakReference(game.Zone);
        double end = player.Seconds + Outing;
        for (int turn = 1; player.Seconds < end; turn++)
        {
            player.Turn();
            if (turn % TurnsBetweenChecks == 0) player.RegainControl();
            if (Scenes.Current == SceneLoader.MainMenu && player.dice.Int(0, 50) == 0) player.SetOut(zone);
        }
        player.FinishRoom();
        return played;
    }
}
