using System.Numerics;

namespace Forge;

/// <summary>The chemist, bent under a carboy that is bigger than his head. His face floats in it.</summary>
internal sealed class Alchemist() : Family(Page.Scene)
{
    private const float Glass = 8.2f;                               // pixels, the carboy's radius
    private static readonly Stuff Smock = new("sea", -.2f, Worn: .14f);

    private static readonly Motion Throw = new(WindUps.Chop, "Throw", 160, 240, 100, 150, 200)
    {
        { p => ref p.Push, -1, -2, 2, 2, 1 }, { p => ref p.Crouch, 0, -.08f, .12f, .12f, .05f }, { p => ref p.ArmRight, 1.8f, 2.7f, 1.7f, 1.2f, .5f },
    };

    /// <summary>Rears, and bows so that the carboy spits.</summary>
    private static readonly Motion Pour = new(WindUps.Raise)
    {
        { p => ref p.ArmRight, -.2f, -.6f, -.8f, -.6f, .2f }, { p => ref p.Tool, -1.2f }, { p => ref p.Nod, -.2f, -.3f, .7f, .6f, .2f },
        { p => ref p.Lean, -.1f, -.25f, .35f, .3f, .1f },
    };

    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Smock, Legs = new("coat", .05f), Boots = new("wood"), Skin = new("green", .15f), Forearms = new("red", -.2f),
        Head = 2, Chest = 4.4f, Belly = 3.8f, Thick = 1.35f, Leg = 11, Torso = 9, Arm = 13, Neck = 0,
        Hunch = .3f, Askew = .14f, Crouch = .14f, Apart = 3.6f, Droop = 1.6f,
        Hem = new(Length: 7, Width: 6, Torn: .6f),
        OnHead = Carboy,
        OnBody = (m, p) => m.Apron(new("bone", -.05f, Worn: .3f), front: 4, width: 6, length: 9, hunch: .3f),
        Holds = new(Flask, Tip: new(0, 0, 8)) { Carry = new(.7f, .9f, -1.4f, Spread: .45f) },
        Gait = Gaits.Lurch, Blow = WindUps.Thrust, Spell = Pour, Death = Deaths.OnFace,
    }, stain: "green", own: EnemyClip.Shoot.For("Grenade", Throw));

    private static void Carboy(Model m, Pose p) => m.Bone(new(0, Glass - 2, 0), 0, 0, 0, () =>
    {
        m.Blend(1.5f, () =>
        {
            m.Ball(p.Limp < .7f ? "green" : "stone", Vector3.Zero, Glass, -.22f).Glossy(.3f);
            m.Ball("sea", new(0, 2.6f, 0), new Vector3(Glass - 1, Glass - 2, Glass - 1), .1f).Glossy(.5f);
            m.Limb("sea", new(0, Glass - 1, 0), new(0, Glass + 3, 0), 2, 1.5f, .1f);
        });
        m.Cone("wood", new(0, Glass + 5, 0), 1.3f, 1.5f, 2, lit: .2f);
        m.Cone("wood", new(0, -5.4f, 0), 1.8f, 4.6f, Glass - .4f, ripple: .4f, folds: 12, lit: .1f).Textured(.3f, .9f);
        m.Ball("green", new(-1.5f, .4f, Glass - 3.4f), new Vector3(4.4f, 4.6f, 3.9f), .4f);
        m.Bone(new(-1.5f, .4f, Glass - 3.3f), 0, -.2f, .3f, () => m.Sleeper(p));
        m.Mark(new(-5, p.Time * 5 - 1, 5), "F");
        m.Swell("green", p, new(0, Glass + 9, 0), 4);
    });

    private static void Flask(Model m, Pose p)
    {
        if (p.Motion == Throw.Name && p.Frame is 2 or 3) return;
        m.Limb("bone", new(0, 0, -1.5f), new(0, 0, 3), .9f, 1, .2f);
        m.Ball("green", new(0, 0, 5), 3).Glowing(.85f);
    }
}
