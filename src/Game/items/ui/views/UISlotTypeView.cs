/// <summary>The silhouette of what belongs into an empty equipment slot.</summary>
public sealed class UISlotTypeView : SlotKindIcons
{
    /// <summary>A slot view that reports its slot while it is empty, and null while it holds an item.</summary>
    public interface IShowSlotType
    {
        event Action<ItemSlot?>? OnShowInfoItem;
    }

    public required SceneObject slot;

    public static void Make(SceneObject slot) => slot.Add(new UISlotTypeView
    {
        slot = slot,
        sprites = Array.ConvertAll(Kinds, kind => MakeShadow(slot, kind, UIInventoryItem.IconEdge, UIInventoryItem.IconEdge, Theme.Shadow)),
    });

    public void UpdateSlotType(ItemSlot? slot) => SetIcon(slot == null ? NoIcon : Array.IndexOf(Kinds, slot.slotType));

    protected override void Created() => FindHandler<IShowSlotType>(slot)?.OnShowInfoItem += UpdateSlotType;
}
