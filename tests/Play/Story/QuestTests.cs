using GamePlayEvents;

/// <summary>The parts from which scenes are put together.</summary>
public sealed class QuestTests : LootTest
{
    private readonly List<string> happened = [];

    private sealed class Note(Action<object?> run) : GamePlayEvent
    {
        public override void Run(object? sender) => run(sender);
    }

    [SetUp]
    public void Forget() => happened.Clear();

    private Note Noting(string what) => new(sender => happened.Add($"{what} {(sender is Component part ? part.GetType().Name : sender)}".Trim()));

    private T Place<T>(T part) where T : Component => SceneObject.Make("Part", game.Room.objectsContainer).Add(part);

    [Test]
    public void Each_run_of_a_delay_has_its_own_timer_which_pause_stops_and_a_new_scene_drops()
    {
        var delay = new EventTimeDelay { timeDelay = 2, events = [Noting("late")] };
        delay.Run("first");
        game.Run(1);
        delay.Run("second");
        game.State.SetPause(true);
        game.Run(3);
        game.State.SetPause(false);
        game.Run(1.1f);
        Assert.That(happened, Is.EqualTo(new[] { "late first" }));
        game.Run(1);
        delay.Run("third");
        game.State.RestartGamePlay();
        game.Run(5);
        Assert.That(happened, Is.EqualTo(new[] { "late first", "late second" }));
    }

    [Test]
    public void Lore_is_revealed_once_and_a_second_time_only_leads_on()
    {
        var reveal = new UnlockInfoEvent { info = new() { item = Item("NightNotes"), nextEvent = Noting("next") } };
        reveal.Run("desk");
        var flags = GameAchievemntsController.data;
        Assert.That((flags.GetIntValue("NightNotesItem"), flags.GetIntValue("NewLegenderyInfo"), happened.Count), Is.EqualTo((1, 1, 0)));
        reveal.Run("desk");
        Assert.That(happened, Is.EqualTo(new[] { "next" }));
    }

    [Test]
    public void An_unlocked_hero_is_on_the_disk_before_his_window_closes()
    {
        new UnlockHeroEvent { hero = HeroType.Witch, heroPortret = "Portraits/Witch", OnUnlocked = Noting("unlocked") }.Run("cell");
        Assert.That(SaveSystem.GetGlobalHeroProgress().IsUnlocked(HeroType.Witch));
        Assert.That(happened, Is.EqualTo(new[] { "unlocked" }));
    }

    [Test]
    public void The_hero_cannot_walk_away_from_a_verdict([Values] bool isWon)
    {
        GamePlayEvent verdict = isWon ? new ShowWinerScreenEvent() : new ShowLoseScreenEvent();
        verdict.Run();
        Assert.That(game.ComesTo(() => game.IsPlayable, within: 2), Is.False);
        Assert.That(World.Find<VerdictScreen>(), isWon ? Is.TypeOf<UIWinScreen>() : Is.TypeOf<UILoseScreen>());
    }

    [Test]
    public void A_key_reaches_its_listeners_in_hidden_rooms_too()
    {
        var listener = Place(new QuestStatusObjectHelper { sourceKey = "Test.Bell", isBaseStatus = true });
        listener.OnActivate += () => happened.Add("on");
        listener.OnDeactivate += () => happened.Add("off");
        listener.Object.SetActive(false);
        new SeterStatusCloneObjectEvent { sourceObjects = [null, listener.Object] }.Run();
        new SeterStatusCloneObjectEvent { outRefSources = [new(), new() { id = "Test.Bell" }], isActivate = true }.Run();
        Assert.That(happened, Is.EqualTo(new[] { "off", "on" }));
    }

    [Test]
    public void A_shut_thing_asks_until_it_opens_and_opens_silently_when_restored()
    {
        var (box, restored) = (Place(new QuestCloseObject()), Place(new QuestCloseObject()));
        foreach (var each in new[] { box, restored })
        {
            each.closeEvent = Noting("asks");
            each.events = [null, Noting("gives")];
            each.OnOpen += () => happened.Add("opens");
        }
        box.Use(game.Hero);
        box.Call("open");
        box.Call("Open");
        box.Use(game.Hero);
        restored.Object.Add<MiniQuestHelper>().ActivateMiniQuest();
        Assert.That(happened, Is.EqualTo(new[] { "asks QuestCloseObject", "opens", "gives QuestCloseObject" }));
        Assert.That(restored.isActivate);
    }

