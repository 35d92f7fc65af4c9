/*
 * Plays the battle against the line of doubles directly in its arena, with a Thief as hero and no
 * story around it. Bill kills the doubles one by one, breaks the lantern during a chosen one and
 * returns the order as a string, which the tests compare after changing the list in heroEnemies.
 * Changes to that list must come before Bill or Await lets the game run. The tests that stop
 * before the win screen step through Await instead.
 */
using GamePlayEvents;

/// <summary>Nyarlathotep's line of doubles and his lantern. The whole fight is played in <c>EveryGodTests</c>.</summary>
public sealed class FullHouseTests : GameTest
{
    private static BattleNyarlothotepController Battle => World.Find<BattleNyarlothotepController>()!;

    private static NyarlothotepAltar Lantern => World.Find<NyarlothotepAltar>()!;

    private protected override TestGame StartGame()
    {
        var arena = new TestGame(new() { zone = "God_Nyarlothotep", hero = nameof(HeroType.Thief) });
        arena.AwaitZone();
        return arena;
    }

    /// <summary>Doubles are written by their initials, and "!" is the last one's dialogue.</summary>
    /// <param name="breaksDuring">The number of the double, from 1, who is alive when the lantern breaks.</param>
    [TestCase(3, "DPWG!T"), TestCase(4, "DPWG!T"), TestCase(5, "DPWGTDPWG!T"), TestCase(7, "DPWGTDPWG!T")]
    public void The_line_goes_round_until_the_lantern_breaks_and_ends_with_the_heros_own_double(int breaksDuring, string line) =>
        Assert.That(Bill(breaksDuring), Is.EqualTo(line));

    /// <summary>
    /// Broken during the fifth double, the Thief, the lantern leaves one more full round: D, P, W
    /// and G say Five to Two, and the last T says no number.
    /// </summary>
    [Test]
    public void Once_the_lantern_is_broken_each_double_but_the_last_says_how_many_are_left()
    {
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => { if (text.Contains("left down here")) said.Add(text); };
        Bill(breaksDuring: 5);
        Assert.That(said, Is.EqualTo(new[] { "Five", "Four", "Three", "Two" }.Select(number => number + " of us left down here.")));
    }

    [Test]
    public void A_hero_without_a_double_meets_the_line_as_it_is_listed()
    {
        // Without the Thief's entry nobody is held back for the end, so the dialogue falls to G,
        // the last one listed.
        Battle.heroEnemies.RemoveAll(entry => entry.type == HeroType.Thief);
        Assert.That(Bill(breaksDuring: 3), Is.EqualTo("DPW!G"));
    }

    [Test]
    public void An_empty_line_wins_at_once()
    {
        // No double comes, so Bill never strikes the lantern and expects 0 breaks, yet the win is
        // still written.
        Battle.heroEnemies.Clear();
        Assert.That(Bill(breaksDuring: 0), Is.Empty);
    }

    [Test]
    public void A_missing_double_is_logged_and_the_next_one_follows()
    {
        // The entry keeps its type and loses its enemy. P is skipped, which makes W the second
        // double, during whom the lantern breaks.
        Battle.heroEnemies[1] = Battle.heroEnemies[1] with { enemy = null };
        Assert.That(Bill(breaksDuring: 2), Is.EqualTo("DWG!T"));
        Assert.That(game.Faults, Has.One.Contains("no double of the Professor"));
        // The expected fault is taken out of the list once it has been checked.
        game.Faults.Clear();
    }

    [Test]
    public void The_win_is_written_down_before_he_takes_his_leave()
    {
        Battle.heroEnemies.Clear();
        Await(() => World.Find<GodFigure>()!.animator.clip == "Leave");
        Assert.That((GameAchievemntsController.data.GetIntValue("legenderyPortalState3"), World.Find<UIWinScreen>()), Is.EqualTo((3, (UIWinScreen?)null)));
    }

    [Test]
    public void No_curse_drives_the_winner_mad_before_the_win_is_shown()
    {
        Battle.heroEnemies.Clear();
        // The drain begins only after the decision; from then on a mind of 1 that falls must not
        // kill before the screen.
        Await(() => World.Find<GodFight>()!.isDecided);
        game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 1);
        game.Hero.playerStatsManager.SetStatValue(UnitStat.MindRegeneration, -1);
        Await(() => game.Hero.isDead || World.Find<UIWinScreen>() != null);
        Assert.That(game.Hero.isDead, Is.False);
    }

    /// <summary>Each death calls the next double at once.</summary>
    [Test]
    public void The_stage_is_not_empty_for_long_and_the_trapdoor_is_open_for_each_double()
    {
        // The lantern stays whole, so the line of five goes round and the sixth double opens the
        // second round.
        const int doubles = 6;
        const float longest = 2.5f;                                 // seconds, without scenes
        var trapdoor = Battle.spawnPoint.parent!.Get<SpriteView>()!;
        for (int killed = 0; killed < doubles; killed++)
        {
            Await(() => game.Room.enemyList.Count > 0 && game.IsPlayable);
            game.Room.enemyList[0].Die();
            float empty = 0;
            Await(() =>
            {
                // Time counts only while the player has the input, which keeps scenes and
                // dialogues out of the limit.
                if (game.IsPlayable) empty += Clock.delta;
                return game.Room.enemyList.Exists(enemy => !enemy.isDead);
            });
            Assert.That(empty, Is.LessThan(longest), $"after double {killed + 1}");
            Assert.That(trapdoor.sprite, Is.EqualTo("Objects/FullHouse/Trapdoor 4"), "it is wide open");
        }
    }

    /// <summary>
    /// Dialogues wait for a key, so E is pressed in each frame that shows one.
    /// </summary>
    private void Await(Func<bool> condition) => game.RunUntil(() =>
    {
        if (game.Screens.currentActiveelement == "Dialog") game.Press(Key.E);
        return condition();
    }, within: 20);

    /// <summary>Kills each double as it comes, until the win screen. On the way the lantern must be under its bell for just the first two.</summary>
    private string Bill(int breaksDuring)
    {
        game.SpareDeath();
        string seen = "";
        int doubles = 0, breaks = 0;
        Lantern.OnDieCrystal += () => breaks++;
        DialogProperty? last = null;
        game.RunUntil(() =>
        {
            if (game.Screens.currentActiveelement == "Dialog")
            {
                // A dialogue stays for several frames; comparing with the last one writes a single
                // "!" for it.
                if (EventDialogManager.currentSender == Battle && last != EventDialogManager.currentDialog) seen += "!";
                last = EventDialogManager.currentDialog;
                game.Press(Key.E);
            }
            else if (game.Room.enemyList.SingleOrDefault() is { } enemy)
            {
                var entry = Battle.heroEnemies.Single(entry => entry.enemy == enemy.Object.template);
                seen += entry.type.ToString()[0];
                Assert.That(Lantern.isCovered, Is.EqualTo(entry.type is HeroType.Detective or HeroType.Professor && doubles < 2), $"the bell at {seen}");
                // The lantern is struck before the kill, while the double still lives. Later
                // doubles strike it again, and the count of breaks must still be 1.
                if (++doubles >= breaksDuring) Lantern.SetDamage(new() { value = 100 }, default);
                enemy.Die();
            }
            return World.Find<UIWinScreen>() != null;
        }, within: 150);
        Assert.That((breaks, GameAchievemntsController.data.GetIntValue("legenderyPortalState3")), Is.EqualTo((doubles > 0 ? 1 : 0, 3)));
        return seen;
    }
}
