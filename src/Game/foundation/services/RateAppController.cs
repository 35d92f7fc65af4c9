/// <summary>Asks players on phones to rate the game: once a run at most, and never after an answer.</summary>
public static class RateAppController
{
    private const string RATE_STATE_SAVE_KEY = "RATE_STATE_SAVE_KEY";
    private static bool isShowedInGameSession;

    /// <summary>The game's page in the store; empty while there is none.</summary>
    public static string linkApp => ServiceSettings.Current.storePage;

    public static bool isCanShowRateRequest => Preferences.GetInt(RATE_STATE_SAVE_KEY) == 0 && !isShowedInGameSession;

    /// <summary>Called at the end of each arrival at the hub.</summary>
    public static void CheckShowRateRequest()
    {
        if (!CurrentPlatformTypeHelper.isMobile || !isCanShowRateRequest) return;
        isShowedInGameSession = true;
        Log.Info("Show rate request popup");
        GameplayUIManager.Inst?.ShowPopup();
    }

    public static void DisableCheckRatewindow()
    {
        Preferences.SetInt(RATE_STATE_SAVE_KEY, 1);
        Log.Info("Disable rate request popup");
    }

    public static void ShowAppstore()
    {
        if (linkApp != "") WebAddress.Open(linkApp);
        DisableCheckRatewindow();
    }

    [Reset]
    private static void Reset() => isShowedInGameSession = false;
}
