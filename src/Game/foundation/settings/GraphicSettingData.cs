namespace Options;

/// <summary>What the player has set about the picture.</summary>
public sealed class GraphicSettingData
{
    private const int UsualRefreshRate = 60;

    public bool isFullScreen = true, isVSync = true;

    /// <summary>0 to 1; in the middle the picture is as it was drawn.</summary>
    public float brightness = .5f;

    /// <summary>Place in the list of offered resolutions.</summary>
    public int indexResolution;

    /// <summary>The screen width when the defaults were made; nothing reads it.</summary>
    public int screenWidth, screenHeight;

    /// <summary>The defaults, which also hold for keys that a file lacks.</summary>
    public GraphicSettingData()
    {
        var offered = getResolutions;
        screenWidth = offered[^1].width;
        screenHeight = offered[^1].height;
        indexResolution = GetIndexResolutionOfSize(offered, screenWidth, screenHeight);
    }

    /// <summary>The screen's current modes, narrowest first; for each width, the one with the highest refresh rate.</summary>
    public static ScreenMode[] getResolutions
    {
        get
        {
            var modes = Display.Current.modes.Where(static mode => mode is { width: > 0, height: > 0 }).ToList();
            var offered = new List<ScreenMode>();
            foreach (var mode in modes)
            {
                var best = mode;
                foreach (var other in modes) if (other.width == best.width && other.refreshRate > best.refreshRate) best = other;
                if (!offered.Contains(best)) offered.Add(best);
            }
            if (offered.Count == 0) offered.Add(new(Display.Current.width, Display.Current.height, UsualRefreshRate));
            return [.. offered.OrderBy(mode => mode.width)];
        }
    }

    public static GraphicSettingData GetDeffultSetting() => new();

    public GraphicSettingData Copy() => (GraphicSettingData)MemberwiseClone();

    /// <summary>0 when there is none of this size.</summary>
    public static int GetIndexResolutionOfSize(ScreenMode[] resolutions, int width, int height) =>
        Math.Max(0, Array.FindIndex(resolutions, mode => mode.width == width && mode.height == height));
}
