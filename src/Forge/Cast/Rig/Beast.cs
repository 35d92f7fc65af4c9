using System.Numerics;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>
/// A starved body on four legs. The pose's lean turns the trunk about the hips, so a negative one rears; its right leg stretches the forelegs out,
/// its tool is the height of a leap in pixels, and its fall rolls the beast over. Its right knee folds the forelegs, its left one makes all four stiff.
/// </summary>
public sealed class Beast : BodyPlan
{
    public static readonly Motion
        Pant = new("Idle", 180, 180, 180, 180) { { p => ref p.Bob, 0, 0, -.5f, -.8f }, { p => ref p.Nod, 0, .05f, .12f, .05f } },
        Trot = new("Move", 45, 45, 45, 45, 45, 45)
        {
            { p => ref p.Stride, 1 },
            { p => ref p.Bob, -.8f, .6f, 0, -.8f, .6f, 0 },
            { p => ref p.Lean, t => .04f + .05f * Wave(t + .04f) },
            { p => ref p.Nod, t => .1f * Wave(t + .3f) },
        },
        Scamper = new(Trot, "Move", 30, 30, 30, 30, 30, 30) { { p => ref p.Bob, -1, .8f, .4f, -1, .8f, .4f } },
        Charge = new(Trot, "Charge", 35, 35, 35, 35, 35, 35) { { p => ref p.Lean, .14f }, { p => ref p.Nod, .45f }, { p => ref p.Jaw, .6f } },
        Snap = new("Snap", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Lean, -.5f, -1.05f, .12f, .1f, 0 },
            { p => ref p.Nod, .2f, .35f, .1f, .1f, 0 },
            { p => ref p.Bob, -.5f, -1, -1, -1, 0 },
            { p => ref p.Push, -1, -1.5f, 7, 5, 2 },
            { p => ref p.LegRight, .4f, .9f, .6f, .2f, 0 },
            { p => ref p.Jaw, .5f, 1, 1, .3f, 0 },
        },
        Leap = new Motion("Leap", 50, 90, 90, 80, 130)
        {
            { p => ref p.Bob, -2, 0, 0, -2, -1 },
            { p => ref p.Tool, 0, 7, 9, 0 },
            { p => ref p.Lean, .1f, -.45f, -.05f, .2f, .05f },
            { p => ref p.LegRight, 0, .7f, 1, .3f, 0 },
            { p => ref p.Push, -2, 0, 2, 5, 2 },
            { p => ref p.Jaw, .5f, 1, 1, 0 },
        }.KeyAt(3),
        Spit = new("Spit", 50, 50, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Lean, -.2f, -.4f, .08f, 0 },
            { p => ref p.Nod, -.2f, -.4f, .4f, .15f },
            { p => ref p.Push, -1, -2, 3, 1 },
            { p => ref p.Jaw, .5f, 1, 1, .3f },
        },
        Bristle = new("Rage", 100, 110, 90, 110, 90, 100)
        {
            { p => ref p.Bob, 0, 1.5f, 1, 1.5f, 1, 0 },
            { p => ref p.Lean, .1f, .25f, .2f, .25f, .2f, .1f },
            { p => ref p.Nod, -.1f, -.6f, -.3f, -.6f, -.3f, 0 },
            { p => ref p.Jaw, 0, 1, .6f, 1, .6f, 0 },
        },
        Flinch = new("Hit", 60, 60)
        {
            { p => ref p.Push, -5, -3 },
            { p => ref p.Lean, -.3f, .1f },
            { p => ref p.Nod, -.4f, .45f },
            { p => ref p.Bob, .5f, -2 },
            { p => ref p.Jaw, 1 },
        },
        RollOver = new("Die", 90, 90, 90, 90, 90, 90)
        {
            { p => ref p.Limp, 0, .2f, .4f, .6f, .8f, 1 },
            { p => ref p.Lean, -.6f, -.4f, -.1f, 0 },
            { p => ref p.Fall, 0, .3f, .9f, 1.7f, 2.1f, 2 },
            { p => ref p.Jaw, 1, 1, .6f },
        };

    /// <summary>
    /// How tall ones die: the forelegs give way, it rolls over its side, and ends on its back with its legs in the air. Its spin throws off what it carries.
    /// </summary>
    public static readonly Motion Collapse = new("Die", 110, 120, 110, 80, 60, 100, 90, 230)
    {
        { p => ref p.Limp, .01f, .02f, .03f, .15f, .25f, .5f, .8f, 1 },
        { p => ref p.Lean, -.45f, .3f, .5f, .35f, .15f, .1f, 0 },
        { p => ref p.Bob, 0, -1, -3, -7, -13, -4, 0 },
        { p => ref p.Nod, -.3f, .3f, .6f, .4f, .2f, .1f, 0 },
        { p => ref p.LegRight, .5f, 0 },
        { p => ref p.KneeRight, 0, .6f, 1, .5f, 0 },
        { p => ref p.KneeLeft, 0, 0, 0, .5f, .95f, 1 },
        { p => ref p.Fall, 0, 0, .15f, .8f, 1.6f, 2.45f, 2.9f, 2.75f },
        { p => ref p.Spin, 0, .15f, .4f, .65f, .75f, .85f, 1 },
        { p => ref p.Jaw, 1, 1, .6f, .3f },
        { p => ref p.Flare, 1, 1, .6f, .3f, .1f, 0 },
    };

    /// <summary>Small ones scamper, or their feet would slide over the floor.</summary>
    public Motion Gait = Trot;

    public string Ramp = "ghoul";
    public string? Paws;

    /// <summary>In pixels: from hips to shoulders, the height of the hips, how far the feet stand out sideways, how high the back is arched.</summary>
    public float Length = 10, Height = 6, Sprawl = 3, Hoop = 1;

    /// <summary>Radii in pixels. A chest of 0 leaves the ribcage to <see cref="OnBody"/>.</summary>
    public float Chest = 3.4f, Waist = 1.8f, Haunch = 3, Thick = 1;
    public float Lit;

    /// <summary>From the shoulders to the head.</summary>
    public Vector3 Neck = new(0, 1, 5);

    /// <summary>Its length and radius in pixels, and how far it curls upwards in radians.</summary>
    public float Tail = 12, TailThick = 1.5f, TailCurl = .8f;
    public string? TailRamp;

    /// <summary>Draws from the floor below its middle, unmoved by a fall: what it has thrown off.</summary>
    public Action<Model, Pose>? OnFloor;

    /// <summary>Draw from the end of the neck, from the hips, and from the tip of the tail.</summary>
    public Action<Model, Pose>? OnNeck, OnBody, OnTail;

    public override float Yaw => Facing.Long;

    public override EnemyClip[] Clips => [EnemyClip.Attack.For("Jump", Leap), .. Plays(Pant, Gait, Snap, Spit, Bristle, Flinch, RollOver)];

    public override Model Build(Pose pose)
    {
        var model = new Model();
        float height = float.Lerp(Height + pose.Bob, Haunch, pose.Limp);
        model.Bone(new(0, height + pose.Tool, pose.Push - Length / 2), 0, 0, -pose.Fall, () =>
        {
            var shoulders = new Vector3(0, -MathF.Sin(pose.Lean), MathF.Cos(pose.Lean)) * Length;
            foreach (int side in Sides)
            {
                DrawLeg(model, pose, Vector3.Zero, side, end: -1);
                DrawLeg(model, pose, shoulders, side, end: 1);
            }
            model.Bone(Vector3.Zero, pose.Lean, 0, 0, () => DrawTrunk(model, pose));
            var tip = model.Tentacle(TailRamp ?? Ramp, new(0, .5f, -Haunch * .7f), MathF.PI, -.1f, Tail, TailThick,
                TailCurl * (1 - pose.Limp), pose.Time, sway: .7f, lit: Lit, floor: -height);
            model.Bone(tip, 0, 0, 0, () => OnTail?.Invoke(model, pose));
        });
        OnFloor?.Invoke(model, pose);
        return model;
    }

    private void DrawTrunk(Model model, Pose pose)
    {
        Vector3 shoulders = new(0, 0, Length), neck = Vector3.Lerp(Neck, new(0, 0, Neck.Length()), pose.KneeLeft);
        model.Blend(Waist, () =>
        {
            var back = new Vector3(0, Hoop, Length * .35f);
            model.Ball(Ramp, Vector3.Zero, new Vector3(.85f, 1, 1.1f) * Haunch, Lit).Wet();
            model.Limb(Ramp, Vector3.Zero, back, Waist, Waist, Lit).Wet();
            model.Limb(Ramp, back, shoulders, Waist, Waist, Lit).Wet();
            if (Chest > 0) model.Ball(Ramp, shoulders * .85f, new Vector3(.85f, 1, 1.25f) * Chest, Lit).Wet();
            model.Limb(Ramp, shoulders, shoulders + neck, Waist * 1.1f, Waist * .8f, Lit).Wet();
        });
        OnBody?.Invoke(model, pose);
        model.Bone(shoulders + neck, pose.Nod - pose.Lean * .3f, 0, pose.Fall * .7f, () => OnNeck?.Invoke(model, pose));
    }

    /// <summary>Feet stand on the floor as long as they can reach it. Elbows point back and knees forward.</summary>
    private void DrawLeg(Model model, Pose pose, Vector3 from, int side, int end)
    {
        var root = from + Vector3.UnitX * side * Haunch * .6f;
        var step = pose.Step(side * end > 0 ? 0 : .5f, reach: Height * .5f + 1.5f, lift: Height * .35f);
        float floor = Thick * .6f - Height - pose.Bob, behind = end < 0 ? -pose.Push * .6f - pose.Tool * .5f : 0;
        var foot = new Vector3(side * Sprawl, MathF.Max(floor, root.Y - Height), root.Z + behind + side * end * .8f) + step;
        if (end > 0) foot += new Vector3(0, .7f + side * .2f, .9f) * Height * pose.LegRight;
        var knee = (root + foot) / 2 + new Vector3(side * Sprawl * .3f, Sprawl * .3f, -end * Height * .4f);
        if (end > 0 && pose.KneeRight > 0)
        {
            knee = Vector3.Lerp(knee, new(side * Sprawl, floor + Thick, root.Z + Height * .2f), pose.KneeRight);
            foot = Vector3.Lerp(foot, new(side * Sprawl, floor + Thick * .5f, root.Z - Height * .35f), pose.KneeRight);
        }
        if (pose.KneeLeft > 0)
        {
            var stiff = root + new Vector3(side * .1f, -1.1f, .12f + end * .16f + side * .1f) * Height;
            foot = Vector3.Lerp(foot, stiff, pose.KneeLeft);
            knee = Vector3.Lerp(knee, (root + stiff) / 2, pose.KneeLeft);
        }
        float lit = Lit - (side > 0 ? .15f : -.05f);
        model.Rod(Ramp, Thick * (end < 0 ? 1.7f : 1.3f), Thick * .65f, lit, root, knee, foot);
        model.Limb(Paws ?? Ramp, foot, foot + new Vector3(0, -.2f, Thick * 2.4f), Thick * .85f, Thick * .5f, lit + .15f);
    }
}
