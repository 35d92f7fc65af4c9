using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>A wall that walks, with the bricklayer's hod on its shoulder and his face in the plaster. It dies into a pile of bricks.</summary>
internal sealed class Golem() : Family(Page.Scene)
{
    private const float Course = 5, Length = 9;                    // pixels from one row of bricks to the next, and from brick to brick
    private const float Strewing = 44;                              // pixels of floor over which they fall

    /// <summary>Bricks in each row, from the hips up.</summary>
    private static readonly int[] Rows = [3, 3, 3, 3, 3, 3, 2];

    private static readonly string[]
        Asleep = ["kk..kk", "l....l", "......", "..l...", "......", ".kkk.."], Awake = ["##..##", "#s..s#", "......", "..l...", ".###..", ".###.."];

    private static readonly Motion Throw = new(Hulk.Smash, "Throw", 50, 50, 40, 50, 60)
    {
        { p => ref p.ArmRight, 2.2f, 3.3f, 1.7f, 1.2f, .5f }, { p => ref p.Lean, -.15f, -.3f, .2f, .15f, 0 }, { p => ref p.Bob, 0, 1, -2, -1.5f, 0 },
    };

    private static readonly Motion Crumble = new(Hulk.Kneel.Lasting(1300)) { { p => ref p.Lean, -.3f, -.2f, 0 } };

    private static readonly Hulk Body = new()
    {
        Top = "stone", Skin = "bone", Legs = "stone", Boots = "skin", Lit = -.08f,
        Shoulders = 19, Thick = 2.9f, Leg = 11, Torso = 26, Arm = 23, Hunch = .06f, Trunk = false,
        OnBody = Wall, InRight = Fist, InLeft = (m, p) => Knuckles(m),
    };

    public override void Fill(Sketchbook book) => book.AddEnemy(Name, Build, Body.Yaw, attackSpeed: .25f, stain: "coat", own:
        [EnemyClip.Shoot.For("Ranged", Throw), EnemyClip.Die with { Motion = Crumble }, .. Body.Clips]);

    private static Model Build(Pose pose)
    {
        var model = Body.Build(pose);
        Fixture.FallApart(model, pose.Limp);
        return model;
    }

    private static void Wall(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -.3f, 0, () =>
    {
        for (int row = 0; row < Rows.Length; row++)
        {
            float height = row * Course + 1, left = -Length + (row % 2 - .5f) * Length / 2 + (Rows[0] - Rows[row]) * Length;
            var mortar = new Vector3(Rows[row] * Length / 2 - .6f, Course / 2, 3.7f);
            if (p.Limp < .5f) m.Box("bone", new(left + (Rows[row] - 1) * Length / 2, height, 0), mortar, 0, -.05f);
            for (int i = 0; i < Rows[row]; i++)
            {
                float strewn = (Noise.At(row, i) - .5f) * Strewing * p.Limp;
                Brick(m, new(left + i * Length, height, strewn), Noise.At(i, row + 9), depth: 4 - p.Limp * 1.5f);
            }
        }
        m.Ball("bone", new(4, 22, 3.6f), new Vector3(5.6f, 6.8f, 2.4f), .25f).Textured(.1f);
        m.Mark(new(4, 22, 6), p.Charge > 0 ? Awake : Asleep);
        m.Bone(new(-14, 32, 3), -.1f, 0, -.12f, () => Hod(m));
    });

    private static void Brick(Model m, Vector3 at, float shade, float depth) =>
        m.Box(shade > .5f ? "red" : "skin", at, new(Length / 2 - .6f, Course / 2 - .6f, depth), .2f, shade * .2f - .17f).Textured(.1f);

    private static void Hod(Model m)
    {
        m.Limb("wood", new(0, 1, 3), new(0, -20, 5), 1, 1, .3f);
        foreach (int side in Sides)
            m.Bone(Vector3.Zero, 0, 0, -side * .75f, () => m.Box("wood", new(0, 5.5f, 0), new(1, 6, 5.5f), .3f, .3f + side * .06f).Textured(.14f, .3f));
        m.Bone(new(0, 5, 0), 0, 0, .75f, () =>
        {
            for (int i = 0; i < 2; i++) Brick(m, new(2.5f + i, i * 4.6f, 0), .9f, depth: 4.5f);
        });
    }

    private static void Knuckles(Model m)
    {
        foreach (int side in Sides) m.Box(side < 0 ? "red" : "skin", new(0, side * 2.4f - 1, 0), new(4.6f, 2, 4.6f), .3f, -.15f).Textured(.1f);
    }

    private static void Fist(Model m, Pose p)
    {
        Knuckles(m);
        bool holdsBrick = p.Motion == Throw.Name && p.Charge > 0;
        if (holdsBrick) m.Box("red", new(0, -9.5f, 0), new(6.5f, 2.6f, 3), .4f, .15f).Textured(.1f);
        m.Warn(p, new(0, holdsBrick ? -14 : -8, 0));
    }
}
