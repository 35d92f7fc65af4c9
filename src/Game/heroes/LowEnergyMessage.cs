using Localization;

/// <summary>Shows the low-energy message, at most once in two seconds for all abilities together.</summary>
public static class LowEnergyMessage
{
    private const float TIME_WAIT = 2;                              // seconds of game time
    private static float lastTimeSend = -TIME_WAIT;

    public static void Send(HeroType hero)
    {
        if (Clock.now - lastTimeSend < TIME_WAIT) return;
        lastTimeSend = Clock.now;
        GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.GetNotEnoughEnergy(hero)), Color.White);
    }

    [Reset]
    private static void Reset() => lastTimeSend = -TIME_WAIT;
}
