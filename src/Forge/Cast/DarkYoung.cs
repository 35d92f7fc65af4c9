using System.Numerics;

namespace Forge;

/// <summary>
/// A walking tree without leaves: hooves below, ropes above, mouths between. The ropes are its right arm: how steeply they rise, how they curl,
/// how widely they spread, and, as its tool, by how many pixels they stretch. Its right leg lifts the front hooves.
/// </summary>
internal sealed class DarkYoung() : Family(Page.Scene, ["Cast/Rig"])
{
    private const int Ropes = 9;
    private const float Hip = 16;                                   // pixels; the trunk leans about this height
    private const float ShotSpeed = .18f;

    private static readonly Motion
        Rest = new("Idle", 180, 180, 180, 180)
        {
            { p => ref p.ArmRight, 1.25f }, { p => ref p.ElbowRight, -1.1f }, { p => ref p.SpreadRight, 1 },
            { p => ref p.Bob, 0, 0, -.8f, -1.4f },
        },
        Trot = new(Rest, "Move", 60, 60, 60, 60, 60, 60)
        {
            { p => ref p.Stride, 1 }, { p => ref p.Lean, .12f },
            { p => ref p.Bob, -1.5f, .5f, 0, -1.5f, .5f, 0 },
        },
        Lash = new(Rest, "Lash", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.ArmRight, 1.6f, 1.9f, .5f, .2f, .9f },
            { p => ref p.ElbowRight, .3f, 1.1f, -1, -1.1f },
            { p => ref p.SpreadRight, .4f, .2f, .2f, .25f, .7f },
            { p => ref p.Tool, 2, 6, 20, 17, 6 },
            { p => ref p.Lean, -.1f, -.28f, .35f, .4f, .15f },
            { p => ref p.Push, -1, -3, 5, 5, 2 },
            { p => ref p.Jaw, 0, .3f, 1, 1, 0 },
        },
        Trample = new(Rest, "Trample", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.LegRight, 8, 17, 0 },
            { p => ref p.Lean, -.25f, -.55f, .25f, .2f, .05f },
            { p => ref p.Bob, 1, 5, -5, -4, -1 },
            { p => ref p.Push, 0, -1, 6, 5, 2 },
            { p => ref p.ArmRight, 1.3f, 1.4f, .7f, .6f, 1 },
            { p => ref p.Jaw, .4f, 1, .3f, 0 },
        },
        Spit = new(Rest, "Spit", 50, 50, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Lean, -.12f, -.22f, .18f, .05f },
            { p => ref p.Push, -1, -2, 3, 1 },
            { p => ref p.Jaw, .6f, 1.2f, 1.5f, .3f },
        },
        Root = new(Rest, "Root", 40, 45, 50, 50, 35)
        {
            { p => ref p.ArmRight, 1.4f, 1.55f, .3f, .25f, .8f },
            { p => ref p.ElbowRight, -.4f, -.1f, -2.6f, -2.6f, -1.8f },
            { p => ref p.Tool, 2, 7, 26, 26, 8 },
            { p => ref p.Bob, 1, 3, -5, -4, -1 },
            { p => ref p.Jaw, 0, .5f, 1, 1, 0 },
        },
        Howl = new(Rest, "Howl", 140, 130, 130, 130, 130, 160)
        {
            { p => ref p.ArmRight, 1, .5f, .8f, .5f, .8f, 1.1f },
            { p => ref p.ElbowRight, -.6f, 1, .4f, 1, .4f, -.6f },
            { p => ref p.Tilt, 0, .12f, -.12f, .12f, -.12f, 0 },
            { p => ref p.Jaw, .5f, 1.5f, 1.2f, 1.5f, 1.2f, .3f },
        },
        Flinch = new(Rest, "Hit", 60, 60) { { p => ref p.Lean, -.25f, -.12f }, { p => ref p.Push, -2, -1 }, { p => ref p.Jaw, 1 } },
        Wilt = new(Rest, "Die", 160, 160, 160, 140, 120, 120, 120)
        {
            { p => ref p.Limp, 0, 0, .2f, .4f, .6f, .8f, 1 },
            { p => ref p.ArmRight, 1.4f, .8f, 1.5f, 1, .5f, .1f, 0 },
            { p => ref p.ElbowRight, .2f, 1, -.3f, -1.4f, -2, -2.2f },
            { p => ref p.Tool, 4, 4, 6, 4, 4, 6 },
            { p => ref p.Lean, -.25f, -.1f, -.3f, .1f, .5f, .95f, 1 },
            { p => ref p.Bob, 2, 0, 2, -3, -7, -10, -9.5f },
            { p => ref p.Jaw, 1.5f, 1, 1.5f, 1, .5f },
        };

    public override void Fill(Sketchbook book) => book.AddEnemy("DarkYoung", Build, Facing.Broad, attackSpeed: .38f, own:
    [
        EnemyClip.Attack.For("Melee1", Lash), EnemyClip.Attack.For("Melee2", Trample), EnemyClip.Attack.For("Thorns", Root) with { Speed = ShotSpeed },
        EnemyClip.Shoot with { Motion = Spit }, EnemyClip.Rage with { Motion = Howl }, EnemyClip.Hit with { Motion = Flinch }, EnemyClip.Die with { Motion = Wilt },
        EnemyClip.Move with { Motion = Trot }, EnemyClip.Idle with { Motion = Rest }, EnemyClip.Stand with { Motion = Rest },
    ]);

    private static Model Build(Pose p)
    {
        var m = new Model();
        foreach (int side in Growths.Sides)
            foreach (int end in Growths.Sides) Leg(m, p, side, end);
        m.Bone(new(0, Hip + p.Bob, p.Push), p.Lean, 0, p.Tilt, () => m.Bone(new(0, -Hip, 0), 0, 0, 0, () =>
        {
            m.Blend(4, () =>
            {
                m.Ball("coat", new(0, 19, 0), new Vector3(12, 8.5f, 11), -.12f).Textured(.22f, .3f);
                m.Ball("coat", new(-1, 29, -1), new Vector3(10, 9.5f, 9.5f), -.1f).Textured(.22f, .3f);
                m.Ball("green", new(-8, 22, -4), 5, -.14f).Textured(.2f, .3f);
                m.Ball("green", new(-5, 35, 2), new Vector3(4.6f, 3.4f, 4.6f), -.18f).Textured(.2f, .3f);
            });
            m.Bone(Vector3.Zero, 0, -.35f, 0, () => Face(m, p));    // turned to the viewer
        }));
        var crown = new Vector3(0, Hip + p.Bob, p.Push) + new Vector3(0, MathF.Cos(p.Lean), MathF.Sin(p.Lean)) * (33 - Hip);
        for (int i = 0; i < Ropes; i++) Rope(m, p, crown, (i - Ropes / 2) * MathF.Tau / Ropes, i % 3);
        return m;
    }

    /// <summary>The hooves stay where they stand, whatever the trunk does.</summary>
    private static void Leg(Model m, Pose p, int side, int end)
    {
        float raised = end > 0 ? p.LegRight : 0, splay = 1 + p.Limp * .6f;
        var step = p.Step(side * end > 0 ? 0 : .5f, reach: 8.5f, lift: 4.5f) + new Vector3(0, raised, end > 0 ? raised * .35f + MathF.Max(0, p.Push) : 0);
        var hip = new Vector3(side * 5, Hip - 1 + p.Bob - end * p.Lean * 4, end * 4 + p.Push);
        var hoof = new Vector3(side * 9.5f * splay, 2.6f, end * 9 * splay) + step;
        var knee = (hip + hoof) / 2 + new Vector3(side * 2.5f, 2 + raised * .2f, end * 2.5f);
        m.Blend(1.5f, () =>
        {
            m.Limb("coat", hip, knee, 4.6f, 3.2f, -.08f).Textured(.18f, .35f);
            m.Limb("coat", knee, hoof, 3, 2.3f, -.08f).Textured(.18f, .35f);
        });
        m.Cone("bone", hoof - Vector3.UnitY, 1.6f, 3.4f, 2.4f, lit: -.12f);
        if (raised > 0 && side < 0 && p.Charge == 1) m.Glint(hoof + new Vector3(0, 0, 3));
    }

    private static void Rope(Model m, Pose p, Vector3 crown, float about, int kind)
    {
        var root = crown + new Vector3(MathF.Sin(about), 0, MathF.Cos(about)) * 5;
        float lift = p.ArmRight + (kind - 1) * .16f, length = 21 + kind * 2.5f + p.Tool;
        var tip = m.Tentacle("coat", root, about * p.SpreadRight, lift, length, 2.8f, p.ElbowRight, p.Time + about, sway: 1.1f * p.SpreadRight, pieces: 9, lit: -.08f);
        if (about == 0 && p is { Charge: 1, Motion: "Lash" }) m.Glint(tip);
    }

    private static void Face(Model m, Pose p)
    {
        Maw(m, new(1, 18.5f, 10), 6.2f, 1.6f + p.Jaw * 2.4f);
        Maw(m, new(-4.4f, 28.5f, 7.2f), 3.4f, 1 + p.Jaw);
        if (p is { Motion: "Spit", Charge: > 0 }) m.Ball("green", new(1, 18.5f, 13), 1.5f + p.Charge * 2.8f).Glowing(1);
        m.Stamp(new(-1, 33, 8.4f), Vector3.UnitZ, [".pp.", "px#w", ".pp."], inset: 0);
        m.Stamp(new(2, 26, 10), Vector3.UnitZ, ["x#"], inset: 0);
        m.Stamp(new(-9, 24, 7), Vector3.UnitZ, [".p.", "xx#", "w#p"], inset: 0);
    }

    private static void Maw(Model m, Vector3 at, float width, float open)
    {
        m.Ball("red", at, new Vector3(width, open + 1.1f, 2.4f), .04f);
        m.Ball("red", at + new Vector3(0, 0, 1.4f), new Vector3(width - 1.1f, open, 1.8f), -.8f);
        for (float x = 1.6f - width; x < width - 1; x += 1.9f)
        {
            float height = (open + .6f) * MathF.Sqrt(1 - x * x / (width * width));
            m.Limb("bone", at + new Vector3(x, height, 2.6f), at + new Vector3(x, height * .2f, 3.2f), .8f, .3f, .15f);
        }
    }
}
