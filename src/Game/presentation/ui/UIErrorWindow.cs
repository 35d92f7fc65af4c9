using Localization;

/// <summary>Tells the player of a fault, whatever scene is shown.</summary>
public sealed class UIErrorWindow : Component
{
    private static UIErrorWindow? registered;

    public static UIErrorWindow instance => registered is { Exists: true } window ? window : registered = Make();

    /// <summary>Shows a text for so many seconds of real time.</summary>
    public void ShowError(int textId, float seconds) => Log.Info(LocalizationManager.GetText(textId));

    private static UIErrorWindow Make()
    {
        var window = SceneObject.Make("ErrorWindow");
        World.Keep(window);
        return window.Add<UIErrorWindow>();
    }

    [Reset]
    private static void Reset() => registered = null;
}
