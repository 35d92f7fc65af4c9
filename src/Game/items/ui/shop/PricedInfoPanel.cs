/// <summary>An info panel of the shop window, with the item's price at the foot of the paper.</summary>
public abstract class PricedInfoPanel : ItemInfoPanel
{
    [TextId] private const int PriceText = 2307;

    private const int RowAboveFoot = 28;                            // pixels

    private SceneObject price = null!;
    private PriceLabel amount = null!;

    protected override int FootHeight => RowAboveFoot;

    protected abstract float PriceOf(ItemData item, ShopCurrency currency);

    protected override void Build()
    {
        int rowWidth = width - 2 * Edge;
        price = Object.Element("Price", row => row.Put(Edge, -RowAboveFoot, rowWidth, Theme.LineHeight, Spot.LowerLeft));
        Widgets.Writing(price, 0, 0, rowWidth / 2, "", Theme.Faded).Says(PriceText);
        amount = PriceLabel.Make(price, rowWidth / 2, 0, rowWidth / 2, Spot.Right, TextStyle.Plain);
    }

    protected override void ShowItemInfo(ItemData item)
    {
        price.SetActive(true);
        amount.Show(PriceOf(item, UIShop.Currency), UIShop.Currency, Theme.Name);
        base.ShowItemInfo(item);
    }

    protected override void ShowSlotInfo(ItemSlot slot)
    {
        price.SetActive(false);
        base.ShowSlotInfo(slot);
    }
}
