public sealed class WorkshopTests
{
    private static void Pull(TestGame game, int lever)
    {
        game.Room.Object.GetBelow<StagedScene>()!.FindAll("Props/Workshop/Lever")[lever].Get<IInteractiveItem>()!.Use(game.Hero);
        game.Step();
    }

    /// <summary>What a trial may change: things in the room, effects on its units, the hero's place, the log, the plan.</summary>
    private static string TraceOf(TestGame game)
    {
        var things = game.Room.Object.GetAllBelow<Component>().Where(thing => thing is not EmptyTestComponent).CountBy(thing => thing.GetType().Name)
            .Select(kind => $"{kind}").Order();
        var effects = World.FindAll<Unit>().Sum(unit => unit.GetEffectManager()?.GetAllEffects().Count ?? 0);
        return $"{string.Join(' ', things)} {effects} {game.Hero.Object.position} {game.Logged.Count} {game.Zone.roomCatalog.Count}";
    }

    [Test]
    public void Every_lever_does_something_and_leaves_the_hero_free()
    {
        const int Lose = 6, Moon = 10, ClearAway = 16;
        using var game = TestGame.InRoom("Workshop");
        UnitPlayer.debugInvulnerability = true;
        foreach (int lever in Enumerable.Range(0, ClearAway).Where(lever => lever != Lose).Prepend(ClearAway))
        {
            Pull(game, ClearAway);
            game.Run(1);
            var before = TraceOf(game);
            Pull(game, lever);
            if (lever is < Lose or Moon) before = TraceOf(game);    // these wait for a key
            bool hasActed = TraceOf(game) != before;
            foreach (var key in new[] { Key.T, Key.U, Key.Y, Key.E })
            {
                game.Press(key);
                hasActed |= TraceOf(game) != before;
                game.Run(.5f);
            }
            Assert.That(hasActed, Is.EqualTo(lever != ClearAway), $"lever {lever}");
            game.AwaitPlay();
        }
        Assert.That((game.Zone.roomCatalog.Count > 1, World.FindAll<NewCultistGunner>().Count), Is.EqualTo((true, 1)));
        Pull(game, Lose);
        game.Press(Key.T);
        game.RunUntil(() => !game.IsPlayable || Clock.delta == 0, within: 3);
    }

    [Test]
    public void A_dummy_flinches_stands_again_and_falls()
    {
        using var game = TestGame.InRoom("Workshop");
        var dummy = World.Find<TestEnemy>()!;
        dummy.SetDamage(new() { value = 1 }, default);
        game.RunUntil(() => dummy.currentState is CommonHit, within: .5f);
        game.RunUntil(() => dummy.currentState is TestEnemyIdle, within: 1);
        dummy.SetDamage(new() { value = 100 }, default);
        game.RunUntil(() => dummy.lastAnimationFramePlayed, within: 1);
    }

    [Test]
    public void A_story_records_nothing_and_the_number_pad_needs_debug_mode([Values] bool debug)
    {
        using var game = TestGame.InStory();
        Config.debug.debug = debug;
        game.Press(Key.Space);
        game.Run(1);
        Hands.Press(Key.Pad1);
        game.Press(Key.Pad4);
        game.Step();
        Assert.That(game.Hero.GetEffectManager()!.GetAllEffects(), Has.Count.EqualTo(debug ? 2 : 0));
        Assert.That((DebugDrawHelper.Instance, World.Find<DebugPen>()), Is.EqualTo(((DebugDrawHelper?)null, (DebugPen?)null)));
    }
}
