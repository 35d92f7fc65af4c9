using System.Numerics;

namespace Forge;

/// <summary>Where the joints of a biped are in one pose. Arms and tool take their angles from the floor, so a stance never spoils a motion.</summary>
internal sealed class Bones
{
    private const float AnkleHeight = 1.5f;                         // pixels
    private const float KickedBack = .35f;                          // share of a lifted foot's height, seen from behind
    private const float Tucked = 1.7f;                              // radians: in a roll away from the viewer the face would be seen upside down
    private const float Sooner = .9f;                               // radians by which the body comes up sooner in such a roll, or the head would hide it
    private readonly Biped body;
    private readonly Pose pose;
    private readonly Staging staging;

    /// <summary>Turns the whole body in a fall or a roll. All other places lie within it.</summary>
    public readonly Matrix4x4 Root;
    public readonly Matrix4x4 Trunk, Head, Tool;
    public readonly Vector3 Hips, Collar;

    public Bones(Biped body, Pose pose, Staging staging)
    {
        this.body = body;
        this.pose = pose;
        this.staging = staging;
        float alive = 1 - pose.Limp, bend = pose.Lean + body.Hunch * alive * (1 - pose.Rear);
        Hips = new(0, AnkleHeight + body.Leg * (1 - body.Crouch - pose.Crouch) + pose.Bob, pose.Push);
        Root = pose.Spin > 0 ? Rolling() : Falling();
        Trunk = Matrix4x4.CreateScale(1, 1 - pose.Empty * .75f, 1) * Turned(Hips, pose.Twist, bend, pose.Tilt);
        Collar = Vector3.Transform(new(0, body.Torso, 0), Trunk);
        var skull = Collar + new Vector3(0, MathF.Cos(bend * 1.2f), MathF.Sin(bend * 1.2f)) * (body.Neck + body.Head * .7f) * (1 - pose.Empty);
        float tuck = staging == Staging.Up ? Tucked * (1 - MathF.Cos(Rolled)) / 2 : 0;
        Head = Turned(skull, pose.Look + staging.Face, pose.Nod + pose.Lean * .4f - .12f + tuck, body.Askew + pose.Tilt);
        Tool = Turned(Hand(1), staging.ToolYaw + pose.Swing, pose.Tool + staging.ToolPitch * MathF.Max(0, MathF.Cos(pose.Tool * 1.5f)), 0);
    }

    public Vector3 Hip(int side) => Hips + Vector3.UnitX * side * body.Belly * .55f;

    public Vector3 Knee(int side) => Joint(Hip(side), Ankle(side), body.Leg, new(IsFromBehind ? 0 : side * .25f, .1f, body.Hocks ? -1 : 1));

    public Vector3 Ankle(int side)
    {
        float swing = side < 0 ? pose.LegLeft - pose.KneeLeft / 2 : pose.LegRight - pose.KneeRight / 2;
        float ahead = (side * body.Ahead + MathF.Sin(swing) * body.Leg * .8f) * MathF.Max(0, 1 - pose.Stride);
        var step = pose.Step(side > 0 ? .04f : .54f, reach: body.Leg * .5f, lift: body.Leg * .3f);
        float apart = body.Apart * (1 + pose.Straddle) * (IsFromBehind ? 1.1f : pose.Stride > 0 ? .75f : 1);
        if (IsFromBehind) (ahead, step.Z) = (ahead * .2f, step.Z * .25f - step.Y * KickedBack);
        return new Vector3(side * apart, AnkleHeight, ahead + pose.Push * .6f) + step;
    }

    /// <summary>It stands upright with its back to the viewer. A hem would then hide the feet, so they step wider and closer to him.</summary>
    public bool IsFromBehind => staging == Staging.Up && pose.Spin == 0 && body.Hem != null;

    /// <summary>How steeply a lifted foot hangs.</summary>
    public float Heel(int side) => (Ankle(side).Y - AnkleHeight) / body.Leg * 2;

    public Vector3 Shoulder(int side) => Vector3.Transform(new(side * body.Chest, body.Torso - 1.8f - (side < 0 ? body.Droop : 0), 0), Trunk);

    public Vector3 Elbow(int side) => Grips(side)
        ? Joint(Shoulder(side), Hand(side), body.Arm, new(-.4f, -1, -.3f))
        : AboveFloor(Shoulder(side) + Along(side, 0));

    public Vector3 Hand(int side) => Grips(side)
        ? Vector3.Transform(body.Holds!.Grip!.Value, Tool)
        : AboveFloor(Elbow(side) + Along(side, side < 0 ? pose.ElbowLeft : pose.ElbowRight));

    private bool Grips(int side) => side < 0 && body.Holds?.Grip != null && pose.Limp == 0 && pose.Loose == 0;

    /// <summary>Half an arm, as a vector.</summary>
    private Vector3 Along(int side, float elbow)
    {
        float swing = (side < 0 ? pose.ArmLeft : pose.ArmRight) + elbow;
        float spread = side < 0 ? pose.SpreadLeft : pose.SpreadRight + staging.Spread;
        return new Vector3(side * MathF.Sin(spread), -MathF.Cos(spread) * MathF.Cos(swing), MathF.Cos(spread) * MathF.Sin(swing)) * body.Arm / 2;
    }

    /// <summary>It topples about its feet and ends with its middle where it stood.</summary>
    private Matrix4x4 Falling()
    {
        float lying = MathF.Sin(pose.Fall);
        var place = new Vector3(0, MathF.Abs(lying) * body.Belly * .6f - pose.Sunk * (body.Leg + body.Torso + body.Head * 2), lying * body.Leg * .8f);
        return Turned(place, 0, -pose.Fall, 0) * Matrix4x4.CreateRotationY(staging.ToolYaw * .7f * MathF.Abs(lying));
    }

    private float Rolled => pose.Spin + (staging == Staging.Up ? Sooner * MathF.Max(0, -MathF.Sin(pose.Spin)) : 0);

    private Matrix4x4 Rolling() =>
        Matrix4x4.CreateTranslation(-Hips - new Vector3(0, 1.5f, body.Torso * .4f)) * Turned(new(0, body.Torso * .9f, 0), 0, Rolled, 0);

    private static Vector3 AboveFloor(Vector3 at) => at with { Y = MathF.Max(at.Y, AnkleHeight) };

    private static Matrix4x4 Turned(Vector3 at, float yaw, float pitch, float roll) =>
        Matrix4x4.CreateFromYawPitchRoll(yaw, pitch, roll) * Matrix4x4.CreateTranslation(at);

    /// <summary>The knee or elbow of a limb whose two ends are given. A limb that is too short is stretched.</summary>
    private static Vector3 Joint(Vector3 from, Vector3 to, float length, Vector3 towards)
    {
        var along = Vector3.Normalize(to - from);
        var across = Vector3.Normalize(towards - along * Vector3.Dot(towards, along));
        return AboveFloor((from + to) / 2 + across * MathF.Sqrt(MathF.Max(0, length * length - Vector3.DistanceSquared(from, to))) / 2);
    }
}
