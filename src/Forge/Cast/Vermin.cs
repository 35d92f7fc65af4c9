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
        { p => ref p.Push, -6, -3, 0 },
        { p => ref p.Stride, 1, 1, 0 },
        { p => ref p.Lean, .15f, .1f, -.3f, -.6f, -.2f },
    };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("Rat", new Beast
        {
            Paws = "skin",
            TailRamp = "skin",
            Length = 6,
            Height = 5.6f,
            Sprawl = 2,
            Hoop = 2,
            Chest = 2.4f,
            Haunch = 2.9f,
            Thick = .7f,
            Lit = -.2f,
            Neck = new(0, .6f, 2.5f),
            Tail = 4,
            TailThick = 1.1f,
            OnBody = (m, _) => m.Spikes("ghoul", new(0, 2.4f, -1), new(0, 2, 5), 3, new(0, 3.4f, -2), 1.1f, -.1f),
            OnNeck = Snout,
            OnTail = Tail,
        }, attackSpeed: .9f, own: new EnemyClip("Spawn", Emerge, "Spawn") { End = ["OnSpawnEnd"] });
        book.AddEnemy("RatGenerator", new Fixture { Body = Hole, Lid = Board, Hinge = new(-5, 10, 1), Opened = new(0, 0, .9f) }, stain: "coat", own:
        [
            new("CaveIn", Fixture.Break, "Close") { End = ["OnDieEnd"] },
            new("Stir", Fixture.Shudder, "Stir") { Loops = true, Sound = "Foes/HoleStirs" },
            new("Inhabited", Fixture.Still, "Open") { Loops = true },
        ]);
    }

    private static void Snout(Model m, Pose p)
    {
        m.Limb("ghoul", Vector3.Zero, new(0, -.4f, 5.5f), 2.3f, .8f, .05f);
        m.Ball("skin", new(0, -.2f, 6.2f), .9f, .1f);
        m.Ball("skin", new(-1.8f, 2.8f, -1.2f), new Vector3(.6f, 1.8f, 1.5f), -.05f);
        m.Limb("bone", new(0, -1.2f, 4.5f), new(0, -3.4f, 4.5f), .6f, .55f, .5f);
        if (p.Jaw > 0) m.Limb("red", new(0, -1.4f, 0), new(0, -2 - p.Jaw * 2.4f, 3), 1.1f, .55f);
        m.Mark(new(-1.6f, 1, 2), "#s");
        m.Warn(p, new(0, 0, 8));
    }

    /// <summary>The tail stands up like a question mark, and the label dangles from its tip.</summary>
    private static void Tail(Model m, Pose p) => m.Upright(0, () => m.Bone(Vector3.Zero, 0, -Facing.Long, p.Limp * -1.2f, () =>
    {
        m.Rod("skin", .7f, .55f, -.1f, new(1.5f, 0, 0), new(-1, 2, 0), new(-1, 7, 0), new(-2.5f, 10, 0), new(-6, 9.5f, 0));
        m.Bone(new(-6.5f, 9, 0), -.3f, 0, -.15f + .2f * Wave(p.Time) - .4f * p.Stride, () =>
        {
            m.Box("wood", new(0, -4.6f, 0), new(2.4f, 3, .4f), .1f, .5f);
            m.Ball("red", new(0, -1.2f, 0), new Vector3(1.6f, 1.2f, .6f), .05f);
            m.Mark(new(0, -4.6f, .5f), "ccc", "...", "cc.");
        });
    }));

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
        m.Mark(new(-2, 5, 1.5f), p.Jaw > .5f ? ["..w.w..", ".......", "w.w....", "....w.w"] : p.Frame < 3 ? ["w.w"] : ["."]);
        m.Box("red", new(-1, .3f, 7), new(7.5f, .5f, 5), .2f, -.15f);
        m.Box("gold", new(-1, .6f, 7), new(5.5f, .5f, 2.8f), .2f, -.2f).Textured(.25f, .9f);
        m.Blend(1, () =>
        {
            m.Cone("bone", new(10.5f, 4, 4), 3.6f, 2.5f, 2.5f, lit: .4f);
            m.Cone("bone", new(10.5f, 9.5f, 4), 2.2f, 1.6f, 1.1f, lit: .35f);
            m.Cone("red", new(10.5f, 12.2f, 4), .6f, 1.6f, 1.6f, lit: .1f);
        });
    }

    private static void Board(Model m, Pose p) => m.Bone(Vector3.Zero, 0, 0, -.2f, () => m.Box("wood", new(3, 0, 0), new(6, 1.2f, .6f), lit: .1f));
}
