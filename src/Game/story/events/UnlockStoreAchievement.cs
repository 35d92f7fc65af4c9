using StorePlatfroms;

namespace GamePlayEvents;

/// <summary>Reports an achievement to the store.</summary>
public sealed class UnlockStoreAchievement : GamePlayEvent
{
    /// <summary>The name of an <see cref="AchivementsId"/>.</summary>
    public required string achievementId;

    /// <summary>Runs without a sender.</summary>
    public GamePlayEvent? nextEvent;

    public override void Run(object? sender)
    {
        StorePlatformManager.UnlockAchievement(achievementId);
        nextEvent?.Run();
    }
}
