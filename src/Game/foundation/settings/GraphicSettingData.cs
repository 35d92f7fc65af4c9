namespace Options;

/// <summary>What the player has set about the picture.</summary>
public sealed class GraphicSettingData
{
    private const int UsualRefreshRate = 60;

    public bool isFullScreen = true, isVSync = true;

    /// <summary>0 to 1; in the middle the picture is as it was drawn.</summary>
    public float brightness = .5f;

    /// <summary>
    /// Place in the list of offered resolutions. Another screen has another list, so files hold the size and -1 here; those of older versions hold a place.
    /// </summary>
    public int indexResolution = -1;

    /// <summary>The chosen resolution; 0 for the largest, whatever that is.</summary>
    public int screenWidth, screenHeight;

    /// <summary>The screen's current modes, smallest first; for each size, the one with the highest refresh rate.</summary>
    public static ScreenMode[] getResolutions =>
        [.. Offer(static (one, other) => one.width == other.width && one.height == other.height).OrderBy(mode => mode.width).ThenBy(mode => mode.height)];

    /// <summary>The list in which older versions counted places: most widths had one height.</summary>
    internal static ScreenMode[] olderResolutions => [.. Offer(static (one, other) => one.width == other.width).OrderBy(mode => mode.width)];

    public static GraphicSettingData GetDeffultSetting() => new();

    public GraphicSettingData Copy() => (GraphicSettingData)MemberwiseClone();

    /// <summary>What the screen lacks gives way to the largest that it has.</summary>
    public static int GetIndexResolutionOfSize(ScreenMode[] resolutions, int width, int height) =>
        Array.FindIndex(resolutions, mode => mode.width == width && mode.height == height) is >= 0 and var place ? place : resolutions.Length - 1;

    /// <summary>Puts the size that stands at its place in a list in the place's stead.</summary>
    internal void StoreSize(ScreenMode[] resolutions)
    {
        if (indexResolution < 0) return;
        var chosen = indexResolution < resolutions.Length - 1 ? resolutions[indexResolution] : default;
        (indexResolution, screenWidth, screenHeight) = (-1, chosen.width, chosen.height);
    }

    private static IEnumerable<ScreenMode> Offer(Func<ScreenMode, ScreenMode, bool> isAlike)
    {
        ScreenMode[] modes = [.. Display.Current.modes.Where(static mode => mode is { width: > 0, height: > 0 }).Distinct()];
        if (modes.Length == 0) modes = [new(Display.Current.width, Display.Current.height, UsualRefreshRate)];
        return modes.Where(mode => !Array.Exists(modes, other => isAlike(mode, other) && other.refreshRate > mode.refreshRate));
    }
}
