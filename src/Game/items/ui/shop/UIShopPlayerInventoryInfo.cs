/// <summary>Describes one of the hero's items and what the seller would pay for it.</summary>
public sealed class UIShopPlayerInventoryInfo : PricedInfoPanel
{
    [TextId] private const int SellText = 2306;

    protected override void Build()
    {
        base.Build();
        AddButton(ActionDescriptionInputType.Apply, SellText, SellItem, slot => slot.item is { data.isSellable: true });
    }

    protected override float PriceOf(ItemData item, ShopCurrency currency) => Shop.GetPriceBuyItem(item, currency);
}
