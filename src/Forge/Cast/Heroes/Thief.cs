using System.Numerics;

namespace Forge;

/// <summary>The Thief: slight and ready to run, in a cap too large for her, a blue jacket and a flying red scarf, with a stiletto.</summary>
internal sealed class Thief() : Family(Page.Scene)
{
    /// <summary>Draws the blade back behind her hip and springs forward. The blow lands early in the clip, so that it answers the button at once.</summary>
    private static readonly Motion Stab = new(HeroMotions.Strike, "Stab", 25, 35, 90, 120, 130)
    {
        { p => ref p.Rear, 0 },
        { p => ref p.Crouch, .2f, .36f, .35f, .3f, .12f },
        { p => ref p.Lean, -.05f, -.2f, .45f, .4f, .15f },
        { p => ref p.Twist, .6f, 1.05f, -.5f, -.45f, -.1f },
        { p => ref p.Push, -2, -4.5f, 6, 5, 2 },
        { p => ref p.ArmRight, -.7f, -1.25f, 1.7f, 1.5f, .6f },
        { p => ref p.ElbowRight, 1.2f, 1.6f, 0, .15f, .6f },
        { p => ref p.SpreadRight, .4f, .55f, .1f },
        { p => ref p.ArmLeft, .9f, 1.5f, -1.1f, -1, -.3f },
        { p => ref p.LegRight, .5f, .8f, .8f, .7f, .3f },
        { p => ref p.LegLeft, -.3f, -.4f, -.9f, -.8f, -.3f },
        { p => ref p.Tool, -.1f, -.15f, 0, .1f, 0 },
        { p => ref p.Stride, 0, 0, 1.3f, 1, .4f },
    };

    /// <summary>Dashes a pellet on the floor, and sinks behind her arm.</summary>
    public static readonly Motion Vanish = new("Vanish", 60, 80, 200, 120, 80)
    {
        { p => ref p.Crouch, 0, .35f, .5f, .4f, .15f },
        { p => ref p.Lean, -.15f, .5f, .35f, .3f, .1f },
        { p => ref p.Straddle, .2f, .6f, .6f, .5f, .2f },
        { p => ref p.ArmLeft, 2.7f, .5f, 1.6f, 1.6f, .6f },
        { p => ref p.ElbowLeft, .5f, 0, 1.7f, 1.7f, .6f },
        { p => ref p.SpreadLeft, .5f, .3f, -.4f, -.4f, .1f },
        { p => ref p.ArmRight, .2f, -.7f, -.8f, -.6f, .2f },
        { p => ref p.SpreadRight, .5f },
        { p => ref p.Look, 0, 0, .4f, -.4f, 0 },
        { p => ref p.Stride, 0, 1.2f, .5f, 0 },
    };

    private static readonly Dictionary<int, Staging> slants = new()
    {
        [1] = Staging.Up with { Name = "UpRight", Yaw = Facing.Up - .95f, Spread = 0 },     // or her head hides the blade
        [3] = Staging.Up with { Name = "UpLeft", Yaw = Facing.Up + .6f },
        [5] = Staging.Down with { Name = "DownLeft", Yaw = Facing.Down - .6f },
        [7] = Staging.Down with { Name = "DownRight", Yaw = Facing.Down + .6f },
    };

    public override void Fill(Sketchbook book) => Look(Name, new(Stiletto)).AddTo(book);

    /// <summary>All that she does, with another weapon.</summary>
    /// <param name="inLeft">Draws what her left hand holds.</param>
    public static HeroLook Look(string name, Held weapon, Action<Model, Pose>? inLeft = null)
    {
        var body = Body();
        (body.Holds, body.InLeft) = (weapon, inLeft);
        return new(name, body)
        {
            Remains = (m, p) => Remains(m, p, weapon),
            Gait = HeroMotions.Run,
            Slants = slants,
            Seconds = { ["Throw"] = .36f },
            Own = { ["Melee"] = Stab, ["EnterSmoke"] = Vanish },
        };
    }

    public static Biped Body() => HeroBody.With(body =>
    {
        body.Top = new("blue", .1f);
        body.Forearms = new("bone", .2f);
        body.Legs = new("stone", .22f);
        body.Boots = new("wood", .25f);
        body.Chest = 3.2f;
        body.Belly = 2.6f;
        body.Thick = 1.3f;
        body.Shaft = .6f;
        body.Hunch = .15f;
        body.OnBody = Scarf;
        body.OnHead = (m, p) =>
        {
            m.Hair(new("wood", 0));
            m.Eyes();
        };
        body.Hat = Cap;
        body.Holds = new(Stiletto);
    });

    /// <summary>The scarf lies beside her head.</summary>
    private static void Remains(Model m, Pose p, Held weapon)
    {
        m.Ball("wood", new(0, 28, -.8f), new Vector3(5.2f, 4.8f, 3.8f));
        m.ClosedEyes(26);
        m.Shed(p, new(-8, 31, 2), CapAlone, yaw: -1.1f);
        m.Rod("red", 1.4f, .9f, .05f, new(3, 21, 0), new(7, 24, 0), new(8, 30, 0));
        m.Dropped(p, weapon.Draw);
    }

    private static void Stiletto(Model m, Pose p) => m.Limb("stone", Vector3.Zero, new(0, .6f, 9), 1.1f, .4f, .5f);

    private static void Scarf(Model m, Pose p)
    {
        m.Ring("red", new(0, 9, 0), 2.6f, 1.3f, .05f);
        var middle = new Vector3(-3.5f, 8.5f + Pose.Wave(p.Time), -5);
        m.Rod("red", 1.4f, .7f, .05f, new(0, 9, -2), middle, new(-7, 5 + p.Stride * 4 - Pose.Wave(p.Time), -7 - p.Stride * 3));
    }

    /// <summary>Without a head below it, it is known by its peak.</summary>
    private static void CapAlone(Model m, Pose p)
    {
        Cap(m, p);
        m.Ball("coat", new(0, -.6f, 5), new Vector3(3.8f, .8f, 3.4f), -.12f);
    }

    private static void Cap(Model m, Pose p)
    {
        m.Ball("coat", new(-.8f, 1, -.6f), new Vector3(5.9f, 2.5f, 5.4f), .2f);
        m.Ball("coat", new(0, 0, 4.4f), new Vector3(3.4f, .7f, 2.8f), .05f);
    }
}
