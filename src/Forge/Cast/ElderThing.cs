using System.Numerics;

namespace Forge;

/// <summary>A hat stand out visiting: four hats, and an eye under each. The hats lift in turn before a shot, and roll away when it falls.</summary>
internal sealed class ElderThing() : Family(Page.Scene)
{
    /// <summary>Where each eye sits, how its hat is tilted, and the hat.</summary>
    private static readonly (Vector3 At, float Tilt, Action<Model> Hat)[] Hooks =
    [
        (new(-8.5f, 12, 1), .3f, Cloche), (new(-6.5f, 23, 0), .25f, Bowler), (new(3.5f, 27.5f, 0), -.15f, TopHat), (new(8.5f, 15.5f, 2), -.3f, Panama),
    ];

    /// <summary>The shared times of a shot, in more frames: one for each hat.</summary>
    private static readonly Motion Greet = new Motion("Spit", 25, 25, 25, 25, 60, 90)
    {
        { p => ref p.Charge, .25f, .5f, .75f, 1, 0 },
        { p => ref p.Lean, -.05f, -.1f, -.15f, -.2f, .15f, .05f },
        { p => ref p.Bob, 0, .5f, 1, 1.5f, -1, 0 },
        { p => ref p.Jaw, 0, 0, 0, 0, 1, 0 },
    }.KeyAt(4);

    public override void Fill(Sketchbook book) => book.AddEnemy(Name, new Crawler
    {
        Thighs = "green", Shins = "green", Pairs = 2, Hip = 6, Knee = 8, Span = 10, Thick = 1.3f, Keel = 1.45f, Pace = 2.2f, IsArmed = true, Body = Stand,
    }, stain: "sea", own: [EnemyClip.Shoot with { Motion = Greet }, EnemyClip.Cast with { Motion = Greet }]);

    private static void Stand(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -.55f, 0, () =>
    {
        m.Lathe("green", 0, 0, -.05f, (-2, 1.5f), (0, 3), (3, 1.4f), (7, 2.5f), (10, 1.4f), (19, 1.2f));
        m.Drip("sea", p, new(7, 11, 2), 6);
        for (int i = 0; i < Hooks.Length; i++)
        {
            var (at, tilt, hat) = Hooks[i];
            at += new Vector3(Pose.Wave(p.Time + i * .3f) * .7f, 0, 0);
            float lift = p.Charge >= (i + 1) * .25f ? 3.5f : p.Motion == "Hit" ? 0 : p.Jaw * 2;     // raised hats warn of a shot
            m.Rod("green", 1.2f, .9f, 0, new(0, at.Y - 8, 0), new(at.X * .8f, at.Y - 6, at.Z), at);
            m.Ball("bone", at, 2.9f, .25f);
            m.Mark(at + new Vector3(.3f, .9f, 2.6f), lift > 0 ? [".H.", "H#H", "H#H"] : (p.Frame + i) % 4 == 3 ? ["kkk"] : ["H#", "##"]);
            var brim = at + new Vector3(MathF.Sign(at.X) * p.Limp * 3, 2.7f + lift + p.Limp * 7, 0);
            m.Bone(brim, -.45f, 0, tilt * (1 + lift * .2f) - p.Limp * 1.2f, () => hat(m));
        }
        m.Swell("sea", p, new(12, 13, 4));
    });

    private static void TopHat(Model m)
    {
        m.Cone("stone", Vector3.Zero, .5f, 5, 5, lit: -.05f);
        m.Cone("red", new(0, 1.4f, 0), .9f, 3.1f, 3.1f, lit: -.1f);
        m.Cone("stone", new(0, 4.6f, 0), 2.4f, 2.9f, 3.4f, lit: -.05f);
    }

    private static void Bowler(Model m)
    {
        m.Cone("wood", Vector3.Zero, .5f, 4.8f, 4.8f, lit: -.05f);
        m.Ball("wood", new(0, 1.8f, 0), new Vector3(3.3f, 3.2f, 3.3f), 0);
    }

    private static void Cloche(Model m)
    {
        m.Cone("red", new(0, 1.2f, 0), 1.6f, 4.4f, 2.6f, lit: -.15f);
        m.Ball("red", new(0, 2.6f, 0), 2.5f, -.15f);
        m.Limb("bone", new(-2, 2, 1), new(-5, 6, 0), .6f, 1, .2f);
    }

    private static void Panama(Model m)
    {
        m.Cone("bone", Vector3.Zero, .5f, 5.6f, 5.6f, lit: -.15f);
        m.Cone("green", new(0, 1.2f, 0), .7f, 3.1f, 3.1f, lit: -.3f);
        m.Cone("bone", new(0, 2.8f, 0), 1, 3, 2.4f, lit: -.1f);
    }
}
