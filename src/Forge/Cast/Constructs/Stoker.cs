using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>An enamel boiler with a stovepipe and shovels for hands. The stoker has fed himself to it, and sleeps behind the fire door.</summary>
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
        Top = "green", Skin = "stone", Legs = "stone", Boots = "stone", Lit = -.1f,
        Shoulders = 14, Thick = 2.4f, Leg = 15, Torso = 24, Arm = 21, Hunch = .05f, Trunk = false,
        OnBody = Boiler, InRight = (m, p) => Shovel(m, p, isRaised: true), InLeft = (m, p) => Shovel(m, p, isRaised: p.Motion == Dig.Name),
    }, attackSpeed: .28f, stain: "coat", own:
    [
        EnemyClip.Shoot.For("Ranged", Dig), EnemyClip.Shoot.For("AOE", Blast), EnemyClip.Die with { Motion = Founder },
    ]);

    private static void Boiler(Model m, Pose p)
    {
        m.Cone("green", new(0, Top / 2 - 1, 0), Top / 2, Radius, Radius, lit: -.2f).Textured(.26f, .25f).Glossy(.15f);
        m.Ball("green", new(0, Top - 1, 0), new Vector3(Radius - .5f, 2.6f, Radius - .5f), -.36f).Textured(.26f, .25f);
        foreach (float height in new[] { -.5f, Top - 1.5f }) m.Ring("gold", new(0, height, 0), Radius, .9f, -.3f);
        for (int rivet = 0; rivet < 14; rivet++) m.Ball("stone", new(MathF.Sin(rivet * .45f) * Radius, 2.5f, MathF.Cos(rivet * .45f) * Radius), .9f, .35f);
        m.Bone(Vector3.Zero, 0, -.3f, 0, () =>
        {
            FireDoor(m, p);
            m.Limb("gold", new(6, Top, 4), new(7.5f, Top + 4, 5), .8f, .8f, -.2f);
            Gauge(m, new(7.5f, Top + 6, 5), 2.4f, p.Charge > 0 ? [".r", "#."] : ["..", "##"]);
        });
        m.Bone(new(-2, Top + 2, -3), p.Limp * .7f, 0, .08f + p.Limp * 1.2f, () => Pipe(m, p));
    }

    private static void FireDoor(Model m, Pose p) => m.Bone(new(0, 13, Radius), 0, 0, 0, () =>
    {
        bool burns = p.Limp < .7f;
        m.Box("stone", new(0, 0, -1.5f), new(7, 8, 2), 1.5f, -.2f);
        m.Box(burns ? "red" : "coat", Vector3.Zero, new(5.8f, 6.8f, .8f), .8f, -.85f).Glowing(.7f);
        for (int flame = -2; flame <= 2 && burns; flame++)
        {
            float tip = flame * flame * .9f - 3 + 2 * Pose.Wave(p.Time + flame * .37f);
            m.Limb("gold", new(flame * 2.2f, -5.5f, 1), new(flame * 2.4f, tip, 1), 1.3f, .4f, -.2f).Glowing(.9f);
        }
        m.Bone(new(-.3f, 2, -.4f), -.35f, 0, .2f, () =>
        {
            m.Ball("bone", Vector3.Zero, new Vector3(3.9f, 4.5f, 3.8f), .35f);
            m.Sleeper(p);
        });
        m.Bone(new(0, -7, 2), p.Jaw * 1.9f, 0, 0, () =>
        {
            m.Box("stone", new(0, 3.6f, 0), new(6.4f, .6f, .4f), .3f, .05f);
            for (int bar = -1; bar <= 1; bar++) m.Box("stone", new(bar * 5.6f, 2, 0), new(.6f, 2.4f, .4f), .2f, .05f);
        });
        m.Swell("red", p, new(1, -5.5f, 3), 4.4f);
    });

    private static void Gauge(Model m, Vector3 at, float radius, string[] needle)
    {
        m.Ring("gold", at, radius, .8f, 0, Dread.Along(Vector3.UnitZ));
        m.Ball("bone", at + Vector3.UnitZ * .5f, new Vector3(radius, radius, 1.2f), .35f);
        m.Mark(at + Vector3.UnitZ * 1.7f, needle);
    }

    private static void Pipe(Model m, Pose p)
    {
        m.Lathe("stone", 0, 0, .08f, (0, 4), (2, 2.8f), (13, 2.8f), (15, 4));
        m.Ring("gold", new(0, 7, 0), 2.9f, .7f);
        m.Cone("red", new(0, 15.2f, 0), .3f, 3, 3, lit: -.6f).Glowing(.4f + p.Jaw * .6f);
        for (int i = 0; i < 2 && p.Limp == 0; i++)
        {
            float risen = (p.Time + i * .5f) % 1;
            m.Ball("coat", new(0, 18 + risen * 7, -risen * (3 + p.Stride * 5)), 1 + MathF.Sin(risen * 2.6f) * (1.2f + p.Jaw), -.1f).Textured(.2f);
        }
    }

    private static void Shovel(Model m, Pose p, bool isRaised) => m.Bone(Vector3.Zero, -.35f, isRaised && p.Charge > 0 ? .6f : -.5f, 0, () =>
    {
        m.Box("stone", new(0, -6.5f, .6f), new(4.4f, 5, .6f), .6f, .38f - p.Limp * .3f).Textured(.15f);
        foreach (int side in Sides) m.Limb("stone", new(side * 4.2f, -2, 1.6f), new(side * 4.4f, -10.5f, 1), 1, .55f, .2f);
        if (isRaised) m.Warn(p, new(0, -13.5f, 0));
    });
}
