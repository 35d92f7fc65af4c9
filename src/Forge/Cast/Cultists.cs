using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The hooded brothers. All share one body; what they wear on their heads tells from afar what they carry.</summary>
internal sealed class Cultists() : Family(Page.Scene)
{
    /// <summary>Long guns are carried across the body and fired with both hands.</summary>
    private static readonly Motion
        Carry = Shouldered(Motions.Idle),
        March = Shouldered(EnemyMotions.Move),
        Aim = new(EnemyMotions.Shoot) { { p => ref p.ArmLeft, 1.2f, 1.5f, 1.5f, 1.8f, 1.5f }, { p => ref p.SpreadLeft, -.3f }, { p => ref p.ElbowLeft, .1f } };

    /// <summary>Pistol and flame go off as their clips begin.</summary>
    private static readonly Motion
        Burst = new(EnemyMotions.Shoot, "Burst", 20, 50, 70, 110)
        {
            { p => ref p.Charge, 0 },
            { p => ref p.ArmRight, 1.55f, 1.9f, 1.65f, 1.55f },
            { p => ref p.Push, -.5f, -1.5f, -.5f, 0 },
            { p => ref p.Lean, 0, -.1f, 0, .05f },
            { p => ref p.Tool, -.15f, -.6f, -.3f, -.15f },
        },
        Spray = new(Aim, "Spray", 40, 40, 60, 110)
        {
            { p => ref p.Charge, 0, 0, 0, .5f },
            { p => ref p.ArmLeft, p => ref p.ArmRight, 1.5f },
            { p => ref p.Push, -1, -2, -1, 0 },
            { p => ref p.Lean, -.1f, -.15f, -.05f, .05f },
            { p => ref p.Tool, -.15f },
        };

    /// <summary>Shouts and fires at the ceiling.</summary>
    private static readonly Motion Salute = new Motion("Salute", 120, 120, 70, 110, 70, 130)
    {
        { p => ref p.ArmRight, 1.6f, 2.6f, 2.9f, 2.7f, 2.9f, 2 },
        { p => ref p.ElbowRight, .4f, .1f, .1f },
        { p => ref p.ArmLeft, .3f, .8f, 1, .8f, 1, .4f },
        { p => ref p.SpreadLeft, .8f },
        { p => ref p.Lean, 0, -.15f, -.25f, -.15f, -.25f, 0 },
        { p => ref p.Bob, -1, 0, 1, 0, 1, 0 },
        { p => ref p.Tool, -.8f, -1.5f },
    }.KeyAt(2, 4);

    private static readonly EnemyClip[] LongGun = [EnemyClip.Move with { Motion = March }, EnemyClip.Idle with { Motion = Carry }, EnemyClip.Stand with { Motion = Carry }];

    public override void Fill(Sketchbook book)
    {
        var aims = EnemyClip.Shoot with { Motion = Aim };
        book.AddEnemy("NewCultistMelee", Brother(Hood("red")).With(Knife));
        book.AddEnemy("NewCultistGunner", Brother(Hood("stone"), Bandolier).With(Pistol),
            own: [EnemyClip.Shoot with { Motion = Burst }, EnemyClip.Rage with { Motion = Salute, Key = ["RageFireTrigger"] }]);
        book.AddEnemy("NewCultistRifle", Brother(PreachersHat, girth: .88f).With(Rifle), own: [aims, .. LongGun]);
        book.AddEnemy("NewCultistShotgun", Brother(Sack, Apron, girth: 1.3f).With(Shotgun), own: [aims, .. LongGun]);
        book.AddEnemy("NewCultistFlamethrower", Brother(GasMask, Tanks).With(FlamePipe), own: [EnemyClip.Shoot with { Motion = Spray }, .. LongGun]);
        book.AddEnemy("NewCultistMage", Brother(Antlers, Stole, robe: "vio").With(Light), attackSpeed: .65f);
    }

