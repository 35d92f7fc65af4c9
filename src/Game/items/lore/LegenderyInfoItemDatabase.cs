using Localization;
using StorePlatfroms;

/// <summary>
/// What each lore item tells about the five gods. Nothing is kept: each answer asks the flags
/// anew, since lore may come in the middle of a scene.
/// </summary>
public sealed class LegenderyInfoItemDatabase : Component
{
    private const int Unknown = 100;
    private LoreTable? table;

    public enum BossesType { Dagon = 0, Cthulhu = 1, Shubnigurat = 2, Nyarlothotep = 3, Azatoth = 4 }

    public ItemInfo[] data { get => field ?? Table.items; set; } = null!;

    /// <summary>Text ids of the gods' names.</summary>
    public LocalText[] bossesNameOfType { get => field ?? Table.gods; set; } = null!;

    private LoreTable Table => table ??= Resources.Load<LoreTable>(LoreTable.Path) ?? new();

    private IEnumerable<ItemInfo> Entries => data.Where(HasItem);

    /// <summary>100 while nothing is known about a god, 0 when all is.</summary>
    public int GetMindPercent(BossesType type) =>
        Math.Clamp(Unknown - Entries.Where(info => info.item.IsLoreKnown).SelectMany(info => info.bossPerecnts)
            .Where(boss => boss.type == type).Sum(boss => boss.percent), 0, Unknown);

    /// <summary>Returns the gods that a lore item describes; it is empty for other items.</summary>
    public int[] GetBossesNamesOfItemUnlock(ItemData itemData) =>
        Entries.LastOrDefault(info => info.item == itemData) is { } info
            ? Array.ConvertAll(info.bossPerecnts, boss => bossesNameOfType[(int)boss.type].id)
            : [];

    public void CheckUnlockInfoForAchievment()
    {
        var gods = Enum.GetValues<BossesType>();
        int known = gods.Count(god => GetMindPercent(god) == 0);
        if (known > 0) Unlock(AchivementsId.COMPLETE_BOSS_INFO);
        if (known < gods.Length) return;
        Unlock(AchivementsId.ALL_COMPLETE_BOSS_INFO);
        Unlock(AchivementsId.COMPLETE_ALL_SECOND_QUEST);
    }

    private static bool HasItem(ItemInfo? info)
    {
        if (info?.item == null) Log.Error("Item equal null in LegenderyInfoItemDatabase");
        return info?.item != null;
    }

    private static void Unlock(AchivementsId achievement) => StorePlatformManager.UnlockAchievement(achievement.ToString());

    public sealed class ItemInfo
    {
        public required ItemData item;

        /// <summary>The hero whose errand gives it; none for what a god leaves.</summary>
        public HeroType foundBy = HeroType.None;

        /// <summary>A god may be listed twice; both entries count.</summary>
        public BossInfo[] bossPerecnts = [];
    }

    public sealed class BossInfo
    {
        public BossesType type;

        /// <summary>The amount by which the item lowers the god's unknown percentage.</summary>
        public int percent;
    }
}

/// <summary>The lore of the game: the gods in the order of their numbers, and the items that describe them.</summary>
public sealed class LoreTable
{
    public const string Path = "Lore/Gods";

    public LocalText[] gods = [];
    public LegenderyInfoItemDatabase.ItemInfo[] items = [];
}
