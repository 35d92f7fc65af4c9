using Localization;
using Sounds;

/// <summary>The window in which the hero buys a seller's offers and sells his own items.</summary>
public sealed class UIShop : TwoSidedWindow
{
    public const string Screen = "Shop";

    [TextId] private const int PocketsFullText = 2316;

    private const int OfferColumns = 4, OffersTop = 88;
    private static readonly Point OfferPitch = new(38, 46);

    public readonly UIShopWindow shopWindow = new();
    public readonly UIShopPlayerInvetory playerInventory = new();
    public SoundClip? buySoundMoney = SoundClip.Get("Gains/BuyMoney"), buySoundInfo = SoundClip.Get("Gains/BuyEvidence");
    public SoundClip? sellSoundMoney = SoundClip.Get("Gains/SellMoney"), sellSoundInfo = SoundClip.Get("Gains/SellEvidence");

    private Image sellerPortret = null!, background = null!;
    private Inventory? inventory;

    public static UIShop? Instance { get; private set; }

    /// <summary>The currency of the shop that is shown.</summary>
    public static ShopCurrency Currency => Shop.currentProperty?.currency ?? ShopCurrency.Money;

    public override void Init()
    {
        if (inventory != null) return;
        Instance = this;
        base.Init();
        inventory = playerInventory.getInventory;
    }

    public override void StartShow()
    {
        if (inventory == null || Shop.currentProperty is not { } seller || Shop.getShopInventory is not { } offers) return;
        shopWindow.Initialize(offers);
        ShowSprite(sellerPortret, seller.portret);
        ShowSprite(background, seller.background);
        inventory.OnChangeMoney += RefreshPrices;
        inventory.OnChangeInvestigate += RefreshPrices;
        inventory.onEquipChange += shopWindow.RefreshPrices;
        base.StartShow();
        StoryController.currentStory?.achivementData.isUseStore = true;
    }

    public override void Disable()
    {
        inventory?.OnChangeMoney -= RefreshPrices;
        inventory?.OnChangeInvestigate -= RefreshPrices;
        inventory?.onEquipChange -= shopWindow.RefreshPrices;
        base.Disable();
    }

    public void CloseShop() => Close();

    public static void CallNoMoney()
    {
        GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.noMoney), Theme.Harm);
        UISoundsManager.Instance?.PlayRefuse();
    }

    public static void CallBuySuccessful(int fundsAmount, ShopCurrency type)
    {
        GameUIMessages.DisplayText(TradeText(LocalizationInterface.fundsSpent, fundsAmount, type), Color.White);
        PlaySound(type == ShopCurrency.Money ? Instance?.buySoundMoney : Instance?.buySoundInfo);
    }

    /// <summary>What was bought last didn't fit, and lies on the floor behind the window.</summary>
    public static void CallPocketsFull() => GameUIMessages.DisplayText(LocalizationManager.GetText(PocketsFullText), Color.White);

    public static void CallSellSuccessful(int fundsAmount, ShopCurrency type)
    {
        GameUIMessages.DisplayText(TradeText(LocalizationInterface.receivedFunds, fundsAmount, type), Theme.Good);
        PlaySound(type == ShopCurrency.Money ? Instance?.sellSoundMoney : Instance?.sellSoundInfo);
    }

    public static void PlaySound(SoundClip? clip) => UISoundsManager.Instance?.PlayUISound(UISoundClipType.None, clip);

    /// <summary>A translation with a broken placeholder still tells the amount.</summary>
    private static string TradeText(int textId, int amount, ShopCurrency type)
    {
        const string placeholder = "{0}";
        string text = LocalizationManager.GetText(textId);
        string currency = LocalizationManager.GetText(type == ShopCurrency.Money ? LocalizationInterface.moneyPickup : LocalizationInterface.infoPickup);
        return $"{(text.Contains(placeholder) ? text.Replace(placeholder, amount.ToString()) : $"{text} {amount}")} {currency}";
    }

    private void RefreshPrices(int balance) => shopWindow.RefreshPrices();

    [Screen(SceneLoader.GamePlay, Screen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = ItemWindows.MakeScreen(root, Screen, out var frame);
        canvas.Object.Add<UIShop>().Build(frame);
        return canvas;
    }

    private void Build(SceneObject frame)
    {
        BuildSides(frame, playerInventory, shopWindow);
        background = Widgets.Picture(frame, "", RightLeft, Edge, RightWidth, FootButtonTop - Edge - Theme.Edge);
        sellerPortret = Widgets.Picture(frame, "", RightLeft + (RightWidth - PortraitSize) / 2, Edge + Theme.Edge, PortraitSize, PortraitSize);
        int rows = UIShopWindow.limitForSliderItems / OfferColumns;
        MakeScrollingGrid(frame, shopWindow, OffersTop, rows * OfferPitch.Y, OfferColumns, OfferPitch);
        playerInventory.infoWindowView = MakePanel(frame, new UIShopPlayerInventoryInfo()).Object;
        shopWindow.infoWindowView = MakePanel(frame, new UIShopInfoWindow()).Object;
        input = new(null, MenuKey.Back(Close, closeButtonDescription));
        ItemWindows.MakeButton(frame, RightLeft, FootButtonTop, RightWidth, closeButtonDescription, input.WhileOpen(CloseShop));
    }

    [Reset]
    private static void Reset() => Instance = null;
}
