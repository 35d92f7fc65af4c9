using Localization;

/// <summary>Tells the player that he is out of breath, or of power: once for all abilities in two seconds.</summary>
public static class LowEnergyMessage
{
    private const float TIME_WAIT = 2;                              // seconds of game time
    private static float lastTimeSend = -TIME_WAIT;

    public static void Send(HeroType hero)
    {
        if (Clock.Now - lastTimeSend < TIME_WAIT) return;
        lastTimeSend = Clock.Now;
        GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.GetNotEnoughEnergy(hero)), Color.White);
    }

    [Reset]
    private static void Reset() => lastTimeSend = -TIME_WAIT;
}
