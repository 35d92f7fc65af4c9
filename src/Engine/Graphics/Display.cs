namespace Engine;

/// <summary>A resolution that the screen offers.</summary>
public readonly record struct ScreenMode(int width, int height, int refreshRate);

/// <summary>The window or screen on which the game is seen.</summary>
public interface IDisplay
{
    int width { get; }
    int height { get; }
    float dotsPerInch { get; }
    bool isFullScreen { get; set; }
    bool verticalSync { get; set; }

    /// <summary>Frames a second at most; 0 for no limit.</summary>
    int frameLimit { get; set; }

    /// <summary>The display modes that the screen offers, in its own order; empty when it reports none.</summary>
    IReadOnlyList<ScreenMode> modes { get; }

    /// <summary>False when the window converts the colours that are drawn into it.</summary>
    bool isLinear => true;

    void SetSize(int width, int height, bool fullScreen);
}

/// <summary>The display in use. Without a window there is one that only remembers what it is told.</summary>
public static class Display
{
    public static IDisplay Current { get; set; } = new Unseen();

    private sealed class Unseen : IDisplay
    {
        public int width { get; private set; } = 1920;
        public int height { get; private set; } = 1080;
        public float dotsPerInch => 96;
        public bool isFullScreen { get; set; }
        public bool verticalSync { get; set; }
        public int frameLimit { get; set; }
        public IReadOnlyList<ScreenMode> modes => [];

        public void SetSize(int width, int height, bool fullScreen)
        {
            this.width = width;
            this.height = height;
            isFullScreen = fullScreen;
        }
    }

    [Reset]
    private static void Reset()
    {
        if (Current is Unseen) Current = new Unseen();              // a real window stays
    }
}
