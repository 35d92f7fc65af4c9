using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The hooded brothers. All share one body; what they carry tells them apart.</summary>
internal sealed class Cultists() : Family(Page.Scene, ["Cast/Rig"])
{
    /// <summary>Long guns are carried across the body and fired with both hands.</summary>
    private static readonly Motion
        Carry = new(Motions.Idle) { { p => ref p.ArmRight, .5f }, { p => ref p.ArmLeft, .9f }, { p => ref p.SpreadLeft, -.3f }, { p => ref p.Tool, -.75f } },
        March = new(Motions.Move) { { p => ref p.ArmRight, .5f }, { p => ref p.ArmLeft, .9f }, { p => ref p.SpreadLeft, -.3f }, { p => ref p.Tool, -.75f } },
        Aim = new(Motions.Shoot) { { p => ref p.ArmLeft, 1.2f, 1.5f, 1.8f, 1.5f }, { p => ref p.SpreadLeft, -.3f }, { p => ref p.ElbowLeft, .1f } };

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

    private static readonly EnemyClip[] LongGun =
    [
        EnemyClip.Shoot with { Motion = Aim }, EnemyClip.Move with { Motion = March },
        EnemyClip.Idle with { Motion = Carry }, EnemyClip.Stand with { Motion = Carry },
    ];

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("NewCultistMelee", Brother(Knife).Build);
        book.AddEnemy("NewCultistGunner", Brother(Pistol, Bandolier).Build, own: EnemyClip.Rage with { Motion = Salute, Key = ["RageFireTrigger"] });
        book.AddEnemy("NewCultistRifle", Brother(Rifle).Build, own: LongGun);
        book.AddEnemy("NewCultistShotgun", Brother(Shotgun, Bandolier).Build, own: LongGun);
        book.AddEnemy("NewCultistFlamethrower", Brother(FlamePipe, Tanks).Build, own: LongGun);
        book.AddEnemy("NewCultistMage", Brother(Light, Stole).Build, attackSpeed: .65f);
    }

    private static Humanoid Brother(Action<Model> weapon, Action<Model>? worn = null) => new()
    {
        Top = "red",
        Hunch = .12f,
        Head = 5,
        Robe = 7,
        OnHead = (m, p) =>
        {
            m.Blend(1.5f, () =>
            {
                m.Ball("red", new(0, 4.4f, -.8f), new Vector3(5.9f, 5.9f, 5.7f));
                m.Limb("red", new(0, 8, -1.5f), new(0, 10.8f, -3.4f), 3, .8f);
            });
            m.Ball("vio", new(0, 3.6f, 2.6f), new Vector3(3.9f, 3.9f, 3.2f), -.9f);     // nobody has seen a face in there
            m.Stamp(new(0, 3.8f, 5.4f), Vector3.UnitZ, ["w..w"], ["w.w"]);
        },
        OnBody = (m, p) =>
        {
            m.Ring("gold", new(0, 1.6f, 0), 3.6f, .7f);
            m.Limb("gold", new(.5f, 1, 3.4f), new(.8f, -4, 4.6f), .6f, .6f);
            worn?.Invoke(m);
        },
        InRight = (m, p) => m.Upright(p.Tool, () => weapon(m)),
    };

    private static void Knife(Model m)
    {
        m.Limb("wood", new(0, 0, -1), new(0, 0, 1.5f), .7f, .7f);
        m.Limb("stone", new(0, 0, 2), new(0, .8f, 8), 1.1f, .3f, .5f);
    }

    private static void Pistol(Model m)
    {
        m.Limb("stone", new(0, .8f, 0), new(0, .8f, 5.5f), 1.2f, 1.1f, -.05f);
        m.Limb("wood", new(0, .5f, 0), new(0, -1.8f, -.8f), 1, 1);
    }

    private static void Rifle(Model m)
    {
        m.Limb("wood", new(0, -1.4f, -5), new(0, .4f, 7), 1.7f, .9f, .25f);
        m.Limb("stone", new(0, 1, 4), new(0, 1, 14), .8f, .8f, -.05f);
    }

    private static void Shotgun(Model m)
    {
        m.Limb("wood", new(0, -1.2f, -4.5f), new(0, .2f, 1), 1.7f, 1.3f, .25f);
        foreach (int side in Sides) m.Limb("stone", new(side * .8f, .9f, 1), new(side * .8f, .9f, 8), 1.2f, 1.2f, .1f);
    }

    private static void FlamePipe(Model m)
    {
        m.Limb("stone", new(0, .5f, -3), new(0, .5f, 7), 1.1f, 1.1f);
        m.Ring("gold", new(0, .5f, 7), 1, .7f, turn: Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        m.Ball("gold", new(0, 1.2f, 9.6f), new Vector3(1.2f, 1.6f, 1.4f)).Glowing(.9f);
    }

    private static void Light(Model m) => m.Ball("vio", new(0, .5f, 2.2f), 2.4f).Glowing(.95f);

    private static void Bandolier(Model m) => m.Ring("wood", new(0, 5, 0), 4.5f, .9f, .05f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, .8f));

    private static void Tanks(Model m)
    {
        foreach (int side in Sides) m.Limb("stone", new(side * 2.4f, .5f, -5.6f), new(side * 2.4f, 8, -5.6f), 2.5f, 2.5f, .1f);
        m.Ball("gold", new(0, 10.5f, -5.6f), 1.3f);
    }

    private static void Stole(Model m)
    {
        m.Ring("gold", new(0, 8, 0), 4.2f, 1.1f, .1f);
        foreach (int side in Sides) m.Limb("vio", new(side * 2, 7.5f, 3.2f), new(side * 2.2f, -3, 5.2f), 1, 1, .2f);
    }
}