    private static Motion Shouldered(Motion motion) =>
        new(motion) { { p => ref p.ArmRight, .5f }, { p => ref p.ArmLeft, .9f }, { p => ref p.SpreadLeft, -.3f }, { p => ref p.Tool, -.75f } };

    private static Humanoid Brother(Action<Model> head, Action<Model>? worn = null, string robe = "red", float girth = 1) => new()
    {
        Top = robe,
        Hunch = .12f,
        Head = 4.4f,
        Chest = 4.3f * girth,
        Belly = 3.9f * girth,
        Robe = 4 + 3 * girth,
        OnHead = (m, p) => head(m),
        OnBody = (m, p) =>
        {
            m.Ring("gold", new(0, 1.6f, 0), 3.6f * girth, .7f);
            m.Limb("gold", new(.5f, 1, 3.4f * girth), new(.8f, -4, 4.6f * girth), .6f, .6f);
            worn?.Invoke(m);
        },
    };

    // ---- heads

    private static Action<Model> Hood(string cloth) => m =>
    {
        m.Blend(1.5f, () =>
        {
            m.Ball(cloth, new(0, 4.4f, -.8f), new Vector3(5.9f, 5.9f, 5.7f));
            m.Limb(cloth, new(0, 8, -1.5f), new(0, 10.8f, -3.4f), 3, .8f);
        });
        Void(m);
    };

    /// <summary>Nobody has seen a face in there.</summary>
    private static void Void(Model m)
    {
        m.Ball("vio", new(0, 3.6f, 2.6f), new Vector3(3.9f, 3.9f, 3.2f), -.9f);
        m.Stamp(new(0, 3.8f, 5.4f), Vector3.UnitZ, ["w..w"], ["w.w"]);
    }

    private static void PreachersHat(Model m)
    {
        m.Ball("red", new(0, 3.6f, -.6f), 5.1f, -.1f);
        Void(m);
        m.Bone(new(0, 7.6f, -.4f), -.3f, 0, 0, () =>
        {
            m.Cone("coat", Vector3.Zero, .7f, 8.6f, 7.6f, lit: -.1f);
            m.Cone("coat", new(0, 3.6f, 0), 3.4f, 4.2f, 3.2f, lit: -.1f);
            m.Ring("gold", new(0, 1.6f, 0), 3.8f, .7f);
        });
    }

    private static void Sack(Model m)
    {
        m.Blend(1.5f, () =>
        {
            m.Box("bone", new(0, 3.8f, .2f), new(5, 4.8f, 4.8f), 2.8f, -.12f).Textured(.12f);
            foreach (int side in Sides) m.Limb("bone", new(side * 3, 7, 0), new(side * 5.6f, 9.4f, -1), 1.8f, .7f, -.12f);
        });
        m.Ring("wood", new(0, -.4f, .2f), 4.2f, .9f);
        m.Stamp(new(0, 3.6f, 5), Vector3.UnitZ, ["##..##", "#w..w#", "......", ".#.#.#"], ["##.#", "#w.w", "....", ".#.#"]);
    }

    private static void GasMask(Model m)
    {
        m.Ball("green", new(0, 4.2f, -.2f), 5.4f, -.08f).Glossy(.4f);
        m.Limb("green", new(0, 2.6f, 3), new(0, .6f, 6.6f), 2.4f, 1.7f, -.08f);
        m.Ball("stone", new(0, .2f, 7.4f), 2.1f, .15f);
        m.Stamp(new(0, 5, 5), Vector3.UnitZ, [".##..##.", "#xw##xw#", "#ww##ww#", ".##..##."], [".##.#.", "#xw#x#", "#ww#w#", ".##.#."]);
    }

