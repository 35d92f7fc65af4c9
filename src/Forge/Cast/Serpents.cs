using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>What nested in the counting house: one wears the clerk's sleeves, one holds the barometer, and one has swallowed the clock.</summary>
internal sealed class Serpents() : Family(Page.Scene)
{
    /// <summary>It rears until the clock strikes, and falls on the hero with all its weight.</summary>
    private static readonly Motion Topple = new(Serpent.Strike, "Cleave", 90, 140, 50, 90, 110)
    {
        { p => ref p.Lean, -.25f, -.5f, 1.05f, 1.1f, .4f },
        { p => ref p.Bob, 6, 13, 0 },
    };

    /// <summary>It slides off the barometer, which falls the other way.</summary>
    private static readonly Motion SlideOff = new(Serpent.Slacken)
    {
        { p => ref p.Fall, 0, 0, .7f, 1.7f, 2.9f, 2.8f },
        { p => ref p.Bob, 5, 3, -2, -8, -13 },
    };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("SerpentMelee", new Serpent
        {
            Ramp = "gold",
            Lit = -.15f,
            Tail = 14,
            Thick = 3.6f,
            Spined = false,
            Front = [new(1, 4, 0), new(5.5f, 8.5f, 0), new(1, 14, 0), new(-4, 20, 0), new(-1, 26, 0), new(4, 26.5f, 0)],
            OnLine = Clerk,
            OnHead = Eyeshade,
        });
        book.AddEnemy("SerpentMage", new Serpent
        {
            Ramp = "sea",
            Lit = -.28f,
            Tail = 9,
            Thick = 2,
            Front =
            [
                new(3, 2, 4), new(8, 5, -1), new(0, 9, -5), new(-6, 16, -1), new(0, 19.5f, 4),
                new(5, 20, -1), new(-5, 24, -4), new(-9, 31, 0), new(-3, 37, 0), new(4, 36.5f, 0),
            ],
            Carries = Barometer,
            OnHead = (m, p) => m.Swell("green", p, new(8, -3, 0), 4),
        }, own: EnemyClip.Die with { Motion = SlideOff });
        book.AddEnemy("SerpentBig", new Serpent
        {
            Ramp = "skin",
            Lit = -.17f,
            Tail = 21,
            Thick = 4,
            Head = 1.3f,
            Front = [new(-1, 5, -1), new(0, 16, -1), new(0, 29, -1), new(2, 35, -1), new(10, 35, 0), new(14, 29, 1)],
            Carries = Clock,
            OnHead = (m, p) => m.Warn(p, new(8, 8, 0)),
        }, attackSpeed: .42f, own: EnemyClip.Attack.For("MeleeHeavy", Topple) with { Sound = "Foes/ClockStrikes" });
    }

    /// <summary>It has grown one pair of a clerk's arms. The near one holds the paper knife, and the far one is ready to take something down.</summary>
    private static void Clerk(Model m, Pose p, Curve line)
    {
        var chest = line.At(.66f);
        var spare = chest + new Vector3(6, -2 + Pose.Wave(p.Time), -4);
        Sleeve(m, chest + new Vector3(1, 0, -3), spare, spare + new Vector3(5, 2.5f, 0), new(.5f, .4f, 0));
        var shoulder = chest + new Vector3(0, 0, 3);
        var elbow = shoulder + Vector3.Lerp(new(5, -4, 1), new(9, 0, 1), p.Tool);
        var wrist = elbow + Vector3.Lerp(new(8, 1, 0), new(3, 8, 0), p.Tool);
        Sleeve(m, shoulder, elbow, wrist, Vector3.Normalize(wrist - elbow) * .5f);
        m.Bone(wrist, 0, 0, .1f + p.Tool * 1.4f - p.Lean * .4f, () =>
        {
            m.Limb("stone", new(3.5f, 0, 0), new(11, .6f, 0), 1.3f, .45f, .6f);
            m.Warn(p, new(12, 0, 0));
        });
    }

    /// <summary>A white shirt sleeve, a black protector from the elbow down, a cuff and a hand.</summary>
    /// <param name="fingers">The way in which they point.</param>
    private static void Sleeve(Model m, Vector3 shoulder, Vector3 elbow, Vector3 wrist, Vector3 fingers)
    {
        var along = Vector3.Normalize(wrist - elbow);
        m.Limb("bone", shoulder, elbow, 1.3f, 1.6f, .3f);
        m.Limb("blue", elbow + along * 1.8f, wrist - along * 2.4f, 2.3f, 1.8f, -.32f);
        m.Limb("bone", wrist - along * .6f, wrist, 1.6f, 1.6f, .45f);
        m.Limb("skin", wrist + along * 1.6f, wrist + along * 1.6f + fingers * 3, 1.4f, .9f, .1f);
    }

    private static void Eyeshade(Model m, Pose p) => m.Limb("green", new(1, 3, 1), new(7.5f, 2.4f, 1), 1.4f, .7f, .1f);

    /// <summary>A banjo of dark wood with a pale dial. The column in its neck always glows.</summary>
    private static void Barometer(Model m, Pose p) => m.Bone(new(0, p.Charge * 3, 0), -.2f, 0, p.Fall, () =>
    {
        m.Box("wood", new(0, 20, 0), new(2.8f, 8, 1), lit: -.2f);
        m.Ball("gold", new(0, 28.5f, 0), new Vector3(4, 1.4f, 1.2f), -.15f);
        m.Limb("green", new(0, 19, 1.4f), new(0, 26, 1.4f), 1 + p.Charge, 1 + p.Charge).Glowing(1.05f);
        Dial(m, new(0, 10.5f, 2), 5.8f);
        m.Mark(new(0, 10.5f, 2.8f), "....k....", ".k.....k.", ".........", ".........", "k.......k", ".........", ".........", ".........", ".........");
        float needle = p.IsShooting ? 2.2f * p.Frame + 2 : .7f + .2f * Pose.Wave(p.Time);
        m.Bone(new(0, 10.5f, 3.2f), 0, 0, needle, () => m.Limb("red", new(0, -2, 0), new(0, 4.2f, 0), .7f, .5f, -.3f));
    });

    /// <summary>The skin is stretched over the case, and is so thin that the dial and the pendulum show.</summary>
    private static void Clock(Model m, Pose p) => m.Bone(new(-5 * p.Limp, 0, 0), -.08f, .25f - 1.2f * p.Limp, -.04f, () =>
    {
        m.Blend(2, () =>
        {
            m.Box("skin", new(0, 4, 0), new(7, 3.6f, 4), .5f, -.1f).Wet();
            m.Box("skin", new(0, 14, 0), new(4.6f, 9, 3.6f), .5f, -.1f).Wet();
            m.Box("skin", new(0, 27, 0), new(7.4f, 6.4f, 4), .5f, -.08f).Wet();
        });
        foreach (int side in Sides)
        {
            m.Box("wood", new(side * 7, 32.5f, 2), new(2, 1.2f, 2.8f), .2f, -.22f);
            m.Limb("gold", new(side * 7.5f, 34, 3), new(side * 7.5f, 38, 3), 1.1f, .4f);
            m.Box("wood", new(side * 6.6f, 21, 2), new(1.8f, 1, 2.8f), .2f, -.22f);
            m.Box("wood", new(side * 6.6f, 1.4f, 2), new(1.8f, 1.4f, 2.8f), .2f, -.22f);
        }
        m.Rod("red", .55f, .55f, -.3f, new(-6, 6, 4), new(-3.6f, 8, 4), new(-4, 15, 3.6f));
        m.Drip("skin", p, new(7.5f, 20, 3), 6);
        m.Box("wood", new(0, 12.5f, 3.6f), new(2.8f, 6.5f, .6f), lit: -.6f);
        m.Bone(new(0, 19, 4.6f), 0, 0, .2f * Pose.Wave(p.Time + .25f) * (1 - p.Limp), () =>
        {
            m.Limb("gold", Vector3.Zero, new(0, -8, 0), .55f, .55f);
            m.Ball("gold", new(0, -9, 0), new Vector3(2, 2, .8f), .15f);
        });
        m.Box("wood", new(0, 27.3f, 3.6f), new(6.8f, 6.4f, .6f), lit: -.55f);
        Dial(m, new(0, 27.5f, 4.4f), 5).Glowing(p.Charge == 1 ? 1 : 0);
        m.Rod("stone", .55f, .55f, -1, new(0, 31.2f, 5.4f), new(0, 27.5f, 5.4f), p.Charge == 1 ? new(0, 30, 5.4f) : new(2.6f, 26.6f, 5.4f));
    });

    /// <summary>Draws a brass bezel, and returns the pale face in it.</summary>
    private static Part Dial(Model m, Vector3 at, float radius)
    {
        m.Ring("gold", at, radius, .85f, -.3f, Dread.Along(Vector3.UnitZ));
        return m.Ball("bone", at, new Vector3(radius, radius, .8f), .15f);
    }
}
