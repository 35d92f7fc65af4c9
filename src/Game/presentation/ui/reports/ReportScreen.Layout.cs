/// <summary>Where the parts of a report stand.</summary>
public abstract partial class ReportScreen
{
    // Pixels
    protected const int PaperWidth = 292, PaperHeight = 218;
    private const int Width = 488, Margin = 24, TextWidth = 242, HeadWidth = 178, PhotoLeft = 210, PhotoSize = 56;
    private const int ChapterTop = 20, NameTop = 31, LineTop = 59, RuleTop = 110, ZoneTop = 119, FactsTop = 140;
    private const int PanelWidth = 176, ButtonGap = 4, ButtonWidth = PanelWidth - 2 * Theme.WindowPadding;

    /// <summary>Units that each button adds to the panel's height.</summary>
    private static float addSizeToPanel => (ButtonHeight + ButtonGap) * Ui.UnitsPerPixel;

    private static int ButtonHeight => Devices.isTouch ? Theme.FingerSize : Theme.ButtonHeight;

    protected SceneObject paper = null!;
    protected UISelectionInputGroup buttonsGroup = null!;
    protected UiRect pouseButtonPanel = null!;
    protected Image heroPortret = null!;

    private TextView chapterView = null!, heroNameview = null!, zoneName = null!;
    private FactLines zoneInfo = null!;
    private SceneObject column = null!;
    private Button returnToSaveRoom = null!;
    private Question windowAnswer = null!;

    /// <summary>Builds the paper and the empty panel. Return presses the selected button, as Use does.</summary>
    protected void Furnish(params MenuKey[] keys)
    {
        buttonsGroup = Object.Add<UISelectionInputGroup>(group => group.isE = true);
        input = new(buttonsGroup, [MenuKey.Choose(buttonsGroup), .. keys]);
        var window = Object.Element("Report", rect => rect.Put(-Width / 2, -(PaperHeight + Theme.HintsHeight + 1) / 2, Width, PaperHeight, Spot.Middle));
        MakePaper(window);
        MakePanel(window);
        windowAnswer = Question.Make(Object, isBackNo: false);
    }

    /// <summary>The line below the hero's name.</summary>
    protected TextView AddLine(Color color) => Widgets.Writing(paper, Margin, LineTop, HeadWidth, "", color);

    /// <summary>Buttons stand in the order in which they are added.</summary>
    protected Button AddButton(int textId, Action act, bool isShown = true)
    {
        var button = Widgets.Button(column, 0, 0, ButtonWidth, "", input.WhileOpen(act)).Says(textId);
        if (Devices.isTouch) button.Object.Add<LayoutWish>(wish => wish.height = ButtonHeight * Ui.UnitsPerPixel);
        buttonsGroup.buttons.Add(button.Object);
        button.Object.SetActive(false);
        if (isShown) ShowButton(button);
        return button;
    }

    protected void AddStationButton() => returnToSaveRoom = AddButton(ToStationText, ReturnToSaveRoom, isShown: false);

    protected void ShowButton(Button button)
    {
        if (button.Object.isActive) return;
        button.Object.SetActive(true);
        pouseButtonPanel.extraSize += new Vector2(0, addSizeToPanel);
    }

    private void MakePaper(SceneObject window)
    {
        paper = Widgets.Paper(window, 0, 0, PaperWidth, PaperHeight);
        heroPortret = Widgets.Picture(paper, "", PhotoLeft, Margin, PhotoSize, PhotoSize);
        Widgets.Mark(heroPortret.Object, "Ui/Clip", 0, 0, Spot.Upper);
        chapterView = Widgets.Writing(paper, Margin, ChapterTop, HeadWidth, "", Theme.Faded);
        heroNameview = Widgets.Headline(paper, Margin, NameTop, HeadWidth, "", onPaper: true).BestFit();
        Widgets.Rule(paper, Margin, RuleTop, TextWidth, onPaper: true);
        zoneName = Widgets.Writing(paper, Margin, ZoneTop, TextWidth, "", Theme.Name);
        zoneInfo = FactLines.Make(paper, Margin, FactsTop, TextWidth);
    }

    private void MakePanel(SceneObject window)
    {
        const int emptyHeight = 2 * Theme.WindowPadding - ButtonGap;
        var panel = Widgets.Deep(window, -PanelWidth, -emptyHeight / 2, PanelWidth, emptyHeight, Spot.Right);
        pouseButtonPanel = panel.Get<UiRect>()!;
        column = panel.Element<VerticalGroup>("Buttons", buttons =>
        {
            buttons.rect.Span(Theme.WindowPadding, Theme.WindowPadding, Theme.WindowPadding, Theme.WindowPadding);
            buttons.gap = ButtonGap * Ui.UnitsPerPixel;
            buttons.sizeAcross = ChildSize.Full;
        }).Object;
    }
}
