namespace Forge;

/// <summary>How the right arm carries a thing at rest and on the move, in the angles of a <see cref="Pose"/>.</summary>
public sealed record Carry(float Arm, float Elbow, float Tool, float Spread = .2f)
{
    public static readonly Carry
        Forward = new(.3f, .7f, -.15f),
        AtArmsLength = new(.75f, .1f, .35f),
        AtHip = new(.1f, 1, -.12f, Spread: -.2f),
        Upright = new(.6f, .9f, -1.5f, Spread: .35f);

    /// <summary>The same motion with the thing carried; it nods a little with each step.</summary>
    public Motion In(Motion motion) => new(motion)
    {
        { p => ref p.ArmRight, t => Arm + .08f * Pose.Wave(t) },
        { p => ref p.ElbowRight, Elbow },
        { p => ref p.SpreadRight, Spread },
        { p => ref p.Tool, t => Tool + .05f * Pose.Wave(t - .2f) },
    };

    /// <summary>The same motion with the thing flung up by its first frame.</summary>
    public Motion Jolted(Motion motion) => new(In(motion))
    {
        { p => ref p.ArmRight, Arm + .35f, Arm + .1f },
        { p => ref p.SpreadRight, Spread + .25f, Spread },
        { p => ref p.Tool, Tool - .45f, Tool + .1f },
    };
}
