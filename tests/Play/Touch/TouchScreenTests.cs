using Localization;

/// <summary>Every screen as a finger meets it.</summary>
public sealed class TouchScreenTests
{
    private static IEnumerable<string> Screens()
    {
        Marked.Include(typeof(Game).Assembly);
        return ScreenSample.All().Select(sample => sample.name);
    }

    [TestCaseSource(nameof(Screens))]
    public void A_finger_hits_every_control_and_finds_a_way_on(string screen)
    {
        using var game = Open(new() { screen = screen, language = GameLanguage.German });
        var seen = new SeenInterface();
        Assert.That(seen.TextFaults().Concat(seen.PointerFaults()), Is.Empty);
        Assert.That(seen.Controls.Count > 0 || LoadingScreen.IsShown, "there is nothing to tap");
    }

    [Test]
    public void The_help_shows_rings_and_speaks_of_no_mouse([Values(HeroType.Professor, HeroType.Thief, HeroType.Ghoul)] HeroType hero)
    {
        using var game = Open(new() { screen = "Help/Fighting", hero = hero.ToString() });
        Assert.That(new SeenInterface().Texts, Has.Some.Contains("thumb").And.None.Contains("mouse"));
        var help = World.Find<UITutorial>()!;
        foreach (var language in LocalizationDatabaseBase.Languages)
        {
            LocalizationManager.ChangeLanguage(language);
            for (int page = 0; page < help.states.Count; page++)
            {
                help.ShowState(page);
                game.Step();
                Assert.That(new SeenInterface().TextFaults(), Is.Empty, $"{language}, page {page}");
                Assert.That(help.Object.GetAllBelow<KeyCap>(), Is.Empty);
            }
        }
    }

    private static TestGame Open(StartOptions options)
    {
        var game = new TestGame(options with { touch = true });
        game.RunUntil(() => ScreenSample.isAskedOpen, within: 15);
        game.Run(1);
        return game;
    }
}
