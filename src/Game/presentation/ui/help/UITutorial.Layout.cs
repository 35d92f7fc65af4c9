using Localization;

/// <summary>Tabs on a sheet of paper: the hero stands at the left, the lines of a page at the right.</summary>
public sealed partial class UITutorial
{
    [TextId] private const int LampText = 9011;

    // pixels on the paper
    private const int Width = 540, Height = 270, TabHeight = 18, Edge = Theme.WindowPadding, FigureX = 72, FigureFoot = 186;
    private const int PageLeft = 136, PageWidth = Width - PageLeft - 20, LinesTop = 42, LineGap = 4, KeysWidth = 60, KeysGap = 10;
    private const int RuleTop = 230, FootTop = 238, ArrowWidth = 24, CloseWidth = 84, LampSize = 13, LampGap = 8, LampWidth = 230;

    public static SceneObject Build(HeroType hero, HelpPage[] pages)
    {
        var root = new SceneObject("Help of the " + hero);
        root.Add<Canvas>().rect.Span();
        var help = root.Add<UITutorial>();
        help.selectionGroup = root.Add<UISelectionInputGroup>(group => group.isInputNumberKey = true);
        help.selectionGroup.OnSelectItem += _ => help.selectionGroup.ClickOnCurrentItem();
        help.input = new(help.selectionGroup,
            MenuKey.Back(Close, help.closeButtonDescription), MenuKey.Use(Close), MenuKey.Toggle(help.ChangeDisableTutor, help.switchDescription));

        var paper = Widgets.Paper(root, -Width / 2, (TabHeight - Height - Theme.HintsHeight) / 2, Width, Height, Spot.Middle);
        Widgets.Mark(paper, $"Figures/{hero}", FigureX, FigureFoot);
        foreach (var page in pages) help.AddPage(paper, page, hero);
        help.selectionGroup.InitSelectGroup([.. help.states.Select(state => state.indexStateIco)]);
        help.AddFoot(paper);
        return root;
    }

    /// <summary>The language may have changed since the tabs were made.</summary>
    private void PlaceTabs()
    {
        const int Room = 20, Gap = 2;
        float left = Edge;
        foreach (var (_, tab) in states)
        {
            int width = Fonts.WidthOf(Widgets.LabelOf(tab).text) + Room;
            float height = tab.rect.height / Ui.UnitsPerPixel;
            tab.Object.parent!.Get<UiRect>()!.Put(left, 0, width, 0);
            tab.rect.Put(0, -height, width, height);
            left += width + Gap;
        }
    }

    private void AddPage(SceneObject paper, HelpPage page, HeroType hero)
    {
        int index = states.Count;
        var tab = Widgets.Tab(paper.Element("Tab", _ => { }), 0, 0, "", input.WhileOpen(() => ShowState(index)))
            .Says(() => $"{index + 1}  {LocalizationManager.GetText(page.Title)}");
        tab.isSelectedByPointing = false;

        var view = paper.Element("Page", rect => rect.Span());
        Widgets.Headline(view, PageLeft, Edge - 2, PageWidth, "", onPaper: true).Says(page.Title).BestFit();
        var lines = view.Element<VerticalGroup>("Lines", column =>
        {
            column.rect.Put(PageLeft, LinesTop, PageWidth, RuleTop - LineGap - LinesTop);
            column.align = Spot.UpperLeft;
            column.sizeAcross = ChildSize.Full;
            column.gap = LineGap * Ui.UnitsPerPixel;
        }).Object;
        foreach (var line in page.Lines) AddLine(lines, line, hero);
        states.Add(new(view, tab));
    }

    private static void AddLine(SceneObject lines, HelpLine line, HeroType hero) => lines.Element<HorizontalGroup>("Line", row =>
    {
        row.gap = KeysGap * Ui.UnitsPerPixel;
        row.Object.Element<HorizontalGroup>("Signs", signs =>
        {
            signs.align = Spot.UpperRight;
            signs.Object.Add<LayoutWish>(wish => wish.width = KeysWidth * Ui.UnitsPerPixel);
            if (line.Picture != null) signs.Object.Element<Image>("Picture", image => image.sprite = line.Picture);
            if (line.Keys.Length > 0) HelpLineSigns.Add(signs.Object, line.Keys, hero);
        });
        row.Object.Element<TextView>("Text", text =>
        {
            text.color = Theme.Written;
            text.Object.Add<LayoutWish>(wish => wish.width = (PageWidth - KeysWidth - KeysGap) * Ui.UnitsPerPixel);
            row.Object.Add(new UITouchModeCheker
            {
                OnTouchActive = () => Say(line.TouchText ?? line.Text, isCentred: true),
                OnTouchDisable = () => Say(line.Text, isCentred: line.Picture != null),
            });

            void Say(int words, bool isCentred)
            {
                if (line.Compose != null) text.Says(line.Compose);
                else text.Says(words);
                row.align = isCentred ? Spot.Left : Spot.UpperLeft;     // a picture is higher than a line
            }
        });
    });

    private void AddFoot(SceneObject paper)
    {
        Widgets.Rule(paper, Edge, RuleTop, Width - 2 * Edge, onPaper: true);
        var lamp = paper.Element<Button>("Switch", button =>
        {
            button.rect.Put(PageLeft, FootTop + 3, LampWidth, LampSize);
            button.isSelectedByPointing = false;
            button.Object.Add<Image>(image => image.color = Color.Transparent);
            button.Object.Add<UIButtonSoundHelper>(sound => sound.soundType = Sounds.UISoundClipType.Check);
            button.Clicked += input.WhileOpen(ChangeDisableTutor);
        }).Object;
        Widgets.Mark(lamp, "Ui/Lamp_On", LampSize / 2, LampSize / 2);
        toggleImage = Widgets.Mark(lamp, "Ui/Lamp_Off", LampSize / 2, LampSize / 2);
        Widgets.Writing(lamp, LampSize + LampGap, 0, LampWidth, "").Says(LampText);

        AddButton(FigureX - ArrowWidth - 2, ArrowWidth, "←", PressLeft);
        AddButton(FigureX + 2, ArrowWidth, "→", PressRight);
        AddButton(Width - Edge - CloseWidth, CloseWidth, "", CloseWindow).Says(ItemWindows.CloseText);

        Button AddButton(int x, int width, string text, Action clicked)
        {
            var button = Widgets.Button(paper, x, FootTop, width, text, input.WhileOpen(clicked));
            button.isSelectedByPointing = false;
            return button;
        }
    }
}
