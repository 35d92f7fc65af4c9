/// <summary>Starts the analytics service once.</summary>
public static class AnalyticsStartUp
{
    private static bool isInit;

    public static void Init()
    {
        if (isInit) return;
        isInit = true;
        Log.Info(ServiceSettings.Current.analyticsKey == "" ? "Analytics are off" : "Analytics are not available on this platform");
    }

    [Reset]
    private static void Reset() => isInit = false;
}
