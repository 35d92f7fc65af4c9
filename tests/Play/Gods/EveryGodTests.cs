/*
 * Fights the gods that have a plan through to a verdict and checks what the ending leaves behind
 * in flags, windows and songs. In the usual course a test calls Enter to load the arena, lets
 * PlayToVerdict drive the visitor frame by frame, and then calls AssertWon or AssertLost. The flag
 * under PortalKey ties these together: it is 3 after a win and 2 while the god is still to be
 * beaten. What a test does during the fight sits in the callback for PlayToVerdict, which returns
 * true when it has made the frame's input itself. Fight is looked up in the loaded world, so the
 * arena must be there before it is read.
 */
using GamePlayEvents;
using static LegenderyInfoItemDatabase;

/// <summary>Every god who has a <see cref="GodPlan"/>, fought with keys and mouse to the win and to each loss, and broken into in every scene.</summary>
[TestFixtureSource(nameof(Gods))]
public sealed class EveryGodTests(BossesType god) : GodTest(god)
{
    /// <summary>Frames into a scene: in the first the hero may still have the input.</summary>
    private const int Early = 10, Late = 100;

    /// <summary>
    /// Time needs a plan with a clock; for a god without one, the loss test kills the hero by
    /// wounds instead.
    /// </summary>
    public enum Loss { Time, Wounds, Madness }

    /// <summary>
    /// Pause, Inventory and the resurrections strike by the frame count of the playing scene: the
    /// first two at both Early and Late, the others at one of them.
    /// </summary>
    public enum Intrusion { Pause, Inventory, EarlyResurrection, LateResurrection }

    /// <summary>
    /// NUnit builds one fixture per entry, so a new subclass of GodPlan brings its god into these
    /// tests without a change here.
    /// </summary>
    private static IEnumerable<BossesType> Gods => GodPlan.All.Select(plan => plan.god);

    private GodPlan Plan => GodPlan.Of(god);

    /// <summary>
    /// Null when the god has no book. The tests therefore ask for "not false" after a win and "not
    /// true" before it, and null passes both.
    /// </summary>
    private bool? IsHisBookKnown => GodFlags.BookOf(god) is { } book ? Flags.GetIntValue(book) == 1 : null;

    private float Mind => game.Hero.playerStatsManager!.mind.Value;

    [Test]
    public void He_is_beaten_and_the_win_outlives_a_kill_after_the_button([Values(HeroType.Detective, HeroType.Ghoul)] HeroType hero, [Values] bool knowsAll)
    {
        Enter(hero, knowsAll);
        var pressure = World.Find<QuestBossMindResolver>()!;
        HashSet<DialogProperty?> heard = [];
        PlayToVerdict(() =>
        {
            // A dialogue lasts several frames and the set keeps it once. Frames without a dialogue
            // add null, hence the nullable element.
            heard.Add(EventDialogManager.currentDialog);
            // From the decision on, a new parasite follows whenever the last one's time has
            // dropped below 0, so the win must hold with one at work.
            if (Fight.isDecided && game.Hero.effectsManager.GetRemainingParasiteTime() < 0) game.Infest();
            return false;
        });
        AssertWon();
        Assert.That(heard, Does.Contain(pressure.firstDialogue.dialogProperty));
        // The second dialogue belongs to a hero who knows all, while the achievement goes once to
        // a hero who knows nothing.
        Assert.That(heard.Contains(pressure.secondDialogue.dialogProperty), Is.EqualTo(knowsAll));
        Assert.That(TimesUnlocked("KILL_BOSS_OUT_INFO"), Is.EqualTo(knowsAll ? 0 : 1));

        AwaitButton();
        game.Press(Key.E);
        // The verdict screen must still stand here, or the restart would come too late to test a
        // win saved at the press itself.
        Assert.That(Verdict, Is.Not.Null, "the kill comes before the screen is black");
        game.Restart();
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        game.AwaitZone();
        Assert.That((game.Zone.ZoneConfig!.name, Flags.GetIntValue(PortalKey), Flags.GetIntValue($"BOSS_DIE_{god}")), Is.EqualTo(("SaveRoom", 3, 1)));
        Assert.That(IsHisBookKnown, Is.Not.False);
        // The two arrays are read in parallel: the god's index in GodFlags.Gods picks his
        // achievement, so both must keep the same order.
        Assert.That(TimesUnlocked(StorePlatfroms.StoreAchivementResolver.gods[Array.IndexOf(GodFlags.Gods, god)].ToString()), Is.Positive);
        Assert.That(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(hero)!.killingLegenderyBossesAmount, Is.EqualTo(1));
    }

