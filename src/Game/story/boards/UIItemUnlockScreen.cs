using GamePlayEvents;

/// <summary>The ticket press: all things that stay out of chests until they have been found once. The found ones come first.</summary>
public sealed class UIItemUnlockScreen : Component, IScreenInit, IScreenShow, IScreenDisable
{
    [TextId] private const int TitleText = 4002, NoteText = 4003;

    // pixels
    private const int Columns = 6, Pitch = 34, ListWidth = Columns * Pitch, NoteGap = 4, NoteHeight = 32, Edge = Theme.WindowPadding;
    private const int Width = ListWidth + ItemUnlockInfoWindow.Width + 3 * Edge, Height = Theme.TitleHeight + ItemUnlockInfoWindow.Height + NoteHeight + Edge;

    /// <summary>Null for all lockable things that can be carried.</summary>
    public List<ItemData?>? items;
    public Template itemTemplate = Template.Get(UIUnlockItemInfo.Path);

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, ItemWindows.CloseText);

    private SceneObject gridCommonSlot = null!;
    private UISelectionInputGroup slotsGroup = null!;
    private MenuInput input = null!;

    public ItemUnlockInfoWindow infoWindow { get; private set; } = null!;

    public void Init()
    {
        items ??= [.. DataBaseManager.itemDataBase.Values.Where(item => item is { isLock: true } and not QuestItemData)];
        List<Selectable> entries = [];
        foreach (var item in items.OrderBy(item => item?.isLocked))
        {
            if (item == null)
            {
                Log.Error("Missed item in Unlock Item Board");
                continue;
            }
            var entry = itemTemplate.Make<UIUnlockItemInfo>(gridCommonSlot);
            entry.Init(item, SelectItem);
            entries.Add(entry);
        }
        slotsGroup.InitSelectGroup([.. entries]);
    }

    public void StartShow()
    {
        GamePlayStateManager.Inst?.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        foreach (var entry in gridCommonSlot.GetAllBelow<UIUnlockItemInfo>()) entry.Init(entry.itemData, SelectItem);      // the sellers unlock things too
        input.Open();
    }

    public void Disable() => input.Close();

    public static void CloseWindow() => ItemWindows.BackToPlay();

    public void SelectItem(ItemData item) => infoWindow.ShowItemInfo(item);

    protected override void Destroyed() => Disable();

    [Screen(SceneLoader.GamePlay, ShowUnlockItemBoard.Screen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.WindowScreen(ShowUnlockItemBoard.Screen, root);
        var screen = canvas.Object.Add<UIItemUnlockScreen>();
        var window = Widgets.TitledWindow(canvas.Object, Width, Height, TitleText);
        var grid = ItemWindows.MakeGrid(window, Edge + NoteGap, Theme.TitleHeight + NoteGap, Columns);
        grid.gap = (Pitch - Theme.SlotSize) * Ui.UnitsPerPixel;
        screen.gridCommonSlot = grid.Object;
        screen.infoWindow = ItemUnlockInfoWindow.Make(window, ListWidth + 2 * Edge, Theme.TitleHeight);
        Widgets.Text(window, Edge, Height - Edge - NoteHeight + 2 * NoteGap, Width - 2 * Edge, "", Theme.Quiet, Spot.Upper).Says(NoteText);
        screen.slotsGroup = canvas.Object.Add<UISelectionInputGroup>();
        screen.input = new(screen.slotsGroup, MenuKey.Back(CloseWindow, screen.closeButtonDescription));
        return canvas;
    }

    [ScreenSample(SceneLoader.GamePlay, ShowUnlockItemBoard.Screen)]
    private static void ShowSample()
    {
        foreach (var entry in World.FindAll<UIUnlockItemInfo>().Take(Columns - 1)) entry.itemData.Unlock();
        new ShowUnlockItemBoard().Run();
    }
}
