/// <summary>A belt slot as a ring to tap. It is hidden while empty.</summary>
public sealed class UIEquipMobileSlot : QuickSlot
{
    private const int Size = 40, CountEdge = 5;                     // pixels

    /// <summary>The ring is anchored in the middle of the lower edge; the touch layout moves it from there.</summary>
    public static UIEquipMobileSlot Make(SceneObject parent, Action tapped)
    {
        var ring = Widgets.Picture(parent, "Ui/Touch_Slot", 0, 0, Size, Size, Spot.Lower);
        ring.takesPointer = true;
        ring.Object.Add<Button>(button => button.isSelectedByPointing = false).Clicked += tapped;
        var slot = ring.Object.Add<UIEquipMobileSlot>();
        slot.BuildContent(CountEdge);
        return slot;
    }

    public override void SetActiveSlot(bool isActive) => Object.SetActive(isActive);
}
