namespace Forge;

/// <summary>What only heroes do. The weapon stays at one place until the shot has left, standing and walking: there its muzzle is.</summary>
public static class HeroMotions
{
    private const float Level = 1.05f, Turned = -.25f;              // the arm that aims, and the trunk behind it

    public static readonly Motion Idle = Carry.Forward.In(Motions.Idle), Fidget = Carry.Forward.In(Motions.Fidget);

    /// <summary>The weapon flies up as soon as the button is pressed, then levels out; the recoil follows the shot.</summary>
    public static readonly Motion Fire = new("Fire", 30, 70, 30, 50, 70)
    {
        { p => ref p.ArmRight, 1.5f, Level, Level, 1.45f, 1.15f },
        { p => ref p.ElbowRight, .1f, .1f, .1f, .35f, .1f },
        { p => ref p.ArmLeft, -.9f, -.5f, -.4f },
        { p => ref p.Crouch, .16f, .1f, .08f },
        { p => ref p.LegRight, .35f, .25f, .2f },
        { p => ref p.LegLeft, -.35f, -.25f, -.2f },
        { p => ref p.Twist, Turned, Turned, Turned, -.2f, Turned },
        { p => ref p.Lean, .05f, .05f, 0, -.12f, 0 },
        { p => ref p.Push, 0, 0, 0, -1, 0 },
        { p => ref p.Flare, .5f, .1f, .2f, .4f, .1f },
        { p => ref p.Tool, -.3f, 0, 0, -.5f, -.1f },
    };

    public static readonly Motion Run = new(Gaits.Walk, "Move", Motions.Move.Milliseconds) { { p => ref p.Stride, 1.15f } };

    /// <summary>Runs with the weapon held out.</summary>
    public static readonly Motion Advance = new(Run, "Advance")
    {
        { p => ref p.ArmRight, Level },
        { p => ref p.ElbowRight, .1f },
        { p => ref p.Twist, Turned },
    };

    /// <summary>Holds the weapon up beside the head, and the other hand goes to the pocket and back.</summary>
    public static readonly Motion Reload = new(Motions.Reload)
    {
        { p => ref p.ArmRight, 1.1f },
        { p => ref p.SpreadRight, .4f },
        { p => ref p.ArmLeft, -.6f, .5f, 1.2f, .3f },
        { p => ref p.SpreadLeft, .6f, 0, -.6f, .2f },
        { p => ref p.Straddle, .25f },
        { p => ref p.Nod, .05f },
        { p => ref p.Tool, -1.2f, -1.2f, -1, -1.4f },
    };

    /// <summary>Dives, turns over with the knees drawn up, and comes up from a crouch.</summary>
    public static readonly Motion Roll = new(Motions.Roll)
    {
        { p => ref p.Bob, 0 },
        { p => ref p.Crouch, .25f, .2f, .5f, .55f, .55f, .55f, .45f, .2f },
        { p => ref p.Lean, .9f, .7f, .9f, 1, 1, .9f, .6f, .3f },
        { p => ref p.Nod, 0, .3f, .5f, .5f, .5f, .4f, 0 },
        { p => ref p.LegLeft, 0, .6f, 1.4f, 1.4f, 1.4f, 1.4f, .5f, .3f },
        { p => ref p.LegRight, .9f, .9f, 1.4f, 1.4f, 1.4f, 1.4f, 1.4f, .8f },
        { p => ref p.KneeLeft, p => ref p.KneeRight, 1.6f, 1.6f, 1.6f, 1.6f, 1.6f, 1.6f, 2, 1 },
        { p => ref p.Flare, .6f },
    };

    /// <summary>The blow of all bipeds, with nothing that announces it: it lands early, so that it answers the button at once.</summary>
    public static readonly Motion Strike = new(WindUps.Chop, "Attack", 45, 65, 80, 110, 140) { { p => ref p.Charge, 0 } };
}
