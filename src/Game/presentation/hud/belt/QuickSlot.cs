/// <summary>Shows the icon and the count of one inventory slot in the HUD.</summary>
public abstract class QuickSlot : Component
{
    protected const int IconSize = 24;                              // pixels

    public Image icoItem = null!;
    public TextView count = null!;

    /// <summary>The shown slot's index among all slots of the inventory.</summary>
    public int indexSlot = -1;

    protected ItemSlot? itemSlot;

    private AspectKeeper icoAsRatio = null!;

    public void Init(ItemSlot itemSlot, int index)
    {
        this.itemSlot = itemSlot;
        indexSlot = index;
        UpdateInfo();
    }

    public virtual void UpdateInfo()
    {
        if (itemSlot == null) return;
        SetActiveSlot(itemSlot.item != null);
        if (itemSlot.item is not { } item) return;
        SetIcoImage(item.data.icon);
        count.text = item.count.ToString();
    }

    public abstract void SetActiveSlot(bool isActive);

    public virtual void SetIcoImage(string image)
    {
        icoItem.sprite = image;
        icoAsRatio.Follow(icoItem);
        icoItem.rect.anchoredPosition = Vector2.Zero;
    }

    /// <summary>Adds the icon in the middle and the count at the lower right.</summary>
    /// <param name="countEdge">Pixels between the count and the slot's corner.</param>
    protected void BuildContent(int countEdge)
    {
        icoItem = Widgets.Picture(Object, "", -IconSize / 2, -IconSize / 2, IconSize, IconSize, Spot.Middle);
        icoAsRatio = icoItem.Object.Add<AspectKeeper>();
        count = Widgets.Text(Object, -countEdge - IconSize, -countEdge - Theme.LineHeight, IconSize, "",
            Theme.Strong, Spot.UpperRight, TextStyle.Outline, Spot.LowerRight);
    }
}
