/// <summary>The info panel of a <see cref="LocalInventoryUIManager"/>.</summary>
public interface IItemInfoWindow
{
    /// <param name="inventoryUIWindow">The owner. The panel's buttons call its select-item interfaces.</param>
    void Init(Action closeWindowCallBak, object inventoryUIWindow);

    /// <summary>Shows a slot, occupied or empty.</summary>
    void ShowInfo(ItemSlot itemSlot);
}
