/// <summary>Logos, intro and credits: whenever they end and whatever is held, a menu follows that reacts.</summary>
public sealed class OpeningTests
{
    private static List<string> Shown => [.. new SeenInterface().Texts];

    private static bool IsInMenu => MainMenuManager.Instance is { exists: true } && Shown.Contains("New story");

    /// <summary>The menu is uncovered, has the harbour behind it, and its keys open the options.</summary>
    internal static void AssertMenuReacts(TestGame game)
    {
        game.RunUntil(() => IsInMenu, within: 2);
        game.Run(3);
        Assert.That((IsInMenu, UIFade.Instance.fadeView.color.A, World.Find<HarbourView>()!.Get<Canvas>()!.enabled), Is.EqualTo((true, 0, true)));
        Assert.That(Shown, Does.Not.Contain("Back"));
        Selection.Select(new SeenInterface().Saying("Options").Object.parent!);
        game.Press(Key.E);
        Assert.That(Shown, Does.Contain("Language"));
    }

    [Test]
    public void Left_alone_the_opening_shows_everything_in_order_and_only_once()
    {
        using var game = Start();
        var intro = World.Find<UIIntroScreen>()!;
        List<string> seen = [];
        Assert.That(World.Find<HarbourView>()!.Get<Canvas>()!.enabled, Is.False, "the first picture draws no harbour");
        for (int i = 0; i < 160 && !IsInMenu; i++)
        {
            game.Run(.25f);
            seen.AddRange(Shown.Concat(new SeenInterface().Pictures).Except(seen).ToList());
            if (!seen.Contains("Five gods see to that.")) Assert.That(intro.bosses.Max(boss => boss.color.A), Is.LessThan(5));
        }
        string[] order = ["The Lullmouth Courier", "One bar", "Lullmouth, 1926", "Back", "Five gods", "They are", "Lately", "Five people", "Title/What Sleeps"];
        Assert.That(order.Select(start => seen.FindIndex(text => text.StartsWith(start, StringComparison.Ordinal))), Is.Ordered.And.All.Not.Negative);
        Assert.That(intro.bosses.Select(boss => boss.color), Is.All.EqualTo(Color.White));
        string[] songs = ["Music/Overture", "Music/OvertureComet", "Music/OvertureTitle", "Music/Menu"];
        Assert.That(Ear.Heard.Where(name => name.StartsWith("Music/", StringComparison.Ordinal)), Is.EqualTo(songs));
        Assert.That(Ear.Songs, Is.EqualTo(songs[^1..]), "nothing rings over the menu's song");
        SceneLoader.LoadMainMenu();
        game.Run(.1f);
        AssertMenuReacts(game);
    }

    /// <summary>However late frames come, each sentence is read while it is said, and the band's parts begin with their pictures.</summary>
    [TestCase(TestGame.Frame), TestCase(.11f)]
    public void Voice_and_band_keep_time_with_the_pictures(float frame)
    {
        using var game = Start();
        float said = Until(() => Ear.Heard.Contains("World/Teller"));
        string[] sentences = ["Lullmouth", "Five gods", "They are", "Lately", "Five people"];
        foreach (var (i, start) in sentences.Index())
        {
            float read = Until(() => Shown.Exists(text => text.StartsWith(start, StringComparison.Ordinal)));
            Assert.That(read - said, Is.EqualTo(4.5f * i).Within(2 * frame), start);
            Assert.That(Ear.Heard.Contains("Music/OvertureComet"), Is.EqualTo(start == sentences[^1]));
        }
        float title = Until(() => Ear.Heard.Contains("Music/OvertureTitle"));
        Assert.That(World.Find<UIIntroScreen>()!.isShow && new SeenInterface().Pictures.Any(name => name.StartsWith("Title/", StringComparison.Ordinal)));
        Assert.That(title - said, Is.EqualTo(4 * 4.5f + 11.25f).Within(6 * frame));

        float Until(Func<bool> isSo)
        {
            for (int left = (int)(20 / frame); left > 0 && !isSo(); left--) World.Step(frame);
            return Clock.realNow;
        }
    }

