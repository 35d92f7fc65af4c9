using System.Numerics;

namespace Forge;

/// <summary>Body parts that many creatures share, such as tentacles.</summary>
internal static class Growths
{
    /// <summary>The left and the right of a body, as factors of x.</summary>
    public static readonly int[] Sides = [-1, 1];

    /// <summary>Draws a tapering limb of many pieces that bends in a wave, and returns its tip.</summary>
    /// <param name="yaw">Where it points on the floor: 0 forward, positive to the body's left hand side of the picture.</param>
    /// <param name="lift">How steeply it rises at its root.</param>
    /// <param name="curl">How much the rise changes along the way.</param>
    /// <param name="time">The phase of its wave, in whole cycles.</param>
    /// <param name="floor">The height that it lies on and never sinks below.</param>
    public static Vector3 Tentacle(this Model model, string ramp, Vector3 root, float yaw, float lift, float length, float thickness,
        float curl = 0, float time = 0, float sway = .35f, int pieces = 7, float lit = 0, float floor = 0)
    {
        var at = root;
        model.Blend(.6f, () =>
        {
            for (int i = 0; i < pieces; i++)
            {
                float share = i / (float)pieces, turn = yaw + sway * share * Pose.Wave(time - share * .8f), rise = lift + curl * share;
                var next = at + new Vector3(MathF.Sin(turn) * MathF.Cos(rise), MathF.Sin(rise), MathF.Cos(turn) * MathF.Cos(rise)) * (length / pieces);
                float Radius(float part) => thickness * (1 - part * .82f);
                next.Y = MathF.Max(next.Y, floor + Radius(share));
                model.Limb(ramp, at, next, Radius(share), Radius(share + 1f / pieces), lit);
                at = next;
            }
        });
        return at;
    }

    /// <summary>Returns a foot's place in the walk cycle: pushed back evenly while it stands, lifted and swung forward in the other half.</summary>
    /// <param name="phase">The phase of this foot, in whole cycles.</param>
    public static Vector3 Step(this Pose pose, float phase, float reach, float lift)
    {
        float time = (pose.Time + phase) % 1;
        return pose.Stride * new Vector3(0, lift * MathF.Max(0, -Pose.Wave(time)), reach * (MathF.Abs(4 * time - 2) - 1));
    }

    /// <summary>Lays a stamp on the surface that faces the viewer, however the bone is turned: eyes and marks of a body that has one view.</summary>
    public static void Mark(this Model model, Vector3 at, params string[] rows) => model.Stamp(at, Vector3.UnitZ, rows, inset: 0, facing: -1);
}
