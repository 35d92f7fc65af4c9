using GamePlayEvents;
using Localization;

/// <summary>The window in which an object of a room asks for items. However it is left, what lies in its slots falls at the hero's feet.</summary>
public sealed class UIQuestInventoryScreen : TwoSidedWindow
{
    [TextId] private const int PutInText = 2310;

    private const int Columns = 5, RequestTop = 82, RequestEdge = 12, Gap = 6;

    public readonly UIQuestInventoryWindow questWindow = new();
    public readonly UIQuestPlayerInventory playerInventory = new();

    protected override int FirstSlot => GetSlotForFocus(QuestInventory.questData?.items.FirstOrDefault());

    public override void StartShow()
    {
        if (QuestInventory.questData == null) return;
        questWindow.StartShow();
        playerInventory.questInventory = questWindow.getInventory;
        base.StartShow();
    }

    public override void Disable()
    {
        questWindow.RemoveAllItems(isDrop: true);
        base.Disable();
    }

    /// <summary>Returns the first of the hero's slots that holds the item, else the default slot.</summary>
    public int GetSlotForFocus(ItemData? questItemData) =>
        playerInventory.allItemSlots.Find(slot => slot.item is { } held && held.data == questItemData)?.id ?? defaultActiveSlot;

    [Screen(SceneLoader.GamePlay, QuestInventory.Screen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = ItemWindows.MakeScreen(root, QuestInventory.Screen, out var frame);
        canvas.Object.Add<UIQuestInventoryScreen>().Build(frame);
        return canvas;
    }

    private void Build(SceneObject frame)
    {
        BuildSides(frame, playerInventory, questWindow);
        BuildRequest(frame);
        playerInventory.infoWindowView = MakePanel(frame, new UIQuestItemInfo(PutInText)).Object;
        questWindow.infoWindowView = MakePanel(frame, new UIQuestItemInfo(UIStorageItemInfoWindow.TakeText)).Object;

        DesciptionKey back = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
        DesciptionKey activate = new(ActionDescriptionInputType.Apply, LocalizationInterface.choose);
        questWindow.activeButton = ItemWindows.MakeKeyButton(frame, RightLeft, FootButtonTop - ButtonPitch, RightWidth, activate, questWindow.Activate);
        questWindow.backButton = ItemWindows.MakeKeyButton(frame, RightLeft, FootButtonTop, RightWidth, back, questWindow.Back);
        input = new(null, MenuKey.Back(Close));
    }

    /// <summary>The object's picture and name, its request on paper, and its slots below that.</summary>
    private void BuildRequest(SceneObject frame)
    {
        const int nameWidth = RightWidth - PortraitSize - Gap, textWidth = RightWidth - 2 * RequestEdge;
        questWindow.roomItemPortret = Widgets.Case(frame, RightLeft + RightWidth - PortraitSize, Edge, PortraitSize, PortraitSize);
        questWindow.roomItemIco = Widgets.Picture(questWindow.roomItemPortret, "", 0, 0, PortraitSize, PortraitSize);
        questWindow.roomItemName = frame.Element<TextView>("Name", name =>
        {
            name.rect.Put(RightLeft, Edge, nameWidth, PortraitSize);
            name.style = TextStyle.Shadow;
            name.color = Theme.Gain;
            name.align = Spot.Right;
        });

        var paper = Widgets.Paper(frame, 0, 0, 0, 0, name: "Request");
        paper.Get<UiRect>()!.pivot = Spot.UpperLeft;
        paper.Get<UiRect>()!.Put(RightLeft, RequestTop, RightWidth + 2, Theme.LineHeight + 2 * RequestEdge);
        questWindow.description = Widgets.Writing(paper, RequestEdge, RequestEdge - 1, textWidth, " ");
        questWindow.elasticWindow = UIElasticWindow.Around(paper, questWindow.description.rect);
        questWindow.gridCommonSlot = ItemWindows.MakeGrid(paper, Gap + 2, Gap, Columns, from: Spot.LowerLeft);
        questWindow.gridCommonSlot.align = Spot.Upper;
    }
}
