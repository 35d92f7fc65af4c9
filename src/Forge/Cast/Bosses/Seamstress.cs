using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The dressmaker of the second cellar, on eight needles. She dies with a curtsy.</summary>
internal sealed class Seamstress() : Family(Page.Scene)
{
    private static readonly Vector3 Heart = new(0, 10, -3);

    /// <summary>The pose's right arm lifts the shears, and its fall bends her at the waist.</summary>
    private static readonly Motion
        Bristle = new("Bristle", 220, 300, 90, 200)
        {
            { p => ref p.Charge, .5f, 1, 0 }, { p => ref p.Bob, 2, 5, -4, -1 }, { p => ref p.ArmRight, .3f, .5f, 0 },
        },
        Wind = new(Bristle, "Wind") { { p => ref p.Nod, -.3f, -.5f, .3f, 0 } },
        Stitch = new(Bristle, "Stitch")
        {
            { p => ref p.ArmRight, .8f, 1.5f, -.8f, -.3f }, { p => ref p.Jaw, .8f, 1.4f, 0 }, { p => ref p.Fall, -.1f, -.2f, .6f, .2f },
        },
        Sew = new("Sew", 120, 120, 120, 120)
        {
            { p => ref p.Nod, .5f }, { p => ref p.Fall, .25f }, { p => ref p.Jaw, 1, 0, 1, 0 }, { p => ref p.LegRight, .3f, 0, .3f, 0 },
        },
        Snap = new(Crawler.Drum, "Snap") { { p => ref p.ArmRight, .5f, 1.2f, 1.1f, 1.2f, 1.1f, .4f } },
        Curtsy = new("Die", 130, 130, 130, 130, 260, 160, 420, 130, 110, 110)
        {
            { p => ref p.Bob, 4, 7, 6, 7, 3, -2, -6, -3, 0 },
            { p => ref p.ArmRight, 1, 1.5f, 1.4f, 1.5f, .5f, 0, -.4f },
            { p => ref p.Jaw, 1.4f, 0, 1.4f, 0 },
            { p => ref p.LegRight, .6f, 1, .5f, .9f, 0 },
            { p => ref p.Nod, -.5f, -.5f, -.5f, -.5f, 0, .2f, .4f },
            { p => ref p.Fall, -.3f, -.4f, -.3f, -.4f, 0, .4f, .9f, .5f, .2f, 0 },
            { p => ref p.Limp, 0, 0, 0, 0, 0, 0, 0, .4f, .7f, 1 },
        };

    public override void Fill(Sketchbook book)
    {
        var seamstress = new Crawler { Hip = 15, Knee = 36, Span = 36, Thick = 1.5f, Lit = .2f, Gait = Crawler.Stalk, Pace = 3.6f, Body = Body };
        var dies = EnemyClip.Die with { Motion = Curtsy, Sound = "Seamstress/Curtsy" };
        book.AddEnemy("SpiderBoss", seamstress, attackSpeed: .26f, stain: "green", rim: "red", own:
        [
            dies, dies with { Name = "Explosion", Flags = ["Explosion"], Kind = Engine.ParameterKind.Flag },
            EnemyClip.Cast.For("CastPins", Bristle), EnemyClip.Cast.For("CastStitch", Stitch), EnemyClip.Cast.For("CastTwine", Wind),
            EnemyClip.Roar with { Motion = Snap, Sound = "Seamstress/Shears" },
            new("Sew", Sew, "Sew") { Loops = true, Sound = "Seamstress/Shears" },
        ]);
    }

    private static void Body(Model m, Pose p)
    {
        m.Ball("red", new(0, 3, -9), new Vector3(8, 8.5f, 10), -.28f).Textured(.1f);     // the bustle
        for (int flounce = 0; flounce < 2; flounce++)
            m.Cone("red", new(0, 2 - flounce * 5.5f, 0), 3.6f, 7 + flounce * 3.5f, 2.6f + flounce * 3.6f,
                ripple: 1, folds: 9, foldPhase: p.Stride * p.Frame + flounce * 2, lit: -.14f);
        m.Cone("bone", new(0, -7.6f, 0), 1, 10.4f, 9.6f, ripple: .9f, folds: 14);
        m.Bone(new(0, 5, 1), p.Limp * 1.3f - p.Lean * .5f + p.Fall, -.3f, 0, () =>
        {
            m.Blend(1.5f, () =>
            {
                m.Limb("red", Vector3.Zero, new(0, 7, 0), 2, 3.6f, -.08f);
                m.Ball("red", new(0, 9, 0), new Vector3(5.6f, 2.6f, 3.4f), -.08f);
            });
            m.Cone("bone", new(0, 13, 0), 2.2f, 2.4f, 1.7f, lit: .1f);
            foreach (int side in Sides) m.Limb("red", new(side * 6, 9, 0), new(side * 8.5f, 3, 2), 1.9f, 1.2f, -.05f);
            m.Limb("bone", new(-8.5f, 3, 2), new(-5, 3, 8), 1, 1.2f, .1f);
            var hand = new Vector3(9 + p.ArmRight * 2, 7 + p.ArmRight * 13, 6);
            m.Limb("bone", new(8.5f, 3, 2), hand, 1, 1.2f, .1f);
            m.Bone(hand, 0, 0, -.15f, () => Shears(m, p));
            Work(m, p);
            m.Bone(new(0, 19, .5f), p.Nod, 0, .2f, () => Head(m, p));
        });
    }

    /// <summary>What each spell shows before it goes off.</summary>
    private static void Work(Model m, Pose p)
    {
        if (p.Charge == 0) return;
        if (p.Motion == Bristle.Name)
            for (int pin = 0; pin < 11; pin++)
            {
                var way = new Vector3(MathF.Cos(pin * .314f), MathF.Sin(pin * .314f), 0) * (12 + 14 * p.Charge);
                m.Limb("stone", way * .7f + Heart, way + Heart, .55f, .55f, .6f);
                m.Ball("red", way + Heart, 1.7f).Glowing(1);
            }
        if (p.Motion == Wind.Name)
            for (int turn = -1; turn <= 1; turn++)
                m.Bone(new(-8, 34, 2), 0, 0, p.Frame,
                    () => m.Ring("bone", new(0, turn * 3.2f * p.Charge, 0), (5.5f - turn * turn * 1.5f) * p.Charge, 1.1f, .3f));
    }

    private static void Shears(Model m, Pose p)
    {
        foreach (int side in Sides)
            m.Bone(new(0, 3, 0), 0, 0, side * (.16f + p.Jaw * .35f), () =>
            {
                m.Limb("stone", Vector3.Zero, new(0, 13, 0), 1.1f, .4f, .45f);
                m.Ball("gold", new(0, -3.5f, 0), 1.4f);
            });
    }

    private static void Head(Model m, Pose p)
    {
        m.Ball("bone", Vector3.Zero, new Vector3(4, 5, 4), .15f);
        m.Ball("coat", new(0, 2.4f, -1.4f), new Vector3(4.8f, 4.2f, 4.4f), -.2f);
        m.Ball("coat", new(0, 7.4f, -2.4f), 2.8f, -.15f);
        m.Limb("stone", new(-6, 10.5f, -2), new(5, 6, -2), .55f, .55f, .45f);
        m.Stamp(new(0, -.4f, 4), Vector3.UnitZ, ["##.##", "#w.#w", ".....", ".....", ".qqq."], inset: 0);
        m.Swell("green", p, new(0, -3, 6), 4);
    }
}
