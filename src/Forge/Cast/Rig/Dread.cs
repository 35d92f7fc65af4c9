using System.Numerics;

namespace Forge;

/// <summary>Brushes that break a smooth outline: rags, bones, spikes and wet. All measures are pixels, in the space of the current bone.</summary>
internal static class Dread
{
    private const float Thinnest = .55f;                            // radius below which a rod breaks into dots
    private const float RagSwing = .12f, RagTrail = .4f;            // of a rag's length: at rest, and more behind a walker

    /// <summary>A rod through several points that tapers from the first to the last.</summary>
    public static void Rod(this Model model, string ramp, float fromRadius, float toRadius, float lit, params Vector3[] points) => model.Blend(.3f, () =>
    {
        float Radius(int point) => float.Lerp(fromRadius, toRadius, point / (points.Length - 1f));
        for (int i = 1; i < points.Length; i++) model.Limb(ramp, points[i - 1], points[i], Radius(i - 1), Radius(i), lit);
    });

    /// <summary>One strip of cloth, hair or weed. It hangs down whatever its bone does, swings with the pose's time and trails behind a walker.</summary>
    /// <param name="phase">Where it is in its swing, in whole rounds.</param>
    public static void Rag(this Model model, string ramp, Pose pose, Vector3 at, float length, float width = 1.2f, float lit = 0, float phase = 0) =>
        model.Bone(at, 0, 0, 0, () => model.Upright(0, () =>
        {
            float swing = Pose.Wave(pose.Time + phase) * RagSwing * (1 + pose.Stride);
            float trail = swing - RagTrail * pose.Stride - pose.Push * .05f;
            var end = Vector3.Lerp(new(swing * .5f, -1, trail), new(Pose.Wave(phase) * .7f, -.1f, -.6f), pose.Limp) * length;
            model.Rod(ramp, width, .35f, lit, Vector3.Zero, end * new Vector3(.3f, .55f, .3f), end);
        }));

    /// <summary>Strips of unequal length along a line: a torn sleeve, a wing's edge.</summary>
    public static void Rags(this Model model, string ramp, Pose pose, Vector3 from, Vector3 to, int count, float length, float width = 1.2f, float lit = 0)
    {
        for (int i = 0; i < count; i++)
            model.Rag(ramp, pose, Vector3.Lerp(from, to, Share(i, count)), length * Uneven(i), width, lit - i % 2 * .1f, i * .31f);
    }

    /// <summary>Strips of unequal length around a circle: a torn hem, a fringe.</summary>
    public static void Tatters(this Model model, string ramp, Pose pose, Vector3 middle, float radius, int count, float length, float width = 1.2f,
        float lit = 0)
    {
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            model.Rag(ramp, pose, middle + new Vector3(sin, 0, cos) * radius, length * Uneven(i), width, lit - i % 2 * .1f, i * .31f);
        }
    }

    /// <summary>Spikes of unequal length along a line: a spine, a comb, a row of teeth.</summary>
    /// <param name="reach">From the root of the longest spike to its tip.</param>
    public static void Spikes(this Model model, string ramp, Vector3 from, Vector3 to, int count, Vector3 reach, float thickness = 1, float lit = 0)
    {
        for (int i = 0; i < count; i++)
        {
            var root = Vector3.Lerp(from, to, Share(i, count));
            model.Limb(ramp, root, root + reach * Uneven(i), thickness, .3f, lit);
        }
    }

    /// <summary>Hoops around a spine, widest in the middle. They need 3 pixels each, and something dark or glowing inside.</summary>
    public static void Ribs(this Model model, string ramp, Vector3 from, Vector3 to, int count, float radius, float thickness = .7f, float lit = 0)
    {
        for (int i = 0; i < count; i++)
        {
            float share = Share(i, count);
            model.Ring(ramp, Vector3.Lerp(from, to, share), radius * (.78f + .22f * MathF.Sin(share * MathF.PI)), thickness, lit, Along(to - from));
        }
    }

    /// <summary>A bare bone, or a starved limb: a thin shaft with a knob at each end.</summary>
    public static void Shank(this Model model, string ramp, Vector3 from, Vector3 to, float thickness = .7f, float lit = 0) => model.Blend(.6f, () =>
    {
        model.Limb(ramp, from, to, thickness, thickness, lit);
        model.Ball(ramp, from, thickness * 1.7f, lit);
        model.Ball(ramp, to, thickness * 1.6f, lit);
    });

    /// <summary>Three long fingers or claws that spread from a wrist and hook downwards.</summary>
    /// <param name="reach">From the wrist to the tip of the middle one.</param>
    public static void Talons(this Model model, string ramp, Vector3 wrist, Vector3 reach, float lit = 0)
    {
        float length = reach.Length();
        for (int finger = -1; finger <= 1; finger++)
        {
            var aside = new Vector3(.4f, .25f, -.2f) * finger * length;
            model.Rod(ramp, Thinnest + .15f, .35f, lit, wrist, wrist + reach * .6f + aside + Vector3.UnitY * length * .2f, wrist + reach + aside * 1.2f);
        }
    }

    /// <summary>A thread of slime that lengthens with the pose's time and lets a drop fall. The dead don't drip.</summary>
    public static void Drip(this Model model, string ramp, Pose pose, Vector3 at, float length, float phase = 0, float glow = 0) =>
        model.Bone(at, 0, 0, 0, () => model.Upright(0, () =>
        {
            if (pose.Limp > .5f) return;
            float time = (pose.Time + phase) % 1;
            var drop = new Vector3(0, -length * (.4f + .8f * time), 0);
            model.Limb(ramp, Vector3.Zero, time < .7f ? drop : drop * .3f, .8f, Thinnest, .1f).Glowing(glow);
            model.Ball(ramp, drop, new Vector3(.9f, 1.2f, .9f), .25f).Glowing(glow);
        }));

    /// <summary>Blotched skin with small hard highlights.</summary>
    public static Part Wet(this Part part) => part.Textured(.18f, .3f).Glossy(.3f);

    /// <summary>The turn that lays the upright axis of a ring, box or cone along a direction.</summary>
    public static Quaternion Along(Vector3 direction)
    {
        var unit = Vector3.Normalize(direction);
        return unit.Y < -.999f ? Quaternion.Identity : Quaternion.Normalize(new(Vector3.Cross(Vector3.UnitY, unit), 1 + unit.Y));
    }

    private static float Share(int index, int count) => count > 1 ? index / (count - 1f) : .5f;

    /// <summary>A factor from .55 to 1. Neighbours always differ.</summary>
    private static float Uneven(int index) => 1 - index * .618f % 1 * .45f;
}
