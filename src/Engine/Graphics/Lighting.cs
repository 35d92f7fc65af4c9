namespace Engine;

/// <summary>The light that is everywhere.</summary>
public static class Lighting
{
    private static readonly Color Twilight = new(0x3d, 0x40, 0x66);

    /// <summary>Colour of the shade in the current room.</summary>
    public static Color ambient { get; set; } = Twilight;

    /// <summary>The ambient sky as a share of white, which the player sets; .5 leaves the picture as it is.</summary>
    public static float brightness { get; set; } = .5f;

    /// <summary>What the finished scene is multiplied with.</summary>
    public static float Gain => .5f + brightness;

    [Reset]
    private static void Reset()
    {
        ambient = Twilight;
        brightness = .5f;
    }
}
