namespace Forge;

/// <summary>The attacks of bipeds. They keep the times of the shared ones, and the wind-up of each changes the whole outline.</summary>
public static class WindUps
{
    /// <summary>Rears to its full height with the tool above it, then drops into a lunge.</summary>
    public static readonly Motion Chop = new(EnemyMotions.Attack)
    {
        { p => ref p.Rear, .6f, 1, 0 },
        { p => ref p.Crouch, 0, -.08f, .28f, .3f, .1f },
        { p => ref p.Lean, -.05f, -.22f, .4f, .35f, .1f },
        { p => ref p.Twist, 0, -.1f, -.3f, -.25f, -.1f },
        { p => ref p.Push, -1, -2.5f, 4, 4, 1.5f },
        { p => ref p.ArmRight, 1.8f, 2.45f, 1.3f, .8f, .4f },
        { p => ref p.ElbowRight, .6f, .3f, 0, .1f, .5f },
        { p => ref p.SpreadRight, .5f, .62f, .1f },
        { p => ref p.ArmLeft, -.3f, -.7f, -1.1f, -1, -.3f },
        { p => ref p.SpreadLeft, .5f, .9f, .4f },
        { p => ref p.LegRight, .1f, .3f, .6f, .6f, .2f },
        { p => ref p.LegLeft, -.1f, -.1f, -.7f, -.7f, -.2f },
        { p => ref p.Tool, -1.1f, -1.7f, .15f, .5f, .1f },
        { p => ref p.Flare, .3f, .7f, .2f, 0 },
        { p => ref p.Loose, 1, 1, 1, 1, 0 },
        { p => ref p.Jaw, .5f, 1, 1, 1, 0 },
    };

    /// <summary>Draws a long thing back above its shoulder, then runs it forward.</summary>
    public static readonly Motion Thrust = new(Chop)
    {
        { p => ref p.Crouch, .05f, .1f, .28f, .25f, .1f },
        { p => ref p.Push, -2, -4, 5, 4, 1.5f },
        { p => ref p.ArmRight, 2.2f, 3, 1.4f, 1.2f, .5f },
        { p => ref p.Tool, -.4f, -.2f, .15f, .15f, 0 },
    };

    /// <summary>Coils up with a long thing held out behind the hip, then swings it flat through all that stands before it.</summary>
    public static readonly Motion Sweep = new(Chop)
    {
        { p => ref p.Rear, .2f, .4f, .6f, .4f, 0 },
        { p => ref p.Crouch, .12f, .26f, .12f, .2f, .1f },
        { p => ref p.Lean, .1f, .2f, .1f, .25f, .1f },
        { p => ref p.Twist, .5f, .9f, -.6f, -.9f, -.3f },
        { p => ref p.Push, -1.5f, -3.5f, 4, 5, 1.5f },
        { p => ref p.ArmRight, -.7f, -1.25f, 1.35f, 1.3f, .5f },
        { p => ref p.ElbowRight, .2f, 0, 0, .2f, .5f },
        { p => ref p.SpreadRight, 0, -.15f, .2f, -.3f, .1f },
        { p => ref p.ArmLeft, .5f, .9f, -.6f, -1, -.3f },
        { p => ref p.Swing, 2.4f, 3, 0, -.9f, -.2f },
        { p => ref p.Tool, -.1f, -.2f, -.05f, .05f, .1f },
    };

    /// <summary>Heaves the tool over its shoulder with both hands and drives it into the floor.</summary>
    public static readonly Motion Slam = new(Chop)
    {
        { p => ref p.Crouch, .1f, -.1f, .42f, .46f, .15f },
        { p => ref p.Lean, -.1f, -.35f, .6f, .65f, .15f },
        { p => ref p.Twist, 0 },
        { p => ref p.Straddle, .3f, .5f, .9f, .9f, .3f },
        { p => ref p.ArmRight, 2, 2.6f, 1.1f, .9f, .5f },
        { p => ref p.SpreadRight, .3f, .3f, .1f },
        { p => ref p.ArmLeft, 2.2f, 2.75f, 1, .8f, .4f },
        { p => ref p.ElbowLeft, .6f, .4f, 0, .1f, .5f },
        { p => ref p.SpreadLeft, .45f, .6f, -.3f, -.3f, .1f },
        { p => ref p.Nod, -.1f, -.25f, .1f, .1f, 0 },
        { p => ref p.Tool, -1.8f, -2.3f, .75f, .9f, .2f },
    };

