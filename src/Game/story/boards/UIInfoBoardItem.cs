/// <summary>One piece of lore on the timetable.</summary>
public sealed class UIInfoBoardItem : BoardSlot
{
    public static event Action<UIInfoBoardItem> OnSelectItem = delegate { };

    public ItemData item = null!;

    /// <summary>Who can find it, or none.</summary>
    public HeroType type;

    public new bool isOpen => !item.isLocked;

    /// <param name="x">Pixels from the parent's middle, as <paramref name="y"/> is.</param>
    public static UIInfoBoardItem Make(SceneObject parent, int x, int y, LegenderyInfoItemDatabase.ItemInfo lore) =>
        parent.Element<UIInfoBoardItem>(lore.item.Id + " ItemSlot", slot =>
        {
            slot.rect.Put(x, y, Theme.SlotSize, Theme.SlotSize, Spot.Middle);
            slot.item = lore.item;
            slot.type = lore.foundBy;
            slot.Furnish();
        });

    public void UpdateImageState() => Show(item);

    protected override void Chosen() => OnSelectItem(this);

    [Reset]
    private static void Reset() => OnSelectItem = delegate { };
}
