using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The Professor: a white mane that stands off, a round green jacket on thin legs, a red book and a pistol that hums.</summary>
internal sealed class Professor() : Family(Page.Scene)
{
    /// <summary>Crouches behind the pistol while it charges; the discharge nearly throws him over.</summary>
    private static readonly Motion SuperShot = new(Motions.Brace, "SuperShot", 120, 240, 80, 80, 40)
    {
        { p => ref p.Bob, 0 },
        { p => ref p.Crouch, .1f, .28f, .1f, .05f, .1f },
        { p => ref p.Straddle, .4f, .8f, .8f, .6f, .2f },
        { p => ref p.ArmRight, .9f, 1.15f, 1.2f, 1.9f, 1.1f },
        { p => ref p.ArmLeft, .6f, 1, -.9f, -1.3f, -.3f },
        { p => ref p.SpreadLeft, 0, -.2f, .7f, .9f, .3f },
        { p => ref p.Lean, .05f, .15f, -.25f, -.4f, -.1f },
        { p => ref p.Push, 0, .5f, -2.5f, -4, -1.5f },
        { p => ref p.Flare, .1f, .4f, 1, .8f, .2f },
        { p => ref p.Tool, .1f, 0, -.1f, -.9f, -.2f },
    };

    /// <summary>His shot leaves late in the clip. With the usual timing the pistol would kick while its flash is brightest.</summary>
    private static readonly Motion Fire = new(HeroMotions.Fire, null, 30, 70, 60, 40, 50);

    public override void Fill(Sketchbook book) => new HeroLook(Name, Body())
    { Remains = Remains, ShotMoment = (Up: .5f, Down: .75f, Side: 7 / 12f), Own = { ["Fire"] = Fire, ["SuperShot"] = SuperShot } }.AddTo(book);

    public static Biped Body() => HeroBody.With(body =>
    {
        body.Top = new("green", -.03f);
        body.Legs = new("bone", .05f);
        body.Boots = new("wood", .15f);
        body.Belly = 4.5f;
        body.Thick = 1.4f;
        body.Hunch = .12f;
        body.Hem = new(Length: 3.5f, Width: 5.4f, Open: .9f);
        body.OnBody = (m, p) => m.Ball("bone", new(0, 4, 2.6f), new Vector3(1.8f, 3.6f, 1.5f), .2f);
        body.OnHead = Mane;
        body.InLeft = (m, p) => m.Box("red", new(-.8f, -1.5f, 1), new(1.1f, 2.8f, 2.2f), .2f, .15f);
        body.Holds = new(Pistol);
    });

    /// <summary>He has lost his book, and still wears his spectacles.</summary>
    private static void Remains(Model m, Pose p)
    {
        m.Spread(new("green"), new(4.5f, 13, -1), new(7, 7, -1));
        m.Stamp(new(0, 26.4f, 4.3f), Vector3.UnitZ, ["VV", "Vj", ".3", ".3", "Vj", "VV"], inset: 0);
        m.Stamp(new(-11, 17, 0), Vector3.UnitZ, ["qsssss.", "qrrrrrr", "qrrsrrr", "qrrrrrr", "qnnnnnn", ".qqqqqq"], free: true);
        m.Dropped(p, Pistol);
    }

    private static void Mane(Model m, Pose p)
    {
        m.Blend(1, () =>
        {
            m.Hair(new("stone", .35f));
            foreach (int side in Sides)
                for (int tuft = 0; tuft < 3; tuft++)
                    m.Limb("stone", new(side * 3, tuft * 1.4f, -2), new(side * (8 - tuft * 1.6f), tuft * 4 - .5f, -3), 2, .5f, .35f);
        });
        m.Limb("stone", new(0, -3.4f, 3), new(0, -6.5f, 4.4f), 2, .6f, .45f);
        m.Stamp(new(0, -.2f, 4.3f), Vector3.UnitZ, ["VV..VV", "V#33#V"], ["VV.V", "V#3#"], inset: .4f);
    }

    private static void Pistol(Model m, Pose p)
    {
        m.Limb("gold", new(0, 1, 0), new(0, 1, 5.4f), 1.4f, .9f, .15f);
        float charge = p.Motion == SuperShot.Name && p.Frame < SuperShot.Key ? p.Frame + 1
            : p.Motion == HeroMotions.Fire.Name && p.Frame < HeroMotions.Fire.Key ? .6f : 0;
        m.Ball("blue", new(0, 1, 7 + charge), 1.6f + charge * 1.1f, charge * .2f).Glowing(.9f);
    }
}
