using GamePlayEvents;

/// <summary>What the console's commands and hotkeys answer and do, in the menu and in a story.</summary>
public sealed class CommandTests
{
    private const string AllNames = """
        activate_mini_quest_on_level add_investigate add_item add_money exit_game gachivement_get gachivement_set help i_health_bars mission_completed
        p_die p_die_acid p_die_electro p_die_fire p_die_ice p_die_mad p_die_poison p_godmode p_normalMap prolog_completed r_alive_enemy_names r_kill_all
        r_toggle_enemy reload_current_scene reroll_enemies_list reset_achivement rj rj_boss rj_secret save_clear save_zone_progress set_frame_rate
        shadow_activate show_cursor show_enemies_list show_enemies_list_name show_frame_rate show_zone_loot unlock_all_hero unlock_all_zone zone_completed
        """;

    private const string Fails = "it throws";
    private const string NoNumber = "Press number in command.", OnlyInGameplay = "This command work in GamePlay scene.";

    private TestGame game = null!;

    private static ZonesList Chapters => StoryController.currentStory!.caseData.zoneList;

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void All_commands_are_there_from_the_menu_on_and_are_added_once()
    {
        InMenu();
        Assert.That(Talvex.Eval("help list"), Is.EqualTo(string.Join('\n', AllNames.Split(' ', '\n'))));
        TestGame.BeginStory();
        game.AwaitPlay();
    }

    [Test]
    public void Back_in_the_menu_a_command_refuses_or_fails()
    {
        (string Line, string Answer)[] asked =
        [
            ("zone_completed", OnlyInGameplay), ("mission_completed", OnlyInGameplay), ("prolog_completed", OnlyInGameplay),
            ("save_zone_progress", OnlyInGameplay), ("show_enemies_list", OnlyInGameplay), ("show_enemies_list_name", OnlyInGameplay),
            ("show_zone_loot", "Only Gameplay scene"), ("activate_mini_quest_on_level", ""), ("add_item AidKit_Small", "failed"),
            ("add_item Nothing", "This item not find in data base."), ("add_money 5", "failed"), ("add_money -5", NoNumber),
            ("add_investigate", NoNumber), ("add_money 2147483648", NoNumber), ("set_frame_rate +30", NoNumber), ("gachivement_set a,b,c", "failed"),
            ("gachivement_get unknown", "result :"), ("rj", "<color=red>Enter number room</color>"),
            ("rj 1.5", "<color=red>Didn't understand your input, enter number room</color>"), ("p_godmode", Fails), ("p_die", Fails),
            ("p_die_ice", Fails), ("rj 2", Fails), ("rj_boss", Fails), ("r_kill_all", Fails), ("reroll_enemies_list", Fails), ("shadow_activate", Fails),
        ];
        game = TestGame.InStory();
        SceneLoader.LoadMainMenu();
        game.Run(1);
        Assert.That(asked.Select(pair => $"{pair.Line}: {Eval(pair.Line)}"), Is.EqualTo(asked.Select(pair => $"{pair.Line}: {pair.Answer}")));

        static string Eval(string line)
        {
            try { return Talvex.Eval(line); }
            catch (InvalidOperationException) { return Fails; }
        }
    }

    [TestCase("p_godmode", "Godmode status: On", "Godmode status: Off")]
    [TestCase("p_normalMap", "Normal map enable", "Normal map disable")]
    [TestCase("show_cursor", "Mouse cursor: Show", "Mouse cursor: Hide")]
    [TestCase("shadow_activate", "Shadow is active False", "Shadow is active True")]
    [TestCase("i_health_bars", "Show health bars: False", "Show health bars: False")]
    public void A_switch_answers_with_its_new_state(string line, string first, string second)
    {
        game = TestGame.InStory();
        Config.debug.debug = true;
        Assert.That((Talvex.Eval(line), Talvex.Eval(line)), Is.EqualTo((first, second)));
    }

    [Test]
    public void Health_bars_count_in_a_room_that_is_tried_out()
    {
        game = TestGame.InRoom();
        Config.debug.debug = true;
        game.Press(Key.F5);
        Assert.That(Config.debug.HealthBarsOn);
    }

