using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The landlady: as wide as she is high, a flour sack over her head, the keys of all her lodgers on a ring.</summary>
internal sealed class NewCultistShotgun() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Garb.Robe, Legs = new("bone", -.1f), Boots = new("coat", .15f),
        Chest = 7, Belly = 8, Thick = 1.9f, Hand = 1.8f, Leg = 10, Torso = 11, Arm = 12, Neck = 0,
        Hunch = .1f, Askew = -.12f, Apart = 4.5f, Ahead = 1,
        Hem = new(Length: 6, Width: 10.5f, Torn: .6f),
        OnHead = Sack,
        OnBody = Keys,
        Holds = new(Shotgun, Tip: new(0, .5f, 13)) { Grip = new(-3, -.5f, -1), Carry = new(.7f, .8f, -.2f, Spread: -.3f) },
        Gait = Gaits.Waddle, Blow = WindUps.Shove, Shot = WindUps.Plant, Death = Deaths.Sit,
    });

    private static void Sack(Model m, Pose p)
    {
        m.Bone(Vector3.Zero, 0, -.4f, 0, () => m.Blend(.8f, () =>
        {
            m.Box("bone", new(0, 1, .2f), new(4.1f, 4.8f, 3.6f), 1.2f, -.08f).Textured(.2f);
            foreach (int side in Sides) m.Limb("bone", new(side * 2.8f, 4.6f, 0), new(side * 5.6f, 6 + side * .8f, 0), 1.3f, .4f, -.08f);
        }));
        m.Bone(Vector3.Zero, 0, -.4f, 0, () => m.Box("blue", new(0, 3.8f, .2f), new(4.3f, .6f, 3.9f), .5f));
        m.Ring("wood", new(0, -3.2f, .4f), 3.7f, .7f, -.1f);
        m.Cone("bone", new(0, -4.4f, .4f), 1, 5.6f, 3.4f, ripple: 1, lit: -.12f);
        m.Stamp(new(0, .6f, 4.3f), Vector3.UnitZ, p.Charge > 0 ? ["##....", "#w..##", "##..w#", "......"] : ["##....", "##..##", ".l..##", ".l...."], inset: 0);
    }

    private static void Keys(Model m, Pose p) => m.Bone(new(-9.5f, 2, .5f), 0, -.85f, .3f * p.Stride * Pose.Wave(p.Time), () =>
    {
        m.Ring("gold", new(0, 0, 1), 2.6f, .6f, 0, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        for (int key = -1; key <= 1; key++) m.Limb("gold", new(key * 1.6f, -2.6f, 2), new(key * 3.4f, -6.5f, 3), .6f, .75f, .1f);
    });

    private static void Shotgun(Model m, Pose p)
    {
        m.Limb("wood", new(0, -1.4f, -6), new(0, 0, 2), 1.8f, 1.4f, .15f);
        foreach (int barrel in Sides) m.Limb("stone", new(0, .5f + barrel * .9f, 2), new(0, .5f + barrel * 1.5f, 12), 1, 1.4f, .2f);
    }
}
