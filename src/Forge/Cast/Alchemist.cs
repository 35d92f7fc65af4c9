/*
 * Describes one enemy as measures, motions and drawing callbacks. Fill hands these to the book,
 * with Carboy drawing on the head and Flask in the hand. Both callbacks read the current Pose, so
 * the picture changes with its motion, frame, time and limpness.
 */
using System.Numerics;

namespace Forge;

/// <summary>The chemist, long and bent under a carboy that is bigger than his head. His face floats in it, askew, and the acid seeps down his smock.</summary>
internal sealed class Alchemist() : Family(Page.Scene)
{
    /// <summary>
    /// The neck, the face and the upper cone are placed from this and follow a change; the drip's
    /// start and the mark's place are fixed numbers and have to be moved by hand.
    /// </summary>
    private const float Glass = 8;                                  // pixels, the carboy's radius
    private static readonly Stuff Smock = new("sea", -.17f, Worn: .2f);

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

    /// <summary>
    /// The apron repeats the body's hunch of .4, so change both together or it no longer follows
    /// the bent back.
    /// </summary>
    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Smock, Legs = new("coat", .2f), Boots = new("coat", .15f), Skin = new("bone", .1f), Forearms = new("bone", -.1f, Worn: .25f),
        Head = 2, Chest = 3.6f, Belly = 2.6f, Thick = 1.15f, Hand = 1.2f, Leg = 15, Torso = 10, Arm = 16, Neck = 0, Shaft = .5f,
        Hunch = .4f, Askew = .2f, Crouch = .14f, Apart = 3.6f, Ahead = 3, Droop = 2.2f,
        Hem = new(Length: 9.5f, Width: 5, Torn: 1),
        OnHead = Carboy,
        OnBody = (m, p) => m.Apron(new("bone", .05f, Worn: .3f), front: 3, width: 5, length: 11, hunch: .4f),
        InLeft = (m, _) => m.Talons("bone", Vector3.Zero, new(-1, -4, 2), .15f),
        Holds = new(Flask, Tip: new(0, 0, 8)) { Carry = new(.7f, .9f, -1.4f, Spread: .45f) },
        Gait = Gaits.Lurch, Blow = WindUps.Thrust, Spell = Pour, Death = Deaths.OnFace,
    }, stain: "green", own: EnemyClip.Shoot.For("Grenade", Throw));

    private static void Carboy(Model m, Pose p) => m.Bone(new(0, Glass - 2.5f, 1), 0, 0, 0, () =>
    {
        m.Blend(1.5f, () =>
        {
            // From a limpness of .7 on the glass turns from green to stone, while the face keeps
            // its green.
            m.Ball(p.Limp < .7f ? "green" : "stone", Vector3.Zero, Glass, -.2f).Glossy(.3f);
            // Reaches up to 3 + 5.4 = 8.4, just past the glass's 8, but only 6.8 sideways, so it
            // breaks through near the top.
            m.Ball("sea", new(0, 3, 0), new Vector3(Glass - 1.2f, Glass - 2.6f, Glass - 1.2f), -.05f).Glossy(.3f);
            m.Limb("sea", new(0, Glass - 1, 0), new(0, Glass + 3.5f, 0), 2, 1.4f, .1f);
        });
        m.Cone("wood", new(0, Glass + 5, 0), 1.2f, 1.4f, 1.9f, lit: .25f);
        m.Cone("wood", new(0, -5.2f, 0), 2, 4.6f, Glass - .2f, ripple: .5f, folds: 12, lit: .25f).Textured(.35f, .9f);
        // The face's centre lies 4.5 forward and its depth is 3.8, so before tilting it reaches
        // 8.3 and bulges out of the glass.
        m.Bone(new(-2, .8f, Glass - 3.5f), -.4f, -.45f, .35f, () =>
        {
            m.Ball("green", Vector3.Zero, new Vector3(3.9f, 4.2f, 3.8f), .5f);
            m.Sleeper(p);
        });
        m.Mark(new(-5, p.Time * 5 - 1, 3), "F");
        m.Drip("green", p, new(-2, -5.5f, 4.5f), 7, glow: .7f);
        m.Swell("green", p, new(0, Glass + 8, 0), 4);
    });

    private static void Flask(Model m, Pose p)
    {
        // The hand is empty in these frames of the throw; if the motion's frames are reordered,
        // these numbers must follow.
        if (p.Motion == Throw.Name && p.Frame is 2 or 3) return;
        m.Limb("bone", new(0, 0, -2), new(0, 0, 3.5f), .7f, .9f, .3f);
        m.Limb("green", new(0, 0, 3.5f), new(0, 0, 6), 1.2f, 2.7f).Glowing(.85f);
    }
}
