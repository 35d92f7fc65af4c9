using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>Rats that came with the luggage, and the hole they have moved into.</summary>
internal sealed class Vermin() : Family(Page.Scene)
{
    /// <summary>Creeps out flat, and sits up to look around.</summary>
    private static readonly Motion Emerge = new("Spawn", 90, 90, 90, 140, 90)
    {
        { p => ref p.Bob, -3, -2.5f, -1, 0 },
        { p => ref p.Push, -9, -5, -1, 0 },
        { p => ref p.Stride, 1, 1, 0 },
        { p => ref p.Lean, .15f, .1f, -.3f, -.6f, -.2f },
    };

    // In the hole, the push brings a head out of it, and the lean puts a tail up through its roof.
    private static readonly Motion
        Dwell = new("Idle", 400, 140, 140, 140, 140, 140, 140, 140, 140, 140, 140, 140, 140)
        {
            { p => ref p.Lean, 0, .4f, .8f, 1, 1, 1, 1, 1, 1, 1, 1, .8f, .4f },
            { p => ref p.Look, 0, 0, 0, -.1f, -.2f, -.1f, .1f, .2f, .1f, -.1f, -.2f, -.1f, 0 },
            { p => ref p.Push, 0, 0, 0, 0, 0, 3, 6, 7, 6, 7, 6, 3, 0 },
        },
        ComeOut = new("Stir", 100, 100, 100, 100, 100, 100)
        {
            { p => ref p.Tilt, .07f, -.09f, .06f, -.05f, .03f, 0 },
            { p => ref p.Bob, .5f, 1, 0 },
            { p => ref p.Jaw, .4f, 1 },
            { p => ref p.Push, 0, 4, 7, 9, 11, 13 },
        };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("Rat", new Beast
        {
            Gait = Beast.Scamper,
            Paws = "skin",
            TailRamp = "skin",
            Length = 7,
            Height = 6,
            Sprawl = 2.4f,
            Hoop = 2,
            Chest = 2,
            Waist = 2,
            Haunch = 2.6f,
            Thick = .85f,
            Lit = -.1f,
            Neck = new(0, .5f, 2.6f),
            Tail = 3,
            TailThick = 1.2f,
            OnBody = Coat,
            OnNeck = Snout,
            OnTail = Tail,
        }, attackSpeed: .9f, own: new EnemyClip("Spawn", Emerge, "Spawn") { End = ["OnSpawnEnd"] });
        book.AddEnemy("RatGenerator", new Fixture { Body = Hole, Lid = Board, Hinge = new(-5, 10, 1), Opened = new(0, 0, .9f) }, stain: "coat", own:
        [
            new("CaveIn", Fixture.Break, "Close") { End = ["OnDieEnd"] },
            new("Stir", ComeOut, "Stir") { Loops = true, Sound = "Foes/HoleStirs" },
            new("Inhabited", Dwell, "Open") { Loops = true },
        ]);
    }

    /// <summary>An arched back over a pale belly.</summary>
    private static void Coat(Model m, Pose p)
    {
        m.Blend(2, () =>
        {
            m.Ball("ghoul", new(0, 2.1f, 1), new Vector3(3.6f, 4.7f, 4.7f), -.06f).Textured(.06f);
            m.Ball("ghoul", new(0, .8f, 6), new Vector3(3, 3, 3.4f), -.04f).Textured(.06f);
        });
        m.Ball("bone", new(-1.6f, -1, 3.4f), new Vector3(2.2f, 2, 4.6f), .1f);
    }

    private static void Snout(Model m, Pose p)
    {
        m.Blend(1, () =>
        {
            m.Ball("ghoul", new(0, .6f, .6f), new Vector3(2.6f, 2.7f, 2.8f), .12f);
            m.Limb("ghoul", new(0, 0, 1.5f), new(0, -1, 4.1f), 2.1f, 1, .15f);
        });
        m.Ball("skin", new(0, -.9f, 4.9f), .9f, .3f);
        m.Ball("ghoul", new(1.6f, 5, -1.2f), new Vector3(.8f, 2, 1.6f), -.1f);
        m.Ball("skin", new(-1.8f, 4.9f, -1.6f), new Vector3(.8f, 2.5f, 2), .15f);
        m.Limb("bone", new(0, -1.8f, 3.6f), new(0, -3.6f, 3.6f), .6f, .55f, .5f);
        if (p.Jaw > 0) m.Limb("red", new(0, -1.6f, .5f), new(0, -2.4f - p.Jaw * 2.4f, 3.4f), 1.1f, .55f);
        m.Mark(new(-1.6f, .9f, 2.6f), "s#", "s#");
        m.Warn(p, new(0, 0, 6.5f));
    }

    /// <summary>The tail stands up like a question mark, and the label dangles from its tip over the back.</summary>
    private static void Tail(Model m, Pose p) =>
        m.Upright(0, () => m.Bone(Vector3.Zero, 0, -Facing.Long, p.Limp * 1.2f, () => Labelled(m, .3f * Wave(p.Time) - .3f * p.Stride)));

    private static void Labelled(Model m, float swing)
    {
        m.Rod("skin", .8f, .6f, .05f, new(1.5f, -.5f, 0), new(-2.5f, 2, 0), new(-5, 7, 0), new(-4.4f, 12.5f, 0), new(-1, 15, 0), new(2, 13.5f, 0));
        m.Bone(new(2.2f, 13.6f, 0), -.3f, 0, swing, () =>
        {
            m.Box("wood", new(0, -4.2f, 0), new(2.4f, 3, .4f), .1f, .5f);
            m.Ball("red", new(0, -.9f, 0), new Vector3(1.5f, 1.1f, .6f), .05f);
            m.Mark(new(0, -4.2f, .5f), "ccc", "...", "cc.");
        });
    }

    /// <summary>An arch gnawed through a heap of lath and plaster, kept like a front door.</summary>
    private static void Hole(Model m, Pose p)
    {
        m.Blend(2, () =>
        {
            m.Ball("bone", new(-2, 3, -4), new Vector3(10, 9, 4.5f), -.22f).Textured(.3f, .5f);
            m.Ball("bone", new(-10, 1, -2), 3, -.25f).Textured(.3f, .5f);
        });
        m.Spikes("wood", new(-9, 7, -4), new(-5, 9, -4), 2, new(-4, 7, 0), 1.2f, .1f);
        m.Spikes("wood", new(0, 10, -4), new(4, 7, -4), 2, new(3, 6, 0), 1.2f, .1f);
        m.Ball("stone", new(-2, 3, -.4f), new Vector3(5.4f, 6, 2), -1);
        m.Mark(new(-2, 5, 1.5f), p.Push > 0 ? ["."] : p.Jaw > .5f ? ["..w.w..", ".......", "w.w....", "....w.w"] : p.Frame < 3 ? ["w.w"] : ["."]);
        if (p.Lean > 0) m.Bone(new(-3, 12 * p.Lean - 4, -6), 0, 0, p.Look, () => Labelled(m, -2 * p.Look));
        if (p.Push > 0)
            m.Bone(new(-3 + p.Push * .3f, 3.5f, p.Push - 2), 0, .9f, 0, () =>
            {
                m.Ball("ghoul", new(0, -.4f, -4.5f), new Vector3(3.2f, 3, 4.4f), -.06f);
                Snout(m, new());
            });
        m.Box("red", new(-1, .3f, 7), new(7.5f, .5f, 5), .2f, -.15f);
        m.Box("gold", new(-1, .6f, 7), new(5.5f, .5f, 2.8f), .2f, -.2f).Textured(.25f, .9f);
        m.Blend(1, () =>
        {
            m.Cone("bone", new(10.5f, 4, 4), 3.6f, 2.5f, 2.5f, lit: .4f);
            m.Cone("bone", new(10.5f, 9.5f, 4), 2.2f, 1.6f, 1.1f, lit: .35f);
            m.Cone("red", new(10.5f, 12.2f, 4), .6f, 1.6f, 1.6f, lit: .1f);
        });
    }

    private static void Board(Model m, Pose p) => m.Bone(Vector3.Zero, 0, 0, .35f, () => m.Box("wood", new(3, 0, 0), new(6, 1.2f, .6f), lit: .1f));
}
