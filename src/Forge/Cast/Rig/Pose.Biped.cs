namespace Forge;

/// <summary>The joints that bipeds add. All are shares from 0 to 1, so one motion fits every size.</summary>
public sealed partial class Pose
{
    /// <summary>The hips sink by this share of the legs; the back straightens from its hunch; the feet part.</summary>
    public float Crouch, Rear, Straddle;

    /// <summary>The hem flies out; the left hand leaves the tool; the clothes have nobody in them.</summary>
    public float Flare, Loose, Empty;

    /// <summary>How far the held thing is turned about the upright, in radians: half a turn points it behind the body.</summary>
    public float Swing;

    /// <summary>The share of the body that is below the floor, and cut off there. A body in the air has less than 0.</summary>
    public float Sunk;
}
