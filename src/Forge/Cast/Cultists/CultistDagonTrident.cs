using System.Numerics;

namespace Forge;

/// <summary>The eel man: waders, a cod's head for a hood, and a fork that stands above it.</summary>
internal sealed class CultistDagonTrident() : Family(Page.Scene)
{
    private const float Planted = .4f;                              // the limp from which the fork stands by itself

    /// <summary>A low lunge. It plays at speed 1 and is as slow as his blow.</summary>
    private static readonly Motion Skewer = new(WindUps.Thrust, "Skewer", 205, 320, 110, 160, 200)
    {
        { p => ref p.Crouch, .2f, .35f, .42f, .4f, .15f },
        { p => ref p.ArmRight, .2f, -.5f, 1.4f, 1.2f, .5f },
        { p => ref p.ElbowRight, 1.2f, 1.8f, 0, .1f, .5f },
        { p => ref p.Tool, -.4f, -.15f, -.1f, -.1f, -.3f },
    };

    public override void Fill(Sketchbook book) => AddTo(book, Name, Body(Fork));

    public static void AddTo(Sketchbook book, string name, Biped body) => book.AddBiped(name, body, attackSpeed: .44f,
        own: EnemyClip.Rage with { Name = "Skewer", Motion = Skewer, Key = ["AttackTrigger"], Warns = true, Speed = 1 });

    /// <param name="staff">What he carries upright, 24 long above his hand.</param>
    public static Biped Body(Action<Model> staff) => new()
    {
        Top = new("sea", -.15f, Worn: .12f), Forearms = new("bone"), Legs = new("ghoul", -.12f), Boots = new("ghoul", -.05f),
        Head = 3.5f, Chest = 4, Belly = 3.4f, Thick = 1.55f, Leg = 13, Torso = 10, Arm = 13, Shaft = 1, Foot = 4,
        Hunch = .15f, Apart = 3.6f, Ahead = 2,
        OnHead = Cod,
        OnBody = Waders,
        OnFloor = (m, p) =>
        {
            if (p.Limp >= Planted) m.Bone(new(0, 12, 9), -1.45f, .65f, 0, () => staff(m));
        },
        Holds = new((m, p) =>
        {
            if (p.Limp < Planted) staff(m);
        }, Tip: new(0, 0, 24))
        { Carry = Carry.Upright },
        Blow = WindUps.Thrust,
    };

    private static void Waders(Model m, Pose p)
    {
        m.Ball("ghoul", new(0, 2.2f, .2f), new Vector3(4.3f, 4.2f, 3.9f), -.1f).Glossy(.3f);
        foreach (int side in Growths.Sides) m.Limb("red", new(side * 2, 5, 3), new(side * 2.4f, 9.4f, 1.6f), .7f, .7f);
    }

    /// <summary>The fish is seen from its side, and he looks out from under its jaw.</summary>
    private static void Cod(Model m, Pose p)
    {
        m.Sleeper(p);
        m.Bone(new(0, 5, -1), -.3f, .85f, 0, () =>
        {
            m.Blend(1.5f, () =>
            {
                m.Ball("sea", new(0, 0, -.5f), new Vector3(3.4f, 4.2f, 5.4f), -.02f).Textured(.16f, .8f).Glossy(.3f);
                m.Limb("sea", new(0, 1, 2), new(0, 1.2f, 8.5f), 3, 1.1f, -.02f);
                m.Limb("sea", new(0, -1, -3), new(0, -6, -5), 3, 1.8f, -.1f);
            });
            m.Limb("bone", new(0, -2.2f, 1), new(0, -2.8f - p.Jaw * 2, 8), 2, .8f, .2f);
            m.Ball("red", new(0, -1, 4.5f), new Vector3(1.6f, 1.4f, 2.4f), -.15f);
            m.Spikes("bone", new(0, 3.6f, -1), new(0, 0, -5.5f), 3, new(0, 3, -3), 1.1f, .05f);
            m.Mark(new(-3.2f, 1.2f, 2), ".oo.", "o##o", "o##o", ".oo.");
        });
    }

    public static void Fork(Model m)
    {
        m.Limb("wood", new(0, 0, -12), new(0, 0, 17), .75f, .75f, .2f);
        m.Limb("bone", new(0, 0, 16), new(0, 0, 24), .8f, .45f, .4f);
        foreach (int side in Growths.Sides) m.Rod("bone", .8f, .45f, .4f, new(0, 0, 15.5f), new(0, side * 3.8f, 17.5f), new(0, side * 4, 23));
    }
}
