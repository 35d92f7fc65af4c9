namespace ZoneGeneration;

/// <summary>
/// Fills a built zone with loot: it decides the kinds of its random chests and shares items, money and evidence among all containers.
/// It draws from the zone's random stream, so a saved zone gets the same loot.
/// </summary>
public sealed class ZoneFiller
{
    private delegate void FillOperation(IReadOnlyList<Chest> chests, float total, bool isFurniture);

    // most that one round gives to a chest
    private const int FurnitureHandful = 4, ChestMoney = 99, ChestEvidence = 49;

    /// <summary>Share of the zone's money and evidence for each kind.</summary>
    public readonly Dictionary<ChestType, float> chestTypeWeight = new()
    {
        [ChestType.Furniture] = .1f, [ChestType.CommonChest] = .2f, [ChestType.RareChest] = .3f, [ChestType.EpicChest] = .4f,
    };

    private readonly ZoneConfig zone;
    private readonly IReadOnlyList<Room> rooms;
    private readonly ZoneChestProps props;

    public ZoneFiller(ZoneConfig zone, IReadOnlyList<Room> rooms)
    {
        this.zone = zone;
        this.rooms = rooms;
        props = zone.zoneChestProps;
    }

    private List<Chest> ChestsOf(ChestType type) => [.. rooms.SelectMany(room => room.GetAllChests(type))];

    // ---- things

    public void GenerateQuestItems() => GenerateChests(FillFurnitureLoot());

    /// <summary>Spreads some things over the furniture, one for each piece before any gets a second.</summary>
    /// <returns>How many more of each may still lie in chests.</returns>
    public QuantitativeItemList FillFurnitureLoot()
    {
        if (props.furnitureGeneralItems == null) return new();
        var rolled = props.furnitureGeneralItems.Clone();
        rolled.RandomizeAmountLoots();
        var limits = rolled.Clone();
        foreach (var limit in limits.items) limit.amount = limit.maxAmount - limit.amount;

        var furniture = ChestsOf(ChestType.Furniture);
        var pool = new List<Chest>();
        foreach (var entry in rolled.items)
            for (int i = 0; i < entry.amount && furniture.Count > 0; i++)
            {
                if (pool.Count == 0) pool.AddRange(furniture);
                TakeOne(pool).additionalItems.Add(entry.item);
            }
        return limits;
    }

    public void GenerateChests(QuantitativeItemList limits)
    {
        List<RandomChest> places = [.. rooms.SelectMany(room => room.GetAllRandomChests())];
        List<ZoneChestData> kinds = [.. props.GetChestsData(places.Count).Where(kind => kind.amount > 0)];
        foreach (var place in places)
        {
            var kind = kinds[RandomHelper.Index(kinds.Count)];
            if (--kind.amount < 1) kinds.Remove(kind);
            place.Initialize(kind.type);
        }
        List<Chest> chests = [.. rooms.SelectMany(room => room.GetAllChests())];
        foreach (var chest in chests) chest.InitLoot();
        RandomizeSlotsInChests(chests, limits);
    }

    public void RandomizeSlotsInChests(IReadOnlyList<Chest> chests, QuantitativeItemList limits)
    {
        foreach (var chest in chests)
        {
            var kept = new List<Chest.ChestSlot>();
            for (int i = chest.additionalSlotsSetting.Length - 1; i >= 0; i--)
                if (RandomHelper.Index(100) < chest.additionalSlotsSetting[i].chance) kept.Insert(0, chest.additionalSlotsSetting[i]);
            chest.currentSlotsSetting = [.. kept];
        }
        FillChestsLoot(chests, limits);
    }

    public void FillChestsLoot(IReadOnlyList<Chest> chests, QuantitativeItemList limits)
    {
        var all = Enum.GetValues<ChestType>().ToDictionary(type => type, props.GetCommonItemsOfType);
        foreach (var items in all.Values) RemoveLockedItems(items);
        var fresh = all.ToDictionary(kind => kind.Key, kind => new List<ItemData>(kind.Value));
        foreach (var (type, items) in fresh) if (type != ChestType.Furniture) RemoveDuplicateItemsOfPlayerInvetory(items);
        foreach (var chest in chests)
            foreach (var slot in chest.currentSlotsSetting)
                if (GetItemForChestSlot(all[slot.type], fresh[slot.type], limits) is { } item) chest.additionalItems.Add(item);
    }

    /// <summary>Each item is used once before any repeats; after that the limits apply.</summary>
    public static ItemData? GetItemForChestSlot(IReadOnlyList<ItemData> baseList, List<ItemData> temporaryList, QuantitativeItemList limits)
    {
        if (temporaryList.Count > 0) return TakeOne(temporaryList);
        if (baseList.Count == 0) return null;
        var item = baseList[RandomHelper.Index(baseList.Count)];
        return isCanAddItem(item, limits) ? item : null;
    }

