using System.Numerics;

namespace Forge;

/// <summary>The Ghoul: a hyena's head on a bent back, claws to the knees, and the rags of the tailcoat in which he was buried.</summary>
internal sealed class GhoulHero() : Family(Page.Scene)
{
    private static readonly Stuff Hide = new("ghoul", .18f, .05f), Coat = new("coat", -.2f);

    /// <summary>From high behind, with the whole back in it. The blow lands early in the clip, so that it answers the button at once.</summary>
    private static readonly Motion Swipe = new("Swipe", 25, 35, 90, 130, 120)
    {
        { p => ref p.Crouch, .05f, 0, .25f, .3f, .12f },
        { p => ref p.Lean, -.15f, -.3f, .25f, .35f, .12f },
        { p => ref p.Twist, .3f, .55f, -.45f, -.6f, -.2f },
        { p => ref p.Push, -1, -2, 5, 5, 2 },
        { p => ref p.ArmRight, 2.2f, 3.1f, 1.7f, .7f, .4f },
        { p => ref p.ElbowRight, .9f, .7f, .1f, .4f, .4f },
        { p => ref p.SpreadRight, .5f, .6f, .15f, -.3f, 0 },
        { p => ref p.ArmLeft, .6f, .9f, -.7f, -.8f, -.2f },
        { p => ref p.SpreadLeft, .45f },
        { p => ref p.LegRight, .1f, .1f, .7f, .6f, .3f },
        { p => ref p.LegLeft, -.1f, -.1f, -.7f, -.6f, -.3f },
        { p => ref p.Jaw, .3f, .7f, 1, .6f, .2f },
    };

