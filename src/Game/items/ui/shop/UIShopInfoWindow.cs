/// <summary>Describes an offer and what the hero would pay for it.</summary>
public sealed class UIShopInfoWindow : PricedInfoPanel
{
    [TextId] private const int BuyText = 2305;

    protected override void Build()
    {
        base.Build();
        AddButton(ActionDescriptionInputType.Use, BuyText, SellItem);
    }

    protected override float PriceOf(ItemData item, ShopCurrency currency) => Shop.GetPriceSellItem(item, currency);

    protected override void ShowSlotInfo(ItemSlot slot)
    {
        Log.Error("ERROR : slot empty.");
        CloseWindow();
    }
}
