using static LegenderyInfoItemDatabase;

namespace GamePlayEvents;

/// <summary>Gives the beaten god's own book, of which the Station will have news, and shows the win screen.</summary>
public sealed class GodBeatenEvent : GamePlayEvent
{
    public required BossesType bossType;

    /// <summary>Null for Azathoth, who leaves nothing behind.</summary>
    public static ItemData? BookOf(BossesType god) => god switch
    {
        BossesType.Dagon => DataBaseManager.GetItem("Blessings of Dagon"),
        BossesType.Cthulhu => DataBaseManager.GetItem("Revelations of Cthulhu"),
        BossesType.Nyarlothotep => DataBaseManager.GetItem("Book of Iod"),
        BossesType.Shubnigurat => DataBaseManager.GetItem("The Arcana of Quellbrand"),
        BossesType.Azatoth => null,
    };

    public override void Run(object? sender)
    {
        if (BookOf(bossType) is { } book)
            foreach (string flag in (string[])[book.LoreKey, UnlockInfoEvent.NewsKey])
                new ChangeGameplayAchievementEvent { achivement = new() { Key = flag, Value = "1" } }.Run(sender);
        new ShowWinerScreenEvent { bossType = bossType }.Run(sender);
    }
}
