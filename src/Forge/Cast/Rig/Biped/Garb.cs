using System.Numerics;

namespace Forge;

/// <summary>What many bipeds wear. Things of the head are drawn from its middle, for a head of radius 3.8.</summary>
internal static class Garb
{
    /// <summary>The robe of the cult: old red, blotched.</summary>
    public static readonly Stuff Robe = new("red", -.21f, Worn: .12f);

    /// <summary>Where the robe has faded: its yoke and the edge of its hood.</summary>
    public static readonly Stuff Faded = new("red", .3f);

    private static readonly string[] Asleep = ["kk.kk", "l...l", ".....", "..k.."], Awake = ["##.##", "#w.w#", ".....", ".##..", ".##.."];

    /// <summary>A hood that leaves the face bare. Its point hangs towards <paramref name="point"/> and swings.</summary>
    public static void Hood(this Model model, Pose pose, Stuff cloth, Vector3 point) => model.Blend(1.4f, () =>
    {
        model.Ball(cloth, new(0, .9f, -1.5f), new Vector3(4.7f, 4.9f, 4.3f));
        model.Limb(cloth, new(0, 2.5f, -2), point + Vector3.UnitY * pose.Stride * Pose.Wave(pose.Time * 2), 2.8f, .5f);
        model.Limb(cloth, new(-2.6f, -3.6f, -1.5f), new(2.6f, -3.6f, -1.5f), 2, 2);
    });

    /// <summary>The turned-out edge of a hood. It catches the light, so that the head parts from a floor of the robe's own colour.</summary>
    public static void Rim(this Model model, Stuff cloth) =>
        model.Ring(cloth.Ramp, new(0, .7f, .6f), 4.5f, .6f, cloth.Lit - .12f, Dread.Along(Vector3.UnitZ));

    /// <summary>The worn yoke of a robe, drawn from the hips.</summary>
    /// <param name="at">The nape.</param>
    public static void Yoke(this Model model, Stuff cloth, Vector3 at, float width) => model.Blend(1.2f, () =>
    {
        foreach (int side in Growths.Sides) model.Ball(cloth, at + new Vector3(side * width * .55f, -.8f, 0), new Vector3(width * .5f, 2, 2.6f));
        model.Ball(cloth, at, new Vector3(width * .6f, 2, 2.8f));
    });

    /// <summary>A face that sleeps and wakes only to strike.</summary>
    public static void Sleeper(this Model model, Pose pose) =>
        model.Stamp(new(0, -.2f, 3.7f), Vector3.UnitZ, pose.Jaw > .3f || pose.Charge > 0 ? Awake : Asleep, inset: 0);

    /// <summary>An apron that hangs plumb from the chest, drawn from the hips.</summary>
    public static void Apron(this Model model, Stuff cloth, float front, float width, float length, float hunch = 0) =>
        model.Bone(new(-1, 3, front), -hunch - .2f, -.4f, 0, () =>
            model.Box(cloth.Ramp, new(0, -length / 2, 0), new(width / 2, length / 2, .8f), .7f, cloth.Lit).Textured(cloth.Worn));
}
