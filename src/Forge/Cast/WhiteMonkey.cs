using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>A monkey that has outgrown its organ grinder. It walks on its knuckles and still wears the fez.</summary>
internal sealed class WhiteMonkey() : Family(Page.Scene)
{
    private const float Knuckles = .35f;                            // radians by which the arms reach ahead of the stooped trunk
    private const float LosesFez = .4f;                             // the limpness at which it falls off

    private static readonly Motion
        Pound = new(Hulk.Smash, "Pound")
        {
            { p => ref p.ArmLeft, p => ref p.ArmRight, 1.8f, 2.5f, 1, .8f, .3f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .6f, .5f, 0, 0, .1f },
            { p => ref p.Lean, -.3f, -.65f, .3f, .25f, .1f },
            { p => ref p.Twist, 0 },
        },
        Lob = new("Shoot", 50, 50, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.ArmRight, 1.6f, 2.6f, 1.6f, .6f },
            { p => ref p.SpreadRight, .5f, .45f, .1f },
            { p => ref p.Lean, -.3f, -.6f, .15f, .05f },
            { p => ref p.Push, -1, -2, 3, 1 },
            { p => ref p.Jaw, 0, .5f, 1, 0 },
        };

    public override void Fill(Sketchbook book)
    {
        var monkey = new Hulk
        {
            Skin = "bone", Top = "bone", Legs = "bone", Boots = "coat", Lit = .02f,
            Shoulders = 9, Thick = 2.5f, Leg = 9, Torso = 15, Arm = 18, Hunch = .42f,
            OnNeck = Head, OnBody = Coat, InLeft = Fist, InRight = StoneFist,
        };
        book.AddEnemy(Name, pose => WithFallenFez(monkey.Build(Stooped(pose)), pose), monkey.Yaw, attackSpeed: .52f,
            own: [EnemyClip.Attack.For("Melee2", Pound), EnemyClip.Shoot with { Motion = Lob }, .. monkey.Clips]);
    }

    private static Pose Stooped(Pose pose)
    {
        pose.ArmLeft += Knuckles;
        pose.ArmRight += Knuckles;
        pose.ElbowLeft = pose.ElbowRight = -.35f;
        pose.Bob *= .7f;
        return pose;
    }

    private static void Coat(Model m, Pose p)
    {
        m.Spikes("bone", new(-5, 13, -4), new(-2, 3, -4), 4, new(-3, 1.5f, -4.5f), 1.6f, -.1f);
        foreach (int side in Sides) m.Rags("bone", p, new(side * 8, 13, -2), new(side * 11.5f, 11, 0), 3, 8, 1.5f, -.05f);
        m.Tentacle("bone", new(-2, 0, -3), -2.4f, -.3f, 17, 1.4f, curl: 3, time: p.Time, lit: -.15f);
    }

    private static void Head(Model m, Pose p) => m.Bone(new(0, 3, 3.5f), -.35f, -.35f, .1f, () =>
    {
        m.Ring("red", new(0, -3.6f, -1), 4, 1, -.15f);
        m.Ball("bone", Vector3.Zero, new Vector3(5.4f, 4.8f, 4.4f), .1f).Textured(.15f);
        m.Ball("skin", new(0, -.4f, 2.6f), new Vector3(4, 3.7f, 2.6f), -.22f);
        m.Ball("skin", new(0, -2.8f - p.Jaw, 3.6f), new Vector3(2.5f, 1.6f + p.Jaw, 1.8f), -.05f);
        m.Mark(new(0, .4f, 5), p.Jaw > .3f ? ["##.##", "#o.o#", ".....", ".o#o.", ".###."] : ["##.##", "#o.o#", ".....", ".....", ".###."]);
        if (p.Limp < LosesFez) m.Bone(new(1.2f, 6.6f, 0), .1f, 0, -.25f, () => Fez(m, p));
    });

    private static void Fez(Model m, Pose p)
    {
        m.Cone("red", Vector3.Zero, 2.3f + p.Limp, 3, 2.2f, lit: p.Limp * .4f - .12f);
        m.Rod("gold", .55f, .9f, .2f, new(0, 2.6f, 0), new(3.2f, 2.2f, 0), new(4.2f + Pose.Wave(p.Time) * .6f, -1, 0));
    }

    private static Model WithFallenFez(Model m, Pose p)
    {
        if (p.Limp >= LosesFez) m.Bone(new(10 * p.Limp, 3 + (1 - p.Limp) * 36, 6 + 22 * p.Limp), 0, 0, -p.Limp * .6f, () => Fez(m, p));
        return m;
    }

    private static void Fist(Model m, Pose p) => m.Ball("coat", new(0, -1.6f, .6f), new Vector3(3.3f, 2.6f, 3.3f), -.05f);

    private static void StoneFist(Model m, Pose p)
    {
        Fist(m, p);
        if (p is { IsShooting: true, Charge: > 0 }) m.Ball("stone", new(0, -6, 0), new Vector3(5, 4.2f, 4.6f), .3f).Textured(.25f, .5f);
        m.Warn(p, new(0, -6, 0));
    }
}
