namespace Forge;

/// <summary>Sides from which actors are drawn. Nobody is seen fully from the side: both eyes and both arms must show.</summary>
public static class Facing
{
    public const float Down = 0, Side = 1.08f, Up = MathF.PI;

    /// <summary>The side view of long bodies, of broad ones and of winged ones.</summary>
    public const float Long = 1.35f, Broad = .9f, Winged = .7f;
}
