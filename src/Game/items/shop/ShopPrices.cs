/// <summary>How prices follow from a thing's worth, a shop's ratio and what the hero wears. Counted in single precision.</summary>
public static class ShopPrices
{
    private const float Least = 0.05f, Most = 2147483648f, Percent = 0.01f;

    /// <summary>What the hero pays: whole, so that a deep discount makes a thing free.</summary>
    public static float Ask(int value, float ratio, int discountPercent)
    {
        float price = value * ratio;
        return MathF.Truncate(Math.Clamp(price + discountPercent * -Percent * price, Least, Most));
    }

    /// <summary>What the hero gets: may show a fraction, which is cut when it is paid.</summary>
    public static float Offer(int value, float ratio, int overchargePercent)
    {
        float price = value * ratio;
        return price + overchargePercent * Percent * price;
    }
}
