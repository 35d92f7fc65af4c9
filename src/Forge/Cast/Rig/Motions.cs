using static Forge.Pose;

namespace Forge;

/// <summary>The motions that all bodies share.</summary>
public static class Motions
{
    private const float Early = .04f;                               // sampled at symmetric moments a walk comes out in equal pairs

    public static readonly Motion Idle = new("Idle", 180, 180, 180, 180)
    {
        { p => ref p.Bob, 0, 0, -.6f, -1 },
        { p => ref p.ArmLeft, t => .05f * Wave(t) },
        { p => ref p.ArmRight, t => .05f * Wave(t) },
        { p => ref p.Nod, t => .04f * Wave(t + .2f) },
    };

    public static readonly Motion Move = new("Move", 90, 90, 90, 90, 90, 90)
    {
        { p => ref p.Stride, 1 },
        { p => ref p.Bob, t => 1 - 1.4f * MathF.Abs(Wave(t + Early)) },
        { p => ref p.LegLeft, t => .85f * Wave(t + Early) },
        { p => ref p.LegRight, t => -.85f * Wave(t + Early) },
        { p => ref p.KneeLeft, t => .9f * MathF.Max(0, -Wave(t - .08f)) },
        { p => ref p.KneeRight, t => .9f * MathF.Max(0, Wave(t - .08f)) },
        { p => ref p.ArmLeft, t => -.75f * Wave(t + Early) },
        { p => ref p.ArmRight, t => .75f * Wave(t + Early) },
        { p => ref p.Lean, .14f },
        { p => ref p.Twist, t => .16f * Wave(t + Early) },
        { p => ref p.Tilt, t => .05f * Wave(t + Early) },
    };

    /// <summary>Reaches back overhead and waits, then strikes: the long second frame is the player's warning.</summary>
    public static readonly Motion Attack = new("Attack", 90, 140, 50, 70, 90)
    {
        { p => ref p.ArmRight, 1.5f, 2.75f, 1.15f, .75f, .3f },
        { p => ref p.ElbowRight, .9f, .7f, .05f, .15f, .4f },
        { p => ref p.SpreadRight, .3f, .15f, .1f, .1f, .2f },
        { p => ref p.ArmLeft, .2f, .6f, -.7f, -.6f, -.2f },
        { p => ref p.SpreadLeft, .45f },
        { p => ref p.Lean, -.08f, -.2f, .38f, .32f, .1f },
        { p => ref p.Twist, .3f, .55f, -.5f, -.4f, -.1f },
        { p => ref p.Push, -.5f, -1.5f, 3, 3, 1 },
        { p => ref p.LegRight, -.2f, -.3f, .6f, .6f, .2f },
        { p => ref p.LegLeft, .2f, .3f, -.6f, -.6f, -.2f },
        { p => ref p.Jaw, 0, 0, 1, 1, 0 },
        { p => ref p.Tool, -1.1f, -2.1f, .45f, .8f, .1f },
    };

