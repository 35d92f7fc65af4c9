using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>It came out of the stove. It wears the coal scuttle for a head, and embers burn between its ribs.</summary>
internal sealed class Salamandra() : Family(Page.Scene)
{
    private static readonly Vector3[] Coals = [new(-.5f, 6, 0), new(3, 7, -1), new(2.6f, 4.4f, 2.4f), new(6, 4.8f, 1), new(8.6f, 3.4f, 1)];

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
        Neck = new(0, 5.5f, 4),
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

    /// <summary>A brass helmet scuttle from the side: a foot, a tilted belly, a long scoop heaped with coal, a hoop above and a grip behind.</summary>
    private static void Scuttle(Model m, Pose p) => m.Bone(new(0, 0, 5), 0, -Facing.Long, 0, () => m.Bone(Vector3.Zero, -.3f, 0, 0, () =>
    {
        m.Cone("gold", new(-.5f, -6.4f, 0), 1, 4.6f, 2, lit: -.1f);
        m.Blend(1.5f, () =>
        {
            m.Bone(new(0, -.2f, 0), 0, 0, -.45f, () => m.Cone("gold", Vector3.Zero, 4.2f, 4.2f, 5.4f, squash: .7f, lit: -.1f).Glossy(.4f));
            m.Limb("gold", new(2, -2, 1), new(12, 1.5f, 1), 2.8f, .7f, -.1f);
        });
        m.Rod("gold", .6f, .6f, .4f, new(-3.4f, 6, 2), new(0, 2.8f, 4), new(5, 1.2f, 4), new(12.5f, 2, 2));
        for (int i = 0; i < Coals.Length; i++)
            m.Box("stone", Coals[i], new(1.7f), lit: -.32f, turn: Quaternion.CreateFromYawPitchRoll(i, .6f, i)).Glossy(.6f);
        m.Limb("red", new(4.6f, 6, 1.5f), new(5 + Wave(p.Time), 8.5f + p.Jaw * 3, 1.5f), 1.1f, .4f).Glowing(1);
        m.Rod("gold", .6f, .6f, .2f, new(-2.6f, 3, 3), new(-4.6f, 8.5f, 1), new(-2.5f, 13, 0), new(1.5f, 13.5f, 0), new(3.4f, 9, -2));
        m.Limb("wood", new(-2.2f, 13.2f, .5f), new(1.2f, 13.6f, .5f), 1.1f, 1.1f, -.1f);
        m.Mark(new(1, -1.6f, 4), "###.", ".#t#");
        m.Drip("red", p, new(12, 1, 1), 6, glow: 1);
        m.Swell("gold", p, new(13, 3, 3));
        m.Warn(p, new(12, 8, 3));
    }));
}
