/// <summary>The highlight of an item, which the rim of its slot shows.</summary>
public enum SlotRim { Plain, Costly, Special, Quest }

/// <summary>Chooses the rim of a slot by the item in it.</summary>
public static class SlotRims
{
    private const float CostlyShare = .25f;                         // of all items, by their value in money

    public static SlotRim Of(ItemData item) => item switch
    {
        QuestItemData => SlotRim.Quest,
        SpecialItemData => SlotRim.Special,
        _ => IsCostly(item) ? SlotRim.Costly : SlotRim.Plain,
    };

    public static string SpriteOf(ItemData? item) => "Ui/Slot_" + (item == null ? SlotRim.Plain : Of(item));

    private static bool IsCostly(ItemData item)
    {
        var all = DataBaseManager.itemDataBase.Values;
        return all.Count(other => other.moneySellValue > item.moneySellValue) < all.Count * CostlyShare;
    }
}