    [TestCase("acid", "acid", DeathReasons.Acid), TestCase("mad", "madness", DeathReasons.Mental), TestCase("fire", "fire", DeathReasons.Fire)]
    [TestCase("electro", "electrical shock", DeathReasons.Electrical), TestCase("ice", "ice", DeathReasons.Ice)]
    [TestCase("poison", "poison", DeathReasons.Poison)]
    public void The_hero_dies_of_what_is_asked(string kind, string cause, DeathReasons reason)
    {
        game = TestGame.InStory();
        Assert.That(Talvex.Eval("p_die_" + kind), Is.EqualTo("Player dies of " + cause));
        game.RunUntil(() => game.Hero.isDead, within: 10);
        Assert.That(game.Hero.playerStatsManager!.reasonDeath, Is.EqualTo(new ReasonDeath(reason)));
    }

    [Test]
    public void Items_before_a_wrong_key_stay_and_the_purse_never_overflows()
    {
        game = TestGame.InStory();
        var inventory = game.Hero.inventory!;
        int kits = CountOf("AidKit_Small"), evidence = inventory.investigate;
        Assert.That(Talvex.Eval("add_item AidKit_Small, AidKit_Small"), Is.EqualTo("This item not find in data base."));
        Assert.That(CountOf("AidKit_Small"), Is.EqualTo(kits + 1));
        foreach (var line in new[] { "add_investigate 7", "add_money 5", "add_money 2147483647" }) Assert.That(Talvex.Eval(line), Is.EqualTo("successful"));
        Assert.That((inventory.investigate, inventory.money), Is.EqualTo((evidence + 7, int.MaxValue)));
    }

    [Test]
    public void A_jump_to_the_boss_meets_enemies_that_are_listed_and_killed()
    {
        game = TestGame.InChapter(0);
        Config.debug.debug = true;
        game.Press(Key.F11);
        Assert.That(Talvex.Eval("rj -1"), Is.EqualTo($"<color=red>Room not found. Last room on level is #: {game.Zone.roomCatalog.Count}</color>"));
        game.Press(Key.F4);
        game.RunUntil(() => game.Room.roomType == RoomType.Final && game.IsPlayable, within: 5);
        game.Run(1);
        Assert.That(Talvex.Eval("r_alive_enemy_names"), Does.EndWith("\n"));
        Talvex.instance!.SetActiveViewConsole(true);
        game.Press(Key.Z);
        Assert.That(Talvex.Eval("r_alive_enemy_names"), Is.Not.Empty, "Z is a letter while the console is open");
        Talvex.instance.SetActiveViewConsole(false);
        game.Press(Key.Z);
        Assert.That(Talvex.Eval("r_alive_enemy_names"), Is.Empty);
        Assert.That(Talvex.Eval("reroll_enemies_list"), Does.StartWith($"Enemies list name - {Talvex.Eval("show_enemies_list_name")}, enemies: \n"));
    }

    [Test]
    public void Jumps_go_by_number_and_to_the_last_secret_room()
    {
        game = TestGame.InChapter(1);
        var rooms = game.Zone.roomCatalog;
        Talvex.Eval("p_godmode");
        Assert.That((Talvex.Eval("rj +2"), game.AwaitPlay().Room), Is.EqualTo(("Successfully jumped to room 2", rooms[1])));
        Assert.That(Talvex.Eval("rj 2"), Is.EqualTo("<color=red>You are already in this room!</color>"));
        var secret = rooms.Last(room => room.roomType == RoomType.Secret);
        Assert.That((Talvex.Eval("rj_secret"), game.AwaitPlay().Room), Is.EqualTo(($"Secret room: {secret.number}", secret)));
        Assert.That(Talvex.Eval("r_toggle_enemy"), Is.EqualTo("Toggle enemies state in room"));
    }

    [TestCase(Key.F10, false), TestCase(Key.F11, false), TestCase(Key.F12, false), TestCase(Key.Insert, true)]
    public void A_hotkey_needs_debug_mode_and_only_some_work_beside_the_open_console(Key key, bool worksBesideConsole)
    {
        game = TestGame.InStory();
        Assert.That(Works(), Is.False);
        Config.debug.debug = true;
        Talvex.instance!.SetActiveViewConsole(true);
        Assert.That(Works(), Is.EqualTo(worksBesideConsole));
        Talvex.instance.SetActiveViewConsole(false);
        Assert.That(Works());

        bool Works()
        {
            bool before = Switched();
            game.Press(key);
            return Switched() != before;
        }

        bool Switched() => key switch
        {
            Key.F10 => game.Hero.isInvisible,
            Key.F11 => UnitPlayer.debugInvulnerability,
            Key.F12 => game.Hero.isDead,
            _ => MiniMap.Instance!.isShowingAll,
        };
    }

