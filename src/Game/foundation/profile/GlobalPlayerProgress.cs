using GameAchievements;

/// <summary>The progress that is kept across stories: heroes, flags, the storage and some totals.</summary>
public sealed class GlobalPlayerProgress
{
    public HeroProgress[] heroesProgress = [];
    public GameAchievementsData? gameAchievements;
    public InventoryData? storage;

    // Over all stories
    public int spentMoney, spentInfo, chocolateEating;
    [Established] public bool isShowedIntro;

    public static GlobalPlayerProgress GetDefaultData() => new()
    {
        heroesProgress = [.. HeroPropertyManager.heroesConfig.heroes.Select(HeroProgress.Of)],
        storage = GetDefaultStorage(),
    };

    /// <summary>Returns the storage contents of a new profile.</summary>
    public static InventoryData GetDefaultStorage()
    {
        string[] single =
        [
            "AidKit_Big", "AidKit_Medium", "AidKit_Small", "Ankh", "Azatoths Eye", "Essencial Salts", "Golden Bug", "Ibn-Ghazi`s liquid", "Noden's Conch",
            "U.S. Army identification tags",
        ];
        string[] byFives = ["Grenade", "MineFire", "Molotov", "TNT"];
        var things = single.Select(key => (Key: key, Amount: 1)).Concat(byFives.Select(key => (Key: key, Amount: 5)));
        return new()
        {
            items = [.. things.Select((thing, i) => new ItemInventoryData { index = i, itemId = thing.Key, amount = thing.Amount, isOpen = true })],
        };
    }

    /// <summary>
    /// Grants the mark and lore of every defeated god, whichever version of the game recorded the win.
    /// Azathoth, of whom no book tells, gets no mark either.
    /// </summary>
    public static GlobalPlayerProgress ResolveBossPortalsGAchivments(GlobalPlayerProgress data)
    {
        if (data.gameAchievements is not { } flags) return data;
        var missing = new List<string>();
        foreach (var item in flags.items)
            foreach (var god in GodFlags.Gods)
                if (GodFlags.BookOf(god) is { } book && item.Key == GodFlags.ArchOf(god) && item.GetIntValue >= SaveRoomLegendaryPortal.stateFinished)
                    missing.AddRange([GodFlags.DeathOf(god), book]);
        foreach (var key in missing) flags.SetStringValue(key, "1");
        return data;
    }

    public HeroProgress? GetHeroesProgress(HeroType heroType)
    {
        if (Array.Find(heroesProgress, h => h.hero == heroType) is { } found) return found;
        Log.Error("Not found hero type: " + heroType);
        return null;
    }

    /// <summary>A profile that is older than the hero gets his record now.</summary>
    public HeroProgress GetOrAddHeroesProgress(HeroProperty property)
    {
        if (!Array.Exists(heroesProgress, h => h.hero == property.heroType)) heroesProgress = [.. heroesProgress, HeroProgress.Of(property)];
        return GetHeroesProgress(property.heroType)!;
    }

    public void Unlock(HeroType heroType)
    {
        foreach (var progress in heroesProgress) progress.isUnlock |= progress.hero == heroType;
    }

    public void UnlockAll()
    {
        foreach (var progress in heroesProgress) progress.isUnlock = true;
    }

    public bool IsUnlocked(HeroType heroType) => Array.Exists(heroesProgress, h => h.hero == heroType && h.isUnlock);
}
