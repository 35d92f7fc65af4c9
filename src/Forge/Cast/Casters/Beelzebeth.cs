using System.Numerics;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>The beekeeper: a wasps' nest that sits in the air like a lady, in a veiled hat. Threads from above hold her up.</summary>
internal sealed class Beelzebeth() : Family(Page.Scene)
{
    private const int Wasps = 5, VeilStrips = 9, ThreadFrames = 4;
    private const int ThreadsWidth = 60, ThreadsHeight = 130;       // pixels

    /// <summary>The radius of each layer of paper, from the lowest up to the shoulders.</summary>
    private static readonly float[] Layers = [5, 9.5f, 12.5f, 13.5f, 12, 8.5f, 4, 5.5f, 7];

    /// <summary>Where each thread holds her, in pixels from her shadow.</summary>
    private static readonly Vector2[] Knots = [new(-14, 32), new(14, 32), new(-5, 44), new(6, 44)];
    private static readonly string[] Wasp = [".oo.", "w#w#"];
    private static readonly string[] Comb = [".#.#.", "#.r.#", ".#.#.", "#.#..", ".#..."], Lit = [".s.t.", "t.t.s", ".t.s.", "s.t..", ".s..."];

    private static readonly Motion
        Hang = new("Idle", 200, 200, 200, 200, 200, 200) { { p => ref p.Bob, t => Wave(t) }, { p => ref p.Tilt, t => .05f * Wave(t + .25f) } },
        Swing = new(Hang, "Move", 130, 130, 130, 130, 130, 130) { { p => ref p.Stride, .6f }, { p => ref p.Lean, t => -.1f + .1f * Wave(t) } },
        Hatch = new Motion("Hatch", 150, 250, 120, 160, 120)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Flare, .4f, .8f, 1, .6f, .2f },
            { p => ref p.Bob, 1, 3, -2, -1, 0 },
        },
        Shudder = new("Shudder", 150, 250, 80, 160, 120)
        {
            { p => ref p.Charge, .5f, 1, 0 },
            { p => ref p.Jaw, .5f, 1, 1, .5f, 0 },
            { p => ref p.Tilt, -.25f, .3f, -.2f, .1f, 0 },
            { p => ref p.Bob, 4, 8, -3, -1, 0 },
        },
        Fall = new Motion(Flyer.Drop) { { p => ref p.Lean, -.2f, 0 }, { p => ref p.Tilt, 0, .2f, .4f, .8f, 1.2f, 1.3f } }.Lasting(1200);

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy(Name, new Flyer { Body = Lady, Depth = 11 }, stain: "gold", own:
        [
            EnemyClip.Idle with { Motion = Hang }, EnemyClip.Stand with { Motion = Hang }, EnemyClip.Move with { Motion = Swing },
            EnemyClip.Cast.For("Summon", Hatch) with { Sound = "Foes/Swarming", Warns = false },
            EnemyClip.Cast with { Motion = Shudder },
            EnemyClip.Die with { Motion = Fall },
        ]);
        book.Add(new Film("Threads", ThreadFrames, 300) { Loops = true }, Threads, foot: (ThreadsWidth / 2, ThreadsHeight));
    }

    private static void Lady(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () => m.Bone(Vector3.Zero, -.25f, 0, 0, () =>
    {
        for (int i = 0; i < Layers.Length; i++)
        {
            float radius = Layers[i] * (i < 6 ? 1 + p.Flare * .2f : 1);
            var at = new Vector3(MathF.Min(0, i - 6) * -.4f + Noise.At(i, 3) - 1.5f, i * 3 - 13, 0);
            m.Ball(i % 2 == 0 ? "gold" : "bone", at, new Vector3(radius, 2.9f, radius * .7f), i % 2 == 0 ? -.2f : -.22f).Textured(.25f, .4f);
        }
        var door = m.Ball(p.Flare > 0 ? "red" : "stone", new(3, -6, 8.4f), new Vector3(2.8f + p.Flare * 2, 2.6f + p.Flare * 2, 2), -1);
        door.Glowing(p.Flare);
        foreach (int side in Sides) Limbs(m, p, side);
        m.Bone(new(0, 17, 1), 0, 0, -.12f, () => Head(m, p));
        for (int i = 0; i < Wasps && p.Limp == 0; i++)
        {
            var (sin, cos) = MathF.SinCos((p.Time / Wasps + i / (float)Wasps) * MathF.Tau);
            m.Stamp(new(sin * (19 + p.Flare * 5), cos * 11 + 1, 10), Vector3.UnitZ, Wasp, free: true, inset: 0, facing: -1);
        }
    }));

    /// <summary>A gloved hand holds a thread, and a buttoned boot dangles.</summary>
    private static void Limbs(Model m, Pose p, int side)
    {
        float kick = Wave(p.Time + side * .25f) * 1.2f + p.Charge * 2;
        var hand = new Vector3(side * (14 + p.Charge * 3), 11 + p.Charge * 4 + side - p.Limp * 12, 3);
        m.Rod("coat", 1.4f, .8f, .1f, new(side * 6 - 1, 11, 1), new(side * 11, 4, 3), hand);
        m.Ball("bone", hand, new Vector3(1.6f, 2.1f, 1.5f), .3f);
        var ankle = new Vector3(12 + side * 2.5f + kick, -18 + side, 5);
        m.Rod("bone", 1.6f, .8f, .1f, new(6, -8, 3), new(13.5f + side * 1.5f, -8 + side, 5), ankle);
        m.Rod("red", 1.3f, .8f, -.2f, ankle + Vector3.UnitY * 2, ankle - Vector3.UnitY, ankle + new Vector3(3.5f, -2.5f, 0));
    }

    private static void Head(Model m, Pose p)
    {
        float lifted = MathF.Max(p.IsShooting ? p.Charge : 0, p.Jaw);
        m.Ball("gold", new(0, -1, 0), new Vector3(4.6f, 5, 4), -.05f).Textured(.2f);
        m.Mark(new(.8f, -1.5f, 4), lifted > 0 ? Lit : Comb);
        m.Cone("bone", new(0, 5, 0), .6f, 14, 12, .6f, ripple: .6f, folds: 9, lit: .15f).Textured(.12f);
        m.Cone("red", new(0, 6.6f, 0), 1, 5.4f, 5.2f, lit: -.2f);
        m.Ball("bone", new(0, 8, 0), new Vector3(5, 3.2f, 4.6f), .15f);
        m.Spikes("red", new(-5, 7, 2), new(-3, 9, 1), 2, new(-6, 4, 0), 1.5f);
        for (int i = 0; i < VeilStrips; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * .42f);
            var top = new Vector3(sin * 9.5f, 4.4f, cos * 6);
            var end = Vector3.Lerp(new(sin * 5.5f + Wave(p.Time) * .6f, -7.5f, cos * 6.5f), new(sin * 15, 3 - MathF.Abs(sin) * 4, cos * 9), lifted);
            if (i != 4) m.Limb("stone", top, end, .75f, .55f, .55f - i % 2 * .3f);
        }
        m.Swell("red", p, new(9, -4, 7), 4);
        if (p.Motion == Shudder.Name) m.Warn(p, new(0, 15, 0));
    }

    /// <summary>They thin out into the dark above.</summary>
    private static Picture Threads(int frame) => Picture.Of(ThreadsWidth, ThreadsHeight, (x, y) =>
    {
        float height = ThreadsHeight - y, faded = height / ThreadsHeight;
        bool isThread = Knots.Any(knot =>
            height > knot.Y && x - ThreadsWidth / 2 == (int)MathF.Round(knot.X * (1 + (height - knot.Y) / 160) + Wave(frame / 4f + knot.X) * (faded - .3f)));
        return isThread && Noise.At(x, y) > faded * 2.5f - 1.5f ? Picture.Solid | Palette.Of("stone", faded < .6f ? 4 : faded < .8f ? 3 : 2) : 0;
    });
}