    [Test]
    public void A_talker_runs_the_hook_of_the_callback_until_he_is_done()
    {
        var talker = Place(new QuestDialogObject { dialogue = Noting("talks") });
        talker.events = [new("Yes", talker.Disabled), new("No", () => happened.Add("no"))];
        talker.Use(game.Hero);
        Array.ForEach(["Maybe", "No", "Yes"], talker.Call);
        talker.Use(game.Hero);
        Assert.That(happened, Is.EqualTo(new[] { "talks QuestDialogObject", "no" }));
    }

    [Test]
    public void A_wall_that_got_its_items_lets_the_hero_through()
    {
        var wall = Put<RoomItem>("Crate", Middle).Object.Add<QuestItemWall>();
        wall.OnSuccessfulQuestEvent();
        StandAt(Middle - Vector2.UnitX);
        Hands.Hold(Key.D);
        game.RunUntil(() => game.Hero.Feet.X > Middle.X + 1, within: 1.5f);
    }

    [Test]
    public void The_doors_stay_sealed_until_the_last_blocker_lifts()
    {
        var (bolt, block) = (Place(new QuestLockDoor()), Place(new QuestDoorBlockHelper()));
        bolt.Lock();
        block.SetActiveBlockDoor(true);
        bolt.Unlock();
        game.Run(3);
        Assert.That(game.Room.doors[0].state, Is.EqualTo(DoorState.MagicallyClosed));
        block.SetActiveBlockDoor(false);
        game.RunUntil(() => game.Room.doors[0].state != DoorState.MagicallyClosed, within: 2);
    }

    [Test]
    public void An_observer_whose_wait_was_cut_short_waits_anew_and_fires_once()
    {
        var things = new[] { Place(new QuestCloseObject()), Place(new QuestCloseObject()) };
        var observer = Place(new QuestObserverCloseObjects
        {
            items = [things[0].Object, null, things[1].Object], waitActivateEventSeconds = 1, activateEvent = [Noting("event")],
        });
        observer.OnActivate += () => happened.Add("hook");
        things[1].Open();
        game.Run(2);
        things[0].Open();
        game.Run(.8f);
        observer.Object.SetActive(false);
        observer.Object.SetActive(true);
        game.Run(.8f);
        Assert.That(happened, Is.Empty);
        game.Run(3);
        Assert.That(happened, Is.EqualTo(new[] { "event", "hook" }));
    }

    [Test]
    public void An_errand_is_written_to_the_profile_and_to_the_run_unless_its_trigger_is_reusable([Values] bool isReusable)
    {
        var trigger = Place(new RoomObjectTrigger { isReusable = isReusable });
        trigger.Object.name = "t1";
        trigger.Object.Add<MiniQuestHelper>();
        trigger.Use(game.Hero);
        game.Step();
        int expected = isReusable ? 0 : 1;
        Assert.That(SaveSystem.GetGlobalHeroProgress().gameAchievements?.GetIntValue("t1") ?? 0, Is.EqualTo(expected));
        Assert.That(GameAchievemntsController.data.GetIntValue("t1"), Is.EqualTo(expected));
    }

    [Test]
    public void A_looping_wait_fires_within_its_bounds()
    {
        List<float> times = [Clock.now];
        Place(new QuestWaitAction { waitSeconds = 2, addRandomSeconds = 1, isLoop = true }).OnWait += () => times.Add(Clock.now);
        game.Run(13);
        Assert.That(times.Zip(times.Skip(1), (before, after) => after - before).ToArray(), Has.Length.AtLeast(4).And.All.InRange(2, 3.02f));
    }

    [Test]
    public void An_area_reports_its_first_entry_and_nothing_within_its_timeout()
    {
        var area = Template.Get("Marks/Area").Make(game.Room.objectsContainer, Middle).Add(new QuestTriggerHelper { timeOut = 5 });
        area.OnEnter += () => happened.Add("enter");
        area.OnExit += () => happened.Add("exit");
        foreach (float stay in new[] { 1, 6f })
        {
            StandAt(Middle);
            game.Run(stay);
            game.HeroAt(2, 2);
            game.Run(1);
        }
        Assert.That(happened, Is.EqualTo(new[] { "enter", "exit" }));
    }

    [Test]
    public void Only_a_duplicated_hold_on_the_input_outlasts_the_HUD([Values] bool isDuplicated)
    {
        var control = Place(new QuestInputHeroControl { isDuplicateDisableInput = isDuplicated });
        game.Screens.ShowUIElement(GameplayUIManager.Battle);
        control.DisableInput();
        game.Run(1);
        Assert.That(game.IsPlayable, Is.EqualTo(!isDuplicated));
        control.EnableInput();
        Assert.That(game.IsPlayable);
    }

