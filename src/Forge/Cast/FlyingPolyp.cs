using System.Numerics;

namespace Forge;

/// <summary>The bellows of the chapel's harmonium, with four of its pipes. It pumps without rest, and steams before it shoots.</summary>
internal sealed class FlyingPolyp() : Family(Page.Scene)
{
    private const int Pleats = 11;
    private const float HalfWidth = 14, Stroke = 3.2f;              // pixels: at rest, and by how much each end moves
    private static readonly float[] PipeLengths = [11, 17, 14, 9];
    private static readonly Motion Steam = new(Flyer.Dart, "Kindle") { { p => ref p.Charge, 1 } };

    public override void Fill(Sketchbook book) => book.AddEnemy(Name, new Flyer { Body = Bellows, Depth = 11 }, stain: "sea",
        own: [EnemyClip.Die with { Motion = new(Flyer.Drop) { { p => ref p.Lean, -.4f, -.2f, 0 } } }, new("Kindle", Steam, "Kindle") { Loops = true }]);

    private static void Bellows(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () => m.Bone(Vector3.Zero, -.15f - p.Limp * .7f, 0, 0, () =>
    {
        float half = HalfWidth + Stroke * p.ArmRight * (1 - p.Limp);
        for (int i = 0; i < PipeLengths.Length; i++)
            m.Bone(new((i - 1.5f) * half * .42f, 4, -1.5f), 0, 0, (1.5f - i) * (.04f + p.Limp * .5f), () => Pipe(m, p, PipeLengths[i], i));
        for (int i = 0; i < Pleats; i++)
        {
            float place = i / (Pleats - 1f) * 2 - 1;
            bool isFold = i % 2 == 1;
            m.Bone(new(place * half, place * place * -1.2f, 0), 0, 0, -place * .16f, () =>
            {
                if (MathF.Abs(place) == 1) m.Box("bone", Vector3.Zero, new(1.3f, 7.6f, 4), .4f, .15f).Textured(.15f);
                else m.Box("skin", Vector3.Zero, new(half / Pleats + .3f, isFold ? 5 : 6.6f, isFold ? 2.4f : 3.6f), .5f, isFold ? -.35f : .05f);
            });
        }
        m.Ball("bone", new(0, -.5f, 3.4f), new Vector3(4, 4, 2.4f), .2f);
        m.Mark(new(.3f, -.5f, 6), p.ArmRight > .5f || p.Jaw > 0 ? ["##.##", ".....", "..##.", "..##."] : ["##.##", "k...k", ".....", "..#.."]);
        foreach (int end in Growths.Sides) m.Rag("skin", p, new(end * half, -7, 1), 6, 1, -.2f, end * .2f);
    }));

    private static void Pipe(Model m, Pose p, float length, int number)
    {
        m.Cone("gold", new(0, length / 2, 0), length / 2, 1.7f, 1.7f, lit: -.05f).Glossy(.3f);
        m.Ring("gold", new(0, length, 0), 1.6f, .7f, .15f);
        m.Mark(new(0, 4, 1.8f), "#", "#");
        if (p.Limp > 0) return;
        m.Ball("sea", new(0, length + .4f, 0), new Vector3(1.6f, 1, 1.6f) * (1 + p.Charge * .6f)).Glowing(.9f);
        for (int puff = 0; puff < 2 && p.Charge > 0; puff++)
        {
            float age = (p.Time + puff * .5f + number * .3f) % 1;
            m.Ball("bone", new((number + puff) % 2 - .5f, length + 3 + age * 11, 0), 3.1f - age * 2, .4f);
        }
    }
}
