using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>An enamel boiler with a stovepipe and shovels for hands. It feeds itself, and its two gauges are its eyes.</summary>
internal sealed class Stoker() : Family(Page.Scene)
{
    private const float Radius = 11, Top = 25;                      // pixels of the boiler

    /// <summary>Leans back with its arms wide while the fire door opens.</summary>
    private static readonly Motion Blast = new(EnemyMotions.Shoot, "Spit")
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, -.3f, -.6f, -.6f, -.9f, -.3f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f, .9f, .9f, 1, .4f },
        { p => ref p.Twist, .1f, .25f }, { p => ref p.Lean, -.1f, -.22f, -.22f, -.35f, -.1f },
        { p => ref p.Bob, -1, -2.5f }, { p => ref p.Jaw, .6f, 1, 1, 1, .4f },
    };

    /// <summary>Lifts both shovels and drives them into the floor.</summary>
    private static readonly Motion Dig = new("Dig", 50, 50, 60, 90)
    {
        { p => ref p.Charge, .5f, 1, 0 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, 1.8f, 2.7f, .9f, .8f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f, .5f, .15f },
        { p => ref p.Lean, -.1f, -.2f, .45f, .35f }, { p => ref p.Bob, 0, 1.5f, -5, -3.5f },
    };

    private static readonly Motion Founder = new(Hulk.Kneel.Lasting(1300)) { { p => ref p.Lean, -.3f, -.15f, 0, -.4f, -1.1f, -1.45f } };

    public override void Fill(Sketchbook book) => book.AddEnemy("ConstructBig", new Hulk
    {
        Top = "green", Skin = "stone", Legs = "stone", Boots = "gold", Lit = -.06f,
        Shoulders = 13.5f, Thick = 2.6f, Leg = 12, Torso = 22, Arm = 19, Hunch = .05f, Trunk = false,
        OnBody = Boiler, InRight = (m, p) => Shovel(m, p, isRaised: true), InLeft = (m, p) => Shovel(m, p, isRaised: p.Motion == Dig.Name),
    }, attackSpeed: .38f, stain: "coat", own:
    [
        EnemyClip.Shoot.For("Ranged", Dig), EnemyClip.Shoot.For("AOE", Blast), EnemyClip.Die with { Motion = Founder },
    ]);

    private static void Boiler(Model m, Pose p)
    {
        m.Blend(1.5f, () =>
        {
            m.Cone("green", new(0, Top / 2 - 1, 0), Top / 2, Radius, Radius, lit: -.2f).Textured(.22f, .25f).Glossy(.25f);
            m.Ball("green", new(0, Top - 1, 0), new Vector3(Radius, 5, Radius), -.26f).Textured(.22f, .25f).Glossy(.25f);
        });
        foreach (float height in new[] { -.5f, 15.5f }) m.Ring("gold", new(0, height, 0), Radius, .9f, -.1f);
        m.Bone(Vector3.Zero, 0, -.2f, 0, () =>
        {
            FireDoor(m, p);
            Gauge(m, new(-4.2f, 21, Radius - 1), 3.2f, p.Charge > 0 ? ["..r", ".r.", "#.."] : ["...", "##.", "..."]);
            Gauge(m, new(4, 22, Radius - 1), 2.4f, p.Charge > 0 ? ["r.", ".#"] : ["..", "##"]);
        });
        m.Bone(new(-2, Top + 2, -3), p.Limp * .7f, 0, .08f + p.Limp * 1.2f, () => Pipe(m, p));
    }

    private static void FireDoor(Model m, Pose p)
    {
        m.Box("stone", new(0, 7.5f, Radius - 1.5f), new(6.4f, 5.6f, 2), 1, -.15f);
        m.Box("red", new(0, 7.5f, Radius), new(5.4f, 4.4f, .8f), 1, -.6f).Glowing(.9f);
        m.Ball("gold", new(0, 5.5f, Radius + .4f), new Vector3(4.4f, 2.6f + p.Jaw * 2 + Pose.Wave(p.Time) * .8f, .8f), -.6f).Glowing(.9f);
        m.Bone(new(0, 3, Radius + 1), p.Jaw * 1.7f, 0, 0, () =>
        {
            foreach (int side in Sides) m.Box("stone", new(side * 2.2f, 4.5f, 0), new(.6f, 4.6f, .3f), .2f, -.3f);
            m.Box("stone", new(0, 8.6f, 0), new(5.6f, 1, .6f), .3f, .1f);
        });
        m.Swell("red", p, new(1, 7.5f, Radius + 3), 4.4f);
    }

    private static void Gauge(Model m, Vector3 at, float radius, string[] needle)
    {
        m.Ring("gold", at, radius, .8f, 0, Dread.Along(Vector3.UnitZ));
        m.Ball("bone", at + Vector3.UnitZ * .5f, new Vector3(radius, radius, 1.2f), .35f);
        m.Mark(at + Vector3.UnitZ * 1.7f, needle);
    }

    private static void Pipe(Model m, Pose p)
    {
        m.Lathe("stone", 0, 0, .08f, (0, 4), (2, 2.8f), (13, 2.8f), (15, 4.4f));
        m.Ring("gold", new(0, 7, 0), 2.9f, .7f);
        m.Cone("red", new(0, 15.2f, 0), .3f, 3, 3, lit: -.6f).Glowing(.4f + p.Jaw * .6f);
        for (int i = 0; i < 2 && p.Limp == 0; i++)
        {
            float risen = (p.Time + i * .5f) % 1;
            m.Ball("coat", new(0, 18 + risen * 7, -risen * (3 + p.Stride * 5)), 1.4f + MathF.Sin(risen * 2.6f) * (1.2f + p.Jaw), .2f).Textured(.2f);
        }
    }

    private static void Shovel(Model m, Pose p, bool isRaised) => m.Bone(Vector3.Zero, -.35f, isRaised && p.Charge > 0 ? .6f : -.5f, 0, () =>
    {
        m.Box("stone", new(0, -6.5f, .6f), new(4.4f, 5, .6f), .6f, .38f - p.Limp * .3f).Textured(.15f);
        foreach (int side in Sides) m.Limb("stone", new(side * 4.2f, -2, 1.6f), new(side * 4.4f, -10.5f, 1), 1, .55f, .2f);
        if (isRaised) m.Warn(p, new(0, -13.5f, 0));
    });
}
