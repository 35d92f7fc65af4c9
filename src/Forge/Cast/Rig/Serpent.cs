using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>
/// A tail that winds over the floor, and a front that stands up from it. It is built flat to the viewer, with x forward.
/// The pose's bob stretches the front by pixels, its lean tips it forward, and its tool raises the pale thing it strikes with.
/// </summary>
public sealed class Serpent : BodyPlan
{
    public static readonly Motion
        Weave = new("Idle", 180, 180, 180, 180) { { p => ref p.Lean, 0, .04f, 0, -.04f }, { p => ref p.Bob, 0, 0, -.6f, -1 } },
        Slither = new("Move", 65, 65, 65, 65, 65, 65)
        {
            { p => ref p.Stride, 1 },
            { p => ref p.Lean, t => .14f + .1f * Wave(t + .04f) },
            { p => ref p.Bob, t => Wave(t + .3f) - 1 },
        },
        Strike = new("Strike", 90, 140, 50, 70, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Bob, 4, 9, 3, 1, 0 },
            { p => ref p.Lean, -.15f, -.3f, .75f, .65f, .2f },
            { p => ref p.Push, -1, -1, 3, 3, 1 },
            { p => ref p.Tool, .6f, 1, 0, -.1f, 0 },
            { p => ref p.Jaw, .5f, 1, 1, .3f, 0 },
        },
        Spit = new("Spit", 50, 50, 60, 90)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Bob, 3, 6, 2, 0 },
            { p => ref p.Lean, -.08f, -.16f, .22f, .08f },
            { p => ref p.Jaw, .5f, 1, 1, .3f },
        },
        Hiss = new("Rage", 100, 110, 90, 110, 90, 100)
        {
            { p => ref p.Lean, .1f, .3f, .1f, .3f, .1f, 0 },
            { p => ref p.Bob, -1, -3, 1, -3, 1, 0 },
            { p => ref p.Jaw, 0, 1, .7f, 1, .7f, 0 },
        },
        Flinch = new("Hit", 60, 60) { { p => ref p.Lean, -.6f, .1f }, { p => ref p.Push, -3, -2 }, { p => ref p.Bob, 2, -6 }, { p => ref p.Jaw, 1 } },
        Slacken = new("Die", 90, 90, 90, 90, 90, 90)
        {
            { p => ref p.Limp, 0, .2f, .4f, .6f, .8f, 1 },
            { p => ref p.Bob, 5, 3, 0 },
            { p => ref p.Lean, -.3f, -.1f, .4f, .9f, 1.45f, 1.4f },
            { p => ref p.Push, 0, 0, -1, -2, -4 },
            { p => ref p.Jaw, 1, 1, .6f },
        };

    private static readonly float[] Spines = [.08f, .16f, .82f, .89f, .96f];

    public string Ramp = "green";
    public float Lit;

    /// <summary>In pixels: the length of the tail on the floor, and the greatest radius.</summary>
    public float Tail = 18, Thick = 3;

    /// <summary>Spines stand on its tail and its nape, and lean backwards.</summary>
    public bool Spined = true;

    /// <summary>The points of the front, from the floor to the head.</summary>
    public required Vector3[] Front;

    /// <summary>A factor on the head's size.</summary>
    public float Head = 1;

    /// <summary>Draws what it wears along its whole line, from the tip of the tail to the head.</summary>
    public Action<Model, Pose, Curve>? OnLine;

    /// <summary>Draws a rigid thing that stands on the floor and tips with the front.</summary>
    public Action<Model, Pose>? Carries;

    /// <summary>Draws from the head, with x along the snout.</summary>
    public Action<Model, Pose>? OnHead;

    public override float Yaw => 0;

    public override EnemyClip[] Clips => Plays(Weave, Slither, Strike, Spit, Hiss, Flinch, Slacken);

    public override Model Build(Pose pose)
    {
        var model = new Model();
        var tipping = Matrix4x4.CreateRotationZ(-pose.Lean) * Matrix4x4.CreateTranslation(pose.Push, 0, 0);
        var line = new Curve([.. TailPoints(pose), .. Front.Select(point => Placed(point, pose, tipping))]);
        line.Draw(model, Ramp, Lit, .5f, Thick * .75f, Thick, Thick * .9f, Thick * .75f, 1.5f * Head);
        if (Spined) DrawRidge(model, line);
        OnLine?.Invoke(model, pose, line);
        model.Bone(tipping, () => Carries?.Invoke(model, pose));
        model.Bone(line.End, 0, -.15f, pose.Charge * .3f - .2f - pose.Lean * .2f * (1 - pose.Limp), () => DrawHead(model, pose));
        return model;
    }

    private IEnumerable<Vector3> TailPoints(Pose pose)
    {
        const int bends = 4;
        for (int i = bends; i > 0; i--)
        {
            float share = i / (float)bends, wave = Wave(pose.Time * pose.Stride + share * 1.1f);
            float raised = i == bends ? (4 + Wave(pose.Time)) * (1 - pose.Limp) : MathF.Max(0, -wave) * (1 - pose.Limp);
            yield return new(-Tail * share + pose.Push * .5f, Thick * (1 - share * .5f) + raised, wave * 3);
        }
    }

    private void DrawRidge(Model model, Curve line)
    {
        foreach (float share in Spines)
            line.Thread(model, share, () => model.Limb(Ramp, Vector3.Zero, new(-Thick - 3, -2.5f, 0), Thick * .45f, .3f, Lit - .05f));
    }

    private Vector3 Placed(Vector3 point, Pose pose, Matrix4x4 tipping)
    {
        float share = point.Y / Front[^1].Y;
        var placed = Vector3.Transform(point + Vector3.UnitY * pose.Bob * share * share, tipping);
        return placed with { Y = MathF.Max(placed.Y, Thick * .8f), Z = placed.Z - pose.Limp * share * 4 };
    }

    /// <summary>A bare flat skull with a spark in its socket. The jaw drops far, and only then do the fangs show.</summary>
    private void DrawHead(Model model, Pose pose)
    {
        model.Bone(Vector3.Zero, -.25f, 0, 0, () => model.Blend(1, () =>
        {
            model.Ball("bone", new(1.2f * Head, .5f, 0), new Vector3(3, 1.9f, 2) * Head, .1f);
            model.Limb("bone", new Vector3(3, .5f, 0) * Head, new Vector3(7.5f, -.2f, 0) * Head, 1.4f * Head, .75f * Head, .1f);
        }));
        model.Bone(new(-.5f, -1.4f * Head, 0), 0, 0, -.2f - pose.Jaw, () =>
        {
            model.Limb("red", new(0, .4f, 0), new(5 * Head, .4f, 0), 1.2f * Head, .6f, -.6f + pose.Jaw * .4f);
            if (pose.Jaw > 0) model.Rod("bone", .7f, .45f, 0, new(0, -1, .6f), new(6.5f * Head, -.6f, .6f), new(7 * Head, 1.4f, .6f));
        });
        model.Limb("bone", new Vector3(6, -.5f, .8f) * Head, new Vector3(5.4f, -3.6f - pose.Jaw * 1.5f, .8f) * Head, .65f, .45f, .4f);
        model.Mark(new Vector3(2.2f, .8f, 1.8f) * Head, "###.", ".#s#");
        OnHead?.Invoke(model, pose);
    }
}
