using System.Numerics;

namespace Forge;

/// <summary>A carousel horse, with the awnings for wings. Its jockey never got off, and has grown round the pole.</summary>
internal sealed class TwistedMount() : Family(Page.Scene)
{
    private const int Gores = 6, Coils = 10;

    public override void Fill(Sketchbook book)
    {
        var horse = Mount.Horse("bone", hooves: "gold", length: 20, lit: -.05f);
        horse.OnNeck = (m, p) => m.HorseHead(p, lit: .15f, () => Bridle(m));
        horse.OnBody = Carousel;
        horse.OnFloor = Thrown;
        book.AddMount(Name, horse, stain: "red");
    }

    private static void Bridle(Model m)
    {
        m.Ring("red", new(8, -.3f, 0), 2.7f, .65f, turn: Dread.Along(Vector3.UnitX));
        m.Limb("red", new(0, -1.5f, 3), new(8, -1, 2.6f), .6f, .6f);
        m.Mark(new(3, 1.4f, 3), "###", "o#o");
    }

    private static void Carousel(Model m, Pose p)
    {
        m.Hair("gold", p, new(0, 15, 24), new(0, 6, 19), 4, 6);
        m.Hair("gold", p, new(0, 4, -4), new(0, 1, -5), 3, 13, -.05f);
        m.Ball("red", new(0, .6f, 9), new Vector3(5.4f, 5.2f, 5), -.1f);
        m.Ring("gold", new(0, 2.5f, 20.5f), 5, .9f, .1f, Dread.Along(new(0, 1, .8f)));
        m.Flank(new(0, 0, 9), () =>
        {
            m.Ball("gold", new(0, -1, 5.4f), new Vector3(1.6f, 1.6f, .8f), .3f);
            m.Limb("gold", new(0, -15 * (1 - p.Limp), 0), new(0, 6, 0), .9f, .9f);
            if (p.Spin == 0) m.Bone(new(0, 5, 0), 0, 0, 0, () => Jockey(m, p));
            if (p.KneeLeft < 1) Awning(m, p, new(-2, 4, 5), raised: 0, lit: 0);
            if (p.Flare > 0) Awning(m, p, new(1, 5, -5), raised: .7f * p.Flare, lit: -.25f);
        });
    }

    /// <summary>The pole has snapped, and takes its jockey over the horse's head.</summary>
    private static void Thrown(Model m, Pose p)
    {
        if (p.Spin == 0) return;
        float way = p.Spin, height = 25 + 30 * way - 53 * way * way;
        m.Flank(Vector3.Zero, () => m.Bone(new(-2 + 42 * way, height, 4 * way), 0, 0, -way * 1.6f, () => Jockey(m, p)));
        if (p.KneeLeft == 1) m.Flank(new(0, 2, -8), () => Awning(m, p, new(-4, 0, -6), raised: .1f, lit: -.1f));
    }

    private static void Jockey(Model m, Pose p)
    {
        m.Limb("gold", Vector3.Zero, new(0, 29, 0), .95f, .95f, .1f).Glossy(.3f);
        m.Ball("gold", new(0, 30, 0), 2.2f, .2f).Glossy(.3f);
        var coil = Enumerable.Range(0, Coils).Select(i => new Vector3(MathF.Sin(i * 1.5f) * 2.8f, i * 1.9f, MathF.Cos(i * 1.5f) * 2.8f));
        new Curve([.. coil]).Draw(m, "red", .05f, 2.2f, 1.6f, 1.3f);
        m.Rod("red", 1.1f, .7f, 0, new(1, 14, 2), new(-5, 19, 2), new(-1.5f, 25, 1));
        m.Ball("bone", new(-.5f, 25.5f, 1.2f), 1.4f, .2f);
        m.Bone(new(4.5f, 20.5f, 2), -.3f, 0, -.45f, () =>
        {
            m.Ball("skin", Vector3.Zero, new Vector3(3.5f, 3.8f, 3), .15f);
            m.Ball("red", new(0, 2.6f, 0), new Vector3(3.8f, 2.2f, 3.2f), .1f);
            m.Limb("red", new(2, 2.2f, 1), new(6.5f, 2, 1), .9f, .6f, -.2f);
            m.Mark(new(.3f, -1, 3), p.Jaw > .3f ? ["##.##", ".....", ".##.."] : ["gg.gg", ".....", "..g.."]);
        });
    }

    /// <summary>Striped gores with scalloped ends. They lie along the flank at rest and fan out in flight.</summary>
    private static void Awning(Model m, Pose p, Vector3 root, float raised, float lit)
    {
        for (int i = 0; i < Gores; i++)
        {
            var (sin, cos) = MathF.SinCos(float.Lerp(.1f - i * .13f, raised + .95f + p.ArmRight * .5f - i * .23f, p.Flare));
            var tip = root + new Vector3(-cos, sin, 0) * (15 + p.Flare * 13 - i * (.6f + p.Flare));
            m.Limb(i % 2 == 0 ? "red" : "bone", root, tip, .8f, 1.3f + p.Flare * 1.7f, lit + .1f);
        }
    }
}