    public static readonly Motion Cast = new("Cast", 100, 120, 80, 160, 100)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, .6f, 1.5f, 2.4f, 2.5f, 1.2f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .2f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f },
        { p => ref p.Lean, .1f, 0, -.15f, -.15f, 0 },
        { p => ref p.Bob, -1, -1, 1, 1, 0 },
        { p => ref p.Jaw, 0, 0, 1, 1, 0 },
    };

    public static readonly Motion Hit = new("Hit", 60, 60)
    {
        { p => ref p.Lean, -.5f, -.25f },
        { p => ref p.Push, -2, -1 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .9f, .5f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .7f },
        { p => ref p.Nod, -.25f },
        { p => ref p.Bob, -1 },
    };

    public static readonly Motion Die = new("Die", 90, 90, 90, 90, 90, 90)
    {
        { p => ref p.Fall, 0, .25f, .7f, 1.25f, 1.5f, 1.5f },
        { p => ref p.Bob, 0, -2, -1, 0 },
        { p => ref p.Lean, -.4f, -.3f, -.1f, 0 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .3f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .6f, .9f, 1.1f, 1.2f },
        { p => ref p.KneeLeft, .3f },
        { p => ref p.LegLeft, .2f },
    };

    /// <summary>A forward roll; the body starts to rise at the key frame.</summary>
    public static readonly Motion Roll = new Motion("Roll", 80, 140, 140, 140, 140, 140, 120, 100)
    {
        { p => ref p.Spin, 0, .8f, 1.9f, 3, 4.1f, 5.2f, 0 },
        { p => ref p.Bob, -3, 0, 0, 0, 0, 0, -3.5f, -1.5f },
        { p => ref p.Lean, .8f, 0, 0, 0, 0, 0, .7f, .3f },
        { p => ref p.LegLeft, p => ref p.LegRight, .9f, 0, 0, 0, 0, 0, 1.1f, .5f },
        { p => ref p.KneeLeft, p => ref p.KneeRight, 1.7f, 0, 0, 0, 0, 0, 2, 1 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, 1.5f, 0, 0, 0, 0, 0, .6f, .3f },
    }.KeyAt(6);

    /// <summary>The left hand throws, because the right one holds the weapon, and the whole body swings from the back foot to the front one.</summary>
    public static readonly Motion Throw = new("Throw", 90, 130, 60, 90, 90)
    {
        { p => ref p.ArmLeft, -.6f, 3.9f, 1.6f, .9f, .3f },
        { p => ref p.ElbowLeft, 1.2f, .6f, 0, .1f, .3f },
        { p => ref p.SpreadLeft, .5f, .4f, 0, -.1f, .1f },
        { p => ref p.ArmRight, .6f, 1, -.7f, -.9f, 0 },
        { p => ref p.Lean, -.05f, -.4f, .3f, .45f, .1f },
        { p => ref p.Twist, -.4f, -.7f, .9f, 1, .1f },
        { p => ref p.Look, 0, 0, -.5f, -.5f, 0 },
        { p => ref p.Push, -1, -2.5f, 3, 4, 1 },
        { p => ref p.Crouch, .12f, .06f, .16f, .24f, .08f },
        { p => ref p.LegLeft, -.2f, -.3f, -.7f, -.7f, -.2f },
        { p => ref p.LegRight, .2f, .8f, .7f, .7f, .2f },
        { p => ref p.Flare, .2f, .5f, .6f, .3f, 0 },
    };

    /// <summary>Bends down and puts something on the floor.</summary>
    public static readonly Motion Duck = new("Duck", 100, 120, 160, 120)
    {
        { p => ref p.Bob, -1, -3, -3.5f, -1.5f },
        { p => ref p.Lean, .3f, .75f, .8f, .3f },
        { p => ref p.LegLeft, p => ref p.LegRight, .4f, 1, 1.1f, .4f },
        { p => ref p.KneeLeft, p => ref p.KneeRight, .8f, 1.9f, 2.1f, .8f },
        { p => ref p.ArmLeft, .5f, .9f, .8f, .4f },
        { p => ref p.ArmRight, .3f, .5f, .4f, .2f },
    };

    /// <summary>Takes the weapon in both hands and waits for it to charge; the kick throws the body back.</summary>
    public static readonly Motion Brace = new("Brace", 120, 240, 80, 120, 140)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, 1, 1.5f, 1.9f, 1.7f, 1 },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .4f, .15f, .3f, .2f, .3f },
        { p => ref p.SpreadLeft, -.35f },
        { p => ref p.SpreadRight, -.1f },
        { p => ref p.Lean, .05f, .12f, -.3f, -.2f, 0 },
        { p => ref p.Bob, -.5f, -1.5f, -1, -1, 0 },
        { p => ref p.Push, 0, 0, -2.5f, -2, -.5f },
        { p => ref p.LegRight, -.2f, -.4f, -.5f, -.5f, -.2f },
        { p => ref p.LegLeft, .2f, .4f, .5f, .5f, .2f },
        { p => ref p.Tool, .1f, 0, -.6f, -.3f, 0 },
    };

    /// <summary>Looks down at the weapon and works on it with both hands.</summary>
    public static readonly Motion Reload = new("Reload", 140, 140, 140, 140)
    {
        { p => ref p.ArmRight, 1 },
        { p => ref p.ElbowRight, .9f, 1, .9f, .8f },
        { p => ref p.SpreadRight, -.2f },
        { p => ref p.ArmLeft, .9f, 1.1f, .9f, .5f },
        { p => ref p.ElbowLeft, 1.1f, 1.3f, 1.1f, .7f },
        { p => ref p.SpreadLeft, -.35f, -.4f, -.35f, -.1f },
        { p => ref p.Nod, .25f },
        { p => ref p.Bob, 0, -.5f, 0, 0 },
        { p => ref p.Tool, -.7f, -.7f, -.7f, -.5f },
    };

    /// <summary>Looks about while nothing happens.</summary>
    public static readonly Motion Fidget = new("Fidget", 350, 350, 200, 350, 350)
    {
        { p => ref p.Look, .5f, .55f, 0, -.5f, -.55f },
        { p => ref p.Twist, .1f, .1f, 0, -.1f, -.1f },
        { p => ref p.Bob, 0, -.6f, 0, 0, -.6f },
        { p => ref p.ArmLeft, 0, 0, .3f, 1.6f, 1.6f },
        { p => ref p.ElbowLeft, .35f, .35f, .8f, 1.7f, 1.7f },
    };
}
