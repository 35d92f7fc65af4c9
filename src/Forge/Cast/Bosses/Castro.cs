using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The old sailor: a pea coat, a sou'wester, a whaling gun, and a beard of net that hangs to his belt with its corks.</summary>
internal sealed class Castro() : Family(Page.Scene)
{
    private static readonly Stuff Coat = new("blue", -.17f, Worn: .16f);
    private static readonly string[] Squinting = ["oo..ooo", "##...##", "...h...", "..hgh.."], Staring = ["oo..ooo", "##..#x#", "...h.#.", "..hgh.."];

    private static readonly Motion
        Throw = new(Motions.Throw, "Throw", 180, 300, 90, 140, 190)
        {
            { p => ref p.Charge, .5f, 1, 0 }, { p => ref p.SpreadLeft, .7f, .9f, .3f }, { p => ref p.Loose, 1 }, { p => ref p.Tool, .3f },
            { p => ref p.ArmRight, .1f },
        },
        Pipe = new(WindUps.Raise, "Cast", 160, 340, 160, 260, 140)
        {
            { p => ref p.Loose, 1 }, { p => ref p.Nod, 0, -.45f, -.45f, -.3f, 0 },
            { p => ref p.ArmLeft, .8f, 1.3f, 1.3f, 1.3f, .6f }, { p => ref p.ElbowLeft, 1.2f, 1.7f, 1.7f, 1.7f, 1 }, { p => ref p.SpreadLeft, -.2f },
            { p => ref p.ArmRight, .8f, 2, 2, 1.8f, .8f }, { p => ref p.SpreadRight, .7f },
        },
        SitDown = new(Deaths.Sit.Lasting(1700))
        {
            { p => ref p.Lean, -.3f, -.4f, -.35f, -.3f, -.1f, .2f }, { p => ref p.Limp, .05f, .1f, .2f, .35f, .6f, .8f },
        };

    public override void Fill(Sketchbook book)
    {
        book.AddBiped(Name, new()
        {
            Skin = new("skin", -.08f), Top = Coat, Legs = new("bone", -.2f, Worn: .2f), Boots = new("coat", .1f),
            Head = 4.8f, Chest = 7.4f, Belly = 6.8f, Thick = 2.2f, Hand = 2.2f, Leg = 18, Torso = 18, Arm = 19, Neck = 0, Foot = 4.5f, Shaft = .8f,
            Hunch = .16f, Crouch = .08f, Apart = 5.4f, Ahead = 2.5f, Droop = 1.8f,
            Hem = new(Length: 6, Width: 8.4f, Torn: .5f, Open: .4f),
            OnHead = Face, Hat = Souwester, OnBody = Buttons, InLeft = InLeft,
            Holds = new(WhalingGun) { Grip = new(-1, -.6f, -2), Carry = Carry.AtHip with { Tool = -.25f, Spread = .15f } },
            Gait = Gaits.Waddle, Blow = WindUps.Slam, Shot = WindUps.Kneel, Spell = Pipe, Death = SitDown,
        }, attackSpeed: .48f, stain: "sea", own: EnemyClip.Shoot.For("Grenade", Throw) with { Warns = true, Speed = 1 });
        book.AddRemains(Name, MarshArms.Wreath, yaw: 0, first: MarshArms.Sprout, then: MarshArms.Rock);
    }

    private static void Face(Model m, Pose p)
    {
        m.Stamp(new(0, .6f, 4.6f), Vector3.UnitZ, p.Charge > 0 ? Staring : Squinting, inset: 0);
        m.Ball("bone", new(0, -4, 2.6f), new Vector3(5.2f, 2, 3.4f), -.05f);
        m.Bone(new(0, -4, 5.4f), -.32f - p.Lean - p.Nod, 0, .08f * Pose.Wave(p.Time) * p.Stride, () => Net(m, width: 6.4f, length: 20, thread: .65f));
    }

    /// <summary>A tapering net that hangs from the origin, with corks along its edge.</summary>
    public static void Net(Model m, float width, float length, float thread)
    {
        const int Rows = 4;
        m.Ball("sea", new(0, -length * .42f, -1), new Vector3(width * .85f, length * .5f, 1.2f), -.15f);
        for (int row = 0; row < Rows; row++)
            for (int knot = 0; knot < Rows - row; knot++)
                foreach (int side in Sides) m.Limb("bone", Knot(row, knot + side * .5f + .5f), Knot(row + 1, knot), thread, thread, .05f);
        foreach (var (row, knot) in new[] { (1, 0), (1, 3), (3, 1), (4, 0) })
            m.Ball(row == 4 ? "red" : "gold", Knot(row, knot) + Vector3.UnitZ, new Vector3(1, 1.3f, 1) * thread * 2.1f, .05f);

        Vector3 Knot(int row, float knot) => new((knot - (Rows - row) / 2f) * width / 2 * (1 + row * .28f), -row * length / Rows, 0);
    }

    private static void Souwester(Model m, Pose p) => m.Bone(new(0, .4f, -.5f), -.2f, 0, .1f, () =>
    {
        m.Ball("gold", new(0, 1.4f, 0), new Vector3(4.8f, 3.6f, 4.8f), -.22f);
        m.Cone("gold", new(0, -.2f, -2), .9f, 9, 5.4f, ripple: .6f, folds: 5, lit: -.28f);
    });

    private static void Buttons(Model m, Pose p)
    {
        m.Ring("wood", new(0, 2, 0), 6.2f, 1.1f, .1f);
        foreach (int y in new[] { 6, 10 }) m.Ball("gold", new(-6, y, 3.6f), 1, .3f);
        m.Ring("wood", new(-3, 13, -4), 5, 1.3f, .2f, Dread.Along(new(1, .3f, .6f)));
    }

    /// <summary>A bomb lance before the throw, and the boatswain's pipe while he calls.</summary>
    private static void InLeft(Model m, Pose p)
    {
        if (p.Motion == Throw.Name && p.Frame < 2)
        {
            m.Limb("red", new(0, 1, -4), new(0, 4, 4), 2.2f, 1.8f, .1f);
            if (p.Charge == 1) m.Glint(new(0, 6, 7));
        }
        if (p.Motion != Pipe.Name) return;
        m.Limb("stone", new(0, 1, -2), new(0, 6, 6), .8f, 1.3f, .5f);
        m.Swell("sea", p, new(0, 9, 9));
    }

    private static void WhalingGun(Model m, Pose p)
    {
        m.Limb("wood", new(0, -2, -10), new(0, 0, -1), 2.6f, 1.5f, .15f);
        m.Limb("gold", new(0, 1.2f, -1), new(0, 1.4f, 15), 2.1f, 2.3f, -.25f).Glossy(.4f);
        foreach (int z in new[] { 4, 15 }) m.Limb("stone", new(0, 1.3f, z), new(0, 1.3f, z + .4f), 2.6f, 2.6f, .1f);
        if (p is { Charge: 1, Motion: "Shoot" or "Attack" }) m.Glint(new(0, 1.4f, 27));
        if (p.Motion == "Shoot" && p.Frame is 2 or 3) return;
        m.Limb("stone", new(0, 1.4f, 15), new(0, 1.4f, 27), .8f, .6f, .5f);
        foreach (int side in Sides) m.Limb("stone", new(0, 1.4f, 27), new(0, 1.4f + side * 3, 21.5f), .9f, .5f, .5f);
    }
}
