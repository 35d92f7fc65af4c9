using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Lights the floor around it, and whoever stands there.</summary>
public sealed class LightSource : Component
{
    private const float FlickersPerSecond = 8;

    /// <summary>Sideways, in units; up and down the floor it reaches less far.</summary>
    public float radius = 4;
    public Color color = Color.White;

    /// <summary>Above 1 it is brighter than its colour.</summary>
    public float intensity = 1;

    /// <summary>By what share its strength varies, as fire does.</summary>
    public float flicker;
    public bool castsShadows = true;

    /// <summary>Where the light lies on the floor, in units from the object: below a torch on a wall.</summary>
    public Vector2 offset;

    public Vector2 Place => Object.position + offset;

    /// <summary>Its colour now; parts above 1 are possible.</summary>
    public Vector3 Colour => color.ToVector3() * (intensity * (1 + flicker * (2 * Noise() - 1)));

    /// <summary>0 to 1, a new one some times a second, other ones for each light.</summary>
    private float Noise()
    {
        if (flicker == 0) return .5f;
        uint h = (uint)(Clock.Now * FlickersPerSecond) * 374761393 + (uint)number * 668265263;
        h = (h ^ h >> 13) * 1274126177;
        return ((h ^ h >> 16) & 0xffff) / 65535f;
    }
}
