using System.Numerics;

namespace Forge;

/// <summary>What a part of a body is made of: a ramp, how much paler or darker it is, and how blotched.</summary>
public sealed record Stuff(string Ramp, float Lit = 0, float Worn = 0);

internal static class Stuffs
{
    private const float Grain = .35f;

    public static Part Ball(this Model model, Stuff stuff, Vector3 at, Vector3 radii) =>
        model.Ball(stuff.Ramp, at, radii, stuff.Lit).Textured(stuff.Worn, Grain);

    public static Part Limb(this Model model, Stuff stuff, Vector3 from, Vector3 to, float fromRadius, float toRadius) =>
        model.Limb(stuff.Ramp, from, to, fromRadius, toRadius, stuff.Lit).Textured(stuff.Worn, Grain);
}
