using System.Numerics;

namespace Forge;

/// <summary>The signs by which every foe announces an attack.</summary>
internal static class Tells
{
    private const int PaleGreen = 0x90;                             // pixels with this much green lose most under a red tint
    private static readonly string[] Star = ["...x...", "...x...", "..xox..", "xxoooxx", "..xox..", "...x...", "...x..."];

    /// <summary>Draws the star that shows just before a blow lands.</summary>
    public static void Glint(this Model model, Vector3 at) => model.Stamp(at, Vector3.UnitZ, Star, glows: true, free: true, inset: 0, facing: -1);

    /// <summary>Draws the star at the height of a blow's wind-up. Other poses get nothing.</summary>
    public static void Warn(this Model model, Pose pose, Vector3 at)
    {
        if (pose is { IsShooting: false, Charge: 1 }) model.Glint(at);
    }

    /// <summary>Draws a ball in the shot's colour that swells with the charge of a shot or a spell. Other poses get nothing.</summary>
    public static void Swell(this Model model, string ramp, Pose pose, Vector3 at, float radius = 3.6f)
    {
        if (pose is { IsShooting: true, Charge: > 0 }) model.Ball(ramp, at, radius * (.3f + .7f * pose.Charge)).Glowing(1);
    }

    /// <summary>Makes the pale pixels of a wind-up glow, so that blade and face keep their colour in the dark and in the red of a hit.</summary>
    public static Picture Shining(Picture body) => Picture.Of(body.Width, body.Height, (x, y) =>
        (body[x, y] >> 8 & 255) >= PaleGreen ? Picture.Glowing | body[x, y] & 0xffffff : body[x, y]);
}
