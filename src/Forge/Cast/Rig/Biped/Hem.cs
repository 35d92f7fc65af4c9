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

    internal void Draw(Model model, Biped body, Pose pose, Bones bones)
    {
        if (bones.IsFromBehind && Torn == 0) DrawBack(model, Stuff ?? body.Top, body, pose, bones);
        else DrawRound(model, Stuff ?? body.Top, body, pose, bones);
    }

    /// <summary>
    /// Hangs straight, as one sees it from behind: a trailing hem would look like a ball. Light falls only on its edges.
    /// It swings towards the foot that stands, and a coat has a slit.
    /// </summary>
    private void DrawBack(Model model, Stuff cloth, Biped body, Pose pose, Bones bones)
    {
        const float flat = .7f, shade = -.1f;                       // depth for width; what the middle has less of light
        float length = MathF.Min(Length + 2, bones.Hips.Y * .62f) * (1 - pose.Flare * .15f), radius = (Width - 1) * (1 + pose.Flare * .3f);
        var edge = bones.Hips + new Vector3((bones.Ankle(-1).Y - bones.Ankle(1).Y) * .2f, -length, 0);
        int strips = (int)(Width * MathF.Tau / Spacing);
        model.Blend(.9f, () =>
        {
            for (int i = 0; i < strips; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .5f) / strips * MathF.Tau);
                var outward = new Vector3(sin, 0, cos * flat);
                var waist = bones.Hips + Vector3.UnitY + outward * (body.Belly - Strip * .7f);
                model.Limb(cloth with { Lit = cloth.Lit + (sin > .6f ? .05f : sin < -.4f ? .12f : shade) }, waist, edge + outward * radius, Strip, Strip * .8f);
            }
        });
        var back = Vector3.UnitZ * (radius * flat + Strip);
        if (Open > 0) model.Limb(cloth with { Lit = cloth.Lit + shade * 2 }, Vector3.Lerp(edge, bones.Hips, .7f) - back, edge - back, .3f, .4f);
    }

    private void DrawRound(Model model, Stuff cloth, Biped body, Pose pose, Bones bones) => model.Blend(.9f, () =>
    {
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
