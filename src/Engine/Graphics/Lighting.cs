namespace Engine;

/// <summary>The scene's ambient light and brightness.</summary>
public static class Lighting
{
    private static readonly Color Twilight = new(0x3d, 0x40, 0x66);

    /// <summary>Colour of the shade in the current room.</summary>
    public static Color ambient { get; set; } = Twilight;

    /// <summary>The player's brightness setting, 0 to 1; .5 leaves the picture unchanged.</summary>
    public static float brightness { get; set; } = .5f;

    /// <summary>What the finished scene is multiplied with.</summary>
    public static float gain => .5f + brightness;

    [Reset]
    private static void Reset()
    {
        ambient = Twilight;
        brightness = .5f;
    }
}
