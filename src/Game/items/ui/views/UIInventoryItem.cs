/// <summary>The picture of what lies in a slot. It reports clicks, double clicks and drags to its window and changes nothing itself.</summary>
public sealed class UIInventoryItem : UiPart, IPressNotice, IDragNotice
{
    public const string Path = "UI/Item";

    /// <summary>Pixels.</summary>
    public const int IconSize = 24, IconEdge = 2;

    private const int CountRight = 2, CountTop = 15;                // pixels
    private const float timeDelayDoubleClick = .2f;                 // seconds of real time

    public delegate void UseItem(int slot);

    public ItemData data = null!;
    public int count, currentSlot;

    public Action<UIInventoryItem, IUIElementType>? OnDrop;
    public UseItem? OnUse;
    public Action<PointerEvent, int>? OnKlick;

    private Image rim = null!, icon = null!;
    private TextView itemNumber = null!;
    private UIInventoryItemSlot home = null!;
    private Vector2 startPointerDownPos, offset;
    private float timeLastClick = float.NegativeInfinity;

    /// <summary>True from the start of a drag until the next press, so that its release is no click.</summary>
    private bool isDrag;

    private bool IsCarried => Object.parent != home.Object;

    /// <summary>The view must be the child of its slot view, and have its data.</summary>
    public void Initialize()
    {
        home = Object.parent!.Get<UIInventoryItemSlot>()!;
        currentSlot = home.id;
        count = 1;
        rim.sprite = SlotRims.SpriteOf(data);
        RefreshIcon();
        SetParent(home);
    }

    public void RefreshIcon()
    {
        icon.sprite = data.icon;
        itemNumber.text = count > 1 ? count.ToString() : "";
    }

    public void ResetPositionAndSize() => rect.Put(0, 0, Theme.SlotSize, Theme.SlotSize);

    public void SetParent(UIInventoryItemSlot slot)
    {
        Object.SetParent(slot.Object, keepPlace: false);
        ResetPositionAndSize();
        rim.enabled = true;
    }

    public void CancelDrag()
    {
        if (IsCarried) SetParent(home);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        startPointerDownPos = pointer.place;
        if (pointer.button == PointerButton.Left) isDrag = false;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || isDrag || !IsOnScreen) return;
        bool isDouble = Clock.realNow <= timeLastClick + timeDelayDoubleClick;
        timeLastClick = Clock.realNow;
        if (isDouble) OnUse?.Invoke(currentSlot);
        else OnKlick?.Invoke(pointer, currentSlot);
    }

    /// <summary>The view leaves its slot for the top of its canvas, where no list clips it.</summary>
    public void OnDragBegin(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Right || !IsOnScreen) return;
        isDrag = true;
        offset = startPointerDownPos - rect.position;
        OnKlick?.Invoke(pointer, currentSlot);
        rim.enabled = false;
        Object.SetParent(Object.GetAbove<Canvas>()!.Object);
        rect.position = pointer.place - offset;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Right && IsCarried) rect.position = pointer.place - offset;
    }

    /// <summary>The view always goes back to its slot; if the drop moves the item, the window replaces the view.</summary>
    public void OnDragEnd(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Right || !IsCarried) return;
        SetParent(home);
        var target = pointer.elements.Select(element => element.Get<IUIElementType>()).FirstOrDefault(found => found != null);
        if (target != null) OnDrop?.Invoke(this, target);
    }

    /// <summary>A press can outlast its window.</summary>
    private bool IsOnScreen => Object.GetAbove<Canvas>() is { enabled: true };

    [Template(Path)]
    private static SceneObject Build()
    {
        var own = new SceneObject("Item");
        var view = own.Add<UIInventoryItem>();
        view.rim = own.Add<Image>();
        view.icon = Widgets.Picture(own, "", IconEdge, IconEdge, IconSize, IconSize);
        view.itemNumber = own.Element<TextView>("Count", text =>
        {
            text.style = TextStyle.Outline;
            text.align = Spot.UpperRight;
            text.color = Theme.Strong;
            text.rect.Put(0, CountTop, Theme.SlotSize - CountRight, Theme.LineHeight);
        });
        return own;
    }
}
