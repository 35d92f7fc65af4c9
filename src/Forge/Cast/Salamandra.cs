using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>It came out of the stove. It wears the coal scuttle for a head, and embers burn between its ribs.</summary>
internal sealed class Salamandra() : Family(Page.Scene)
{
    private static readonly Vector3[] Coals = [new(-2.4f, 2.8f, 1), new(0, 4, -1), new(2.8f, 3, .5f), new(0, 2.6f, 2.4f)];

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
        Lit = -.12f,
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
    private static void Scuttle(Model m, Pose p) => m.Bone(new(0, -.5f, 4), 0, -Facing.Long, 0, () => m.Bone(Vector3.Zero, 0, 0, -.35f, () =>
    {
        m.Cone("gold", new(0, -6.4f, 0), .7f, 3.6f, 2.2f, lit: -.15f);
        m.Blend(1, () =>
        {
            m.Cone("gold", new(0, -1.8f, 0), 3.8f, 3.2f, 4.8f, lit: -.16f).Textured(.25f, .5f);
            m.Limb("gold", new(2.4f, -1.5f, 1.5f), new(7.5f, 5, 1.5f), 2.2f, .5f, -.12f);
        });
        for (int i = 0; i < Coals.Length; i++) m.Box("stone", Coals[i], new(1.6f), lit: -.3f, turn: Quaternion.CreateFromYawPitchRoll(i, .6f, i));
        m.Limb("red", new(1, 3.6f, 2), new(1.5f + Wave(p.Time), 6.5f + p.Jaw * 3, 2), 1.3f, .4f).Glowing(1);
        m.Rod("stone", .6f, .6f, .2f, new(-4.8f, 1, 1), new(-6, 7, 1), new(-3, 11, 1), new(1, 11, 0), new(3.6f, 7, -2));
        m.Mark(new(.4f, -1, 4.4f), "##....", "#t#.##", ".##.t#", ".p....", ".p....");
        m.Swell("gold", p, new(10, 3, 3));
        m.Warn(p, new(9, 7, 3));
    }));
}