    /// <summary>
    /// The restart comes without a press on the button, so the story resumes in the arena with the
    /// arch at 2 and the outcome Open.
    /// </summary>
    [Test]
    public void A_kill_before_the_button_leaves_the_fight_to_be_fought_again()
    {
        Enter();
        PlayToVerdict();
        AwaitButton();
        game.Restart();
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        game.AwaitZone();
        Assert.That((game.Zone.ZoneConfig!.name, Flags.GetIntValue(PortalKey), Fight.outcome), Is.EqualTo((ZoneName, 2, FightOutcome.Open)));
        Assert.That(IsHisBookKnown, Is.Not.True);
    }

    /// <summary>He is at work, and attacks nobody. Only his foes do.</summary>
    [Test]
    public void Without_foes_a_hero_who_stands_still_comes_to_no_harm()
    {
        Enter();
        AwaitFight();
        // AwaitFight plays through PlayUntil, which switches invulnerability on. It must go off
        // after that call, or the health could not fall and the test would prove nothing.
        UnitPlayer.debugInvulnerability = false;
        float health = game.HeroHealth;
        // The foes are switched off anew at each step, because one that arrives during the ten
        // seconds would otherwise attack.
        for (float end = Clock.now + 10; Clock.now < end; game.Step())
            foreach (var foe in World.FindAll<UnitEnemy>()) foe.Object.SetActive(foe.monsterRole is EnemyRole.BigBoss);
        Assert.That(game.HeroHealth, Is.EqualTo(health));
    }

    /// <summary>A checkpoint between two waves, or after the last blow, must not leave the hero alone in an arena without a way out.</summary>
    [Test]
    public void An_arena_saved_without_a_living_foe_is_whole_again()
    {
        Enter();
        AwaitFight();
        // With the list emptied just before the save, the checkpoint holds no living foe.
        game.Room.enemyList.Clear();
        Assert.That(game.State.SaveCurrentZoneProgress());
        game.Restart();
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        game.AwaitZone();
        // Gathered right after loading, before the scene is played, so that the check covers the
        // foes the arena was loaded with.
        var inArena = game.Room.enemiesContainer.GetAllBelow<UnitEnemy>();
        AwaitFight();
        Assert.That((Fight.outcome, inArena.TrueForAll(foe => foe.Object.isActive)), Is.EqualTo((FightOutcome.Open, true)));
    }

    [Test]
    public void A_loss_leads_through_his_screen_to_the_death_screen_and_a_new_fight(
        [Values] Loss loss, [Values(HeroType.Detective, HeroType.Ghoul)] HeroType hero, [Values] bool knowsAll)
    {
        Enter(hero, knowsAll);
        AwaitFight();
        visitor.blunders = true;
        // A clock is shortened and then runs out by itself. Low mind kills only a hero under
        // pressure, so one who knows all dies of a forced mental death, and Time without a clock
        // ends as a death by wounds.
        if (loss == Loss.Time && Plan.HasClock) Plan.ShortenClock();
        else if (loss == Loss.Madness && !knowsAll) game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 1);     // the pressure does the rest
        else game.Hero.HardDieWithReason(loss == Loss.Madness ? DeathReasons.Mental : DeathReasons.Wounds);
        // KeepMind runs for a loss on time alone; in the madness case it would lift the mind from
        // 1 back to 60 and undo the setup.
        PlayToVerdict(() => loss == Loss.Time && KeepMind());
        AssertLost();
        Assert.That(game.Hero.isDead, Is.EqualTo(loss != Loss.Time || !Plan.HasClock));

