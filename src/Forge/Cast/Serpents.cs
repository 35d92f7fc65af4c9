using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The serpent people: a cobra's hood and arms on a thick coil.</summary>
internal sealed class Serpents() : Family(Page.Scene, ["Cast/Rig"])
{
    /// <summary>It glides: the coil does what legs do elsewhere.</summary>
    private static readonly Motion Glide = new(Motions.Move)
    {
        { p => ref p.Bob, 0, .5f, 1, .5f, 0, -.5f },
        { p => ref p.Lean, .2f },
        { p => ref p.ArmRight, .5f, .6f, .7f, .6f, .5f, .4f },
    };

    /// <summary>Rears to its full height with both hands on the cleaver, and brings its whole weight down.</summary>
    private static readonly Motion Cleave = new(EnemyMotions.Attack, "Cleave", 90, 140, 50, 90, 110)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, 2, 2.9f, 1.6f, 1.4f, .6f },
        { p => ref p.Bob, 2, 5, -2, -3, -1 },
        { p => ref p.Lean, -.2f, -.45f, .6f, .7f, .25f },
        { p => ref p.Twist, 0 },
        { p => ref p.Jaw, .5f, 1, 1, .5f, 0 },
        { p => ref p.Tool, -1.4f, -2.2f, .35f, .5f, .2f },
    };

    public override void Fill(Sketchbook book)
    {
        EnemyClip[] coiled = [EnemyClip.Move with { Motion = Glide }, EnemyClip.Die with { Motion = EnemyMotions.Sink }];
        book.AddEnemy("SerpentMelee", Serpent(1.15f, "green").With(Sabre), Facing.Broad, own: coiled);
        book.AddEnemy("SerpentMage", Serpent(1.15f, "sea", Sash).With(Staff), Facing.Broad, own: coiled);
        book.AddEnemy("SerpentBig", Serpent(1.5f, "wood", Plates).With(Cleaver), Facing.Broad, attackSpeed: .42f,
            own: [EnemyClip.Attack.For("MeleeHeavy", Cleave), .. coiled]);
    }

    private static Humanoid Serpent(float size, string scales, Action<Model>? worn = null) => new()
    {
        Skin = scales,
        Top = scales,
        Legless = true,
        SkinLight = -.02f,
        Hunch = .12f,
        Head = 1.6f * size,
        Chest = 3.5f * size,
        Belly = 3.2f * size,
        Torso = 8 * size,
        Arm = 8.5f * size,
        Leg = 6.5f * size,
        Thick = 1.35f * size,
        Hand = 1.5f * size,
        OnBody = (m, p) =>
        {
            m.Ball("bone", new(0, 4.4f * size, 1.6f * size), new Vector3(2.6f, 4.8f, 2.2f) * size, -.08f);
            Coil(m, p, size, scales);
            worn?.Invoke(m);
        },
        OnHead = (m, p) => Head(m, p, size, scales),
    };

    private static void Head(Model m, Pose p, float size, string scales)
    {
        float flare = 1 + .25f * p.Charge - .45f * p.Limp;
        m.Bone(new Vector3(0, 2.6f, -1.2f) * size, 0, -.45f, 0, () =>          // turned to the viewer: seen from the side a hood is a line
        {
            m.Ball(scales, Vector3.Zero, new Vector3(7 * flare, 6, 1.2f) * size, -.06f);
            m.Ball("red", new Vector3(0, -.6f, .7f) * size, new Vector3(5.2f * flare, 4.4f, 1) * size, -.08f);
        });
        m.Limb("bone", new Vector3(0, -1, 1.2f) * size, new Vector3(0, 4.6f, 1.6f) * size, 2 * size, 1.7f * size, -.05f);
        m.Bone(new Vector3(0, 6.2f, 1.4f) * size, p.Limp * .6f, 0, 0, () =>
        {
            m.Blend(1.2f, () =>
            {
                m.Ball(scales, new Vector3(0, .4f, .4f) * size, new Vector3(3.2f, 2.3f, 3.2f) * size, .02f);
                m.Ball(scales, new Vector3(0, 0, 3.4f) * size, new Vector3(2.3f, 1.3f, 2.8f) * size, .04f);
            });
            m.Ball("red", new(0, -1.2f * size - p.Jaw, 3 * size), new Vector3(1.6f, .4f + p.Jaw, 2.4f) * size, -.1f);
            if (p.Jaw > 0) foreach (int side in Sides) m.Limb("bone", new Vector3(side * 1.3f, -.6f, 5) * size, new Vector3(side * 1.2f, -2.8f, 4.8f) * size, .8f, .3f, .3f);
            if (p is { Motion: "Idle", Frame: 2 }) m.Limb("red", new Vector3(0, -.8f, 6) * size, new Vector3(0, -1.4f, 9) * size, .6f, .5f, .3f);
            m.Stamp(new Vector3(0, 1.2f, 3) * size, Vector3.UnitZ, ["##..##", "#x..x#"], ["##.#", "#x.x"]);
        });
    }

    private static void Coil(Model m, Pose p, float size, string scales)
    {
        float hip = 6.5f * size + 1 + p.Bob;
        m.Bone(Vector3.Zero, -p.Lean - .12f, -p.Twist, 0, () =>     // stays on the floor whatever the trunk does
        {
            m.Blend(1.5f, () =>
            {
                m.Limb(scales, new(0, 0, 0), new(0, 3.4f * size - hip, 1.2f * size), 3.1f * size, 3.3f * size);
                m.Ball(scales, new(0, 3 * size - hip, 0), new Vector3(5.6f, 3, 4.8f) * size, -.04f);
            });
            var root = new Vector3(-2 * size, 2.2f * size - hip, -3.5f * size);
            m.Bone(root, 0, 0, 0, () =>
            {
                var at = Vector3.Zero;
                m.Blend(.6f, () =>
                {
                    for (int i = 0; i < 7; i++)                     // the tail sweeps the floor
                    {
                        var next = at + new Vector3(Pose.Wave(p.Time - i * .16f) * 1.5f, i > 4 ? .7f : -.12f, -2.1f) * size;
                        m.Limb(scales, at, next, (2.7f - i * .34f) * size, (2.4f - i * .34f) * size, -.02f);
                        at = next;
                    }
                });
            });
        });
    }

    private static readonly Weapon Sabre = new((m, p) =>
    {
        m.Limb("gold", new(0, 0, -1.4f), new(0, 0, 1), .8f, .8f);
        m.Blend(.5f, () =>
        {
            m.Limb("stone", new(0, 0, 1.5f), new(0, -.6f, 6), 1, 1.2f, .35f);
            m.Limb("stone", new(0, -.6f, 6), new(0, 1.8f, 10.5f), 1.2f, .4f, .35f);
        });
    }, Tip: new(0, 1.8f, 10.5f));

    private static readonly Weapon Cleaver = new((m, p) =>
    {
        m.Limb("wood", new(0, 0, -4), new(0, 0, 6), 1, 1, .1f);
        m.Box("stone", new(0, -1, 11), new(.8f, 3.4f, 5), .5f, .3f);
        m.Box("red", new(0, -4, 11.5f), new(.9f, .8f, 4), .3f);
    }, Tip: new(0, 2, 16));

    private static readonly Weapon Staff = new((m, p) =>
    {
        m.Limb("gold", new(0, -7, 1), new(0, 9, 1), .7f, .7f);
        m.Ring("gold", new(0, 11.5f, 1), 2.2f, .7f, .1f, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        m.Ball("green", new(0, 11.5f, 1), 1.6f + p.Charge * 2.4f).Glowing(1);
    }, Tip: new(0, 11.5f, 1));

    private static void Sash(Model m)
    {
        m.Ring("gold", new(0, 5.4f, 1.4f), 3.2f, .8f, .1f);
        m.Limb("vio", new(0, 6, 3.4f), new(0, -5, 4.6f), 1.8f, 2.2f);
    }

    private static void Plates(Model m)
    {
        foreach (int side in Sides) m.Ball("stone", new(side * 6.2f, 10, 0), new Vector3(3.4f, 2.6f, 3.4f)).Glossy(.4f);
        m.Ring("stone", new(0, 1.5f, 0), 4.8f, 1.2f);
    }
}
