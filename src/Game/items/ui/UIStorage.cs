/// <summary>The window of the left luggage.</summary>
public sealed class UIStorage : Component, IScreenDisable
{
    /// <summary>Runs once, at the next switch of screens; the last one set counts.</summary>
    public static Action? OnCloseWindow;

    public void Disable()
    {
        OnCloseWindow?.Invoke();
        OnCloseWindow = null;
    }

    [Reset]
    private static void Reset() => OnCloseWindow = null;
}
