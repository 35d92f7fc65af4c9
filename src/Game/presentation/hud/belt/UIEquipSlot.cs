/// <summary>A slot of the bar for keys and controller, with the name of its key above it. It is half transparent while empty.</summary>
public sealed class UIEquipSlot : QuickSlot
{
    private const int CountEdge = 2, KeyWidth = 58;                 // pixels

    /// <summary>The icon's width and height, in units.</summary>
    public float sizeReference = 100;
    public float disableAlpha = .5f;
    public TextView keyNameView = null!;
    public GroupOpacity canvasGroup = null!;

    private Image frame = null!;
    private Button button = null!;

    /// <summary>Creates the panel; the position is its upper left corner, measured from the screen's lower right.</summary>
    public static UIEquipSlot Make(SceneObject parent, int x, int y, Action clicked)
    {
        var frame = Widgets.Picture(parent, SlotRims.SpriteOf(null), x, y, Theme.SlotSize, Theme.SlotSize, Spot.LowerRight);
        var slot = frame.Object.Add(new UIEquipSlot { frame = frame, sizeReference = IconSize * Ui.UnitsPerPixel });
        slot.canvasGroup = frame.Object.Add<GroupOpacity>();
        slot.button = frame.Object.Add<Button>();
        slot.button.Clicked += clicked;
        slot.BuildContent(CountEdge);
        slot.keyNameView = frame.Object.Element<TextView>("Key", view =>
        {
            view.style = TextStyle.Outline;
            view.color = Theme.Text;
            view.wraps = false;
        });
        return slot;
    }

    public override void UpdateInfo()
    {
        if (itemSlot == null) return;
        base.UpdateInfo();
        frame.sprite = SlotRims.SpriteOf(itemSlot.item?.data);
        CheckActiveTouchButton();
    }

    public override void SetActiveSlot(bool isActive)
    {
        canvasGroup.opacity = isActive ? 1 : disableAlpha;
        icoItem.enabled = isActive;
        if (!isActive) count.text = "";
    }

    public override void SetIcoImage(string image)
    {
        icoItem.rect.size = new(sizeReference);
        base.SetIcoImage(image);
    }

    public void SetKeyName(string keyName) => keyNameView.text = keyName;

    /// <param name="line">1 is right above the slot, 2 a line higher, and so on.</param>
    /// <param name="endsInMiddle">The name ends above the slot's middle instead of being centred on it.</param>
    public void PutKeyName(int line, bool endsInMiddle = false)
    {
        keyNameView.align = endsInMiddle ? Spot.UpperRight : Spot.Upper;
        keyNameView.rect.Put(Theme.SlotSize / 2 - (endsInMiddle ? KeyWidth : KeyWidth / 2), -line * Theme.LineHeight, KeyWidth, Theme.LineHeight);
    }

    /// <summary>Only a finger presses the slot; the mouse shoots through it.</summary>
    public void CheckActiveTouchButton() => button.enabled = frame.takesPointer = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
}
