using Localization;
using Options;

/// <summary>The options as a player meets them, from the main menu on a screen with three resolutions.</summary>
public sealed class OptionsTests
{
    private const int General = 0, Controls = 1, Sound = 2, Picture = 3, Language = 4, ResetProgress = 5;

    private TestGame game = null!;
    private IDisplay before = null!;

    private static UIOptionsScreen Screen => World.Find<UIOptionsScreen>()!;
    private static SettingData Saved => SaveSystem.GetUserProfile().setting;
    private static PlayerActionKey Keys => GlobalInputManager.getPlayerActionKey!;
    private static IEnumerable<string> Texts => new SeenInterface().Texts;

    [SetUp]
    public void OpenOptions()
    {
        before = Display.Current;
        Display.Current = new FakeDisplay(new(1280, 720, 60), new(1600, 900, 60), new(1920, 1080, 60));
        game = new(new());
        game.Run(1);
        Click("Options");
    }

    [TearDown]
    public void End()
    {
        Display.Current = before;
        game.Dispose();
    }

    [TestCase(.4f, Key.Return), TestCase(.5f, Key.Space), TestCase(.5f, Key.D, Key.Return), TestCase(.4f, Key.Escape, Key.E)]
    public void A_volume_acts_at_once_and_leaving_asks_whether_to_keep_it(float kept, params Key[] answer)
    {
        float heard = 0;
        SoundSettingController.OnChangesoundSetting += setting => heard = setting.volume;
        Open(Sound);
        Press(Key.A, Key.A, Key.S, Key.D);
        Assert.That((heard, SoundSettingController.currentSetting!.music), Is.EqualTo((.4f, 1f)));
        Hands.Press(Key.Space);                                     // a slip at the same moment is no answer
        Press(Key.Escape);
        Assert.That(Texts, Has.Member("Save the changes?"));
        Press(answer);
        Assert.That((heard, Saved.soundSettingdata.volume), Is.EqualTo((kept, kept)));
        Assert.That(Texts, Has.Member($"{kept * 100:0}").And.No.Member("Yes"));
        Press(Key.Escape);
        Assert.That(Screen.top, Is.SameAs(Screen));
        Assert.That(Selection.Current, Is.SameAs(new SeenInterface().Saying("Sound").Object.parent));
    }

    [Test]
    public void The_keys_drive_the_slider_that_is_lit_and_stop_at_the_last_one()
    {
        Open(Sound);
        Press(Key.S, Key.S, Key.S, Key.S, Key.A);
        Hands.MoveTo(SeenInterface.PlaceOf(new SeenInterface().Saying("Music")));
        game.Run(.1f);
        Press(Key.A, Key.A, Key.W, Key.W, Key.D);
        var set = SoundSettingController.currentSetting!;
        Assert.That((set.volume, set.music, set.sfx, set.environment), Is.EqualTo((.55f, .9f, 1f, .95f)));
    }

    [Test]
    public void A_list_is_no_button_and_still_sounds_once_as_it_opens([Values] bool byPointer)
    {
        Open(Picture);
        GoTo("Resolution");
        Ear.Forget();
        if (byPointer) Click("1920×1080");
        else Press(Key.E);
        Assert.That(Ear.Heard.Where(sound => sound != "Interface/Move"), Has.Exactly(1).Items.And.All.StartsWith("Interface/Open"));
    }

    [Test]
    public void Every_action_in_the_list_of_keys_has_a_name_of_its_own()
    {
        var listed = Keys.Actions.Where(action => !Keys.isIgnorSettingKeys(action));
        var names = listed.Select(action => LocalizationManager.GetText(LocalizationInterface.GetLocIdActionInputName(action.name)));
        Assert.That(names, Is.Unique.And.All.Not.Empty);
    }

    [Test]
    public void The_bar_of_the_keys_follows_the_list_and_moves_it()
    {
        Open(Controls);
        var list = Screen.Page<UIInputOptionsWindow>().Object.GetBelow<ScrollView>()!;
        Assert.That(list.barY!.value, Is.EqualTo(1).Within(.01f));
        Press([.. Enumerable.Repeat(Key.S, 30)]);
        Assert.That(list.barY.value, Is.EqualTo(0).Within(.05f));
        list.barY.value = .5f;
        game.Step();
        Assert.That(list.positionY, Is.EqualTo(.5f).Within(.01f));
    }

