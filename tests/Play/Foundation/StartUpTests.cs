using Localization;

/// <summary>The game starts once, from whichever scene comes first, and its texts follow the player's choice.</summary>
public sealed class StartUpTests : FreshStart
{
    private static void Frames(int count, float seconds = .1f) { for (int i = 0; i < count; i++) World.Step(seconds); }

    private static bool MenuShows(string name) =>
        MainMenuManager.Instance!.elements.Single(screen => screen.name == name).canvases.All(canvas => canvas!.enabled);

    private static void VisitMenu()
    {
        SceneLoader.LoadMainMenu();
        Frames(3);
    }

    private static TextView Label(int id)
    {
        var plan = new SceneObject("label");
        var view = plan.Add<TextView>();
        plan.Add<UILocalizationText>(t => t.id = id);
        World.Place(plan, null);
        return view;
    }

    [TestCase(SceneLoader.MainMenu)]
    [TestCase(SceneLoader.GamePlay)]
    public void Whichever_scene_comes_first_starts_the_game_once(string first)
    {
        int started = 0;
        GameInitializer.OnGameInitializationSuccessful += () => started++;
        SceneLoader.LoadScene(first);
        Frames(3);
        Assert.That((Scenes.Current, started, Game.state), Is.EqualTo((first, 1, first == SceneLoader.MainMenu ? GameState.Play : GameState.FirstStart)));
        if (first != SceneLoader.MainMenu) VisitMenu();
        Assert.That(MenuShows(MainMenuManager.StartGame), Is.True);
        VisitMenu();
        Assert.That((started, MenuShows(MainMenuManager.MainMenu)), Is.EqualTo((1, true)));
    }

    [Test]
    public void A_label_made_before_start_up_shows_its_text_then_and_follows_the_language()
    {
        var label = Label(LocalizationInterface.back);
        var gone = Label(LocalizationInterface.back);
        gone.Object.Destroy();
        Frames(1);
        Assert.That(label.text, Is.Empty);
        GameInitializer.InitGame();
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        Assert.That((label.text, gone.text, Label(LocalizationInterface.choose).text), Is.EqualTo(("Zurück", "", "Wählen")));
    }

    [Test]
    public void A_picture_with_writing_is_replaced_in_languages_that_have_their_own()
    {
        GameInitializer.InitGame();
        LocalizationManager.ChangeLanguage(GameLanguage.English);
        var (usual, russian, spanish) = (SceneObject.Make("usual"), SceneObject.Make("ru"), SceneObject.Make("es"));
        russian.SetActive(false);
        spanish.SetActive(false);
        SceneObject.Make("switch").Add<LocalizationObjectActivator>(s =>
        {
            s.defoultObj = usual;
            s.localiations =
            [
                new() { language = GameLanguage.Russian },
                new() { language = GameLanguage.Russian, langObj = russian },
                new() { language = GameLanguage.Spanish, langObj = spanish },
            ];
        });
        Frames(1);
        (bool, bool, bool) Shown(GameLanguage language)
        {
            LocalizationManager.ChangeLanguage(language);
            return (usual.isActive, russian.isActive, spanish.isActive);
        }
        Assert.That(Shown(GameLanguage.English), Is.EqualTo((true, false, false)));
        Assert.That(Shown(GameLanguage.Russian), Is.EqualTo((false, true, false)));
        Assert.That(Shown(GameLanguage.Spanish), Is.EqualTo((false, false, true)));
        Assert.That(Shown(GameLanguage.English), Is.EqualTo((false, false, true)));
    }

    [Test]
    public void Escape_ends_the_game_when_it_is_held_for_five_seconds_and_the_log_is_forwarded_once()
    {
        for (int i = 0; i < 2; i++) SceneObject.Make("Logger").Add<LoggerConsole>();
        void Hold(bool isHeld, float seconds)
        {
            for (float t = 0; t < seconds - .01f; t += .1f)
            {
                var input = new InputSnapshot();
                if (isHeld) input.keys.Add(Key.Escape);
                Devices.Feed(input);
                World.Step(.1f);
            }
        }
        GlobalTime.SetActivePause(true);
        Hold(true, 4.8f);
        Hold(false, .1f);
        Hold(true, 4.8f);
        Assert.That(App.isQuitAsked, Is.False);
        Hold(true, .4f);
        Assert.That(App.isQuitAsked, Is.True);

        Log.Warning("quiet");
        Log.Info("loud");
        World.Reset();
        var lines = File.ReadAllText(Path.Combine(Folder, "forwarded-log.txt"));
        Assert.That(lines, Is.EqualTo("Log : loud " + Environment.NewLine));
    }

    [Test]
    public void The_cloud_window_waits_four_seconds_also_in_pause()
    {
        GlobalTime.SetActivePause(true);
        var back = SceneObject.Make("back");
        var window = SceneObject.Make("window").Add<UIICloudChecker>(w => w.back = back);
        window.TryLoadFile();
        Frames(39);
        Assert.That(back.isActive, Is.True);
        Frames(3);
        Assert.That(back.isActive, Is.False);
    }
}
