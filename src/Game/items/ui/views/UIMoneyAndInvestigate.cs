/// <summary>The hero's money and evidence, as two counters.</summary>
public sealed class UIMoneyAndInvestigate : Component
{
    /// <summary>Pixels of one counter with its icon.</summary>
    public const int Width = 54;

    private const int Wheels = 5, WheelsLeft = 12;                  // digits; pixels from the icon's left edge

    private TextView moneyAmount = null!, investigateAmount = null!;
    private UICounterManager? moneyWheels, investigateWheels;
    private Inventory? purse;

    public static UIMoneyAndInvestigate Make(SceneObject parent, Point money, Point evidence) => parent.Add(new UIMoneyAndInvestigate
    {
        moneyAmount = MakeCounter(parent, money, ShopCurrency.Money),
        investigateAmount = MakeCounter(parent, evidence, ShopCurrency.Investigate),
    });

    /// <summary>The same with the amounts on wheels, for a window that has the room.</summary>
    public static UIMoneyAndInvestigate MakeOnWheels(SceneObject parent, Point money, Point evidence)
    {
        var made = Make(parent, money, evidence);
        made.moneyWheels = UICounterManager.Make(parent, money.X + WheelsLeft, money.Y, Wheels);
        made.investigateWheels = UICounterManager.Make(parent, evidence.X + WheelsLeft, evidence.Y, Wheels);
        return made;
    }

    public void Init()
    {
        Unsubscribe();
        purse = ItemWindows.HeroInventory;
        purse.OnChangeMoney += UpdateMoney;
        purse.OnChangeInvestigate += UpdateInvestigate;
        UpdateMoney(purse.money);
        UpdateInvestigate(purse.investigate);
    }

    public void UpdateMoney(int money) => Show(money, moneyAmount, moneyWheels);

    public void UpdateInvestigate(int investigate) => Show(investigate, investigateAmount, investigateWheels);

    protected override void Disabled() => Unsubscribe();

    private void Unsubscribe()
    {
        purse?.OnChangeMoney -= UpdateMoney;
        purse?.OnChangeInvestigate -= UpdateInvestigate;
    }

    /// <summary>An amount that is too large for the wheels is written out.</summary>
    private static void Show(int amount, TextView text, UICounterManager? wheels)
    {
        bool isOnWheels = amount <= wheels?.GetMaxCount();
        text.text = isOnWheels ? "" : amount.ToString();
        wheels?.Object.SetActive(isOnWheels);
        wheels?.DisplayNumber(amount);
    }

    private static TextView MakeCounter(SceneObject parent, Point at, ShopCurrency currency)
    {
        var label = PriceLabel.Make(parent, at.X, at.Y, Width, Spot.Left, TextStyle.Shadow);
        label.Show(0, currency, PriceLabel.ColorOf(currency));
        return label.priceView;
    }
}