    [Test]
    public void A_row_that_the_edge_of_the_list_cuts_does_not_slip_away_under_a_click()
    {
        Open(Controls);
        var page = Screen.Page<UIInputOptionsWindow>();
        var list = page.Object.GetBelow<ScrollView>()!;
        list.barY!.value = .5f;
        game.Run(.1f);
        var view = UiPen.AreaOf(list.view);
        var cut = page.items.Find(item => UiPen.AreaOf(item.Object.rect!) is var row && row.Top < view.Bottom - 3 && row.Bottom > view.Bottom)!;
        Hands.MoveTo(new Vector2(view.Center.X, view.Bottom - 2) * Ui.scale);
        game.Run(.3f);
        Hands.Press(PointerButton.Left);
        game.Run(.3f);
        Press(Key.K);
        Assert.That(KeyOf(cut.getAction!), Is.EqualTo("K"));
    }

    /// <summary>The mouse can light the button of another page while the keys still belong to the rows of the open one.</summary>
    [Test]
    public void Keys_act_on_what_the_mouse_has_lit_beside_the_page_or_come_back_first()
    {
        Open(Sound);
        Point("Language");
        Press(Key.A);
        Assert.That(SoundSettingController.currentSetting!.volume, Is.EqualTo(.5f));
        Press(Key.A, Key.Return);
        Assert.That(Saved.soundSettingdata.volume, Is.EqualTo(.45f));
        Click("Language");
        Press(Key.S);
        Point("Picture");
        Press(Key.Return);
        Assert.That((Screen.top, LocalizationManager.currentLanguage), Is.EqualTo((Screen.Page<UIGraphicWindow>(), GameLanguage.English)));
    }

    [Test]
    public void The_mouse_alone_sets_a_volume_changes_the_page_and_leaves()
    {
        Click("Sound");
        var slider = SeenInterface.PlaceOf(new SeenInterface().Controls.OfType<Slider>().Last().rect);
        Hands.MoveTo(slider - new Vector2(40 * Ui.scale, 0));
        Hands.Hold(PointerButton.Left);
        game.Run(.1f);
        Hands.MoveTo(slider);
        game.Run(.1f);
        Hands.Release(PointerButton.Left);
        game.Step();
        Click("Picture");
        Assert.That(Screen.top, Is.TypeOf<UIVerificationPopup>());
        Click("Yes");
        Click("Picture");
        Assert.That(Screen.top, Is.TypeOf<UIGraphicWindow>());
        Click("1920×1080");
        Click("1280×720");
        Click("Apply");
        Click("Controls");
        Click("Walk up");
        Click("Back");
        Press(Key.K);
        Assert.That(KeyOf(Keys.up), Is.EqualTo("W"), "the wait for a key was given up");
        Click("Back");
        Click("Back");
        Assert.That(Texts, Has.Member("New story"));
        Restart();
        Assert.That(SoundSettingController.currentSetting!.environment, Is.EqualTo(.5f).Within(.02f));
        Assert.That(Display.Current.width, Is.EqualTo(1280));
    }

    [Test]
    public void A_controller_alone_chooses_a_resolution_and_no_takes_all_changes_back()
    {
        const PadControl up = PadControl.DPadUp, down = PadControl.DPadDown, choose = PadControl.Action1, back = PadControl.Action2, no = PadControl.Action3;
        Press(down, down, down, choose);
        string[] shown = [.. Texts];
        GoTo("Resolution", () => Press(down));
        Press(choose, up, back);
        Assert.That((Screen.top is UIGraphicWindow, Display.Current.width), Is.EqualTo((true, 1920)), "Back closes the list only");
        Press(choose, up, up, up, up, down, choose);
        Assert.That(Display.Current.width, Is.EqualTo(1600));
        GoTo("Vertical sync", () => Press(up));
        Press(choose);
        GoTo("Full screen", () => Press(up));
        Press(choose);
        Assert.That((Display.Current.isFullScreen, Display.Current.verticalSync), Is.EqualTo((false, false)));
        Press(back, no);
        Assert.That((Display.Current.width, Display.Current.isFullScreen, Display.Current.verticalSync), Is.EqualTo((1920, true, true)));
        Assert.That(Texts, Is.SupersetOf(shown.Where(text => text is "On" or "Off" or "1920×1080")));
        Press(back, back);
        Assert.That(Texts, Has.Member("New story"));
    }