    [Test]
    public void Music_turned_off_silences_the_band_and_not_the_voice()
    {
        using var game = Start();
        game.Run(1);
        Options.SoundSettingController.currentSetting!.music = 0;
        Options.SoundSettingController.AppendCurrentSetting();
        game.Run(7);
        Assert.That(Ear.Sounding.Where(voice => voice.settings.gain > .001f).Select(voice => voice.clip.name),
            Is.EquivalentTo(new[] { "Ambience/Quay", "World/Teller" }));
    }

    /// <summary>The times lie in the drift, the rise, the closing fade and the title.</summary>
    [Test]
    public void A_skip_at_any_time_of_the_intro_ends_in_the_menu([Values(5.5f, 9, 26, 34, 35.5f, 37, 38.5f)] float second, [Values] bool byKeys)
    {
        using var game = Start();
        game.Run(second);
        if (byKeys) Array.ForEach([Key.Escape, Key.Space], Hands.Hold);
        else Hands.Hold(PointerButton.Left);
        game.Run(.2f);
        Assert.That(Ear.Sounding.Select(voice => voice.clip.name), Is.EqualTo(new[] { "Ambience/Quay" }), "only the sea goes on");
        AssertMenuReacts(game);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { "Music/Menu" }));
    }

    /// <summary>The times lie in each logo and each fade between them.</summary>
    [Test]
    public void Logos_run_to_their_end([Values(0, 1, 2.2f, 2.47f, 4.8f)] float second, [Values] bool byKeys)
    {
        using var game = Start();
        game.Run(second);
        if (byKeys) Array.ForEach([Key.Escape, Key.Space], Hands.Press);
        else Hands.Press(PointerButton.Left);
        game.Run(5.5f - second);
        Assert.That(World.Find<UIIntroScreen>()!.isShow);
    }

    [Test]
    public void An_intro_with_one_subtitle_and_no_logo_still_ends()
    {
        using var game = Start();
        World.Find<UIStartGameScreen>()!.logos.RemoveRange(1, 2);
        World.Find<UIIntroScreen>()!.subtitles.RemoveRange(1, 4);
        game.RunUntil(() => IsInMenu, within: 16);
    }

    [Test]
    public void The_band_plays_its_parts_and_the_credits_end_with_the_song()
    {
        using var game = OpenCredits(out var credits);
        (int, string)[] parts = [(10, "Bass Piano"), (20, "Celesta Bass Clarinet Piano Cello"), (50, "Choir Bass Clarinet Piano Cello"), (23, "Box")];
        foreach (var (wait, players) in parts)
        {
            game.Run(wait);
            Assert.That(Names(player => player.animator.clip == "Play"), Is.EqualTo(players));
            Assert.That(Names(player => player.image.color != Color.Transparent), Is.EqualTo(players));
        }
        game.Run(6);
        Assert.That(credits.exists);
        game.Run(2);
        AssertMenuReacts(game);

        string Names(Func<MusicianProperty, bool> which) =>
            string.Join(' ', credits.musicians.Where(which).Select(player => player.image.sprite.Split('/', ' ')[1]));
    }

    [TestCase(0), TestCase(109.8f)]
    public void Back_leaves_the_credits_once_though_it_is_held(float second)
    {
        using var game = OpenCredits(out _);
        int loads = 0;
        SceneLoader.OnStartChangeScene += () => loads++;
        game.Run(second);
        game.Look();
        Hands.Hold(Key.Escape);
        AssertMenuReacts(game);
        Assert.That(loads, Is.EqualTo(1));
    }

    private static TestGame Start() => new(new() { language = Localization.GameLanguage.English }, withIntro: true);

    private static TestGame OpenCredits(out UICreditsScreen credits)
    {
        var game = new TestGame(new() { language = Localization.GameLanguage.English });
        game.Run(1);
        Selection.Select(new SeenInterface().Saying("Credits").Object.parent!);
        game.Press(Key.E);
        game.RunUntil(() => World.Find<UICreditsScreen>() != null, within: 1);
        credits = World.Find<UICreditsScreen>()!;
        game.Step();
        return game;
    }
}
