/// <summary>The developer console.</summary>
public static class Talvex
{
    /// <summary>Its window is shown: all keys are text.</summary>
    public static bool isOpen { get; internal set; }

    [Reset]
    private static void Reset() => isOpen = false;
}
