/// <summary>
/// Puts right what a record from a file or a cloud may hold beyond what its form allows. Each
/// change is logged; the number of changes is the result.
/// </summary>
internal static class SaveCheck
{
    /// <summary>The bound for an item whose own stack is unknown because its file is damaged.</summary>
    private const int LargestStack = 99;

    public static int Mend(SettingData setting)
    {
        var (sound, picture) = (setting.soundSettingdata, setting.graphicSettingData);
        return Level(ref sound.volume) + Level(ref sound.music) + Level(ref sound.sfx) + Level(ref sound.environment) + Level(ref picture.brightness);
    }

    public static int Mend(GlobalPlayerProgress progress)
    {
        int faults = Mend(progress.storage ??= GlobalPlayerProgress.GetDefaultStorage(), PlayerInventoryManager.getStorageSetting);
        if (Array.Exists(progress.heroesProgress, h => h.hero == HeroType.None))
        {
            faults += Note("A hero is unknown");
            progress.heroesProgress = Array.FindAll(progress.heroesProgress, h => h.hero != HeroType.None);
        }
        foreach (var property in HeroPropertyManager.heroesConfig.heroes)
        {
            if (Array.Exists(progress.heroesProgress, h => h.hero == property.heroType)) continue;
            faults += Note($"{property.heroType} is missing");
            progress.heroesProgress = [.. progress.heroesProgress, HeroProgress.Of(property)];
        }
        foreach (var hero in progress.heroesProgress)
        {
            int chapters = ZonesManager.databaseManager?.GetDatabaseOfHero(hero.hero).zonesResources.Count ?? 0;
            if (hero.firstChapterZone >= ZonesList.Prologue && hero.firstChapterZone <= chapters) continue;
            faults += Note($"{hero.hero} can't begin at chapter {hero.firstChapterZone}");
            hero.firstChapterZone = ZonesList.Prologue;
        }
        return faults;
    }

    public static int Mend(StoryData story)
    {
        var layout = HeroPropertyManager.GetHeroProperty(story.heroType)?.inventorySetting ?? new();
        return Mend(story.inventory, layout) + (story.inventorySaveRoom is { } kept ? Mend(kept, layout) : 0);
    }

    private static int Mend(InventoryData inventory, InventorySlotsSettings layout) =>
        MendIndexes(inventory.items, Math.Max(inventory.items.Length, layout.equipSlots.Count() + layout.bagSlotCount)) + inventory.items.Sum(MendContents);

    /// <summary>An entry whose index is taken or out of range gets its place in the list, which is how files are written, or else the last free slot.</summary>
    private static int MendIndexes(ItemInventoryData[] entries, int slots)
    {
        var taken = new HashSet<int>();
        var misplaced = new List<int>();
        foreach (int place in Enumerable.Range(0, entries.Length).OrderBy(place => entries[place].index != place))
            if (entries[place].index < 0 || entries[place].index >= slots || !taken.Add(entries[place].index)) misplaced.Add(place);
        foreach (int place in misplaced)
        {
            Note($"Entry {place} named slot {entries[place].index}");
            entries[place].index = taken.Contains(place) ? Enumerable.Range(0, slots).Last(slot => !taken.Contains(slot)) : place;
            taken.Add(entries[place].index);
        }
        return misplaced.Count;
    }

    /// <summary>An unknown item, or less than one, leaves an empty slot. An amount is at most the item's stack.</summary>
    private static int MendContents(ItemInventoryData slot)
    {
        bool isEmpty = Inventory.IsEmptyKey(slot.itemId);
        int most = isEmpty ? 0 : StackOf(slot.itemId);
        if (isEmpty ? slot.amount >= 0 : slot.amount >= 1 && slot.amount <= most) return 0;
        int fault = Note($"Slot {slot.index} held {slot.amount} of {slot.itemId}");
        slot.amount = Math.Clamp(slot.amount, 0, most);
        if (slot.amount == 0) slot.itemId = "";
        return fault;
    }

    /// <summary>How many of an item one slot holds; 0 for an unknown key.</summary>
    private static int StackOf(string key)
    {
        if (DataBaseManager.IsDamaged(key)) return LargestStack;
        if (!DataBaseManager.isKeyContein(key)) return 0;
        return DataBaseManager.GetItem(key) is { isStackable: true } item ? item.limitItemsInPack : 1;
    }

    private static int Level(ref float level)
    {
        if (level is >= 0 and <= 1) return 0;
        int fault = Note($"A level was {level}");
        level = Math.Clamp(level, 0, 1);
        return fault;
    }

    private static int Note(string what)
    {
        Log.Warning(what);
        return 1;
    }
}
