namespace GamePlayEvents;

/// <summary>Drops money, evidence and items around the sender, or around the hero.</summary>
public sealed class ItemsDropEvent : GamePlayEvent
{
    public int money;

    /// <summary>Evidence.</summary>
    public int intelligence;

    /// <summary>Empty entries are blanks for the random choice.</summary>
    public ItemData?[] items = [];

    /// <summary>When all items drop, only the locked ones do; a single random item is chosen among the unlocked ones.</summary>
    public bool isDropLockedItem;
    public bool isRandomOneItem;

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        var (place, floor) = (PlaceOf(sender), room.pickableItemsContainer);
        List<SceneObject> falling = [.. (isRandomOneItem ? ChooseOne() : ChooseAll()).Select(item => ChestItemUtility.MakeItem(item, floor, place))];
        if (money > 0) falling.Add(ChestItemUtility.MakeMoney(money, floor, place));
        if (intelligence > 0) falling.Add(ChestItemUtility.MakeIntelligence(intelligence, floor, place));
        ItemDroperHelper.DropItem(falling, room, place, isOfHero: sender is not Component);
    }

    private List<ItemData> ChooseAll()
    {
        var chosen = new List<ItemData>();
        foreach (var item in items)
            if (item == null) Log.Error($"Slot on {this}is empty");
            else if (!isDropLockedItem || item.isLocked) chosen.Add(item);
        return chosen;
    }

    private List<ItemData> ChooseOne()
    {
        var candidates = Array.FindAll(items, item => !isDropLockedItem || item is not { isLocked: true });
        return candidates.Length > 0 && candidates[RandomHelper.Index(candidates.Length)] is { } item ? [item] : [];
    }
}
