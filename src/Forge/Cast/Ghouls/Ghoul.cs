using System.Numerics;

namespace Forge;

/// <summary>The waiter: hairless, bent double from bowing, with a cloth over his arm.</summary>
internal sealed class Ghoul() : Family(Page.Scene)
{
    /// <summary>Both claws go up, and come down together.</summary>
    public static readonly Motion Rake = new(WindUps.Chop)
    {
        { p => ref p.ArmLeft, 2, 2.9f, 1.2f, .7f, .3f },
        { p => ref p.SpreadLeft, .7f, .8f, .3f },
    };

    public static readonly EnemyClip Leaps = EnemyClip.Attack.For("Jump", new(WindUps.Leap)
    {
        { p => ref p.Rear, .4f, .5f, 0 },
        { p => ref p.Lean, .1f, .15f, .4f, .35f, .1f },
        { p => ref p.ArmLeft, 1.8f, 2.6f, 1.2f, .7f, .3f },
    });

    private static readonly string[] Polite = ["##.##", "g...g", ".....", ".ggg."], Hungry = ["##.##", "#w.w#", ".....", "o###o", ".o#o."];

    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Skin = new("skin", .08f, Worn: .06f), Top = new("coat", -.15f), Sleeves = new("bone", 0), Forearms = new("skin", -.1f),
        Legs = new("coat", .05f), Boots = new("skin", -.15f),
        Head = 4, Chest = 4, Belly = 2.4f, Thick = 1.2f, Leg = 16, Torso = 12, Arm = 12, Neck = 2.5f, Foot = 4.5f,
        Hunch = 1.05f, Crouch = .1f, Askew = .15f, Apart = 3.2f, Ahead = 2.6f,
        Hem = new(Length: 8, Width: 4, Torn: 1, Open: 1.9f),
        OnHead = Face,
        OnBody = (m, p) => m.Spikes("skin", new(0, 3, -3), new(0, 10, -4.8f), 4, new(0, 0, -2.4f), 1.2f, .05f),
        InLeft = Cloth,
        Holds = Claws("bone", 7) with { Carry = new(.1f, .7f, .3f) },
        Gait = Gaits.Lope, Blow = Rake, Death = Deaths.OnFace,
    }, attackSpeed: .6f, own: Leaps);

    /// <summary>Claws are part of the hand, so they are never dropped.</summary>
    public static Held Claws(string ramp, float length) => new((m, p) =>
    {
        if (p.Limp == 0) m.Talons(ramp, Vector3.Zero, new(0, 0, length), .3f);
    }, Tip: new(0, 0, length));

    private static void Face(Model m, Pose p)
    {
        foreach (int side in Growths.Sides) m.Limb("skin", new(side * 3.4f, .3f, -.5f), new(side * 6, 3.6f, -2.5f), 1.3f, .4f, -.05f);
        m.Stamp(new(0, .2f, 3.9f), Vector3.UnitZ, p.Jaw > .3f || p.Charge > 0 ? Hungry : Polite, inset: 0);
        foreach (int side in Growths.Sides) m.Limb("red", new(0, -4.8f, 1.5f), new(side * 2.2f, -4.8f, 1.5f), .6f, 1.2f, .1f);
    }

    private static void Cloth(Model m, Pose p)
    {
        if (p.Charge > 0) m.Talons("bone", Vector3.Zero, new(0, 6, 3), .3f);
        m.Bone(new(-1.4f, 3.5f, -1.5f), p.Stride * .6f + .1f * Pose.Wave(p.Time), -.7f, 0, () => m.Box("bone", new(0, -3, 0), new(2.3f, 4, 1), .6f, .4f));
    }
}
