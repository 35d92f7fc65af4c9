using Localization;

namespace GamePlayEvents;

/// <summary>Reveals a piece of lore and shows it, once. The next event follows when the window closes, or at once when the lore was known.</summary>
public sealed class UnlockInfoEvent : GamePlayEvent
{
    public const string Screen = "UnlockInfo";

    /// <summary>The flag that says the timetable has news.</summary>
    public const string NewsKey = "NewLegenderyInfo";

    public sealed class UnlockInfo
    {
        public required ItemData item;
        public LocalText messageUnlock;

        /// <summary>Runs without a sender.</summary>
        public GamePlayEvent? nextEvent;
    }

    /// <summary>The lore revealed last, which the window shows.</summary>
    public static UnlockInfo? currentInfo;

    public required UnlockInfo info;

    public override void Run(object? sender)
    {
        var flags = GameAchievemntsController.data;
        if (flags.GetIntValue(info.item.LoreKey) != 0)
        {
            info.nextEvent?.Run();
            return;
        }
        flags.SetIntValue(info.item.LoreKey, 1);
        flags.SetIntValue(NewsKey, 1);
        EventWindow.Show(Screen, () => currentInfo = info);
    }

    [Reset]
    private static void Reset() => currentInfo = null;
}
