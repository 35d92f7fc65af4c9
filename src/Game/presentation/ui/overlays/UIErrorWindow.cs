using System.Collections;
using Localization;

/// <summary>Tells the player of a fault, whatever scene is shown. It lives as long as the program.</summary>
public sealed class UIErrorWindow : Component
{
    private const int Order = 800, Top = 76;                        // pixels
    private static UIErrorWindow? registered;

    private Canvas canvas = null!;
    private TextView message = null!;

    public static UIErrorWindow instance => registered is { exists: true } window ? window : Make();

    public bool isShown => canvas.enabled;

    public string text => message.text;

    /// <summary>Shows an error for its full time, replacing any that is still shown.</summary>
    /// <param name="seconds">The duration in real seconds.</param>
    public void ShowError(int textId, float seconds) => ShowError(LocalizationManager.GetText(textId), seconds);

    /// <inheritdoc cref="ShowError(int, float)"/>
    public void ShowError(string sentence, float seconds)
    {
        message.text = sentence;
        StopRoutines();
        StartRoutine(ShowFor(seconds));
    }

    /// <summary>Keeps a single instance; any other deactivates itself.</summary>
    protected override void Enabled()
    {
        if (registered is { exists: true } other && other != this)
        {
            Object.SetActive(false);
            return;
        }
        registered = this;
        canvas.enabled = false;
    }

    private IEnumerator ShowFor(float seconds)
    {
        canvas.enabled = true;
        yield return Wait.RealSeconds(seconds);
        canvas.enabled = false;
    }

    private static UIErrorWindow Make()
    {
        var screen = Widgets.Screen("ErrorWindow", order: Order);
        World.Keep(screen.Object);
        var label = Widgets.Label(screen.Object, 0, Top, "", Theme.Harm, Spot.Upper);
        label.Object.parent!.Get<UiRect>()!.pivot = Spot.Upper;
        return screen.Object.Add<UIErrorWindow>(window =>
        {
            window.canvas = screen;
            window.message = label;
        });
    }

    [Reset]
    private static void Reset() => registered = null;
}
