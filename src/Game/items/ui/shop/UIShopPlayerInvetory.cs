/// <summary>The hero's side of the shop window. Nothing is dropped on the floor from here.</summary>
public sealed class UIShopPlayerInvetory : LocalInventoryUIManager, ISellSelectItem
{
    /// <summary>True when the slot may NOT be sold.</summary>
    public static bool IsSellable(UIInventoryItemSlot? slot) => slot?.item?.data is not { isSellable: true };

    /// <summary>A drop on one of the seller's slots sells the whole stack.</summary>
    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is not UIInventoryItemSlot target) return;
        if (target.slotInfo.inventory == inventory) MoveItem(item, target);
        else
        {
            SelectSlot(item.currentSlot);
            SellFullItemInSelectSlot();
        }
    }

    public override void UseItem(int slot)
    {
        SelectSlot(slot);
        SellSelectItem();
    }

    /// <summary>The hero sells one unit of the selected slot.</summary>
    public void SellSelectItem()
    {
        if (IsSellable(currentSelectSlot)) return;
        var currency = UIShop.Currency;
        UIShop.CallSellSuccessful((int)Shop.GetPriceBuyItem(currentSelectSlot!.item!.data, currency), currency);
        Shop.BuyItem(currentSelectSlot.slotInfo, currency);
    }

    public void SellFullItemInSelectSlot()
    {
        for (int left = currentSelectSlot?.item?.count ?? 0; left > 0; left--) SellSelectItem();
    }
}
