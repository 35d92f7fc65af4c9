using System.Numerics;

namespace Forge;

/// <summary>A skirt or the tails of a coat. It hangs in strips from the waist, trails in a run, is kicked by the knees and spreads on the floor.</summary>
/// <param name="Length">Pixels below the hips.</param>
/// <param name="Width">Its radius at the lower edge, in pixels.</param>
/// <param name="Torn">0 to 1: how ragged the edge is.</param>
/// <param name="Open">Radians to each side of the front that it leaves bare.</param>
public sealed record Hem(float Length, float Width, float Torn = 0, float Open = 0)
{
    private const float Strip = 1.6f, Spacing = 2.6f;               // pixels: the radius of a strip, and from one to the next

    /// <summary>It is of the top's stuff unless this is set.</summary>
    public Stuff? Stuff { get; init; }

    internal void Draw(Model model, Biped body, Pose pose, Bones bones) => model.Blend(.9f, () =>
    {
        var cloth = Stuff ?? body.Top;
        int strips = (int)(Width * MathF.Tau / Spacing);
        for (int i = 0; i < strips; i++)
        {
            float angle = (i + .5f) / strips * MathF.Tau - MathF.PI;
            if (MathF.Abs(angle) < Open) continue;
            var outward = new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle) * .88f);
            var waist = bones.Hips + Vector3.UnitY + outward * (body.Belly - Strip * .7f);
            var edge = Edge(pose, bones, outward, shorter: Torn * (i * 5 % 3) * .17f);
            var middle = Vector3.Lerp(waist, edge, .6f) + outward * .5f;
            var fold = cloth with { Lit = cloth.Lit + (i % 2 == 0 ? .04f : -.04f) };
            model.Limb(fold, waist, middle, Strip, Strip);
            model.Limb(fold, middle, edge, Strip, Strip * (.8f - Torn * .55f));
        }
    });

    private Vector3 Edge(Pose pose, Bones bones, Vector3 outward, float shorter)
    {
        float behind = (1 - outward.Z) / 2, flutter = Pose.Wave(pose.Time * (pose.Stride > 0 ? 2 : 1) + outward.X * .2f);
        float trail = MathF.Min(1, pose.Stride) * (.3f + .14f * flutter) + .05f * flutter * (1 - pose.Limp) + pose.Push * .07f;
        float kick = (bones.Knee(outward.X < 0 ? -1 : 1).Z - bones.Hips.Z) * (1 - behind) * .7f;
        var edge = bones.Hips + outward * (Width - 1) * (1 + pose.Flare * .45f);
        edge.Y -= Length * (1 - shorter) * (1 - MathF.Abs(trail) * behind * .7f - pose.Flare * .25f);
        edge.Z += kick - trail * Length * behind;
        float spare = MathF.Max(0, 1 - edge.Y);
        return edge + Vector3.UnitY * spare + outward * spare * .45f;
    }
}
