/// <summary>A window with the hero's inventory on the left, another on the right, and one info panel at a time between them.</summary>
public abstract class TwoSidedWindow : Component, IScreenInit, IScreenShow, IScreenDisable
{
    // pixels in the frame
    protected const int Edge = 16, PortraitSize = 58, SlotsTop = 84, RightLeft = 422, RightWidth = 164, FootButtonTop = 268;
    protected const int PanelLeft = 208, PanelWidth = 204, PanelHeight = 218, ButtonPitch = 24;
    private const int Columns = 6, RuleTop = 148, BagTop = 154, MindLeft = 84, MindSize = 35, PurseTop = 59;

    /// <summary>The hero's slot that is selected first: the first of his bag.</summary>
    public int defaultActiveSlot = HeroesConfig.WornSlots;

    public readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, ItemWindows.CloseText);

    protected MenuInput input = null!;

    private Image playerPortret = null!;
    private UISelectionInputGroup slotsGroup = null!;
    private UIMoneyAndInvestigate moneyInfo = null!;
    private UIMindView mindView = null!;
    private LocalInventoryUIManager heroSide = null!, otherSide = null!;

    private static HeroProperty? Hero => HeroPropertyManager.GetHeroProperty(PlayerManager.instancePlayer?.heroType ?? HeroType.Detective);

    protected virtual int FirstSlot => defaultActiveSlot;

    public virtual void Init()
    {
        heroSide.Initialize(ItemWindows.HeroInventory);
        moneyInfo.Init();
        ShowSprite(playerPortret, Hero?.dialogPortret);
    }

    /// <summary>Both sides must be bound before.</summary>
    public virtual void StartShow()
    {
        ItemWindows.HoldPlay();
        input.Open();
        InitSlotsGroup();
        SetActiveMindEffect(true);
    }

    public virtual void Disable()
    {
        if (input.isOpen) slotsGroup.DisableGroup(isUnselectCurrentElement: true);
        input.Close();
        heroSide.Disable();
        otherSide.Disable();
        SetActiveMindEffect(false);
    }

    public void Close() => ItemWindows.BackToPlay();

    public void InitSlotsGroup()
    {
        slotsGroup.InitSelectGroup([.. heroSide.allItemSlots, .. otherSide.allItemSlots]);
        slotsGroup.EnableGroup(heroSide.allItemSlots[FirstSlot].Object);
    }

    public void DisableStorageItemInfo() => otherSide.SetActiveInfoWindow(false);

    public void DisablePlayerInventoryItemInfo() => heroSide.SetActiveInfoWindow(false);

    public void SetActiveMindEffect(bool isActive)
    {
        if (isActive) mindView.OnShow();
        else mindView.OnHide();
    }

    protected override void Destroyed() => input.Close();

    /// <summary>Builds the hero's half and joins the two sides. Their info panels and the other side's grid are the caller's to set.</summary>
    protected void BuildSides(SceneObject frame, LocalInventoryUIManager hero, LocalInventoryUIManager other)
    {
        heroSide = frame.Child("HeroSide").Add(hero);
        otherSide = frame.Child("OtherSide").Add(other);
        hero.paranetCanvas = other.paranetCanvas = Get<Canvas>()!;
        hero.OnShowInfoWindow += DisableStorageItemInfo;
        other.OnShowInfoWindow += DisablePlayerInventoryItemInfo;
        slotsGroup = Get<UISelectionInputGroup>()!;

        playerPortret = Widgets.Picture(frame, "", Edge, Edge, PortraitSize, PortraitSize);
        mindView = UIMindView.Make(frame, MindLeft, Edge + 2, MindSize, Spot.UpperLeft);
        moneyInfo = UIMoneyAndInvestigate.Make(frame, new(MindLeft, PurseTop), new(MindLeft + UIMoneyAndInvestigate.Width, PurseTop));
        hero.equipmentSlots = new UIInventoryItemSlot[HeroesConfig.WornSlots];
        for (int i = 0; i < HeroesConfig.WornSlots; i++)
            hero.equipmentSlots[i] =
                UIInventoryItemSlot.MakeEquipment(frame, Edge + i % Columns * ItemWindows.SlotPitch, SlotsTop + i / Columns * ItemWindows.SlotPitch);
        Widgets.Rule(frame, Edge, RuleTop, Columns * ItemWindows.SlotPitch - ItemWindows.SlotGap);
        hero.gridCommonSlot = ItemWindows.MakeGrid(frame, Edge, BagTop, Columns);
    }

    /// <summary>An image without a sprite would be a white box.</summary>
    protected static void ShowSprite(Image image, string? sprite)
    {
        image.enabled = !string.IsNullOrEmpty(sprite);
        if (image.enabled) image.sprite = sprite!;
    }

    protected static T MakePanel<T>(SceneObject frame, T panel) where T : ItemInfoPanel => ItemInfoPanel.Make(frame, panel, PanelLeft, PanelWidth, PanelHeight);

    /// <summary>Makes the other side's grid, which scrolls when its rows don't fit the height.</summary>
    protected static ScrollView MakeScrollingGrid(SceneObject frame, LocalInventoryUIManager side, int top, int height, int columns, Point pitch)
    {
        const int cornerRoom = 4;                                   // the selection's corners reach beyond a slot
        var area = frame.Element("List", rect => rect.Put(RightLeft, top - cornerRoom, RightWidth, height + 2 * cornerRoom));
        var list = Widgets.Scrolling(area, edge: 0);
        list.wheelStep = pitch.Y * Ui.UnitsPerPixel;
        side.gridCommonSlot = ItemWindows.MakeGrid(list.content.Object, 0, 0, columns, pitch.X, pitch.Y);
        side.gridCommonSlot.padding = new(cornerRoom * Ui.UnitsPerPixel);
        return list;
    }
}