    /// <summary>Rocks back with a long thing held upright, then rams it crosswise into the hero with both hands and all its weight.</summary>
    public static readonly Motion Shove = new(Chop)
    {
        { p => ref p.Rear, .5f, 1, .8f, .7f, 0 },
        { p => ref p.Crouch, .12f, .24f, .24f, .28f, .1f },
        { p => ref p.Lean, -.2f, -.4f, .15f, .2f, .1f },
        { p => ref p.Twist, .3f, .3f, 0 },
        { p => ref p.Push, -3, -6, 7, 9, 2 },
        { p => ref p.ArmRight, .4f, .5f, 1.35f, 1.25f, .5f },
        { p => ref p.ElbowRight, 1.6f, 1.9f, .1f, .2f, .7f },
        { p => ref p.SpreadRight, .2f, .3f, 0, 0, .1f },
        { p => ref p.ArmLeft, .3f, .6f, 1.5f, 1.4f, .5f },
        { p => ref p.ElbowLeft, .8f, 1.6f, .1f, .2f, .6f },
        { p => ref p.SpreadLeft, .2f, .3f, 0, 0, .1f },
        { p => ref p.LegRight, .4f, .7f, .7f, .7f, .2f },
        { p => ref p.LegLeft, -.4f, -.4f, -1, -1, -.3f },
        { p => ref p.Tool, -1.2f, -1.45f, -1, -.85f, -.2f },
    };

    /// <summary>Is in the air from its first frame and lands with the blow.</summary>
    public static readonly Motion Leap = new(Chop, "Leap")
    {
        { p => ref p.Sunk, -.25f, -.4f, 0 },
        { p => ref p.Crouch, 0, .4f, .45f, .35f, .1f },
        { p => ref p.LegLeft, -.9f, -.4f, -.5f, -.5f, -.2f },
        { p => ref p.LegRight, -.5f, .5f, .5f, .5f, .2f },
        { p => ref p.Push, 1, 2, 3, 2, 1 },
    };

    /// <summary>Steps back like a duellist, one arm straight ahead and the other flung out behind.</summary>
    public static readonly Motion Point = new(EnemyMotions.Shoot)
    {
        { p => ref p.Crouch, .1f, .25f, .25f, .22f, .15f },
        { p => ref p.Push, -1, -3, -3, -4.5f, -2.5f },
        { p => ref p.Lean, 0, .05f, .05f, -.15f, 0 },
        { p => ref p.Twist, -.2f },
        { p => ref p.ArmRight, 1.1f, 1.25f, 1.25f, 1.6f, 1.3f },
        { p => ref p.ArmLeft, -.6f, -1.3f, -1.3f, -1.5f, -1 },
        { p => ref p.ElbowLeft, -.3f, -.9f },
        { p => ref p.LegRight, .3f, .6f },
        { p => ref p.LegLeft, -.2f, -.4f },
        { p => ref p.Tool, .1f, 0, 0, -.5f, -.1f },
        { p => ref p.Flare, .2f, .5f, .5f, .7f, .2f },
    };

    /// <summary>Goes down on one knee and lays its cheek on the stock.</summary>
    public static readonly Motion Kneel = new(Point)
    {
        { p => ref p.Crouch, .28f, .48f, .48f, .48f, .35f },
        { p => ref p.Push, -2, -4, -4, -6, -3.5f },
        { p => ref p.Lean, .1f, .15f, .15f, -.1f, .05f },
        { p => ref p.ArmRight, .4f, .6f, .6f, .7f, .5f },
        { p => ref p.ElbowRight, 1.4f, 1.7f, 1.7f, 1.8f, 1.4f },
        { p => ref p.SpreadRight, -.45f },
        { p => ref p.LegLeft, -.5f, -.9f },
        { p => ref p.Tool, -.1f, 0, 0, -.22f, -.1f },
    };

    /// <summary>Heaves the gun up, plants both feet wide and fires from the hip.</summary>
    public static readonly Motion Plant = new(Point)
    {
        { p => ref p.Crouch, -.25f, .15f, .15f, .05f, .1f },
        { p => ref p.Straddle, .3f, 1, 1, 1, .5f },
        { p => ref p.Flare, .4f, 1, 1, .8f, .3f },
        { p => ref p.Lean, -.2f, .12f, .12f, -.35f, -.1f },
        { p => ref p.ArmRight, 1.1f, .8f, .8f, 1, .6f },
        { p => ref p.ElbowRight, 1 },
        { p => ref p.SpreadRight, -.2f },
        { p => ref p.Tool, -.9f, 0, 0, -.6f, -.2f },
    };

    /// <summary>Bows, then stretches to lift its light as high as it can.</summary>
    public static readonly Motion Raise = new(EnemyMotions.Cast)
    {
        { p => ref p.Rear, 0, 1, 1, 1, .3f },
        { p => ref p.Crouch, .15f, -.08f, -.1f, 0, .05f },
        { p => ref p.Bob, 0 },
        { p => ref p.Lean, .2f, -.2f, .1f, .15f, 0 },
        { p => ref p.ArmRight, 1.3f, 2.4f, 2, 1.8f, 1 },
        { p => ref p.ArmLeft, -.3f, -1.7f, -1.9f, -1.4f, -.4f },
        { p => ref p.SpreadLeft, .5f, .9f, .9f, .8f, .4f },
        { p => ref p.Tool, -1.4f, -1.6f, -1.15f, -1.1f, -1.4f },
        { p => ref p.Flare, .2f, 1, .8f, .4f, 0 },
        { p => ref p.Jaw, .5f, 1, 1, 1, 0 },
    };
}
