/// <summary>
/// The square that stands for one slot of an inventory. Pointing only lights it: the way of the mouse to a button leads over other slots,
/// which must not take the selection.
/// </summary>
public sealed class UIInventoryItemSlot : Selectable, IUIElementType, IClickNotice, UISlotTypeView.IShowSlotType
{
    public const string Path = "UI/ItemSlot";

    private const int Size = Theme.SlotSize;

    /// <summary>Called with the item view whenever one is put in, and with null when it is taken out.</summary>
    public Action<UIInventoryItem?>? OnChangeItemInSlot;

    private Image lockIco = null!;
    private Image? pointedGlow;
    private UiRect? activateImage;
    private Inventory inventory = null!;

    public event Action<ItemSlot?>? OnShowInfoItem;

    public int id { get; private set; }
    public InventorySlotType type { get; private set; }
    public ItemSlot slot { get; private set; } = null!;
    public InventorySlotInfo slotInfo { get; private set; } = null!;

    public UIElementTypes elementType => UIElementTypes.ItemSlot;

    public bool isHighlighted => activateImage is { Object.isActive: true };

    public UIInventoryItem? item
    {
        get;
        set
        {
            field = value;
            OnChangeItemInSlot?.Invoke(value);
            OnShowInfoItem?.Invoke(value == null ? slot : null);
        }
    }

    /// <summary>Makes a slot that shows what is worn in it while it is empty. What goes into belt and key slots is not worn.</summary>
    public static UIInventoryItemSlot MakeEquipment(SceneObject parent, int x, int y)
    {
        var view = Template.Get(Path).Make<UIInventoryItemSlot>(parent);
        view.rect.Put(x, y, Size, Size);
        UISlotTypeView.Make(view.Object);
        return view;
    }

    /// <summary>A closed slot is not shown.</summary>
    public void SetSlotSetting(int id, ItemSlot slot, Inventory inventory)
    {
        this.slot = slot;
        if (!slot.isOpen)
        {
            Object.SetActive(false);
            return;
        }
        this.id = id;
        this.inventory = inventory;
        type = slot.slotType;
        slotInfo = new(id, inventory);
        SetLockImageActive(false);
        SetSelectSlot(false);
        OnShowInfoItem?.Invoke(slot);
    }

    /// <summary>The corners are made at the first selection, since most slots never have one.</summary>
    public void SetSelectSlot(bool isActive)
    {
        if (isActive)
        {
            activateImage ??= MakeCorners();
            activateImage.position = rect.position;
            PutOnTop(activateImage.Object);
        }
        activateImage?.Object.SetActive(isActive);
    }

    public void SetLockImageActive(bool isActive) => lockIco.Object.SetActive(isActive);

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) inventory.CallSelectItem(id);
    }

    public override void OnSelected()
    {
        Object.GetAbove<ScrollView>()?.Show(rect, room: 2 * ItemWindows.SlotGap * Ui.UnitsPerPixel);
        if (!isHighlighted) inventory.CallSelectItem(id);
    }

    public override void OnDeselected() => inventory.CallHideSelectItem();

    public override void OnPointerEnter(PointerEvent pointer)
    {
        pointedGlow ??= Widgets.Picture(Object, "Ui/Slot_Highlight", 0, 0, Size, Size);
        pointedGlow.enabled = true;
        PutOnTop(pointedGlow.Object);
    }

    public override void OnPointerExit(PointerEvent pointer) => pointedGlow?.enabled = false;

    /// <summary>Adds the slot's parts to an element that is being built.</summary>
    public static UIInventoryItemSlot AddTo(SceneObject element)
    {
        var view = element.Add<UIInventoryItemSlot>(slot => slot.isSelectedByPointing = false);
        view.rect.Put(0, 0, Size, Size);
        element.Add<Image>(frame => frame.sprite = "Ui/Slot_Plain");
        view.lockIco = Widgets.Mark(element, "Ui/Lock", 0, 0, Spot.Middle);
        return view;
    }

    private static void PutOnTop(SceneObject element) => element.siblingIndex = element.parent!.children.Count - 1;

    /// <summary>The corners reach over the neighbouring slots, so they are the slot's sibling and not its child.</summary>
    private UiRect MakeCorners() => Object.parent!.Element<LayoutWish>("Selection", mark =>
    {
        mark.isFree = true;
        mark.rect.Put(0, 0, Size, Size);
        SelectionCorners.Make(mark.Object);
    }).rect;

    [Template(Path)]
    private static SceneObject Build() => AddTo(new SceneObject("Slot")).Object;
}
