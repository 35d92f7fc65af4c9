using System.Numerics;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>What came from elsewhere.</summary>
internal sealed class Aliens() : Family(Page.Scene, ["Cast/Rig"])
{
    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("MiGo", MiGo, Facing.Broad);
        book.AddEnemy("DarkYoung", DarkYoung, Facing.Broad, attackSpeed: .38f);
    }

    /// <summary>A pink crust bent like a shrimp's, membranes on its back, a furrowed lump full of lights for a head.</summary>
    private static Model MiGo(Pose p)
    {
        var m = new Model();
        m.Body(p, 10, () => m.Bone(new(0, p.Bob, 0), p.Lean * .4f, p.Twist * .6f, 0, () =>
        {
            foreach (int side in Sides)
            {
                Membrane(m, p, side);
                for (int pair = 0; pair < 2; pair++)                // four legs, lifted crosswise
                {
                    float phase = p.Time + ((pair == 0) == (side > 0) ? 0 : .5f), step = p.Stride * Wave(phase) * 2.6f, lift = p.Stride * MathF.Max(0, Wave(phase + .25f)) * 2;
                    float z = pair * 5 - 3.5f;
                    var knee = new Vector3(side * 6, 7 + lift, z + step * .5f);
                    m.Limb("skin", new(side * 1.5f, 8, z * .4f), knee, 1.2f, 1.1f, -.04f);
                    m.Limb("skin", knee, new(side * 7, .8f + lift, z + step + .6f), 1.1f, .6f, -.04f);
                }
                Claw(m, side, side > 0 ? p.ArmRight : p.ArmLeft, side > 0 ? p.ElbowRight : p.ElbowLeft);
            }
            for (int ring = 0; ring < 5; ring++)                    // the crust, ring upon ring
            {
                float bend = ring * .42f;
                m.Ball("skin", new(0, 6 + 10.5f * MathF.Sin(bend * .9f), 2.5f - 8.5f * MathF.Cos(bend)), new Vector3(3 + ring * .4f, 2.5f, 3.2f), ring % 2 * .1f - .04f);
            }
            m.Tentacle("skin", new(0, 6, -6), MathF.PI, .3f, 8, 2.2f, .9f, p.Time, .2f, 4, -.08f);
            m.Bone(new(0, 18, 4.5f), p.Nod - p.Lean * .4f + .1f, 0, 0, () =>
            {
                for (int i = 0; i < 9; i++)
                {
                    float about = (i - 4) * .5f;
                    var root = new Vector3(MathF.Sin(about) * 4, 4 + MathF.Cos(about) * 2.6f, i % 3 * 2 - 2);
                    m.Limb("vio", root, root + new Vector3(MathF.Sin(about) * 4, MathF.Cos(about) * 3.6f + p.Jaw, .6f * Wave(p.Time + i * .3f)), .8f, .35f, .25f);
                }
                m.Blend(1, () =>
                {
                    m.Ball("vio", new(0, 3.4f, .6f), new Vector3(5.6f, 4, 4.8f), .04f).Textured(.32f, .55f);
                    m.Ball("vio", new(0, 5, -1.4f), new Vector3(4.4f, 3.4f, 3.8f), .06f).Textured(.32f, .55f);
                });
                m.Stamp(new(0, 4, 4.8f), Vector3.UnitZ, [".L.....", "....x..", "x......", ".....KL", "..K...."], [".L...", "...x.", "x....", "...KL", ".K..."], glows: true);
            });
        }), over: MathF.PI / 2);
        return m;
    }

    private static void Membrane(Model m, Pose p, int side)
    {
        float beat = .15f * Wave(p.Time) + (p.Jaw > 0 ? .35f : 0) - MathF.Min(p.Fall, 1) * .6f;
        m.Bone(new(side * 1.6f, 15, -3.4f), 0, side * .5f, side * (.35f + beat), () =>
        {
            m.Limb("blue", Vector3.Zero, new(side * 9, 9, -1), 1.1f, .8f, .15f);
            m.Limb("blue", new(side * 9, 9, -1), new(side * 15, 2, -1.5f), .8f, .4f, .15f);
            m.Ball("blue", new(side * 6.6f, 2.6f, -1.4f), new Vector3(5.6f, 5.4f, .6f), -.12f);
            m.Ball("blue", new(side * 10.6f, 1.4f, -1.6f), new Vector3(4, 4.6f, .6f), -.16f);
        });
    }

    private static void Claw(Model m, int side, float swing, float elbow) => m.Bone(new(side * 4.2f, 14.5f, 3), -swing - .45f, 0, side * .3f, () =>
    {
        m.Limb("skin", Vector3.Zero, new(side * .6f, -5, 0), 1.4f, 1.2f);
        m.Bone(new(side * .6f, -5, 0), -elbow - .4f, 0, 0, () =>
        {
            m.Limb("skin", Vector3.Zero, new(0, -4, 0), 1.3f, 1.8f);
            m.Limb("red", new(1, -4.4f, 0), new(2.4f, -10, .8f), 1.7f, .5f, .12f);
            m.Limb("red", new(-1, -4.4f, 0), new(-1.6f, -9, .8f), 1.3f, .4f, .12f);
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
        }), over: -MathF.PI / 2);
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
