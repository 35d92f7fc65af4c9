using System.Numerics;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>What came from elsewhere.</summary>
internal sealed class Aliens() : Family(Page.Scene, ["Cast/Rig"])
{
    private static readonly Motion Skitter = new(Motions.Move, "Move", 45, 45, 45, 45, 45, 45) { { p => ref p.ArmLeft, p => ref p.ArmRight, .3f }, { p => ref p.Twist, 0 } };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("MiGo", MiGo, Facing.Broad, own: [EnemyClip.Move with { Motion = Skitter }, EnemyClip.Die with { Motion = EnemyMotions.Sink }]);
    }

    /// <summary>A pink crust bent like a shrimp's, membranes on its back, a furrowed lump full of lights for a head.</summary>
    private static Model MiGo(Pose p)
    {
        var m = new Model();
        foreach (int side in Sides)
            foreach (int end in Sides)                              // four legs, lifted crosswise
            {
                var step = p.Step(side * end > 0 ? 0 : .5f, reach: 6, lift: 2.5f);
                float z = end * 3 - 1 + p.Push * .5f;
                var knee = new Vector3(side * (6 + p.Limp * 2), 7 - p.Limp * 2, z) + step * .6f;
                m.Limb("skin", new(side * 1.5f, 8 + p.Bob, z * .4f + p.Push * .8f), knee, 1.2f, 1.1f, -.04f);
                m.Limb("skin", knee, new Vector3(side * (7 + p.Limp * 6), .8f, z + end * (1.5f + p.Limp * 3)) + step, 1.1f, .6f, -.04f);
            }
        m.Bone(new(0, 8 + p.Bob, p.Push), p.Lean * .8f, p.Twist * .6f, 0, () => m.Bone(new(0, -8, 0), 0, 0, 0, () =>
        {
            foreach (int side in Sides)
            {
                Membrane(m, p, side);
                Claw(m, p, side);
            }
            for (int ring = 0; ring < 5; ring++)                    // the crust, ring upon ring
            {
                float bend = ring * .42f;
                m.Ball("skin", new(0, 6 + 10.5f * MathF.Sin(bend * .9f), 2.5f - 8.5f * MathF.Cos(bend)), new Vector3(3 + ring * .4f, 2.5f, 3.2f), ring % 2 * .1f - .04f);
            }
            m.Tentacle("skin", new(0, 6, -6), MathF.PI, .3f, 8, 2.2f, .9f, p.Time, .2f, 4, -.08f);
            m.Bone(new(0, 18, 4.5f), p.Nod - p.Lean * .4f + .1f, 0, 0, () =>
            {
                for (int i = 0; i < 9; i++)
                {
                    float about = (i - 4) * .5f;
                    var root = new Vector3(MathF.Sin(about) * 4, 4 + MathF.Cos(about) * 2.6f, i % 3 * 2 - 2);
                    m.Limb("vio", root, root + new Vector3(MathF.Sin(about) * 4, MathF.Cos(about) * 3.6f + p.Jaw, .6f * Wave(p.Time + i * .3f)), .8f, .35f, .25f);
                }
                m.Blend(1, () =>
                {
                    m.Ball("vio", new(0, 3.4f, .6f), new Vector3(5.6f, 4, 4.8f), .04f).Textured(.32f, .55f);
                    m.Ball("vio", new(0, 5, -1.4f), new Vector3(4.4f, 3.4f, 3.8f), .06f).Textured(.32f, .55f);
                });
                m.Stamp(new(0, 4, 4.8f), Vector3.UnitZ, [".L.....", "....x..", "x......", ".....KL", "..K...."], [".L...", "...x.", "x....", "...KL", ".K..."], glows: true);
            });
        }));
        return m;
    }

    private static void Membrane(Model m, Pose p, int side)
    {
        float beat = .15f * Wave(p.Time) + .4f * MathF.Max(p.Jaw, p.Charge) - p.Limp * 1.1f;
        m.Bone(new(side * 1.6f, 15, -3.4f), 0, side * .5f, side * (.35f + beat), () =>
        {
            m.Limb("blue", Vector3.Zero, new(side * 9, 9, -1), 1.1f, .8f, .15f);
            m.Limb("blue", new(side * 9, 9, -1), new(side * 15, 2, -1.5f), .8f, .4f, .15f);
            m.Ball("blue", new(side * 6.6f, 2.6f, -1.4f), new Vector3(5.6f, 5.4f, .6f), -.12f);
            m.Ball("blue", new(side * 10.6f, 1.4f, -1.6f), new Vector3(4, 4.6f, .6f), -.16f);
        });
    }

    /// <summary>Lightning gathers in the right one.</summary>
    private static void Claw(Model m, Pose p, int side) => m.Bone(new(side * 4.2f, 14.5f, 3), -(side > 0 ? p.ArmRight : p.ArmLeft) * .8f - .2f, 0, side * .3f, () =>
    {
        m.Limb("skin", Vector3.Zero, new(side * .6f, -5, 0), 1.4f, 1.2f);
        m.Bone(new(side * .6f, -5, 0), -(side > 0 ? p.ElbowRight : p.ElbowLeft) - .4f, 0, 0, () =>
        {
            m.Limb("skin", Vector3.Zero, new(0, -4, 0), 1.3f, 1.8f);
            m.Limb("red", new(1, -4.4f, 0), new(2.4f, -10, .8f), 1.7f, .5f, .12f);
            m.Limb("red", new(-1, -4.4f, 0), new(-1.6f, -9, .8f), 1.3f, .4f, .12f);
            if (side < 0 || p.Charge == 0) return;
            if (p.Motion == "Shoot") m.Ball("blue", new(0, -10, .8f), 1.2f + p.Charge * 2.2f).Glowing(1);
            else if (p.Charge == 1) m.Glint(new(1, -10, .8f));
        });
    });
}
