namespace Engine;

/// <summary>A resolution that the screen offers.</summary>
public readonly record struct ScreenMode(int width, int height, int refreshRate);

/// <summary>The window or screen on which the game is seen.</summary>
public interface IDisplay
{
    int Width { get; }
    int Height { get; }
    float DotsPerInch { get; }
    bool IsFullScreen { get; set; }
    bool VerticalSync { get; set; }

    /// <summary>Frames a second at most; 0 for no limit.</summary>
    int FrameLimit { get; set; }

    /// <summary>The display modes that the screen offers, in its own order; empty when it reports none.</summary>
    IReadOnlyList<ScreenMode> Modes { get; }

    /// <summary>False when the window converts the colours that are drawn into it.</summary>
    bool IsLinear => true;

    void SetSize(int width, int height, bool fullScreen);
}

/// <summary>The display in use. Without a window there is one that only remembers what it is told.</summary>
public static class Display
{
    public static IDisplay Current { get; set; } = new Unseen();

    private sealed class Unseen : IDisplay
    {
        public int Width { get; private set; } = 1920;
        public int Height { get; private set; } = 1080;
        public float DotsPerInch => 96;
        public bool IsFullScreen { get; set; }
        public bool VerticalSync { get; set; }
        public int FrameLimit { get; set; }
        public IReadOnlyList<ScreenMode> Modes => [];

        public void SetSize(int width, int height, bool fullScreen)
        {
            Width = width;
            Height = height;
            IsFullScreen = fullScreen;
        }
    }

    [Reset]
    private static void Reset()
    {
        if (Current is Unseen) Current = new Unseen();              // a real window stays
    }
}