    [Test]
    public void Full_screen_that_the_desktop_has_ended_comes_back_only_when_it_is_chosen()
    {
        Display.Current.isFullScreen = false;
        Open(Picture);
        GoTo("Vertical sync");
        Press(Key.E);
        Assert.That(Display.Current.isFullScreen, Is.False, "another row brought it back");
        GoTo("Full screen", () => Press(Key.W));
        Press(Key.E);
        Assert.That(Display.Current.isFullScreen, Is.True);
    }

    [Test]
    public void A_stored_resolution_that_the_screen_lacks_gives_way_to_one_it_has()
    {
        Open(Picture);
        Press(Key.Return);
        Display.Current = new FakeDisplay(new(1024, 768, 60), new(1366, 768, 60));
        Restart();
        Assert.That(Display.Current.width, Is.EqualTo(1366));
        Click("Options");
        Open(Picture);
        Assert.That(Texts, Has.Member("1366×768"));
        Press(Key.Escape);
        Assert.That(Screen.top, Is.SameAs(Screen), "showing the page changed nothing");
    }

    [Test]
    public void A_chosen_resolution_is_kept_on_a_screen_that_offers_more_and_while_one_lacks_it()
    {
        Click("Picture");
        Click("1920×1080");
        Click("1600×900");
        Click("Apply");
        Display.Current = new FakeDisplay(new(1024, 768, 60), new(1366, 768, 60));
        Restart();
        Click("Options");
        Click("Picture");
        Click("Vertical sync");
        Click("Apply");
        Display.Current = new FakeDisplay(new(640, 480, 60), new(800, 600, 60), new(1600, 900, 60), new(1600, 1200, 60), new(2560, 1440, 60));
        Restart();
        Assert.That((Display.Current.width, Display.Current.height), Is.EqualTo((1600, 900)));
    }

    [Test]
    public void The_mouse_alone_reaches_the_first_of_many_resolutions()
    {
        Display.Current = new FakeDisplay([.. Enumerable.Range(1, 20).Select(step => new ScreenMode(640 + 64 * step, 360 + 36 * step, 60))]);
        Restart();
        Click("Options");
        Click("Picture");
        Click("1920×1080");
        var bar = UiPen.AreaOf(Screen.Page<UIGraphicWindow>().resolutions.Object.GetBelow<ScrollBar>()!.Get<Slider>()!.rect);
        Hands.MoveTo(new Vector2(bar.Center.X, bar.Top + 2) * Ui.scale);
        Hands.Press(PointerButton.Left);
        game.Run(.1f);
        Click("704×396");
        Assert.That(Display.Current.width, Is.EqualTo(704));
    }

    [TestCase(General, .6f, Key.E, Key.D, Key.D, Key.Escape)]
    [TestCase(Picture, .6f, Key.E, Key.D, Key.D, Key.Return)]
    [TestCase(Picture, .5f, Key.E, Key.D, Key.Escape, Key.Escape, Key.Space)]
    public void The_brightness_that_is_seen_is_the_one_after_a_restart(int page, float wanted, params Key[] keys)
    {
        Open(page);
        GoTo("Brightness");
        Press(keys);
        Assert.That(Lighting.brightness, Is.EqualTo(wanted));
        Restart();
        Assert.That(Lighting.brightness, Is.EqualTo(wanted));
    }

    [Test]
    public void The_page_of_the_screen_still_asks_after_the_brightness_was_applied([Values(Key.Return, Key.Escape)] Key close)
    {
        Open(Picture);
        GoTo("Brightness");
        Press(Key.E, Key.D, close, Key.Escape);
        Assert.That(Texts, Has.Member("Save the changes?"));
    }

    [Test]
    public void A_key_taken_from_another_action_holds_the_page_until_that_one_has_a_key_again()
    {
        Open(Controls);
        Press(Key.E, Key.D);
        Assert.That(Texts, Has.Member("Empty"));
        Press(Key.Escape);
        Assert.That(Texts, Has.Some.StartsWith("An action has no key."));
        Assert.That(Saved.keyBindings, Is.Null.Or.Empty);
        Press(Key.E);
        game.Run(.1f);
        Assert.That(Selection.Current!.Get<OptionInputItem>()!.getAction, Is.SameAs(Keys.right));
        Press(Key.E, Key.Escape, Key.E, Key.P, Key.Escape);
        Assert.That(Screen.top, Is.SameAs(Screen));
        Restart();
        Assert.That((KeyOf(Keys.up), KeyOf(Keys.right)), Is.EqualTo(("D", "P")));

        Click("Options");
        Open(Controls);
        Press(Key.Space, Key.Escape);
        Restart();
        Assert.That((KeyOf(Keys.up), KeyOf(Keys.right)), Is.EqualTo(("W", "D")), "the reset is saved too");
    }

