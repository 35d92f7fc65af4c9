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

    public override void Fill(Sketchbook book)
    {
        var glides = EnemyClip.Move with { Motion = Glide };
        book.AddEnemy("SerpentMelee", Serpent(1.15f, "green", Sabre).Build, Facing.Broad, own: glides);
        book.AddEnemy("SerpentMage", Serpent(1.15f, "sea", Staff, Crown).Build, Facing.Broad, own: glides);
        book.AddEnemy("SerpentBig", Serpent(1.5f, "green", Cleaver, Plates).Build, Facing.Broad, attackSpeed: .42f, own: glides);
    }

    private static Humanoid Serpent(float size, string scales, Action<Model, float> weapon, Action<Model, float>? worn = null) => new()
    {
        Skin = scales,
        Top = scales,
        Legless = true,
        SkinLight = -.02f,
        Hunch = .12f,
        Head = 3 * size,
        Chest = 4 * size,
        Belly = 3.6f * size,
        Torso = 9 * size,
        Arm = 8.5f * size,
        Leg = 6.5f * size,
        Thick = 1.6f * size,
        Hand = 1.7f * size,
        OnBody = (m, p) =>
        {
            m.Ball("bone", new(0, 4.4f * size, 1.6f * size), new Vector3(2.6f, 4.8f, 2.2f) * size, -.08f);
            Coil(m, p, size, scales);
            worn?.Invoke(m, size);
        },
        OnHead = (m, p) =>
        {
            m.Ball(scales, new(0, -2 * size, -2.2f * size), new Vector3(8.4f, 7, 1.3f) * size, -.06f);        // the hood
            m.Ball("bone", new(0, -2.4f * size, -1.2f * size), new Vector3(5.4f, 5, 1.1f) * size, -.12f);
            m.Blend(1.2f, () =>
            {
                m.Ball(scales, new(0, 3.4f * size, 1.4f * size), new Vector3(3.6f, 2.5f, 3.8f) * size, -.06f).Textured(.16f, .6f);
                m.Ball(scales, new(0, 2.2f * size, 5.4f * size), new Vector3(2.5f, 1.3f, 3.9f) * size, -.04f).Textured(.16f, .6f);
            });
            m.Ball("red", new(0, .8f * size - p.Jaw, 5 * size), new Vector3(1.7f, .5f + p.Jaw, 2.8f) * size, -.1f);
            foreach (int side in Sides) m.Limb("bone", new(side * 1.4f * size, 1.2f * size, 7.4f * size), new(side * 1.3f * size, -1.4f * size, 7.2f * size), .8f, .3f, .1f);
            if (p.Motion == "Idle" && p.Frame == 2) m.Limb("red", new(0, 1.2f * size, 8 * size), new(0, .6f * size, 11.5f * size), .6f, .5f, .3f);
            m.Stamp(new(0, 4.4f * size, 3.6f * size), Vector3.UnitZ, ["#....#", ".s..s."], ["##.#", "s..s"]);
        },
        InRight = (m, p) => m.Upright(p.Tool, () => weapon(m, size)),
    };

    private static void Coil(Model m, Pose p, float size, string scales)
    {
        float hip = (6.5f * size + 1 + p.Bob) * MathF.Cos(MathF.Min(p.Fall, 1.5f)) + 3 * size * MathF.Min(p.Fall, 1);
        m.Bone(Vector3.Zero, p.Fall - p.Lean - .12f, -p.Twist, 0, () =>     // stays on the floor whatever the trunk does
        {
            m.Blend(1.5f, () =>
            {
                m.Limb(scales, new(0, 0, 0), new(0, 3.4f * size - hip, 1.2f * size), 3.6f * size, 3.6f * size);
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

    private static void Sabre(Model m, float size)
    {
        m.Limb("gold", new(0, 0, -1.4f), new(0, 0, 1), .8f, .8f);
        m.Blend(.5f, () =>
        {
            m.Limb("stone", new(0, 0, 1.5f), new(0, -.6f, 6), 1, 1.2f, .35f);
            m.Limb("stone", new(0, -.6f, 6), new(0, 1.8f, 10.5f), 1.2f, .4f, .35f);
        });
    }

    private static void Cleaver(Model m, float size)
    {
        m.Limb("wood", new(0, 0, -4), new(0, 0, 6), 1, 1, .1f);
        m.Box("stone", new(0, -1, 11), new(.8f, 3.4f, 5), .5f, .3f);
        m.Box("red", new(0, -4, 11.5f), new(.9f, .8f, 4), .3f);
    }

    private static void Staff(Model m, float size)
    {
        m.Limb("gold", new(0, -7, 1), new(0, 9, 1), .7f, .7f);
        m.Ring("gold", new(0, 11.5f, 1), 2.2f, .7f, .1f, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        m.Ball("green", new(0, 11.5f, 1), 1.3f).Glowing(1);
    }

    private static void Crown(Model m, float size)
    {
        m.Ring("gold", new(0, 5.4f, 1.4f), 3.2f, .8f, .1f);
        m.Limb("vio", new(0, 6, 3.4f), new(0, -5, 4.6f), 1.8f, 2.2f);
    }

    private static void Plates(Model m, float size)
    {
        foreach (int side in Sides) m.Ball("wood", new(side * 7, 11.4f, 0), new Vector3(3.4f, 2.6f, 3.4f), .1f);
        m.Ring("wood", new(0, 1.5f, 0), 5.2f, 1.2f, .1f);
    }
}
