using Localization;

/// <summary>
/// A dark cover over every reload of the gameplay scene. It lives across scenes and moves on
/// real time, since game time stands still below it.
/// </summary>
public sealed class LoadingScreen : Component
{
    private const int Order = 600, TextWidth = 200;                 // above the fade; pixels
    private const float FadeTime = .45f;                            // seconds

    private static LoadingScreen? currentScreen;

    private Image cover = null!;
    private TextView status = null!;

    public static bool IsShown => currentScreen is { Exists: true, Object.isActive: true };

    /// <summary>Goes on when the cover is closed.</summary>
    public static void ShowScreen(Action fadeInCallback)
    {
        if (currentScreen is not { Exists: true }) currentScreen = Make();
        currentScreen.Close();
        fadeInCallback();
    }

    /// <summary>The zone is built.</summary>
    public static void WaitCloseScreen(Action callback) => callback();

    /// <summary>Goes on behind the cover, which then opens.</summary>
    public static void HideScreen(Action fadeOutCallback)
    {
        if (IsShown) currentScreen!.Open();                         // first: the callback may close it again
        fadeOutCallback();
    }

    private void Close()
    {
        StopRoutines();
        Object.SetActive(true);
        cover.color = Color.Black;
        status.text = LocalizationManager.GetText(LocalizationInterface.loading);
    }

    private void Open()
    {
        StopRoutines();
        status.text = "";
        Tween.Run(this, FadeTime, share => cover.color = Color.Black * (1 - share), ClockKind.Frame, () => Object.SetActive(false));
    }

    private static LoadingScreen Make()
    {
        var screen = Widgets.Screen("LoadingScreen", order: Order).Object;
        World.Keep(screen);
        var cover = screen.Add<Image>(image => image.takesPointer = false);
        var status = Widgets.Text(screen, -TextWidth - Theme.Edge, -3 * Theme.Edge, TextWidth, "", Theme.Gain, Spot.UpperRight, from: Spot.LowerRight);
        return screen.Add<LoadingScreen>(made =>
        {
            made.cover = cover;
            made.status = status;
        });
    }

    [Reset]
    private static void Reset() => currentScreen = null;
}
