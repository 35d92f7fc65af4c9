using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>What came from elsewhere.</summary>
internal sealed class Aliens() : Family(Page.Scene, ["Cast/Rig"])
{
    private static readonly int[] Sides = [-1, 1];

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("MiGo", MiGo, Facing.Broad);
        book.AddEnemy("DarkYoung", DarkYoung, Facing.Broad, attackSpeed: .38f);
    }

    /// <summary>A pink crust on thin legs, membranes on its back, a furrowed lump with coloured lights for a head.</summary>
    private static Model MiGo(Pose p)
    {
        var m = new Model();
        m.Body(p, 9, () => m.Bone(new(0, p.Bob, 0), p.Lean * .4f, p.Twist * .6f, 0, () =>
        {
            foreach (int side in Sides)
            {
                float beat = .22f * Wave(p.Time) + (p.Jaw > 0 ? .5f : 0);
                m.Bone(new(side * 1.6f, 16, -3), 0, side * .4f, side * (.5f + beat), () =>
                {
                    m.Limb("vio", Vector3.Zero, new(side * 10, 5, -1), 1, .5f, .1f);
                    m.Ball("vio", new(side * 5.4f, 0, -1), new Vector3(5.4f, 4.2f, .6f), .02f);
                    m.Ball("vio", new(side * 4, -6, -1), new Vector3(3.4f, 4.4f, .6f), -.08f);
                });
                for (int pair = 0; pair < 2; pair++)                // four legs, lifted crosswise
                {
                    float phase = p.Time + ((pair == 0) == (side > 0) ? 0 : .5f), step = p.Stride * Wave(phase) * 2.6f, lift = p.Stride * MathF.Max(0, Wave(phase + .25f)) * 2;
                    float z = pair * 5 - 3;
                    var knee = new Vector3(side * 6, 7 + lift, z + step * .5f);
                    m.Blend(0, () =>
                    {
                        m.Limb("skin", new(side * 1.5f, 8, z * .4f), knee, 1.1f, 1, -.06f);
                        m.Limb("skin", knee, new(side * 6.6f, .8f + lift, z + step + .6f), 1, .6f, -.06f);
                    });
                }
            }
            m.Blend(1, () =>
            {
                m.Ball("skin", new(0, 8.5f, -1), new Vector3(3.2f, 3.4f, 3.6f), -.12f);
                m.Ball("skin", new(0, 12.5f, -.4f), new Vector3(3.8f, 3.2f, 3.4f), -.08f);
                m.Ball("skin", new(0, 16, .4f), new Vector3(3.4f, 2.8f, 3), -.06f);
            });
            m.Ball("skin", new(0, 10.6f, 1.8f), new Vector3(2.6f, .6f, 1.6f), -.35f);       // seams of the crust
            m.Ball("skin", new(0, 14.4f, 2.2f), new Vector3(2.6f, .6f, 1.4f), -.35f);
            foreach (int side in Sides) Claw(m, side, side > 0 ? p.ArmRight : p.ArmLeft, side > 0 ? p.ElbowRight : p.ElbowLeft);
            m.Bone(new(0, 18.5f, 2), p.Nod - p.Lean * .4f, 0, 0, () =>
            {
                m.Blend(1.2f, () =>
                {
                    m.Ball("vio", new(0, 3.4f, 0), new Vector3(4.9f, 4.2f, 4.6f), .04f).Textured(.24f, .5f);
                    m.Ball("vio", new(0, 5.4f, -1.6f), new Vector3(3.6f, 3.2f, 3.6f), .06f).Textured(.24f, .5f);
                });
                for (int i = -2; i <= 2; i++) m.Tentacle("skin", new(i * 1.3f, .8f, 3.2f), i * .3f, -.9f, 5 + p.Jaw * 2, .9f, .7f, p.Time + i * .2f, .5f, 3, .1f);
                foreach (int side in Sides) m.Limb("skin", new(side * 2, 7, 0), new(side * 4.6f, 11, -.6f), .6f, .4f, .1f);
                m.Stamp(new(0, 4.4f, 4.4f), Vector3.UnitZ, ["K....x", "..L...", "x...K."], ["K..x", ".L..", "x..K"], glows: true);
            });
        }));
        return m;
    }

    private static void Claw(Model m, int side, float swing, float elbow) => m.Bone(new(side * 3.8f, 15.5f, 1), -swing - .35f, 0, side * .3f, () =>
    {
        m.Limb("skin", Vector3.Zero, new(side * .6f, -5, 0), 1.3f, 1.1f);
        m.Bone(new(side * .6f, -5, 0), -elbow - .4f, 0, 0, () =>
        {
            m.Limb("skin", Vector3.Zero, new(0, -4, 0), 1.2f, 1.4f);
            m.Limb("red", new(.9f, -4.4f, 0), new(1.6f, -8.4f, .8f), 1.2f, .4f, .12f);
            m.Limb("red", new(-.9f, -4.4f, 0), new(-1.2f, -7.4f, .8f), 1, .4f, .12f);
        });
    });

    /// <summary>A walking tree without leaves: hooves below, ropes above, mouths between.</summary>
    private static Model DarkYoung(Pose p)
    {
        const int ropes = 9;
        var m = new Model();
        m.Body(p, 16, () => m.Bone(new(0, p.Bob * 1.4f, 0), p.Lean * .5f, p.Twist * .5f, 0, () =>
        {
            for (int i = 0; i < 4; i++)
            {
                float about = i * MathF.PI / 2 + .6f, phase = p.Time + i % 2 * .5f, step = p.Stride * Wave(phase) * 4, lift = p.Stride * MathF.Max(0, Wave(phase + .25f)) * 3.5f;
                float x = MathF.Sin(about), z = MathF.Cos(about);
                var knee = new Vector3(x * 12, 10 + lift, z * 10 + step * .5f);
                var hoof = new Vector3(x * 13, 2.6f + lift, z * 11 + step);
                m.Blend(1.5f, () =>
                {
                    m.Limb("coat", new(x * 5, 15, z * 5), knee, 4.6f, 3.4f, -.08f).Textured(.18f, .35f);
                    m.Limb("coat", knee, hoof, 3.2f, 2.6f, -.08f).Textured(.18f, .35f);
                });
                m.Cone("bone", hoof - new Vector3(0, 1, 0), 1.6f, 3.4f, 2.4f, lit: -.18f);
            }
            for (int i = 0; i < ropes; i++) Rope(m, p, i * MathF.Tau / ropes + .2f);
            m.Blend(4, () =>
            {
                m.Ball("coat", new(0, 18, 0), new Vector3(11, 8.5f, 10), -.12f).Textured(.2f, .3f);
                m.Ball("coat", new(-1, 28, -1), new Vector3(9.5f, 9, 9), -.08f).Textured(.2f, .3f);
                m.Ball("green", new(6, 23, 4), new Vector3(5, 5, 5), -.14f).Textured(.18f, .3f);
                m.Ball("green", new(-6, 33, 2), new Vector3(4.6f, 4, 4.6f), -.1f).Textured(.18f, .3f);
            });
            Maw(m, new(1, 18.5f, 9), 5.4f, 2 + p.Jaw * 1.8f);
            Maw(m, new(-3.4f, 28, 7.4f), 3.6f, 1.3f + p.Jaw);
            m.Stamp(new(5, 31, 6.6f), Vector3.UnitZ, [".pp.", "px#w", ".pp."], inset: 0);
            m.Stamp(new(7, 25, 8), Vector3.UnitZ, ["x#"], inset: 0);
            m.Stamp(new(-7.6f, 22.5f, 7), Vector3.UnitZ, ["xx", "#x"], inset: 0);
        }));
        return m;
    }

    /// <summary>The ropes wave overhead; before a blow those in front rear up, then they come down on the prey.</summary>
    private static void Rope(Model m, Pose p, float about)
    {
        bool front = MathF.Cos(about) > .2f;
        float lift = front ? 1.15f + MathF.Min(p.ArmRight, 1.6f) * .2f - p.Jaw * 1.3f : 1.1f, length = front ? 22 + p.Jaw * 5 : 21;
        m.Tentacle("coat", new(MathF.Sin(about) * 5, 32, MathF.Cos(about) * 5), about, lift, length, 2.7f, front && p.Jaw > 0 ? -.5f : -1.1f, p.Time + about, .5f, 8, .02f);
    }

    private static void Maw(Model m, Vector3 at, float width, float open)
    {
        m.Ball("red", at, new Vector3(width, open + 1.1f, 2.4f), .04f);
        m.Ball("red", at + new Vector3(0, 0, 1.4f), new Vector3(width - 1.1f, open, 1.8f), -.8f);
        for (float x = 1.6f - width; x < width - 1; x += 1.9f)
        {
            float height = (open + .6f) * MathF.Sqrt(1 - x * x / (width * width));
            m.Limb("bone", at + new Vector3(x, height, 2.6f), at + new Vector3(x, height * .2f, 3.2f), .8f, .3f, .15f);
        }
    }
}
