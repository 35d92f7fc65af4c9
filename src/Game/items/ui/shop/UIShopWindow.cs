/// <summary>The seller's side of the shop window. An offer never runs out.</summary>
public sealed class UIShopWindow : LocalInventoryUIManager, ISellSelectItem
{
    /// <summary>So many offers are seen at once; with more the list gets its scroll bar.</summary>
    public const int limitForSliderItems = 8;

    public UIShopWindow() => slotTemplate = Template.Get(UIItemPrice.SlotPath);

    /// <summary>Buys one unit into exactly the slot that the offer was dropped on, without a message.</summary>
    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        Log.Info("drop 1");
        if (toObject is UIInventoryItemSlot { slotInfo: var target } && target.inventory != inventory) Shop.SellItem(item.data, target, UIShop.Currency);
    }

    public override void UseItem(int slot)
    {
        SelectSlot(slot);
        SellSelectItem();
    }

    /// <summary>The hero buys one unit of the selected offer.</summary>
    public void SellSelectItem()
    {
        if (currentSelectSlot?.item is not { data: var offer }) return;
        var currency = UIShop.Currency;
        if (!Shop.IsCanSell(offer, currency))
        {
            UIShop.CallNoMoney();
            return;
        }
        UIShop.CallBuySuccessful((int)Shop.GetPriceSellItem(offer, currency), currency);
        Shop.SellItem(ItemWindows.HeroInventory, offer, currency);
    }

    /// <summary>What the hero wears changes the prices, and his purse their colour.</summary>
    public void RefreshPrices()
    {
        foreach (var slot in allItemSlots) slot.OnChangeItemInSlot?.Invoke(slot.item);
        if (currentSelectSlot is { } selected) RefreshInfo(selected.id);
    }
}
