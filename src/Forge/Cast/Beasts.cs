using System.Numerics;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>Beasts on four feet and on wings.</summary>
internal sealed class Beasts() : Family(Page.Scene, ["Cast/Rig"])
{
    private static readonly Motion Scuttle = new(Motions.Move, "Move", 45, 45, 45, 45, 45, 45) { { p => ref p.Lean, 0 } };

    /// <summary>A low body neither leans nor twists: it lifts its front.</summary>
    private static readonly Motion Snap = new(EnemyMotions.Attack) { { p => ref p.Lean, 0 } };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("Salamandra", Salamandra, Facing.Side, own: [EnemyClip.Move with { Motion = Scuttle }, EnemyClip.Attack with { Motion = Snap }]);
        book.AddEnemy("Wyvern", Wyvern, Facing.Winged);
    }

    /// <summary>A low lizard, black and red, on whose back a fire burns.</summary>
    private static Model Salamandra(Pose p)
    {
        var m = new Model();
        m.Body(p, 5, () =>
        {
            float rear = p.Charge * 8 + p.Jaw * 2, breath = p.Bob * .4f;       // lifts its front before it strikes or spits
            m.Blend(2, () =>
            {
                m.Ball("red", new(0, 5 + breath, -4), new Vector3(4.6f, 3.6f, 5.4f), -.12f).Textured(.16f);
                m.Limb("red", new(0, 5 + breath, 0), new(0, 6.4f + rear * .8f + breath, 5.5f), 3.9f, 3, -.1f).Textured(.16f);
            });
            m.Tentacle("red", new(0, 4.6f, -8), MathF.PI, -.1f, 15, 2.8f, .5f, p.Time, .6f, lit: -.08f);
            foreach (int side in Sides)
                foreach (int end in Sides)
                {
                    var step = p.Step(side * end > 0 ? 0 : .5f, reach: 5.5f, lift: 2);
                    float up = end > 0 ? rear * .6f : 0;
                    var knee = new Vector3(side * 6.4f, 4 + up, end * 4.4f) + step * .6f;
                    m.Blend(.5f, () =>
                    {
                        m.Limb("red", new(side * 3.4f, 4.6f + up * .5f, end * 4.4f), knee, 1.7f, 1.3f);
                        m.Limb("red", knee, new Vector3(side * 6.8f, 1 + up, end * 4.4f + 1) + step, 1.3f, 1.3f);
                    });
                }
            foreach (var (x, z) in new[] { (2.6f, 3f), (-2.4f, -1f), (2.4f, -5f) }) m.Ball("coat", new(x, 7.4f, z), new Vector3(1.9f, 1.2f, 2), -.2f);
            for (int i = 0; i < 5 && p.Fall < .5f; i++)             // the fire on its back goes out with it
            {
                float flicker = 1 + p.Charge * 1.3f + .45f * Wave(p.Time * 2 + i * .37f), z = 4.5f - i * 3, raised = MathF.Max(0, z) * rear * .14f;
                var root = new Vector3(0, 8 + raised, z);
                m.Limb(i % 2 == 0 ? "gold" : "red", root, root + new Vector3(0, 1.5f + 2.6f * flicker, -1.6f), 1.5f, .4f).Glowing(i % 2 == 0 ? .85f : 1);
            }
            m.Bone(new(0, 8 + rear, 8), -p.Nod - rear * .05f, 0, 0, () =>
            {
                m.Blend(1, () =>
                {
                    m.Ball("red", new(0, .6f, 1.6f), new Vector3(3.7f, 2.7f, 3.8f), .02f);
                    m.Ball("red", new(0, .2f, 5), new Vector3(2.6f, 1.6f, 2.6f), .04f);
                });
                float open = MathF.Max(p.Jaw, p.Charge);
                m.Ball(open > 0 ? "gold" : "bone", new(0, -1.2f - open, 4), new Vector3(2.3f, .7f + open, 2.9f)).Glowing(open * .9f);
                m.Stamp(new(-2.6f, 1.8f, 3), Vector3.UnitZ, ["##", "x#"], inset: 0);
                if (p.Charge == 1) m.Glint(new(0, -1, 8.5f));
            });
        });
        return m;
    }

    /// <summary>Something between a wasp, a crow and a dead bat; it never lands while it lives.</summary>
    private static Model Wyvern(Pose p)
    {
        const float hover = 12, dive = .9f;
        var m = new Model();
        float height = hover * (1 - dive * MathF.Min(p.Fall, 1)) + 1.5f * Wave(p.Time);
        m.Body(p, height + 4, () => m.Bone(new(0, height, 0), 0, 0, 0, () =>
        {
            m.Blend(1.5f, () =>
            {
                m.Ball("blue", new(0, 5, 0), new Vector3(3.8f, 3.8f, 5), .12f).Textured(.12f);
                m.Limb("blue", new(0, 4, -3), new(0, 1, -7), 3, 1.8f, .1f);
            });
            m.Tentacle("blue", new(0, 1.5f, -7), MathF.PI, -.7f, 14, 1.8f, 1.3f, p.Time, .5f, lit: .12f);
            var head = new Vector3(0, 11 + p.Charge * 4, 7 + p.Jaw * 2 - p.Charge * 3);
            m.Limb("blue", new(0, 6.5f, 3), head, 2.2f, 1.7f);
            m.Blend(.8f, () =>
            {
                m.Ball("blue", head + new Vector3(0, .4f, .6f), new Vector3(2.8f, 2.4f, 2.9f), .08f);
                m.Limb("bone", head + new Vector3(0, .2f, 2.4f), head + new Vector3(0, -.8f + p.Jaw, 7.5f), 1.5f, .4f, .05f);
            });
            if (p.Jaw > 0) m.Limb("bone", head + new Vector3(0, -1, 2), head + new Vector3(0, -3.4f, 6), 1, .3f, -.05f);
            if (p.Charge > 0) m.Ball("sea", head + new Vector3(0, -1.6f, 8), 1 + p.Charge * 2.2f).Glowing(1);
            m.Limb("bone", head + new Vector3(0, 2, -1), head + new Vector3(0, 4.4f, -4.4f), .9f, .3f);
            m.Stamp(head + new Vector3(0, 1.4f, 3), Vector3.UnitZ, ["s..s"], ["s.s"]);
            foreach (int side in Sides)
            {
                float beat = p.Fall > 0 ? -.2f : p.Charge > 0 ? .75f * p.Charge : .7f * Wave(p.Time + .1f);
                m.Bone(new(side * 2.4f, 7, 0), 0, side * -.25f, side * (beat + .25f), () =>
                {
                    m.Limb("blue", Vector3.Zero, new(side * 8, 3, 0), 1.3f, 1, .1f);
                    m.Limb("blue", new(side * 8, 3, 0), new(side * 17, 0, -1), 1, .4f, .1f);
                    m.Ball("vio", new(side * 6, -.6f, -1.4f), new Vector3(5.6f, 3.6f, .6f), .3f);
                    m.Ball("vio", new(side * 11.5f, -1, -1.6f), new Vector3(4.6f, 2.8f, .6f), .22f);
                });
                m.Limb("blue", new(side * 2, 2.4f, -1), new(side * 2.6f, -1.6f, .6f + p.Push), 1.2f, .6f);
                m.Limb("bone", new(side * 2.6f, -1.6f, .6f + p.Push), new(side * 2.6f, -3.6f, 2 + p.Push), .7f, .3f);
            }
        }));
        return m;
    }
}
