using System.Numerics;
using static Forge.Growths;
using static Forge.Mass;

namespace Forge;

/// <summary>A slug that has a tin bath for a shell, and its young under an egg cup.</summary>
internal sealed class Slugs() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        var slug = new Mass
        {
            Ramp = "gold",
            Lit = -.28f,
            Gloss = .3f,
            Holds = Bath,
            Lumps =
            [
                new(Seen(2, 3.5f, 0), 6), new(Seen(10, 6, 1), 4.4f), new(Seen(11.5f, 11, 1), 3.6f), new(Seen(-6, 3, 0), 5), new(Seen(-13, 1.5f, 0), 2.8f),
            ],
        };
        book.AddEnemy("Slug", slug, attackSpeed: .48f, stain: "gold", own: Division);
        var young = new Mass
        {
            Ramp = "gold",
            Lit = -.15f,
            Holds = EggCup,
            Lumps = [new(new(0, 1.8f, 0), 3), new(Seen(5, 2.6f, 1), 2.3f), new(Seen(-5.5f, 1, 0), 1.6f)],
        };
        book.AddEnemy("SlugParasite", young, attackSpeed: .9f, stain: "gold", own: Parasites.Clips);
    }

    private static void Bath(Model m, Pose p)
    {
        Carry(m, p, Seen(-3.5f, 9, 0), -.14f + p.Limp * .6f + p.Lean * .4f, () =>
        {
            m.Cone("stone", new(0, 4.5f, 0), 4.5f, 10.5f, 8, squash: .62f, lit: .12f).Textured(.18f, .3f);
            m.Cone("stone", Vector3.Zero, .7f, 11.8f, 11.8f, squash: .62f, lit: .35f);
            m.Cone("stone", new(0, 5.5f, 0), .35f, 9.7f, 9.7f, squash: .62f, lit: -.1f);
            foreach (int side in Sides)
            {
                m.Limb("stone", new(side * 5.5f, 9, 1), new(side * 6.5f, 12.5f, 1), 1.1f, .7f, .1f);
                m.Ball("stone", new(side * 6.9f, 13, 1), 1.3f, .3f);
            }
            m.Ring("stone", new(-12, 3, 0), 2.2f, .6f, .3f, Dread.Along(Vector3.UnitZ));
            m.Ball("wood", new(3, 3, 5.4f), new Vector3(2, 1.4f, .8f), -.05f).Textured(.3f);
        });
        Stalks(m, p, Seen(11.5f, 13, 1), length: 5.5f, eye: 1.5f);
        m.Mark(Carried(p, Seen(13, 9.5f, 4.4f)), p.Jaw > 0 ? ["###", "#r#", ".#."] : ["kkk"]);
        m.Swell("green", p, Carried(p, Seen(16.5f, 10, 2)));
    }

    private static void EggCup(Model m, Pose p)
    {
        Carry(m, p, Seen(-1.5f, 4 + p.Jaw * 2.5f, 0), p.Jaw * .3f + p.Limp * .8f, () =>
        {
            m.Lathe("bone", 0, 0, .25f, (0, 3.6f), (2, 3.2f), (3.8f, 1));
            m.Limb("bone", new(0, 3, 0), new(0, 7, 0), .7f, .7f, .2f);
            m.Cone("bone", new(0, 7.4f, 0), .4f, 2.7f, 2.7f, squash: .5f, lit: .3f);
            m.Ring("blue", new(0, .4f, 0), 3.3f, .6f, .1f);
        });
        Stalks(m, p, Seen(5.5f, 4, 1), length: 4, eye: .9f);
    }

    /// <summary>They rise with the wind-up and droop in death.</summary>
    private static void Stalks(Model m, Pose p, Vector3 root, float length, float eye) => Carry(m, p, root, -p.Limp * 1.3f, () =>
    {
        foreach (int side in Sides)
        {
            var tip = new Vector3(.25f + side * .42f + Pose.Wave(p.Time + side * .2f) * .1f, 1 + p.Charge * .8f - side * .12f, 0) * length;
            m.Limb("gold", new(side * eye * .6f, 0, 0), tip, .8f, .55f, -.1f);
            m.Ball("bone", tip, eye, .3f);
            if (eye > 1) m.Mark(tip + new Vector3(.4f, 0, eye), "#");
        }
    });
}
