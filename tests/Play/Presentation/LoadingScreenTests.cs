using Localization;

/// <summary>The loading screen, and the chapter map on it.</summary>
public sealed class LoadingScreenTests
{
    private TestGame game = null!;

    private static SceneObject Screen => World.Find<UILoadingScreen>()!.Object;

    private static ZonesList Chapters => StoryController.currentStory!.caseData.zoneList;

    [SetUp]
    public void BeginPlay()
    {
        game = TestGame.InStory();
        game.passesLoadingScreen = false;
    }

    [TearDown]
    public void EndPlay() => game.Dispose();

    [TestCase(-1, false, "Prologue", "The Empty House", 0)]
    [TestCase(0, false, "Chapter 1", "Salt Quay", 1)]
    [TestCase(2, true, "Chapter 4", "The Station", 3)]
    [TestCase(4, true, "Chapter 5", "The Station", 5)]
    public void It_shows_the_way_so_far(int chapter, bool isAtHub, string line, string zone, int pins)
    {
        Chapters.GoToChapter(4);
        LoadingScreen.ShowScreen(() => { });                        // nothing of this show may stay
        Chapters.GoToChapter(Math.Min(chapter, 4));
        Chapters.currentChapter = chapter;
        Chapters.isSaveZone = isAtHub;
        LoadingScreen.ShowScreen(() => { });
        game.Run(1);
        Assert.That(new SeenInterface().Texts, Does.Contain(line).And.Contain(zone));
        var shown = Screen.GetAllBelow<UIPin>();
        var threads = Screen.GetBelow<UIPinConnections>()!.Object.children;
        Assert.That((shown.Count, Screen.GetAllBelow<UIPinEvidence>().Count, threads.Count), Is.EqualTo((pins, pins, Math.Max(0, pins - 1))));
        foreach (var (index, thread) in threads.Index())
        {
            var end = thread.ToWorld(new(0, thread.rect!.height));
            Assert.That(Vector2.Distance(end, shown[index + 1].button.rect.position), Is.LessThan(1), "a thread ends at the next pin");
        }
    }

    [Test]
    public void The_map_has_the_snapshots_of_the_heros_own_chapters_and_no_pin_beyond_them()
    {
        ZonesManager.InitZoneDatabase(HeroType.Professor);
        Chapters.currentChapter = 5;
        Chapters.isSaveZone = true;
        LoadingScreen.ShowScreen(() => { });
        game.Run(1);
        const string Snapshot = "Travel/Snapshot_";
        Assert.That(Screen.GetAllBelow<Image>().Where(image => image.sprite.StartsWith(Snapshot)).Select(image => image.sprite[Snapshot.Length..]),
            Is.EquivalentTo(new[] { "Works", "Desert", "IceCity", "Stage" }));
    }

    [Test]
    public void Only_a_press_after_the_zone_is_built_goes_on([Values("key", "mouse", "controller")] string device)
    {
        game.Run(2);
        float loud = AudioMixer.master;
        Hands.Hold(Key.Z);
        game.State.RestartGamePlay();
        game.Run(.45f);
        Assert.That(AudioMixer.master, Is.LessThan(loud - 60), "the old scene has faded out");
        game.Run(10);
        Assert.That((LoadingScreen.IsWaitingForKey, game.State.isInitialize, Clock.scale), Is.EqualTo((true, false, 0f)));

        if (device == "key") Hands.Press(Key.Escape);
        else if (device == "mouse") Hands.Press(PointerButton.Left);
        else Hands.Press(PadControl.Start);
        game.Run(1.2f);
        Assert.That((LoadingScreen.IsShown, game.IsPlayable, UIFade.Instance.fadeView.color.A), Is.EqualTo((false, true, 0)));
    }

    [TestCase(PadControl.None, "Press any key"), TestCase(PadControl.DPadUp, "Press any button")]
    public void It_asks_for_what_the_players_device_has(PadControl used, string words)
    {
        if (used != PadControl.None) Hands.Press(used);
        game.Run(.1f);
        game.State.RestartGamePlay();
        game.RunUntil(() => LoadingScreen.IsWaitingForKey, within: 5);
        game.Run(.5f);                                              // the line fades in
        Assert.That(new SeenInterface().Texts, Does.Contain(words));
    }

    [TestCase(GameLanguage.Spanish, "Bajando"), TestCase(GameLanguage.Chinese, "正在下行")]
    public void The_dots_come_one_by_one_in_the_language_of_the_moment_also_in_a_pause(GameLanguage language, string words)
    {
        LocalizationManager.ChangeLanguage(language);
        game.State.SetPause(true);
        LoadingScreen.ShowScreen(() => { });
        var line = Screen.GetBelow<UILoadingStatusPanel>()!.textLoading;
        List<string> seen = [];
        for (game.Run(.1f); seen.Count < 6; game.Run(.42f)) seen.Add(line.text[..line.shownLength]);
        Assert.That(string.Join(' ', seen), Is.EqualTo($"{words}... {words} {words}. {words}.. {words}... {words}"));
    }

    [Test]
    public void A_show_from_the_callback_of_a_hide_keeps_the_screen()
    {
        bool isRevealed = false;
        LoadingScreen.ShowScreen(() => LoadingScreen.HideScreen(() => LoadingScreen.ShowScreen(() => isRevealed = true)));
        game.Run(2);
        Assert.That((isRevealed, LoadingScreen.IsShown), Is.EqualTo((true, true)));
    }

    [Test]
    public void A_reload_behind_the_screen_strands_nobody([Values(0, .1f, .45f)] float secondsAfterKey)
    {
        game.State.RestartGamePlay();
        game.RunUntil(() => LoadingScreen.IsWaitingForKey, within: 5);
        game.passesLoadingScreen = true;
        game.Run(secondsAfterKey);
        SceneLoader.LoadGamePlay();
        game.AwaitPlay().Run(1);
        Assert.That((LoadingScreen.IsShown, Clock.scale), Is.EqualTo((false, 1f)));
    }

    [Test]
    public void A_completed_mission_opens_the_pins_it_names()
    {
        var map = UIMapController.Make(Widgets.Screen("Map").Object);
        var config = MapConfig.getAllMapConfigs.Single();
        config.pins[0].connections.AddRange(["Nowhere", ""]);
        map.BuildPins(config, config.pins.Select((pin, index) => new MissionMap(pin, index) { isComplete = index == 0 }));
        map.CheckProgressPin();
        Assert.That(map.pins.Where(pin => pin.Object.isActive).Select(pin => pin.id), Is.EqualTo(new[] { "Quay", "Marsh" }));
    }

    [Test]
    public void The_editor_stores_a_dragged_pin()
    {
        SceneLoader.LoadScene("MapEditor");
        game.Run(.1f);
        var editor = World.Find<UIMapEditor>()!;
        var before = editor.config!.pins[1].position;
        var grip = SeenInterface.PlaceOf(editor.mapController.pins[1].button.rect);
        Hands.MoveTo(grip);
        Hands.Hold(PointerButton.Left);
        game.Step();
        Hands.MoveTo(grip + new Vector2(50 * Ui.scale, 0));
        game.Step();
        editor.SaveConfig();
        Assert.That(editor.config.pins[1].position.X - before.X, Is.EqualTo(50 * Ui.UnitsPerPixel).Within(Ui.UnitsPerPixel));
    }
}
