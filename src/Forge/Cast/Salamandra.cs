using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>It came out of the stove. It wears the coal scuttle for a head, and embers burn between its ribs.</summary>
internal sealed class Salamandra() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => book.AddEnemy("Salamandra", new Beast
    {
        Ramp = "red",
        Paws = "bone",
        Length = 12,
        Height = 10.5f,
        Sprawl = 3.5f,
        Hoop = 2.5f,
        Chest = 0,
        Waist = 1.1f,
        Haunch = 2.1f,
        Thick = .85f,
        Lit = -.17f,
        Neck = new(0, 3.5f, 3.5f),
        Tail = 12,
        TailCurl = -1.2f,
        OnBody = Grate,
        OnNeck = Scuttle,
    }, stain: "coat");

    private static void Grate(Model m, Pose p)
    {
        var embers = m.Ball(p.Limp < .4f ? "gold" : "coat", new(0, 0, 7.4f), new Vector3(2.2f, 2.7f, 5), -.1f).Textured(.5f, .6f);
        embers.Glowing(.82f + .08f * Wave(p.Time) + .2f * p.Charge);
        m.Ribs("red", new(0, .2f, 4.2f), new(0, 0, 10.6f), 3, 3.4f, .7f, -.55f);
        m.Spikes("bone", new(0, 3, 9.5f), new(0, 2, -1), 4, new(0, 5 + p.Jaw * 2, -3), .9f, -.1f);
        m.Drip("red", p, new(-1, -3, 6), 4, glow: 1);
    }

    /// <summary>A brass bucket on a foot, with a hoop handle and a long lip, heaped with coal. Two holes are burnt through its side.</summary>
    private static void Scuttle(Model m, Pose p) => m.Bone(new(0, 0, 3), 0, -Facing.Long, 0, () => m.Bone(Vector3.Zero, 0, 0, -.3f, () =>
    {
        m.Cone("gold", new(0, -6, 0), .7f, 3.8f, 2.4f, lit: -.1f);
        m.Cone("gold", new(0, -1.8f, 0), 3.4f, 3.1f, 4.5f, lit: -.1f).Textured(.15f);
        m.Bone(new(2, 1.6f, 0), 0, 0, .2f, () =>
        {
            m.Ball("gold", new(0, -.8f, 0), new Vector3(7.4f, 2.2f, 4.4f), -.05f);
            m.Ball("stone", new(-.6f, .8f, 0), new Vector3(5.6f, 1.6f, 3.6f), -.62f).Textured(.35f, .9f);
        });
        m.Rod("stone", .6f, .6f, .2f, new(-4.6f, 1, 1), new(-4.6f, 6.5f, 1), new(-1, 9.5f, 1), new(3, 7.5f, 0), new(4, 4, -2));
        m.Mark(new(1.5f, 3, 1.5f), p.Jaw > 0 ? ["s.wxw.", ".swsxs"] : ["..s..r", "r...s."]);
        m.Mark(new(.4f, -1.6f, 4), "##....", "#t#.##", ".##.t#", ".p....");
        m.Swell("gold", p, new(10, 3, 3));
        m.Warn(p, new(9, 7, 3));
    }));
}
