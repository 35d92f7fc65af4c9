using System.Numerics;

namespace Forge;

/// <summary>The baker, who is still rising: round as a loaf under a tall cap. He swells before he bursts.</summary>
internal sealed class FatZombie() : Family(Page.Scene)
{
    private static readonly string[] Proving = ["AA.AA", ".....", "..B.."], Bloated = ["##.##", "#w.w#", ".....", ".###."];

    private static readonly Motion
        Knead = new(Hulk.Smash)
        {
            { p => ref p.ArmLeft, 2, 2.8f, 1.2f, 1, .5f },
            { p => ref p.SpreadLeft, .5f, .45f, 0, 0, .1f },
            { p => ref p.Twist, 0 },
        },
        Flop = new(Knead) { { p => ref p.SpreadLeft, p => ref p.SpreadRight, 1, .9f, .7f, .6f, .3f }, { p => ref p.Lean, -.2f, -.4f, .7f, .6f, .2f } },
        Burst = new Motion("Die", 150, 150, 150, 150, 70, 90)
        {
            { p => ref p.Flare, .25f, .5f, .75f, 1, 0 },
            { p => ref p.Charge, 0, 0, .5f, .5f, 0 },
            { p => ref p.Limp, 0, 0, 0, 0, .8f, 1 },
            { p => ref p.Tilt, .1f, -.1f, .12f, -.12f, 0 },
            { p => ref p.Bob, 0, .5f, 1, 2, -5, -7 },
            { p => ref p.Lean, -.2f, -.2f, -.3f, -.3f, -1, -1.45f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .7f, 1, 1.3f, 1.6f },
            { p => ref p.Jaw, 1 },
        }.KeyAt(4);

    public override void Fill(Sketchbook book) => book.AddRising(Name, new()
    {
        Skin = "ghoul", Top = "bone", Legs = "stone", Shoulders = 9, Thick = 2.2f, Leg = 8, Torso = 16, Arm = 14, Hunch = 0, Lit = -.12f,
        OnNeck = Head, OnBody = Loaf, InRight = (m, p) => m.Warn(p, new(0, -3, 0)),
    }, height: 34, attackSpeed: .42f, stain: "green",
        Rising.Clips(buried: .72f, [Knead, Flop], Rising.Dies(Burst) with { Key = ["BurstTrigger"], Sound = "Graves/Swell" }));

    /// <summary>The pose's flare swells it, and the cuts in its crust open and glow.</summary>
    private static void Loaf(Model m, Pose p)
    {
        if (p.Limp > 0)
        {
            m.Ball("green", new(0, 7, 4), new Vector3(7, 7, 3), .1f).Textured(.35f);
            return;
        }
        float radius = 9.6f + p.Flare * 4.5f + .4f * Pose.Wave(p.Time);
        m.Bone(new(0, 6.5f, 1), 0, -.5f, -.35f, () =>
        {
            m.Ball("bone", Vector3.Zero, radius, -.05f).Textured(.14f, .25f);
            for (int i = -1; i <= 1; i++)
            {
                Vector3 On(float x) => Vector3.Normalize(new(x, i * .42f + .1f, 1)) * (radius - .5f);
                var cut = new[] { m.Limb("green", On(-.45f), On(0), .6f, 1.2f + p.Flare, .2f), m.Limb("green", On(0), On(.45f), 1.2f + p.Flare, .6f, .2f) };
                foreach (var half in cut) half.Glowing(p.Flare);
            }
        });
    }

    private static void Head(Model m, Pose p) => m.Bone(new(0, 3 + p.Flare * 4, 1.5f), -.1f, -.35f, .14f, () =>
    {
        m.Ball("green", Vector3.Zero, new Vector3(4.6f, 3.9f, 4.2f), .3f);
        m.Stamp(new(0, 0, 4.1f), Vector3.UnitZ, p.Jaw > .3f || p.Charge > 0 ? Bloated : Proving, inset: 0);
        m.Cone("bone", new(0, 5.5f, -.5f), 3, 3.4f, 3.8f, ripple: .4f, folds: 9, lit: .3f);
        m.Ball("bone", new(-.5f, 9.6f, -.5f), new Vector3(5.6f, 2.6f, 5.2f), .3f);
    });
}