    public static bool isCanAddItem(ItemData item, QuantitativeItemList limits)
    {
        if (limits.items.Find(limit => limit.item == item) is not { } entry) return true;
        if (entry.amount <= 0) return false;
        entry.amount--;
        return true;
    }

    public static void RemoveLockedItems(List<ItemData> items) => items.RemoveAll(item => item.isLocked);

    public static void RemoveDuplicateItemsOfPlayerInvetory(List<ItemData> items)
    {
        var carried = PlayerInventoryManager.GetCurrentHeroInventory().allItems;
        items.RemoveAll(item => carried.Exists(slot => slot.item?.data == item));
    }

    /// <summary>Every entry of the lists goes into one of the chests, whatever it weighs.</summary>
    [Established]
    public static void RandomizeItems(IReadOnlyList<Chest> chests, ZoneItemsList[]? lists)
    {
        if (lists == null) return;
        if (chests.Count == 0) Log.Warning("Для указанного списка предметов не сгенерилось ни одного сундука.");
        else foreach (var entry in lists.SelectMany(list => list.items)) chests[RandomHelper.Index(chests.Count)].additionalItems.Add(entry.item);
    }

    /// <summary>
    /// One of each goes into a chest that every player finds and can open, before the last room.
    /// This comes after all other loot, so that the zones of older saves keep theirs.
    /// </summary>
    public void AddRemedies(ZoneMonstersList enemies)
    {
        var open = rooms.Where(room => room.config.type == RoomType.Common).SelectMany(room => room.GetAllChests()).Where(chest => chest is not ChestLock);
        Chest[] places = [.. open.Where(chest => chest.type != ChestType.Furniture)];
        if (places.Length == 0) places = [.. open];
        if (places.Length == 0) return;
        foreach (var remedy in enemies.remedies) places[RandomHelper.Index(places.Length)].additionalItems.Add(remedy);
    }

    // ---- money and evidence

    public void GenerateZoneMoney()
    {
        PrepareChestTypeWeight();
        int totalMoney = GameRandom.Current.Int(zone.moneyAmount.min, zone.moneyAmount.max);
        int totalClues = GameRandom.Current.Int(zone.intelligenceAmount.min, zone.intelligenceAmount.max);
        foreach (var (fill, total) in new (FillOperation, int)[] { (FillChestsWithMoney, totalMoney), (FillChestsWithIntelligence, totalClues) })
            foreach (var type in Enum.GetValues<ChestType>()) GenerateChestProps(type, total * chestTypeWeight[type], fill, type == ChestType.Furniture);
    }

    /// <summary>The better chests get more where there are none of a lesser kind.</summary>
    public void PrepareChestTypeWeight()
    {
        if (ChestsOf(ChestType.CommonChest).Count == 0)
        {
            chestTypeWeight[ChestType.RareChest] += .1f;
            chestTypeWeight[ChestType.EpicChest] += .1f;
        }
        else if (ChestsOf(ChestType.RareChest).Count == 0)
        {
            chestTypeWeight[ChestType.CommonChest] += .1f;
            chestTypeWeight[ChestType.EpicChest] += .2f;
        }
    }

    /// <summary>Shares an amount among at least half of the chests, but never among all when there are several.</summary>
    private void GenerateChestProps(ChestType type, float total, FillOperation fill, bool isFurniture)
    {
        var chests = ChestsOf(type);
        if (chests.Count == 0) return;
        int count = 1;
        if (chests.Count > 1)
        {
            count = RandomHelper.Int(chests.Count / 2, chests.Count - 1);
            chests.Shuffle();
        }
        fill(chests[..count], total, isFurniture);
    }

    private static void FillChestsWithMoney(IReadOnlyList<Chest> chests, float total, bool isFurniture) =>
        HandOut(chests, total, least: 1, isFurniture ? FurnitureHandful : ChestMoney, (chest, handful) => chest.moneyAmount += handful);

    private static void FillChestsWithIntelligence(IReadOnlyList<Chest> chests, float total, bool isFurniture) =>
        HandOut(chests, total, least: 0, isFurniture ? FurnitureHandful : ChestEvidence, (chest, handful) => chest.intelligenceAmount += handful);

    /// <summary>Hands out the amount in rounds. The last round is completed, so the chests hold more than the total.</summary>
    private static void HandOut(IReadOnlyList<Chest> chests, float total, int least, int most, Action<Chest, int> give)
    {
        while (total > 0)
            foreach (var chest in chests)
            {
                int handful = RandomHelper.Int(least, most);
                give(chest, handful);
                total -= handful;
            }
    }

    private static T TakeOne<T>(List<T> from)
    {
        int index = RandomHelper.Index(from.Count);
        var taken = from[index];
        from.RemoveAt(index);
        return taken;
    }
}
