using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The iceman: shaggy, with tongs in one hand. On his shoulder is a block of ice with a customer in it.</summary>
internal sealed class GrophKeh() : Family(Page.Scene)
{
    private static readonly Vector3 OnShoulder = new(-11, 31, -3);

    /// <summary>Where the block is in each frame of lifting it and smashing it down.</summary>
    private static readonly Vector3[] Heaved = [new(-5, 37, -1), new(0, 42, 1), new(0, 12, 21), new(-8, 22, 10)];

    private static readonly Motion
        Pinch = new(Hulk.Smash, "Pinch")
        {
            { p => ref p.ArmRight, 1.4f, 2, 1.6f, 1.5f, .6f },
            { p => ref p.SpreadRight, .8f, 1.1f, -.1f, -.1f, .1f },
            { p => ref p.Twist, .25f, .45f, -.5f, -.4f, -.1f },
            { p => ref p.Bob, -1, -2, -2, -2, -1 },
            { p => ref p.Tool, -.9f, -1.3f, 0, 0, .2f },
        },
        Heave = new("Heave", 40, 60, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.ArmLeft, p => ref p.ArmRight, 2.3f, 2.9f, 1.3f, .7f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .3f, .1f, .1f, .2f },
            { p => ref p.Lean, -.15f, -.3f, .5f, .25f },
            { p => ref p.Bob, 0, 1.5f, -4, -2 },
            { p => ref p.Jaw, .5f, 1, 1, 0 },
            { p => ref p.Tool, .9f },
        };

    public override void Fill(Sketchbook book)
    {
        var iceman = new Hulk
        {
            Skin = "wood", Top = "wood", Legs = "wood", Boots = "coat", Lit = -.1f,
            Shoulders = 14, Thick = 4, Leg = 14, Torso = 21, Arm = 23, Hunch = .25f, OnNeck = Head, OnBody = Pelt, InLeft = Mane, InRight = Mane,
        };
        iceman.InRight += Tongs;
        book.AddEnemy(Name, pose => iceman.Build(Shouldering(pose)), iceman.Yaw, attackSpeed: .4f, own:
        [
            EnemyClip.Attack.For("Melee", Hulk.Smash) with { Kind = ParameterKind.Integer, Value = 0 },
            EnemyClip.Attack.For("Melee", Pinch) with { Kind = ParameterKind.Integer, Value = 1 },
            EnemyClip.Shoot.For("AOE", Heave) with { Warns = true, Speed = .2f },
            EnemyClip.Die with { Motion = Hulk.Kneel.Lasting(1300) },
            .. iceman.Clips,
        ]);
    }

    /// <summary>The left hand steadies the block, unless he lifts it or dies.</summary>
    private static Pose Shouldering(Pose pose)
    {
        if (pose.Motion == Heave.Name || pose.Limp > 0) return pose;
        pose.ArmLeft = .5f;
        pose.SpreadLeft = .9f;
        pose.ElbowLeft = 2.3f;
        return pose;
    }

    private static void Pelt(Model m, Pose p)
    {
        m.Tatters("wood", p, new(0, 4, 0), 8.4f, 11, 11, 2.2f, -.08f);
        m.Tatters("wood", p, new(0, 14, 0), 10.4f, 11, 10, 2.3f, .06f);
        m.Spikes("wood", new(8, 20, -3), new(16, 18, -1), 3, new(4, 5, -2), 2, .1f);
        var place = p.Motion == Heave.Name ? Heaved[p.Frame] : OnShoulder;
        m.Bone(Vector3.Lerp(place, new(-20, 26, 4), p.Limp), 0, 0, 0, () => m.Upright(0, () => m.Bone(Vector3.Zero, -.25f, -.55f, .12f, () => Block(m, p))));
    }

    private static void Block(Model m, Pose p)
    {
        var ice = m.Box("blue", Vector3.Zero, new(9, 10, 6.5f), 1, -.02f).Textured(.12f, .2f).Glossy(.3f);
        if (p.Motion == Heave.Name && p.Charge == 1) ice.Glowing(.8f);
        m.Limb("blue", new(0, -3.4f, 4.6f), new(.5f, -6, 4.6f), 4.4f, 3.6f, -.45f);
        m.Ball("bone", new(-.5f, 2.8f, 6.6f), new Vector3(3.4f, 3.7f, 1.6f), .2f);
        m.Box("blue", new(-.6f, 7, 7), new(4.4f, 1.1f, .9f), lit: -.45f);
        m.Ball("bone", new(6, 0, 6.8f), new Vector3(1.3f, 1.9f, 1), .1f);
        m.Mark(new(-.5f, 2.4f, 8.2f), "SS.SS", ".....", "..R..", "..R..");
        m.Mark(new(-6, 5, 6.6f), "..V", ".V.", "V..", "..V", ".V.");
        m.Spikes("blue", new(-8, -9, 6), new(-2, -9, 6), 3, new(0, -6, 0), 1.1f, .35f);
    }

    private static void Head(Model m, Pose p) => m.Bone(new(4, 1.5f, 6), -.25f, -.4f, -.12f, () =>
    {
        m.Ball("wood", new(0, 1, -1), new Vector3(6.6f, 6.4f, 5.6f), -.12f).Textured(.25f, .6f);
        m.Ball("bone", new(0, 0, 2.6f), new Vector3(4.6f, 4.4f, 3.2f), .05f);
        m.Rags("wood", p, new(-4, 5.5f, 3.5f), new(4, 5.5f, 3.5f), 4, 3, 1.4f, -.15f);
        m.Rod("bone", 2, .5f, .2f, new(1, 6, 1), new(3, 10, 2), new(7, 13, 2));
        m.Spikes("blue", new(-3, -3 - p.Jaw * 2, 4.5f), new(3, -3 - p.Jaw * 2, 4.5f), 4, new(0, -8, 1), 1.3f, .4f);
        m.Mark(new(0, -.5f, 5.6f), p.Jaw > .3f ? ["##..##", "#V..V#", "......", ".####."] : ["##..##", "#V..V#", "......", "..kk.."]);
    });

    private static void Mane(Model m, Pose p) => m.Tatters("wood", p, new(0, 9, 0), 4, 6, 8, 1.6f, .08f);

    private static void Tongs(Model m, Pose p) => m.Upright(p.Tool - .15f, () =>
    {
        float gape = p.Charge * 3.5f;
        foreach (int side in Sides)
            m.Rod("stone", 1.2f, .55f, .4f, new(0, -side * 2, 2), new(0, 0, 6), new(0, side * (5 + gape * .5f), 10), new(0, side * (5 + gape), 15),
                new(0, side * (2.8f + gape), 19));
        m.Swell("blue", p, new(0, 0, 14), 4);
        m.Warn(p, new(0, 0, 20));
    });
}
