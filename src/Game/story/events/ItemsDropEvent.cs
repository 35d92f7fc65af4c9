namespace GamePlayEvents;

/// <summary>Money, evidence and things fall to the floor around the sender, or around the hero.</summary>
public sealed class ItemsDropEvent : GamePlayEvent
{
    public int money;

    /// <summary>Evidence.</summary>
    public int intelligence;
    public ItemData[] items = [];

    /// <summary>All items: only those still locked. One random item: only one that is not.</summary>
    public bool isDropLockedItem;
    public bool isRandomOneItem;

    public override void Run(object? sender) => Pending.DropItems(money, intelligence, Choose(), PlaceOf(sender));

    private ItemData[] Choose()
    {
        if (!isRandomOneItem) return Array.FindAll(items, item => !isDropLockedItem || item.isLocked);
        var candidates = Array.FindAll(items, item => !isDropLockedItem || !item.isLocked);
        return candidates.Length == 0 ? [] : [candidates[RandomHelper.Index(candidates.Length)]];
    }
}