    /// <summary>Rears to the height he had in life, arms wide, and shakes.</summary>
    private static readonly Motion Roar = new("Roar", 50, 90, 90, 90, 90, 90)
    {
        { p => ref p.Crouch, .3f, 0, .05f, 0, .05f, .1f },
        { p => ref p.Lean, .25f, -.6f, -.5f, -.6f, -.45f, -.1f },
        { p => ref p.Nod, .2f, -.25f, -.15f, -.25f, -.15f, 0 },
        { p => ref p.Look, 0, 0, .2f, -.2f, .15f, 0 },
        { p => ref p.Straddle, .3f, .6f, .6f, .6f, .6f, .3f },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .8f, -.3f, -.4f, -.3f, -.4f, 0 },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, 0, 1.4f, 1.25f, 1.4f, 1.2f, .5f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, 1.3f, 1, 1.1f, 1, 1.1f, .5f },
        { p => ref p.Jaw, .2f, 2, 1.7f, 2, 1.6f, .5f },
        { p => ref p.Flare, 0, .8f, .6f, .8f, .5f, .1f },
    };

    /// <summary>Holds his head, howls, and drops on his hands.</summary>
    private static readonly Motion Change = new("Change", 160, 160, 160, 160, 380, 120, 260)
    {
        { p => ref p.Crouch, .1f, .25f, .2f, .3f, 0, .3f, .4f },
        { p => ref p.Lean, -.1f, .2f, 0, .25f, -.7f, .3f, .8f },
        { p => ref p.Nod, .2f, .4f, .3f, .4f, -.2f, -.2f, -.7f },
        { p => ref p.Twist, 0, .35f, -.35f, .3f, 0 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, 1.5f, 1.9f, 1.9f, 1.9f, -.4f, 1, .7f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, 1.6f, 2, 2, 2, .8f, .4f, .1f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f, .5f, .5f, .5f, 1.3f, .4f, .2f },
        { p => ref p.Jaw, .4f, 1, .5f, 1, 2, 1, .8f },
    };

    /// <summary>A gallop on all fours.</summary>
    private static readonly Motion Lope = new("Lope", 70, 70, 70, 70, 70, 70)
    {
        { p => ref p.Crouch, .35f },
        { p => ref p.Nod, -.7f },
        { p => ref p.Jaw, 1 },
        { p => ref p.Flare, .7f },
        { p => ref p.Lean, time => .85f - .15f * Pose.Wave(time) },
        { p => ref p.Bob, time => 1.5f + 1.5f * Pose.Wave(time) },
        { p => ref p.ArmLeft, time => .75f + .8f * Pose.Wave(time) },
        { p => ref p.ArmRight, time => .75f + .8f * Pose.Wave(time - .12f) },
        { p => ref p.LegLeft, time => -.9f * Pose.Wave(time) },
        { p => ref p.LegRight, time => -.9f * Pose.Wave(time - .12f) },
    };

    /// <summary>From above only the side of his head shows the muzzle.</summary>
    private static readonly Motion Sprawl = new(Fallen.Death)
    {
        { p => ref p.Look, 0, 0, 0, 0, -1.1f },
        { p => ref p.Nod, 0, 0, 0, 0, -.3f },
    };

    public override void Fill(Sketchbook book) => Look("Ghoul").AddTo(book);

    /// <summary>All that he does, with other claws.</summary>
    /// <param name="weapon">What his right hand strikes with in their place.</param>
    public static HeroLook Look(string name, string nails = "bone", float longer = 1, Held? weapon = null)
    {
        var body = Body();
        body.InLeft = (m, p) => m.Talons(nails, Vector3.Zero, new Vector3(0, -4, 2) * longer, .3f);
        body.Holds = weapon ?? new((m, p) => m.Talons(nails, Vector3.Zero, new Vector3(0, -2.5f, 4) * longer, .3f));
        return new(name, body)
        {
            Gait = HeroMotions.Run,
            Death = Sprawl,
            Remains = (m, p) =>
            {
                Remains(m, nails);
                if (weapon != null) m.Dropped(p, weapon.Draw);
            },
            Own = { ["Melee"] = Swipe, ["Roar"] = Roar },
            Madness = (Change, Lope),
            StrikesWithBothHands = true,
            IsArmed = weapon != null,
        };
    }

    public static Biped Body() => HeroBody.With(body =>
    {
        body.Skin = body.Boots = Hide;
        body.Top = Coat;
        body.Legs = Coat with { Lit = 0 };
        body.Sleeves = Hide with { Lit = -.12f };                   // torn off: dark arms were lost among foes
        body.Forearms = Hide;
        body.Head = 4;
        body.Chest = 4.5f;
        body.Arm = 13;
        body.Hunch = .42f;
        body.Crouch = .12f;
        body.Hocks = true;
        body.Hem = new(Length: 7, Width: 5, Torn: 1, Open: 1.3f);
        body.OnBody = Shirt;
        body.OnHead = Muzzle;
        body.InLeft = (m, p) => m.Talons("bone", Vector3.Zero, new(0, -4, 2), .3f);
        body.Holds = new((m, p) => m.Talons("bone", Vector3.Zero, new(0, -2.5f, 4), .3f));
    });

    /// <summary>The tails of his coat lie apart.</summary>
    private static void Remains(Model m, string nails)
    {
        foreach (int side in Growths.Sides)
        {
            m.Blend(.9f, () =>
            {
                m.Limb(Coat with { Lit = -.05f }, new(side * 3, 13, -2), new(side * 8, 5, -2), 2, 1.8f);
                m.Limb(Coat with { Lit = -.15f }, new(side * 2, 13, -2), new(side * 5.5f, 3, -2), 2, 1.2f);
            });
            m.Talons(nails, new(side > 0 ? 11 : -8.5f, side > 0 ? 9 : 7, 0), new(side, -3, 1), .3f);
        }
        m.Stamp(new(1.5f, 26.6f, 4.3f), Vector3.UnitZ, ["#", "#"], inset: 0);
    }

    /// <summary>A stiff shirt front with a red bow tie.</summary>
    private static void Shirt(Model m, Pose p)
    {
        m.Ball("bone", new(0, 5, 2.6f), new Vector3(2.4f, 4, 1.7f), .5f);
        m.Limb("red", new(-1.6f, 8, 3.6f), new(1.6f, 8, 3.6f), .9f, .9f, -.1f);
    }

    /// <summary>A hyena's face. The left ear is torn; the mouth opens on red.</summary>
    private static void Muzzle(Model m, Pose p)
    {
        float open = MathF.Min(p.Jaw, 2);
        m.Limb(Hide with { Lit = .05f }, new(0, -2.8f, 2), new(0, -3.2f - open * 2.3f, 7 + open * .5f), 1.6f, .9f);
        if (open > .5f)
        {
            m.Ball("red", new(0, -2.4f - open * .6f, 4.7f), new Vector3(1.7f, .6f + open * .8f, 2), -.05f);
            m.Limb("bone", new(.9f, -2.2f, 6.6f), new(.9f, -3 - open * .4f, 6.9f), .7f, .3f, .3f);
        }
        m.Limb(Hide, new(0, -.8f, 2), new(0, -1.6f, 8.4f), 2.3f, 1.2f);
        m.Ball("stone", new(0, -.8f, 9.4f), 1, -.5f);
        m.Limb(Hide, new(2.6f, 2.6f, -1), new(5, 8.6f, -2), 1.8f, .5f);
        m.Limb(Hide, new(-2.6f, 2.6f, -1), new(-4.4f, 5.4f, -1.6f), 1.8f, 1.1f);
        m.Spikes("wood", new(0, 4, -1), new(0, -3, -6), 4, new(0, 2.5f, -3), 1.6f, .15f);
        m.Stamp(new(0, 1.6f, 3.8f), Vector3.UnitZ, ["##..##", ".w..w."], ["#####", "#ww#w"], inset: .4f);
    }
}
