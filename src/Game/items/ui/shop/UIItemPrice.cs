/// <summary>The price tag below an offer. It turns grey when the hero can't pay.</summary>
public sealed class UIItemPrice : Component
{
    public const string SlotPath = "UI/OfferSlot";

    private const int Width = 36, Below = 2;                        // pixels

    public required UIInventoryItemSlot slot;
    public required PriceLabel label;

    /// <summary>A slot without an offer, as a shop with nothing to sell has one, is hidden with its tag.</summary>
    public void SetPrice(UIInventoryItem? item)
    {
        slot.Object.SetActive(item != null);
        if (item is not { data: var offer }) return;
        var currency = UIShop.Currency;
        label.Show(Shop.GetPriceSellItem(offer, currency), currency, Shop.IsCanSell(offer, currency) ? PriceLabel.ColorOf(currency) : Theme.TooDear);
    }

    protected override void Enabled()
    {
        slot.OnChangeItemInSlot += SetPrice;
        SetPrice(slot.item);
    }

    protected override void Disabled() => slot.OnChangeItemInSlot -= SetPrice;

    /// <summary>The root is the grid's cell, which is larger than the slot.</summary>
    [Template(SlotPath)]
    private static SceneObject Build()
    {
        const int beside = (Width - Theme.SlotSize) / 2;
        var cell = new SceneObject("Offer");
        cell.Add(new UiRect());
        var slot = UIInventoryItemSlot.AddTo(cell.Child("Slot"));
        slot.rect.Put(beside, 0, Theme.SlotSize, Theme.SlotSize);
        cell.Add(new UIItemPrice { slot = slot, label = PriceLabel.Make(slot.Object, -beside, Theme.SlotSize + Below, Width, Spot.Middle, TextStyle.Outline) });
        return cell;
    }
}
