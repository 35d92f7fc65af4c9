using System.Numerics;

namespace Forge;

/// <summary>A neck that went on. It has bought a stiff collar for every foot it grew, and the face at its end is asleep.</summary>
internal sealed class Worm() : Family(Page.Scene)
{
    private const int Collars = 5;

    private static readonly string[]
        Asleep = ["##.##", "Z...Z", "..Z..", ".....", ".qqq."],
        Awake = ["#w.#w", "##.##", ".....", ".o#o.", ".###.", ".###.", ".o#o."];

    /// <summary>The mound comes after the stalk's own clips for rising and diving, so that those play above it.</summary>
    public override void Fill(Sketchbook book)
    {
        var neck = new Stalk { Ramp = "red", Rubble = "ghoul", Length = 29, Thick = 3.2f, Tip = 1.6f, Lit = -.15f, OnNeck = Linen, OnTip = Head };
        book.AddEnemy(Name, neck.Build, neck.Yaw, attackSpeed: .48f, own:
        [
            EnemyClip.Move with { Motion = Stalk.Sway },
            .. neck.Clips.Select(clip => clip.Name is "Up" or "Down" ? clip with { Sound = "Foes/Unearth" } : clip),
            new("Underground", Stalk.Burrow, "Underground") { Loops = true },
        ]);
    }

    private static void Linen(Model m, Pose p, Curve neck)
    {
        for (int i = 0; i < Collars; i++)
        {
            float radius = 4.4f - i * .35f;
            neck.Thread(m, .15f + i * .18f, () => m.Bone(Vector3.Zero, 0, -Facing.Broad, 0, () => m.Bone(Vector3.Zero, -.3f, 0, i % 2 * .25f - .1f, () =>
            {
                m.Cone("bone", Vector3.Zero, 1.5f, radius - .2f, radius, lit: .25f);
                m.Mark(new(1, 0, radius), "k###k", ".k#k.", "..w..");
            })));
        }
    }

    private static void Head(Model m, Pose p) => m.Bone(new(0, 2, 2.5f), -.3f, -.7f, -.3f, () =>
    {
        m.Ball("ghoul", new(0, -p.Jaw, 0), new Vector3(3.9f, 4.6f + p.Jaw * 1.5f, 3.6f), .2f).Textured(.1f);
        m.Rags("coat", p, new(-3.6f, 3, 0), new(-1, 4, -3), 3, 7, .9f, -.15f);
        m.Mark(new(0, -p.Jaw, 3.6f), p.Jaw > 0 ? Awake : Asleep);
        m.Swell("green", p, new(3, -3, 5));
        m.Warn(p, new(2, 7, 0));
    });
}
