/// <summary>
/// What a death brings back to the hub: what was carried out of it, used or not. What has gone into the storage since then stays there instead,
/// and what was taken out of the storage comes back as well, so that no thing is lost or doubled. Money comes back as it was, whatever it has bought since.
/// Things of a kind are alike: the ones carried out count as the first to be used, and as the last to be put away.
/// </summary>
public static partial class PlayerInventoryManager
{
    /// <summary>What a death would bring back now. The story's record follows when the storage is saved; null while it holds as it is.</summary>
    private static Inventory? carriedOut;

    /// <summary>Keys of the things carried out that exist no longer, one for each unit. Kept like <see cref="carriedOut"/>.</summary>
    private static List<string>? spent;

    /// <summary>The units in the storage when they were last counted.</summary>
    private static Dictionary<ItemData, int> counted = [];

    private static Inventory CarriedOut => carriedOut ??= new(null, HeroLayout, Story?.inventorySaveRoom ?? new());
    private static List<string> Spent => spent ??= [.. Story?.spentSinceSaveRoom ?? []];

    /// <summary>Notes that one of the hero's things exists no longer.</summary>
    public static void Spend(ItemData item)
    {
        if (Story == null) return;
        CountStorage();                                             // first, for it may change what counts as carried out
        if (UnitsSpent(item) < UnitsOf(CarriedOut).GetValueOrDefault(item)) Spent.Add(item.Id);
    }

    /// <summary>Notes what has moved between hero and storage. It is due when the storage is closed: what the hero finds or uses later tells nothing.</summary>
    public static void CountStorage()
    {
        if (Story == null) return;
        var stored = UnitsOf(GetCurrentStorageInventory());
        var carried = UnitsOf(GetCurrentHeroInventory());
        var before = counted;                                       // not earlier, for the storage may have been built just now
        counted = stored;
        foreach (var (item, count) in stored) PutAway(item, count - before.GetValueOrDefault(item), carried.GetValueOrDefault(item));
        foreach (var (item, count) in before)
            if (count > stored.GetValueOrDefault(item)) Add(CarriedOut, item, count - stored.GetValueOrDefault(item));
    }

    public static void SaveCurrentStateStorageToUserProfile()
    {
        if (Story is not { } story) return;
        CountStorage();
        if (carriedOut != null) story.inventorySaveRoom = carriedOut.getInventoryData;
        if (spent != null) story.spentSinceSaveRoom = [.. spent];
        UserProfileController.profile!.globalHeroProgress.storage = GetCurrentStorageInventory().getInventoryData;
    }

    /// <summary>Records the inventory when the hero leaves the hub; a death restores it.</summary>
    public static void SaveInventoryStateOutSaveRoom()
    {
        if (Story is not { } story) return;
        CountStorage();
        story.inventorySaveRoom = GetCurrentHeroInventory().getInventoryData;
        story.spentSinceSaveRoom = [];
        ForgetCarriedOut();
    }

    /// <summary>Also saves the storage, which takes what the hero has no room for.</summary>
    public static void LoadSaveRoomInventory()
    {
        if (Story is not { } story) return;
        CountStorage();
        int slots = HeroLayout.inventorySize;                       // of those beyond, some may have room by now
        var record = CarriedOut.getInventoryData;
        record.items = record.items[..slots];
        var carried = new Inventory(null, HeroLayout, record);
        foreach (var slot in CarriedOut.allItems.Skip(slots))
            for (int left = slot.item?.count ?? 0; left > 0; left--)
                if (!carried.TryAddItem(new(slot.item!.data))) Add(GetCurrentStorageInventory(), slot.item.data, 1);
        story.inventory = carried.getInventoryData;
        story.inventorySaveRoom = story.inventory;
        story.spentSinceSaveRoom = [];
        ForgetCarriedOut();
        UserProfileController.profile!.globalHeroProgress.storage = GetCurrentStorageInventory().getInventoryData;
    }

    /// <summary>
    /// Only what the hero lacks of the things carried out, and hasn't used, is taken from them; the rest of what he put away was found or bought on the way.
    /// </summary>
    private static void PutAway(ItemData item, int count, int carried)
    {
        for (; count > 0 && UnitsOf(CarriedOut).GetValueOrDefault(item) > carried + UnitsSpent(item); count--)
            CarriedOut.RemoveItem(CarriedOut.allItems.FindLastIndex(slot => slot.item?.data == item));
    }

    private static int UnitsSpent(ItemData item) => Spent.Count(key => key == item.Id);

    private static void ForgetCarriedOut() => (carriedOut, spent) = (null, null);

    private static Dictionary<ItemData, int> UnitsOf(Inventory inventory) =>
        inventory.allItems.Where(slot => slot.isOccupied)
            .GroupBy(slot => slot.item!.data, slot => slot.item!.count).ToDictionary(kind => kind.Key, Enumerable.Sum);
}
