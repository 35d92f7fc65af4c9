using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The baker, who is still rising: round as a loaf under a tall cap. He swells before he bursts.</summary>
internal sealed class FatZombie() : Family(Page.Scene)
{
    private static readonly Motion
        Knead = new(Hulk.Smash)
        {
            { p => ref p.ArmLeft, 2, 2.8f, 1.2f, 1, .5f },
            { p => ref p.SpreadLeft, .5f, .45f, 0, 0, .1f },
            { p => ref p.Twist, 0 },
        },
        Flop = new(Knead) { { p => ref p.SpreadLeft, p => ref p.SpreadRight, 1, .9f, .7f, .6f, .3f }, { p => ref p.Lean, -.2f, -.4f, .7f, .6f, .2f } },
        Burst = new Motion("Die", 190, 190, 190, 190, 70, 90)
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
        Skin = "ghoul", Top = "bone", Legs = "stone", Shoulders = 10, Thick = 1.9f, Leg = 9, Torso = 17, Arm = 17, Hunch = .1f, Lit = -.06f,
        OnNeck = Head, OnBody = Loaf, InLeft = (m, p) => m.Drip("bone", p, new(0, -2, 0), 4), InRight = (m, p) => m.Warn(p, new(0, -3, 0)),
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
            m.Ball("skin", Vector3.Zero, radius, -.1f).Textured(.24f, .3f);
            foreach (int side in Sides)                             // the jacket, which has not closed for a long time
                m.Ball("bone", new(side * radius * .42f, 2, -2), new Vector3(.66f, .9f, .85f) * radius, -.02f).Textured(.2f, .25f);
            m.Rags("bone", p, new(-6, -6, 5), new(5, -7, 5), 4, 5, 1.5f, -.1f);
            for (int i = -1; i <= 1; i++)
            {
                Vector3 On(float x) => Vector3.Normalize(new(x, i * .42f + .1f, 1)) * (radius - .5f);
                var cut = new[] { m.Limb("green", On(-.45f), On(0), .5f, 1 + p.Flare, -.2f), m.Limb("green", On(0), On(.45f), 1 + p.Flare, .5f, -.2f) };
                foreach (var half in cut) half.Glowing(.35f + p.Flare * .65f);
            }
        });
    }

    private static void Head(Model m, Pose p) => m.Bone(new(0, 3 + p.Flare * 4, 2.5f), -.25f, -.4f, .2f, () =>
    {
        m.Ring("red", new(0, -3.4f, -.5f), 3.6f, 1, -.25f);
        m.Ball("green", Vector3.Zero, new Vector3(4.4f, 4.4f, 4), .32f);
        m.Sleeper(p);
        m.Cone("bone", new(0, 6.6f, -.5f), 3.4f, 3.2f, 3.6f, ripple: .5f, folds: 9, lit: .25f).Textured(.18f);
        m.Ball("bone", new(-1.5f, 10.8f, -.5f), new Vector3(5.4f, 2.3f, 4.6f), .2f).Textured(.2f, .3f);
    });
}
