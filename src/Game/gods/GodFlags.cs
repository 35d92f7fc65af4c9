using GameAchievements;
using static LegenderyInfoItemDatabase;

/// <summary>The five gods, and the flags that remember what became of each.</summary>
public static class GodFlags
{
    /// <summary>From the left arch of the Station to the right one. <see cref="BossesType"/> counts them in another order.</summary>
    public static readonly BossesType[] Gods = [BossesType.Dagon, BossesType.Cthulhu, BossesType.Nyarlothotep, BossesType.Shubnigurat, BossesType.Azatoth];

    /// <summary>The state of his arch, which <see cref="SaveRoomLegendaryPortal"/> explains.</summary>
    public static string ArchOf(BossesType god) => $"legenderyPortalState{Array.IndexOf(Gods, god) + 1}";

    /// <summary>1 once the win screen has shown his end.</summary>
    public static string DeathOf(BossesType god) => UIWinerScreenItem.KEYDEAD + god;

    /// <summary>1 once his own book is known. Null for Azathoth, who leaves nothing behind.</summary>
    public static string? BookOf(BossesType god) => god switch
    {
        BossesType.Dagon => "Blessings of DagonItem",
        BossesType.Cthulhu => "Revelations of CthulhuItem",
        BossesType.Nyarlothotep => "Book of IodItem",
        BossesType.Shubnigurat => "The Arcana of QuellbrandItem",
        BossesType.Azatoth => null,
    };

    public static bool IsBeaten(BossesType god, GameAchievementsData flags) => flags.GetIntValue(ArchOf(god)) >= SaveRoomLegendaryPortal.stateFinished;
}
