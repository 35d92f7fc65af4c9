/// <summary>Covers every reload of the gameplay scene.</summary>
public static class LoadingScreen
{
    /// <summary>Goes on when the cover is closed.</summary>
    public static void ShowScreen(Action fadeInCallback) => fadeInCallback();

    /// <summary>Goes on when the player has pressed a key.</summary>
    public static void WaitCloseScreen(Action callback) => callback();

    public static void HideScreen(Action fadeOutCallback) => fadeOutCallback();
}
