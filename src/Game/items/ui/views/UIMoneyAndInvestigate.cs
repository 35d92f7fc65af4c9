/// <summary>The hero's money and evidence, as two counters.</summary>
public sealed class UIMoneyAndInvestigate : Component
{
    /// <summary>Pixels of one counter with its icon.</summary>
    public const int Width = 54;

    private TextView moneyAmount = null!, investigateAmount = null!;
    private Inventory? purse;

    public static UIMoneyAndInvestigate Make(SceneObject parent, Point money, Point evidence) => parent.Add(new UIMoneyAndInvestigate
    {
        moneyAmount = MakeCounter(parent, money, ShopCurrency.Money),
        investigateAmount = MakeCounter(parent, evidence, ShopCurrency.Investigate),
    });

    public void Init()
    {
        Unsubscribe();
        purse = ItemWindows.HeroInventory;
        purse.OnChangeMoney += UpdateMoney;
        purse.OnChangeInvestigate += UpdateInvestigate;
        UpdateMoney(purse.money);
        UpdateInvestigate(purse.investigate);
    }

    public void UpdateMoney(int money) => moneyAmount.text = money.ToString();

    public void UpdateInvestigate(int investigate) => investigateAmount.text = investigate.ToString();

    protected override void Disabled() => Unsubscribe();

    private void Unsubscribe()
    {
        purse?.OnChangeMoney -= UpdateMoney;
        purse?.OnChangeInvestigate -= UpdateInvestigate;
    }

    private static TextView MakeCounter(SceneObject parent, Point at, ShopCurrency currency)
    {
        var label = PriceLabel.Make(parent, at.X, at.Y, Width, Spot.Left, TextStyle.Shadow);
        label.Show(0, currency, PriceLabel.ColorOf(currency));
        return label.priceView;
    }
}
