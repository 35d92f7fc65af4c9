/// <summary>The row of slot kinds on an info panel. It lights the first kind that the shown item fits.</summary>
public sealed class UIItemTypeView : SlotKindIcons
{
    /// <summary>An info panel that reports the item it shows, or null.</summary>
    public interface IShowSlotType
    {
        event Action<ItemData?>? OnShowInfoItem;
    }

    private static readonly Color Unlit = Colors.Parse("aa9a7c");

    public required SceneObject infoWindow;

    public static void Make(SceneObject infoWindow, int x, int y, int width)
    {
        var lit = new Image[Kinds.Length];
        for (int i = 0; i < Kinds.Length; i++)
        {
            int left = x + i * (width - UIInventoryItem.IconSize) / (Kinds.Length - 1);
            MakeShadow(infoWindow, Kinds[i], left, y, Unlit);
            lit[i] = MakeShadow(infoWindow, Kinds[i], left, y, Theme.Name);
        }
        infoWindow.Add(new UIItemTypeView { infoWindow = infoWindow, sprites = lit });
    }

    public void UpdateSlotType(ItemData? item) =>
        SetIcon(item == null ? NoIcon : Array.FindIndex(Kinds, kind => Inventory.isEqualSlotType(item.slotType, kind)));

    protected override void Created() => FindHandler<IShowSlotType>(infoWindow)?.OnShowInfoItem += UpdateSlotType;
}
