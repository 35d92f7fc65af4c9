/// <summary>The button of an ability. It is seen while the ability is ready; most fire when the finger is lifted, and some aim with its drag.</summary>
[FrameOrder(frame: Order + 1)]                                      // its aim overrides a stick that is held
public sealed class TouchSpellButtonController : TouchButtonControl
{
    /// <summary>
    /// A StickPlus drag must be longer than this to aim. A drag of .2 still presses the button when
    /// it ends, but submits no stick.
    /// </summary>
    private const float borderDistanceForTap = .3f;                 // units of the world
    /// <summary>
    /// Touch points come in canvas units. Dividing by this gives units of the world, in which all
    /// distances here are compared, and shift multiplies by it to go back.
    /// </summary>
    private const float WorldUnit = PixelGrid.PixelsPerUnit * Ui.UnitsPerPixel;
    private const int IconSize = 24, CountEdge = 4;                 // pixels

    public TouchSpellButtonType type;
    public StickTarget targetStick = StickTarget.LeftStick;
    public float lowerDeadZone = .1f, upperDeadZone = .9f;

    /// <summary>The button also shows the item of the special slot.</summary>
    public bool isSpecial;

    /// <summary>Units of the world that the picture follows the finger.</summary>
    public float distanceMoved = .2f;

    public TextView text = null!;
    public Image itemIco = null!;

    /// <summary>
    /// isPresed holds a lift until SubmitControlState has passed it on. _isSpecial is isSpecial
    /// narrowed by InitItem to heroes that do have a special slot.
    /// </summary>
    private bool isPresed, _isSpecial;
    private Vector2 beganPosition, movedPosition, result;
    private float distance;
    private IPlayerSpellAvialable? spellState;
    private int indexItem;
    private ItemSlot? specialSlot;
    private Inventory? inventory;
    private Image itemView = null!;

    private bool IsAimed => type is TouchSpellButtonType.Stick or TouchSpellButtonType.StickPlus;

    /// <summary>
    /// result has length one or zero, so the picture moves by the length of the drag, but by no
    /// more than distanceMoved: a drag of .5 moves it .2.
    /// </summary>
    protected override Vector2 shift => IsAimed && currentTouch != null ? result * MathF.Min(distance, distanceMoved) * WorldUnit : Vector2.Zero;

    public static TouchSpellButtonController Make(SceneObject parent, bool isSpecial = false)
    {
        var button = Make<TouchSpellButtonController>(parent, "Ui/Touch_Slot", PadControl.None);
        button.isSpecial = isSpecial;
        button.itemView = Widgets.Mark(button.Object, "Ui/Touch_Inlay", 0, 0, Spot.Middle);
        button.itemIco = Widgets.Picture(button.itemView.Object, "", -IconSize / 2, -IconSize / 2, IconSize, IconSize, Spot.Middle);
        button.text = Widgets.Text(button.itemView.Object, Size / 2 - CountEdge - IconSize, Size / 2 - CountEdge - Theme.LineHeight, IconSize, "",
            Theme.Strong, Spot.UpperRight, TextStyle.Outline, Spot.Middle);
        button.itemView.Object.SetActive(false);
        return button;
    }

    /// <summary>
    /// May be called again for another hero: _isSpecial is taken anew from isSpecial, because
    /// InitItem may have cleared it.
    /// </summary>
    public void SetSetting(TouchSpellButtonSetting setting, IPlayerSpellAvialable spellState)
    {
        type = setting.type;
        targetStick = setting.targetStick;
        target = setting.targetButton;
        picture.sprite = setting.sprite;
        this.spellState = spellState;
        _isSpecial = isSpecial;
        if (_isSpecial) InitItem();
    }

    /// <summary>
    /// Only adapts the event's signature; the item is read from the slot itself.
    /// </summary>
    public void AddNewItem(ItemData item, int indexItem) => UpdateSlot(indexItem);

    protected override void Enabled()
    {
        base.Enabled();
        // Drops a lift that was not submitted before the button was disabled, so that it doesn't
        // fire on return.
        isPresed = false;
        UpdateSlot(indexItem);
    }

    protected override void Disabled() => UITouchCursorDirection.Inst?.HideDirection();

