public sealed partial class GlobalPlayerProgress
{
    private const int Defeated = 3;

    /// <summary>Portals count the gods in an order of their own. The fifth god leaves nothing behind.</summary>
    private static readonly (string Portal, string Boss, string Lore)[] defeats =
    [
        ("legenderyPortalState1", "BOSS_DIE_Dagon", "Blessings of DagonItem"),
        ("legenderyPortalState2", "BOSS_DIE_Cthulhu", "Revelations of CthulhuItem"),
        ("legenderyPortalState3", "BOSS_DIE_Nyarlothotep", "Book of IodItem"),
        ("legenderyPortalState4", "BOSS_DIE_Shubnigurat", "The Arcana of QuellbrandItem"),
    ];

    /// <summary>Grants the mark and lore of every defeated god, whichever version of the game recorded the win.</summary>
    public static GlobalPlayerProgress ResolveBossPortalsGAchivments(GlobalPlayerProgress data)
    {
        if (data.gameAchievements is not { } flags) return data;
        var missing = new List<string>();
        foreach (var item in flags.items)
            foreach (var (portal, boss, lore) in defeats)
                if (item.Key == portal && item.GetIntValue >= Defeated) missing.AddRange([boss, lore]);
        foreach (var key in missing) flags.SetStringValue(key, "1");
        return data;
    }
}
