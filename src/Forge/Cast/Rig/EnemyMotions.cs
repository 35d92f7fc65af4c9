namespace Forge;

/// <summary>The motions in which enemies differ from heroes: attacks have a wind-up, and deaths hold their last frame.</summary>
public static class EnemyMotions
{
    /// <summary>Quick enough for feet that carry a body three units a second.</summary>
    public static readonly Motion Move = new(Motions.Move, "Move", 65, 65, 65, 65, 65, 65);

    public static readonly Motion Attack = new(Motions.Attack)
    {
        { p => ref p.Charge, .5f, 1, 0 },
        { p => ref p.ArmRight, 1.9f, 2.7f, 1.25f, .75f, .3f },
        { p => ref p.ElbowRight, .6f, .2f, .05f, .15f, .4f },
        { p => ref p.Lean, -.12f, -.3f, .38f, .32f, .1f },
        { p => ref p.Twist, .1f, .1f, -.5f, -.4f, -.1f },
        { p => ref p.Push, -1, -2.5f, 5, 4, 1.5f },
        { p => ref p.Tool, -1.1f, -1.65f, .3f, .7f, .1f },
    };

    /// <summary>The barrel is still level when the shot leaves; the kick comes after it.</summary>
    public static readonly Motion Shoot = new("Shoot", 50, 50, 15, 45, 90)
    {
        { p => ref p.Charge, .5f, 1, 0 },
        { p => ref p.ArmRight, 1.3f, 1.55f, 1.55f, 1.9f, 1.6f },
        { p => ref p.ElbowRight, .2f, 0, 0, .25f, 0 },
        { p => ref p.SpreadRight, .05f },
        { p => ref p.Twist, -.25f, -.35f, -.35f, -.2f, -.3f },
        { p => ref p.Lean, 0, .05f, .05f, -.12f, 0 },
        { p => ref p.Push, 0, 0, -.5f, -1.5f, 0 },
        { p => ref p.Jaw, 0, .4f, 1, 1, 0 },
        { p => ref p.Tool, .1f, -.15f, -.15f, -.5f, -.2f },
    };

    public static readonly Motion Cast = new(Motions.Cast) { { p => ref p.Charge, .5f, 1, 1, 0 } };

    /// <summary>A biped is jolted back, then doubles over the place that hurts.</summary>
    public static readonly Motion Reel = new(Motions.Hit)
    {
        { p => ref p.Lean, -.5f, .2f },
        { p => ref p.Push, -4, -2.5f },
        { p => ref p.Bob, 0 },
        { p => ref p.Crouch, .02f, .2f },
        { p => ref p.Nod, -.45f, .3f },
        { p => ref p.Twist, .3f, .1f },
        { p => ref p.LegRight, .55f, .15f },
        { p => ref p.ArmLeft, 1.2f, .6f },
        { p => ref p.ElbowLeft, .3f, 1.4f },
        { p => ref p.SpreadLeft, .8f, -.1f },
        { p => ref p.Flare, .6f, .2f },
        { p => ref p.Jaw, 1 },
    };

    /// <summary>The body stamps and shouts with its arms low, so that the motion can't be mistaken for an attack.</summary>
    public static readonly Motion Rage = new("Rage", 100, 110, 90, 110, 90, 100)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, .2f, .5f, .3f, .5f, .3f, .2f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .6f, 1.3f, .9f, 1.3f, .9f, .5f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .4f, 1.1f, .9f, 1.1f, .9f, .4f },
        { p => ref p.Lean, .2f, -.25f, -.1f, -.25f, -.1f, 0 },
        { p => ref p.Nod, .2f, -.4f, -.3f, -.4f, -.3f, 0 },
        { p => ref p.Bob, -1.5f, 1, -1, 1, -1, 0 },
        { p => ref p.Jaw, 0, 1, .7f, 1, .7f, 0 },
        { p => ref p.Tool, 0, -.7f, -.4f, -.7f, -.4f, 0 },
    };

    public static readonly Motion Die = new(Motions.Die)
    {
        { p => ref p.Limp, 0, .2f, .4f, .6f, .8f, 1 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .9f, 1.2f, .8f, .2f, -.1f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .35f, .35f, .2f, 0 },
        { p => ref p.SpreadRight, .6f, .9f, .7f, .4f, .25f },
    };
}
