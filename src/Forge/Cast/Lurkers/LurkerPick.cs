using System.Numerics;

namespace Forge;

/// <summary>The night shift: oilskins and a sou'wester, a pick in one hand and a lantern in the other.</summary>
internal sealed class LurkerPick() : Family(Page.Scene)
{
    private const int RelitFrame = 5;

    /// <summary>He shakes the lantern, and it goes out until he holds it still.</summary>
    private static readonly Motion Shake = new Motion(EnemyMotions.Rage, "Rage", 100, 130, 110, 130, 130, 160)
    {
        { p => ref p.ArmLeft, .6f, 1.2f, .8f, 1.3f, 1, .6f },
        { p => ref p.SpreadLeft, .8f, 1.2f, 1, 1.2f, 1, .7f },
    }.KeyAt(RelitFrame);

    private static readonly Motion
        Drop = new("Drop", 70, 70, 70, 70) { { p => ref p.Bob, 11, 7, 1, 2 }, { p => ref p.Tilt, .2f, .6f, 1.1f, 1.3f } },
        Gutter = new("Gutter", 230, 90) { { p => ref p.Tilt, 1.35f }, { p => ref p.Jaw, 0, 1 } };

    public override void Fill(Sketchbook book)
    {
        book.AddBiped(Name, new()
        {
            Skin = Lurker.Skin, Top = new("gold", -.17f, Worn: .14f), Legs = new("stone", -.05f), Boots = new("stone", .12f),
            Chest = 4.6f, Belly = 3.6f, Thick = 1.5f, Leg = 13, Torso = 11.5f, Arm = 11, Shaft = .8f,
            Hunch = .3f, Crouch = .1f, Apart = 3.8f, Ahead = 2.2f,
            Hem = new(Length: 7, Width: 5.8f, Torn: .5f, Open: .35f),
            OnHead = Lurker.FishFace,
            Hat = SouWester,
            InLeft = (m, p) =>
            {
                bool isOut = p.Motion == Shake.Name && p.Frame < RelitFrame;
                if (p.Limp == 0) m.Bone(new(-2.5f, -4.5f, -2.5f), .25f * Pose.Wave(p.Time), -.5f, 0, () => Lantern(m, glow: isOut ? 0 : 1));
            },
            Holds = new(Pick, Tip: new(0, -6, 12)) { Carry = new(.3f, .8f, -.6f, Spread: .3f) },
            Gait = Gaits.Lurch, Death = Deaths.OnFace,
        }, attackSpeed: .45f, stain: Lurker.Stain, own: EnemyClip.Rage with { Motion = Shake, Begin = ["LanternOff"], Key = ["LanternOn"] });
        book.AddRemains(Name, Fallen, yaw: 0, Drop, Gutter);
    }

    private static void SouWester(Model m, Pose p) => m.Bone(Vector3.Zero, -.3f, 0, 0, () =>
    {
        m.Ball("gold", new(0, 1.8f, -.4f), new Vector3(4, 3.2f, 4.2f), .02f).Glossy(.3f);
        m.Ball("gold", new(0, .5f, .4f), new Vector3(6.4f, .9f, 6), -.05f);
        m.Bone(new(0, .6f, -3), -.1f, .5f, 0, () => m.Ball("gold", new(0, 0, -2.5f), new Vector3(5.2f, .9f, 6.6f), -.08f));
    });

    private static void Pick(Model m, Pose p)
    {
        m.Limb("wood", new(0, 0, -3), new(0, 0, 14), .9f, 1, .15f);
        foreach (int side in Growths.Sides) m.Rod("stone", 1.5f, .4f, .4f, new(0, 0, 14), new(0, side * 4, 13.4f), new(0, side * 8, 11));
    }

    private static void Lantern(Model m, float glow)
    {
        m.Limb("stone", new(0, 3, 0), new(0, 5.5f, 0), .6f, .6f, .2f);
        m.Cone("stone", new(0, 3, 0), .9f, 2.8f, 1, lit: -.2f);
        m.Cone(glow > 0 ? "gold" : "stone", Vector3.Zero, 2.2f, 2.2f, 2.2f).Glowing(glow);
        m.Cone("stone", new(0, -2.7f, 0), .6f, 2.8f, 2.8f, lit: -.2f);
    }

    private static Model Fallen(Pose p)
    {
        var m = new Model();
        m.Bone(new(-19, 2.5f + p.Bob, 5), 0, 0, p.Tilt, () => Lantern(m, glow: 1 - p.Jaw * .35f));
        return m;
    }
}
