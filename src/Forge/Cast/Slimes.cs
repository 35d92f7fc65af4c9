using System.Numerics;
using static Forge.Growths;
using static Forge.Mass;

namespace Forge;

/// <summary>What was left of a cold supper: an aspic with its herring, a helping of it, and the jelly on the cake stand with its blisters.</summary>
internal sealed class Slimes() : Family(Page.Scene)
{
    /// <summary>The game plays it at full speed and starts it anew at the key frame, so the blow is shown before that.</summary>
    private static readonly Motion Nip = new Motion(Slap, "Nip", 150, 240, 100, 20, 20).KeyAt(3);

    /// <summary>A lump swells, spits and then droops for long: this clip is the pace of its owner's fire.</summary>
    private static readonly Motion Pour = new Motion("Spit", 120, 330, 330, 120, 1100, 1000)
    {
        { p => ref p.Charge, 0, .5f, 1, 0 },
        { p => ref p.Bob, 0, 1, 2.5f, -1, -2.5f, -1 },
        { p => ref p.Lean, 0, -.1f, -.2f, .3f, .15f, .05f },
    }.KeyAt(3);

    private static readonly Motion Pop = new("Die", 120, 120, 120, 120)
    {
        { p => ref p.Bob, 2, 4.5f, -4, -7.5f },
        { p => ref p.Spin, 0, 0, .6f, 1 },
    };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("NewSlime", new Mass { Lit = -.15f, Holds = Aspic, Lumps = [new(new(0, 4, 0), 6.5f), new(new(0, 11, 0), 4.5f)] },
            attackSpeed: .52f, stain: "green");
        book.AddEnemy("NewMiniSlime", new Mass { Lit = -.02f, Holds = Spoon, Lumps = [new(new(0, 2.6f, 0), 4), new(Seen(1, 5.5f, 0), 2.8f)] },
            stain: "green", own: new EnemyClip("Nip", Nip, "Attack") { Key = ["AttackTrigger"], End = ["OnAttackEnd"], Warns = true, Speed = 1 });
        book.AddEnemy("SlimeTurret", Stand, yaw: 0, stain: "green", own: Rooted(EnemyClip.Die with { Motion = Melt, Sound = "Die" }, "OnSpawnEnd"));
        AddLump(book, "NewLump", "green");
    }

    /// <summary>A blister in the ramp of its owner.</summary>
    /// <param name="scale">Of the one on the cake stand.</param>
    public static void AddLump(Sketchbook book, string name, string ramp, float scale = 1) =>
        book.AddEnemy(name, pose => Blister(pose, ramp, scale), yaw: 0, stain: ramp, own:
        [
            new("Pour", Pour, "Attack") { Key = ["AttackTrigger"], End = ["OnAttackEnd"] },
            .. Rooted(EnemyClip.Die with { Motion = Pop, End = ["OnDeathEnd"] }, "OnRespawnEnd"),
        ]);

    /// <summary>The clips of one that neither walks nor strikes.</summary>
    private static EnemyClip[] Rooted(EnemyClip die, string risen) =>
    [
        die, new("Respawn", Rise, "Respawn") { End = [risen] }, new("Hide", Hide, "Hide") { End = ["OnHideEnd"] },
        .. BodyPlan.Plays(Heave, Heave, Heave, Heave, Heave, Flinch, Melt),
    ];

    private static void Aspic(Model m, Pose p)
    {
        if (p.Limp < .5f)
        {
            Flutes(m, p, count: 11, foot: 8.6f, from: 1, to: 7.5f, top: 6.4f, thickness: 1.9f);
            Flutes(m, p, count: 7, foot: 4.8f, from: 10, to: 16, top: 3.2f, thickness: 1.6f);
        }
        Carry(m, p, Seen(1, 10 + p.Limp * 12, 8), .3f * (1 - p.Limp) + p.Charge * .3f, () =>
        {
            m.Blend(1, () =>
            {
                m.Ball("stone", new(1.5f, 0, 0), new Vector3(8, 3.1f, 1.8f), .5f).Glossy(.3f);
                m.Limb("stone", new(-4, 0, 0), new(-9, 0, 0), 1.7f, .8f, .4f);
                foreach (int fin in Sides) m.Limb("stone", new(-9, 0, 0), new(-13, fin * 3.2f, 0), 1.1f, .7f, .4f);
            });
            m.Ball("blue", new(0, 1.7f, .8f), new Vector3(6, 1.5f, 1.5f), .1f);
            m.Mark(new(5.5f, .2f, 1.9f), p.Jaw > 0 ? ["2.ww..", "2.w#..", ".2.###"] : ["2.ww..", "2.w#..", ".2..11"]);
            if (p.Limp < .5f) m.Limb("green", new(-2, 3, 0), new(-3, -3, .4f), 1.3f, 1.6f, .1f).Glossy(.5f);
        });
    }

    private static void Flutes(Model m, Pose p, int count, float foot, float from, float to, float top, float thickness)
    {
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            m.Limb("green", Carried(p, new(sin * foot, from, cos * foot)), Carried(p, new(sin * top, to, cos * top)), thickness, thickness * .9f, -.05f)
                .Glossy(.4f);
        }
    }

    private static void Spoon(Model m, Pose p)
    {
        Carry(m, p, Seen(-.5f + p.Limp * 5, 5 + p.Limp * 7, 0), .15f + p.Charge * .7f - p.Lean * 1.5f + p.Limp * 1.3f, () =>
        {
            m.Limb("stone", new(0, 0, p.Limp * 3), new(0, 7, p.Limp * 3), .7f, .6f, .35f);
            m.Ball("stone", new(0, 9, p.Limp * 3), new Vector3(2.1f, 2.9f, .8f), .35f).Glossy(.4f);
        });
        m.Mark(Carried(p, Seen(1.5f, 3.5f, 4)), "oo", "o#");
    }

    /// <summary>It comes up through the floor plate by plate, and its jelly runs off when it dies.</summary>
    private static Model Stand(Pose p)
    {
        (float Height, float Radius)[] tiers = [(3, 18), (17, 14.5f), (31, 10)];
        var m = new Model();
        float sunk = p.Limp > 0 ? 0 : MathF.Min(0, p.Bob + 1) * 4.6f, wobble = Math.Clamp(p.Bob, -1, 1) * .8f, left = 1 - p.Limp;
        m.Ball("green", Vector3.Zero, new Vector3((17 + p.Limp * 3) * Spread(p), 1.2f, 12 * Spread(p)), -.3f).Wet();
        if (sunk > -34) m.Limb("gold", Vector3.Zero, new(p.Lean * 6, 38 + sunk, -3), 1.3f, 1, -.15f);
        if (sunk > -34) m.Ring("gold", new(p.Lean * 8, 41 + sunk, -3), 3, .7f, .1f, Dread.Along(Vector3.UnitZ));
        foreach (var (height, radius) in tiers.Where(tier => tier.Height + sunk > 0))
            m.Bone(new(p.Lean * height * .2f, height + sunk, 0), 0, 0, p.Limp * (height - 10) * .012f, () =>
            {
                m.Cone("bone", Vector3.Zero, .7f, radius - 2, radius, squash: .6f, lit: -.05f);
                if (left < .3f) return;
                m.Blend(2, () =>
                {
                    m.Ball("green", new(wobble, 1 + 2.5f * left, 0), new Vector3(radius * .7f, (3.6f + wobble) * left, radius * .42f), -.25f).Glossy(.45f);
                    m.Ball("green", new(radius * .25f, 1, radius * .45f), new Vector3(2.6f, 1.5f, 2), -.1f).Wet();
                });
                if (height > 5) m.Drip("green", p, new(radius * .25f, 0, radius * .62f), 6, height * .13f);
                if (height < 20) Hunger(m, p, radius, left);
            });
        return m;
    }

    /// <summary>What tells a tier from pudding: a mouth that chews, and two feelers that grope over the rim.</summary>
    private static void Hunger(Model m, Pose p, float radius, float left)
    {
        float gape = (2.8f + Pose.Wave(p.Time + radius) * .7f + p.Jaw) * left, front = radius * .5f;
        m.Ball("green", new(0, 4, front - 2), new Vector3(7.5f, gape + 2.4f, 4), -.05f).Wet();
        m.Ball("red", new(0, 4, front + 1), new Vector3(5.6f, gape, 2), -.2f).Glowing(.45f);
        for (int tooth = -2; tooth <= 2; tooth++)
        {
            float jaw = tooth % 2 == 0 ? gape : -gape;
            m.Limb("bone", new(tooth * 2, 4 + jaw, front + 3), new(tooth * 2, 4 + jaw * .15f, front + 3.4f), 1, .4f, .35f);
        }
        foreach (int side in Growths.Sides)
        {
            float sway = Pose.Wave(p.Time + side * .25f + radius) * 2.5f;
            m.Rod("green", 2.4f, .7f, .05f, new(side * radius * .6f, 2, 2), new(side * (radius + 1), 1.5f, 3),
                new(side * (radius + 5), (4 + sway) * left, 3), new(side * (radius + 4 + sway), 11 * left, 3));
        }
    }

    private static Model Blister(Pose p, string ramp, float scale)
    {
        var m = new Model();
        float size = (1 + p.Bob * .09f) * scale;
        m.Bone(Vector3.Zero, 0, 0, -p.Lean, () =>
        {
            m.Ball(ramp, new(0, 3.6f * size, 0), new Vector3(4.4f, 3.9f, 4) * size, .18f).Wet();
            if (size < .45f) return;
            m.Rod("bone", 1.7f * scale, .9f * scale, .1f,
                new Vector3(2.5f, 2.5f, 1.5f) * size, new Vector3(5.6f, 3.4f, 1.5f) * size, new Vector3(6.3f, 6.4f, 1.5f) * size,
                new Vector3(8.2f, 7.4f, 1.5f) * size);
            m.Ball("blue", new Vector3(5.4f, 3.6f, 2.4f) * size, .8f, .1f);
            m.Swell("green", p, new Vector3(9, 7.5f, 2) * size, 3);
        });
        for (int i = 0; i < 6 && p.Spin > 0; i++)
            m.Ball(ramp, new Vector3(MathF.Cos(i * .62f), MathF.Sin(i * .62f), 0) * 10 * p.Spin + Vector3.UnitY * 2, 2.2f - p.Spin, .3f);
        return m;
    }
}
