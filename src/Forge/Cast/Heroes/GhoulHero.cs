using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The Ghoul: a hyena's head on a bent back, claws to the knees, and the rags of the tailcoat in which he was buried.</summary>
internal sealed class GhoulHero() : Family(Page.Scene)
{
    private static readonly Stuff Hide = new("ghoul", .13f);

    /// <summary>From high behind, with the whole back in it. The blow lands early in the clip, so that it answers the button at once.</summary>
    private static readonly Motion Swipe = new("Swipe", 45, 65, 80, 110, 100)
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
        { p => ref p.Nod, .2f, -.45f, -.3f, -.45f, -.3f, 0 },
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
        { p => ref p.Nod, .2f, .4f, .3f, .4f, -.6f, -.2f, -.7f },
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

    public override void Fill(Sketchbook book) => new HeroLook("Ghoul", Body())
    { Gait = HeroMotions.Run, Own = { ["Melee"] = Swipe, ["Roar"] = Roar }, Madness = (Change, Lope), StrikesWithBothHands = true }.AddTo(book);

    public static Biped Body() => HeroBody.With(body =>
    {
        body.Skin = body.Sleeves = body.Legs = body.Boots = Hide;
        body.Top = new("coat", -.1f);
        body.Head = 4;
        body.Chest = 4.5f;
        body.Arm = 13;
        body.Hunch = .42f;
        body.Crouch = .12f;
        body.Hocks = true;
        body.Hem = new(Length: 7, Width: 5, Torn: 1, Open: 1.3f);
        body.OnBody = (m, p) => m.Ball("bone", new(0, 5, 2.4f), new Vector3(2.2f, 3.8f, 1.6f), .45f);
        body.OnHead = Muzzle;
        body.InLeft = (m, p) => m.Talons("bone", Vector3.Zero, new(0, -4, 2), .3f);
        body.Holds = new((m, p) => m.Talons("bone", Vector3.Zero, new(0, -2.5f, 4), .3f));
    });

    private static void Muzzle(Model m, Pose p)
    {
        m.Limb("bone", new(0, -2.6f, 2), new(0, -3 - p.Jaw * 2, 5.6f), 1.5f, 1, .1f);
        m.Limb(Hide, new(0, -.8f, 2), new(0, -1.2f, 6.4f), 2.4f, 1.5f);
        m.Ball("stone", new(0, -.6f, 7.8f), 1, -.5f);
        foreach (int side in Sides) m.Limb(Hide, new(side * 2.6f, 2.6f, -1), new(side * 5, 8, -2), 1.7f, .4f);
        m.Spikes("wood", new(0, 4, -1), new(0, -3, -6), 4, new(0, 2.5f, -3), 1.6f, .15f);
        m.Stamp(new(0, 1.6f, 3.8f), Vector3.UnitZ, ["##..##", ".x..x."], ["##.#", ".x.x"], inset: .4f);
    }
}
