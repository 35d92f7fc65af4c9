/// <summary>A selectable item on one of the Station's boards. It is grey while the item is locked.</summary>
public abstract class BoardSlot : Selectable
{
    protected Image image = null!, frame = null!;

    /// <summary>The mark of the selected slot.</summary>
    private SceneObject? activateImage;

    public void SetSelectSlot(bool isActive)
    {
        if (activateImage == null) return;
        activateImage.SetActive(isActive);
        if (isActive) Chosen();
    }

    public override void OnSelected()
    {
        if (activateImage is { isActive: false }) SetSelectSlot(true);
    }

    public override void OnDeselected()
    {
        base.OnDeselected();
        SetSelectSlot(false);
    }

    protected abstract void Chosen();

    /// <summary>Builds the pictures below its object.</summary>
    protected void Furnish()
    {
        const int Edge = UIInventoryItem.IconEdge, Size = UIInventoryItem.IconSize;
        frame = Object.Add<Image>();
        image = Widgets.Picture(Object, "", Edge, Edge, Size, Size);
        activateImage = SelectionCorners.Make(Object).Object;
        activateImage.SetActive(false);
    }

    protected void Show(ItemData item)
    {
        frame.sprite = SlotRims.SpriteOf(item);
        image.sprite = item.icon;
        image.material = frame.material = item.isLocked ? Graphic.Grey : null;
        image.color = item.isLocked ? Theme.Quiet : Color.White;
        SetSelectSlot(false);
    }
}