        AwaitButton();
        game.Press(Key.E);
        game.RunUntil(() => Window == UIDieScreen.Element, within: 10);
        Assert.That(World.FindAll<VerdictScreen>(), Has.Count.EqualTo(1));
        game.State.RestartGamePlay();
        game.AwaitZone();
        Assert.That((game.Zone.ZoneConfig!.name, Fight.outcome, Flags.GetIntValue(PortalKey)), Is.EqualTo((ZoneName, FightOutcome.Open, 2)));
    }

    [Test]
    public void Whatever_breaks_into_each_scene_the_fight_goes_on_to_its_end([Values] Intrusion intrusion, [Values] bool wins)
    {
        // Without a clock there is no loss on time to play, so the case ends here and passes.
        if (!wins && !Plan.HasClock) return;
        Enter();
        Decide(wins);
        int windowFrames = 0;
        var watch = new SceneWatch();
        PlayToVerdict(() =>
        {
            int frame = watch.Look();
            KeepMind();
            // An open window takes the frame: the visitor rests, and Escape is pressed at every
            // 200th window frame to close it. The count runs on across windows.
            if (Window is UIPause.Element or "Inventory")
            {
                visitor.Rest();
                if (++windowFrames % (2 * Late) == 0) Hands.Press(Key.Escape);
                return true;
            }
            switch (intrusion, frame)
            {
                case (Intrusion.Pause, Early or Late): Hands.Press(Key.Escape); break;
                case (Intrusion.Inventory, Early or Late): Hands.Press(Key.I); break;
                // The guard covers both patterns. The Ankh must be in the inventory before the
                // death, which it is there to undo.
                case (Intrusion.EarlyResurrection, Early) or (Intrusion.LateResurrection, Late) when !game.Hero.isDead:
                    game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("Ankh")!));
                    game.Hero.Die();
                    break;
            }
            return false;
        });
        if (wins) AssertWon();
        else AssertLost();
    }

    /// <summary>The hero is immune in a scene, so this death is forced on him. In a won fight it must not turn into a defeat.</summary>
    [Test]
    public void A_death_in_any_scene_ends_in_one_screen([Values] bool wins)
    {
        if (!wins && !Plan.HasClock) return;
        Enter();
        // Each round kills the hero one scene later than the last: in scene 1, then after a
        // restart in scene 2, and so on, until a verdict comes first or the fight was already
        // decided.
        for (int scene = 1; ; scene++)
        {
            Decide(wins);
            // A new watch for each round, since the restarted fight may reach a scene number that
            // the old one has already counted.
            var watch = new SceneWatch();
            PlayUntil(() => watch.Look() >= Early && Fight.scenesBegun >= scene && Window != "Dialog" || Verdict != null, KeepMind);
            if (Verdict != null) return;
            // Read before the death, which may change all three.
            var (outcome, isLast, hasSpoken) = (Fight.outcome, Fight.isDecided, game.State.specialDie != null);
            scene = Fight.scenesBegun;
            game.Hero.HardDie();
            game.Run(25);
            // Once a special death is set and the fight is not won, the lose screen is due.
            // Otherwise that screen is the one thing that must not appear.
            if (outcome != FightOutcome.Won && hasSpoken) AssertLost();
            else Assert.That(World.Find<UILoseScreen>() == null && (Verdict != null || Window == UIDieScreen.Element), "the win screen or the death screen");
            if (isLast) return;
            game.State.RestartGamePlay();
            game.AwaitZone();
        }
    }

    [Test]
    public void The_way_leads_from_the_crystal_through_the_arch_to_him_and_back_to_the_Station()
    {
        TestGame.BeginStory();
        Flags.SetIntValue(Station.LitKey, 1);
        // Here the crystal's flag is set and not the arch's, so the visitor has to open the way
        // himself.
        Flags.SetIntValue($"Crystal_{god}", 1);
        GameAchievemntsController.SaveData();
        var chapters = StoryController.currentStory!.caseData.zoneList;
        chapters.GoToChapter(0);
        chapters.HandleNextZone(NextZoneType.Save, "");
        game.AwaitPlay();
        visitor.seeksGods = true;
        bool wasWarned = false;
        game.RunUntil(() =>
        {
            visitor.Act();
            // Gathered over the frames, because the warning is gone by the time the arena is
            // found.
            wasWarned |= EventDialogManager.currentSender is SaveRoomLegendaryPortal;
            return World.Find<GodFight>() != null;
        }, within: 60);
        game.AwaitZone();
        PlayToVerdict(KeepMind);
        AwaitButton();
        game.Press(Key.E);
        game.RunUntil(() => World.Find<SaveRoomLever>() != null && Stagehand.IsInZone, within: 10);
        game.RunUntil(() =>
        {
            visitor.Rest();
            return game.IsPlayable;
        }, within: 30);
        game.Run(3);
        Assert.That((wasWarned, World.FindAll<SaveRoomLegendaryPortal>().Exists(arch => arch.portalFX.isActive)), Is.EqualTo((true, false)));
        var camera = CameraManager.Instance!;
        Assert.That((camera.OffsetPosition, camera.isOnPlayer), Is.EqualTo((Vector2.Zero, true)), "the arena's view stays there");
    }

    /// <summary>
    /// Call it anew for each fight that is to be lost, since the clock is shortened for the running
    /// one.
    /// </summary>
    private void Decide(bool wins)
    {
        visitor.blunders = !wins;
        if (!wins) Plan.ShortenClock();
    }

    /// <summary>So that a long fight is not lost to madness.</summary>
    private bool KeepMind()
    {
        // A mind of 19 becomes 60, one of 20 stays. The false result leaves the frame's input to
        // the visitor.
        if (Mind < 20 && !game.Hero.isDead) game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 60);
        return false;
    }

    /// <summary>Between two scenes the player must have all back that they borrowed. A god falls to his own song, and a loss keeps that of the fight.</summary>
    private void PlayToVerdict(Func<bool>? eachFrame = null)
    {
        const int settles = 30, longestHold = 240;                  // frames
        int calm = 0, held = 0, frozen = 0;
        var outcome = FightOutcome.Open;
        // The fight's own song is put in first, so Skip(1) below leaves just what the ending
        // added.
        HashSet<string> songs = ["Music/Boss"];
        PlayUntil(() => Verdict != null, () =>
        {
            if (Fight.isDecided) songs.UnionWith(Ear.Songs);
            // Open may turn into Won, but Won may not turn into anything else.
            Assert.That(outcome == FightOutcome.Open || outcome == Fight.outcome, "it is decided once");
            outcome = Fight.outcome;
            // Counts undisturbed frames in a row; a scene, a window, a death or the decision sets
            // it to 0, and the two counters below with it.
            calm = Fight is { isScenePlaying: false, isDecided: false } && Window == GameplayUIManager.Battle && !game.Hero.isDead ? calm + 1 : 0;
            // Equality makes this one check per quiet stretch, at its 30th frame.
            if (calm == settles) Assert.That((game.IsPlayable, CameraManager.Instance!.isOnPlayer), Is.EqualTo((true, true)));
            frozen = calm > 0 && Clock.delta == 0 ? frozen + 1 : 0;
            Assert.That(frozen < settles, "a scene has left the time standing");
            held = calm > 0 && (game.Hero.isImunForAllDamage || game.Hero.isInvisible) ? held + 1 : 0;
            Assert.That(held < longestHold, "a scene has left the hero immune or invisible");
            return eachFrame?.Invoke() == true;
        });
        // A loss must leave nothing here, and so must a win over Azatoth; another god's win leaves
        // exactly his Fall song.
        Assert.That(songs.Skip(1), Is.EqualTo(outcome != FightOutcome.Won || god == BossesType.Azatoth ? [] : new[] { $"Music/Fall{god}" }));
    }

    private void AssertWon()
    {
        // Comparing the whole list also rules out a second verdict screen.
        Assert.That(World.FindAll<VerdictScreen>().Select(screen => screen.GetType()), Is.EqualTo(new[] { typeof(UIWinScreen) }));
        Assert.That((UIWinScreen.currentBoss, Fight.outcome, Flags.GetIntValue(PortalKey)), Is.EqualTo((god, FightOutcome.Won, 3)));
    }

    private void AssertLost()
    {
        Assert.That(World.FindAll<VerdictScreen>().Select(screen => screen.GetType()), Is.EqualTo(new[] { typeof(UILoseScreen) }));
        // Any outcome but Won will do, so a hero's death that leaves the fight Open counts as a
        // loss too.
        Assert.That((UILoseScreen.currentBoss, Fight.outcome != FightOutcome.Won, Flags.GetIntValue(PortalKey)), Is.EqualTo((god, true, 2)));
    }

    /// <summary>Counts the frames of the playing scene, without those in which a window is open.</summary>
    private sealed class SceneWatch
    {
        private int scene, frames;

        /// <summary>Called once a frame; 0 between scenes and behind a window.</summary>
        public int Look()
        {
            // A new scene number starts the count again. Behind a window the count stands still,
            // so frame 10 comes up once per scene.
            if (scene != Fight.scenesBegun) (scene, frames) = (Fight.scenesBegun, 0);
            return Fight.isScenePlaying && GameplayUIView.Inst!.screen.isShow ? ++frames : 0;
        }
    }
}
