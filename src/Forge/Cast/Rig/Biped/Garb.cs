using System.Numerics;

namespace Forge;

/// <summary>What many bipeds wear. Things of the head are drawn from its middle, for a head of radius 3.8.</summary>
internal static class Garb
{
    /// <summary>The robe of the cult: old red, blotched.</summary>
    public static readonly Stuff Robe = new("red", -.21f, Worn: .12f);

    private static readonly string[] Asleep = ["kk.kk", "l...l", ".....", "..k.."], Awake = ["##.##", "#w.w#", ".....", ".##..", ".##.."];

    /// <summary>A hood that leaves the face bare. Its point hangs towards <paramref name="point"/> and swings.</summary>
    public static void Hood(this Model model, Pose pose, Stuff cloth, Vector3 point) => model.Blend(1.4f, () =>
    {
        model.Ball(cloth, new(0, .9f, -1.5f), new Vector3(4.7f, 4.9f, 4.3f));
        model.Limb(cloth, new(0, 2.5f, -2), point + Vector3.UnitY * pose.Stride * Pose.Wave(pose.Time * 2), 2.8f, .5f);
        model.Limb(cloth, new(-2.6f, -3.6f, -1.5f), new(2.6f, -3.6f, -1.5f), 2, 2);
    });

    /// <summary>A face that sleeps and wakes only to strike.</summary>
    public static void Sleeper(this Model model, Pose pose) =>
        model.Stamp(new(0, -.2f, 3.7f), Vector3.UnitZ, pose.Jaw > .3f || pose.Charge > 0 ? Awake : Asleep, inset: 0);

    /// <summary>An apron that hangs plumb from the chest, drawn from the hips.</summary>
    public static void Apron(this Model model, Stuff cloth, float front, float width, float length, float hunch = 0) =>
        model.Bone(new(-1, 3, front), -hunch - .2f, -.4f, 0, () =>
            model.Box(cloth.Ramp, new(0, -length / 2, 0), new(width / 2, length / 2, .8f), .7f, cloth.Lit).Textured(cloth.Worn));
}
