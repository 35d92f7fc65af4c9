using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>A patient who is being moved: first in a glass lung that drags itself on its hoses, then on the iron bed from inside it.</summary>
internal sealed class Transfer() : Family(new Page("Transfer"))
{
    private const float Radius = 14, HalfLength = 21;               // of the glass, in pixels
    private static readonly Quaternion Lying = Dread.Along(Vector3.UnitX);

    private static readonly string[] Asleep = ["XX.XX", ".....", "..l..", ".kk.."], Awake = ["##.##", "#K.#K", "..l..", ".###.", ".###."];

    // The spin is how far the cracks have run, and from 1 on how far the shards have flown.
    private static readonly Motion
        Drag = new(Mass.Creep) { { p => ref p.Stride, 1 } },
        Shatter = new Motion("Die", 260, 260, 260, 300, 70, 80, 90, 110, 250)
        {
            { p => ref p.Spin, .25f, .5f, .75f, 1, 1.25f, 1.5f, 1.75f, 1.95f, 2 },
            { p => ref p.Bob, 1, -1, 1.5f, 2.5f, 0, -2, -3.5f, -4 },
            { p => ref p.Lean, -.15f, .15f, -.2f, 0 },
            { p => ref p.Jaw, 1, 1, 1, 1, 0 },
        }.KeyAt(4),
        Unfold = new("Unfold", 300, 130, 130, 130, 140, 380, 140)
        {
            { p => ref p.Bob, -9, -7, -4, 0, 3, 2, 0 },
            { p => ref p.LegRight, 0, .5f, .1f, .6f, .3f, 0 },
            { p => ref p.Jaw, 0, 0, 0, 0, .5f, 1, .4f },
        },
        Cough = new Motion("Cough", 60, 70, 30, 30, 30, 30, 60, 170)
        {
            { p => ref p.Charge, .5f, 1, 0, 1, 0, 1, 0 },
            { p => ref p.Bob, 1.5f, 4, -2, 2, -2, 2, -2, 0 },
            { p => ref p.Jaw, .6f, 1, 1.3f, .9f, 1.3f, .9f, 1.3f, .3f },
        }.KeyAt(2, 4, 6);

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("ZombieBossOctopus", Lung, yaw: 0, attackSpeed: .28f, stain: "sea", rim: "sea", own:
        [
            EnemyClip.Die with { Motion = Shatter, Sound = "Transfer/Shatter" },
            EnemyClip.Move with { Motion = Drag, Sound = "Transfer/Drag" },
            .. BodyPlan.Plays(Mass.Heave, Drag, Mass.Slap, Mass.Spit, Mass.Seethe, Mass.Flinch, Shatter),
        ]);
        var bed = new Crawler { Pairs = 3, Hip = 16, Knee = 21, Span = 40, Thick = 1.7f, Lit = .1f, Keel = .1f, Gait = Crawler.Stalk, Pace = 3.7f, Body = Bed };
        book.AddEnemy("ZombieBossSpider", bed, attackSpeed: .36f, stain: "sea", rim: "sea", own:
        [
            EnemyClip.Die with { Motion = Crawler.Curl.Lasting(1600), Sound = "Transfer/LastBreath" },
            new("Respawn", Unfold, "Respawn") { Begin = ["OnAnimStart"], End = ["OnAnimEnd"], Sound = "Transfer/Unfold" },
            EnemyClip.Shoot.For("Ranged2", Cough),
            EnemyClip.Move with { Motion = Crawler.Stalk, Sound = "Transfer/Castors" },
        ]);
    }

    /// <summary>Drawn from its side, with its front to the right.</summary>
    private static Model Lung(Pose p)
    {
        var m = new Model();
        var middle = new Vector3(p.Lean * 12, 24 + p.Bob * 2, 0);
        for (int i = 0; i < 6; i++) Leg(m, p, middle, i);
        m.Bone(middle, 0, -.2f, -p.Lean * .45f, () =>
        {
            m.Box("ghoul", new(0, -Radius + 1, 0), new(HalfLength, 3, 9), 2, -.12f).Textured(.15f);
            m.Bone(new(0, -6, 2), 0, 0, 0, () => Patient(m, p, halfLength: 17, halfWidth: 6, rise: .45f));
            if (p.Spin <= 1) Glass(m, p);
            else Shards(m, p.Spin - 1);
        });
        if (p.Spin <= 1) Nozzle(m, p, middle);
        return m;
    }

    /// <summary>Only the far wall of the glass is solid, so that the patient shows. Hoops and a streak of light stand for the near one.</summary>
    private static void Glass(Model m, Pose p)
    {
        m.Bone(new(0, 0, -3), -.42f, 0, 0, () => m.Box("sea", new(0, 1, -7), new(HalfLength, Radius - .5f, 1), 1, .12f).Glowing(.6f));
        foreach (int end in Sides)
        {
            m.Ball("ghoul", new(end * HalfLength, 0, 0), new Vector3(5, Radius, Radius), -.02f).Glossy(.3f).Textured(.12f);
            m.Ring("gold", new(end * (HalfLength - 2), 0, 0), Radius, 1.4f, -.05f, Lying);
        }
        m.Ring("gold", new(3, 0, 0), Radius, .8f, -.1f, Lying);
        m.Limb("sea", new(-15, 11.5f, 8), new(-2, 11.5f, 8), .7f, .7f, .6f).Glowing(1);
        m.Limb("sea", new(7, 11.5f, 8), new(11, 11.5f, 8), .7f, .7f, .6f).Glowing(1);
        float air = 2.2f + .7f * Math.Clamp(p.Bob * 2, -1, 1);
        for (int fold = 0; fold < 4; fold++) m.Cone("red", new(-9, Radius + 1 + fold * air, -2), air / 2, 6, 4, lit: -.15f);
        m.Cone("gold", new(-9, Radius + 4 * air, -2), .8f, 6, 6);
        m.Limb("gold", new(9, Radius, 0), new(9, Radius + 5, 0), 1, 1);
        m.Ball("gold", new(9, Radius + 8, 0), new Vector3(4.6f, 5, 1.6f), -.1f);
        m.Ball("bone", new(9, Radius + 8.4f, 1), new Vector3(3.3f, 3.6f, 1.2f), .3f);
        m.Mark(new(9, Radius + 8.6f, 2.2f), p.Jaw > 0 ? ["...", ".rr", "..."] : ["r..", ".r.", "..."]);
        for (int crack = 0; crack < p.Spin * 8; crack++)
        {
            var way = new Vector3(MathF.Cos(crack * 2.4f) * 16, MathF.Sin(crack * 2.4f) * 10, 0) * (.4f + .6f * p.Spin);
            var start = new Vector3(0, 6, Radius);
            m.Limb("sea", start, start + way * .5f + Vector3.UnitY * 2, .55f, .55f, .6f).Glowing(1);
            m.Limb("sea", start + way * .5f + Vector3.UnitY * 2, start + way, .55f, .55f, .6f).Glowing(1);
        }
    }

    private static void Shards(Model m, float flown)
    {
        for (int i = 0; i < 22; i++)
        {
            var way = new Vector3(MathF.Cos(i * 2.4f), 0, MathF.Sin(i * 2.4f) * .6f) * (18 + flown * 30 * (.5f + Noise.At(i, 1)));
            float height = (8 + 22 * Noise.At(i, 2)) * MathF.Sin(flown * MathF.PI) - 14 * flown;
            m.Box("sea", way + Vector3.UnitY * height, new(2.6f, 1.4f, .5f), 0, .4f, Quaternion.CreateFromYawPitchRoll(0, 0, i + flown * 6)).Glowing(.7f);
        }
        foreach (int end in Sides)
            m.Bone(new(end * (HalfLength + flown * 14), -13 * flown, 0), 0, 0, -end * flown * 1.5f,
                () => m.Ball("ghoul", Vector3.Zero, new Vector3(4, Radius, Radius), -.1f));
    }

    private static void Leg(Model m, Pose p, Vector3 middle, int number)
    {
        float end = number % 3 - 1, side = number < 3 ? 1 : -1, reach = end * 33 + side * 5;
        var root = middle + new Vector3(end * 14, -Radius + 2, side * 7);
        var step = p.Step(number * .37f % 1, reach: 12, lift: 8);
        var foot = new Vector3(reach + Pose.Wave(p.Time + number * .3f) + step.Z, 2 + step.Y, side * (end == 0 ? 22 : 13));
        Hose(m, side > 0 ? 0 : -.25f, root, Vector3.Lerp(root, foot, .45f) + new Vector3(end * 3, 4, 0), Vector3.Lerp(root, foot, .75f) with { Y = 3 }, foot);
    }

    /// <summary>The hose with which it strikes and spits.</summary>
    private static void Nozzle(Model m, Pose p, Vector3 middle)
    {
        var root = middle + new Vector3(HalfLength + 2, 2, 4);
        var (bend, tip) = p switch
        {
            { Tool: > 0, Charge: > 0 } => (new Vector3(12, 18, 0), new Vector3(8, 42, 0) * p.Tool),
            { Tool: > 0 } => (new Vector3(16, 6, 2) * p.Tool, new Vector3(30 * p.Tool, -16, 4)),
            { IsShooting: true } => (new Vector3(5, 10 + p.Charge * 5, 0), new Vector3(13 - p.Charge * 3, 1 + p.Charge * 3, 0)),
            _ => (new Vector3(7, 12 + p.Jaw * 8, 0), new Vector3(14, 6 + p.Jaw * 18 + Pose.Wave(p.Time) * 2, 0)),
        };
        Hose(m, .12f, root, root + bend * new Vector3(.7f, .3f, 1), root + bend, root + tip);
        m.Warn(p, root + tip + new Vector3(0, 5, 4));
        m.Swell("green", p, root + tip + Vector3.UnitX * 3, 4.4f);
    }

    private static void Hose(Model m, float lit, params Vector3[] points)
    {
        const int Ribs = 9;
        var hose = new Curve(points);
        hose.Draw(m, "ghoul", lit - .25f, 2.3f, 2, 1.8f);
        for (int rib = 1; rib < Ribs; rib++)
        {
            float share = rib / (float)Ribs;
            m.Ring("ghoul", hose.At(share), 1.9f, .9f, lit + .1f, Dread.Along(hose.At(share + .05f) - hose.At(share)));
        }
        m.Ball("gold", hose.End, 2.7f, lit).Glossy(.4f);
    }

    private static void Bed(Model m, Pose p) => m.Bone(new(0, 2, 0), 0, -Facing.Winged - .25f, 0, () =>
    {
        const float Long = 22, Wide = 10;
        m.Box("stone", new(0, -2.5f, 0), new(Long, 1, Wide), lit: .1f);
        Patient(m, p, Long - 1, Wide, rise: 1.15f, spits: p.Motion is "Spit" or "Cough");
        foreach (var (x, top) in new[] { (-Long, 24f), (Long, 13f) })
            m.Bone(new(x, 0, 0), 0, -.55f, 0, () =>
            {
                foreach (int side in Sides)
                {
                    m.Limb("bone", new(0, -4, side * Wide), new(0, top, side * Wide), 1.2f, 1.2f, .1f);
                    m.Ball("gold", new(0, top + 1.5f, side * Wide), 1.9f, .1f).Glossy(.5f);
                }
                m.Limb("bone", new(0, top - 2, -Wide), new(0, top - 2, Wide), 1, 1, .1f);
                foreach (int side in Sides) m.Limb("bone", new(0, 0, side * 3.4f), new(0, top - 2, side * 3.4f), .6f, .6f, -.05f);
            });
        m.Box("bone", new(12, -5, Wide + 1.5f), new(3, 3.6f, .4f), lit: .3f);
        m.Mark(new(12, -5, Wide + 2), "r...", ".r.r", "..r.");
    });

    /// <summary>A mattress with its sleeper, head to the left. The pose's jaw makes him sit up under his sheet.</summary>
    /// <param name="rise">How far he can sit up, in radians.</param>
    private static void Patient(Model m, Pose p, float halfLength, float halfWidth, float rise, bool spits = false)
    {
        float size = halfLength / 21, sits = p.Jaw * rise, air = Pose.Wave(p.Time) * .6f;
        m.Box("bone", Vector3.Zero, new(halfLength, 2.2f, halfWidth), 1.5f, -.1f);
        m.Ball("bone", new(-halfLength + 5, 3, 0), new Vector3(5, 2.4f, halfWidth - 1), .2f);
        m.Blend(2, () =>
        {
            m.Box("blue", new(halfLength * .42f, .8f, 0), new(halfLength * .56f, 2.6f, halfWidth + .6f), 1.5f, -.28f);
            m.Limb("blue", new(0, 3, 0), new(halfLength - 5, 2.5f, 0), 4 * size, 2.6f, -.15f);
            m.Ball("blue", new(halfLength - 4, 5, 0), new Vector3(2, 3.4f, 3.6f), -.1f);
        });
        m.Bone(new(-1, 3, 0), 0, 0, -sits, () =>
        {
            m.Limb("bone", Vector3.Zero, new(-8 * size, 1 + air, 0), 4.6f * size, 5.4f * size, .16f);
            m.Bone(new(-16 * size, 4, 1), -.3f, 0, sits + (p.Jaw > 0 ? 0 : .5f), () =>
            {
                m.Ball("bone", new(0, 1, -1.4f), new Vector3(5.4f, 6, 4.4f), .2f);
                m.Ball("ghoul", new(.4f, -.2f, 1), new Vector3(4, 4.6f, 3), .3f);
                m.Mark(new(.4f, -.6f, 4), p.Jaw > 0 ? Awake : Asleep);
                if (spits && p.Charge > 0) m.Ball("green", new(5, -3, 4), 1.2f + 3 * p.Charge).Glowing(1);
            });
        });
    }
}