    [Test]
    public void A_scene_gives_back_only_its_own_protection()
    {
        var cloak = Place(new QuestPlayerInvisibility { setInvisibility = true, setInvulnerability = true });
        game.Hero.invulnerability.Hold(this);
        cloak.SetValues();
        Assert.That(game.Hero.isInvisible);
        cloak.ReturnOldValues();
        Assert.That((game.Hero.isInvisible, game.Hero.IsInvulnerable()), Is.EqualTo((false, true)));
    }

    [Test]
    public void A_hidden_scene_takes_nothing_and_its_camera_sets_out_when_it_is_shown()
    {
        var camera = Place(new QuestCameraFocusHelper { speed = 5 });
        var control = camera.Object.Add(new QuestInputHeroControl { isDuplicateDisableInput = true });
        camera.OnFocusTarget += () => happened.Add("arrived");
        camera.Object.SetActive(false);
        control.DisableInput();
        camera.FocusOnTarget();
        Assert.That((game.IsPlayable, CameraManager.Instance!.isOnPlayer), Is.EqualTo((true, true)));
        camera.Object.SetActive(true);
        game.RunUntil(() => happened.Count == 1, within: 5);
    }

    [Test]
    public void Points_pictures_and_remarks_are_chosen_by_number_and_one_past_the_end_does_nothing()
    {
        var mover = Place(new QuestChangePlayerPosition { points = [SceneObject.Make("Start"), SceneObject.Make("Goal", at: Middle)] });
        var picture = mover.Object.Add(new SpriteView("Icons/Chisel", "Player"));
        var changer = mover.Object.Add(new QuestChangeSprite { sprites = ["Icons/Syringe", "Icons/GoatBell"] });
        int[] remarks = [ItemWindows.CloseText, Item("GoatBell").nameId];
        var speaker = mover.Object.Add(new QuestMessageHelper { messages = remarks, messageAnchor = game.Hero.Object });
        foreach (int index in new[] { 1, 2 })
        {
            mover.SetPosition(index);
            changer.ChangeSprite(index);
            speaker.PlayMessages(index);
            game.Run(1);
            AssertNear(game.Hero.Object.position, Middle);
            Assert.That(picture.sprite, Is.EqualTo("Icons/GoatBell"));
            Assert.That(World.FindAll<TextView>().Count(shown => shown.text == Localization.LocalizationManager.GetText(remarks[1])), Is.EqualTo(1));
        }
    }

    [Test]
    public void A_flag_written_as_text_is_read_as_a_number()
    {
        Place(new QuestSetGameplayAchivement { achivement = new() { Key = "ByHook", Value = "2" } }).OnSet();
        new ChangeGameplayAchievementEvent { achivement = new() { Key = "ByEvent", Value = "3" } }.Run();
        Assert.That(new[] { "ByHook", "ByEvent" }.Select(key => GameAchievemntsController.data.GetIntValue(key)), Is.EqualTo(new[] { 2, 3 }));
    }

    [Test]
    public void A_shake_lasts_for_its_time_whatever_its_force([Values] bool isEvent)
    {
        game.Run(3);
        if (isEvent) new CameraShakeEvents { shakeForce = 5, shakeDuration = 1 }.Run();
        else Place(new QuestShakeCameraEffect { force = 5, time = 1 }).Shake();
        game.Run(.6f);
        Assert.That(IsShaking());
        game.Run(.6f);
        Assert.That(IsShaking(), Is.False);

        bool IsShaking()
        {
            var before = CameraManager.Instance!.Object.position;
            return game.ComesTo(() => Vector2.Distance(CameraManager.Instance.Object.position, before) > .01f, within: .3f);
        }
    }

    [Test]
    public void A_vibration_has_its_strength_for_its_time()
    {
        Hands.Press(PadControl.DPadUp);
        game.Step();
        Place(new QuestVibration { vibrationSetting = new() { intensity = .4f, lifeTimeSc = 1 } }).OnVibration();
        game.Run(.8f);
        Assert.That(Devices.rumbleStrength, Is.EqualTo(.4f));
        game.Run(.4f);
        Assert.That(Devices.rumbleStrength, Is.Zero);
    }

    [Test]
    public void A_spawned_foe_keeps_the_room_from_being_clear()
    {
        Place(new QuestSpawnEnemy { enemy = Template.Get("Enemies/MiGo"), offset = Middle }).SpawnEnemies();
        AssertNear(game.Room.enemyList.Single().Center, Middle);
    }
}
