namespace Forge;

/// <summary>How a body stands in one frame: angles in radians, distances in pixels. Limbs swing forward with positive angles.</summary>
public sealed partial class Pose
{
    /// <summary>The motion this frame belongs to, the frame's number and how far the motion has come, 0 to 1.</summary>
    public string Motion = "Idle";
    public int Frame;
    public float Time;

    /// <summary>The whole body: up, forward, falling on its back (1.57 lies), turning over forward.</summary>
    public float Bob, Push, Fall, Spin;

    /// <summary>The trunk: forward, about the spine, to the side; the head: down, aside.</summary>
    public float Lean, Twist, Tilt, Nod, Look;

    public float LegLeft, LegRight, KneeLeft, KneeRight;
    public float ArmLeft, ArmRight, ElbowLeft = .35f, ElbowRight = .35f, SpreadLeft = .18f, SpreadRight = .18f;

    /// <summary>How far the held thing points up (negative) or down, whatever the arm does.</summary>
    public float Tool;

    /// <summary>0 to 1: mouth open; walking, for bodies that place their feet themselves.</summary>
    public float Jaw, Stride;

    /// <summary>Both run from 0 to 1: the progress of an attack's wind-up, and the progress of the death.</summary>
    public float Charge, Limp;

    public bool IsShooting => Motion is "Shoot" or "Spit" or "Cast";

    /// <summary>Returns the pose with left and right swapped.</summary>
    public Pose Mirrored()
    {
        var other = (Pose)MemberwiseClone();
        other.Twist = -Twist;
        other.Tilt = -Tilt;
        other.Look = -Look;
        other.LegLeft = LegRight;
        other.LegRight = LegLeft;
        other.KneeLeft = KneeRight;
        other.KneeRight = KneeLeft;
        other.ArmLeft = ArmRight;
        other.ArmRight = ArmLeft;
        other.ElbowLeft = ElbowRight;
        other.ElbowRight = ElbowLeft;
        other.SpreadLeft = SpreadRight;
        other.SpreadRight = SpreadLeft;
        return other;
    }

    /// <summary>Returns a wave that completes one cycle as <paramref name="time"/> runs from 0 to 1.</summary>
    public static float Wave(float time) => MathF.Sin(time * MathF.Tau);
}
