/// <summary>The belt for a touch screen: four rings, where the player's touch layout puts them.</summary>
public sealed class UIEquipMobile : QuickSlotBar<UIEquipMobileSlot>
{
    private const float Percent = .01f, ReferenceWidth = 1920;      // units

    public TouchBattleScreenSettingItem settingSlotPosition = new();

    /// <summary>One percent of the bar's height, in units.</summary>
    public float cofY => rootRect.height * Percent;

    private UiRect rootRect => Get<UiRect>()!;
    private UiRect bag1 => slots[0].Get<UiRect>()!;
    private UiRect bag2 => slots[1].Get<UiRect>()!;
    private UiRect bag3 => slots[2].Get<UiRect>()!;
    private UiRect bag4 => slots[3].Get<UiRect>()!;

    public static UIEquipMobile Make(SceneObject parent)
    {
        var bar = parent.Element("EquipMobile", Place).Add<UIEquipMobile>();
        bar.Object.Add<Canvas>(canvas => canvas.order = TouchButtonSpelManager.CanvasOrder);
        bar.slots = [.. Enumerable.Range(0, BeltSlots).Select(number => UIEquipMobileSlot.Make(bar.Object, () => bar.Tap(number)))];
        return bar;
    }

    /// <summary>The bar is as wide as the smallest picture, and stands in the middle of wider ones.</summary>
    public static void Place(UiRect bar)
    {
        bar.lowerLeftAnchor = Spot.Lower;
        bar.upperRightAnchor = Spot.Upper;
        bar.extraSize = new(ReferenceWidth, 0);
    }

    public override void StartShow()
    {
        UpdatePositionSlot();
        base.StartShow();
    }

    public override void UpdateSlots(int indexItem)
    {
        base.UpdateSlots(indexItem);
        Deselect();
    }

    public void UpdatePositionSlot()
    {
        var layout = TouchBattleScreenSettingItem.currentSetting ?? settingSlotPosition.LoadSetting();
        SetPosition(bag1, layout.bag1.position);
        SetPosition(bag2, layout.bag2.position);
        SetPosition(bag3, layout.bag3.position);
        SetPosition(bag4, layout.bag4.position);
    }

    public void SetPosition(UiRect slot, Vector2 percent) =>
        slot.anchoredPosition = TouchControl.Inside(new(percent.X * Percent * ReferenceWidth, percent.Y * cofY), slot.size, rootRect.size);

    /// <summary>Follows a layout that was saved, and a window that has changed.</summary>
    protected override void LateFrame() => UpdatePositionSlot();

    /// <summary>A use that is refused changes no slot, so the tap itself deselects too.</summary>
    private void Tap(int slot)
    {
        ClickSlot(slot);
        Deselect();
    }

    /// <summary>A window that changes the belt keeps its own selection.</summary>
    private void Deselect()
    {
        if (Selection.Current?.parent == Object) Selection.Select(null);
    }
}
