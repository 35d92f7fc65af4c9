using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Lights the floor around it, and whoever stands there.</summary>
public sealed class LightSource : Component
{
    private const float FlickersPerSecond = 8;

    /// <summary>The horizontal reach in units; the vertical reach is shorter.</summary>
    public float radius = 4;
    public Color color = Color.White;

    /// <summary>Multiplies the colour; may exceed 1.</summary>
    public float intensity = 1;

    /// <summary>The share by which the intensity flickers.</summary>
    public float flicker;
    public bool castsShadows = true;

    /// <summary>Where the light lies on the floor, in units from the object: below a torch on a wall. It is mirrored with the object.</summary>
    public Vector2 offset;

    public Vector2 place => Object.position + new Vector2(Object.isMirrored ? -offset.X : offset.X, offset.Y);

    /// <summary>The current colour; components may exceed 1.</summary>
    public Vector3 colour => color.ToVector3() * (intensity * (1 + flicker * (2 * Noise() - 1)));

    /// <summary>Returns flicker noise from 0 to 1, which changes several times a second and differs for each light.</summary>
    private float Noise()
    {
        if (flicker == 0) return .5f;
        uint h = (uint)(Clock.now * FlickersPerSecond) * 374761393 + (uint)number * 668265263;
        h = (h ^ h >> 13) * 1274126177;
        return ((h ^ h >> 16) & 0xffff) / 65535f;
    }
}
