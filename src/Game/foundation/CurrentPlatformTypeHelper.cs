/// <summary>What kind of machine the game runs on. A component of it raises hooks on phones or consoles.</summary>
public sealed class CurrentPlatformTypeHelper : Component
{
    public event Action? OnMobile, OnConsole;

    /// <summary>A phone or tablet, or a desktop that plays one; set before start-up.</summary>
    public static bool isMobile { get; set; }

    public static bool isConsole { get; set; }

    protected override void Created()
    {
        if (isMobile) OnMobile?.Invoke();
        if (isConsole) OnConsole?.Invoke();
    }

    [Reset]
    private static void Reset()
    {
        isMobile = false;
        isConsole = false;
    }
}

/// <summary>Settings that differ on phones and consoles.</summary>
public static class PlatfromConfig
{
    private const int MobileFrames = 30, DesktopFrames = 60;        // a second

    /// <summary>Lets a desktop show texts as a phone does.</summary>
    public static bool isTestMobile;

    public static bool isOptimizedMessageTextBuble => CurrentPlatformTypeHelper.isMobile || isTestMobile;

    public static int limitFps => CurrentPlatformTypeHelper.isMobile ? MobileFrames : DesktopFrames;

    [Reset]
    private static void Reset() => isTestMobile = false;
}
