using Localization;

/// <summary>What fits a box to its content or a text to its box, and the question of the options.</summary>
public sealed class LayoutHelperTests : StageTests
{
    private SceneObject window = null!;

    [SetUp]
    public void OpenWindow()
    {
        game.State.DisableInput();
        window = Widgets.Screen("Window", game.Screens.Object).Object;
    }

    [TestCase(160, 260), TestCase(80, 200)]
    public void An_elastic_frame_grows_with_its_content_and_never_shrinks(float content, float frame)
    {
        var outer = window.Element("Frame", rect => rect.size = new(50, 200));
        var inner = outer.Element("Content", rect => rect.size = new(50, 100)).Get<UiRect>()!;
        var elastic = UIElasticWindow.Around(outer, inner);
        inner.height = content;
        game.Step();
        elastic.CheckResiza();
        Assert.That(elastic.window.size, Is.EqualTo(new Vector2(50, frame)));
    }

    [Test]
    public void Double_clicks_count_real_time_from_the_first_click()
    {
        game.State.SetPause(true);
        var button = window.Add<UIDoubleClickButton>();
        int doubles = 0;
        button.OnDoubleClick += () => doubles++;
        foreach (float wait in new[] { .1f, .1f, .3f, 1, 1 })
        {
            button.OnClick();
            game.Run(wait);
        }
        Assert.That(doubles, Is.EqualTo(2));
    }

    [TestCase("Tide", 3), TestCase("The Drowned", 2), TestCase("The Drowned Quarter in the dead of night", 1)]
    public void A_best_fit_text_takes_the_largest_size_that_fits_except_in_Chinese(string words, int size)
    {
        var text = Widgets.Headline(window, 0, 0, 130, words);
        text.textSize = 3;
        text.BestFit().Object.Add<UIChinaSizeTextHelper>(helper => helper.size = 2);
        Assert.That(text.shownSize, Is.EqualTo(size));
        if (!Fonts.hasSigns) return;
        LocalizationManager.ChangeLanguage(GameLanguage.Chinese);
        Assert.That(text.shownSize, Is.EqualTo(2));
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        Assert.That(text.shownSize, Is.EqualTo(size));
    }

    [Test]
    public void The_check_of_all_screens_sees_spilled_texts_and_covered_buttons()
    {
        var paper = Widgets.Paper(window, 100, 100, 100, 30);
        Widgets.Writing(paper, 4, 4, 90, "Far too many words for so small a piece of paper as this one");
        Widgets.Writing(paper, 4, 6, 90, "Second");
        Widgets.Text(window, 630, 100, 100, "Beyond");
        Widgets.Button(window, 300, 100, 100, "Below");
        Widgets.Deep(window, 290, 90, 120, 40);
        game.Run(.1f);
        var seen = new SeenInterface();
        Assert.That(seen.TextFaults().ToList(), Has.One.Contains("its box").And.One.Contains("runs into").And.One.Contains("the picture"));
        Assert.That(seen.PointerFaults().ToList(), Has.One.Contains("misses"));
    }
}
