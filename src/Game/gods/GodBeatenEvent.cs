using static LegenderyInfoItemDatabase;

namespace GamePlayEvents;

/// <summary>Gives the beaten god's own book, of which the Station will have news, and shows the win screen.</summary>
public sealed class GodBeatenEvent : GamePlayEvent
{
    public required BossesType bossType;

    public override void Run(object? sender)
    {
        if (GodFlags.BookOf(bossType) is { } book)
            foreach (string flag in (string[])[book, UnlockInfoEvent.NewsKey])
                new ChangeGameplayAchievementEvent { achivement = new() { Key = flag, Value = "1" } }.Run(sender);
        new ShowWinerScreenEvent { bossType = bossType }.Run(sender);
    }
}
