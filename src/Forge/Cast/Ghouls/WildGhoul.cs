using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The butler, who has burst his tailcoat. Whatever the rest of him does, the covered dish stays level.</summary>
internal sealed class WildGhoul() : Family(Page.Scene)
{
    private static readonly string[] Discreet = ["###..###", ".Y....Y.", "........", "...XX...", "........", ".XXXXXX.", "X......X"];
    private static readonly string[] Roaring = ["###..###", ".#w..w#.", "........", ".o####o.", ".######.", ".######.", ".o#oo#o."];

    private static readonly Motion
        Leap = new(Hulk.Smash, "Leap") { { p => ref p.Sunk, -.15f, -.28f, 0 }, { p => ref p.Lean, .2f, .3f, .5f, .35f, .1f } },
        Roar = new(EnemyMotions.Rage, "Roar", 90, 110, 90, 110, 90, 100) { { p => ref p.Lean, .1f, .3f, .25f, .3f, .25f, .1f } };

    public override void Fill(Sketchbook book)
    {
        var butler = new Hulk
        {
            Top = "coat", Boots = "ghoul", Shoulders = 12, Thick = 2.9f, Leg = 17, Torso = 19, Arm = 22, Hunch = .15f, Lit = .07f,
            OnNeck = Head, OnBody = Livery, InRight = Fork, InLeft = Dish,
        };
        book.AddEnemy(Name, pose => butler.Build(Serving(pose)).Lowered(pose.Sunk * 45), butler.Yaw, attackSpeed: .45f, own:
        [
            EnemyClip.Attack.For("Jump", Leap), EnemyClip.Roar with { Motion = Roar },
            EnemyClip.Die with { Motion = Hulk.Kneel.Lasting(1300) }, .. butler.Clips,
        ]);
    }

    /// <summary>The left arm keeps the dish high. In death it sets the dish down last.</summary>
    private static Pose Serving(Pose pose)
    {
        pose.ArmLeft = .5f * (1 - pose.Limp) + pose.Lean;
        pose.SpreadLeft = float.Lerp(2.45f, 1.5f, pose.Limp);
        pose.ElbowLeft = -.2f;
        return pose;
    }

    private static void Head(Model m, Pose p) => m.Bone(new(0, 4, 2.5f), -.15f, -.35f, .1f, () =>
    {
        m.Blend(1.5f, () =>
        {
            m.Ball("ghoul", new(0, 2, 0), new Vector3(5.2f, 5.4f, 5), .2f);
            m.Ball("ghoul", new(0, -2 - p.Jaw * 1.5f, 1), new Vector3(5, 3.4f, 4.4f), .2f);
        });
        foreach (int side in Sides)
        {
            m.Limb("ghoul", new(side * 4.6f, 2.5f, -1), new(side * 8, 6.5f, -3), 1.6f, .4f, .1f);
        }
        m.Stamp(new(0, .4f, 5), Vector3.UnitZ, p.Jaw > .3f || p.Charge > 0 ? Roaring : Discreet, inset: 0);
    });

    /// <summary>A shirt front and a tie, bare flesh where the seams gave way, and the two tails.</summary>
    private static void Livery(Model m, Pose p)
    {
        m.Ball("bone", new(-1, 9.5f, 4.2f), new Vector3(5.2f, 8, 3.4f), .3f);
        for (int i = 0; i < 3; i++) m.Ball("coat", new(-1.8f, 5 + i * 2.8f, 7.3f + i * .15f), .7f, -.5f);
        m.Ball("ghoul", new(-5, 3, 1.5f), new Vector3(2.6f, 2.8f, 3), .05f);
        foreach (int side in Sides)
        {
            m.Ball("ghoul", new(side * 9.6f, 15.6f, -1), 4.2f, .05f).Textured(.14f);
            m.Limb("red", new(-1, 15, 7.4f), new(-1 + side * 2.8f, 15, 7), .7f, 1.4f, .1f);
            m.Rod("coat", 3, .6f, -.05f, new(side * 3, 3, -3), new(side * 5, -4, -7 - p.Stride * 2), new(side * 6, -11 + p.Stride * 3, -9 - p.Stride * 5));
        }
    }

    private static void Fork(Model m, Pose p) => m.Upright(p.Tool, () => m.Bone(Vector3.Zero, 0, .6f, 0, () =>
    {
        m.Limb("bone", new(0, 0, -2), new(0, 0, 6), 1.3f, 1.2f, .1f);
        foreach (int side in Sides) m.Rod("stone", .9f, .45f, .45f, new(0, 0, 6), new(0, side * 2.2f, 9), new(0, side * 2.2f, 18));
        m.Warn(p, new(0, 0, 18));
    }));

    /// <summary>The cover lifts when he roars, and what is under it looks out.</summary>
    private static void Dish(Model m, Pose p) => m.Upright(0, () =>
    {
        float lift = p.Motion == "Roar" ? p.Jaw * 9 : 0;
        m.Cone("gold", new(0, 3.6f, 0), .5f, 9, 10, squash: .8f, lit: -.05f);
        if (lift > 0)
        {
            m.Ball("red", new(0, 6.5f, 0), new Vector3(4.6f, 3.2f, 4), .05f);
            m.Mark(new(-2, 7, 4), "#w.#w");
        }
        m.Bone(new(0, 4.5f + lift, 0), 0, 0, lift * .06f, () =>
        {
            m.Ball("stone", new(0, 2, 0), new Vector3(6.2f, 5.6f, 5.6f), .14f).Glossy(.6f);
            m.Ball("gold", new(0, 9, 0), 1.6f, .2f);
        });
    });
}