    [Test]
    public void Undo_brings_back_the_saved_keys_after_a_reset([Values] bool byPointer)
    {
        Open(Controls);
        Press(Key.E, Key.K, Key.Return, Key.Space);
        Assert.That(KeyOf(Keys.up), Is.EqualTo("W"));
        if (byPointer) Click("Undo");
        else Press(Key.A, Key.E);
        Press(Key.Escape);
        Assert.That((Screen.top == Screen, KeyOf(Keys.up)), Is.EqualTo((true, "K")));
        Restart();
        Assert.That(KeyOf(Keys.up), Is.EqualTo("K"));
    }

    [Test]
    public void The_advice_on_the_rings_names_the_button_that_keeps_them()
    {
        foreach (var language in LocalizationDatabaseBase.Languages)
        {
            LocalizationManager.ChangeLanguage(language);
            Assert.That(LocalizationManager.GetText(1451), Does.Contain(LocalizationManager.GetText(OptionWidgets.ApplyText)));
        }
    }

    [Test]
    public void No_key_that_is_bound_takes_choosing_or_going_back_from_the_menus([Values(Key.E, Key.Return, Key.Space, Key.S, Key.DownArrow)] Key key)
    {
        Open(Controls);
        Press(Key.E, key);
        Assert.That(Keys.up.Bindings, Has.Member(new KeyBinding(key)));
        Assert.That(Selection.Current!.Get<OptionInputItem>()!.getAction, Is.SameAs(Keys.up), "the key was taken, and did nothing else");
        Press(Key.S, Key.E);
        Assert.That(Texts, Has.Member("Press the new key."));
        Press(Key.Escape, Key.Space, Key.Escape, Key.Escape);
        Assert.That(Texts, Has.Member("New story"));
    }

    [Test]
    public void A_controller_leaves_the_keys_even_when_one_is_missing_and_sees_its_own_layout()
    {
        Open(Controls);
        Press(Key.E, Key.D);
        Press(PadControl.Action2);
        Assert.That((Screen.top == Screen, KeyOf(Keys.up), KeyOf(Keys.right)), Is.EqualTo((true, "W", "D")));
        Press(PadControl.Action1);
        Assert.That(Texts, Has.Member("Belt").And.No.Member("Walk up"));
    }

    [Test]
    public void Back_closes_the_layout_before_its_page()
    {
        Open(General);
        Press(Key.S, Key.E);
        Assert.That(Texts, Has.Member("Belt"));
        Press(Key.Escape);
        Assert.That(Texts, Has.No.Member("Belt").And.Member("Button layout"));
    }

    [Test]
    public void A_language_is_there_at_once_and_after_a_restart()
    {
        Open(Language);
        Press(Key.S, Key.S, Key.Return);
        Assert.That(Texts, Has.Member("Einstellungen").And.Member("Zurück"));
        Restart();
        Assert.That(LocalizationManager.currentLanguage, Is.EqualTo(GameLanguage.German));
    }

    [TestCase(true, Key.A, Key.Return), TestCase(true, Key.A, Key.E)]
    [TestCase(false, Key.E), TestCase(false, Key.Return), TestCase(false, Key.A, Key.Space), TestCase(false, Key.Escape)]
    public void Yes_to_the_reset_erases_story_heroes_and_flags_and_keeps_the_settings(bool isErased, params Key[] answer)
    {
        var profile = UserProfileController.profile!;
        profile.story = StoryBuilder.GetNewStory(new() { hero = HeroType.Detective });
        profile.globalHeroProgress.UnlockAll();
        profile.setting.soundSettingdata.music = .25f;
        GameAchievemntsController.data.SetIntValue("seen", 1);
        GameAchievemntsController.SaveData();
        Game.SaveGame();
        Restart();
        Click("Options");
        Open(ResetProgress);
        Press(answer);
        game.Run(1);
        if (!isErased)
        {
            Assert.That(Screen.top, Is.SameAs(Screen));
            Press(Key.Escape);
        }
        Assert.That(Texts, Has.Member("New story"));
        Assert.That(Texts.Contains("Continue"), Is.EqualTo(!isErased));
        Assert.That(SaveSystem.GetUserProfile().globalHeroProgress.gameAchievements?.GetIntValue("seen") == 1, Is.EqualTo(!isErased));
        Assert.That(SaveSystem.GetUserProfile().globalHeroProgress.GetHeroesProgress(HeroType.Witch)!.isUnlock, Is.EqualTo(!isErased));
        Assert.That(Saved.soundSettingdata.music, Is.EqualTo(.25f));
    }

