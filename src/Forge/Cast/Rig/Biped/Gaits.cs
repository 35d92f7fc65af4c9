using static Forge.Pose;

namespace Forge;

/// <summary>The ways in which bipeds get about. Each has the six frames and the length of the shared walk.</summary>
public static class Gaits
{
    public static readonly Motion Walk = new("Move", 65, 65, 65, 65, 65, 65)
    {
        { p => ref p.Stride, 1 },
        { p => ref p.Bob, -1.2f, .2f, -.3f, -1.2f, .2f, -.3f },
        { p => ref p.Lean, .12f },
        { p => ref p.ArmLeft, t => .7f * Wave(t + .29f) },
        { p => ref p.ArmRight, t => -.7f * Wave(t + .29f) },
        { p => ref p.Twist, t => .15f * Wave(t + .29f) },
    };

    /// <summary>Runs low in long bounds, and the free arm trails.</summary>
    public static readonly Motion Lope = new(Walk)
    {
        { p => ref p.Stride, 1.3f },
        { p => ref p.Bob, -2, -.5f, 1, -1.5f, 0, .5f },
        { p => ref p.Lean, .3f, .2f, .1f, .25f, .2f, .15f },
        { p => ref p.ArmLeft, t => -.5f + .6f * Wave(t + .29f) },
    };

    /// <summary>Steps high with a straight back, and the head pecks.</summary>
    public static readonly Motion Stalk = new(Walk)
    {
        { p => ref p.Stride, 1.1f },
        { p => ref p.Lean, -.02f, -.1f, .06f, -.02f, -.1f, .06f },
        { p => ref p.Nod, .15f, -.1f, 0, .15f, -.1f, 0 },
        { p => ref p.ArmLeft, -.5f },
        { p => ref p.ElbowLeft, .9f },
    };

    /// <summary>Creeps on bent knees.</summary>
    public static readonly Motion Prowl = new(Walk) { { p => ref p.Crouch, .12f }, { p => ref p.Lean, .3f }, { p => ref p.Stride, 1.15f } };

    /// <summary>Rocks from one foot to the other.</summary>
    public static readonly Motion Waddle = new(Walk)
    {
        { p => ref p.Stride, 1.3f },
        { p => ref p.Bob, -.8f, 1, .4f, -.8f, 1, .4f },
        { p => ref p.Lean, 0 },
        { p => ref p.Tilt, t => .2f * Wave(t + .04f) },
        { p => ref p.Flare, 0, .3f, .1f, 0, .3f, .1f },
    };

    /// <summary>Drops heavily on one leg and drags the other after it.</summary>
    public static readonly Motion Lurch = new(Walk)
    {
        { p => ref p.Bob, -2.8f, -1.8f, 0, -.5f, .6f, -.4f },
        { p => ref p.Lean, .3f, .22f, .05f, 0, 0, .15f },
        { p => ref p.Tilt, .14f, .1f, 0, -.06f, -.06f, .04f },
    };

    /// <summary>Hurries in small steps, and only the hem shows it.</summary>
    public static readonly Motion Glide = new(Walk)
    {
        { p => ref p.Stride, .8f },
        { p => ref p.Bob, t => .6f * Wave(t) - .4f },
        { p => ref p.Lean, .2f },
        { p => ref p.ArmLeft, t => -.6f + .15f * Wave(t) },
    };

    /// <summary>Climbs out of the floor, hands first.</summary>
    public static readonly Motion Rise = new("Rise", 140, 140, 140, 140, 120, 100)
    {
        { p => ref p.Sunk, 1, .8f, .55f, .3f, .08f, 0 },
        { p => ref p.ArmLeft, 2.9f, 2.6f, 1.4f, .8f, .4f, .1f },
        { p => ref p.ArmRight, 2.4f, 2.8f, 1.8f, 1, .5f, .3f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .3f, .5f, .7f, .6f, .4f, .2f },
        { p => ref p.Tool, -1.4f, -1.2f, -.6f, -.2f },
        { p => ref p.Rear, 1, 1, .5f, 0 },
        { p => ref p.Crouch, 0, 0, 0, .1f, .25f, .1f },
    };
}
