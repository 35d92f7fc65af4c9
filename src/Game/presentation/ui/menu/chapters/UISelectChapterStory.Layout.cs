/// <summary>Where the parts of the list of chapters stand.</summary>
public sealed partial class UISelectChapterStory
{
    [TextId] public const int BeginText = 1140;
    [TextId] private const int TitleText = 1141;

    // Pixels
    private const int Width = 560, Height = 304, ListLeft = 16, ListWidth = 190, ListHeight = 244, WellEdge = 2;
    private const int PhotoLeft = 226, PhotoWidth = 308, PhotoHeight = 112;
    private const int PaperLeft = 222, PaperTop = 162, PaperWidth = 316, PaperHeight = 100, NameTop = 6, TextTop = 34;
    private const int BeginLeft = 392, BeginTop = 268, BeginWidth = 146, HeroNameTop = 271;

    private readonly Template chapterItem = Template.Get(UIChapterStoryItem.Path);
    private UISelectionInputGroup seletionGroup = null!;
    private UIResizeElementOfContent parentChapters = null!;
    private TextView nameZone = null!, descriptionZone = null!;
    private Image zoneImage = null!;

    public static UISelectChapterStory Make(SceneObject parent)
    {
        var own = Widgets.WindowScreen(Element, parent, deafTime: UIFade.TransitionTime).Object;
        var list = own.Add<UISelectChapterStory>();
        list.seletionGroup = own.Add<UISelectionInputGroup>();
        list.seletionGroup.OnSelectItem += list.FollowKeys;
        list.input = new(
            list.seletionGroup,
            MenuKey.Use(list.Play, list.selectButtonDescription),
            MenuKey.Apply(list.Play),
            MenuKey.Back(list.CloseWindow, list.closeButtonDescription));
        list.Furnish(Widgets.TitledWindow(own, Width, Height, TitleText));
        return list;
    }

    private void Furnish(SceneObject window)
    {
        const int edge = Theme.WindowPadding, room = PaperWidth - 2 * edge;
        parentChapters = Widgets.Well(window, ListLeft, Theme.TitleHeight, ListWidth, ListHeight).Element<UIResizeElementOfContent>("Chapters", column =>
        {
            column.rect.pivot = Spot.Upper;
            column.rect.Put(WellEdge, WellEdge, ListWidth - 2 * WellEdge, 0);
            column.sizeAcross = ChildSize.Full;
        });
        zoneImage = Widgets.Picture(window, "", PhotoLeft, Theme.TitleHeight, PhotoWidth, PhotoHeight);
        var paper = Widgets.Paper(window, PaperLeft, PaperTop, PaperWidth, PaperHeight);
        nameZone = Widgets.Headline(paper, edge, NameTop, room, "", onPaper: true).BestFit();
        descriptionZone = Widgets.Passage(paper, edge, TextTop, room);
        Widgets.Button(window, BeginLeft, BeginTop, BeginWidth, "", Play).Says(BeginText).isSelectedByPointing = false;
    }

    [Screen(SceneLoader.GamePlay, Element)]
    private static Canvas MakeForStation(SceneObject root)
    {
        var list = Make(root);
        var name = Widgets.Text(list.zoneImage.Object.parent!, PhotoLeft, HeroNameTop, BeginLeft - PhotoLeft, "", Theme.Quiet);
        list.Object.Add(new UICurrentHeroName { heroNameView = name });
        return list.Get<Canvas>()!;
    }

    [ScreenSample(SceneLoader.GamePlay, Element)]
    private static void ShowSample()
    {
        var zones = ZonesManager.database!;
        foreach (var zone in zones.zonesResources) ZonesDatabase.UnlockZone(zone);
        var list = World.Find<UISelectChapterStory>()!;
        list.OnClose = static () => GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
        list.OnPlay = _ => list.OnClose();
        GameplayUIManager.Inst!.ShowUIElement(Element);
        list.FillData(null, zones);
        GamePlayStateManager.Inst!.DisableInput();
    }
}