    [TestCase(Sound, "Volume", Key.A), TestCase(Sound, "Volume", Key.A, Key.Escape)]
    [TestCase(Controls, "Walk up", Key.E), TestCase(Controls, "Walk up", Key.E, Key.D, Key.Return)]
    [TestCase(Picture, "Brightness", Key.E, Key.A), TestCase(Picture, "Resolution", Key.E)]
    public void Hidden_from_outside_the_options_drop_their_changes_and_all_their_keys(int page, string row, params Key[] keys)
    {
        Open(page);
        GoTo(row);
        Press(keys);
        MainMenuManager.Instance!.HideAllElements();
        Press(Key.K);
        Assert.That(GlobalInputManager.getInterfaceActions!.ListenerCount, Is.Zero);
        Assert.That((SoundSettingController.currentSetting!.volume, Lighting.brightness, KeyOf(Keys.up)), Is.EqualTo((.5f, .5f, "W")));
    }

    [Test]
    public void From_the_pause_a_key_and_a_language_are_changed_while_the_game_stands_still()
    {
        TestGame.BeginStory();
        game.AwaitPlay();
        game.Run(.5f);
        Press(Key.Escape, Key.S, Key.E);
        Assert.That(Texts, Has.Member("Language").And.No.Member("Reset progress"));
        Press(Key.S, Key.E, Key.E, Key.K, Key.Escape, Key.S, Key.S, Key.S, Key.E, Key.S, Key.S, Key.E, Key.Escape, Key.Escape);
        game.Run(.2f);
        Assert.That(Clock.scale, Is.Zero);
        Assert.That(Selection.Current, Is.SameAs(new SeenInterface().Saying("Einstellungen").Object.parent));
        Assert.That(Texts, Has.Member("Hauptmenü").And.Member("Prolog"));
        Press(Key.Escape);
        game.AwaitPlay();
        float height = game.Hero.Object.position.Y;
        Hands.Hold(Key.K);
        game.Run(.3f);
        Assert.That(game.Hero.Object.position.Y, Is.GreaterThan(height));
        Assert.That(GlobalInputManager.getInterfaceActions!.ListenerCount, Is.Zero);
    }

    private static string KeyOf(InputAction action) => InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, action);

    private void Open(int page) => Press([.. Enumerable.Repeat(Key.S, page), Key.E]);

    /// <summary>Steps through the rows until the one with these words is lit, wherever it stands.</summary>
    /// <param name="step">By default the key that goes down.</param>
    private void GoTo(string row, Action? step = null)
    {
        const int mostRows = 20;
        float wanted = SeenInterface.PlaceOf(new SeenInterface().Saying(row)).Y;
        bool IsLit() => MathF.Abs(SeenInterface.PlaceOf(Selection.Current!.Get<UiRect>()!).Y - wanted) < OptionWidgets.RowHeight * Ui.scale / 2;
        for (int i = 0; i < mostRows && !IsLit(); i++) (step ?? (() => Press(Key.S)))();
        Assert.That(IsLit(), $"no way leads to {row}");
    }

    private void Restart()
    {
        game.Restart();
        game.Run(1);
    }

    private void Press(params Key[] keys)
    {
        foreach (var key in keys) game.Press(key);
    }

    private void Press(params PadControl[] controls)
    {
        foreach (var control in controls)
        {
            game.Look();
            Hands.Press(control);
            game.Run(2 * TestGame.Frame);
        }
    }

    private void Point(string words)
    {
        Hands.MoveTo(SeenInterface.PlaceOf(new SeenInterface().Saying(words)));
        game.Step();
    }

    private void Click(string words)
    {
        Point(words);
        Hands.Press(PointerButton.Left);
        game.Run(2 * TestGame.Frame);
        game.Look();
    }

    private sealed class FakeDisplay(params ScreenMode[] offered) : IDisplay
    {
        private Point size;

        public int width => size.X;
        public int height => size.Y;
        public float dotsPerInch => 96;
        public bool isFullScreen { get; set; }
        public bool verticalSync { get; set; }
        public int frameLimit { get; set; }
        public IReadOnlyList<ScreenMode> modes => offered;

        public void SetSize(int width, int height, bool fullScreen)
        {
            size = new(width, height);
            isFullScreen = fullScreen;
        }
    }
}
