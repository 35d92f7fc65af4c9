using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The marsh itself: three arms of bound reed. They wait behind Castro, close on him when he is found out, and hold him when he is dead.</summary>
internal sealed class MarshArms() : Family(Page.Scene)
{
    private const int Stalks = 4, Fingers = 5;

    /// <summary>The pose's tool is the arms' length, and its jaw how far they have closed.</summary>
    public static readonly Motion
        Sprout = new("Sprout", 900, 160, 160, 160, 160, 160) { { p => ref p.Tool, .05f, .2f, .35f, .5f, .6f }, { p => ref p.Jaw, 0, 0, 0, .2f, .4f, .6f } },
        Rock = new("Rock", 320, 320, 320, 320) { { p => ref p.Tool, .6f }, { p => ref p.Jaw, .6f, .68f, .72f, .64f } };

    private static readonly Motion
        Sway = new("Idle", 240, 240, 240, 240, 240, 240) { { p => ref p.Tool, 1 }, { p => ref p.Jaw, t => .1f + .08f * Pose.Wave(t) } },
        Close = new Motion("Cast", 160, 160, 500, 70, 500, 180, 180)
        {
            { p => ref p.Tool, 1.1f, 1.25f, 1.35f, 1.1f, 1, 1, 1 }, { p => ref p.Jaw, 0, -.2f, -.35f, .7f, 1, .6f, .25f },
        }.KeyAt(4);

    public override void Fill(Sketchbook book)
    {
        var actor = new Actor(book, "Figures/Marsh", pose => Arms(pose, spread: 30));
        ClipData rest = actor.Clip(Sway, yaw: 0), cast = actor.Clip(Close, yaw: 0);
        rest.loop = true;
        cast.frames[Close.Key].events.Add("Burst");
        cast.frames[^1].endEvents.Add("FinishTeleporting");
        book.Look("Figures/Marsh", new()
        {
            rows = { new() { kind = ParameterKind.Trigger, parameter = "Cast", clip = "Cast", next = "Idle" }, new() { clip = "Idle" } },
            clips = { ["Cast"] = cast, ["Idle"] = rest },
        });
    }

    public static Model Wreath(Pose pose) => Arms(pose, spread: 22, isRing: true);

    private static Model Arms(Pose p, float spread, bool isRing = false)
    {
        var m = new Model();
        Arm(m, p, new(-spread, 0, 4), inwards: 1, height: 50);
        Arm(m, p, new(spread, 0, 4), inwards: -1, height: 44);
        if (!isRing) Arm(m, p, new(6, 0, -14), inwards: -.3f, height: 58);
        return m;
    }

    private static void Arm(Model m, Pose p, Vector3 root, float inwards, float height)
    {
        float length = height * p.Tool;
        var elbow = root + new Vector3(-inwards * (5 - p.Jaw * 3), length * .48f, 0);
        var wrist = root + new Vector3(inwards * p.Jaw * 17, length * (1 - MathF.Max(0, p.Jaw) * .22f), 2);
        m.Ball("green", root, new Vector3(7, 2.4f, 5), -.25f).Textured(.3f);
        m.Spikes("green", root - Vector3.UnitX * 6, root + Vector3.UnitX * 6, 4, new(-inwards * 3, 12, 3), .8f);
        for (int i = 0; i < Stalks; i++)
        {
            var aside = new Vector3(i - 1.5f, 0, i % 2 * 2);
            m.Rod(i == 1 ? "green" : "gold", 1.4f, 1, -.25f + i % 2 * .15f, root + aside * 2.2f, elbow + aside * 1.3f, wrist + aside * .8f);
        }
        foreach (var band in new[] { elbow, wrist }) m.Ball("green", band + Vector3.UnitZ, new Vector3(3.8f, 1.5f, 3.4f), .05f);
        m.Bone(wrist, 0, 0, -inwards * (.3f + p.Jaw * 1.3f), () =>
        {
            for (int i = 0; i < Fingers; i++)
            {
                float fan = (i - 2) * (.5f - p.Jaw * .2f), reach = (15 - Math.Abs(i - 2) * 2) * MathF.Min(1, p.Tool + .2f);
                var way = new Vector3(MathF.Sin(fan), MathF.Cos(fan), 0) * reach;
                m.Limb("gold", Vector3.Zero, way * .65f, .9f, .6f, -.05f);
                m.Limb("wood", way * .65f, way, 1.3f, 1.1f, .1f);
            }
        });
    }
}
