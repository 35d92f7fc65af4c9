using System.Numerics;

namespace Forge;

/// <summary>The church's weathercock, green with age. The arrow is still through it, and the stump of its spindle hangs below.</summary>
internal sealed class Wyvern() : Family(Page.Scene)
{
    /// <summary>It spins once about its spindle before it spits.</summary>
    private static readonly Motion Spin = new Motion("Shoot", 18, 18, 18, 46, 60, 90)
    {
        { p => ref p.Twist, 1.9f, 3.14f, 4.4f, 0 },
        { p => ref p.Charge, .3f, .5f, .7f, 1, 0 },
        { p => ref p.Bob, 1, 2, 3, 4, 1, 0 },
        { p => ref p.Lean, 0, 0, 0, -.3f, .2f, .05f },
        { p => ref p.ArmRight, .2f, .4f, .6f, 1, -.7f, -.2f },
        { p => ref p.Jaw, 0, 0, .5f, 1, 1, .3f },
    }.KeyAt(4);

    /// <summary>It comes down point first and falls flat. The arrow stays stuck in the floor.</summary>
    private static readonly Motion Plunge = new(Flyer.Drop) { { p => ref p.Lean, -.5f, 0, .5f, .9f, .3f, 0 }, { p => ref p.Fall, 0, 0, 0, 0, .7f, 1 } };

    public override void Fill(Sketchbook book) => book.AddEnemy("Wyvern",
        new Flyer { Body = Cock, Depth = 10, Wings = new("stone", "stone", Span: 12, Root: new(0, 3, 0), Lit: .3f) { IsSwept = true } },
        stain: "sea", own: [EnemyClip.Shoot with { Motion = Spin }, EnemyClip.Die with { Motion = Plunge }]);

    /// <summary>It is cut from sheet metal, so it is turned flat to the viewer.</summary>
    private static void Cock(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () =>
    {
        m.Bone(new(0, p.Fall * 9 - 2.6f, 3), 0, 0, -.08f - p.Fall, () => Arrow(m));
        m.Bone(Vector3.Zero, -p.Fall * 1.2f, 0, 0, () => Tin(m, p));
    });

    private static void Tin(Model m, Pose p)
    {
        m.Blend(1.5f, () =>
        {
            m.Ball("sea", new(.5f, 0, 2), new Vector3(5, 3.4f, 1.6f), -.08f).Textured(.25f);
            m.Limb("sea", new(4, 1, 2), new(5.5f, 7, 2), 1.6f, .8f, -.12f).Textured(.25f);
            m.Limb("sea", new(5.5f, 7, 2), new(8, 10.5f, 2), .8f, .8f, -.12f);
        });
        for (int i = 0; i < 3; i++)
            new Curve(new(-3, 0, 2), new(-7 - i * .4f, 9 - i * 2.8f, 2), new(-11, 12 - i * 3.4f, 2), new(-15 + i, 10 - i * 3, 2))
                .Draw(m, "sea", -.12f - i * .05f, .8f, .9f, .45f);
        m.Bone(new(9, 11, 2), 0, 0, p.Charge * .4f - .35f, () => Head(m, p));
        m.Rod("gold", .6f, .6f, -.25f, new(0, -3, 2), new(0, -12, 2));
        m.Rod("gold", .55f, .55f, -.25f, new(-3.5f, -10, 2), new(3.5f, -9, 2));
    }

    private static void Head(Model m, Pose p)
    {
        m.Spikes("red", new(1, 1, 0), new(-2.2f, .6f, 0), 3, new(-1.4f, 5.4f, 0), .85f, -.2f);
        m.Ball("bone", Vector3.Zero, new Vector3(2.9f, 2.5f, 1.8f), .2f);
        m.Rod("bone", 1.2f, .35f, 0, new(1.5f, 0, 0), new(5, p.Jaw, 0), new(6.5f, p.Jaw - 1.6f, 0));
        if (p.Jaw > 0) m.Limb("bone", new(1, -1.4f, 0), new(4.6f, -2 - p.Jaw * 2, 0), .8f, .4f, -.15f);
        m.Rag("red", p, new(1.4f, -2, 1), 3, 1, -.15f);
        m.Mark(new(.2f, .4f, 1.8f), "##", "#L");
        m.Swell("sea", p, new(8, -2, 0));
        m.Warn(p, new(7, 0, 0));
    }

    private static void Arrow(Model m)
    {
        m.Limb("gold", new(-15, 0, 0), new(18, 0, 0), .6f, .6f, -.15f);
        foreach (int side in Growths.Sides)
        {
            m.Limb("gold", new(17.5f, 0, 0), new(13.5f, side * 2.8f, 0), .7f, .55f, .1f);
            m.Spikes("gold", new(-14, 0, 0), new(-11, 0, 0), 2, new(-2.4f, side * 2.4f, 0), .65f, -.2f);
        }
    }
}