    protected override bool TouchBegan(Vector2 point)
    {
        if (!base.TouchBegan(point)) return false;
        beganPosition = point / WorldUnit;
        return true;
    }

    protected override void TouchMoved(Vector2 point)
    {
        movedPosition = point / WorldUnit;
        distance = Vector2.Distance(beganPosition, movedPosition);
        // Splits the drag into direction and length: from (1, 1) to (1.3, 1.4) the distance is .5
        // and the result (.6, .8). The check avoids a division by zero when the finger is back
        // where it began.
        result = distance > 0 ? (movedPosition - beganPosition) / distance : Vector2.Zero;
    }

    protected override void TouchEnded()
    {
        // Set before UpdateArrow, which hides the arrow for a pressed button instead of showing
        // it.
        isPresed = true;
        UpdateArrow();
    }

    protected override void SubmitControlState(TouchController controller)
    {
        // Base reports the touch for as long as it lasts; the other types report true in a single
        // submission after the lift.
        controller.SubmitButton(target, type == TouchSpellButtonType.Base ? currentTouch != null : isPresed);
        // Stick aims with any drag, StickPlus only beyond the tap distance. The stick gets the
        // bare direction, so a longer drag doesn't tilt it further.
        if (isPresed && (type == TouchSpellButtonType.Stick || type == TouchSpellButtonType.StickPlus && distance > borderDistanceForTap))
            controller.SubmitStick(targetStick, result, lowerDeadZone, upperDeadZone);
        // Cleared only after both the button and the stick have read it; otherwise the ability
        // would fire again at the next submission.
        isPresed = false;
    }

    protected override void LateFrame()
    {
        base.LateFrame();
        UpdateArrow();
        if (spellState == null || PlayerManager.instancePlayer is not { exists: true }) return;
        bool isAvailable = spellState.isAvailable;
        // picture.enabled still holds the availability of the last pass, so the slot is read again
        // only when that changes.
        if (picture.enabled != isAvailable) UpdateSlot(indexItem);
        picture.enabled = itemView.enabled = isAvailable;
        itemIco.color = isAvailable ? Color.White : Color.Gray;
    }

    private void UpdateArrow()
    {
        // All spell buttons share one arrow, so a button that isn't touched leaves it alone rather
        // than hide it under another's drag.
        if (currentTouch == null || !IsAimed || UITouchCursorDirection.Inst is not { } arrow) return;
        arrow.SetDirection(result);
        if (isPresed || type == TouchSpellButtonType.StickPlus && distance < borderDistanceForTap) arrow.HideDirection();
        else arrow.ShowDirection();
    }

    private void InitItem()
    {
        // Hidden first, so that it stays so if the hero turns out to have no special slot.
        itemView.Object.SetActive(false);
        // Must come before inventory is replaced, or the handlers would stay on the old one or be
        // added twice.
        LeaveInventory();
        inventory = PlayerManager.instancePlayer is { heroType: not HeroType.Ghoul } hero ? hero.inventory : null;
        specialSlot = inventory?.specialSlot;
        _isSpecial = specialSlot != null;
        if (inventory == null || specialSlot == null) return;
        // UpdateSlot compares against this index, so it is set before the events are joined and
        // the first refresh is made.
        indexItem = inventory.GetIndexOf(specialSlot);
        inventory.onUseItem += UpdateSlot;
        inventory.OnItemRemove += UpdateSlot;
        inventory.OnStackableChange += UpdateSlot;
        inventory.OnNewItemAdd += AddNewItem;
        UpdateSlot(indexItem);
    }

    private void LeaveInventory()
    {
        if (inventory == null) return;
        inventory.onUseItem -= UpdateSlot;
        inventory.OnItemRemove -= UpdateSlot;
        inventory.OnStackableChange -= UpdateSlot;
        inventory.OnNewItemAdd -= AddNewItem;
    }

    private void UpdateSlot(int index)
    {
        // The events report changes of other slots too; only the index of the special slot passes.
        // An empty slot hides the view and leaves its old icon and count.
        if (!_isSpecial || index != indexItem || specialSlot == null) return;
        itemView.Object.SetActive(specialSlot.item != null);
        if (specialSlot.item is not { } item) return;
        itemIco.sprite = item.data.icon;
        text.text = item.count.ToString();
    }
}
