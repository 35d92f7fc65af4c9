/// <summary>A belt slot as a ring to tap. It is hidden while empty.</summary>
public sealed class UIEquipMobileSlot : QuickSlot
{
    private const int CountEdge = 5;                                // pixels

    public static UIEquipMobileSlot Make(SceneObject parent, Action tapped)
    {
        var ring = TouchControl.Ring(parent, "Ui/Touch_Slot", TouchButtonControl.Size);
        ring.takesPointer = true;
        ring.Object.Add<SeeThrough>();
        ring.Object.Add<Button>(button => button.isSelectedByPointing = false).Clicked += tapped;
        var slot = ring.Object.Add<UIEquipMobileSlot>();
        slot.BuildContent(CountEdge);
        return slot;
    }

    public override void SetActiveSlot(bool isActive) => Object.SetActive(isActive);
}
