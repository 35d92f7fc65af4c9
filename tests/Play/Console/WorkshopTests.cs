public sealed class WorkshopTests
{
    private static void Pull(TestGame game, int lever)
    {
        game.Room.Object.GetBelow<StagedScene>()!.FindAll("Props/Workshop/Lever")[lever].Get<IInteractiveItem>()!.Use(game.Hero);
        game.Step();
    }

    [Test]
    public void Every_lever_can_be_tried_and_leaves_the_hero_free()
    {
        const int Lose = 6;
        using var game = TestGame.InRoom("Workshop");
        UnitPlayer.debugInvulnerability = true;
        foreach (int lever in Enumerable.Range(0, 17).Where(lever => lever != Lose))
        {
            Pull(game, lever);
            foreach (var key in new[] { Key.T, Key.U, Key.Y, Key.E })
            {
                game.Press(key);
                game.Run(.5f);
            }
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
