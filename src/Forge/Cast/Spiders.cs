using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The seamstress of the second cellar, and the balls of twine that she has sent out to work.</summary>
internal sealed class Spiders() : Family(Page.Scene)
{
    private static readonly EnemyClip Bursts =
        EnemyClip.Die with { Name = "Explosion", Motion = Crawler.Curl, Flags = ["Explosion"], Kind = ParameterKind.Flag };

    private static readonly Motion Unravel = new(Crawler.Curl, "Unravel") { { p => ref p.LegRight, 0 }, { p => ref p.Lean, 0 } };

    public override void Fill(Sketchbook book)
    {
        var spider = new Crawler { Thighs = "ghoul", Shins = "bone", Pairs = 3, Hip = 4, Knee = 13, Span = 15, Thick = .8f, Lit = .05f, Body = Twine };
        var seamstress = new Crawler { Hip = 15, Knee = 36, Span = 36, Thick = 1.5f, Lit = .2f, Body = Seamstress };
        book.AddEnemy("Spider", spider, attackSpeed: .55f, stain: "green", own: Bursts with { Motion = Unravel, Sound = "Foes/SpiderBursts" });
        book.AddEnemy("SpiderBoss", seamstress, stain: "green", own: [Bursts, EnemyClip.Die with { Motion = Crawler.Curl.Lasting(1300) }]);
    }

    private static void Twine(Model m, Pose p)
    {
        var ball = new Vector3(0, 6, -4);
        if (p.Motion == Unravel.Name && p.Limp > 0)
        {
            Loose(m, p);
            return;
        }
        m.Ball("wood", ball, 5.4f, -.2f);
        for (int turn = -1; turn <= 1; turn++)
            m.Bone(ball, -.1f, 0, -.6f, () => m.Ring("bone", new(0, turn * 3.1f, 0), turn == 0 ? 5.2f : 4.2f, 1, .08f));
        m.Limb("stone", ball, ball + new Vector3(1, 11, 0), .6f, .6f, .45f);
        m.Ball("red", new(0, 0, 3.5f), new Vector3(3.6f, 3, 3.6f), -.25f);
        m.Stamp(new(-1, 1.2f, 6.5f), Vector3.UnitZ, ["x..w", "..x."], inset: 0);
        m.Swell("green", p, new(0, 1, 8.5f), 3);
    }

    /// <summary>The ball has burst: its loops and what was inside fly apart and fall.</summary>
    private static void Loose(Model m, Pose p) => m.Upright(0, () =>
    {
        float reach = 4 + 13 * MathF.Sqrt(p.Limp), height = 12 * MathF.Sin(p.Limp * MathF.PI);
        for (int i = 0; i < 7; i++)
        {
            var way = new Vector3(MathF.Sin(i * .9f), 0, MathF.Cos(i * .9f)) * reach * (1 - i % 3 * .2f) + Vector3.UnitY * height * (1 - i % 2 * .5f);
            m.Rod("bone", .7f, .55f, .1f, Vector3.Zero, way * .5f + new Vector3(way.Z, 0, -way.X) * .25f, way);
            m.Ball("green", new Vector3(way.Z, way.Y * 1.3f, -way.X) * .8f, 3.4f - p.Limp * 2, .2f).Glowing(.8f);
        }
        m.Limb("stone", new(0, height, 0), new(9 * p.Limp, height + 11 - 10 * p.Limp, 5), .6f, .6f, .45f);
    });

    private static void Seamstress(Model m, Pose p)
    {
        m.Ball("red", new(0, 3, -9), new Vector3(8, 8.5f, 10), -.28f).Textured(.1f);     // the bustle
        for (int flounce = 0; flounce < 2; flounce++)
            m.Cone("red", new(0, 2 - flounce * 5.5f, 0), 3.6f, 7 + flounce * 3.5f, 2.6f + flounce * 3.6f,
                ripple: 1, folds: 9, foldPhase: p.Stride * p.Frame + flounce * 2, lit: -.14f);
        m.Cone("bone", new(0, -7.6f, 0), 1, 10.4f, 9.6f, ripple: .9f, folds: 14);
        m.Bone(new(0, 5, 1), p.Limp * 1.3f - p.Lean * .5f, -.3f, 0, () =>
        {
            m.Blend(1.5f, () =>
            {
                m.Limb("red", Vector3.Zero, new(0, 7, 0), 2, 3.6f, -.08f);
                m.Ball("red", new(0, 9, 0), new Vector3(5.6f, 2.6f, 3.4f), -.08f);
            });
            m.Cone("bone", new(0, 13, 0), 2.2f, 2.4f, 1.7f, lit: .1f);
            foreach (int side in Sides) m.Limb("red", new(side * 6, 9, 0), new(side * 8.5f, 3, 2), 1.9f, 1.2f, -.05f);
            m.Limb("bone", new(-8.5f, 3, 2), new(-5, 3, 8), 1, 1.2f, .1f);
            m.Limb("bone", new(8.5f, 3, 2), new(9, 7, 6), 1, 1.2f, .1f);
            m.Bone(new(9, 7, 6), 0, 0, -.15f, () => Shears(m, p));
            m.Bone(new(0, 19, .5f), p.Nod, 0, .2f, () => Head(m, p));
        });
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
