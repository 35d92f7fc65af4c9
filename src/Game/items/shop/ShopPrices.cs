/// <summary>Calculates prices, in single precision, from an item's worth, a shop's ratio and the hero's equipment.</summary>
public static class ShopPrices
{
    private const float Least = 0.05f, Most = 2147483648f, Percent = 0.01f;

    /// <summary>Returns the price that the hero pays. It is truncated, so a deep discount makes an item free.</summary>
    public static float Ask(int value, float ratio, int discountPercent)
    {
        float price = value * ratio;
        return MathF.Truncate(Math.Clamp(price + discountPercent * -Percent * price, Least, Most));
    }

    /// <summary>Returns the price that the hero gets. It may have a fraction, which is dropped when it is paid.</summary>
    public static float Offer(int value, float ratio, int overchargePercent)
    {
        float price = value * ratio;
        return price + overchargePercent * Percent * price;
    }
}
