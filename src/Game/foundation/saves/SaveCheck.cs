/// <summary>Puts right what a record from a file or a cloud may hold beyond what its form allows. Each change is logged; the number of changes is the result.</summary>
internal static class SaveCheck
{
    public static int Mend(SettingData setting)
    {
        var (sound, picture) = (setting.soundSettingdata, setting.graphicSettingData);
        return Level(ref sound.volume) + Level(ref sound.music) + Level(ref sound.sfx) + Level(ref sound.environment) + Level(ref picture.brightness);
    }

    public static int Mend(GlobalPlayerProgress progress)
    {
        int faults = Mend(progress.storage ??= GlobalPlayerProgress.GetDefaultStorage());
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

    public static int Mend(StoryData story) => Mend(story.inventory) + (story.inventorySaveRoom is { } kept ? Mend(kept) : 0);

    /// <summary>What is not known, or less than nothing, leaves an empty slot.</summary>
    private static int Mend(InventoryData inventory)
    {
        int faults = 0;
        foreach (var slot in inventory.items)
        {
            if (slot.amount >= 0 && (slot.itemId == "" || DataBaseManager.isKeyContein(slot.itemId))) continue;
            faults += Note($"Slot {slot.index} held {slot.amount} of {slot.itemId}");
            (slot.itemId, slot.amount) = ("", 0);
        }
        return faults;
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
