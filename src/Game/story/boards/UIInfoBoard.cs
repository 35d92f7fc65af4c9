using System.Collections;
using GamePlayEvents;
using Localization;
using static LegenderyInfoItemDatabase;

/// <summary>The timetable: a column for each god, with the share of his lore that is known and the pieces that tell of him.</summary>
public sealed class UIInfoBoard : Component, IScreenInit, IScreenShow, IScreenDisable
{
    /// <summary>One god's counter. It keeps its value while the scene lives.</summary>
    public sealed record InfoItemsGroup(BossesType bossType, int nameGodId, TextView procent, Image tube)
    {
        public int currentProcent, targetProcent;

        public string Caption() => LocalizationManager.Format(ShareText, LocalizationManager.GetText(nameGodId), currentProcent);
    }

    [TextId] private const int TitleText = 4000, HideText = 4001, ShareText = 4008;

    private const int Whole = 100;                                  // per cent

    // pixels; columns and slots count from the window's middle
    private const int Width = 590, Height = 314, ColumnPitch = 113, PortraitSize = 58, CounterTop = 104, TubeTop = 119, TubeWidth = 76;
    private const int SlotsTop = -25, SlotPitch = 34, PaperTop = 236, PaperHeight = 68, PaperEdge = 9;

    public readonly List<UIInfoBoardItem> items = [];
    public readonly List<InfoItemsGroup> groups = [];

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, ItemWindows.CloseText);
    private readonly DesciptionKey hideButtonDescription = new(ActionDescriptionInputType.Use, HideText);

    private LegenderyInfoItemDatabase database = null!;
    private UISelectionInputGroup slotsGroup = null!;
    private MenuInput input = null!, hideKey = null!;
    private TextView reading = null!;

    public UIInfoItemDetailWindow infoWindow { get; private set; } = null!;
    public UIInfoBoardItem? currentItem { get; private set; }

    public void Init() => database.CheckUnlockInfoForAchievment();

    public void StartShow()
    {
        GamePlayStateManager.Inst?.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        foreach (var item in items) item.UpdateImageState();
        UpdateProcent();
        UIInfoBoardItem.OnSelectItem -= SelectItem;
        UIInfoBoardItem.OnSelectItem += SelectItem;
        input.Open(slotsGroup.currentSelectable?.Object);
        hideKey.Open();
    }

    public void Disable()
    {
        input.Close();
        hideKey.Close();
        UIInfoBoardItem.OnSelectItem -= SelectItem;
    }

    public static void CloseWindow() => ItemWindows.BackToPlay();

    public void UpdateProcent()
    {
        foreach (var group in groups) group.targetProcent = Whole - database.GetMindPercent(group.bossType);
        StopRoutines();
        StartRoutine(CountUp());
    }

    public void SelectItem(UIInfoBoardItem slot)
    {
        if (!infoWindow.Object.isActive) hideKey.Open();
        currentItem = slot;
        infoWindow.Object.SetActive(true);
        infoWindow.UpdateInfo(slot);
        reading.Says(slot.isOpen ? slot.item.descriptionId : LocalizationInterface.notFindItem);
    }

    public void HideDescription()
    {
        hideKey.Close();
        currentItem?.SetSelectSlot(false);
        infoWindow.Object.SetActive(false);
        Selection.Select(null);
    }

    protected override void Destroyed() => Disable();

    private IEnumerator CountUp()
    {
        do
        {
            foreach (var group in groups.Where(group => group.currentProcent <= group.targetProcent))
            {
                group.currentProcent = Math.Clamp(group.currentProcent + 1, 0, group.targetProcent);
                group.procent.Says(group.Caption);
                group.tube.fill = (float)group.currentProcent / Whole;
            }
            yield return null;
        }
        while (groups.Exists(group => group.currentProcent < group.targetProcent));
    }

    /// <summary>A piece that tells of several gods stands below the first of them.</summary>
    private void AddColumn(SceneObject window, BossesType god, int x)
    {
        int middle = Width / 2 + x;
        Widgets.Picture(window, VerdictScreen.PortraitOf(god), middle - PortraitSize / 2, Theme.TitleHeight - 2, PortraitSize, PortraitSize);
        var counter = Widgets.Text(window, middle - ColumnPitch / 2, CounterTop, ColumnPitch, "", align: Spot.Upper);
        counter.wraps = false;
        groups.Add(new(god, database.bossesNameOfType[(int)god], counter, Widgets.Tube(window, middle - TubeWidth / 2, TubeTop, TubeWidth)));
        foreach (var (row, lore) in database.data.Where(lore => lore.bossPerecnts[0].type == god).Index())
            items.Add(UIInfoBoardItem.Make(window, x - Theme.SlotSize / 2, SlotsTop + row * SlotPitch, lore));
    }

    [Screen(SceneLoader.GamePlay, ShowInfoBoardEvent.Screen)]
    private static Canvas Make(SceneObject root)
    {
        const int PaperWidth = Width - 2 * Theme.WindowPadding;
        var canvas = Widgets.WindowScreen(ShowInfoBoardEvent.Screen, root);
        var board = canvas.Object.Add<UIInfoBoard>();
        var window = Widgets.TitledWindow(canvas.Object, Width, Height, TitleText);
        board.database = canvas.Object.Add<LegenderyInfoItemDatabase>();
        foreach (var (column, god) in GodFlags.Gods.Index()) board.AddColumn(window, god, (column - GodFlags.Gods.Length / 2) * ColumnPitch);
        var paper = Widgets.Paper(window, Theme.WindowPadding, PaperTop, PaperWidth, PaperHeight);
        board.reading = Widgets.Writing(paper, Theme.WindowPadding, PaperEdge, PaperWidth - 2 * Theme.WindowPadding, "");
        board.infoWindow = UIInfoItemDetailWindow.Make(window);
        board.slotsGroup = canvas.Object.Add<UISelectionInputGroup>();
        board.slotsGroup.InitSelectGroup([.. board.items]);
        board.input = new(board.slotsGroup, MenuKey.Back(CloseWindow, board.closeButtonDescription));
        board.hideKey = new(null, MenuKey.Use(board.HideDescription, board.hideButtonDescription));
        return canvas;
    }

    [ScreenSample(SceneLoader.GamePlay, ShowInfoBoardEvent.Screen)]
    private static void ShowSample()
    {
        foreach (string lore in new[] { "TideBook", "TollReceipt", "NightNotes", "SheetMusic" })
            GameAchievemntsController.data.SetIntValue(DataBaseManager.GetItem(lore)!.LoreKey, 1);
        new ShowInfoBoardEvent().Run();
    }
}