    private static void Antlers(Model m)
    {
        Hood("vio")(m);
        foreach (int side in Sides)
            m.Bone(new(0, 8, 0), 0, -.7f, 0, () => m.Blend(.4f, () =>
            {
                m.Limb("bone", new(side * 3, 0, 0), new(side * 7, 3, 0), 1.1f, .9f, .1f);
                m.Limb("bone", new(side * 7, 3, 0), new(side * 7.6f, 8, 0), .9f, .5f, .1f);
                m.Limb("bone", new(side * 5.4f, 2, 0), new(side * 3.8f, 6, 0), .8f, .5f, .1f);
            }));
    }

    // ---- what they hold

    private static readonly Weapon
        Knife = new((m, p) =>
        {
            m.Limb("gold", new(0, -1.4f, 1.8f), new(0, 1.6f, 1.8f), .7f, .7f);
            m.Blend(.5f, () =>
            {
                m.Limb("stone", new(0, 0, 2), new(0, -.4f, 6), 1.1f, 1.3f, .5f);
                m.Limb("stone", new(0, -.4f, 6), new(0, 1.4f, 10), 1.3f, .3f, .5f);
            });
        }, Tip: new(0, 1.4f, 10)),
        Pistol = new((m, p) =>
        {
            m.Limb("stone", new(0, 1.6f, 0), new(0, 1.6f, 7), 1.3f, .9f, .1f);
            m.Limb("wood", new(0, .5f, 0), new(0, -1.8f, -.8f), 1, 1);
        }, Tip: new(0, 1.6f, 7)),
        Rifle = new((m, p) =>
        {
            m.Limb("wood", new(0, -1.4f, -5), new(0, .4f, 7), 1.7f, .9f, .25f);
            m.Limb("stone", new(0, 1, 4), new(0, 1, 14), .8f, .8f, .1f);
        }, Tip: new(0, 1, 14)),
        Shotgun = new((m, p) =>
        {
            m.Limb("wood", new(0, -1.2f, -4.5f), new(0, .2f, 1), 1.7f, 1.3f, .25f);
            m.Limb("stone", new(0, .9f, 1), new(0, .9f, 8), 1.3f, 1.4f, .05f);
            m.Limb("stone", new(0, -.9f, 2), new(0, -1.1f, 8), 1.1f, 1.3f, -.1f);
        }, Tip: new(0, 0, 9)),
        FlamePipe = new((m, p) =>
        {
            m.Limb("stone", new(0, .5f, -3), new(0, .5f, 7), 1.1f, 1.1f);
            m.Ring("gold", new(0, .5f, 7), 1, .7f, turn: Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
            if (p.Limp == 0) m.Ball("gold", new(0, 1.2f, 9.6f), new Vector3(1.2f, 1.6f + .4f * Pose.Wave(p.Time), 1.4f) * (1 + p.Charge)).Glowing(.9f);
        }, Tip: null),
        Light = new((m, p) => m.Ball("vio", new(0, .5f + p.Charge * 2, 2.6f), 2.4f + p.Charge * 2.2f).Glowing(1), Tip: new(0, 2.5f, 2.6f));

    // ---- what they wear

    private static void Bandolier(Model m) => m.Ring("wood", new(0, 5, 0), 4.5f, .9f, .05f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, .8f));

    private static void Apron(Model m) => m.Ball("wood", new(0, .5f, 2.6f), new Vector3(5, 6.4f, 3.4f), -.05f);

    private static void Tanks(Model m)
    {
        foreach (int side in Sides) m.Limb("gold", new(side * 2.4f, .5f, -6.2f), new(side * 2.4f, 9, -6.2f), 2.7f, 2.7f, -.12f).Glossy(.5f);
        m.Ball("stone", new(0, 12, -6.2f), 1.3f);
    }

    private static void Stole(Model m)
    {
        m.Ring("gold", new(0, 8, 0), 4.2f, 1.1f, .1f);
        foreach (int side in Sides) m.Limb("red", new(side * 2, 7.5f, 3.2f), new(side * 2.2f, -3, 5.2f), 1, 1, .1f);
    }
}
