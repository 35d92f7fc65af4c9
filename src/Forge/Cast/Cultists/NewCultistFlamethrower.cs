using System.Numerics;

namespace Forge;

/// <summary>The house painter: bent under a drum, with a hose to his blowlamp and a snout against the fumes.</summary>
internal sealed class NewCultistFlamethrower() : Family(Page.Scene)
{
    /// <summary>The flame leaves as the clip begins, and the pilot flame swells before the next.</summary>
    private static readonly Motion Spray = new(WindUps.Point, "Spray", 40, 40, 60, 110)
    {
        { p => ref p.Charge, 0, 0, 0, .5f },
        { p => ref p.Rear, .8f, 1, .8f, .5f },
        { p => ref p.Crouch, .15f },
        { p => ref p.Push, -3, -4.5f, -3.5f, -2.5f },
        { p => ref p.ArmRight, 1 },
        { p => ref p.Tool, 0 },
        { p => ref p.Jaw, 1 },
    };

    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Garb.Robe, Legs = new("bone", -.05f, Worn: .3f), Boots = new("coat", .1f),
        Leg = 13, Torso = 10, Neck = 1.5f, Thick = 1.5f,
        Hunch = .5f, Crouch = .12f, Apart = 3.8f, Ahead = 2,
        Hem = new(Length: 5, Width: 5, Torn: 1),
        OnHead = (m, p) =>
        {
            m.Hood(p, Garb.Robe, point: new(0, 4, -4));
            m.Limb("stone", new(0, -1.8f, 2.4f), new(0, -3.8f, 6), 2, 1.5f, -.12f);
            m.Ball("gold", new(0, -4.2f, 6.8f), 1.7f, -.15f);
            m.Stamp(new(0, .6f, 3.7f), Vector3.UnitZ, p.Jaw > 0 ? ["###.##", "#x###x", "###.##"] : ["###.##", "#v###v", "###.##"], inset: 0);
        },
        OnBody = Drum,
        Holds = new(Blowlamp) { Carry = new(.5f, .7f, -.1f) },
        Gait = Gaits.Lurch, Shot = Spray, Death = Deaths.OnFace,
    }, stain: "gold");

    private static void Drum(Model m, Pose p)
    {
        m.Bone(new(-1, 9 - p.Limp * 3, -7.5f + p.Limp * 3), -.35f * (1 - p.Limp), 0, 0, () =>
        {
            m.Cone("gold", Vector3.Zero, 7.5f, 5, 5, lit: -.22f).Textured(.16f, .3f);
            foreach (float height in new[] { -7, -2.4f, 2.4f, 7 }) m.Ring("gold", new(0, height, 0), 4.8f, .7f, height > 5 ? -.1f : -.4f);
            m.Limb("stone", new(1.5f, 7, 0), new(1.5f, 10, 0), 1, 1, .2f);
            m.Limb("green", new(-4.4f, 7, 2), new(-4.6f, 1, 2), 1.2f, .7f, .1f);
        });
        Vector3[] hose = [new(-3, 1, -7), new(-6, -4, -4), new(-6, -6, 1), new(-3, -5, 7), new(2, 1, 9)];
        for (int i = 1; i < hose.Length && p.Limp == 0; i++) m.Limb("stone", hose[i - 1], hose[i], .8f, .8f, -.08f);
    }

    private static void Blowlamp(Model m, Pose p)
    {
        m.Cone("gold", new(0, -1.6f, 2.6f), 2.2f, 2.3f, 1.9f, lit: -.05f);
        m.Limb("stone", new(0, 2, 1), new(0, 2, 7), .9f, 1.4f, .25f);
        float flame = (1 + p.Charge * 1.4f) * (1 + .2f * Pose.Wave(p.Time));
        if (p.Limp > 0) return;
        m.Limb("red", new(0, 2.2f, 9), new(0, 2.2f + 3 * flame, 9 + 2 * flame), 1.6f * flame, .4f).Glowing(1);
        m.Ball("gold", new(-1, 2.2f, 9), 1.2f * flame).Glowing(1);
    }
}
