namespace Forge;

/// <summary>The ways in which bipeds die. Each lasts as long as the shared death.</summary>
public static class Deaths
{
    public static readonly Motion OnBack = new("Die", 90, 90, 90, 90, 90, 90)
    {
        { p => ref p.Limp, .05f, .2f, .4f, .6f, .8f, 1 },
        { p => ref p.Fall, 0, .25f, .7f, 1.25f, 1.55f },
        { p => ref p.Lean, -.4f, -.3f, -.1f, .2f, 0 },
        { p => ref p.Crouch, 0, .15f, .2f, .1f, .05f },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .9f, 1.4f, 1.2f, .6f, 0 },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .4f, .4f, .2f, 0 },
        { p => ref p.SpreadLeft, .6f, .9f, 1.1f, 1 },
        { p => ref p.SpreadRight, .6f, .9f, 1.5f, 2.1f },
        { p => ref p.Straddle, 0, 0, .2f, .5f },
        { p => ref p.Tool, -.5f, -.9f },
        { p => ref p.Jaw, 1, 1, 0 },
    };

    /// <summary>The knees give way, then it pitches forward.</summary>
    public static readonly Motion OnFace = new(OnBack)
    {
        { p => ref p.Fall, 0, 0, -.2f, -.9f, -1.55f },
        { p => ref p.Lean, -.5f, -.3f, .2f, .2f, 0 },
        { p => ref p.Crouch, 0, .3f, .45f, .3f, .03f },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .9f, .4f, .2f, .6f, 0 },
        { p => ref p.SpreadRight, .6f, .6f, .9f, 1.6f, 2.5f },
    };

    /// <summary>Sits down hard and slumps over its own lap.</summary>
    public static readonly Motion Sit = new(OnBack)
    {
        { p => ref p.Fall, 0 },
        { p => ref p.Crouch, 0, .2f, .7f, 1, 1.1f, 1.2f },
        { p => ref p.Lean, -.3f, -.4f, -.35f, -.1f, .5f, 1.05f },
        { p => ref p.Nod, -.3f, -.3f, 0, .2f, .6f },
        { p => ref p.Push, -1, -2, -4, -5 },
        { p => ref p.LegLeft, p => ref p.LegRight, 0, .4f, 1, 1.5f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .6f, .9f, .9f, .6f },
    };

    /// <summary>Nobody was in the clothes: they sink into a heap.</summary>
    public static readonly Motion Empty = new(OnBack)
    {
        { p => ref p.Fall, 0 },
        { p => ref p.Empty, 0, .05f, .3f, .6f, 1 },
        { p => ref p.Crouch, -.1f, 0, .3f, .65f, .9f, 1 },
        { p => ref p.Flare, .5f, 1, .8f, .5f, .2f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .9f, 1.5f, 1.9f, 1.7f, 1.4f },
    };
}
