using Localization;

/// <summary>The left luggage: what the hero leaves there outlasts his death.</summary>
public sealed class UIStorage : TwoSidedWindow
{
    public const string Screen = "Storage";

    private const int Columns = 5, Rows = 7, ListTop = 46, TitleTop = 18, RuleTop = 35;

    /// <summary>Runs once, at the next switch of screens; the last one set counts. Set it after the window was opened.</summary>
    public static Action? OnCloseWindow;

    public readonly UIStorageInventory storageInventory = new();
    public readonly UIPlayerStorageInventory playerInventory = new();

    private readonly DesciptionKey chooseSorting = new(ActionDescriptionInputType.Apply, LocalizationInterface.sorting);
    private ScrollView list = null!;

    public override void Init()
    {
        storageInventory.Initialize(PlayerInventoryManager.GetCurrentStorageInventory());
        base.Init();
    }

    public override void StartShow()
    {
        storageInventory.StartShow();
        playerInventory.Initialize();
        playerInventory.storageInventory = storageInventory.getInventory;
        storageInventory.playerStorageInventory = playerInventory.getInventory;
        list.positionY = 1;
        base.StartShow();
    }

    public override void Disable()
    {
        if (input.isOpen) PlayerInventoryManager.CountStorage();
        base.Disable();
        var action = OnCloseWindow;
        OnCloseWindow = null;
        action?.Invoke();
    }

    public void SortingStorage() => storageInventory.Sorting();

    [Screen(SceneLoader.GamePlay, Screen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = ItemWindows.MakeScreen(root, Screen, out var frame);
        canvas.Object.Add<UIStorage>().Build(frame);
        return canvas;
    }

    private void Build(SceneObject frame)
    {
        const int pitch = ItemWindows.SlotPitch;
        BuildSides(frame, playerInventory, storageInventory);
        Widgets.Text(frame, RightLeft, TitleTop, RightWidth, "", Theme.Gain, Spot.Upper).Says(LocalizationInterface.storageSlotName);
        Widgets.Rule(frame, RightLeft, RuleTop, RightWidth);
        list = MakeScrollingGrid(frame, storageInventory, ListTop, Rows * pitch - ItemWindows.SlotGap, Columns, new(pitch));
        playerInventory.infoWindowView = MakePanel(frame, new UIPlayerStorageItemInfo()).Object;
        storageInventory.infoWindowView = MakePanel(frame, new UIStorageItemInfoWindow()).Object;
        input = new(null, MenuKey.Back(Close, closeButtonDescription), MenuKey.Apply(SortingStorage, chooseSorting));
        ItemWindows.MakeButton(frame, RightLeft, FootButtonTop, RightWidth, chooseSorting, input.WhileOpen(SortingStorage));
    }

    [Reset]
    private static void Reset() => OnCloseWindow = null;
}
