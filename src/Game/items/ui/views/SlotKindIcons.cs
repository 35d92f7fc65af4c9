/// <summary>The shadows of the six slot kinds that have an icon, of which at most one is on.</summary>
public abstract class SlotKindIcons : Component
{
    protected const int NoIcon = -1;

    /// <summary>In the order of the icons, which is not that of the enumeration.</summary>
    protected static readonly InventorySlotType[] Kinds =
    [
        InventorySlotType.Head, InventorySlotType.Amulet, InventorySlotType.Weapon, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Special,
    ];

    public Image[] sprites = [];

    protected static Image MakeShadow(SceneObject parent, InventorySlotType kind, int x, int y, Color color)
    {
        var shadow = Widgets.Picture(parent, "Kinds/" + kind, x, y, UIInventoryItem.IconSize, UIInventoryItem.IconSize);
        shadow.color = color;
        return shadow;
    }

    public void SetIcon(int index)
    {
        for (int i = 0; i < sprites.Length; i++) sprites[i].enabled = i == index;
    }

    protected static T? FindHandler<T>(SceneObject source) where T : class
    {
        var handler = source.Get<T>();
        if (handler == null) Log.Error("ERROR : fail seet IShowInfoItem");
        return handler;
    }
}
