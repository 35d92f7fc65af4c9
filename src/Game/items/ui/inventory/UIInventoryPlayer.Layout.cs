/// <summary>The hero between his equipment on the left, the bag in the middle, his condition below, the info panel on the right.</summary>
public sealed partial class UIInventoryPlayer
{
    // pixels in the frame
    private const int Left = 18, Top = 22, RowPitch = 34, RightColumn = 162, BeltLeft = 45, BeltTop = 176, FigureX = 104, FigureFoot = 158;
    private const int BagLeft = 212, BagColumns = 5, RuleTop = 220, RuleWidth = 342;
    private const int MindTop = 238, MindSize = 45, PurseLeft = 74, MoneyTop = 246, EvidenceTop = 262, EffectsLeft = 152, EffectsTop = 232, EffectColumns = 10;
    private const int PanelLeft = 376, PanelWidth = 210, PanelHeight = 180;

    /// <summary>In the order of the hero's slots: two weapons, special, head, body, legs, amulet, four of the belt, key.</summary>
    private static readonly Point[] EquipmentPlaces =
    [
        InColumn(RightColumn, 0), InColumn(RightColumn, 1), InColumn(RightColumn, 2),
        InColumn(Left, 0), InColumn(Left, 2), InColumn(Left, 3), InColumn(Left, 1),
        OnBelt(0), OnBelt(1), OnBelt(2), OnBelt(3),
        InColumn(RightColumn, 3),
    ];

    private static Point InColumn(int x, int row) => new(x, Top + row * RowPitch);

    private static Point OnBelt(int place) => new(BeltLeft + place * ItemWindows.SlotPitch, BeltTop);

    [Screen(SceneLoader.GamePlay, Screen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = ItemWindows.MakeScreen(root, Screen, out var frame);
        var group = canvas.Get<UISelectionInputGroup>()!;
        UIHeroDollView.Make(frame, FigureX, FigureFoot);
        Widgets.Rule(frame, Left, RuleTop, RuleWidth);
        var window = canvas.Object.Add(new UIInventoryPlayer
        {
            paranetCanvas = canvas,
            equipmentSlots = Array.ConvertAll(EquipmentPlaces, place => UIInventoryItemSlot.MakeEquipment(frame, place.X, place.Y)),
            gridCommonSlot = ItemWindows.MakeGrid(frame, BagLeft, Top, BagColumns),
            mindView = UIMindView.Make(frame, Left, MindTop, MindSize, Spot.UpperLeft, "Ui/LargeMind"),
            moneyInfo = UIMoneyAndInvestigate.MakeOnWheels(frame, new(PurseLeft, MoneyTop), new(PurseLeft, EvidenceTop)),
            infoWindowView = ItemInfoPanel.Make(frame, new UIGamePlayItemInfoWindow(), PanelLeft, PanelWidth, PanelHeight).Object,
        });
        const int effectPitch = UIEffectIconHolder.Size + 2 * ItemWindows.SlotGap;
        var effects = ItemWindows.MakeGrid(frame, EffectsLeft, EffectsTop, EffectColumns, effectPitch, effectPitch);
        window.effectsPanel = effects.Object.Add(new UIInventoryEffectsPanel { inventoryManager = window, inputGroup = group });
        window.localInventoryNavigation = canvas.Object.Add(new UIInventoryNavigationController { inventory = window, slotsGroup = group });
        return canvas;
    }
}
