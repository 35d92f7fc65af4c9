using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The balls of twine that the seamstress of the second cellar has sent out to work.</summary>
internal sealed class Spiders() : Family(Page.Scene)
{
    private static readonly EnemyClip Bursts =
        EnemyClip.Die with { Name = "Explosion", Motion = Crawler.Curl, Flags = ["Explosion"], Kind = ParameterKind.Flag };

    private static readonly Motion Unravel = new(Crawler.Curl, "Unravel") { { p => ref p.LegRight, 0 }, { p => ref p.Lean, 0 } };

    public override void Fill(Sketchbook book)
    {
        var spider = new Crawler { Thighs = "ghoul", Shins = "bone", Pairs = 3, Hip = 4, Knee = 13, Span = 15, Thick = .8f, Lit = .05f, Body = Twine };
        book.AddEnemy("Spider", spider, attackSpeed: .55f, stain: "green", own: Bursts with { Motion = Unravel, Sound = "Foes/SpiderBursts" });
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
}
