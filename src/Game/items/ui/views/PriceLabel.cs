/// <summary>An amount behind the icon of its currency.</summary>
public sealed class PriceLabel : Component
{
    private const int IconGap = 2;                                  // pixels

    public TextView priceView = null!;

    private Image money = null!, investigate = null!;

    public static Color ColorOf(ShopCurrency currency) => currency == ShopCurrency.Money ? Theme.Gain : Theme.Eerie;

    public static PriceLabel Make(SceneObject parent, int x, int y, int width, Vector2 align, TextStyle style) =>
        parent.Element<HorizontalGroup>("Amount", line =>
        {
            line.rect.Put(x, y, width, Theme.LineHeight);
            line.align = align;
            line.gap = IconGap * Ui.UnitsPerPixel;
            line.Object.Add(new PriceLabel
            {
                money = Widgets.Picture(line.Object, "Ui/Money", 0, 0, 0, 0),
                investigate = Widgets.Picture(line.Object, "Ui/Evidence", 0, 0, 0, 0),
                priceView = line.Object.Element<TextView>("Text", text =>
                {
                    text.style = style;
                    text.wraps = false;
                }),
            });
        }).Get<PriceLabel>()!;

    public void Show(float amount, ShopCurrency currency, Color color)
    {
        Object.SetActive(true);
        money.Object.SetActive(currency == ShopCurrency.Money);
        investigate.Object.SetActive(currency == ShopCurrency.Investigate);
        priceView.text = amount.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture);
        priceView.color = color;
    }
}
