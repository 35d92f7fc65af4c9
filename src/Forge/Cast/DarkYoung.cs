using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>
/// A dead white tree on goat's legs, with a child's swing on its lowest bough. The pose's right arm is its crown: how far the branches bow forward,
/// how they droop, how widely they spread and, as its tool, by how many pixels they stretch. Its right leg lifts the front hooves.
/// </summary>
internal sealed class DarkYoung() : Family(Page.Scene)
{
    private const int Branches = 5;
    private const float Hip = 19;                                   // pixels; the trunk leans about the hip
    private const float Yaw = Facing.Side, ShotSpeed = .18f;

    private static readonly string[]
        Asleep = ["kk....", "###.kk", ".q..##", ".q....", ".q....", "...kk."],
        Awake = ["##....", "#F#.##", "###.F#", ".#..##", ".#....", "...#..", "..##..", "..##.."];

    private static readonly Motion
        Rest = new("Idle", 180, 180, 180, 180) { { p => ref p.ElbowRight, 0 }, { p => ref p.SpreadRight, 1 }, { p => ref p.Bob, 0, 0, -.8f, -1.4f } },
        Trot = new(Rest, "Move", 60, 60, 60, 60, 60, 60)
        {
            { p => ref p.Stride, 1 }, { p => ref p.Lean, .12f },
            { p => ref p.Bob, -1.5f, .5f, 0, -1.5f, .5f, 0 },
        },
        Lash = new(Rest, "Lash", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.ArmRight, 0, -.12f, .75f, .95f, .3f },
            { p => ref p.SpreadRight, .45f, .2f, .25f, .3f, .7f },
            { p => ref p.Tool, 5, 13, 22, 19, 6 },
            { p => ref p.Lean, -.1f, -.28f, .35f, .4f, .15f },
            { p => ref p.Push, -1, -3, 5, 5, 2 },
            { p => ref p.Jaw, .5f, 1, 1, .5f, 0 },
        },
        Trample = new(Rest, "Trample", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.LegRight, 8, 17, 0 },
            { p => ref p.Lean, -.25f, -.55f, .25f, .2f, .05f },
            { p => ref p.Bob, 1, 5, -5, -4, -1 },
            { p => ref p.Push, 0, -1, 6, 5, 2 },
            { p => ref p.ElbowRight, -.2f, -.4f, .7f, .6f, .2f },
            { p => ref p.Jaw, .4f, 1, .3f, 0 },
        },
        Spit = new(Rest, "Spit", 50, 50, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Lean, -.12f, -.22f, .18f, .05f },
            { p => ref p.Push, -1, -2, 3, 1 },
            { p => ref p.ElbowRight, .3f, .7f, -.3f, 0 },
            { p => ref p.Stride, 0, 0, 1, .5f },
            { p => ref p.Jaw, .6f, 1.2f, 1.5f, .3f },
        },
        Root = new(Rest, "Root", 40, 45, 50, 50, 35)
        {
            { p => ref p.ElbowRight, -.3f, -.6f, 2.4f, 2.4f, 1.2f },
            { p => ref p.SpreadRight, 1, 1, 1.3f, 1.3f, 1.1f },
            { p => ref p.Tool, 4, 10, 30, 30, 8 },
            { p => ref p.Bob, 1, 3, -8, -7, -2 },
            { p => ref p.Jaw, 0, .5f, 1, 1, 0 },
        },
        Howl = new(Rest, "Howl", 140, 130, 130, 130, 130, 160)
        {
            { p => ref p.ElbowRight, .3f, 1, -.2f, 1, -.2f, .2f },
            { p => ref p.Tilt, 0, .12f, -.12f, .12f, -.12f, 0 },
            { p => ref p.Jaw, .5f, 1.5f, 1.2f, 1.5f, 1.2f, .3f },
        },
        Flinch = new(Rest, "Hit", 60, 60) { { p => ref p.Lean, -.25f, -.12f }, { p => ref p.Push, -2, -1 }, { p => ref p.Jaw, 1 } },
        Wilt = new(Rest, "Die", 220, 160, 160, 160, 260, 140, 120, 110, 100, 200)
        {
            { p => ref p.Limp, .01f, .01f, .01f, .1f, .2f, .3f, .45f, .6f, .8f, 1 },
            { p => ref p.ElbowRight, -.4f, .9f, -.5f, 1.2f, -.2f, 1, 1.6f, 1, .3f },
            { p => ref p.Tool, 6, 4, 6, 4, 9, 4, 2 },
            { p => ref p.Lean, -.3f, .1f, -.35f, .15f, -.45f, -.1f, .35f, .8f, 1.4f, 1.45f },
            { p => ref p.Bob, 3, -1, 2, -3, 4, -5, -10, -12, -13 },
            { p => ref p.Push, 0, 0, 0, 0, 0, 0, -2, -5, -8 },
            { p => ref p.Jaw, 1.5f, .8f, 1.6f, .9f, 2, 1.4f, 1, .5f },
        };

    /// <summary>The bough breaks off and sticks in the floor. It is a look of its own, because a corpse no longer moves and the swing must.</summary>
    private static readonly Motion
        Snap = new("Snap", 110, 90, 70, 90) { { p => ref p.Bob, 19, 14, 6, -1 }, { p => ref p.Push, 14, 10, 4, 0 } },
        Swing = new("Swing", 170, 170, 170, 170, 170, 170, 170, 170, 170, 170);

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("DarkYoung", Build, Yaw, attackSpeed: .35f, stain: "green", rim: "green", own:
        [
            EnemyClip.Attack.For("Melee1", Lash), EnemyClip.Attack.For("Melee2", Trample), EnemyClip.Attack.For("Thorns", Root) with { Speed = ShotSpeed },
            .. BodyPlan.Plays(Rest, Trot, Lash, Spit, Howl, Flinch, Wilt),
        ]);
        book.AddRemains("DarkYoung", BrokenBough, yaw: 0, first: Snap, then: Swing);
    }

    private static Model Build(Pose p)
    {
        var m = new Model();
        foreach (int side in Sides)
            foreach (int end in Sides) Leg(m, p, side, end);
        m.Bone(new(0, Hip + p.Bob, p.Push), p.Lean, 0, p.Tilt, () => m.Bone(new(0, -Hip, 0), 0, .15f - Yaw, 0, () =>
        {
            Trunk(m, p);
            Mouths(m, p);
            if (p.Limp == 0) Bough(m, p, Yaw, new(-5, 34, 0), new(-13, 42, 1), new(-22, 45, 2), new(-32, 45, 2), new(-36, 50, 2));
            for (int i = 0; i < Branches; i++) Branch(m, p, i * 2f / (Branches - 1) - 1, i);
        }));
        return m;
    }

    /// <summary>Cords of bark wind around a dark core.</summary>
    private static void Trunk(Model m, Pose p)
    {
        const int cords = 7;
        m.Blend(4, () =>
        {
            m.Ball("ghoul", new(0, 23, 0), new Vector3(9.5f, 8, 7), -.25f);
            m.Limb("ghoul", new(0, 26, 0), new(0, 45, 0), 6, 5, -.25f);
        });
        for (int i = 0; i < cords; i++)
        {
            Vector3 Around(float height, float radius)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / cords + height * .045f);
                return new(sin * radius, height, cos * radius * .75f);
            }
            var cord = new Curve(Around(15, 7), Around(24, 9), Around(36, 5), Around(48, 5.5f));
            cord.Draw(m, i % 2 == 0 ? "bone" : "ghoul", -.1f - i % 2 * .15f, 2, 3, 2.3f, 2.6f);
        }
        m.Spikes("bone", new(6, 42, 0), new(9, 27, 0), 2, new(8, 6, 0), 1.8f, .1f);
        m.Rags("green", p, new(-8, 18, 5), new(7, 16, 5), 5, 8, 1, -.2f);
    }

    /// <summary>The maw is a glowing split down the trunk. Above it a child's face sleeps in the bark.</summary>
    private static void Mouths(Model m, Pose p)
    {
        Maw(m, p, new(1, 28, 9), 9, 2.8f + p.Jaw * 2, roll: -.12f);
        Maw(m, p, new(-7, 27, 7), 3, .8f + p.Jaw, roll: .6f);
        m.Drip("green", p, new(1, 18, 10), 7, glow: .8f);
        m.Swell("green", p, new(10, 24, 12), 4.6f);
        m.Bone(new(1.5f, 45, 7), -.2f, 0, -.3f, () =>
        {
            m.Ball("coat", new(0, 0, -1), new Vector3(5.6f, 6.6f, 2.4f), -.6f);
            m.Ball("bone", Vector3.Zero, new Vector3(4.2f, 5 + p.Jaw * .6f, 3), .25f);
            m.Mark(new(0, -.6f, 3), p.Jaw > 0 ? Awake : Asleep);
        });
    }

    private static void Maw(Model m, Pose p, Vector3 at, float height, float open, float roll) => m.Bone(at, -.2f, 0, roll, () =>
    {
        m.Ball("red", Vector3.Zero, new Vector3(open + 2.2f, height + 2, 2.2f), -.6f);
        m.Ball("green", new(0, 0, 1.3f), new Vector3(open, height, 1.8f), p.Limp < .5f ? 0 : -1).Glowing(1.05f);
        if (open > 4) m.Ball("green", new(0, -.5f, 3), new Vector3(open - 3, height - 4, 1), -1);
        int side = 1;
        for (float y = 2 - height; y < height - 1 && height > 4; y += 2.3f, side = -side)
        {
            float edge = side * (open * MathF.Sqrt(1 - y * y / (height * height)) + 1.2f);
            m.Limb("coat", new(edge, y, 2.6f), new(edge - side * 3.4f, y - 1, 3.6f), 1.1f, .4f, -.8f);
        }
    });

    /// <summary>Adds a leg whose hoof stays in place while the trunk moves.</summary>
    private static void Leg(Model m, Pose p, int side, int end)
    {
        float raised = end > 0 ? p.LegRight : 0, splay = 1 + p.Limp * .5f, lit = side > 0 ? -.2f : -.03f;
        var step = p.Step(side * end > 0 ? 0 : .5f, reach: 8.5f, lift: 5) + new Vector3(0, raised, end > 0 ? raised * .6f + MathF.Max(0, p.Push) : 0);
        var hip = new Vector3(side * 4, Hip + p.Bob - end * p.Lean * 3, end * 5 + p.Push);
        var hoof = new Vector3(side * 6 * splay, 3, end * 14 * splay) + step;
        var knee = Vector3.Lerp(hip, hoof, .3f) + new Vector3(side * 2, 3, end * 7);
        var hock = Vector3.Lerp(hip, hoof, .72f) + new Vector3(0, 1, end * .5f);
        m.Rod(side < 0 ? "bone" : "ghoul", 2.7f, 1, lit, hip, knee, hock, hoof);
        m.Limb("bone", knee, knee + new Vector3(0, 5, end * 3), 1.3f, .3f, lit);
        m.Cone("bone", hoof - Vector3.UnitY * 1.4f, 1.6f, 2.7f, 1.6f, lit: lit - .1f);
        if (raised > 0 && side < 0) m.Warn(p, knee + new Vector3(0, 10, 6));
    }

    /// <summary>The crown is a fan that faces the viewer, so that every branch shows. Each forks once, half way up.</summary>
    /// <param name="place">In the fan, from -1 at the back to 1 in front.</param>
    private static void Branch(Model m, Pose p, float place, int number)
    {
        const int joints = 5, forksAt = 2;
        float length = 24 + p.Tool - number % 2 * 5, spread = p.SpreadRight;
        var points = new Vector3[joints];
        points[0] = new(place * 5, 46, number % 2 * -3);
        for (int i = 1; i < joints; i++)
        {
            float share = i / (joints - 1f), crook = (i + number) % 2 * .5f - .25f, sway = .3f * share * Pose.Wave(p.Time + number * .3f);
            float angle = (place * (.95f + share * p.ElbowRight) + crook + sway) * spread + p.ArmRight * (1 + share);
            points[i] = points[i - 1] + new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0) * length / (joints - 1);
        }
        m.Rod("bone", 2, .45f, .15f - number % 2 * .15f, points);
        var twig = Vector3.Transform(points[^1] - points[forksAt], Quaternion.CreateFromAxisAngle(Vector3.UnitZ, place > 0 ? .75f : -.75f));
        if (number % 2 == 0) m.Limb("bone", points[forksAt], points[forksAt] + twig * .75f, .9f, .4f, .1f);
        if (place == 0 && p.Motion == Lash.Name) m.Warn(p, points[^1] + Vector3.UnitZ * 5);
    }

    /// <summary>The swing hangs between the third and the fourth of the bough's points, flat to a viewer at that yaw.</summary>
    private static void Bough(Model m, Pose p, float yaw, params Vector3[] points)
    {
        new Curve(points).Draw(m, "bone", .05f, 2.8f, 1.8f, 1.4f, .5f);
        float swing = .2f * Pose.Wave(p.Time) - .18f * p.Stride - .03f * p.Push;
        m.Bone((points[2] + points[3]) / 2, 0, 0, 0, () => m.Upright(0, () => m.Bone(Vector3.Zero, 0, -yaw, 0, () =>
        {
            var seat = new Vector3(MathF.Sin(swing), -MathF.Cos(swing), 0) * 20;
            foreach (int side in Sides) m.Limb("bone", new(side * 4, 1, 1.5f), seat + Vector3.UnitX * side * 4, .55f, .55f, .1f);
            m.Box("red", seat, new(6, .8f, 2.2f), lit: -.15f);
        })));
    }

    private static Model BrokenBough(Pose p)
    {
        var m = new Model();
        m.Bone(new(p.Push - 20, p.Bob, -6), 0, 0, 0, () =>
            Bough(m, p, yaw: 0, new(0, 0, 0), new(-2, 21, 0), new(-11, 27, 0), new(-21, 27, 0), new(-25, 32, 0)));
        foreach (var part in m.Parts) part.Lit -= .3f;
        return m;
    }
}
