namespace Forge;

/// <summary>What only heroes who shoot do. The weapon stays at one place until the shot has left, standing and walking: there its muzzle is.</summary>
public static class HeroMotions
{
    private const float Level = 1.5f, Turned = -.3f;                // the arm that aims, and the trunk behind it

    /// <summary>Aims, fires, and only then gives way to the kick.</summary>
    public static readonly Motion Fire = new("Fire", 40, 60, 30, 50, 70)
    {
        { p => ref p.ArmRight, 1.25f, Level, Level, 1.95f, 1.6f },
        { p => ref p.ElbowRight, .2f, 0, 0, .25f, 0 },
        { p => ref p.SpreadRight, .05f },
        { p => ref p.Twist, -.2f, Turned, Turned, -.2f, Turned },
        { p => ref p.Lean, 0, .05f, 0, -.12f, 0 },
        { p => ref p.Push, 0, 0, 0, -1, 0 },
        { p => ref p.Tool, .1f, 0, 0, -.5f, -.1f },
    };

    /// <summary>Walks with the weapon held out.</summary>
    public static readonly Motion Advance = new(Motions.Move, "Advance")
    {
        { p => ref p.ArmRight, Level },
        { p => ref p.ElbowRight, .1f },
        { p => ref p.SpreadRight, .05f },
        { p => ref p.Twist, Turned },
        { p => ref p.Lean, .1f },
    };
}
