using System.Numerics;

namespace Forge;

/// <summary>The gamekeeper: a wide hat, a tattered cape, and a rifle longer than he is tall.</summary>
internal sealed class NewCultistRifle() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Garb.Robe, Legs = new("coat", .05f), Boots = new("wood", 0),
        Leg = 13, Torso = 10.5f, Shaft = .7f,
        Hunch = .2f, Crouch = .08f, Ahead = 2.5f,
        Hem = new(Length: 9, Width: 6, Torn: 1, Open: .6f),
        OnHead = (m, p) =>
        {
            m.Ball(Garb.Robe, new(0, -3, 0), new Vector3(4.6f, 2.2f, 4.6f));
            m.Stamp(new(0, .2f, 3.7f), Vector3.UnitZ, p.Charge > 0 ? ["##.##", "##.w#"] : ["kk.kk", "l...l"], inset: 0);
        },
        Hat = WideHat,
        Holds = new(Rifle, Tip: new(0, 1.2f, 23)) { Grip = new(-1, -.6f, -2), Carry = Carry.AtHip with { Tool = -.3f } },
        Gait = Gaits.Prowl, Blow = WindUps.Sweep, Shot = WindUps.Kneel, Death = Deaths.OnFace,
    });

    private static void WideHat(Model m, Pose p) => m.Bone(Vector3.Zero, -.12f, 0, .12f, () =>
    {
        m.Cone("wood", new(0, .4f, 0), .7f, 10, 7, ripple: .7f, folds: 5, lit: -.18f);
        m.Cone("wood", new(0, 2.6f, 0), 2, 3.8f, 3, lit: -.12f);
        m.Limb("bone", new(-3, 2, -1), new(-5, 7, -5), 1.1f, .4f, .15f);
    });

    private static void Rifle(Model m, Pose p)
    {
        m.Limb("wood", new(0, -1.6f, -11), new(0, 0, -2), 2, 1.1f, .2f);
        m.Limb("wood", new(0, 0, -2), new(0, .2f, 9), 1.2f, 1, .2f);
        m.Limb("stone", new(0, 1.2f, 0), new(0, 1.2f, 23), .9f, .7f, .3f);
        m.Limb("stone", new(0, 1.2f, 21.5f), new(0, 2.6f, 21.5f), .6f, .6f, .3f);
    }
}