    [Test]
    public void Frame_rate_errands_and_quitting_obey()
    {
        game = TestGame.InChapter(0);
        var thing = SceneObject.Make("Errand", game.Zone.roomCatalog[^1].roomPropsContainer);
        thing.Add<UseRoomObjectEventTrigger>();
        var errand = thing.Add<MiniQuestHelper>();
        string[] lines = ["show_frame_rate", "set_frame_rate 30", "reset_achivement", "activate_mini_quest_on_level", "exit_game"];
        Assert.That(lines.Select(Talvex.Eval), Is.EqualTo(["", "", "", "", "exit successful"]));
        Assert.That((UIFrameRate.Inst.isShown, Display.Current.frameLimit, errand.IsActivate, App.isQuitAsked), Is.EqualTo((true, 30, true, true)));
    }

    [Test]
    public void The_loot_of_all_chests_is_added_up()
    {
        game = TestGame.InChapter(0);
        List<Chest> chests = [.. game.Zone.roomCatalog.SelectMany(room => room.GetAllChests())];
        foreach (var (index, chest) in chests.Index())
        {
            chest.type = index == 0 ? ChestType.RareChest : ChestType.Furniture;
            chest.moneyAmount = index < 2 ? 15 : 0;
            chest.intelligenceAmount = index == 1 ? 5 : 0;
            chest.additionalItems = index < 2 ? [DataBaseManager.GetItem("AidKit_Small")!] : [];
        }
        const string line = "\n ------------------------------";
        Assert.That(Talvex.Eval("show_zone_loot"), Is.EqualTo(
            $"Loot in all Chests:\n RareChest : 1\n Furniture : {chests.Count - 1}{line}\n Money : 30\n Intelligence : 5{line}\n AidKit_Small : 2"));
    }

    [TestCase("zone_completed", "SaveRoom"), TestCase("prolog_completed", "Mansion_Detective_prolog"), TestCase("mission_completed", "SaveRoom")]
    public void A_zone_is_left_by_command(string line, string next)
    {
        game = TestGame.InChapter(1);
        var old = game.State;
        Assert.That(Talvex.Eval(line), Is.Empty);
        game.RunUntil(() => game.State != old, within: 5);
        game.AwaitZone();
        Assert.That((Chapters.currentZone!.name, Chapters.isCompleted), Is.EqualTo((next, line == "mission_completed")));
    }

    [Test]
    public void A_reload_from_any_screen_gives_a_scene_that_plays_and_no_old_listener()
    {
        game = TestGame.InStory();
        Config.debug.debug = true;
        foreach (var sample in ScreenSample.All().Where(sample => sample.scene == SceneLoader.GamePlay))
        {
            var old = game.State;
            old.StartRoutine(sample.Open(game.Screens));
            game.Run(.2f);
            game.Press(Key.F6);
            game.AwaitPlay();
            Assert.That((game.State != old, Clock.scale, GlobalInputManager.getInterfaceActions!.ListenerCount), Is.EqualTo((true, 1f, 0)), sample.name);
        }
    }

    [Test]
    public void Flags_and_unlocks_are_kept_by_a_checkpoint_and_deleted_with_the_files()
    {
        game = TestGame.InChapter(0);
        string[] lines = ["gachivement_set a, b", "gachivement_get a", "unlock_all_zone", "unlock_all_hero", "save_zone_progress"];
        Assert.That(lines.Select(Talvex.Eval), Is.EqualTo(["successful", "result : b", "UnlockSuccsessful", "successful", ""]));
        game.RestartAndContinue();
        Assert.That(ZonesManager.database!.zonesResources.Where(ZonesDatabase.IsLockZone), Is.Empty);
        Assert.That(UserProfileController.profile!.globalHeroProgress.IsUnlocked(HeroType.Ghoul));
        Assert.That(Talvex.Eval("save_clear"), Is.EqualTo("Clear all save successful"));
        game.Restart();
        game.Run(1);
        Assert.That((StoryController.isCanContinue, UserProfileController.profile!.globalHeroProgress.IsUnlocked(HeroType.Ghoul)), Is.EqualTo((false, false)));
    }

    private int CountOf(string key) => game.Hero.inventory!.allItems.Sum(slot => slot.item?.data.Id == key ? slot.item.count : 0);

    private void InMenu()
    {
        game = new(new());
        game.Run(1);
    }
}
